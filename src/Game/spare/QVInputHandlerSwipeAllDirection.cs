using System.Numerics;
using Engine;

namespace Game;

/// <summary>Turns a drag into a stick with two axes, each from -1 to 1.</summary>
public sealed class QVInputHandlerSwipeAllDirection : QVInputHandlerBase
{
    /// <summary>What the value follows: the move of each frame, the way from where the finger went down, or all moves together.</summary>
    public enum QVSwipeType { ByUpdateFrame, ValueFromTouch, ValueFromTouchAccumulate }

    float _maxSwipeDistance;
    Vector2 _currentSwipeInput, _mouseDownPosition, _mousePreviousPosition;

    /// <summary>The way to a full value, in parts of the screen's width.</summary>
    public float _maxSwipeRatio = 0.5f;
    public QVSwipeType _swipeValueType;
    public Action<bool, float, float, float>? OnSwipe;
    public Action<float, bool, Vector2, float, float>? OnMoving;

    public float Sensitiveness { get; set => field = MathF.Max(value, 0); } = 1;

    public override void Initialize() => _currentSwipeInput = Vector2.Zero;

    protected override void _MyAwake() => _maxSwipeDistance = _maxSwipeRatio * Screen.Width;

    protected override void _OnMoveStart(Vector2 mousePosition) => _mouseDownPosition = _mousePreviousPosition = mousePosition;

    protected override void _OnMoving(float deltaTime, bool touched, Vector2 mousePosition, float xDeltaScreen, float yDeltaScreen)
    {
        OnMoving?.Invoke(deltaTime, touched, mousePosition, xDeltaScreen, yDeltaScreen);
        if (OnSwipe is not null)
        {
            if (touched) _currentSwipeInput = Vector2.Clamp(ValueAt(mousePosition, new(xDeltaScreen, yDeltaScreen)), -Vector2.One, Vector2.One);
            else if (_swipeValueType < QVSwipeType.ValueFromTouchAccumulate) _currentSwipeInput = Vector2.Zero;
            OnSwipe(touched, _currentSwipeInput.X, _currentSwipeInput.Y, deltaTime);
        }
        _mousePreviousPosition = mousePosition;
    }

    Vector2 ValueAt(Vector2 position, Vector2 moved)
    {
        float share = Sensitiveness / _maxSwipeDistance;
        return _swipeValueType switch
        {
            QVSwipeType.ByUpdateFrame => (position - _mousePreviousPosition) * share,
            QVSwipeType.ValueFromTouch => (position - _mouseDownPosition) * share,
            QVSwipeType.ValueFromTouchAccumulate => _currentSwipeInput + moved * share,
            _ => Vector2.Zero,
        };
    }
}
