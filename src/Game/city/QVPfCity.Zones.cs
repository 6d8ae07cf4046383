using System.Numerics;

namespace Game;

/// <summary>The plots of the farm, the quay and the terrace, their fences, and how full each plot of the farm is.</summary>
public sealed partial class QVPfCity
{
    public List<QVInteractableType.QVType>? FarmZone_GetAllTypes() => null;
    public QVPfZoneFarm? FarmZone_Get(QVInteractableType.QVType type) => null;
    public QVPfZoneFarm? FarmZone_GetNearest(Vector3 position, bool includeOpened, bool includeNotOpened) => null;
    /// <summary>Of the plots that are bought.</summary>
    public QVPfZoneFarm? FarmZone_GetLeastInstalled() => null;

    public List<QVInteractableType.QVType>? FishingZone_GetAllTypes() => null;
    public QVPfZoneFishing? FishingZone_Get(QVInteractableType.QVType type) => null;
    public QVPfZoneFishing? FishingZone_GetNearest(Vector3 position, bool includeOpened, bool includeNotOpened) => null;

    public List<QVInteractableType.QVType>? TableZone_GetAllTypes() => null;
    public QVPfZoneTable? TableZone_Get(QVInteractableType.QVType type) => null;
    public QVPfZoneTable? TableZone_GetNearest(Vector3 position, bool includeOpened, bool includeNotOpened) => null;

    public bool FarmZoneFence_RebuildIndex() => false;

    /// <summary>The place of a plot on the grid of the farm.</summary>
    public bool FarmZoneFence_TryGetIndex(QVInteractableType.QVType farmZoneType, out (int X, int Y) index)
    {
        index = (-1, -1);
        return false;
    }

    public bool FarmZoneFence_TryGetFarmZone((int X, int Y) index, out QVPfZoneFarm? zone)
    {
        zone = null;
        return false;
    }

    public bool FarmZoneFence_RebuildFences() => false;
    public void FarmZoneFence_OnPurchasedStateChanged() => FarmZoneFence_RebuildFences();

    // Square metres of what stands on a plot.
    public bool FarmZoneInstalledCountCache_Rebuild(ArchiveCityWrapper? archiveCity) => false;
    public bool FarmZoneInstalledCountCache_Add(QVEntityTypeContainer typeToInstall, QVEntityTypeContainer parentZoneType) => false;
    public bool FarmZoneInstalledCountCache_Remove(QVEntityTypeContainer typeToRemove, QVEntityTypeContainer parentZoneType) => false;
    public void FarmZoneInstalledCountCache_Move(QVEntityTypeContainer moveFacility, QVEntityTypeContainer fromParentZoneType,
        QVEntityTypeContainer toParentZoneType) { }
    public float FarmZoneInstalledCountCache_Get(QVInteractableType.QVType farmZoneType) => 0;
}
