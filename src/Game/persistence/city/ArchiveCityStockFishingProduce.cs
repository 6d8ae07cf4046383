/*
 * Keeps one basket of caught fish for each fishing zone, with the zone's type as the key and the
 * fish's ID as the key within the basket. A zone gets its entry when the first fish is added.
 * Counting, listing and removing create nothing, and for an unknown zone they give 0, null and
 * false.
 */
namespace Game;

using Fish = QVFarmProduceType.QVType;

/// <summary>The caught fish in the basket of each fishing zone.</summary>
public sealed partial class ArchiveCityStockFishingProduce : FileArchiveBase
{
    const int Signature = 0x01FABD3B;

    readonly Dictionary<QVEntityTypeContainer, QVArchiveTypeFishingZone> _fishingZones = [];

    public int FishingBasket_GetCount(QVEntityTypeContainer fishingZoneType) => FishingBasket_GetAll(fishingZoneType)?.Count ?? 0;

    public IReadOnlyDictionary<ulong, QVArchiveTypeFarmProduce>? FishingBasket_GetAll(QVEntityTypeContainer fishingZoneType) =>
        _fishingZones.GetValueOrDefault(fishingZoneType)?._fishingProduceBaskets;

    public bool FishingBasket_Add(QVEntityTypeContainer fishingZoneType, ulong fishID, Fish fishType, bool updateArchive)
    {
        if (!_fishingZones.TryGetValue(fishingZoneType, out var zone)) _fishingZones[fishingZoneType] = zone = new();
        // A fish ID that is already in the basket is refused and the old entry stays, without a
        // save. Fish get the default transform, as no place is given for them.
        if (!zone._fishingProduceBaskets.TryAdd(fishID, new(fishType, default))) return false;
        SaveIf(updateArchive);
        return true;
    }

    public bool FishingBasket_Remove(QVEntityTypeContainer fishingZoneType, ulong fishID, bool updateArchive)
    {
        bool isRemoved = _fishingZones.GetValueOrDefault(fishingZoneType)?._fishingProduceBaskets.Remove(fishID) ?? false;
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _fishingZones.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_fishingZones, static reader =>
        {
            var zone = new QVArchiveTypeFishingZone();
            zone.OnLoad(reader);
            return zone;
        });
        reader.ReadReserved(5);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        // Zones whose type has no value are left out of the file. The filter builds a new
        // dictionary, so the map in memory still has them until it is cleared.
        writer.WriteMap(_fishingZones.Where(static zone => zone.Key.HasValue()).ToDictionary(), static (writer, zone) => zone.OnSave(writer));
        writer.WriteReserved(5);
    }
}
