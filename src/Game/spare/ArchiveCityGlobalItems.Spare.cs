/*
 * Gives out the live set of purchased fishing zones for reading.
 */
namespace Game;

using Zone = QVInteractableType.QVType;

public sealed partial class ArchiveCityGlobalItems
{
    public IReadOnlySet<Zone> FishingZone_GetAllPurchased() => _purchasedFishingZones;
}
