using Engine;

namespace Game;

/// <summary>Knows the screen of the street, for films of the game.</summary>
public sealed class QVCreativeSettingController : Component
{
    public QVPfUIMenuPlaying? _menuPlaying;
}
