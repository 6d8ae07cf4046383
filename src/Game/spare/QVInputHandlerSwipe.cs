/*
 * Measures a drag from its start to its end and reports one direction if it was long and quick
 * enough. _OnMoveStart notes the position and clears the time, _OnMoving adds up the touched time,
 * and _OnMoveEnd judges the result.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A flick to one of four sides.</summary>
public sealed class QVInputHandlerSwipe : QVInputHandlerBase
{
    public enum QVSwipeType { ByUpdateFrame, ValueFromTouch, ValueFromTouchAccumulate }
    public enum QVSwipeDirection { None, Left, Right, Up, Down }

    float _elapsed, _minSwipeDistance;
    Vector2 _swipeBeginPosition;
    bool _touch_on;

    /// <summary>The shortest flick, in parts of the screen's width.</summary>
    public float _minSwipeRatio = 0.1f;
    /// <summary>Seconds that a flick may take; 0 for any time.</summary>
    public float _swipeAcceptableTime;
    public Action<QVSwipeDirection>? OnSwipe;

    public QVSwipeType _swipeValueType { get; set; }
    public float Sensitiveness { get; set => field = MathF.Max(value, 0); } = 1;

    /// <summary>
    /// Worked out once, so a later change of _minSwipeRatio has no effect. At a width of 1000, a
    /// ratio of 0.1 asks for 100.
    /// </summary>
    protected override void _MyAwake() => _minSwipeDistance = _minSwipeRatio * Screen.Width;

    protected override void _OnMoveStart(Vector2 mousePosition) => (_swipeBeginPosition, _elapsed, _touch_on) = (mousePosition, 0, true);

    protected override void _OnMoving(float deltaTime, bool touched, Vector2 mousePosition, float xDeltaScreen, float yDeltaScreen)
    {
        if (touched) _elapsed += deltaTime;
    }

    protected override void _OnMoveEnd(Vector2 mousePosition)
    {
        if (!_touch_on) return;
        _touch_on = false;
        var way = mousePosition - _swipeBeginPosition;
        bool isTooSlow = _swipeAcceptableTime > 0 && _elapsed > _swipeAcceptableTime;
        // The test for zero matters when the least distance is 0: a tap would otherwise pass and
        // come out as Down.
        if (isTooSlow || way == Vector2.Zero || way.Length() < _minSwipeDistance) return;
        // The longer axis decides, and a tie counts as vertical: (-120, 40) is Left, (50, 50) is
        // Up.
        OnSwipe?.Invoke(MathF.Abs(way.X) > MathF.Abs(way.Y)
            ? way.X > 0 ? QVSwipeDirection.Right : QVSwipeDirection.Left
            : way.Y > 0 ? QVSwipeDirection.Up : QVSwipeDirection.Down);
    }
}
