/*
 * Steps of a behaviour tree: walking to a place, waiting, adding to a number and queueing. What
 * may change while the tree runs comes in as Shared values, and results leave the same way, so
 * that one step can feed the next. Walking and waiting answer Running until they are done and keep
 * their progress in fields that OnStart sets anew; the others are over in one tick.
 */
using System.Numerics;
using Engine;

namespace Game;

// Steps for characters of any kind.

/// <summary>Finds a way to a place and turns there as the angles say. Without options his body does not show that he walks.</summary>
public sealed class QVBTMoveToPosition(Shared<Vector3> targetPosition, Shared<Vector3> targetRotation, float dampLookForward = 8,
    WalkOptions? options = null) : TreeTask
{
    const float CloseEnough = 1;

    readonly WalkOptions _how = options ?? new() { PlayAnim = false };
    WalkAgent? _agent;
    QVPfNPCBase? _npc;
    Vector3 _goal;
    /// <summary>
    /// False on the way. It turns true once the path is done, if the options ask for a turn, and
    /// from then on OnTick only turns him.
    /// </summary>
    bool _isTurning;

    protected override void OnBuild() => (_agent, _npc) = (Object.Get<WalkAgent>(), Object.Get<QVPfNPCBase>());

    protected override void OnStart()
    {
        _isTurning = false;
        // An earlier arrival may have switched the agent off, see _Arrive, so it is switched on
        // before it gets a destination.
        _agent?.Enabled = true;
        _goal = targetPosition.Value;
        _agent?.SetDestination(_goal);
        _how.Animate(_npc, isWalking: true);
    }

    protected override TaskResult OnTick()
    {
        if (_agent is null) return TaskResult.Failure;
        if (_isTurning) return _Turn();
        // The target may move while he walks. Comparing with the last goal sent avoids asking for
        // a path on every tick; once he is turning, this line is no longer reached.
        if (targetPosition.Value != _goal) _agent.SetDestination(_goal = targetPosition.Value);
        if (_agent.IsPending || _agent.HasPath) return TaskResult.Running;
        _isTurning = _how.LookForwardOnArrival;
        return _isTurning ? TaskResult.Running : _Arrive();
    }

    TaskResult _Turn()
    {
        var wanted = Maths.Euler(targetRotation.Value);
        Object.Rotation = Maths.Blend(Object.Rotation, wanted, MyHelper.DampenFactor(dampLookForward, Time.Delta));
        if (Maths.Angle(Object.Rotation, wanted) > CloseEnough) return TaskResult.Running;
        // Takes the last bit, at most CloseEnough, in one go, so that he ends exactly at the
        // wanted rotation.
        Object.Rotation = wanted;
        return _Arrive();
    }

    TaskResult _Arrive()
    {
        _how.Animate(_npc, isWalking: false);
        // OnTick has already failed for a missing agent, so it is there whenever this is reached.
        if (_how.DisableNavMeshAgentOnArrival) _agent!.Enabled = false;
        return TaskResult.Success;
    }
}

/// <summary>Waits, faster or slower than the clock; somewhere between the least and the most seconds, when these are given.</summary>
public sealed class QVBTWaitBySpeed(Shared<float> waitTime, Shared<float> timeSpeed, Vector2? randomWait = null) : TreeTask
{
    double _since;
    float _seconds;

    /// <summary>
    /// A given range wins over waitTime. The length is drawn once here, so it stays the same for
    /// the whole wait.
    /// </summary>
    protected override void OnStart() =>
        (_since, _seconds) = (Seconds, randomWait is { } range ? RandomGenerator.Instance.GetRange(range.X, range.Y) : waitTime.Value);

    /// <summary>
    /// With 6 seconds to wait and a speed of 2 it is over after 3 seconds of the clock, as 3 * 2
    /// &gt;= 6. The speed is read on each tick and applies to all the time since the start, also to
    /// what passed before it changed.
    /// </summary>
    protected override TaskResult OnTick() => (Seconds - _since) * timeSpeed.Value >= _seconds ? TaskResult.Success : TaskResult.Running;
}

public sealed class QVBTSetIntAdd(Shared<int> addingValue, Shared<int> storeResult) : TreeTask
{
    protected override TaskResult OnTick()
    {
        // Adds to what is there, so running it again adds again: 5 with 3 gives 8, then 11.
        storeResult.Value += addingValue.Value;
        return TaskResult.Success;
    }
}

/// <summary>Queues at anything that has a line.</summary>
public sealed class QVBTNPCInteractableOccupy(Shared<QVPfInteractableObjectBase?> sourceInteractable,
    Shared<QVCustomerWaitLine?> currentWaitLine, Shared<SceneObject?> moveDestination) : TreeTask
{
    protected override TaskResult OnTick()
    {
        // Without a line, or without a point in it, the step fails and leaves both results as they
        // were.
        if (sourceInteractable.Value?.WaitLine is not { } line || line.OccupyPoint(Object) is not { } point) return TaskResult.Failure;
        (currentWaitLine.Value, moveDestination.Value) = (line, point);
        return TaskResult.Success;
    }
}
