using System.Numerics;
using Engine;

namespace Game;

/// <summary>Moves from point to point, measured from its parent.</summary>
public sealed class ObstacleMoveBetweenTwoPoint : KeyframeAnimator<ObstacleMoveBetweenTwoPoint.MovingFrameKey>
{
    public readonly record struct MovingFrameKey(Vector3 from, Vector3 to, float duration = 1, Curve? pattern = null) : IKeyframe;

    public Vector3 _initialLocalPositionOffset;

    protected override void _Show(MovingFrameKey step, float part) =>
        Object.LocalPosition = _initialLocalPositionOffset + Vector3.Lerp(step.from, step.to, part);

    public void StartMove() => IsStarted = true;
    public void StopMove() => IsStarted = false;

    /// <summary>How much of the current step's way lies behind it, from 0 to 1.</summary>
    public float GetPositionInFrame() => CurrentFrame is { } step && Vector3.Distance(step.from, step.to) is > 0 and var way
        ? MathF.Min(Vector3.Distance(Object.LocalPosition, step.from) / way, 1) : 0;
}
