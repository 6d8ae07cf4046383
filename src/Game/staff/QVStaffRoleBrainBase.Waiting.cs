using System.Diagnostics.CodeAnalysis;
using Engine;

namespace Game;

/// <summary>What he does while there is no work: he stands beside a thing that will need him, or at a place for all.</summary>
public abstract partial class QVStaffRoleBrainBase
{
    readonly QVStaffTask _readyWait = new()
    {
        TaskType = QVStaffTaskType.WaitAtReadyPoint, RetryDelaySec = 0.2f,
        Preconditions = static (agent, _) => agent.GetOccupiedReadyPoint() is not null,
        GetMoveTarget = static (agent, _) => agent.GetOccupiedReadyPoint(),
        OnReserved = static (agent, _) => agent.InvokeAnim(QVNPCAnimType.Staff_IdleNormal),
        Execute = static (_, _, _) => false,
        OnAborted = static (agent, _, _) => agent.ReleaseReadyPointOccupancy(),
    };

    readonly QVStaffTask _targetReadyWait = new()
    {
        TaskType = QVStaffTaskType.WaitAtReadyPoint, RetryDelaySec = 0.2f, OccupyPointType = QVStaffPointType.Ready,
        OnReserved = static (agent, _) => agent.InvokeAnim(QVNPCAnimType.Staff_IdleNormal),
        Execute = static (_, _, _) => false,
    };

    // Until when somebody keeps away from a thing, in unscaled seconds.
    readonly Dictionary<QVIWorkTarget, double> _leftAlone = [];

    protected QVStaffRoleBrainBase()
    {
        var wait = _targetReadyWait;
        wait.Preconditions = (agent, _) => wait.Target is { } target && !target.IsOccupiedByPlayer() && target.CanStaffOccupy(QVStaffPointType.Ready, agent);
        wait.GetMoveTarget = (agent, _) => wait.Target?.GetStaffPoint(QVStaffPointType.Ready, agent);
        wait.OnAborted = (agent, _, _) => wait.Target?.UnoccupyByStaff(QVStaffPointType.Ready, agent);
    }

    /// <summary>Beside which thing he waits, if any.</summary>
    protected virtual QVIWorkTarget? _SelectStandbyTarget(QVPfNPCStaffAgent agent) => null;

    bool _TryToWait(QVPfNPCStaffAgent agent, [NotNullWhen(true)] out QVStaffTask? wait)
    {
        wait = _targetReadyWait;
        if (_TryToWaitAtTarget(agent)) return true;
        agent.UnoccupyAll();
        wait = agent.TryOccupyReadyPoint(out _) ? _readyWait : null;
        return wait is not null;
    }

    bool _TryToWaitAtTarget(QVPfNPCStaffAgent agent)
    {
        if (_SelectStandbyTarget(agent) is not { } target || !agent.TryOccupyTarget(target, QVStaffPointType.Ready)) return false;
        _targetReadyWait.Target = target;
        return true;
    }

    bool _TryToLeaveWait(QVPfNPCStaffAgent agent, QVStaffContext context, QVStaffTask wait)
    {
        if (!TryFindTask(agent, context, out var next))
        {
            if (wait == _targetReadyWait || !_TryToWaitAtTarget(agent)) return false;
            next = _targetReadyWait;
        }
        _AbortTask(agent, context, wait, "InterruptByNewTask", searchesAtOnce: true);
        _Begin(agent, next);
        return true;
    }

    /// <summary>None is a thing that the player has sold meanwhile.</summary>
    protected void _LeaveAlone(QVIWorkTarget? place, float seconds)
    {
        if (place is not null) _leftAlone[place] = Time.UnscaledSeconds + seconds;
    }

    /// <summary>He may work there: nobody else does, it is in use, and he has not just failed there.</summary>
    protected bool _CanUse(QVIWorkTarget place, QVPfNPCStaffAgent agent, QVStaffPointType pointType = QVStaffPointType.Working) =>
        !place.IsOccupiedByPlayer() && place.CanStaffOccupy(pointType, agent) && !_IsLeftAlone(place);

    protected bool _IsLeftAlone(QVIWorkTarget place) => _leftAlone.TryGetValue(place, out double until) && Time.UnscaledSeconds < until;

    /// <summary>The nearest thing that he could work at, by the place beside it.</summary>
    protected QVIWorkTarget? _NearestStandby<TKey, T>(Dictionary<TKey, T> things, QVPfNPCStaffAgent agent) where TKey : notnull where T : QVPfEntityBase
    {
        var nearest = new Nearest<T>(agent.Position);
        foreach (var thing in things.Values)
            if (_CanUse(thing, agent) && _CanUse(thing, agent, QVStaffPointType.Ready) && thing.Occupier_GetStaffPoint(QVStaffPointType.Ready) is { } point)
                nearest.Offer(thing, point.Position);
        return nearest.Best;
    }
}
