using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>
/// Leads from finding a job over the walk and the work to its end, the same way for all trades. A trade says which job comes
/// next, and for each job what is to be done (<see cref="StaffJob"/>).
/// </summary>
public abstract partial class QVStaffRoleBrainBase : QVIStaffRoleBrain
{
    const float WithoutWork = 0.5f;
    protected const float OutOfReachSeconds = 30;

    QVStaffWorkState _pendingFromState, _pendingToState;
    float _pendingDelayElapsed, _reevaluateElapsed;
    // Each is done once for a job.
    bool _isReserved, _isExecuted, _isCompleted;

    public abstract QVStaffType.QVKind RoleType { get; }

    /// <summary>Forgets the job and empties the hands: he stops for today, goes home, or begins.</summary>
    public virtual void ResetRuntimeState(QVPfNPCStaffAgent agent)
    {
        _leftAlone.Clear();
        _ForgetJob();
    }

    public virtual bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        task = null;
        return false;
    }

    public virtual void Tick(QVPfNPCStaffAgent agent, QVStaffContext context, float dt)
    {
        var task = agent.CurrentTask;
        bool isWaiting = task is not null && (task == _readyWait || task == _targetReadyWait);
        // Who has work in hand finishes it first.
        if (agent.HiringStatus == QVStaffType.QVHiringStatus.HiredTerminated && (task is null || isWaiting))
        {
            agent.BeginRetireAfterTermination();
            return;
        }
        if (agent.WorkState == QVStaffWorkState.RetryWait) return;
        if (task is null)
        {
            if (TryFindTask(agent, context, out task) || _TryToWait(agent, out task)) _Begin(agent, task);
            else agent.RetryLater(WithoutWork);
            return;
        }
        // On the way and while he waits he looks round only now and then.
        if (!isWaiting && agent.WorkState != QVStaffWorkState.MoveToTarget || _IsTimeToLookRound(dt))
        {
            if (isWaiting && _TryToLeaveWait(agent, context, task)) return;
            if (isWaiting && agent.WorkState == QVStaffWorkState.Execute) agent.MakeRoom();
            if (task.Preconditions?.Invoke(agent, context) == false)
            {
                bool searchesAtOnce = isWaiting || agent.WorkState == QVStaffWorkState.MoveToTarget;
                _AbortTask(agent, context, task, searchesAtOnce ? "PreconditionChanged" : "PreconditionFailed", searchesAtOnce);
                return;
            }
        }
        _Lead(agent, context, task, dt);
    }

    void _Lead(QVPfNPCStaffAgent agent, QVStaffContext context, QVStaffTask task, float dt)
    {
        switch (agent.WorkState)
        {
            case QVStaffWorkState.Idle: _TryTransitWithDelay(agent, dt, QVStaffWorkState.ReserveTarget); break;
            case QVStaffWorkState.ReserveTarget: _Reserve(agent, context, task, dt); break;
            case QVStaffWorkState.MoveToTarget when agent.LocomotionState == QVStaffLocomotionState.Stuck:
                // Or he would choose it again and again and do nothing else. What the player has in his hands soon stands again.
                if (task.Target is { } target && target.CanStaffOccupy(task.OccupyPointType, agent)) _LeaveAlone(target, OutOfReachSeconds);
                _AbortTask(agent, context, task, "MoveStuck");
                break;
            case QVStaffWorkState.MoveToTarget when agent.LocomotionState == QVStaffLocomotionState.Arrived:
                _TryTransitWithDelay(agent, dt, QVStaffWorkState.Execute);
                break;
            case QVStaffWorkState.Execute:
                _isExecuted = _isExecuted || task.Execute?.Invoke(agent, dt, context) != false;
                if (_isExecuted) _TryTransitWithDelay(agent, dt, QVStaffWorkState.PostExecuteDelay);
                break;
            case QVStaffWorkState.PostExecuteDelay: _TryTransitWithDelay(agent, dt, QVStaffWorkState.Complete); break;
            case QVStaffWorkState.Complete:
                if (!_isCompleted) task.OnCompleted?.Invoke(agent, context);
                _isCompleted = true;
                _TryTransitWithDelay(agent, dt, QVStaffWorkState.PostCompleteDelay);
                break;
            case QVStaffWorkState.PostCompleteDelay:
                if (_TryTransitWithDelay(agent, dt, QVStaffWorkState.FindTask)) agent.SetCurrentTask(null);
                break;
            case QVStaffWorkState.Failed: _AbortTask(agent, context, task, "WorkStateFailed"); break;
        }
    }

    void _Reserve(QVPfNPCStaffAgent agent, QVStaffContext context, QVStaffTask task, float dt)
    {
        if (task.Target is not null && !agent.TryOccupyTarget(task.Target, task.OccupyPointType))
        {
            _AbortTask(agent, context, task, "ReserveFailed");
            return;
        }
        if (!_isReserved) task.OnReserved?.Invoke(agent, context);
        _isReserved = true;
        var place = task.GetMoveTarget?.Invoke(agent, context);
        if (place is null || agent.IsNearTarget(place, task.ArriveDistance))
        {
            // Until now he may have worked at what stands behind him.
            if (_TryTransitWithDelay(agent, dt, QVStaffWorkState.Execute) && place is not null) agent.TurnAt(place);
        }
        else if (_TryTransitWithDelay(agent, dt, QVStaffWorkState.MoveToTarget))
            agent.BeginMoveToTarget(place, task.RotateOnArrival, null, task.MoveOverrideStoppingDistance);
    }

    void _Begin(QVPfNPCStaffAgent agent, QVStaffTask task)
    {
        _ForgetJob();
        agent.SetCurrentTask(task);
    }

    void _ForgetJob()
    {
        (_pendingFromState, _pendingToState) = (default, default);
        (_isReserved, _isExecuted, _isCompleted) = (false, false, false);
        _reevaluateElapsed = float.MaxValue;
    }

    /// <summary>Gives the job up. Most things change soon, so he waits a little before he looks for another one.</summary>
    static void _AbortTask(QVPfNPCStaffAgent agent, QVStaffContext context, QVStaffTask task, string reason, bool searchesAtOnce = false)
    {
        if (agent.LocomotionState == QVStaffLocomotionState.Moving) agent._StopStaff();
        task.OnAborted?.Invoke(agent, context, reason);
        if (searchesAtOnce) agent.SetCurrentTask(null);
        else agent.RetryLater(task.RetryDelaySec > 0 ? task.RetryDelaySec : WithoutWork);
    }

    bool _IsTimeToLookRound(float dt)
    {
        _reevaluateElapsed += dt;
        if (_reevaluateElapsed < Design.StaffInfo.Brain_TaskReevaluateIntervalSec) return false;
        _reevaluateElapsed = 0;
        return true;
    }

    /// <summary>The short pauses between two states make him a person. True when he is there.</summary>
    bool _TryTransitWithDelay(QVPfNPCStaffAgent agent, float dt, QVStaffWorkState to)
    {
        var from = agent.WorkState;
        if ((from, to) != (_pendingFromState, _pendingToState)) (_pendingFromState, _pendingToState, _pendingDelayElapsed) = (from, to, 0);
        float delay = Design.StaffInfo.Brain_GetTransitionDelay(from, to);
        if (delay > 0 && !_TickWorkTimer(dt, agent, ref _pendingDelayElapsed, delay)) return false;
        agent.TransitWorkState(to);
        return true;
    }

    /// <summary>True when the time is over; trained hands are faster.</summary>
    internal static bool _TickWorkTimer(float dt, QVPfNPCStaffAgent agent, ref float elapsed, float baseDurationSec)
    {
        elapsed += dt * agent.GetActionSpeedMultiplier();
        if (elapsed < MathF.Max(baseDurationSec, 0.01f)) return false;
        elapsed = 0;
        return true;
    }
}
