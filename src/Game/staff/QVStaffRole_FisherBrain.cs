/*
 * Sends a worker to the nearest usable fishing point whose basket has room and runs one repeating
 * job there. TryFindTask begins the job, whose steps wait, cast, hook, reel and land. _Hook leaves
 * its result in _catch for _Land to read, and both jump over steps by number. _HoldRod watches
 * meanwhile, and _CastAgain sends the job back to its start.
 */
using System.Diagnostics.CodeAnalysis;
using static Game.QVNPCAnimType;
using Show = Game.QVPfVRToolBase.QVShowVisualType;

namespace Game;

/// <summary>Stands at a pier that is bought and casts again and again, as long as its basket has room.</summary>
public sealed class QVStaffRole_FisherBrain : QVStaffRoleBrainBase
{
    /// <summary>
    /// Zero-based positions in the step list of _Fishing; a step put in or taken out before one of
    /// them shifts its target, so they must change together.
    /// </summary>
    const int ToCast = 1, ToReel = 6, ToRest = 9;
    // The line is in the water so early in the cast; then he watches it.
    const float PartOfThrow = 0.4f, BetweenCasts = 1.6f, FlightSeconds = 0.6f;

    // What hangs on the line; empty after a miss.
    readonly List<QVFarmProduceType.QVType> _catch = [];

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Fisher;

    static QVStaticDataStaffInfo _Times => Design.StaffInfo;

    /// <summary>
    /// A catch runs through steps 0 to 7 and then 9, a miss through 0 to 4 and then 6 to 9.
    /// </summary>
    StaffJob _Fishing => field ??= new(QVStaffTaskType.Fishing, _Times.Fisher_TaskRetryDelaySec,
        new(Staff_Fisher_ReelIdle, _Times.Fisher_DelayBeforeEvaluate),
        new(Staff_Fisher_ReelIdle, _Times.Fisher_DelayBeforeCast, _Cast),
        new(Staff_Fisher_Cast, _Times.Fisher_DelayCastAnimation),
        new(Staff_Fisher_CastIdle, _Times.Fisher_DelayWaitForBite_Min, static agent => _Run(agent, Show.FishingRod_FishHit), Longest: _Times.Fisher_DelayWaitForBite_Max),
        new(Staff_Fisher_CastIdle, _Times.Fisher_DelayAfterFishHit, _Hook),
        new(Staff_Fisher_CastIdle, _Times.Fisher_DelayAfterAddFishVisual, static agent => _Run(agent, Show.FishingRod_Reeling)),
        new(Staff_Fisher_Reel, _Times.Fisher_DelayReelAnimation),
        new(Staff_Fisher_ReelIdle, _Times.Fisher_DelayAfterReel, _Land),
        new(Staff_Fisher_ReelIdle, _Times.Fisher_DelayAfterMiss),
        new(Staff_Fisher_ReelIdle, BetweenCasts, _CastAgain))
    {
        Watch = _HoldRod, Ended = static agent => agent.StaffTool_SetVisible(QVStaffToolType.FishingRod, false),
    };

    /// <summary>
    /// To be read only once TryBegin has given the job its place; null is not checked here.
    /// </summary>
    QVPfFishingPointBase _Point => (QVPfFishingPointBase)_Fishing.Place!;
    QVPfZoneFishing _Pier => _Point.ParentFisingZoneRef!;

