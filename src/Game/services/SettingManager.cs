using Engine;

namespace Game;

/// <summary>Shows the services' own settings.</summary>
public sealed class SettingManager : Component
{
    public void Show() { }
}
