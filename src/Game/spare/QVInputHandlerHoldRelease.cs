using System.Numerics;

namespace Game;

/// <summary>Tells in every frame whether the screen is held, and when it is let go.</summary>
public sealed class QVInputHandlerHoldRelease : QVInputHandlerBase
{
    public Action<float, bool>? OnHold;
    public Action? OnRelease;

    protected override void _OnMoving(float deltaTime, bool touched, Vector2 mousePosition, float xDeltaScreen, float yDeltaScreen) => OnHold?.Invoke(deltaTime, touched);
    protected override void _OnMoveEnd(Vector2 mousePosition) => OnRelease?.Invoke();
}
