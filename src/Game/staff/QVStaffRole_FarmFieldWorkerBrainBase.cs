using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;
using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Who tends fields: looks after what grows there, and brings what was delivered for them.</summary>
public abstract class QVStaffRole_FarmFieldWorkerBrainBase : QVStaffRoleBrainBase
{
    const int ToOpenBox = 1, ToSow = 3;
    // Below this part of its water or feed a field is filled up.
    const float LowPart = 0.5f;
    // Metres.
    const float OnTheSpot = 0.05f;

    /// <summary>Seconds: he looks, gets ready, works, goes on working after the deed, and looks at the result.</summary>
    protected readonly record struct Pace(float BeforeEvaluate, float BeforeAction, float Work, float AfterAction, float WorkAfterDeed = 0);

    protected abstract bool _CanHandleFieldType(QVInteractableType.QVType fieldType);
    protected abstract float _RetryDelay { get; }
    protected abstract QVStaffTaskType _SowingType { get; }
    /// <summary>Before he takes the box, before each piece, with it, and after the last.</summary>
    protected abstract (float BeforePickup, float BeforeSowing, float Sowing, float After) _SowingPace { get; }

    /// <summary>Work at one place with a tool, or with bare hands.</summary>
    /// <param name="show">Shows at the place what is being done to it, for so many seconds; 0 ends it.</param>
    protected StaffJob _JobOf<T>(QVStaffTaskType type, QVNPCAnimType movement, QVStaffToolType tool, Pace pace, Func<T, bool> isWanted, Func<T, QVPfNPCStaffAgent, bool> deed,
        Action<T, float>? show = null)
        where T : QVPfEntityBase
    {
        StaffJob job = null!;
        T Place() => (T)job.Place!;
        return job = new(type, _RetryDelay,
            new(Staff_IdleNormal, pace.BeforeEvaluate, _ => isWanted(Place())),
            new(Staff_IdleNormal, pace.BeforeAction, agent =>
            {
                show?.Invoke(Place(), pace.Work / agent.GetActionSpeedMultiplier());
                return _Show(agent, tool, true);
            }),
            new(movement, pace.Work, agent => isWanted(Place()) && deed(Place(), agent)),
            new(movement, pace.WorkAfterDeed, agent => _Show(agent, tool, false)),
            new(Staff_IdleNormal, pace.AfterAction))
        {
            IsWanted = _ => isWanted(Place()),
            Ended = agent =>
            {
                if (Place().IsAlive()) show?.Invoke(Place(), 0);
                _Show(agent, tool, false);
            },
        };
    }

    static bool _Show(QVPfNPCStaffAgent agent, QVStaffToolType tool, bool show)
    {
        if (tool != QVStaffToolType.None) agent.StaffTool_SetVisible(tool, show);
        return true;
    }

    /// <summary>At the nearest field that wants it, or at a part of it.</summary>
    protected QVStaffTask? _TryBegin<T>(StaffJob job, QVPfNPCStaffAgent agent, Func<QVPfFarmFieldBase, T?> placeOf, Func<T, bool> isWanted) where T : QVPfEntityBase
    {
        var nearest = new Nearest<T>(agent.Position);
        foreach (var field in Stock.FarmField_GetAll().Values)
            if (_IsOpen(field) && placeOf(field) is { } place && _CanUse(place, agent) && isWanted(place))
                nearest.Offer(place, place.Occupier_GetStaffPosition(QVStaffPointType.Working, false));
        return nearest.Best is { } best && job.TryBegin(agent, best) ? job.Task : null;
    }

    protected QVStaffTask? _TryBegin(StaffJob job, QVPfNPCStaffAgent agent, Func<QVPfFarmFieldBase, bool> isWanted) =>
        _TryBegin(job, agent, static field => field, isWanted);

    protected bool _IsOpen(QVPfFarmFieldBase field) => field.IsOpenToStaff && _CanHandleFieldType(field.EntityType.InteractableType);

    protected override QVIWorkTarget? _SelectStandbyTarget(QVPfNPCStaffAgent agent)
    {
        var nearest = new Nearest<QVPfFarmFieldBase>(agent.Position);
        foreach (var field in Stock.FarmField_GetAll().Values)
            if (_IsOpen(field) && _CanUse(field, agent) && _CanUse(field, agent, QVStaffPointType.Ready)
                && field.Occupier_GetStaffPosition(QVStaffPointType.Ready, false) is var place && _CanWaitAt(place))
                nearest.Offer(field, place);
        return nearest.Best;
    }

