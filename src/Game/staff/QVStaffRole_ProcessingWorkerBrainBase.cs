using System.Diagnostics.CodeAnalysis;
using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Who feeds machines and takes out what they made, in turn. What to make is up to the trade.</summary>
public abstract class QVStaffRole_ProcessingWorkerBrainBase : QVStaffRoleBrainBase
{
    // Seconds.
    const float CooldownAfterFailure = 0.8f;

    /// <summary>A job at a machine with the seconds of its steps.</summary>
    protected sealed record Work(QVStaffTaskType Type, float Retry, float BeforeEvaluate, float BeforeAction, float Animation, float AfterAction);

    readonly Dictionary<QVEntityTypeContainer, List<QVEntityTypeContainer>> _possibleOutputs = [];
    ulong _selectedCompletedEntityID;
    bool _preferCollectFirst = true;

    protected abstract Dictionary<ulong, QVPfFarmProcessUnitBase> _CandidateUnits { get; }
    protected abstract Work _CollectWork { get; }
    protected abstract Work _EnqueueWork { get; }

    /// <summary>The order for which it is to be taken out, the oldest first; none while there is no room where it goes.</summary>
    protected abstract ulong? _TurnToCollect(QVEntityTypeContainer output);
    /// <summary>The order for which it is to be made; none when it is not to be made now.</summary>
    protected abstract ulong? _TurnToMake(QVEntityTypeContainer output);
    protected abstract List<QVEntityTypeContainer>? _FindPossibleOutputs(QVEntityTypeContainer machineType);
    /// <summary>What is there, and who waits for what: the turns go by that.</summary>
    protected abstract void _TakeStock();

    /// <summary>What he is about to make; nothing when it is in the queue or given up.</summary>
    protected QVEntityTypeContainer _SelectedOutput { get; private set; }

    StaffJob _Collecting => field ??= _JobOf(_CollectWork, _PickCompleted, _TryCollect);
    StaffJob _Queueing => field ??= _JobOf(_EnqueueWork, _PickOutput, _TryEnqueue);

    /// <summary>Looks once more when he is there, and works on the machine before anything moves.</summary>
    StaffJob _JobOf(Work work, Func<QVPfFarmProcessUnitBase, ulong?> pick, Func<QVPfFarmProcessUnitBase, QVPfNPCStaffAgent, bool> act)
    {
        StaffJob job = null!;
        QVPfFarmProcessUnitBase Unit() => (QVPfFarmProcessUnitBase)job.Place!;
        bool HasWork()
        {
            _TakeStock();
            return pick(Unit()) is not null;
        }
        return job = new(work.Type, work.Retry,
            new(Staff_IdleNormal, work.BeforeEvaluate, _ => HasWork()),
            new(Staff_IdleNormal, work.BeforeAction),
            new(Staff_Chef_Work, work.Animation, agent => act(Unit(), agent) || _Fail(Unit())),
            new(Staff_IdleNormal, work.AfterAction))
        {
            IsWanted = _ => HasWork(),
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
        _TakeStock();
        var (first, second) = _preferCollectFirst ? (_Collecting, _Queueing) : (_Queueing, _Collecting);
        // Nobody makes more for later while guests wait for what lies finished in the machine.
        const ulong Last = ArchiveCityWrapper.NobodyWaits, LastOrder = Last - 1;
        task = _TryBegin(first, agent, LastOrder) ?? _TryBegin(second, agent, LastOrder) ?? _TryBegin(first, agent, Last) ?? _TryBegin(second, agent, Last);
        if (task is not null) _preferCollectFirst = task != _Collecting.Task;
        if (task != _Queueing.Task) _SelectedOutput = default;
        return task is not null;
    }

    /// <param name="last">Later turns don't count.</param>
    QVStaffTask? _TryBegin(StaffJob job, QVPfNPCStaffAgent agent, ulong last)
    {
        var nearest = new Nearest<QVPfFarmProcessUnitBase>(agent.Position);
        ulong first = last;
        foreach (var unit in _CandidateUnits.Values)
        {
            if (!_CanUse(unit, agent) || _Pick(job, unit) is not { } turn || turn > first) continue;
            // The oldest order comes first, however far the machine is.
            if (turn < first) (first, nearest) = (turn, new(agent.Position));
            nearest.Offer(unit, (unit.Occupier_GetStaffPoint(QVStaffPointType.Working) ?? unit.Object).Position);
        }
        // The last one looked at need not be the nearest.
        return nearest.Best is { } best && _Pick(job, best) is not null && job.TryBegin(agent, best) ? job.Task : null;
    }

    ulong? _Pick(StaffJob job, QVPfFarmProcessUnitBase unit) => job == _Collecting ? _PickCompleted(unit) : _PickOutput(unit);

    protected override QVIWorkTarget? _SelectStandbyTarget(QVPfNPCStaffAgent agent) => _NearestStandby(_CandidateUnits, agent);

    ulong? _PickCompleted(QVPfFarmProcessUnitBase unit)
    {
        ulong? first = null;
        foreach (var item in CityRecord.ProcessingData.Util_GetAllCompletedData(unit.EntityID))
            if (_TurnToCollect(item.EntityType) is { } turn && (first is null || turn < first)) (first, _selectedCompletedEntityID) = (turn, item.EntityID);
        return first;
    }

    bool _TryCollect(QVPfFarmProcessUnitBase unit, QVPfNPCStaffAgent agent)
    {
        _TakeStock();
        if (_PickCompleted(unit) is null
            || !CityRecord.Machine_TryCollect(unit.EntityID, _selectedCompletedEntityID, QVWorkedByType.ByStaff, out var collected, out _)) return false;
        _Report(agent, QVTaskType.QVType.Task_CollectProcessingUnit, unit, collected);
        return true;
    }

    ulong? _PickOutput(QVPfFarmProcessUnitBase unit)
    {
        if (!_possibleOutputs.TryGetValue(unit.EntityType, out var possible))
            _possibleOutputs[unit.EntityType] = possible = _FindPossibleOutputs(unit.EntityType) ?? [];
        ulong? first = null;
        _SelectedOutput = default;
        if (!CityRecord.Machine_HasRoom(unit.EntityID)) return null;
        foreach (var output in possible)
            if (_TurnToMake(output) is { } turn && (first is null || turn < first)) (first, _SelectedOutput) = (turn, output);
        return first;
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
