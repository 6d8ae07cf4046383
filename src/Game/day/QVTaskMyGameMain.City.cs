using System.Numerics;
using Engine;

namespace Game;

/// <summary>Each day the saved things of the city are set up again. What stands there on the first day is saved first, and then it is like all others.</summary>
public sealed partial class QVTaskMyGameMain
{
    void _RestoreCity(ArchiveCityWrapper archiveCity)
    {
        _TryToAddDefaultContainerBoxInArchive(archiveCity);
        _TryToInstallDefaultFacilitiesByMarker(archiveCity);

        _city!.Store?.SetSection(archiveCity.Util_GetCurrentStoreSectionLevel());
        foreach (var zone in _city.Object.GetAllBelow<QVPfZoneBase>())
        {
            var type = zone.EntityType.InteractableType;
            zone.SetPurchased(archiveCity.GlobalItems.FarmZone_IsPurchased(type) || archiveCity.GlobalItems.FishingZone_IsPurchased(type) || archiveCity.GlobalItems.TableZone_IsPurchased(type));
        }
        foreach (var field in archiveCity.StockFarmProduce.FarmField_GetAll().Values) _SetUp(field.EntityIdentifier.EntityType, field.Position, field.Rotation);
        foreach (var info in archiveCity.StockEtcInCity.GetAllStocks().Values) _SetUp(info.SelfType, info.Position, info.Rotation);
        foreach (var box in archiveCity.StockContainerBox.GetAllBoxes().Values)
            Stock.CreateNewContainerBoxAt(box, box.Position, box.Rotation, 0)?.StartTrackingTransform();
    }

    void _SetUp(QVEntityTypeContainer type, Vector3 position, Quaternion rotation)
    {
        if (PrefabCreator.CreatePrefab(ObjectPoolManager._PathOf(ObjectPoolManager.KeyOf(type)), _city!.Object) is { } thing) thing.SetPose(position, rotation);
    }

    /// <summary>A new city is given a box of wheat seeds, once.</summary>
    void _TryToAddDefaultContainerBoxInArchive(ArchiveCityWrapper archiveCity)
    {
        QVEntityTypeContainer seeds = QVFarmSourceType.QVType.Crops_Wheat;
        if (archiveCity.GlobalData.GetProvidedDefaultStockCount(seeds) > 0 || archiveCity.StockContainerBox.GetAllBoxes().Values.Any(box => box.StockType == seeds)) return;
        if (_PackBox(seeds, Math.Min(QVEntityTypeContainerUtility.GetUnitCountInBoxFor(seeds), Define.DefaultStockCountInDefaultBox)) is null) return;
        archiveCity.GlobalData.AddProvidedDefaultStockCount(seeds, 1, true);
    }

    /// <summary>Saves the facilities that the markers name. A marker is done with once and for all: its thing may be moved or sold.</summary>
    void _TryToInstallDefaultFacilitiesByMarker(ArchiveCityWrapper archiveCity)
    {
        bool isAnyInstalled = false;
        var standing = _StandingWithoutMarkers(archiveCity);
        foreach (var marker in _city!.Object.GetAllBelow<QVPfDefaultInstallMarker>(inactive: true))
        {
            if (!marker._isEnabledByDefault || marker._markerID == "" || archiveCity.GlobalData.DefaultMarker_IsInstalled(marker._markerID)
                || !QVInteractableType.CanInstallInteractableTypeAtPlace(marker._installEntityType)) continue;
            if (!standing.Remove(marker._installEntityType) && !_Install(marker, archiveCity)) continue;
            archiveCity.GlobalData.DefaultMarker_SetInstalled(marker._markerID, true, false);
            isAnyInstalled = true;
        }
        if (!isAnyInstalled) return;
        archiveCity.StockEtcInCity.Save();
        archiveCity.SavePantry();
        archiveCity.StockFarmProduce.Save();
        archiveCity.GlobalData.Save();
    }

    // Where something stands and no marker is done with, their list was lost: the things must not come twice.
    static List<QVEntityTypeContainer> _StandingWithoutMarkers(ArchiveCityWrapper archiveCity) => archiveCity.GlobalData.DefaultMarker_GetInstalledCount() > 0 ? [] :
    [
        .. archiveCity.StockEtcInCity.GetAllStocks().Values.Select(static info => info.SelfType),
        .. archiveCity.StockFarmProduce.FarmField_GetAll().Values.Select(static field => field.EntityIdentifier.EntityType),
    ];

    static bool _Install(QVPfDefaultInstallMarker marker, ArchiveCityWrapper archiveCity)
    {
        var type = marker._installEntityType;
        bool isStation = type.InteractableType == QVInteractableType.QVType.ServingStation_ServingStation;
        ulong id = isStation && archiveCity.Pantry_FindWithoutStation() is > 0 and var lost ? lost : Saves.ID.GetNextCommonID();
        var zone = marker.Object.GetAbove<QVPfZoneBase>()?.EntityType ?? QVEntityTypeContainer.None;
        var rotation = QVDirectionType.RotationOf(marker.Object.Rotation, marker._rotationType);
        if (isStation) archiveCity.Pantry_Ensure(id, false);
        return QVInteractableType.IsTypeFarmField(type.InteractableType)
            ? archiveCity.StockFarmProduce.FarmField_AddOrUpdate(zone, id, type.InteractableType, new() { OriginalPosition = marker.Object.Position, OriginalRotation = rotation }, marker._rotationType, false)
            : archiveCity.StockEtcInCity.AddOrUpdateStock(new()
            {
                ItemID = id, SelfType = type, ParentZoneType = zone, RotationType = marker._rotationType, Position = marker.Object.Position, Rotation = rotation, LocalScale = Vector3.One,
                ProcessingQueueCount = _ProcessingQueueCountOf(type),
            }, false);
    }

    static int _ProcessingQueueCountOf(QVEntityTypeContainer type) =>
        Design.EntityWrapper.Util_GetDefaultProcessingQueueCount(type) is { } count and >= 0 ? count : QVDataTypeInteractableInfo.EndlessQueue;
}
