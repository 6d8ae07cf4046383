/*
 * Sets the city up from its records in an order that matters. Zones get their bought state first,
 * because _LoadField and _LoadFish pass over zones that aren't bought; boxes come before shelves,
 * because a shelf's record holds only the IDs of its boxes. The record sets go through _Each,
 * which logs an exception and goes on with the next record. Produce of fields, baskets and fishing
 * zones shares _LoadProduce. _LoadAllStuff_MenuServeTableOrders is a step of its own and finds
 * only the serve tables that Stock already knows.
 */
using Engine;

namespace Game;

/// <summary>
/// Brings back every saved thing of the city. A record that can't be understood costs only its own thing: it is skipped, and
/// it stays in the save.
/// </summary>
public sealed partial class QVTaskMyGameMain
{
    void _LoadAllStuff(QVPfCity city)
    {
        // Set before anything is loaded, so that a pantry change during loading already reaches
        // the serving stations.
        CityRecord.PantryChanged = Stock.ServingStation_RefreshVisual;
        foreach (var zone in city.Object.GetAllBelow<QVPfZoneBase>()) zone.SetPurchased(_IsBought(zone.EntityType.InteractableType));
        _Each(CityRecord.StockFarmProduce.FarmField_GetAll(), _LoadField);
        foreach (var type in city.FishingZone_GetAllTypes()) _LoadFish(city.FishingZone_Get(type));
        _Each(CityRecord.StockEtcInCity.GetAllStocks(), static (_, thing) => _LoadThing(thing));
        // One table is one record here: an exception at one chair ends the work on that table's
        // other chairs, and the next table goes on.
        _Each(CityRecord.TrashInTable.GetAllTrashes(), static (tableID, chairs) =>
        {
            foreach (var (chair, trash) in chairs) Stock.Table_Get(tableID)?.CreateTrashTrayAt(chair, trash);
        });
        // The box gets its saved ID back; _FillShelf finds it by that ID.
        _Each(CityRecord.StockContainerBox.GetAllBoxes(), static (id, box) =>
            Stock.CreateNewContainerBoxAt(box, box.Position, box.Rotation, id)?.StartTrackingTransform());
        _Each(CityRecord.BoxShelf.GetAllBoxesInShelves(), static (shelfID, places) => _FillShelf(Stock.BoxShelf_Get(shelfID), places));
        Stock.Sprinkler_RebuildAllWateringCache();
        city.FarmZoneInstalledCountCache_Rebuild(CityRecord);
        // _LoadField only marks the farm records as changed, so that they are written once here
        // and not once for each field.
        if (CityRecord.StockFarmProduce.GetDirty()) CityRecord.StockFarmProduce.Save();
        foreach (int goal in Saves.Achievements.GetUnknown()) Log.Write($"the saved achievement {goal} does not exist and is left out");
    }

    /// <summary>
    /// Calls may be nested: _LoadField runs inside one _Each and starts others, so a plant that
    /// throws costs the plant and not its field. Only the load call is guarded; an exception while
    /// the records are being listed goes on to the caller.
    /// </summary>
    static void _Each<TKey, T>(IEnumerable<KeyValuePair<TKey, T>> records, Action<TKey, T> load)
    {
        // Who is set up may write into his record.
        foreach (var (key, record) in records.ToList())
            try { load(key, record); }
            catch (Exception error) { Log.Caught(error, $"{record} {key}"); }
    }

    /// <summary>
    /// The caller goes through zones of all kinds by their base type, so the type is looked up in
    /// the farm, fishing and table purchases, and one hit is enough.
    /// </summary>
    static bool _IsBought(QVInteractableType.QVType zone) =>
        CityRecord.GlobalItems.FarmZone_IsPurchased(zone) || CityRecord.GlobalItems.FishingZone_IsPurchased(zone)
            || CityRecord.GlobalItems.TableZone_IsPurchased(zone);

    void _LoadField(ulong id, QVArchiveTypeFarmField record)
    {
        // _city must be set by now. A field whose zone is missing or not bought is passed over
        // without a line in the log.
        if (_city!.FarmZone_Get(record.ParentZoneType.InteractableType) is not { } zone || !zone.IsPurchased()) return;
        // Feeding is brought up to date in the record before the field reads its amounts from it
        // below. A result other than null marks the records for the save at the end of
        // _LoadAllStuff.
        if (record.Util_UpdateFeeding(out _) is not null) CityRecord.StockFarmProduce.SetDirty();
        if (Pool.PopupEntity<QVPfFarmFieldBase>(record.EntityIdentifier.EntityType, Object) is not { } field)
        {
            _LeaveOut("field", id, record.EntityIdentifier.EntityType);
            return;
        }
        (field.EntityID, field.RotationType) = (id, record.RotationType);
        field.Object.SetPose(record.Position, record.Rotation);
        field.TryToSetInteractable(true);
        field.SetFacilityOpened(true);
        field.Feed_SetCurrentAmount(record.GetCurrentResourceAmount(), false, QVWorkedByType.None);
        field.Fertilizer_SetCurrentRemainedSecondsInWorldTime(record.GetGrowthBoostRemainingWorldSeconds());
        field.DesignatedFarmSource_Set(record.DesignatedFarmSource);
        zone.AddFarmField(field);
        Stock.FarmField_Register(field);

        _Each(record.FarmSource_GetAll(), (sourceID, source) => _LoadSource(field, sourceID, source));
        // These two differ only in where the produce goes; _LoadProduce does the rest in the same
        // way for the ground and the basket.
        bool LieDown(QVPfFarmProduceBase produce) => field.FarmProduce_TryToAdd(produce, 0, 0);
        bool GoIntoBasket(QVPfFarmProduceBase produce) => field.FarmProduceBasket_TryToAdd(produce, 0, 0);
        _Each(record.FarmProduce_GetAll(), (produceID, produce) => _LoadProduce<QVPfFarmProduceBase>(produceID, produce, LieDown));
        foreach (var basket in record.FarmProduceBasket_GetAll().Values)
            _Each(basket, (produceID, produce) => _LoadProduce<QVPfFarmProduceBase>(produceID, produce, GoIntoBasket));
    }

