/*
 * Chooses and describes the work of a staff member on crop and fruit fields, on top of the shared
 * field worker base. Each job joins a condition, a tool, a pace and an action on the bed; it is
 * built at first use and then kept, with the delays read at that moment. _TryToCare goes through
 * the jobs in turn and hands back the first that can begin.
 */
using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Beds and orchards: digs up what has withered, harvests, plants and waters.</summary>
public sealed class QVStaffRole_FarmerBrain : QVStaffRole_FarmFieldWorkerBrainBase
{
    readonly List<ulong> _withered = [];

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Farmer;

    static QVStaticDataStaffInfo _Times => Design.StaffInfo;

    protected override float _RetryDelay => _Times.Farmer_TaskRetryDelaySec;
    protected override QVStaffTaskType _SowingType => QVStaffTaskType.PlantSeedOrSapling;
    /// <summary>
    /// The tuple has four places for five delays, so the first two are added: 0.5 and 0.3 seconds
    /// would give 0.8.
    /// </summary>
    protected override (float, float, float, float) _SowingPace => (_Times.Farmer_Place_DelayBeforeEvaluate + _Times.Farmer_Place_DelayBeforePickup,
        _Times.Farmer_Place_DelayBeforePlace, _Times.Farmer_Place_DelayWorkAnimation, _Times.Farmer_Place_DelayAfterAction);

    static Pace _HarvestPace => new(_Times.Farmer_Harvest_DelayBeforeEvaluate, _Times.Farmer_Harvest_DelayBeforeAction,
        _Times.Farmer_Harvest_DelayWorkAnimation, _Times.Farmer_Harvest_DelayAfterAction);

    static Pace _WaterPace => new(_Times.Farmer_Water_DelayBeforeEvaluate, _Times.Farmer_Water_DelayBeforeAction,
        _Times.Farmer_Water_DelayWorkAnimation, _Times.Farmer_Water_DelayAfterAction);

    /// <summary>
    /// The IDs are gathered into _withered only when he acts; if the count is 0, DigUp is not
    /// called and the action yields false.
    /// </summary>
    StaffJob _DiggingUp => field ??= _JobOf<QVPfFarmFieldBase>(QVStaffTaskType.DigUpWitheredFieldOrOrchard, Staff_Farmer_RemoveWithered, QVStaffToolType.Shovel, _HarvestPace, _IsWithered,
        (bed, agent) => CityRecord.Util_CollectWitheredFarmSourceIDs(bed.EntityID, _withered, out _) > 0
            && bed.DigUp(_withered, areWithered: true, QVWorkedByType.ByStaff, agent.ParentTask));

    StaffJob _Harvesting => field ??= _JobOf<QVPfFarmFieldBase>(QVStaffTaskType.HarvestFieldOrOrchard, Staff_Farmer_Harvest, QVStaffToolType.None, _HarvestPace, _IsRipe,
        static (bed, agent) => bed.Harvest(QVWorkedByType.ByStaff, agent.ParentTask));

    StaffJob _Watering => field ??= _JobOf<QVPfFarmFieldBase>(QVStaffTaskType.WaterFieldOrOrchard, Staff_Farmer_Watering, QVStaffToolType.WateringCan, _WaterPace, _IsLow,
        static (bed, agent) => bed.FillUp(QVWorkedByType.ByStaff, agent.Object, agent.ParentTask),
        static (bed, seconds) => bed.ShowFilling(seconds));

    protected override bool _CanHandleFieldType(QVInteractableType.QVType fieldType) =>
        QVInteractableType.IsTypeFarmFieldCrop(fieldType) || QVInteractableType.IsTypeFarmFieldFruits(fieldType);

    /// <summary>
    /// The order is the priority: a step is tried only when those before it gave null, so a ripe
    /// bed is harvested before a low one is watered.
    /// </summary>
    protected override QVStaffTask? _TryToCare(QVPfNPCStaffAgent agent) =>
        _TryBegin(_DiggingUp, agent, _IsWithered)
        ?? _TryBegin(_Harvesting, agent, _IsRipe)
        ?? _TryToFetchBox(agent)
        ?? _TryBegin(_Watering, agent, _IsLow);

    /// <summary>
    /// The count rules out an empty bed before the record is asked.
    /// </summary>
    static bool _IsWithered(QVPfFarmFieldBase field) => field.FarmSource_GetCount() > 0 && CityRecord.Util_HasWitheredFarmSource(field.EntityID);

    static bool _IsRipe(QVPfFarmFieldBase field) => CityRecord.StockFarmProduce.FarmField_GetStatus(field.EntityID) == QVFarmFieldStatus.QVType.Crop_ReadyToHarvest;
}
