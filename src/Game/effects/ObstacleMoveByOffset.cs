using System.Numerics;
using Engine;

namespace Game;

/// <summary>Moves step by step from where it stands.</summary>
public sealed class ObstacleMoveByOffset : Component
{
    public readonly record struct MovingFrameKeyOffset(Vector3 offset, float duration = 1, Curve? pattern = null);

    public bool _useUnscaledTime, _beginAtAwake = true, _isPingPongLoop = true;
    public float _moveScale = 1, _delayTime;
    public Vector3 _initialLocalPositionOffset;
    public MovingFrameKeyOffset[] _frameOffset = [];

    public void StartMove() { }
    public void ResumeMove() { }
    public void StopMove() { }
    public void ResetMove(bool moveInstantly) { }
}
