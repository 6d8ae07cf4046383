/*
 * Looks up one entry in a zone's basket; null without basket or entry.
 */
namespace Game;

public sealed partial class ArchiveCityStockFishingProduce
{
    public QVArchiveTypeFarmProduce? FishingBasket_Get(QVEntityTypeContainer fishingZoneType, ulong fishID) =>
        FishingBasket_GetAll(fishingZoneType)?.GetValueOrDefault(fishID);
}
