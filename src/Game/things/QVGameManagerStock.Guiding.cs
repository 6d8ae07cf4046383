using System.Numerics;
using Engine;
using Category = Game.QVEntityTypeContainer.QVEntityTypeContainerCategory;

namespace Game;

/// <summary>The nearest thing where the player can do what his task asks for, right now.</summary>
public sealed partial class QVGameManagerStock
{
    // With less for it another machine would soon stand idle.
    const int _pile = 8;

    // No order lacks it, and half a silo is full of it.
    static readonly (ulong Order, float Part) _enough = (ArchiveCityWrapper.NobodyWaits, 0.5f);
    readonly List<QVEntityTypeContainer> _lacking = [];

    static bool _CanBeUsed(QVPfInteractableObjectBase thing) => thing.IsAlive() && !thing.IsRelocating && thing.IsFacilityOpened();

    public QVPfFarmFieldBase? Util_FindBest_FarmField_PlacingFarmSource(Vector3 posFrom, QVEntityTypeContainer farmFieldType,
        QVEntityTypeContainer farmSourceType)
    {
        var nearest = new Nearest<QVPfFarmFieldBase>(posFrom);
        foreach (var field in _farmFieldRefCache.Values)
            if (field.IsAlive() && field.EntityType == farmFieldType
                && (CityRecord.Util_CanStartPlaceFarmSourceInFieldNow(field, farmSourceType)
                    || CityRecord.Util_CanContinuePlaceFarmSourceInFieldNow(field, farmSourceType)))
                nearest.Offer(field, field.Position);
        return nearest.Best;
    }

