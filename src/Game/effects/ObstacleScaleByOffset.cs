using System.Numerics;
using Engine;

namespace Game;

/// <summary>Swells and shrinks.</summary>
public sealed class ObstacleScaleByOffset : Component
{
    public readonly record struct ScaleFrameKeyOffset(Vector3 offset, float duration = 1, Curve? pattern = null);

    public bool _useUnscaledTime, _beginAtAwake = true, _isPingPongLoop = true;
    public float _delayTime;
    public ScaleFrameKeyOffset[] _frameOffset = [];

    public bool IsStarted => false;

    public void StartScale() { }
    public void ResumeScale() { }
    public void PauseScale() { }
    public void StopScale() { }
    public void ResetScale() { }
}
