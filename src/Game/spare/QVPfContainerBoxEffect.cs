using System.Numerics;
using Engine;

namespace Game;

/// <summary>Swings a part of a box out, holds it there for a moment and lets it swing back.</summary>
public sealed class QVPfContainerBoxEffect : Component
{
    public SceneObject? _rootEffect;
    /// <summary>Degrees at rest and swung out.</summary>
    public Vector3 _startAngle, _endAngle;
    public Curve? _curveAngle;
    /// <summary>Seconds of a swing, and how long it is held; with 0 until it is stopped.</summary>
    public float _durationAngle = 0.25f, _autoStopDuration = 0.25f;

    Vector3 _originalLocalAngle, _from, _to, _currentAngle;
    float _elapsed;
    bool _started, _flagEffect;

    protected override void OnCreate()
    {
        _rootEffect ??= Object;
        (_originalLocalAngle, _currentAngle) = (_rootEffect.LocalEuler, _startAngle);
    }

    /// <summary>While it is out, the moment begins anew.</summary>
    public void StartEffect()
    {
        if (_started) _elapsed = MathF.Min(_elapsed, _durationAngle);
        else _Swing(true, _endAngle);
    }

    public void StopEffect()
    {
        if (_started) _Swing(false, _startAngle);
    }

    void _Swing(bool isOut, Vector3 to) => (_started, _flagEffect, _from, _to, _elapsed) = (isOut, true, _currentAngle, to, 0);

    protected override void OnFrame()
    {
        if (!_flagEffect) return;
        _elapsed += Time.Delta;
        float part = _durationAngle > 0 ? Math.Clamp(_elapsed / _durationAngle, 0, 1) : 1;
        _currentAngle = Vector3.Lerp(_from, _to, Math.Clamp(_curveAngle?.At(part) ?? part, 0, 1));
        _rootEffect!.LocalEuler = _originalLocalAngle + _currentAngle;
        if (_elapsed < _durationAngle + (_started ? _autoStopDuration : 0)) return;
        _flagEffect = false;
        if (_started && _autoStopDuration > 0) StopEffect();
    }

    public void Cleanup()
    {
        (_started, _flagEffect, _currentAngle) = (false, false, _startAngle);
        if (_rootEffect.IsAlive()) _rootEffect.LocalEuler = _originalLocalAngle;
    }
}
