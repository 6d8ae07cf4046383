using System.Numerics;
using Engine;

namespace Game;

/// <summary>Moves from point to point, measured from its parent.</summary>
public sealed class ObstacleMoveBetweenTwoPoint : Component
{
    public readonly record struct MovingFrameKey(Vector3 from, Vector3 to, float duration = 1, Curve? pattern = null);

    public bool _startAtAwake = true, _isPingPongLoop = true;
    public float _delayTime;
    public Vector3 _initialLocalPositionOffset;
    public MovingFrameKey[] _frame = [];

    public void StartMove() { }
    public void StopMove() { }
}
