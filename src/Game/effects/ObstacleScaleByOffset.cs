/*
 * Adds the offsets one after another to the object's first scale in OnCreate, and while started
 * blends between neighbouring sizes as a KeyframeWalk goes on. Offsets are added, not multiplied:
 * from 1, offsets 0.2 and -0.1 give the sizes 1, 1.2 and 1.1.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Swells and shrinks.</summary>
public sealed partial class ObstacleScaleByOffset : Component
{
    public readonly record struct ScaleFrameKeyOffset(Vector3 offset, float duration = 1, Curve? pattern = null) : IKeyframe;

    public bool _useUnscaledTime, _beginAtAwake = true, _isPingPongLoop = true;
    public float _delayTime;
    public ScaleFrameKeyOffset[] _frameOffset = [];

    readonly KeyframeWalk _walk = new();
    Vector3[] _sizes = [];

    public bool IsStarted { get; private set; }

    protected override void OnCreate()
    {
        _sizes = new Vector3[_frameOffset.Length + 1];
        _sizes[0] = Object.LocalScale;
        for (int i = 0; i < _frameOffset.Length; i++) _sizes[i + 1] = _sizes[i] + _frameOffset[i].offset;
        IsStarted |= _beginAtAwake;
    }

    protected override void OnFrame()
    {
        if (IsStarted) _Show(_useUnscaledTime ? Time.UnscaledDelta : Time.Delta, _delayTime);
    }

    void _Show(float seconds, float delay)
    {
        // Before OnCreate there are no sizes, so an early reset or stop leaves the scale alone.
        if (_sizes.Length > 0 && _walk.GoOn(seconds, delay, _frameOffset, _isPingPongLoop))
            Object.LocalScale = Vector3.Lerp(_sizes[_walk.Index], _sizes[_walk.Index + 1], _walk.Part);
    }

    public void StartScale() => IsStarted = true;

    /// <summary>Back to the first size, where it stays.</summary>
    public void StopScale()
    {
        ResetScale();
        IsStarted = false;
    }

    public void ResetScale()
    {
        _walk.Restart();
        // A delay of 0 lets the first size show at once; RestartDelay then makes a running
        // movement wait the full _delayTime again.
        _Show(0, 0);
        _walk.RestartDelay();
    }
}
