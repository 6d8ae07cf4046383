/*
 * Passes movement on to OnMoving only while touched, leaving out the screen deltas.
 */
using System.Numerics;

namespace Game;

public sealed class QVInputHandlerTouchMove : QVInputHandlerBase
{
    public Action<float, Vector2>? OnMoving;

    protected override void _OnMoving(float deltaTime, bool touched, Vector2 mousePosition, float xDeltaScreen, float yDeltaScreen)
    {
        if (touched) OnMoving?.Invoke(deltaTime, mousePosition);
    }
}
