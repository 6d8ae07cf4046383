namespace Game;

/// <summary>Works the machines of the farm: mill, cheese maker, sausage maker and coffee maker.</summary>
public sealed class QVStaffRole_FoodProcessingWorkerBrain : QVStaffRole_ProcessingWorkerBrainBase
{
    static QVStaticDataStaffInfo _Times => Design.StaffInfo;

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.FoodProcessingWorker;

    protected override Dictionary<ulong, QVPfFarmProcessUnitBase> _CandidateUnits => Stock.ProcessingUnit_GetAllFarmProcessUnits();

    protected override Work _CollectWork => new(QVStaffTaskType.CollectProcessingOutputToSilo, _Times.FoodWorker_TaskRetryDelaySec,
        _Times.FoodWorker_Collect_DelayBeforeEvaluate, _Times.FoodWorker_Collect_DelayBeforeAction,
        _Times.FoodWorker_Collect_DelayWorkAnimation, _Times.FoodWorker_Collect_DelayAfterAction);

    protected override Work _EnqueueWork => new(QVStaffTaskType.RunProcessingQueue, _Times.FoodWorker_TaskRetryDelaySec,
        _Times.FoodWorker_Enqueue_DelayBeforeEvaluate, _Times.FoodWorker_Enqueue_DelayBeforeAction,
        _Times.FoodWorker_Enqueue_DelayWorkAnimation, _Times.FoodWorker_Enqueue_DelayAfterAction);

    protected override void _TakeStock() => CityRecord.Needs_LookRound();

    protected override ulong? _TurnToCollect(QVEntityTypeContainer output) =>
        Stock.HasRoomFor(output) ? CityRecord.Needs_WhoLacks(output) : null;

    /// <summary>What no order lacks he makes too, but not of what the orders need: nobody gets milk coffee when all milk becomes cheese.</summary>
    protected override ulong? _TurnToMake(QVEntityTypeContainer output)
    {
        ulong turn = CityRecord.Needs_WhoLacks(output, CityRecord.ProcessingData.CountOf(output));
        return _HasIngredientsFor(output) && CityRecord.Needs_LeaveEnoughFor(output, turn) ? turn : null;
    }

    protected override List<QVEntityTypeContainer>? _FindPossibleOutputs(QVEntityTypeContainer machineType) =>
        Design.EntityWrapper.Util_GetPossibleProcessedFor(machineType);
}