    /// <summary>Before many a field the next one begins: nobody waits in a bed, on a fence or among animals.</summary>
    static bool _CanWaitAt(Vector3 place)
    {
        if (!Navigation.Nearest(place, OnTheSpot, out _)) return false;
        foreach (var field in Stock.FarmField_GetAll().Values)
            if (QVSimpleAnimalMovements.IsIn(field.GetFarmFieldBounds(), place)) return false;
        return true;
    }

    /// <summary>Something still grows there, and it has less than half of what it needs.</summary>
    protected static bool _IsLow(QVPfFarmFieldBase field)
    {
        float space = Design.EntityWrapper.Util_GetMaxFeedAmountSpace(field.EntityType);
        if (space <= 0 || CityRecord.StockFarmProduce.FarmField_GetResourceCurrentAmount(field.EntityID) / space >= LowPart) return false;
        foreach (var source in field.FarmSource_GetAll())
            if (!source.IsFullyGrown()) return true;
        return false;
    }

    // The field is his while he fetches the box: nobody else plants there.
    StaffJob _Sowing => field ??= new(_SowingType, _RetryDelay,
        new(Staff_IdleNormal, _SowingPace.BeforePickup, static agent => agent.PickUpBox(), static agent => agent.BoxPoint),
        new(Staff_IdleNormal, 0, _OpenBox, agent => _Sowing!.Place!.GetStaffPoint(QVStaffPointType.Working, agent)),
        new(Staff_IdleNormal, Design.StaffInfo.Hauler_Box_DelayAfterOpenBox),
        new(Staff_IdleNormal, _SowingPace.BeforeSowing),
        new(Staff_Farmer_PlaceFarmSource, _SowingPace.Sowing, _Sow),
        new(Staff_IdleNormal, _SowingPace.After))
    {
        Watch = _HoldBox, NoWay = _GiveUp,
    };

    QVPfFarmFieldBase _FieldToSow => (QVPfFarmFieldBase)_Sowing.Place!;

    /// <summary>What he carries comes first. A box that has nothing for any field any more is brought away.</summary>
    public override bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        task = agent.CarriedBox is { } box ? _TryToSow(agent, box) ?? _BringBoxAway(agent) : _TryToCare(agent);
        return task is not null;
    }

    protected abstract QVStaffTask? _TryToCare(QVPfNPCStaffAgent agent);

    QVStaffTask? _TryToSow(QVPfNPCStaffAgent agent, QVPfContainerBoxBase box) =>
        _TryBegin(_Sowing, agent, field => CityRecord.Util_CanStaffPlaceFarmSourceNow(RoleType, box, field));

    // Asked again and again while he waits for work.
    Func<QVPfContainerBoxBase, bool> _MayTake => field ??= _MayTakeBox;
    Func<QVPfFarmFieldBase, QVPfNPCStaffAgent, bool> _MaySow => field ??= (bed, agent) => _IsOpen(bed) && _CanUse(bed, agent);

    /// <summary>Fetches a delivered box for a field that waits for it.</summary>
    protected QVStaffTask? _TryToFetchBox(QVPfNPCStaffAgent agent)
    {
        CityRecord.Needs_LookRound();
        if (!Stock.TryFindNearestFarmSourceBoxForStaff(agent, out var box, out var field, _MayTake, _MaySow)) return null;
        agent.TryToClaimBox(box!);
        if (_Sowing.TryBegin(agent, field!)) return _Sowing.Task;
        agent.LeaveBox();
        return null;
    }

    bool _HoldBox(QVPfNPCStaffAgent agent)
    {
        if (agent.Box is null) return false;
        if (agent.CarriedBox is not null && _Sowing.Current < ToOpenBox) _Sowing.GoTo(ToOpenBox);
        return true;
    }

    /// <summary>With the box in his arms he tries another field.</summary>
    void _GiveUp(QVPfNPCStaffAgent agent)
    {
        if (agent.CarriedBox is null) _GiveUpBox(agent);
        else _LeaveAlone(_FieldToSow, OutOfReachSeconds);
    }

    static bool _OpenBox(QVPfNPCStaffAgent agent)
    {
        agent.OpenBox();
        return true;
    }

    bool _Sow(QVPfNPCStaffAgent agent)
    {
        if (agent.CarriedBox is not { } box) return false;
        if (!CityRecord.Util_CanStaffPlaceFarmSourceNow(RoleType, box, _FieldToSow)) return true;
        if (_FieldToSow.Sow(box, 1, agent.ParentTask) == 0)
        {
            _LeaveAlone(_FieldToSow, OutOfReachSeconds);
            return false;
        }
        if (CityRecord.Util_CanStaffPlaceFarmSourceNow(RoleType, box, _FieldToSow)) _Sowing.GoTo(ToSow);
        return true;
    }
}
