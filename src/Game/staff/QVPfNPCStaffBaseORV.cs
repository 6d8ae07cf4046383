using System.Diagnostics.CodeAnalysis;
using Engine;

namespace Game;

/// <summary>Somebody of the staff who is led by his trade: the job in hand and the place of work that he holds.</summary>
public abstract class QVPfNPCStaffBaseORV : QVPfNPCStaffBase
{
    const float ShortestRetry = 0.05f, WaveSeconds = 2.7f, NodSeconds = 0.9f;

    readonly QVStaffContext _forceAbortContext = new();
    QVIWorkTarget? _occupiedTarget;
    QVStaffPointType _occupiedTargetPointType;
    double _retryUntilTime, _nextRetryWaitCheckTime, _gestureUntilTime;
    bool _isRetiringAfterTermination, _retireMoveRequested;

    QVPfNPCStaffAgent _Self => (QVPfNPCStaffAgent)this;

    public QVStaffWorkState WorkState { get; private set; }
    public QVStaffTask? CurrentTask { get; private set; }

    /// <summary>Changes it at once, without the pause between two states.</summary>
    public void TransitWorkState(QVStaffWorkState state) => WorkState = state;

    /// <summary>Without a task he looks for one.</summary>
    public void SetCurrentTask(QVStaffTask? task) =>
        (CurrentTask, WorkState) = (task, task is null ? QVStaffWorkState.FindTask : QVStaffWorkState.ReserveTarget);

    /// <summary>Drops the job and looks for one after a while.</summary>
    public void RetryLater(float delaySec)
    {
        SetCurrentTask(null);
        WorkState = QVStaffWorkState.RetryWait;
        (_retryUntilTime, _nextRetryWaitCheckTime) = (Time.Seconds + MathF.Max(delaySec, ShortestRetry), Time.Seconds);
    }

    protected override void OnFrame()
    {
        float dt = Time.Delta;
        if (dt <= 0) return;
        _UpdateForMove(dt);
        if (!IsWorkStarted() || Time.Seconds < _gestureUntilTime) return;
        if (_isRetiringAfterTermination)
        {
            _WalkHome();
            return;
        }
        switch (WorkState)
        {
            case QVStaffWorkState.RetryWait when Time.Seconds >= _nextRetryWaitCheckTime:
                _nextRetryWaitCheckTime = Time.Seconds + Design.StaffInfo.Brain_RetryWaitPollIntervalSec;
                if (Time.Seconds >= _retryUntilTime) WorkState = QVStaffWorkState.FindTask;
                break;
            case QVStaffWorkState.YieldToReadyPoint:
                if (LocomotionState != QVStaffLocomotionState.Moving) _LetPlayerWork();
                return;
        }
        _OnTick(dt);
    }

    protected abstract void _OnTick(float dt);
    protected abstract void _ResetBrain();

    public bool BeginMoveToTarget(
        SceneObject? destination, bool lookForwardOnArrival, SceneObject? overrideLookAtTarget, float overrideStoppingDistance)
    {
        if (!destination.IsAlive()) return false;
        _MoveStaffTo(destination, lookForwardOnArrival, overrideLookAtTarget, overrideStoppingDistance);
        return true;
    }

    /// <summary>He has one place at a time: a new one lets go of the old. True when he has it already.</summary>
    public bool TryOccupyTarget(QVIWorkTarget? target, QVStaffPointType pointType)
    {
        // The thing decides, also about a place that he believes to have.
        if (target is null || target.IsOccupiedByPlayer() || !target.CanStaffOccupy(pointType, _Self)) return false;
        if (target != _occupiedTarget || pointType != _occupiedTargetPointType) UnoccupyAll();
        if (!target.TryOccupyByStaff(pointType, _Self)) return false;
        (_occupiedTarget, _occupiedTargetPointType) = (target, pointType);
        ReleaseReadyPointOccupancy();
        return true;
    }

    public void UnoccupyAll()
    {
        _occupiedTarget?.UnoccupyByStaff(_occupiedTargetPointType, _Self);
        _occupiedTarget = null;
    }

    public override void TryToUnoccupySelf() => UnoccupyAll();

    protected override bool _IsHisAlone(SceneObject place) =>
        _occupiedTargetPointType == QVStaffPointType.Working && _occupiedTarget?.GetStaffPoint(QVStaffPointType.Working, _Self) == place;

