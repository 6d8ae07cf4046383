using System.Numerics;
using Engine;

namespace Game;

// Steps for characters of any kind.

/// <summary>Finds a way to a place and turns there as the angles say.</summary>
public sealed class QVBTMoveToPosition(Shared<Vector3> targetPosition, Shared<Vector3> targetRotation, bool lookForwardOnArrival = true,
    float dampLookForward = 8) : TreeTask
{
    const float CloseEnough = 1;

    WalkAgent? _agent;
    Vector3 _goal;
    bool _isTurning;

    protected override void OnBuild() => _agent = Object.Get<WalkAgent>();

    protected override void OnStart()
    {
        _isTurning = false;
        _agent?.Enabled = true;
        _goal = targetPosition.Value;
        _agent?.SetDestination(_goal);
    }

    protected override TaskResult OnTick()
    {
        if (_agent is null) return TaskResult.Failure;
        if (_isTurning) return _Turn();
        if (targetPosition.Value != _goal) _agent.SetDestination(_goal = targetPosition.Value);
        if (_agent.IsPending || _agent.HasPath) return TaskResult.Running;
        _isTurning = lookForwardOnArrival;
        return _isTurning ? TaskResult.Running : _Arrive();
    }

    TaskResult _Turn()
    {
        var wanted = Maths.Euler(targetRotation.Value);
        Object.Rotation = Maths.Blend(Object.Rotation, wanted, MyHelper.DampenFactor(dampLookForward, Time.Delta));
        if (Maths.Angle(Object.Rotation, wanted) > CloseEnough) return TaskResult.Running;
        Object.Rotation = wanted;
        return _Arrive();
    }

    TaskResult _Arrive()
    {
        _agent!.Enabled = false;
        return TaskResult.Success;
    }
}

/// <summary>Waits, faster or slower than the clock.</summary>
public sealed class QVBTWaitBySpeed(Shared<float> waitTime, Shared<float> timeSpeed) : TreeTask
{
    double _since;

    protected override void OnStart() => _since = Seconds;

    protected override TaskResult OnTick() => (Seconds - _since) * timeSpeed.Value >= waitTime.Value
        ? TaskResult.Success : TaskResult.Running;
}

public sealed class QVBTSetIntAdd(Shared<int> addingValue, Shared<int> storeResult) : TreeTask
{
    protected override TaskResult OnTick()
    {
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
        if (sourceInteractable.Value?.WaitLine is not { } line || line.OccupyPoint(Object) is not { } point) return TaskResult.Failure;
        (currentWaitLine.Value, moveDestination.Value) = (line, point);
        return TaskResult.Success;
    }
}
