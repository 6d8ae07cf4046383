using Engine;

namespace Game;

/// <summary>
/// A job written as a table: each step shows a movement for some seconds and may end with a deed. When a deed can't be done the
/// job is over, and whoever takes the place away from him ends it at once.
/// </summary>
public sealed class StaffJob
{
    /// <param name="Seconds">At work speed 1.</param>
    /// <param name="Deed">False ends the job. It may go to another step than the next.</param>
    /// <param name="At">Where he walks to before this step: right onto a point, or beside a thing. None for where he is.</param>
    /// <param name="Longest">For a step that takes a different time each time: the most seconds.</param>
    public sealed record Step(QVNPCAnimType Movement, float Seconds, Func<QVPfNPCStaffAgent, bool>? Deed = null,
        Func<QVPfNPCStaffAgent, SceneObject?>? At = null, float Longest = 0);

    readonly Step[] _steps;
    int _step;
    float _elapsed, _seconds;

    public StaffJob(QVStaffTaskType type, float retryDelay, params Step[] steps)
    {
        _steps = steps;
        Task = new()
        {
            TaskType = type, RetryDelaySec = retryDelay,
            Preconditions = (agent, _) => _CanGoOn(agent),
            GetMoveTarget = (agent, _) => _steps[0].At is null ? Place?.GetStaffPoint(QVStaffPointType.Working, agent) : null,
            OnReserved = (agent, _) =>
            {
                // Where he was last time may be elsewhere now: cows stroll.
                agent._StopStaff();
                GoTo(0);
            },
            Execute = (agent, dt, _) => _Work(agent, dt),
            // The place stays his until he knows what comes next.
            OnCompleted = (agent, _) => _End(agent),
            OnAborted = (agent, _, _) =>
            {
                _End(agent);
                agent.UnoccupyAll();
            },
        };
    }

    public QVStaffTask Task { get; }
    public QVIWorkTarget? Place => Task.Target;
    /// <summary>Asked on the way: somebody else may have done it.</summary>
    public Func<QVPfNPCStaffAgent, bool>? IsWanted { get; init; }
    /// <summary>Asked all the time at work; false ends the job. It may go to another step.</summary>
    public Func<QVPfNPCStaffAgent, bool>? Watch { get; init; }
    /// <summary>No way leads to where the next step is done: the job is over.</summary>
    public Action<QVPfNPCStaffAgent>? NoWay { get; init; }
    /// <summary>Puts away what the job needed, however it ended.</summary>
    public Action<QVPfNPCStaffAgent>? Ended { get; init; }

    /// <summary>Takes the place. False when somebody else was faster.</summary>
    public bool TryBegin(QVPfNPCStaffAgent agent, QVIWorkTarget place)
    {
        if (!agent.TryOccupyTarget(place, QVStaffPointType.Working)) return false;
        Task.Target = place;
        return true;
    }

    /// <summary>The number of the step that runs.</summary>
    public int Current => _step;

    public void GoTo(int step)
    {
        (_step, _elapsed, _seconds) = (step, 0, 0);
        if (step == _steps.Length) return;
        _seconds = _steps[step].Seconds;
        if (_steps[step].Longest > 0) _seconds = RandomGenerator.Instance.GetRange(_seconds, _steps[step].Longest);
    }

    bool _CanGoOn(QVPfNPCStaffAgent agent) => agent.WorkState switch
    {
        QVStaffWorkState.PostExecuteDelay or QVStaffWorkState.Complete or QVStaffWorkState.PostCompleteDelay => true,
        QVStaffWorkState.MoveToTarget => _HasPlace(agent) && IsWanted?.Invoke(agent) != false,
        _ => _HasPlace(agent),
    };

    bool _HasPlace(QVPfNPCStaffAgent agent) =>
        Place is null || !Place.IsOccupiedByPlayer() && Place.CanStaffOccupy(QVStaffPointType.Working, agent);

    bool _Work(QVPfNPCStaffAgent agent, float dt)
    {
        if (Watch?.Invoke(agent) == false) return true;
        var step = _steps[_step];
        bool? isThere = step.At is null ? true : step.At(agent) is { } place ? agent.WalkTo(place) : false;
        if (isThere == false) NoWay?.Invoke(agent);
        if (isThere != true) return isThere == false;
        agent.InvokeAnim(step.Movement);
        if (!QVStaffRoleBrainBase._TickWorkTimer(dt, agent, ref _elapsed, _seconds)) return false;
        GoTo(_step + 1);
        if (step.Deed?.Invoke(agent) == false) return true;
        return _step == _steps.Length;
    }

    void _End(QVPfNPCStaffAgent agent)
    {
        GoTo(0);
        agent.InvokeAnim(QVNPCAnimType.Staff_IdleNormal);
        // What he was on the way to is free for everybody again.
        if (agent.CarriedBox is null) agent.LeaveBox();
        Ended?.Invoke(agent);
    }
}
