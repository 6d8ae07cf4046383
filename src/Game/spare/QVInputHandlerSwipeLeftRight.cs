using System.Numerics;
using Engine;

namespace Game;

/// <summary>Turns a drag to the side into a value from -1 to 1. A touch that begins on a thing of the world does not count.</summary>
public sealed class QVInputHandlerSwipeLeftRight : QVInputHandlerBase
{
    const float LeastSensitiveness = 0.1f;

    float _maxSwipeDistance, _currentSwipeInput;
    Vector2 _mouseDownPosition;
    bool _touchedOn;

    /// <summary>The way to a full value, in parts of the screen's width.</summary>
    public float _maxSwipeRatio = 0.5f;
    /// <summary>Adds up all drags; otherwise the value is the way from where the finger went down.</summary>
    public bool _accumulatePosFromPrevious = true;
    public Action<bool, float, float>? OnSwipe;
    public Action<bool, Vector2, float>? OnMoving;

    public float SensitivenessX { get; set => field = value < 0 ? LeastSensitiveness : value; } = 1;

    protected override void _MyAwake() => _maxSwipeDistance = _maxSwipeRatio * Screen.Width;

    protected override void _OnMoveStart(Vector2 mousePosition)
    {
        if (MyHelper.ColliderUnder(mousePosition) is null) (_mouseDownPosition, _touchedOn) = (mousePosition, true);
    }

    protected override void _OnMoveEnd(Vector2 mousePosition) => _touchedOn = false;

    protected override void _OnMoving(float deltaTime, bool touched, Vector2 mousePosition, float xDeltaScreen, float yDeltaScreen)
    {
        OnMoving?.Invoke(touched && _touchedOn, mousePosition, xDeltaScreen);
        if (OnSwipe is null || !_touchedOn) return;
        if (touched)
        {
            float value = _accumulatePosFromPrevious
                ? _currentSwipeInput + SensitivenessX * xDeltaScreen / _maxSwipeDistance
                : (mousePosition.X - _mouseDownPosition.X) / _maxSwipeDistance;
            _currentSwipeInput = Math.Clamp(value, -1, 1);
        }
        else if (!_accumulatePosFromPrevious) _currentSwipeInput = 0;
        OnSwipe(touched, _currentSwipeInput, deltaTime);
    }
}
