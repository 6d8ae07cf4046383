using Engine;

namespace Game;

public sealed class SettingsWindow : Component
{
    public LangSelector[] langSelectors = [];
    public SettingsDebugWindow? debugWindow;

    public void Show() { }
}
