using System.Numerics;
using Engine;

namespace Game;

/// <summary>Remembers where the pointer went down and where it is, while the game is played.</summary>
public sealed class ControllerInput : Component
{
    Vector2 _touchDownPosition, _last;

    public bool touchDowned { get; private set; }
    public Vector2 TouchDownPosition => _touchDownPosition;
    public Vector2 Last => _last;

    protected override void OnFrame()
    {
        if (GameState.gameState != GameState.State.Playing) return;
        var (wentDown, isDown, wentUp, position) = Input.Primary;
        if (wentDown) (touchDowned, _touchDownPosition) = (true, position);
        if (isDown) _last = position;
        if (wentUp) touchDowned = false;
    }
}
