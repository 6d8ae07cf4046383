using Engine;

namespace Game;

/// <summary>What the player sees round the edges of the screen during a business day.</summary>
public sealed class QVPfUIMenuPlaying : Component
{
    public ControllerGame? _controller;

    public void SetController(ControllerGame? c)
    {
        if (c is not null) _controller = c;
    }

    public void GameTip_RemoveAllTips() { }
    public void ShowAllUI(bool bShow) { }
    public void Cleanup() { }
}
