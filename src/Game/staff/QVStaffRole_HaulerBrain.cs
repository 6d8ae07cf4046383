using System.Diagnostics.CodeAnalysis;
using System.Numerics;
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
    // Seconds.
    const float BeforePickup = 0.5f, BeforeOpening = 0.2f;
    // Seconds that packed goods lie on the ground before they go before all orders.
    const float Patience = 60;
    // Square metres of way. What the silo has hardly any of comes first, then what lies about, then baskets, then fish; but a full basket, which
    // keeps somebody from his work, before all others, and he finishes what he has begun.
    const float PerKind = 1_000_000;
    // For less room in the silo than this many pieces he lets nothing else wait; and less than this is hardly any.
    const int WorthTheWay = 4;
    // The turn of a packed box on a shelf; those on the ground come before it.
    const int PackedFromShelf = 1;

    Key _source;
    QVPfFarmSiloBase? _silo;
    QVPfBoxShelf? _shelf;
    bool _hasNoRoom, _isAwaited;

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
    /// What the waiting orders lack comes first, and into the silo as soon as he has it. Then what somebody has packed: on a busy farm
    /// something always lies on the fields, and the silo would never see it. Then he collects as long as something fits into his box, and
    /// brings it away. In the end he looks after all boxes that stand about. But whenever his hands are free he first clears the empty ones
    /// away: there is always something to bring in, and they would lie in everybody's way until the evening.
    /// </summary>
    public override bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        CityRecord.Needs_LookRound();
        var box = agent.CarriedBox;
        if (box?.IsBoxEmpty() == false)
        {
            _TrySelectSource(agent, null, out _, out ulong first);
            // With something in it for which somebody waits he gathers nothing for which nobody does.
            if (_WhoWaitsFor(box.PeekItemTypeInBox()) != NobodyWaits) first = Math.Min(first, NobodyWaits - 1);
            task = _TryToCollect(agent, box, first) ?? _TryToDeliver(agent, box) ?? _TryToStore(agent, box) ?? _BringBoxAway(agent);
        }
        else if (box is null && _FindEmptyBox(agent) is { } empty) task = _TryToFetch(agent, empty);
        else
        {
            var packed = _FindBox(agent, onlyPacked: true, out ulong turn);
            // For empty ones he needs free hands too.
            task = _TryToCollect(agent, box, turn - 1) ?? ((packed ?? _FindEmptyBox(agent)) is not { } other ? null : box is null ? _TryToFetch(agent, other) : _BringBoxAway(agent))
                ?? _TryToCollect(agent, box, NobodyWaits) ?? (box is null ? _TryToFetch(agent, _FindBox(agent, onlyPacked: false, out _)) : _BringBoxAway(agent));
        }
        return task is not null;
    }

    /// <param name="latest">Only for this order and older ones.</param>
    QVStaffTask? _TryToCollect(QVPfNPCStaffAgent agent, QVPfContainerBoxBase? box, ulong latest)
    {
        if (box?.IsBoxFull() == true || !_TrySelectSource(agent, box, out var source, out ulong turn) || turn > latest || !Hub.Staff.HaulerWorkTarget_TryReserve(source, agent)) return null;
        _source = source;
        if (box is not null || !_ClaimBoxFor(agent, _SourceOf(source).Next)) return _Collecting.Task;
        // He takes the box along.
        _ReleaseSource(agent);
        return _Fetching.Task;
    }

    /// <summary>
    /// What the oldest order lacks, else by kind and way. What finds no room in silo or shelf, with what he has already, stays where it
    /// is, or crates would pile up day after day.
    /// </summary>
    /// <param name="turn">The order that lacks it.</param>
    bool _TrySelectSource(QVPfNPCStaffAgent agent, QVPfContainerBoxBase? box, out Key best, out ulong turn)
    {
        bool hasShelf = _FindShelf(agent) is not null;
        _hasNoRoom = false;
        Key found = default;
        var (first, least) = (NobodyWaits, float.MaxValue);
        foreach (var field in Stock.FarmField_GetAll().Values)
        {
            if (!field.IsOpenToStaff) continue;
            Offer(Key.FarmField(Kind.FarmFieldProduce, field.EntityID), field, field.FarmProduce_PeekType());
            Offer(Key.FarmField(Kind.FarmFieldBasket, field.EntityID), field, field.FarmProduceBasket_PeekType(), field.FarmProduceBasket_IsFull());
        }
        foreach (var type in Hub.City!.FishingZone_GetAllTypes())
            if (Hub.City.FishingZone_Get(type) is { } pier && pier.IsPurchased())
                Offer(Key.FishingBasket(type), pier, pier.FishBasket_PeekType(), pier.FishBasket_IsFull());
        (best, turn) = (found, first);
        return found.IsValid;

        void Offer(Key key, QVPfEntityBase thing, QVEntityTypeContainer next, bool isFull = false)
        {
            if (!next.HasValue()) return;
            int room = hasShelf ? int.MaxValue : _RoomFor(next, box);
            if (room <= 0)
            {
                _hasNoRoom |= QVPfFarmSiloBase.Refuses(next);
                return;
            }
            if (box is not null && !box.Accepts(next) || _IsLeftAlone(thing) || Hub.Staff.HaulerWorkTarget_IsReservedByOther(key, agent)) return;
            int kind = isFull || key == _source ? 0 : CityRecord.Silo_GetIngredientQuantity(next) < WorthTheWay ? 1 : 1 + (int)key.SourceKind;
            float way = _WayTo(thing, agent) + (kind + (room < WorthTheWay ? (int)Kind.FishingBasket : 0)) * PerKind;
            ulong turn = _WhoWaitsFor(next);
            if (turn < first || turn == first && way < least) (found, first, least) = (key, turn, way);
        }
    }

    /// <summary>The oldest order that lacks it. A new kind comes before all others: guests order nothing that has never been in the silo.</summary>
    static ulong _WhoWaitsFor(QVEntityTypeContainer goods) =>
        goods.FarmProduceType != 0 && !CityRecord.Silo_HasHad(goods) ? 1 : CityRecord.Needs_WhoLacks(goods);

    /// <summary>
    /// For more than is in his box. What others have packed fills the silo first, or each crate would stay half full; only for an order
    /// he does not wait for them.
    /// </summary>
    int _RoomFor(QVEntityTypeContainer goods, QVPfContainerBoxBase? own)
    {
        int room = QVPfFarmSiloBase.RoomFor(goods) - (own?.GetItemCountInBox() ?? 0);
        if (room <= 0 || _WhoWaitsFor(goods) != NobodyWaits) return room;
        foreach (var box in Stock.ContainerBox_GetAll().Values)
            if (box != own && QVEntityTypeContainer.CanStoreTogetherInContainerBox(box.PeekItemTypeInBox(), goods) && _MayTakeBox(box)) room -= box.GetItemCountInBox();
        return room;
    }

    public override QVEntityTypeContainer FindPlenty() => _hasNoRoom ? Stock.FindStuckHarvest() : default;

    /// <summary>Before the full silo: one sees from afar what to buy next.</summary>
    protected override QVIWorkTarget? _SelectStandbyTarget(QVPfNPCStaffAgent agent) => _hasNoRoom ? _NearestStandby(Stock.FarmSilo_GetAll(), agent) : null;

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

    QVStaffTask? _TryToFetch(QVPfNPCStaffAgent agent, QVPfContainerBoxBase? box) => box is not null && agent.TryToClaimBox(box) ? _Fetching.Task : null;

    /// <summary>One that lies about; on a shelf it is in nobody's way.</summary>
    QVPfContainerBoxBase? _FindEmptyBox(QVPfNPCStaffAgent agent)
    {
        var nearest = new Nearest<QVPfContainerBoxBase>(agent.Position);
        foreach (var box in Stock.ContainerBox_GetAll().Values)
            if (box.IsBoxEmpty() && box.BoxShelfStorageRef is null && _CanFetch(box)) nearest.Offer(box, box.Position);
        return nearest.Best;
    }

    /// <param name="first">The oldest order that lacks what is in it.</param>
    QVPfContainerBoxBase? _FindBox(QVPfNPCStaffAgent agent, bool onlyPacked, out ulong first)
    {
        bool hasShelf = _FindShelf(agent) is not null;
        QVPfContainerBoxBase? best = null;
        (first, float least) = (NobodyWaits, float.MaxValue);
        foreach (var box in Stock.ContainerBox_GetAll().Values)
        {
            if (!_CanFetch(box) || _TurnOf(box, agent, hasShelf) is not { } turn || onlyPacked && turn > PackedFromShelf) continue;
            float way = _WayTo(box, agent) + turn * PerKind;
            ulong order = box.IsBoxEmpty() ? NobodyWaits : turn == 0 && box.LiesForSeconds > Patience ? 1 : _WhoWaitsFor(box.PeekItemTypeInBox());
            if (order < first || order == first && way < least) (best, first, least) = (box, order, way);
        }
        return best;
    }

    /// <summary>Packed goods for the silo first, then empty boxes, then those of which only a little finds room; the rest gets off the ground.</summary>
    int? _TurnOf(QVPfContainerBoxBase box, QVPfNPCStaffAgent agent, bool hasShelf)
    {
        bool isOnGround = box.BoxShelfStorageRef is null;
        var goods = box.PeekItemTypeInBox();
        if (box.IsBoxEmpty()) return PackedFromShelf + 1;
        if (_FindSilo(agent, box) is null)
        {
            _hasNoRoom |= isOnGround && !hasShelf && QVPfFarmSiloBase.Refuses(goods);
            return hasShelf && isOnGround && _IsGoods(goods) ? PackedFromShelf + 4 : null;
        }
        int turn = isOnGround ? 0 : PackedFromShelf;
        return QVPfFarmSiloBase.RoomFor(goods) >= Math.Min(box.GetItemCountInBox(), WorthTheWay) ? turn : turn + PackedFromShelf + 1;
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

    QVStaffTask? _TryToDeliver(QVPfNPCStaffAgent agent, QVPfContainerBoxBase box)
    {
        _isAwaited = _WhoWaitsFor(box.PeekItemTypeInBox()) != NobodyWaits;
        return (_silo = _FindSilo(agent, box)) is null ? null : _Delivering.Task;
    }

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

    /// <summary>Somebody waits for what lies about, and nobody for what he carries.</summary>
    bool _IsNeededElsewhere(QVPfNPCStaffAgent agent) =>
        _WhoWaitsFor(agent.CarriedBox!.PeekItemTypeInBox()) == NobodyWaits && _TrySelectSource(agent, null, out _, out ulong first) && first != NobodyWaits;

    /// <summary>Goes on here as long as nothing better has turned up.</summary>
    bool _CollectOne(QVPfNPCStaffAgent agent)
    {
        var source = _SourceOf(_source);
        if (agent.CarriedBox is not { } box) return false;
        // Somebody else may have packed enough meanwhile.
        if (_RoomFor(source.Next, box) <= 0 && _FindShelf(agent) is null || source.CollectInto(box, 1, agent.Object, agent.ParentTask) == 0) return false;
        CityRecord.Needs_LookRound();
        if (!box.IsBoxFull() && !_IsNeededElsewhere(agent) && _TrySelectSource(agent, box, out var next, out _) && next == _source) _Collecting.GoTo(ToCollectMore);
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
        CityRecord.Needs_LookRound();
        // The rest can wait beside the silo, unless somebody has waited for it: the next order mostly wants more of the same.
        if (!_isAwaited && !agent.CarriedBox!.IsBoxEmpty() && _IsNeededElsewhere(agent)) agent.LeaveBox();
        else if (QVPfFarmSiloBase.HasRoomFor(agent.CarriedBox!.PeekItemTypeInBox())) _Delivering.GoTo(1);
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