    public override bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        task = _SelectPoint(agent) is { } point && _Fishing.TryBegin(agent, point) ? _Fishing.Task : null;
        return task is not null;
    }

    QVPfFishingPointBase? _SelectPoint(QVPfNPCStaffAgent agent)
    {
        if (Hub.City is not { } city) return null;
        var nearest = new Nearest<QVPfFishingPointBase>(agent.Position);
        // The way is measured to where he will stand, not to the pier. If no pier qualifies, Best
        // is null and no task is found.
        foreach (var type in city.FishingZone_GetAllTypes())
            if (city.FishingZone_Get(type) is { FishingPoint: { } point } pier && !pier.FishBasket_IsFull() && _CanUse(point, agent))
                nearest.Offer(point, point.Occupier_GetStaffPosition(QVStaffPointType.Working, false));
        return nearest.Best;
    }

    /// <summary>
    /// With a full basket at step 1, _CastAgain sends him back to step 0, so he circles between the
    /// two until there is room or he is no longer hired.
    /// </summary>
    bool _HoldRod(QVPfNPCStaffAgent agent)
    {
        // Ended hides the rod, so the next job passes through here again and binds its own point.
        if (!agent.StaffTool_IsToolVisible(QVStaffToolType.FishingRod))
        {
            agent.StaffTool_SetVisible(QVStaffToolType.FishingRod, true);
            agent.StaffTool_Fishing_BindPoint(_Point);
            _Run(agent, Show.FishingRod_ReelIdle);
        }
        // He waits for somebody to empty the basket, but not for longer than his paid hours.
        return _Fishing.Current != ToCast || !_Pier.FishBasket_IsFull() || _CastAgain(agent);
    }

    static bool _Run(QVPfNPCStaffAgent agent, Show visual, List<QVFarmProduceType.QVType>? fish = null)
    {
        agent.StaffTool_RunVisual(visual, fish, QVWorkedByType.ByStaff);
        return true;
    }

    bool _Cast(QVPfNPCStaffAgent agent)
    {
        // Both durations are divided by the speed: a cast of 2 seconds at speed 2 gives 2 * 0.4 /
        // 2 = 0.4 seconds.
        float speed = agent.GetActionSpeedMultiplier();
        agent.StaffTool_Fishing_ApplyTiming(QVPfVRToolFishingTimingData.Default with
        {
            Rod_DurationCasting = _Times.Fisher_DelayCastAnimation * PartOfThrow / speed,
            Rod_DurationReeling = _Times.Fisher_DelayReelAnimation / speed,
        });
        return _Run(agent, Show.FishingRod_Casting);
    }

    bool _Hook(QVPfNPCStaffAgent agent)
    {
        _catch.Clear();
        if (RandomGenerator.Instance.CheckPossibility(_Times.Fisher_CatchSuccessChance))
        {
            _catch.Add(QVFarmProduceType.PickRandomFishType());
            return _Run(agent, Show.FishingTool_AddFish, _catch);
        }
        // The jump leaves out step 5, which starts the reeling visual after a catch, so it is
        // started here.
        _Fishing.GoTo(ToReel);
        return _Run(agent, Show.FishingRod_Reeling);
    }

    /// <summary>Into the basket; when it has been filled meanwhile, the fish is free again.</summary>
    bool _Land(QVPfNPCStaffAgent agent)
    {
        // _Hook adds at most one fish, so index 0 is the whole catch. Saving, achievement and task
        // progress follow only when the basket takes it.
        if (_catch.Count > 0 && _Pier.FishBasket_TryToCatch(_catch[0], Saves.ID.GetNextCommonID(), _Point.GetReelingPoint_FishingRod().Position, 0, FlightSeconds))
        {
            CityRecord.StockFishProduce.Save();
            Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByStaff, QVAchievementType.QVType.FishCatch, true, 1, null, true, true);
            agent.ParentTask?.UserTask_ProcessComplete(QVTaskType.QVType.Task_Fishing, new(QVFishingToolType.QVType.FishingRod_Normal));
        }
        // Only a fish that got away costs him another moment.
        if (_catch.Count > 0) _Fishing.GoTo(ToRest);
        return _Run(agent, Show.FishingRod_ReelIdle);
    }

    /// <summary>Until his paid hours are over.</summary>
    bool _CastAgain(QVPfNPCStaffAgent agent)
    {
        // The jump is set in either case; the result tells whether he is still hired to go on.
        _Fishing.GoTo(0);
        return agent.IsStaffHired();
    }
}
