/*
 * Builds the day's city out of the saves. _SetUpCity registers the store's counters and serving
 * table, writes the first seeds and the facilities named by markers into the archive, and only
 * then loads everything, so that first-day things and bought ones take the same path.
 * _RefreshStoreSection brings the store to its bought size and lists anew the areas where things
 * may be put. _city must be set before _SetUpCity runs, because packing the seed box asks it for
 * the delivery point.
 */
using System.Numerics;

namespace Game;

/// <summary>
/// Each day the saved things of the city are set up again. What stands there on the first day is saved first, and
/// then it is like all others.
/// </summary>
public sealed partial class QVTaskMyGameMain
{
    void _SetUpCity(QVPfCity city)
    {
        // Without an unlock condition for the shop the result is null, and the shop counts as
        // unlocked.
        var shop = Design.EntityWrapper.UnlockConditionOf(QVInteractableType.QVType.FishingNetShop);
        city.FishingShop_SetUnlocked(shop?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) ?? true);
        if (city.Store is { } store) _RegisterStore(store);
        _TryToAddDefaultContainerBoxInArchive();
        _TryToInstallDefaultFacilitiesByMarker(city);
        _LoadAllStuff(city);
        city.FarmZoneFence_RebuildFences();
    }

    void _RegisterStore(QVPfStore store)
    {
        foreach (var counter in (ReadOnlySpan<QVPfCounterBase?>)[store.CounterFront1, store.CounterFront2])
        {
            counter?.ParentTask = this;
            Stock.Counter_Register(counter);
        }
        if (store.MenuServeTableFront is { } table)
        {
            table.ParentTask = this;
            Stock.MenuServeTable_Register(table);
            table.SetFacilityOpened(CityRecord.GlobalData.MenuServeTable_IsOpened(table.EntityType));
        }
    }

    /// <summary>The store has the size that was bought: each morning, and right after the purchase.</summary>
    void _RefreshStoreSection()
    {
        if (_city is not { Store: { } store } city) return;
        int level = CityRecord.Util_GetCurrentStoreSectionLevel();
        store.SetSection(level);
        // Comes before RefreshTipBoxes, which shows a box only at a counter that is open by then.
        foreach (var (type, counter) in Stock.Counter_GetAll()) counter.SetFacilityOpened(CityRecord.GlobalData.Counter_IsOpened(type));
        RefreshTipBoxes();
        // Sections add up, so the bound is inclusive: at level 2 the trash cans and ready points
        // of sections 0, 1 and 2 are registered.
        for (int section = 0; section <= level; section++)
        {
            Stock.RegisterIndoorTrashCan(store.GetIndoorTrashCanOfSection(section));
            city.GetStaffReadyPoints()?.AddReadyPointsFrom(store.GetSectionOf(section)?.ReadyPoint);
        }

        Stock.RegisterTrashCanForPlayer(city.GetTrashCansForPlayer());
        // Emptied first, because this also runs after a purchase during the day: areas of the
        // former section must not stay in the list.
        Stock.InstallableArea_RemoveAll();
        Stock.InstallableArea_TryToAdd(city.GetAllFurnitureInstallableArea());
        Stock.InstallableArea_TryToAdd(store.GetCurrentStoreSectionInstallableArea());
        foreach (var type in CityRecord.GlobalItems.FarmZone_GetAllPurchased()) RegisterInstallableAreaOfFarmZone(city.FarmZone_Get(type));
        foreach (var type in CityRecord.GlobalItems.TableZone_GetAllPurchased())
            RegisterInstallableAreaOfTableZone(city.TableZone_Get(type));
    }

    /// <summary>Each morning, and as soon as the store's level brings them: without a box guests leave no tip at the counter.</summary>
    public static void RefreshTipBoxes()
    {
        // The unlock level itself counts: at exactly that level the boxes are there.
        bool areThere = Saves.Status.BusinessLevel_GetCurrentLevel() >= Design.TipBox.TipBoxUnlockStoreLevel;
        foreach (var (type, counter) in Stock.Counter_GetAll())
        {
            counter.TipBox_Show(areThere && counter.IsFacilityOpened());
            counter.TipBox_SetCurrentTip(CityRecord.TipBox.GetTip(type));
        }
    }

    /// <summary>A new plot takes things.</summary>
    public void RegisterInstallableAreaOfFarmZone(QVPfZoneFarm? zone) => Stock.InstallableArea_TryToAdd(zone?.GetAllInstallableAreas());
    public void RegisterInstallableAreaOfTableZone(QVPfZoneTable? zone) => Stock.InstallableArea_TryToAdd(zone?.GetAllInstallableAreas());

    /// <summary>A new city is given a box of wheat seeds, once.</summary>
    void _TryToAddDefaultContainerBoxInArchive()
    {
        QVEntityTypeContainer seeds = QVFarmSourceType.QVType.Crops_Wheat;
        // Either sign is enough to stop: the count says that seeds were provided, or a box of them
        // is already saved.
        if (CityRecord.GlobalData.GetProvidedDefaultStockCount(seeds) > 0
            || CityRecord.StockContainerBox.GetAllBoxes().Values.Any(box => box.StockType == seeds))
            return;
        int count = Math.Min(QVEntityTypeContainerUtility.GetUnitCountInBoxFor(seeds), Define.DefaultStockCountInDefaultBox);
        // _PackBox saves the box itself. The count is raised only when there is one, so a try that
        // gave no box is repeated the next morning.
        if (_PackBox(seeds, count) is null) return;
        CityRecord.GlobalData.AddProvidedDefaultStockCount(seeds, 1, true);
    }

    /// <summary>
    /// Saves the facilities that the markers name. A marker is done with once and for all: its thing may be moved or
    /// sold.
    /// </summary>
    static void _TryToInstallDefaultFacilitiesByMarker(QVPfCity city)
    {
        var archiveCity = CityRecord;
        bool isAnyInstalled = false;
        // Taken before the loop, because it is filled only while no marker is marked as installed,
        // and the loop marks them.
        var standing = _StandingWithoutMarkers(archiveCity);
        foreach (var marker in city.Object.GetAllBelow<QVPfDefaultInstallMarker>(inactive: true))
        {
            if (!marker._isEnabledByDefault || marker._markerID == "" || archiveCity.GlobalData.DefaultMarker_IsInstalled(marker._markerID)
                || !QVInteractableType.CanInstallInteractableTypeAtPlace(marker._installEntityType) || !marker.IsOnItsGround()) continue;
            // Each standing thing settles one marker of its type, and Remove uses it up. With two
            // pans standing and three markers for pans, the first two are only marked as done and
            // the third puts up a new pan. If installing fails, the marker stays open for the next
            // time.
            if (!standing.Remove(marker._installEntityType) && !_Install(marker, archiveCity)) continue;
            archiveCity.GlobalData.DefaultMarker_SetInstalled(marker._markerID, true, false);
            isAnyInstalled = true;
        }
        if (!isAnyInstalled) return;
        // The loop changed everything without saving, so it is written here in one go. The marks
        // in the global data come last, after the things they stand for.
        archiveCity.StockEtcInCity.Save();
        archiveCity.SavePantry();
        archiveCity.StockFarmProduce.Save();
        archiveCity.GlobalData.Save();
    }

    // Where something stands and no marker is done with, their list was lost: the things must not come twice.
    static List<QVEntityTypeContainer> _StandingWithoutMarkers(ArchiveCityWrapper archiveCity) =>
        archiveCity.GlobalData.DefaultMarker_GetInstalledCount() > 0 ? [] :
    [
        .. archiveCity.StockEtcInCity.GetAllStocks().Values.Select(static info => info.SelfType),
        .. archiveCity.StockFarmProduce.FarmField_GetAll().Values.Select(static field => field.EntityIdentifier.EntityType),
    ];

    static bool _Install(QVPfDefaultInstallMarker marker, ArchiveCityWrapper archiveCity)
    {
        var type = marker._installEntityType;
        bool isStation = type.InteractableType == QVInteractableType.QVType.ServingStation_ServingStation;
        // A pantry that has lost its station is taken over by the new one, which gets the pantry's
        // id instead of a fresh one. That way what it holds belongs to a station again.
        ulong id = isStation && archiveCity.Pantry_FindWithoutStation() is > 0 and var lost ? lost : Saves.ID.GetNextCommonID();
        var zone = marker.Object.GetAbove<QVPfZoneBase>()?.EntityType ?? QVEntityTypeContainer.None;
        var rotation = QVDirectionType.RotationOf(marker.Object.Rotation, marker._rotationType);
        if (isStation) archiveCity.Pantry_Ensure(id, false);
        return QVInteractableType.IsTypeFarmField(type.InteractableType)
            ? archiveCity.StockFarmProduce.FarmField_AddOrUpdate(zone, id, type.InteractableType,
                new() { OriginalPosition = marker.Object.Position, OriginalRotation = rotation }, marker._rotationType, false)
            : archiveCity.StockEtcInCity.AddOrUpdateStock(new()
            {
                ItemID = id, SelfType = type, ParentZoneType = zone, RotationType = marker._rotationType, Position = marker.Object.Position,
                Rotation = rotation, LocalScale = Vector3.One,
                ProcessingQueueCount = _ProcessingQueueCountOf(type),
            }, false);
    }

    /// <summary>
    /// A count of 0 or more is taken as it is, so 0 stays 0; only a negative one means an endless
    /// queue.
    /// </summary>
    static int _ProcessingQueueCountOf(QVEntityTypeContainer type) =>
        Design.EntityWrapper.Util_GetDefaultProcessingQueueCount(type) is >= 0 and var count ? count
            : QVDataTypeInteractableInfo.EndlessQueue;
}
