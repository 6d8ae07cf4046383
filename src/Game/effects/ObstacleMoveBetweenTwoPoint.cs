/*
 * While started, lets a KeyframeWalk choose the step and part, and sets the local position to the
 * offset plus the point between that step's two ends. The position is set outright, so where the
 * object stood before doesn't matter.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Moves from point to point, measured from its parent.</summary>
public sealed class ObstacleMoveBetweenTwoPoint : Component
{
    public readonly record struct MovingFrameKey(Vector3 from, Vector3 to, float duration = 1, Curve? pattern = null) : IKeyframe;

    public bool _startAtAwake = true, _isPingPongLoop = true;
    public float _delayTime;
    public Vector3 _initialLocalPositionOffset;
    public MovingFrameKey[] _frame = [];

    readonly KeyframeWalk _walk = new();
    bool _started;

    protected override void OnCreate() => _started |= _startAtAwake;

    protected override void OnFrame()
    {
        if (_started && _walk.GoOn(Time.Delta, _delayTime, _frame, _isPingPongLoop))
            Object.LocalPosition = _initialLocalPositionOffset + Vector3.Lerp(_frame[_walk.Index].from, _frame[_walk.Index].to, _walk.Part);
    }

    public void StartMove() => _started = true;
    /// <summary>
    /// The walk keeps its place, so StartMove goes on from there.
    /// </summary>
    public void StopMove() => _started = false;
}