    /// <summary>
    /// Growth and status are set before the field is asked to take the source. The source may be
    /// null when nothing could be made for the type; the code then counts on FarmSource_TryToAdd to
    /// refuse it, since the accepted branch uses it unchecked.
    /// </summary>
    void _LoadSource(QVPfFarmFieldBase field, ulong id, QVArchiveTypeFarmSource record)
    {
        var source = QVPfFarmSourceBase.Popup(id, record.EntityType, Object);
        source?.SetGrowingProcessInSeconds(record.CurrentGrowthSeconds);
        source?.SetFarmSourceStatus(record.FarmSourceStatus);
        // The field already has its designated type from _LoadField. Ignoring it here lets a saved
        // plant or animal of another type come back too.
        if (field.FarmSource_TryToAdd(source, 0, 0, ignoreDesignatedType: true, restoreFarmSourceScale: true))
        {
            source!.TryToSetInteractable(true);
            return;
        }
        source?.DestroySelf();
        _LeaveOut("plant or animal", id, record.EntityType);
    }

    /// <summary>It stays in the save: a later version may know it, or have room for it.</summary>
    static void _LeaveOut(string what, ulong id, QVEntityTypeContainer type) => Log.Write($"the saved {what} {id}, {type}, has no place and is left out");

    void _LoadFish(QVPfZoneFishing? zone)
    {
        if (zone is null || !zone.IsPurchased() || CityRecord.StockFishProduce.FishingBasket_GetAll(zone.EntityType) is not { } basket)
            return;
        _Each(basket, (id, fish) => _LoadProduce<QVPfFarmProduceFishBase>(id, fish, it => zone.FishBasket_TryToAdd(it, 0, 0)));
    }

    /// <summary>
    /// The produce carries its saved ID before add is called, and can be touched only once it has
    /// been accepted. When nothing could be made, or the place refuses it and it is destroyed, both
    /// ways end at the log line.
    /// </summary>
    void _LoadProduce<T>(ulong id, QVArchiveTypeFarmProduce record, Func<T, bool> add) where T : QVPfFarmProduceBase
    {
        if (Pool.PopupEntity<T>(record.FarmProduceType, Object) is { } produce)
        {
            produce.EntityID = id;
            if (add(produce))
            {
                produce.TryToSetInteractable(true);
                return;
            }
            produce.DestroySelf();
        }
        _LeaveOut("produce", id, record.FarmProduceType);
    }

    /// <summary>
    /// A serving station also gets its pantry record ensured, under the ID of the thing.
    /// _LoadAllStuff doesn't use the returned object.
    /// </summary>
    static QVPfInteractableObjectBase? _LoadThing(QVDataTypeInteractableInfo thing)
    {
        Stock.CreateNewInventoryAt(thing, thing.Position, thing.Rotation, out var created);
        if (created is QVPfServingStationBase) CityRecord.Pantry_Ensure(thing.ItemID, true);
        return created;
    }

    /// <summary>
    /// A missing shelf, an unknown place, a full storage or an unknown box skips just that place. A
    /// box that exists but isn't taken stays where _LoadAllStuff has put it.
    /// </summary>
    static void _FillShelf(QVPfBoxShelf? shelf, Dictionary<int, ulong> places)
    {
        foreach (var (place, boxID) in places)
            if (shelf?.GetStorageOf(place) is { } storage && !storage.IsFull() && Stock.ContainerBox_FindWithID(boxID) is { } box)
                storage.AddBox(true, box, false);
    }

    /// <summary>Orders that stood ready when the game was left stand on their trays again.</summary>
    static void _LoadAllStuff_MenuServeTableOrders()
    {
        bool isAnyLost = false;
        foreach (var (type, orders) in _WaitingMenu.MenuServeTable_GetAllHandledOrderIDs())
        {
            // Without the table its order IDs stay recorded as they are.
            if (Stock.MenuServeTable_Get(type) is not { } table) continue;
            foreach (var (id, orderType) in orders)
            {
                var dishes = MyHelper.ListToDictionaryCount(_WaitingMenu.GetCustomerWaitingMenuOf(type, id)?.OrderedMenu);
                if (dishes is not null && table.Tray_TryToPutMenuOnTray(QVWorkedByType.None, id, orderType, dishes, false) is not null)
                    continue;
                // Whoever waits for it gets it from the pantry.
                isAnyLost |= _WaitingMenu.MenuServeTable_RemoveHandledOrderID(type, id, false);
            }
        }
        // The removals above pass false and are written together here, and only if there was one.
        if (isAnyLost) _WaitingMenu.Save();
    }
}