    /// <summary>False when all are taken.</summary>
    public bool TryOccupyReadyPoint([NotNullWhen(true)] out SceneObject? point)
    {
        point = GetOccupiedReadyPoint();
        if (point is not null || ReadyPointsRef is not { } points) return point is not null;
        var kind = points.GetAllPoints(StaffRole).Count > 0 ? StaffRole : QVStaffType.QVKind.None;
        points.OccupyNearestPoint(kind, Object, Position);
        point = GetOccupiedReadyPoint();
        return point is not null;
    }

    public SceneObject? GetOccupiedReadyPoint() => ReadyPointsRef?.GetOccupyingPoint(Object);
    public void ReleaseReadyPointOccupancy() => ReadyPointsRef?.TryToUnoccupytPoint(Object);

    public override void YieldToPlayer()
    {
        var ready = _occupiedTarget?.GetStaffPoint(QVStaffPointType.Ready, _Self);
        _LeaveEverything("YieldToPlayer");
        if (ready is null && !TryOccupyReadyPoint(out ready)) return;
        // Two steps back, and a look at who wants to work here.
        BeginMoveToTarget(ready, true, AfxGlobal.GetControllerGame()?.MainPlayerRef?.Object, -1);
        WorkState = QVStaffWorkState.YieldToReadyPoint;
    }

    void _LetPlayerWork()
    {
        WorkState = QVStaffWorkState.FindTask;
        if (LocomotionState != QVStaffLocomotionState.Arrived) return;
        _gestureUntilTime = Time.Seconds + NodSeconds;
        _Nod();
    }

    /// <summary>Job, place and way; an error in what the job cleans up must not keep him there.</summary>
    void _LeaveEverything(string reason)
    {
        var task = CurrentTask;
        SetCurrentTask(null);
        try
        {
            task?.OnAborted?.Invoke(_Self, _forceAbortContext, reason);
        }
        catch (Exception error)
        {
            Log.Caught(error, $"{task?.TaskType} given up");
        }
        UnoccupyAll();
        _StopStaff();
        ReleaseReadyPointOccupancy();
    }

    /// <summary>A hire begins and ends with it; only then he goes on.</summary>
    public void Wave()
    {
        _gestureUntilTime = Time.Seconds + WaveSeconds;
        InvokeAnim(QVNPCAnimType.Staff_Common_IdleReadyToHire);
    }

    /// <summary>His paid hours are over: he goes home and is gone from the store.</summary>
    public void BeginRetireAfterTermination()
    {
        if (_isRetiringAfterTermination) return;
        _LeaveEverything("RetireAfterTermination");
        // What he carries stays here.
        _ResetBrain();
        (WorkState, _isRetiringAfterTermination, _retireMoveRequested) = (QVStaffWorkState.Idle, true, false);
        if (AfxGlobal.GetControllerGame()?.MainPlayerRef is { } player && player.IsAlive()) _TurnTo(player.GetPosition());
        Wave();
    }

    void _WalkHome()
    {
        if (!_retireMoveRequested && BeginMoveToTarget(SpawnPointRef, true, null, -1)) _retireMoveRequested = true;
        else if (LocomotionState != QVStaffLocomotionState.Moving)
        {
            StopWork();
            // He is in the pool then: nothing may follow.
            Hub.Staff.RemoveStaff(NPC_ID);
        }
    }

    public override void StartWork()
    {
        (_isRetiringAfterTermination, _retireMoveRequested) = (false, false);
        if (IsWorkStarted()) return;
        base.StartWork();
        _ResetBrain();
        if (WorkState is QVStaffWorkState.Idle or QVStaffWorkState.RetryWait) WorkState = QVStaffWorkState.FindTask;
    }

    public override void StopWork()
    {
        if (IsWorkStarted()) _StopWorking("StopWork");
    }

    void _StopWorking(string reason)
    {
        _LeaveEverything(reason);
        _ResetBrain();
        base.StopWork();
        (WorkState, _isRetiringAfterTermination, _gestureUntilTime) = (QVStaffWorkState.Idle, false, 0);
    }

    public override void Cleanup()
    {
        _StopWorking("Cleanup");
        base.Cleanup();
    }
}
