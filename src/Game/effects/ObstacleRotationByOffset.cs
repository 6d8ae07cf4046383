using System.Numerics;
using Engine;

namespace Game;

/// <summary>Turns and shakes.</summary>
public sealed class ObstacleRotationByOffset : Component
{
    public readonly record struct RotationKeyOffset(Vector3 rotationAnglePerSecond, float duration = 1, Curve? pattern = null);

    public bool _autoStart, _useUnscaledTime, _rotateOnce, _rotateInWorldSpace, _rotationFrameIsPingPongLoop = true;
    public float _rotationFrameDelayTime;
    public RotationKeyOffset[] _rotationFrame = [];

    public float Speed { get; set; } = 1;
    public bool IsPlaying => false;

    public void StartRotation() { }
    public void StopRotation() { }
    public void ResetRotation() { }
    public float GetDurationForOneTime() => 0;
}
