using System.Diagnostics.CodeAnalysis;
using Engine;
using static Game.ArchiveCityWrapper;
using static Game.QVNPCAnimType;
using Category = Game.QVEntityTypeContainer.QVEntityTypeContainerCategory;
using Key = Game.QVStaffHaulerWorkTargetKey;
using Kind = Game.QVStaffHaulerWorkSourceKind;

namespace Game;

/// <summary>Gathers the harvest in boxes and brings it to the silo; what finds no room there goes onto a shelf.</summary>
public sealed class QVStaffRole_HaulerBrain : QVStaffRoleBrainBase
{
    const int ToCollectMore = 3;
    // The turn of a crate that stands about: after all for which somebody waits, and before the fields.
    const ulong Packed = NobodyWaits - 1;
    // Seconds.
    const float BeforePickup = 0.5f, BeforeOpening = 0.2f;

    Key _source;
    QVPfFarmSiloBase? _silo;
    QVPfBoxShelf? _shelf;

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Hauler;

    static QVStaticDataStaffInfo _Times => Design.StaffInfo;

    StaffJob _Fetching => field ??= new(QVStaffTaskType.HaulToSilo, _Times.Hauler_TaskRetryDelaySec,
        new StaffJob.Step(Staff_IdleNormal, BeforePickup, static agent => agent.PickUpBox(), static agent => agent.BoxPoint))
    {
        Watch = static agent => agent.Box is not null, NoWay = _GiveUpBox,
    };

    StaffJob _Collecting => field ??= new(QVStaffTaskType.HaulToSilo, _Times.Hauler_TaskRetryDelaySec,
        new(Staff_IdleNormal, BeforeOpening, _TakeBoxHere, _ => _PlaceOf(_source)),
        new(Staff_IdleNormal, BeforePickup, _OpenBox),
        new(Staff_IdleNormal, _Times.Hauler_Box_DelayAfterOpenBox, _CollectOne),
        new(Staff_IdleNormal, _Times.Hauler_Box_CollectPeriod, _CollectOne))
    {
        Watch = _ => _ThingOf(_source)?.IsOpenToStaff == true, Ended = _ReleaseSource, NoWay = _ => _LeaveAlone(_ThingOf(_source), OutOfReachSeconds),
    };

    StaffJob _Delivering => field ??= new(QVStaffTaskType.HaulToSilo, _Times.Hauler_TaskRetryDelaySec,
        new(Staff_IdleNormal, BeforeOpening, _OpenBox, _ => _silo?.Occupier_GetStaffPoint(QVStaffPointType.Visiting)),
        new(Staff_IdleNormal, _Times.Hauler_DeliverToSilo_DelayBeforeCommit, _DeliverOne),
        new(Staff_IdleNormal, _Times.Hauler_DeliverToSilo_DelayAfterCommit))
    {
        Watch = agent => agent.CarriedBox is not null && _silo!.IsOpenToStaff, NoWay = _ => _LeaveAlone(_silo, OutOfReachSeconds),
    };

    StaffJob _Storing => field ??= new(QVStaffTaskType.HaulToSilo, _Times.Hauler_TaskRetryDelaySec,
        new(Staff_IdleNormal, _Times.Hauler_StoreToShelf_DelayBeforeCommit, _Store, _ => _shelf?.Occupier_GetStaffPoint(QVStaffPointType.Visiting)),
        new(Staff_IdleNormal, _Times.Hauler_StoreToShelf_DelayAfterCommit))
    {
        Watch = _ => _shelf!.IsOpenToStaff, NoWay = _ => _LeaveAlone(_shelf, OutOfReachSeconds),
    };

