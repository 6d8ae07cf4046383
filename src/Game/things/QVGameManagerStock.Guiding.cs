/*
 * Finds where a task can be done: a field, an animal, a basket, a fishing point, a machine, a silo
 * or a serve table. A search from a position walks a cache or the city's fishing zones, drops what
 * fails its conditions, offers the rest to a Nearest and returns its Best, which is null if
 * nothing was offered. Where one kind is preferred, two Nearest are filled and joined with ??, so
 * preference beats distance. FindReady picks among the collecting searches by whether a machine
 * makes the goods. FindMachineMaking and FindSourceOf take no position and return the first match.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The nearest thing where the player can do what his task asks for, right now.</summary>
public sealed partial class QVGameManagerStock
{
    /// <summary>
    /// The common test for fields, silos, machines and tables: alive, not being moved, and open.
    /// The first check must lead, as the others read the object.
    /// </summary>
    static bool _CanBeUsed(QVPfInteractableObjectBase thing) => thing.IsAlive() && !thing.IsRelocating && thing.IsFacilityOpened();

    public QVPfFarmFieldBase? Util_FindBest_FarmField_PlacingFarmSource(Vector3 posFrom, QVEntityTypeContainer farmFieldType,
        QVEntityTypeContainer farmSourceType)
    {
        var nearest = new Nearest<QVPfFarmFieldBase>(posFrom);
        // A field counts either when planting of this source can start there or when planting
        // already begun can go on.
        foreach (var field in _farmFieldRefCache.Values)
            if (field.IsAlive() && field.EntityType == farmFieldType
                && (CityRecord.Util_CanStartPlaceFarmSourceInFieldNow(field, farmSourceType)
                    || CityRecord.Util_CanContinuePlaceFarmSourceInFieldNow(field, farmSourceType)))
                nearest.Offer(field, field.Position);
        return nearest.Best;
    }

    /// <summary>A field that is not full; one with plants or animals comes before an empty one.</summary>
    public QVPfFarmFieldBase? Util_FindBest_FarmField_Feed(Vector3 posFrom, QVEntityTypeContainer targetFieldType,
        QVEntityTypeContainer feedType)
    {
        // Two rankings over the same walk: fields that hold plants or animals, and fields that
        // hold none.
        Nearest<QVPfFarmFieldBase> thirsty = new(posFrom), empty = new(posFrom);
        // Something that is no feed has no feed type, so there is nothing to look for.
        if (feedType.FeedType == 0) return null;
        // One limit for the whole field type. Zero or less means the amount is not checked; with a
        // limit of 100, a field at 99 still counts and one at 100 does not.
        float space = Design.EntityWrapper.Util_GetMaxFeedAmountSpace(targetFieldType);
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && field.EntityType == targetFieldType && field.Feed_CanReceive(feedType.FeedType)
                && (space <= 0 || CityRecord.StockFarmProduce.FarmField_GetResourceCurrentAmount(field.EntityID) < space))
            {
                if (CityRecord.StockFarmProduce.FarmSource_GetCurrentCount(field.EntityID) > 0) thirsty.Offer(field, field.Position);
                else empty.Offer(field, field.Position);
            }
        // A stocked field far away beats an empty one close by; distance decides only within each
        // group.
        return thirsty.Best ?? empty.Best;
    }

    /// <summary>A field where the last harvest does not lie about any more.</summary>
    public QVPfFarmFieldBase? Util_FindBest_FarmField_Harvest(Vector3 posFrom, QVEntityTypeContainer targetFieldType,
        QVEntityTypeContainer farmSourceType)
    {
        var nearest = new Nearest<QVPfFarmFieldBase>(posFrom);
        // The field's status says that something is ready, but not what. HasGrown therefore also
        // asks for a fully grown source of the wanted type.
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && field.EntityType == targetFieldType && field.FarmProduce_Peek() is null
                && CityRecord.StockFarmProduce.FarmField_GetStatus(field.EntityID) == QVFarmFieldStatus.QVType.Crop_ReadyToHarvest
                && HasGrown(field))
                nearest.Offer(field, field.Position);
        return nearest.Best;

        bool HasGrown(QVPfFarmFieldBase field)
        {
            // One grown source of the type is enough; the others in the field may still be
            // growing.
            foreach (var source in field.FarmSource_GetAll())
                if (source.EntityType == farmSourceType && source.IsFullyGrown()) return true;
            return false;
        }
    }

    /// <summary>The field or its basket.</summary>
    public QVPfInteractableObjectBase? Util_FindBest_FarmField_CollectFarmProduce(Vector3 posFrom, QVEntityTypeContainer farmProduceType)
    {
        var nearest = new Nearest<QVPfInteractableObjectBase>(posFrom);
        foreach (var field in _farmFieldRefCache.Values)
        {
            if (!_CanBeUsed(field)) continue;
            // Produce lying in the field is looked at before the basket, and a field makes one
            // offer at most. For a basket, the basket itself is the target and its own position is
            // measured, not that of the field.
            if (_IsSame(field.FarmProduce_PeekType(), farmProduceType)) nearest.Offer(field, field.Position);
            else if (_IsSame(field.FarmProduceBasket_PeekType(), farmProduceType) && field.FarmProduceBasket_Get() is { } basket)
                nearest.Offer(basket, basket.Position);
        }
        return nearest.Best;
    }

    public QVPfInteractableObjectBase? Util_FindBest_FishingBasket_CollectFarmProduce(Vector3 posFrom,
        QVEntityTypeContainer farmProduceType)
    {
        var nearest = new Nearest<QVPfInteractableObjectBase>(posFrom);
        // The zones belong to the city, so without one there is nothing to search.
        if (QVGameManager.Instance?.City is not { } city) return null;
        // A zone counts when it is open and its basket holds the wanted produce. The basket is
        // what gets returned, not the zone.
        foreach (var type in city.FishingZone_GetAllTypes())
            if (city.FishingZone_Get(type) is { } zone && zone.IsFacilityOpened() && _IsSame(zone.FishBasket_PeekType(), farmProduceType)
                && zone.FishBasket_Get() is { } basket)
                nearest.Offer(basket, basket.Position);
        return nearest.Best;
    }

    // Every fish is as good as another.
    static bool _IsSame(QVEntityTypeContainer found, QVEntityTypeContainer wanted) =>
        found.HasValue() && QVEntityTypeContainer.ConvertedTypeOf(found) == QVEntityTypeContainer.ConvertedTypeOf(wanted);

    /// <summary>
    /// Only a grown cow that waits for harvest and has no staff working at it is meant. The cow
    /// handed out belongs to the returned field; both are null when there is none.
    /// </summary>
    public QVPfFarmFieldBase? Util_FindBest_FarmField_Milking(Vector3 posFrom, out QVPfFarmSourceAnimalCow? targetCow) =>
        _FindFieldWithAnimal(posFrom, QVFarmSourceType.QVType.Animal_Cow,
            static cow => cow.WaitsForHarvest() && !cow.Occupier_IsOccupied(QVStaffPointType.Working), out targetCow);

    public QVPfFarmFieldBase? Util_FindBest_FarmField_Slaughter(Vector3 posFrom, QVEntityTypeContainer farmSourceType,
        out QVPfFarmSourceAnimalBase? targetAnimal)
    {
        // Set before the checks, because the early return below must leave the out value assigned.
        targetAnimal = null;
        // Animals that yield no type, or a count of zero or less, are turned away before any field
        // is searched.
        if (Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(farmSourceType) == 0
            || Design.EntityWrapper.Util_GetFarmProduceCountOnSlaughter(farmSourceType) <= 0)
            return null;
        return _FindFieldWithAnimal(posFrom, farmSourceType, static _ => true, out targetAnimal);
    }

    /// <summary>The first grown animal of a cage decides for it.</summary>
    QVPfFarmFieldBase? _FindFieldWithAnimal<T>(Vector3 posFrom, QVEntityTypeContainer kind, Predicate<T> isMeant, out T? found)
        where T : QVPfFarmSourceAnimalBase
    {
        var nearest = new Nearest<QVPfFarmFieldBase>(posFrom);
        found = null;
        foreach (var field in _farmFieldRefCache.Values)
        {
            if (!_CanBeUsed(field)) continue;
            foreach (var source in field.FarmSource_GetAll())
            {
                // The predicate is part of the filter, so an animal that fails it does not settle
                // the field; the walk goes on to the next one in the same field.
                if (source is not T animal || animal.EntityType != kind || !animal.IsFullyGrown() || !isMeant(animal)) continue;
                // Offer tells whether this field has become the nearest, and only then does the
                // animal change, which keeps both results together. With fields at 8, 5 and 9
                // away, the animal comes from the first, then from the second, and stays.
                if (nearest.Offer(field, field.Position)) found = animal;
                // The other animals share the field's position, so offering it again would gain
                // nothing.
                break;
            }
        }
        return nearest.Best;
    }

    /// <summary>Where the basket has room. A free place comes first, but fishers make way too.</summary>
    public QVPfFishingPointBase? Util_FindBest_FishingPoint_Fishing(Vector3 posFrom)
    {
        // Places without working staff are kept apart from places where staff are fishing, so that
        // a free one wins even when it is farther off.
        Nearest<QVPfFishingPointBase> free = new(posFrom), taken = new(posFrom);
        if (QVGameManager.Instance?.City is not { } city) return null;
        foreach (var type in city.FishingZone_GetAllTypes())
        {
            // Zones without a point, inactive, not purchased or with a full basket drop out, and
            // so does a point that the player already holds.
            if (city.FishingZone_Get(type) is not { FishingPoint: { } point } zone || !zone.Object.IsActive || !zone.IsPurchased()
                || zone.FishBasket_IsFull() || point.Occupier_IsOccupiedByPlayer()) continue;
            if (point.Occupier_IsOccupiedByStaff(QVStaffPointType.Working)) taken.Offer(point, point.Position);
            else free.Offer(point, point.Position);
        }
        return free.Best ?? taken.Best;
    }

    public QVPfFarmFieldBase? Util_FindBest_FarmField_DigUpWithered(Vector3 posFrom)
    {
        var nearest = new Nearest<QVPfFarmFieldBase>(posFrom);
        // Fields for animals are ruled out by their type; the city record then tells whether
        // anything in the field has withered.
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && !QVInteractableType.IsTypeFarmFieldAnimal(field.EntityType.InteractableType)
                && CityRecord.Util_HasWitheredFarmSource(field.EntityID))
                nearest.Offer(field, field.Position);
        return nearest.Best;
    }

    public QVPfFarmSiloBase? Util_FindBest_SiloToStore(Vector3 posFrom, QVEntityTypeContainer farmProduceType)
    {
        var nearest = new Nearest<QVPfFarmSiloBase>(posFrom);
        // Room is asked for by type and not for one silo, so a single check before the walk serves
        // them all. Without room no silo is worth the way.
        if (!HasRoomFor(farmProduceType)) return null;
        foreach (var silo in _farmSiloCache.Values)
            if (_CanBeUsed(silo)) nearest.Offer(silo, silo.Position);
        return nearest.Best;
    }

    /// <summary>A free one comes first, but staff make way too.</summary>
    public QVPfInteractableObjectBase? Util_FindBest_MachineToEnter(Vector3 posFrom, QVEntityTypeContainer machineType)
    {
        Nearest<QVPfInteractableObjectBase> free = new(posFrom), taken = new(posFrom);
        foreach (var machine in _MachinesOf(machineType).Values)
        {
            // _IsFree looks at staff only, so a machine where the player works lands among the
            // free ones. What reaches the second branch is held by working staff, and it counts
            // only if the player is not there as well.
            if (_IsFree(machine, machineType)) free.Offer(machine, machine.Position);
            else if (_CanBeUsed(machine) && machine.EntityType == machineType && !machine.Occupier_IsOccupiedByPlayer()) taken.Offer(machine, machine.Position);
        }
        return free.Best ?? taken.Best;
    }

    /// <summary>Also while the player himself works at it.</summary>
    static bool _IsFree(QVPfFarmProcessUnitBase machine, QVEntityTypeContainer type) =>
        _CanBeUsed(machine) && machine.EntityType == type && !machine.Occupier_IsOccupiedByStaff(QVStaffPointType.Working);

    /// <summary>A machine with a free slot, when the silo holds all that it takes.</summary>
    public QVPfInteractableObjectBase? Util_FindBest_ToProcessInProcessingUnit(Vector3 posFrom,
        QVEntityTypeContainer processingUnitOrCooker, QVEntityTypeContainer processedOrMenuType)
    {
        var nearest = new Nearest<QVPfInteractableObjectBase>(posFrom);
        // The caller names both machine and product; a pair that does not belong together gives
        // null instead of a machine that cannot make it.
        if (Design.Util_GetMachineFor(processedOrMenuType) != processingUnitOrCooker) return null;
        // These conditions are the same for every machine, so they are settled once: a recipe
        // exists, the silo holds all of it, and the processing takes longer than zero.
        if (Design.Util_AllIngredientFor(processedOrMenuType) is not { } recipe || !CityRecord.Silo_HasAllIngredient(recipe)
            || Design.Util_GetProcessingDurationFor(processedOrMenuType) <= 0)
            return null;
        // What differs from machine to machine is checked here: no staff at work, the right type,
        // and room in its own queue.
        foreach (var machine in _MachinesOf(processingUnitOrCooker).Values)
            if (_IsFree(machine, processingUnitOrCooker) && CityRecord.Machine_HasRoom(machine.EntityID)) nearest.Offer(machine, machine.Position);
        return nearest.Best;
    }

    /// <summary>A machine that holds it finished, when there is room for it. A dish that had to make way lies in any cooker.</summary>
    public QVPfInteractableObjectBase? Util_FindBest_ToCollectInProcessingUnit(Vector3 posFrom,
        QVEntityTypeContainer processingUnitOrCooker, QVEntityTypeContainer processedOrMenuType)
    {
        var nearest = new Nearest<QVPfInteractableObjectBase>(posFrom);
        // Taking something out needs a place to put it, so with no room left even a finished item
        // gives null.
        if (!HasRoomFor(processedOrMenuType)) return null;
        foreach (var machine in _MachinesOf(processingUnitOrCooker).Values)
        {
            // Comparing the machine with its own type always holds, which leaves only the usable
            // and no-staff tests. The requested type has merely chosen between cookers and
            // processing units.
            if (!_IsFree(machine, machine.EntityType)) continue;
            // The queue is brought up to date first, so that items finished since the last poll
            // are among the completed ones read next.
            CityRecord.ProcessingData.Util_CatchUpProcessingItems(machine.EntityID, machine.EntityType, true);
            foreach (var item in CityRecord.ProcessingData.Util_GetAllCompletedData(machine.EntityID))
            {
                if (item.EntityType != processedOrMenuType) continue;
                nearest.Offer(machine, machine.Position);
                // One finished item of the type is enough to offer the machine; more of them would
                // not change its distance.
                break;
            }
        }
        return nearest.Best;
    }

    /// <summary>Where it only has to be taken: from a field, a basket or the machine that made it.</summary>
    public QVPfInteractableObjectBase? FindReady(Vector3 posFrom, QVEntityTypeContainer goods) => Design.Util_GetMachineFor(goods) is var machine && machine.HasValue()
        ? Util_FindBest_ToCollectInProcessingUnit(posFrom, machine, goods)
        : Util_FindBest_FarmField_CollectFarmProduce(posFrom, goods) ?? Util_FindBest_FishingBasket_CollectFarmProduce(posFrom, goods);

    public QVPfInteractableObjectBase? FindMachineMaking(QVEntityTypeContainer goods)
    {
        // Returns the first machine in the cache whose queue holds the goods; distance plays no
        // part.
        foreach (var machine in _MachinesOf(Design.Util_GetMachineFor(goods)).Values)
            if (_CanBeUsed(machine) && CityRecord.ProcessingData.IsInQueue(machine.EntityID, goods)) return machine;
        return null;
    }

    /// <summary>A field that gives this sooner or later, the meat of its animals included. Where something has grown up comes first.</summary>
    public QVPfFarmFieldBase? FindFieldGrowing(Vector3 posFrom, QVFarmProduceType.QVType produce)
    {
        Nearest<QVPfFarmFieldBase> grown = new(posFrom), growing = new(posFrom);
        // Without this, zero would match each source that yields nothing at harvest or slaughter,
        // and unrelated fields would be returned.
        if (produce == 0) return null;
        foreach (var field in _farmFieldRefCache.Values)
        {
            if (!_CanBeUsed(field)) continue;
            foreach (var source in field.FarmSource_GetAll())
            {
                // A source counts if either harvest or slaughter gives the produce, so a cage is
                // found for its meat as well as for what its animals give alive.
                if (Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source.EntityType) != produce
                    && Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source.EntityType) != produce) continue;
                // A field with grown and young sources is offered to both rankings; that does no
                // harm, since the grown one is asked first.
                if (source.IsFullyGrown()) grown.Offer(field, field.Position);
                else growing.Offer(field, field.Position);
            }
        }
        return grown.Best ?? growing.Best;
    }

    /// <summary>The plant or animal that gives it; none for fish.</summary>
    public static QVEntityTypeContainer FindSourceOf(QVFarmProduceType.QVType produce)
    {
        // Zero is caught before the search, because it would match a source that yields nothing.
        // Otherwise the first matching type in the list is taken.
        var source = produce == 0 ? 0 : QVFarmSourceType.GetAllTypes().Find(source => Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source) == produce
            || Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source) == produce);
        // Find gives zero when nothing matches, and that becomes a container without a value.
        return source == 0 ? default : source;
    }

    public QVPfMenuServeTable? MenuServeTable_FindBest(Vector3 posFrom)
    {
        var nearest = new Nearest<QVPfMenuServeTable>(posFrom);
        foreach (var table in _menuServeTableCache.Values)
            if (_CanBeUsed(table)) nearest.Offer(table, table.Position);
        return nearest.Best;
    }
}
