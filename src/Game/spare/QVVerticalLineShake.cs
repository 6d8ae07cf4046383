using System.Numerics;
using Engine;

namespace Game;

/// <summary>How far a line that hangs from a moving thing stays behind it.</summary>
public sealed class QVVerticalLineShake : Component
{
    public enum QVUpdateMethod { Update = 0, FixedUpdate = 1 }

    public QVUpdateMethod _updateMethod;
    /// <summary>Along the line: how far it lags at rest and at full speed.</summary>
    public Curve _verticalCurveMin = Curve.Line(0, 0), _verticalCurveMax = Curve.Line();
    /// <summary>Metres from one measurement to the next that count as full speed.</summary>
    public float _maxDeltaDistance = 0.05f;

    Vector2 _previousPosition, _currentDirection;
    float _currentMoveFactor;

    /// <summary>Gets the seconds since the last measurement.</summary>
    public Action<float>? OnUpdateVerticalLine { get; set; }

    Vector2 _Place => new(Object.Position.X, Object.Position.Y);

    protected override void OnCreate() => _previousPosition = _Place;

    protected override void OnFrame()
    {
        if (_updateMethod == QVUpdateMethod.Update) _Measure(Time.Delta);
    }

    protected override void OnPhysicsStep()
    {
        if (_updateMethod == QVUpdateMethod.FixedUpdate) _Measure(Physics.StepSeconds);
    }

    void _Measure(float seconds)
    {
        var way = _previousPosition - _Place;
        float length = way.Length();
        (_currentMoveFactor, _currentDirection) = (Math.Clamp(length / _maxDeltaDistance, 0, 1), length > 0.00001f ? way / length : Vector2.Zero);
        _previousPosition = _Place;
        OnUpdateVerticalLine?.Invoke(seconds);
    }

    /// <param name="val">From 0 at the top of the line to 1 at its end.</param>
    public Vector2 GetShakePosition(float val)
    {
        float along = Math.Clamp(val, 0, 1), least = _verticalCurveMin.At(along);
        return _currentDirection * (least + (_verticalCurveMax.At(along) - least) * _currentMoveFactor);
    }
}