    /// <summary>
    /// The bed or pen that is to be built before these seeds or animals have a place; none while there is one, and for
    /// everything else. Who orders ahead for a bed that is full of the same misses none.
    /// </summary>
    public QVEntityTypeContainer MissingFieldFor(QVEntityTypeContainer source, bool isAhead)
    {
        if (source.FarmSourceType == 0) return default;
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && (field.HasRoomFor(source) || isAhead && field.DesignatedFarmSource_Get() == source)) return default;
        return Design.EntityWrapper.CanBeAcceptedIn(source);
    }

    /// <summary>Seeds, or young animals, that stay in their box since no field takes them.</summary>
    public QVEntityTypeContainer FindSourceWithoutField(bool isAnimal)
    {
        foreach (var box in ContainerBox_GetAll().Values)
            if (box.IsAlive() && box.PeekItemTypeInBox() is { FarmSourceType: not 0 } source && QVFarmSourceType.IsTypeAnimal(source.FarmSourceType) == isAnimal
                && MissingFieldFor(source, isAhead: true).HasValue()) return source;
        return default;
    }

    /// <summary>
    /// For whoever lacks a place for these plants or animals: an old animal or the last harvest makes one, or he builds a field, or buys land for
    /// it first.
    /// </summary>
    public string HowToMakeRoomFor(QVEntityTypeContainer source)
    {
        var (texts, field) = (QVLocaleHandler.Instance, Design.EntityWrapper.CanBeAcceptedIn(source));
        if (FindOldAnimal(source) is not null) return texts.GetLocalizedString(QVLocaleHandler.TextNoRoomWithoutMeat, texts.NameOfEntityType(source));
        var (lacksLand, hasBed) = (_LacksLandFor(field), false);
        foreach (var bed in _farmFieldRefCache.Values)
        {
            if (bed.DesignatedFarmSource_Get() != source || !QVFarmSourceType.IsTypeCrop(source.FarmSourceType)) continue;
            if (lacksLand || bed.EndsSoon()) return texts.GetLocalizedString("TextRoomAfterLastHarvest");
            hasBed = true;
        }
        string why = hasBed ? "TextRoomAfterLastHarvestOrNow" : lacksLand ? QVLocaleHandler.TextNoFreeFieldNorLand : QVLocaleHandler.TextNoFreeField;
        return texts.GetLocalizedString(why, texts.NameOfEntityType(field));
    }

    /// <summary>One that gives nothing more and only keeps its place.</summary>
    public QVPfFarmSourceAnimalBase? FindOldAnimal(QVEntityTypeContainer kind)
    {
        foreach (var field in _farmFieldRefCache.Values)
            if (field is QVPfFarmFieldAnimal pen && pen.DesignatedFarmSource_Get() == kind && pen.FindOldAnimal() is { } old) return old;
        return null;
    }

    static bool _LacksLandFor(QVEntityTypeContainer field) => QVGameManager.Instance?.City is { } city && city.FarmZone_GetLeastInstalled(field) is null;

    /// <summary>How many more of these trees or animals find a place in the fields there are, after those that wait for one or were ordered already.</summary>
    public int CountPlacesFor(QVEntityTypeContainer source)
    {
        int places = 0;
        // An orchard takes any tree.
        var design = Design.EntityWrapper;
        foreach (var other in design.Util_GetAllEntitiesWithCanBeAccepted(design.CanBeAcceptedIn(source), Category.FarmSourceType) ?? [])
            places -= CityRecord.Order.GetPendingCountOf(other) * QVEntityTypeContainerUtility.GetUnitCountInBoxFor(other)
                + CityRecord.StockContainerBox.GetTotalCountOf(other);
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field)) places += field.RoomFor(source);
        return places;
    }

    /// <summary>What the player has to do first, if he ordered these goods now after so many boxes of them; none when they have a place.</summary>
    public string? WhyNoPlaceFor(QVEntityTypeContainer goods, int boxesBefore = 0)
    {
        // The next harvest makes room in a bed; animals and trees stay.
        bool stays = goods.FarmSourceType != 0 && !QVFarmSourceType.IsTypeCrop(goods.FarmSourceType);
        if (stays ? CountPlacesFor(goods) <= boxesBefore * QVEntityTypeContainerUtility.GetUnitCountInBoxFor(goods)
            : MissingFieldFor(goods, isAhead: true).HasValue()) return HowToMakeRoomFor(goods);
        if (QVGameManager.Instance?.City is null || !QVInteractableType.CanInstallInteractableTypeAtPlace(goods) || InstallArea_HasRoomFor(goods)) return null;
        var size = QVInteractableType.SizeOfEntity(goods);
        string why = QVInteractableType.BelongsOnFarm(goods.InteractableType) ? QVLocaleHandler.WhatToDoBuyMoreLand : QVLocaleHandler.TextNeedsFloor;
        return QVLocaleHandler.Instance.GetLocalizedString(why, size.X, size.Y);
    }

    /// <summary>How many such machines, serving stations or tables are in use just now, and how many there are. None of anything else.</summary>
    public (int Taken, int All) CountInUse(QVEntityTypeContainer type)
    {
        const int Slots = Define.ServingStationSlotCount;
        switch (QVInteractableType.KindOf(type.InteractableType))
        {
            case QVInteractableType.QVKind.InventoryTable:
                var tables = _tableCache.Values.Where(table => table.EntityType == type);
                return (tables.Count(static table => table.GetOccupiedChairCountForCustomer() > 0), tables.Count());
            case QVInteractableType.QVKind.InventoryServingStation:
                return ((CityRecord.Pantry_GetAllMenuQuantityTotal() + Slots - 1) / Slots, _servingStationCache.Count);
            default:
                var machines = _MachinesOf(type).Values.Where(machine => machine.EntityType == type);
                var queues = CityRecord.ProcessingData;
                return (machines.Count(machine => !_IsFree(machine, type) || queues.Util_GetQueueItemCount(machine.EntityID) > 0), machines.Count());
        }
    }

    /// <summary>A field that is not full; one with plants or animals comes before an empty one.</summary>
    public QVPfFarmFieldBase? Util_FindBest_FarmField_Feed(Vector3 posFrom, QVEntityTypeContainer targetFieldType,
        QVEntityTypeContainer feedType)
    {
        Nearest<QVPfFarmFieldBase> thirsty = new(posFrom), empty = new(posFrom);
        if (feedType.FeedType == 0) return null;
        float space = Design.EntityWrapper.Util_GetMaxFeedAmountSpace(targetFieldType);
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && field.EntityType == targetFieldType && field.Feed_CanReceive(feedType.FeedType)
                && (space <= 0 || CityRecord.StockFarmProduce.FarmField_GetResourceCurrentAmount(field.EntityID) < space))
            {
                if (CityRecord.StockFarmProduce.FarmSource_GetCurrentCount(field.EntityID) > 0) thirsty.Offer(field, field.Position);
                else empty.Offer(field, field.Position);
            }
        return thirsty.Best ?? empty.Best;
    }

    /// <summary>A field where the last harvest does not lie about any more.</summary>
    public QVPfFarmFieldBase? Util_FindBest_FarmField_Harvest(Vector3 posFrom, QVEntityTypeContainer targetFieldType,
        QVEntityTypeContainer farmSourceType)
    {
        var nearest = new Nearest<QVPfFarmFieldBase>(posFrom);
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && field.EntityType == targetFieldType && field.FarmProduce_Peek() is null
                && CityRecord.StockFarmProduce.FarmField_GetStatus(field.EntityID) == QVFarmFieldStatus.QVType.Crop_ReadyToHarvest
                && HasGrown(field))
                nearest.Offer(field, field.Position);
        return nearest.Best;

        bool HasGrown(QVPfFarmFieldBase field)
        {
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
        if (QVGameManager.Instance?.City is not { } city) return null;
        foreach (var type in city.FishingZone_GetAllTypes())
            if (city.FishingZone_Get(type) is { } zone && zone.IsFacilityOpened() && _IsSame(zone.FishBasket_PeekType(), farmProduceType)
                && zone.FishBasket_Get() is { } basket)
                nearest.Offer(basket, basket.Position);
        return nearest.Best;
    }

    // Every fish is as good as another.
    static bool _IsSame(QVEntityTypeContainer found, QVEntityTypeContainer wanted) =>
        found.HasValue() && QVEntityTypeContainer.ConvertedTypeOf(found) == QVEntityTypeContainer.ConvertedTypeOf(wanted);

    public QVPfFarmFieldBase? Util_FindBest_FarmField_Milking(Vector3 posFrom, out QVPfFarmSourceAnimalCow? targetCow) =>
        _FindFieldWithAnimal(posFrom, QVFarmSourceType.QVType.Animal_Cow,
            static cow => cow.WaitsForHarvest() && !cow.Occupier_IsOccupied(QVStaffPointType.Working), out targetCow);

    public QVPfFarmFieldBase? Util_FindBest_FarmField_Slaughter(Vector3 posFrom, QVEntityTypeContainer farmSourceType,
        out QVPfFarmSourceAnimalBase? targetAnimal)
    {
        targetAnimal = null;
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
                if (source is not T animal || animal.EntityType != kind || !animal.IsFullyGrown() || !isMeant(animal)) continue;
                if (nearest.Offer(field, field.Position)) found = animal;
                break;
            }
        }
        return nearest.Best;
    }

    /// <summary>Where the basket has room. A free place comes first, but fishers make way too.</summary>
    public QVPfFishingPointBase? Util_FindBest_FishingPoint_Fishing(Vector3 posFrom)
    {
        Nearest<QVPfFishingPointBase> free = new(posFrom), taken = new(posFrom);
        if (QVGameManager.Instance?.City is not { } city) return null;
        foreach (var type in city.FishingZone_GetAllTypes())
        {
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
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && !QVInteractableType.IsTypeFarmFieldAnimal(field.EntityType.InteractableType)
                && CityRecord.Util_HasWitheredFarmSource(field.EntityID))
                nearest.Offer(field, field.Position);
        return nearest.Best;
    }

    public QVPfFarmSiloBase? Util_FindBest_SiloToStore(Vector3 posFrom, QVEntityTypeContainer farmProduceType)
    {
        var nearest = new Nearest<QVPfFarmSiloBase>(posFrom);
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
        if (Design.Util_GetMachineFor(processedOrMenuType) != processingUnitOrCooker) return null;
        if (Design.Util_AllIngredientFor(processedOrMenuType) is not { } recipe || !CityRecord.Silo_HasAllIngredient(recipe)
            || Design.Util_GetProcessingDurationFor(processedOrMenuType) <= 0)
            return null;
        foreach (var machine in _MachinesOf(processingUnitOrCooker).Values)
            if (_IsFree(machine, processingUnitOrCooker) && CityRecord.Machine_HasRoom(machine.EntityID)) nearest.Offer(machine, machine.Position);
        return nearest.Best;
    }

    /// <summary>A machine that holds it finished, when there is room for it. A dish that had to make way lies in any cooker.</summary>
    public QVPfInteractableObjectBase? Util_FindBest_ToCollectInProcessingUnit(Vector3 posFrom,
        QVEntityTypeContainer processingUnitOrCooker, QVEntityTypeContainer processedOrMenuType)
    {
        var nearest = new Nearest<QVPfInteractableObjectBase>(posFrom);
        if (!HasRoomFor(processedOrMenuType)) return null;
        foreach (var machine in _MachinesOf(processingUnitOrCooker).Values)
        {
            if (!_IsFree(machine, machine.EntityType)) continue;
            CityRecord.ProcessingData.Util_CatchUpProcessingItems(machine.EntityID, machine.EntityType, true);
            foreach (var item in CityRecord.ProcessingData.Util_GetAllCompletedData(machine.EntityID))
            {
                if (item.EntityType != processedOrMenuType) continue;
                nearest.Offer(machine, machine.Position);
                break;
            }
        }
        return nearest.Best;
    }

    /// <summary>
    /// Where the player gets on with something: where it is finished, at a machine that makes it, where the first missing ingredient
    /// comes from, or else at its machine.
    /// </summary>
    /// <param name="lacking">The ingredient for whose sake he goes there; none while it is about the goods themselves.</param>
    public QVPfInteractableObjectBase? FindNextStepTo(Vector3 posFrom, QVEntityTypeContainer goods, out QVEntityTypeContainer lacking)
    {
        lacking = default;
        if (Design.Util_AllIngredientFor(goods) is not { } recipe)
            return ContainerBox_FindWithContentsType(goods) ?? _FindReady(posFrom, goods) ?? FindFieldGrowing(posFrom, goods.FarmProduceType);
        var machineType = Design.Util_GetMachineFor(goods);
        if (_FindReady(posFrom, goods) is { } ready) return ready;
        foreach (var machine in _MachinesOf(machineType).Values)
            if (_IsFree(machine, machineType) && CityRecord.ProcessingData.IsInQueue(machine.EntityID, goods)) return machine;
        for (int i = 0; i < recipe.Count; i++)
        {
            if (!CityRecord.Silo_Lacks(recipe[i]) || FindNextStepTo(posFrom, recipe[i].EntityType, out lacking) is not { } source) continue;
            if (!lacking.HasValue()) lacking = recipe[i].EntityType;
            return source;
        }
        lacking = default;
        return Util_FindBest_MachineToEnter(posFrom, machineType);
    }

    /// <summary>Where it only has to be taken: from a field, a basket or the machine that made it.</summary>
    QVPfInteractableObjectBase? _FindReady(Vector3 posFrom, QVEntityTypeContainer goods) => Design.Util_GetMachineFor(goods) is var machine && machine.HasValue()
        ? Util_FindBest_ToCollectInProcessingUnit(posFrom, machine, goods)
        : Util_FindBest_FarmField_CollectFarmProduce(posFrom, goods) ?? Util_FindBest_FishingBasket_CollectFarmProduce(posFrom, goods);

    public bool LiesReadyIn(QVPfInteractableObjectBase thing, QVEntityTypeContainer goods) => _FindReady(thing.Position, goods) == thing;

    /// <summary>The plant or animal that the player has to buy before he gets on with something; none while he has one, or a box of it.</summary>
    public QVEntityTypeContainer FindSourceToBuy(QVEntityTypeContainer goods)
    {
        if (CityRecord.ProcessingData.CountOf(goods) > 0) return default;
        if (Design.Util_AllIngredientFor(goods) is { } recipe)
        {
            for (int i = 0; i < recipe.Count; i++)
                if (CityRecord.Silo_Lacks(recipe[i]) && FindSourceToBuy(recipe[i].EntityType) is var missing && missing.HasValue()) return missing;
            return default;
        }
        if (goods.FarmProduceType == 0 || FindNextStepTo(default, goods, out _) is not null) return default;
        var source = QVFarmSourceType.GetAllTypes().Find(source => Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source) == goods.FarmProduceType
            || Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source) == goods.FarmProduceType);
        return source == 0 || ContainerBox_FindWithContentsType(source) is not null ? default : source;
    }

    /// <summary>Whether such a machine stands somewhere, or waits in its box.</summary>
    public bool HasMachine(QVEntityTypeContainer type)
    {
        foreach (var machine in _MachinesOf(type).Values)
            if (machine.IsAlive() && machine.EntityType == type) return true;
        return ContainerBox_FindWithContentsType(type) is not null;
    }

    /// <summary>What the player has to get before his store makes these goods by itself, in that order: land, fields, plants and animals, machines.</summary>
    public List<QVEntityTypeContainer> ListMissingFor(QVEntityTypeContainer goods)
    {
        List<QVEntityTypeContainer> missing = [];
        Add(goods);
        return missing;

        void Add(QVEntityTypeContainer goods)
        {
            if (Design.Util_AllIngredientFor(goods) is { } recipe)
            {
                foreach (var part in recipe)
                    if (CityRecord.Silo_Lacks(part)) Add(part.EntityType);
                var machine = Design.Util_GetMachineFor(goods);
                if (!HasMachine(machine)) Note(machine);
                return;
            }
            if (QVFarmProduceType.IsTypeFish(goods.FarmProduceType))
            {
                if (CityRecord.GlobalItems.FishingZone_GetPurchasedCount() == 0) Note(QVInteractableType.QVType.FishingZone_1);
                return;
            }
            var source = FindSourceToBuy(goods);
            if (!source.HasValue()) return;
            var field = MissingFieldFor(source, isAhead: false);
            if (field.HasValue() && _LacksLandFor(field)) Note(QVInteractableType.QVType.FarmZone_1);
            if (field.HasValue()) Note(field);
            Note(source);
        }

        void Note(QVEntityTypeContainer thing)
        {
            if (!missing.Contains(thing)) missing.Add(thing);
        }
    }

    /// <summary>A field that gives this sooner or later, the meat of its animals included. Where something has grown up comes first.</summary>
    public QVPfFarmFieldBase? FindFieldGrowing(Vector3 posFrom, QVFarmProduceType.QVType produce)
    {
        Nearest<QVPfFarmFieldBase> grown = new(posFrom), growing = new(posFrom);
        if (produce == 0) return null;
        foreach (var field in _farmFieldRefCache.Values)
        {
            if (!_CanBeUsed(field)) continue;
            foreach (var source in field.FarmSource_GetAll())
            {
                if (Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source.EntityType) != produce
                    && Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source.EntityType) != produce) continue;
                if (source.IsFullyGrown()) grown.Offer(field, field.Position);
                else growing.Offer(field, field.Position);
            }
        }
        return grown.Best ?? growing.Best;
    }

    /// <summary>World seconds until the next field is ripe; none when something already is, or nothing grows.</summary>
    public float? TimeUntilRipe(QVFarmProduceType.QVType produce)
    {
        float? shortest = null;
        foreach (var field in _farmFieldRefCache.Values)
        {
            if (!_CanBeUsed(field) || !_IsFor(produce, field)) continue;
            foreach (var source in field.FarmSource_GetAll())
                if (source.WaitsForHarvest()) return null;
            if (CityRecord.StockFarmProduce.FarmField_Get(field.EntityID)?.GetTimeUntilNextRipe() is { } time && !(time > shortest)) shortest = time;
        }
        return shortest;
    }

    /// <summary>Some field gives it before long, and the player has to do nothing for it.</summary>
    public bool GrowsNow(QVFarmProduceType.QVType produce)
    {
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && _IsFor(produce, field) && field.WillGive(produce)) return true;
        return false;
    }

    static bool _IsFor(QVFarmProduceType.QVType produce, QVPfFarmFieldBase field) =>
        produce != 0 && produce == Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(field.DesignatedFarmSource_Get());

    /// <summary>Somebody could work there if the player did not, and nowhere else.</summary>
    public bool IsKeptByPlayer(QVEntityTypeContainer machineType)
    {
        bool isKept = false;
        foreach (var machine in _MachinesOf(machineType).Values)
        {
            if (!machine.IsAlive() || machine.EntityType != machineType) continue;
            if (!machine.Occupier_IsOccupiedByPlayer()) return false;
            isKept = true;
        }
        return isKept;
    }

    /// <summary>
    /// What the store runs out of: seeds or animals to order for a field, or the meat of an animal. One that gives nothing more is to make
    /// way for a young one, and stands there itself. Or goods that lie ready, or fish that only he catches.
    /// </summary>
    public readonly record struct Shortage(QVPfFarmFieldBase? Field, QVPfFarmSourceAnimalBase? ToSlaughter, QVEntityTypeContainer Goods,
        QVPfEntityBase? ToEmpty = null)
    {
        /// <summary>What the player is told to do about it.</summary>
        public GoalDetour Detour => ToEmpty is not null
            ? new(ToEmpty switch { QVPfContainerBoxBase => GoalDetour.FetchBox, QVPfFishingPointBase => GoalDetour.CatchFish, _ => GoalDetour.Collect }, Goods)
            : Field is null ? default : ToSlaughter?.WhySlaughter ?? new(GoalDetour.Order, Goods);
    }

    /// <summary>
    /// The field that soon gives nothing more unless the player orders for it, or gets meat there: nobody else does. First what orders
    /// wait for, then what is scarcest; none while there is half a silo of it. Before all that comes what orders lack though it lies ready.
    /// </summary>
    public Shortage FindShortage(bool onlyToOrder = false, bool onlyAwaited = false)
    {
        if (!onlyToOrder && _FindLeftLying() is { ToEmpty: not null } lying) return lying;
        Shortage worst = default;
        var most = onlyAwaited ? _enough with { Part = 0 } : _enough;
        CityRecord.Needs_LookRound();
        foreach (var field in _farmFieldRefCache.Values)
        {
            if (!_CanBeUsed(field)) continue;
            var source = field.DesignatedFarmSource_Get();
            if (!onlyToOrder && field is QVPfFarmFieldAnimal pen && pen.FindAnimalToSlaughter() is { } animal)
            {
                // Nobody slaughters for meat that no guest waits for, unless the animal gives nothing else.
                var harvest = Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source);
                var meat = Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source);
                if (_NeedOf(meat) is { Order: not ArchiveCityWrapper.NobodyWaits } need) Offer(new(field, animal, meat), need);
                // What gives only meat waits until the last has been brought away. Beside others that go on giving it disturbs nobody until the pen is full.
                if (animal.GivesNothingMore() && (harvest == 0 ? CityRecord.Silo_CountOnItsWay(meat) == 0 : pen.EndsSoon() || !pen.HasRoomFor(source)))
                    Offer(new(field, animal, source), _NeedOf(harvest == 0 ? meat : harvest));
            }
            // Without the money for a box he has to earn some first.
            if (!field.SoonLacksItsSource() || _IsNewAnywhere(source)
                || Design.Util_PriceConditionOf(source)?.Util_IsAffordable(source, QVEntityTypeContainerUtility.GetUnitCountInBoxFor(source)) == false)
                continue;
            Offer(new(field, null, source), _NeedOfYield(source));
        }
        return worst;

        void Offer(Shortage shortage, (ulong Order, float Part) need)
        {
            if (need.CompareTo(most) < 0) (worst, most) = (shortage, need);
        }
    }

    /// <summary>Its first harvest is still to come, in whichever field.</summary>
    bool _IsNewAnywhere(QVEntityTypeContainer source)
    {
        foreach (var field in _farmFieldRefCache.Values)
            if (field.DesignatedFarmSource_Get() == source && _CanBeUsed(field) && field.IsNew()) return true;
        return false;
    }

    /// <summary>
    /// What orders lack, while nobody is hired who brings or catches it. What is packed already is on its way, unless the player has put it down.
    /// </summary>
    Shortage _FindLeftLying()
    {
        CityRecord.Needs_FillIngredients(_lacking);
        foreach (var goods in _lacking)
        {
            if (ContainerBox_FindLeftToPlayer(goods) is { } left) return new(null, null, goods, left);
            if (QVFarmProduceType.IsTypeFish(goods.FarmProduceType) && CityRecord.Silo_CountOnItsWay(goods) == 0
                && !Saves.Staff.IsAnybodyHired(QVStaffType.QVKind.Fisher) && Util_FindBest_FishingPoint_Fishing(default) is { } pier)
                return new(null, null, goods, pier);
            var whoBrings = goods.FarmProduceType != 0 ? QVStaffType.QVKind.Hauler : QVStaffType.QVKind.FoodProcessingWorker;
            if (!Saves.Staff.IsAnybodyHired(whoBrings)
                && CityRecord.Needs_WhoLacks(goods, CityRecord.StockContainerBox.GetTotalCountOf(goods)) != ArchiveCityWrapper.NobodyWaits
                && HasRoomFor(goods) && _FindReady(default, goods) is { } place) return new(null, null, goods, place);
        }
        return default;
    }

    /// <summary>There is not enough of what it gives.</summary>
    public bool IsWorthOrdering(QVEntityTypeContainer source) => _NeedOfYield(source).CompareTo(_enough) < 0;

    /// <summary>
    /// What fills all fields that soon give nothing more, and new beds, in boxes as far as the money goes: first what orders wait for, then
    /// what is scarcest. While that costs him little, he gets seeds for a day at once.
    /// </summary>
    public List<(QVEntityTypeContainer Source, int Boxes)> ListSuppliesToOrder(float money)
    {
        const float ForReserve = 0.1f;
        CityRecord.Needs_LookRound();
        List<(QVEntityTypeContainer, int)> supplies = [];
        foreach (var fields in _farmFieldRefCache.Values.Where(_CanBeUsed).GroupBy(_FindSupplyFor)
            .Where(fields => fields.Key.HasValue() && IsWorthOrdering(fields.Key)).OrderBy(fields => _NeedOfYield(fields.Key)))
        {
            var source = fields.Key;
            float price = QVEntityTypeContainerUtility.GetBoxPrice(source);
            int places = fields.Sum(field => field is QVPfFarmFieldAnimal ? field.RoomFor(source) : field.FarmSource_GetMaximumCount());
            int boxes = QVEntityTypeContainerUtility.CountBoxesFor(source, places, money);
            if (boxes <= 0) continue;
            supplies.Add((source, boxes));
            money -= boxes * price;
        }
        if (supplies.Count > 0) _AddReserve(supplies, money * ForReserve);
        return supplies;
    }

    /// <summary>Seeds for all beds of a kind, also those that still grow: the next one would soon call him again. None of what there is plenty of.</summary>
    void _AddReserve(List<(QVEntityTypeContainer Source, int Boxes)> supplies, float money)
    {
        // In a busy store they last for a business day or two.
        const int Plantings = 3;
        foreach (var beds in _farmFieldRefCache.Values.Where(_CanBeUsed).GroupBy(static field => field.DesignatedFarmSource_Get()))
        {
            var source = beds.Key;
            if (!QVFarmSourceType.IsTypeCrop(source.FarmSourceType) || HasPlentyOf(Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source))
                || CityRecord.Order.HasPendingOrder(source) || ContainerBox_FindWithContentsType(source) is not null) continue;
            int line = supplies.FindIndex(supply => supply.Source == source), needed = line < 0 ? 0 : supplies[line].Boxes;
            int places = Plantings * beds.Sum(static bed => bed.FarmSource_GetMaximumCount());
            int more = QVEntityTypeContainerUtility.CountBoxesFor(source, places - needed * QVEntityTypeContainerUtility.GetUnitCountInBoxFor(source), money);
            if (more <= 0) continue;
            if (line < 0) supplies.Add((source, more));
            else supplies[line] = (source, needed + more);
            money -= more * QVEntityTypeContainerUtility.GetBoxPrice(source);
        }
    }

    /// <summary>A bed where nothing ever grew takes what the store lacks most, unless that is at hand or on its way.</summary>
    QVEntityTypeContainer _FindSupplyFor(QVPfFarmFieldBase field)
    {
        if (field.DesignatedFarmSource_Get() is var usual && usual.HasValue()) return field.SoonLacksItsSource() ? usual : default;
        if (!QVInteractableType.IsTypeFarmFieldCrop(field.EntityType.InteractableType)) return default;
        QVEntityTypeContainer scarcest = QVFarmSourceType.GetAllTypes()
            .Where(source => QVFarmSourceType.IsTypeCrop(source) && (GrowsAnywhere(source) || IsToBePlanted(source))
                && QVPfUIOrderAppStoreInventoryItem.OfferOf(source) == QVPfUIOrderAppStoreInventoryItem.Offer.ForSale)
            .DefaultIfEmpty().MinBy(source => _NeedOfYield(source));
        return CityRecord.Order.HasPendingOrder(scarcest) || ContainerBox_FindWithContentsType(scarcest) is not null ? default : scarcest;
    }

    /// <summary>An order lacks it, and none is on its way.</summary>
    public bool IsAwaited(QVFarmProduceType.QVType produce)
    {
        CityRecord.Needs_LookRound();
        return _NeedOf(produce).Order != ArchiveCityWrapper.NobodyWaits;
    }

    /// <summary>Orders lacked it when Needs_LookRound was called, though nobody could get more out of its fields.</summary>
    public bool GivesTooLittle(QVEntityTypeContainer source)
    {
        if (_NeedOf(Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source)).Order == ArchiveCityWrapper.NobodyWaits) return false;
        bool isAnywhere = false;
        foreach (var field in _farmFieldRefCache.Values)
        {
            if (field.DesignatedFarmSource_Get() != source) continue;
            if (!_CanBeUsed(field) || !field.GivesAllItCan()) return false;
            isAnywhere = true;
        }
        return isAnywhere;
    }

    /// <summary>Orders lacked it when Needs_LookRound was called, and what it takes piles up, since each machine for it is taken.</summary>
    public bool IsMadeTooSlowly(QVEntityTypeContainer goods) => CityRecord.Needs_CanMake(goods)
        && CityRecord.Silo_CountFor(Design.Util_AllIngredientFor(goods)!) >= _pile
        && Util_FindBest_ToProcessInProcessingUnit(default, Design.Util_GetMachineFor(goods), goods) is null;

    /// <summary>The silo is not full with all that only has to be brought there.</summary>
    public bool HasUseFor(QVFarmProduceType.QVType produce) => _NeedOf(produce).Part < 1;
    /// <summary>Whoever brings more of it would soon have nowhere to go with it.</summary>
    public bool HasPlentyOf(QVFarmProduceType.QVType produce) => _NeedOf(produce).Part > 0.5f;

    /// <summary>What this plant or animal gives, when there is plenty of all that it gives.</summary>
    public QVEntityTypeContainer FindPlentyFrom(QVEntityTypeContainer source)
    {
        var (harvest, meat) = (Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source), Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source));
        return source.FarmSourceType != 0 && HasPlentyOf(harvest) && HasPlentyOf(meat) ? harvest != 0 ? harvest : meat : default;
    }

    /// <summary>The oldest order that lacks it, and how full the silo would be with all that only has to be brought there.</summary>
    (ulong Order, float Part) _NeedOf(QVFarmProduceType.QVType produce)
    {
        if (produce == 0) return (ArchiveCityWrapper.NobodyWaits, 1);
        int onItsWay = CityRecord.Silo_CountOnItsWay(produce);
        return (CityRecord.Needs_WhoLacks(produce, onItsWay),
            (float)(CityRecord.Silo_GetIngredientQuantity(produce) + onItsWay) / Math.Max(FarmSilo_Util_GetMaxCountForItemInAllSilo(produce), 1));
    }

    /// <summary>The same for the harvest or the meat of a plant or animal, whichever is needed more.</summary>
    (ulong Order, float Part) _NeedOfYield(QVEntityTypeContainer source)
    {
        var harvest = _NeedOf(Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source));
        var meat = _NeedOf(Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source));
        return harvest.CompareTo(meat) <= 0 ? harvest : meat;
    }

    public QVPfMenuServeTable? MenuServeTable_FindBest(Vector3 posFrom)
    {
        var nearest = new Nearest<QVPfMenuServeTable>(posFrom);
        foreach (var table in _menuServeTableCache.Values)
            if (_CanBeUsed(table)) nearest.Offer(table, table.Position);
        return nearest.Best;
    }
}