    /// <summary>
    /// What the oldest order lacks comes first, wherever it lies, then what somebody has packed, then empty boxes: on a busy farm there is
    /// always more to collect. Else he collects as long as something fits into his box, and brings it away. In the end he looks after the
    /// boxes on the shelves and those of which the silo takes only a part.
    /// </summary>
    public override bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        CityRecord.Needs_LookRound();
        if (agent.CarriedBox is { } box && !box.IsBoxEmpty())
        {
            _TrySelectSource(agent, null, out _, out ulong first);
            // With something in it for which somebody waits he gathers nothing for which nobody does.
            if (CityRecord.Needs_WhoWaitsFor(box.PeekItemTypeInBox()) != NobodyWaits) first = Math.Min(first, Packed);
            task = _TryToCollect(agent, first) ?? _TryToDeliver(agent, box) ?? _TryToStore(agent, box) ?? _BringBoxAway(agent);
            return true;
        }
        var packed = _FindPackedBox(agent, out ulong order);
        task = _TryToCollect(agent, Math.Min(order, Packed)) ?? _TryToFetch(agent, order == NobodyWaits ? _FindEmptyBox(agent) : packed)
            ?? _TryToCollect(agent, NobodyWaits) ?? (agent.CarriedBox is null ? _TryToFetch(agent, packed) : _BringBoxAway(agent));
        return task is not null;
    }

    /// <param name="latest">Only for this order and older ones.</param>
    QVStaffTask? _TryToCollect(QVPfNPCStaffAgent agent, ulong latest)
    {
        var box = agent.CarriedBox;
        if (box?.IsBoxFull() == true || !_TrySelectSource(agent, box, out var source, out ulong order) || order > latest
            || !Hub.Staff.HaulerWorkTarget_TryReserve(source, agent)) return null;
        _source = source;
        if (box is not null || !_ClaimBoxFor(agent, _SourceOf(source).Next)) return _Collecting.Task;
        // He takes the box along.
        _ReleaseSource(agent);
        return _Fetching.Task;
    }

    /// <summary>
    /// What the oldest order lacks, else what the silo has the fewest crates of, then by kind and way. What finds no room in silo or shelf
    /// stays where it is, or crates would pile up day after day.
    /// </summary>
    /// <param name="order">The one that lacks it.</param>
    bool _TrySelectSource(QVPfNPCStaffAgent agent, QVPfContainerBoxBase? box, out Key best, out ulong order)
    {
        bool hasShelf = _FindShelf(agent) is not null;
        Key found = default;
        var least = (Order: NobodyWaits, Crates: float.MaxValue, Kind: int.MaxValue, Way: float.MaxValue);
        foreach (var field in Stock.FarmField_GetAll().Values)
        {
            if (!field.IsOpenToStaff) continue;
            Offer(Key.FarmField(Kind.FarmFieldProduce, field.EntityID), field, field.FarmProduce_PeekType());
            Offer(Key.FarmField(Kind.FarmFieldBasket, field.EntityID), field, field.FarmProduceBasket_PeekType());
        }
        foreach (var type in Hub.City!.FishingZone_GetAllTypes())
            if (Hub.City.FishingZone_Get(type) is { } pier && pier.IsPurchased()) Offer(Key.FishingBasket(type), pier, pier.FishBasket_PeekType());
        (best, order) = (found, least.Order);
        return found.IsValid;

        void Offer(Key key, QVPfEntityBase thing, QVEntityTypeContainer next)
        {
            if (!next.HasValue() || !hasShelf && !_HasRoomFor(next, box) || box?.Accepts(next) == false
                || _IsLeftAlone(thing) || Hub.Staff.HaulerWorkTarget_IsReservedByOther(key, agent)) return;
            // Or he would bring single pieces to a nearly full silo all day, while it runs out of what is in baskets or farther off.
            float crates = MathF.Ceiling(CityRecord.Silo_GetIngredientQuantity(next) / (float)QVEntityTypeContainerUtility.GetUnitCountInBoxFor(next));
            // What lies about comes before baskets, and those before fish.
            var turn = (CityRecord.Needs_WhoWaitsFor(next), crates, (int)key.SourceKind, _WayTo(thing, agent));
            if (turn.CompareTo(least) < 0) (found, least) = (key, turn);
        }
    }

    /// <summary>What is in boxes fills the silo first. Only for an order he does not wait for those of others.</summary>
    static bool _HasRoomFor(QVEntityTypeContainer goods, QVPfContainerBoxBase? own) => QVPfFarmSiloBase.RoomFor(goods)
        > (CityRecord.Needs_WhoWaitsFor(goods) == NobodyWaits ? CityRecord.StockContainerBox.GetTotalCountOf(goods) : own?.GetItemCountInBox() ?? 0);

    static float _WayTo(BehaviourProperty thing, QVPfNPCStaffAgent agent) => ((thing.Position - agent.Position) with { Y = 0 }).LengthSquared();

    static QVPfEntityBase? _ThingOf(Key source) => source.SourceKind == Kind.FishingBasket
        ? Hub.City!.FishingZone_Get(source.InteractableType) : Stock.FarmField_GetAll().GetValueOrDefault(source.EntityID);

    static ProduceSource _SourceOf(Key source) => _ThingOf(source) switch
    {
        QVPfZoneFishing pier => new(null, pier.FishBasket_Get(), pier),
        QVPfFarmFieldBase field => new(field, source.SourceKind == Kind.FarmFieldBasket ? field.FarmProduceBasket_Get() : null, null),
        _ => default,
    };

    static SceneObject? _PlaceOf(Key source) => _ThingOf(source) switch
    {
        QVPfZoneFishing pier => pier.FishBasket_Get()?.Object,
        QVPfFarmFieldBase field => field.Occupier_GetStaffPoint(QVStaffPointType.Visiting),
        _ => null,
    };

    /// <summary>The nearest that takes it. Without one he makes a new box where he collects.</summary>
    bool _ClaimBoxFor(QVPfNPCStaffAgent agent, QVEntityTypeContainer item)
    {
        var nearest = new Nearest<QVPfContainerBoxBase>(agent.Position);
        foreach (var box in Stock.ContainerBox_GetAll().Values)
            if (_CanFetch(box) && box.Accepts(item)) nearest.Offer(box, box.Position);
        return nearest.Best is { } best && agent.TryToClaimBox(best);
    }

    bool _CanFetch(QVPfContainerBoxBase box) => box.IsAlive() && !box.IsFlying && box.CanPickUp(false) && _MayTakeBox(box);

    /// <summary>He needs free hands for it.</summary>
    QVStaffTask? _TryToFetch(QVPfNPCStaffAgent agent, QVPfContainerBoxBase? box) =>
        box is null ? null : agent.CarriedBox is not null ? _BringBoxAway(agent) : agent.TryToClaimBox(box) ? _Fetching.Task : null;

    QVPfContainerBoxBase? _FindEmptyBox(QVPfNPCStaffAgent agent)
    {
        var nearest = new Nearest<QVPfContainerBoxBase>(agent.Position);
        foreach (var box in Stock.ContainerBox_GetAll().Values)
            if (box.IsBoxEmpty() && _CanFetch(box)) nearest.Offer(box, box.Position);
        return nearest.Best;
    }

    /// <summary>What the oldest order lacks, else what the silo takes from the ground, then from a shelf; the rest gets off the ground.</summary>
    /// <param name="order">The one that lacks it.</param>
    QVPfContainerBoxBase? _FindPackedBox(QVPfNPCStaffAgent agent, out ulong order)
    {
        bool hasShelf = _FindShelf(agent) is not null;
        QVPfContainerBoxBase? best = null;
        var least = (Order: NobodyWaits, Place: int.MaxValue, Way: float.MaxValue);
        foreach (var box in Stock.ContainerBox_GetAll().Values)
        {
            bool isOnGround = box.BoxShelfStorageRef is null;
            if (box.IsBoxEmpty() || !_CanFetch(box)) continue;
            var goods = box.PeekItemTypeInBox();
            bool isForSilo = _FindSilo(agent, box) is not null;
            if (!isForSilo && !(hasShelf && isOnGround && _IsGoods(goods))) continue;
            // Or he would carry the same crate to a nearly full silo all day, for one unit each time.
            bool fits = QVPfFarmSiloBase.RoomFor(goods) >= box.GetItemCountInBox();
            ulong waits = isForSilo ? CityRecord.Needs_WhoWaitsFor(goods) : NobodyWaits;
            var turn = (isForSilo && isOnGround && fits ? Math.Min(waits, Packed) : waits,
                !isForSilo ? 2 : isOnGround ? 0 : 1, _WayTo(box, agent));
            if (turn.CompareTo(least) < 0) (best, least) = (box, turn);
        }
        order = least.Order;
        return best;
    }

    static bool _IsGoods(QVEntityTypeContainer type) => type.Category is Category.FarmSourceType or Category.FarmProduceType or Category.FarmProcessedType;

    QVPfFarmSiloBase? _FindSilo(QVPfNPCStaffAgent agent, QVPfContainerBoxBase box) =>
        box.PeekItemTypeInBox() is { Category: Category.FarmProduceType } type
            && Stock.Util_FindBest_SiloToStore(agent.Position, type) is { } silo && !_IsLeftAlone(silo) ? silo : null;

    QVPfBoxShelf? _FindShelf(QVPfNPCStaffAgent agent)
    {
        var nearest = new Nearest<QVPfBoxShelf>(agent.Position);
        foreach (var shelf in Stock.BoxShelf_GetAll().Values)
            if (shelf.IsOpenToStaff && shelf.FindEmptyStorageIndex() >= 0 && !_IsLeftAlone(shelf))
                nearest.Offer(shelf, shelf.Position);
        return nearest.Best;
    }

    QVStaffTask? _TryToDeliver(QVPfNPCStaffAgent agent, QVPfContainerBoxBase box) => (_silo = _FindSilo(agent, box)) is null ? null : _Delivering.Task;
    QVStaffTask? _TryToStore(QVPfNPCStaffAgent agent, QVPfContainerBoxBase box) => box.IsBoxEmpty() || (_shelf = _FindShelf(agent)) is null ? null : _Storing.Task;

    bool _TakeBoxHere(QVPfNPCStaffAgent agent)
    {
        if (agent.CarriedBox is not null) return true;
        var place = agent.Position + agent.Object.Forward * 0.25f;
        return QVEntityTypeContainerUtility.GetDeliveryBoxType(_SourceOf(_source).Next) is var type && type.HasValue()
            && Stock.CreateEmptyContainerBox(type, place, agent.Rotation) is { } box && agent.TryToClaimBox(box) && agent.PickUpBox();
    }

    static bool _OpenBox(QVPfNPCStaffAgent agent)
    {
        agent.OpenBox();
        return true;
    }

    /// <summary>Goes on here as long as nothing better has turned up.</summary>
    bool _CollectOne(QVPfNPCStaffAgent agent)
    {
        var source = _SourceOf(_source);
        // Somebody else may have packed enough meanwhile.
        if (agent.CarriedBox is not { } box || !_HasRoomFor(source.Next, box) && _FindShelf(agent) is null
            || source.CollectInto(box, 1, agent.Object, agent.ParentTask) == 0) return false;
        CityRecord.Needs_LookRound();
        if (box.IsBoxFull() || !_TrySelectSource(agent, box, out var next, out _) || next != _source) return false;
        _Collecting.GoTo(ToCollectMore);
        return true;
    }

    void _ReleaseSource(QVPfNPCStaffAgent agent)
    {
        if (_source.IsValid) Hub.Staff.HaulerWorkTarget_Release(_source, agent);
        _source = default;
    }

    bool _DeliverOne(QVPfNPCStaffAgent agent)
    {
        if (!_silo!.StoreFrom(agent.CarriedBox!, agent.ParentTask)) return false;
        if (QVPfFarmSiloBase.HasRoomFor(agent.CarriedBox!.PeekItemTypeInBox())) _Delivering.GoTo(1);
        return true;
    }

    bool _Store(QVPfNPCStaffAgent agent) =>
        _shelf!.GetStorageOf(_shelf.FindEmptyStorageIndex()) is { } place && agent.StoreBoxIn(place);

    public override void ResetRuntimeState(QVPfNPCStaffAgent agent)
    {
        base.ResetRuntimeState(agent);
        _ReleaseSource(agent);
    }
}
