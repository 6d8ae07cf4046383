/*
 * Plays one pulse at a time: StartFX stops the running tween, sets the starting scale and swings
 * to _scaleUp and back in 2 * _duration seconds.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A quick pulse: out and back.</summary>
public sealed partial class QVFXScaleUpDown : QVFXBase
{
    public Vector3 _scaleUp = new(1.05f), _scaleDown = Vector3.One;
    public bool _useCurrentScaleAsStart = true;

    Vector3 _originalScale = Vector3.One;
    Tween? _pulse;

    protected override void OnCreate() => _originalScale = LocalScale;
    protected override void OnDestroy() => StopFX();

    public override float StartFX()
    {
        StopFX();
        // StopFX leaves the scale where it was, so each pulse begins from a fixed one, not from a
        // half-grown size.
        LocalScale = _useCurrentScaleAsStart ? _originalScale : _scaleDown;
        _pulse = Object.ScaleTo(_scaleUp, _duration).With(Ease.InOutSine).Repeat(2, swing: true).Unscaled();
        return 2 * _duration;
    }

    public override void StopFX()
    {
        _pulse?.Stop();
        _pulse = null;
    }
}
