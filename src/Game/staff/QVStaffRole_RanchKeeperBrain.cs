/*
 * Gives the ranch keeper his work in the pens, in a fixed order: troughs that run low, then boxes,
 * then milking. Feeding and milking are StaffJob tables, built once and used again; the base class
 * gets the type and pace for placing young animals from here. Milking keeps its state in _cow and
 * _pail: _TryToMilk chooses the cow, _BringPail and _Milk run as deeds of the job's steps, and
 * _LetCowGo clears both fields however the job ends.
 */
using Engine;
using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Pens: fills the troughs, brings young animals and milks the cows.</summary>
public sealed class QVStaffRole_RanchKeeperBrain : QVStaffRole_FarmFieldWorkerBrainBase
{
    // Seconds.
    const float PailPopUp = 0.25f, UntilRoom = 3;

    /// <summary>
    /// Set just before _Milking takes the place and cleared by _LetCowGo, so the job's steps use it
    /// without a null check.
    /// </summary>
    QVPfFarmSourceAnimalCow? _cow;
    QVPfFarmMilkBasket? _pail;

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.RanchKeeper;

    static QVStaticDataStaffInfo _Times => Design.StaffInfo;

    protected override float _RetryDelay => _Times.RanchKeeper_TaskRetryDelaySec;
    protected override QVStaffTaskType _SowingType => QVStaffTaskType.PlaceBabyAnimal;
    /// <summary>
    /// The first wait is the sum of two delays: 0.4 and 0.6 seconds would make one wait of 1.
    /// </summary>
    protected override (float, float, float, float) _SowingPace => (_Times.RanchKeeper_Place_DelayBeforeEvaluate + _Times.RanchKeeper_Place_DelayBeforePickup,
        _Times.RanchKeeper_Place_DelayBeforePlace, _Times.RanchKeeper_Place_DelayWorkAnimation, _Times.RanchKeeper_Place_DelayAfterAction);

    /// <summary>
    /// The delays are read once, when the job is first asked for; later changes in StaffInfo don't
    /// reach it.
    /// </summary>
    StaffJob _Feeding => field ??= _JobOf<QVPfFarmFeedBinBase>(QVStaffTaskType.FeedCage, Staff_RanchKeeper_Feeding, QVStaffToolType.FeedingSack,
        new(_Times.RanchKeeper_Feed_DelayBeforeEvaluate, _Times.RanchKeeper_Feed_DelayBeforeAction, _Times.RanchKeeper_Feed_DelayWorkAnimBeforeCommit,
            _Times.RanchKeeper_Feed_DelayAfterAction, WorkAfterDeed: _Times.RanchKeeper_Feed_DelayWorkAnimAfterCommit),
        _IsHungry, static (trough, agent) => trough.ParentFarmFieldRef!.FillUp(QVWorkedByType.ByStaff, agent.Object, agent.ParentTask));

    // She turns while he looks at her; then he comes.
    StaffJob _Milking => field ??= new(QVStaffTaskType.ProduceLivestockProduct, _RetryDelay,
        new(Staff_IdleNormal, _Times.RanchKeeper_Milk_DelayBeforeEvaluate, null, static agent => agent.Object),
        new(Staff_IdleNormal, _Times.RanchKeeper_Milk_DelayBeforeAction, _BringPail, _ => _cow!.Occupier_GetStaffPoint(QVStaffPointType.Working)),
        new(Staff_RanchKeeper_Milking, _Times.RanchKeeper_Milk_DelayWorkAnimation, _Milk),
        new(Staff_IdleNormal, _Times.RanchKeeper_Milk_DelayAfterAction))
    {
        // StaffJob calls NoWay before Ended, so _cow is still set when she is put aside.
        NoWay = _ => _LeaveAlone(_cow, OutOfReachSeconds), Ended = _ => _LetCowGo(),
    };

    protected override bool _CanHandleFieldType(QVInteractableType.QVType fieldType) => QVInteractableType.IsTypeFarmFieldAnimal(fieldType);

    protected override QVStaffTask? _TryToCare(QVPfNPCStaffAgent agent) =>
        _TryBegin(_Feeding, agent, static field => field.Feed_GetFeedBinRef(), _IsHungry)
        ?? _TryToFetchBox(agent)
        ?? _TryToMilk(agent);

    /// <summary>
    /// A trough without a pen answers false; the deed of _Feeding uses that pen without a check.
    /// </summary>
    static bool _IsHungry(QVPfFarmFeedBinBase trough) => trough.ParentFarmFieldRef is { } pen && _IsLow(pen);

    QVStaffTask? _TryToMilk(QVPfNPCStaffAgent agent)
    {
        var nearest = new Nearest<QVPfFarmSourceAnimalCow>(agent.Position);
        foreach (var pen in Stock.FarmField_GetAll().Values)
        {
            if (!_IsOpen(pen) || pen.FarmProduceBasket_IsFull()) continue;
            foreach (var animal in pen.FarmSource_GetAll())
                if (animal is QVPfFarmSourceAnimalCow cow && cow.WaitsForHarvest() && _CanUse(cow, agent)) nearest.Offer(cow, cow.Position);
        }
        if (nearest.Best is not { } best) return null;
        // The cow must agree to stand before the place is taken, and _cow is set before TryBegin
        // runs.
        if (best.TryToStandForMilking() && _Milking.TryBegin(agent, _cow = best)) return _Milking.Task;
        _LeaveAlone(best, UntilRoom);
        return null;
    }

    bool _BringPail(QVPfNPCStaffAgent agent)
    {
        // Asked again because the walk took time: the basket may be full or the cow milked by now.
        // False ends the job, and _LetCowGo tidies up.
        if (_cow!.ParentFarmFieldRef is not { } pen || pen.FarmProduceBasket_IsFull() || !_cow.WaitsForHarvest()) return false;
        _pail = Pool.PopupObject<QVPfFarmMilkBasket>(QVObjectPoolItemType.QVPfFarmMilkBasket, null);
        if (_pail is null) return false;
        var point = _cow.GetMilkBasetPoint();
        _pail.Object.SetPose(point.Position, point.Rotation);
        _pail.DO_LocalPopup(0, PailPopUp, System.Numerics.Vector3.One, localScaleFromZero: true);
        // It rises while he works.
        _pail.SetProgress(1, _Times.RanchKeeper_Milk_DelayWorkAnimation / agent.GetActionSpeedMultiplier());
        return true;
    }

    bool _Milk(QVPfNPCStaffAgent agent)
    {
        // On false _pail stays set, so that _LetCowGo destroys it.
        if (!_cow!.OnMilked(_pail, QVWorkedByType.ByStaff)) return false;
        // The pen has it now.
        _pail = null;
        agent.ParentTask?.UserTask_ProcessComplete(QVTaskType.QVType.Task_Milking);
        return true;
    }

    void _LetCowGo()
    {
        if (_pail.IsAlive()) _pail.DestroySelf();
        if (_cow.IsAlive()) _cow.EndMilkingByStaff();
        (_pail, _cow) = (null, null);
    }
}
