using System.Diagnostics.CodeAnalysis;
using Engine;
using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Who feeds machines and takes out what they made, in turn. What to make is up to the trade.</summary>
public abstract class QVStaffRole_ProcessingWorkerBrainBase : QVStaffRoleBrainBase
{
    // Seconds, and metres.
    const float CooldownAfterFailure = 0.8f, AtMachine = 2.5f;

    /// <summary>A job at a machine with the seconds of its steps.</summary>
    protected sealed record Work(QVStaffTaskType Type, float Retry, float BeforeEvaluate, float BeforeAction, float Animation, float AfterAction);

    readonly Dictionary<QVEntityTypeContainer, List<QVEntityTypeContainer>> _possibleOutputs = [];
    ulong _selectedCompletedEntityID;
    bool _preferCollectFirst = true;

    protected abstract Dictionary<ulong, QVPfFarmProcessUnitBase> _CandidateUnits { get; }
    protected abstract Work _CollectWork { get; }
    protected abstract Work _EnqueueWork { get; }

    /// <summary>There is room for it where it goes.</summary>
    protected abstract bool _CanCollect(QVEntityTypeContainer output);
    protected abstract List<QVEntityTypeContainer>? _FindPossibleOutputs(QVEntityTypeContainer machineType);
    /// <summary>Of what the machine can make; none when nothing is to be made there now.</summary>
    protected abstract QVEntityTypeContainer _ChooseOutput(List<QVEntityTypeContainer> possible);

    /// <summary>What he is about to make; nothing when it is in the queue or given up.</summary>
    protected QVEntityTypeContainer _SelectedOutput { get; private set; }

    StaffJob _Collecting => field ??= _JobOf(_CollectWork, _TryPickCompleted, _TryCollect);
    StaffJob _Queueing => field ??= _JobOf(_EnqueueWork, _TryPickOutput, _TryEnqueue);

    /// <summary>Looks once more when he is there, and works on the machine before anything moves.</summary>
    StaffJob _JobOf(Work work, Func<QVPfFarmProcessUnitBase, bool> pick, Func<QVPfFarmProcessUnitBase, QVPfNPCStaffAgent, bool> act)
    {
        StaffJob job = null!;
        QVPfFarmProcessUnitBase Unit() => (QVPfFarmProcessUnitBase)job.Place!;
        return job = new(work.Type, work.Retry,
            new(Staff_IdleNormal, work.BeforeEvaluate, _ => pick(Unit())),
            new(Staff_IdleNormal, work.BeforeAction),
            new(Staff_Chef_Work, work.Animation, agent => act(Unit(), agent) || _Fail(Unit())),
            new(Staff_IdleNormal, work.AfterAction))
        {
            IsWanted = _ => pick(Unit()),
            Ended = _ => _SelectedOutput = default,
        };
    }

    /// <summary>Somebody was faster, or the store is full: another machine comes first now.</summary>
    bool _Fail(QVPfFarmProcessUnitBase unit)
    {
        _LeaveAlone(unit, CooldownAfterFailure);
        return false;
    }

    public override bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        task = _preferCollectFirst
            ? _TryBegin(_Collecting, agent) ?? _TryBegin(_Queueing, agent)
            : _TryBegin(_Queueing, agent) ?? _TryBegin(_Collecting, agent);
        if (task is not null) _preferCollectFirst = task != _Collecting.Task;
        if (task != _Queueing.Task) _SelectedOutput = default;
        return task is not null;
    }

    QVStaffTask? _TryBegin(StaffJob job, QVPfNPCStaffAgent agent)
    {
        var nearest = new Nearest<QVPfFarmProcessUnitBase>(agent.Position);
        foreach (var unit in _CandidateUnits.Values)
            if (_CanUse(unit, agent) && !_IsLeftToColleague(unit, agent) && _HasWork(job, unit))
                nearest.Offer(unit, (unit.Occupier_GetStaffPoint(QVStaffPointType.Working) ?? unit.Object).Position);
        // The last one looked at need not be the nearest.
        return nearest.Best is { } best && _HasWork(job, best) && job.TryBegin(agent, best) ? job.Task : null;
    }

    bool _HasWork(StaffJob job, QVPfFarmProcessUnitBase unit) => job == _Collecting ? _TryPickCompleted(unit) : _TryPickOutput(unit);

    /// <summary>Nobody comes from afar while somebody waits beside it.</summary>
    static bool _IsLeftToColleague(QVPfFarmProcessUnitBase unit, QVPfNPCStaffAgent agent) =>
        unit.Occupier_GetOccupyingStaff(QVStaffPointType.Ready) is { } waiting && waiting != agent && !agent.IsNearTarget(unit.Object, AtMachine);

    protected override QVIWorkTarget? _SelectStandbyTarget(QVPfNPCStaffAgent agent) => _NearestStandby(_CandidateUnits, agent);

    bool _TryPickCompleted(QVPfFarmProcessUnitBase unit)
    {
        foreach (var item in CityRecord.ProcessingData.Util_GetAllCompletedData(unit.EntityID))
        {
            if (!_CanCollect(item.EntityType)) continue;
            _selectedCompletedEntityID = item.EntityID;
            return true;
        }
        return false;
    }

    bool _TryCollect(QVPfFarmProcessUnitBase unit, QVPfNPCStaffAgent agent)
    {
        if (!_TryPickCompleted(unit)
            || !CityRecord.Machine_TryCollect(unit.EntityID, _selectedCompletedEntityID, QVWorkedByType.ByStaff, out var collected)) return false;
        _Report(agent, QVTaskType.QVType.Task_CollectProcessingUnit, unit, collected);
        return true;
    }

    bool _TryPickOutput(QVPfFarmProcessUnitBase unit)
    {
        if (!_possibleOutputs.TryGetValue(unit.EntityType, out var possible))
            _possibleOutputs[unit.EntityType] = possible = _FindPossibleOutputs(unit.EntityType) ?? [];
        _SelectedOutput = CityRecord.Machine_HasRoom(unit.EntityID) ? _ChooseOutput(possible) : default;
        return _SelectedOutput.HasValue();
    }

    /// <summary>All that it takes is in the silo.</summary>
    protected static bool _HasIngredientsFor(QVEntityTypeContainer output) =>
        Design.Util_AllIngredientFor(output) is { } recipe && CityRecord.Silo_HasAllIngredient(recipe) && Design.Util_GetProcessingDurationFor(output) > 0;

    bool _TryEnqueue(QVPfFarmProcessUnitBase unit, QVPfNPCStaffAgent agent)
    {
        var output = _SelectedOutput;
        if (!CityRecord.Machine_TryQueue(unit.EntityID, unit.EntityType, output)) return false;
        _SelectedOutput = default;
        _Report(agent, QVTaskType.QVType.Task_ProcessProcessingUnit, unit, output);
        return true;
    }

    static void _Report(QVPfNPCStaffAgent agent, QVTaskType.QVType task, QVPfFarmProcessUnitBase unit, QVEntityTypeContainer output)
    {
        Stock.NotifyProcessingDirty(unit.EntityID);
        agent.ParentTask?.UserTask_ProcessComplete(task, unit.EntityType, output);
    }

    public override void ResetRuntimeState(QVPfNPCStaffAgent agent)
    {
        base.ResetRuntimeState(agent);
        (_SelectedOutput, _preferCollectFirst) = (default, true);
    }
}
