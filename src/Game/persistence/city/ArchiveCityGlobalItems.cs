/*
 * Remembers which farm, fishing and table zones were bought, in three separate sets that are saved
 * together. The setters all go through _Add, which keeps Zone.None out, and the queries read the
 * sets directly.
 */
namespace Game;

using Zone = QVInteractableType.QVType;

/// <summary>The zones that the player has bought in the city. They are never given back.</summary>
public sealed partial class ArchiveCityGlobalItems : FileArchiveBase
{
    const int Signature = 0x20AA11;

    readonly HashSet<Zone> _purchasedFarmZones = [], _purchasedFishingZones = [], _purchasedTableZones = [];

    /// <summary>
    /// The live set behind a read-only view: later purchases show up in it, and a purchase made
    /// while a caller enumerates it would break his loop.
    /// </summary>
    public IReadOnlySet<Zone> FarmZone_GetAllPurchased() => _purchasedFarmZones;
    public int FarmZone_GetPurchasedCount() => _purchasedFarmZones.Count;
    public bool FarmZone_IsPurchased(Zone type) => _purchasedFarmZones.Contains(type);
    public void FarmZone_SetPurchase(Zone type, bool updateArchive) => _Add(_purchasedFarmZones, type, updateArchive);

    public int FishingZone_GetPurchasedCount() => _purchasedFishingZones.Count;
    public bool FishingZone_IsPurchased(Zone type) => _purchasedFishingZones.Contains(type);
    public void FishingZone_SetPurchased(Zone type, bool updateArchive) => _Add(_purchasedFishingZones, type, updateArchive);

    public IReadOnlySet<Zone> TableZone_GetAllPurchased() => _purchasedTableZones;
    public int TableZone_GetPurchasedCount() => _purchasedTableZones.Count;
    public bool TableZone_IsPurchased(Zone type) => _purchasedTableZones.Contains(type);
    public void TableZone_SetPurchased(Zone type, bool updateArchive) => _Add(_purchasedTableZones, type, updateArchive);

    /// <summary>
    /// Does not check that the zone fits the set; the caller picks the right one.
    /// </summary>
    void _Add(HashSet<Zone> zones, Zone type, bool updateArchive)
    {
        if (type == Zone.None) return;
        // Buying a zone twice leaves the set as it is, but a requested save still takes place.
        zones.Add(type);
        SaveIf(updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _purchasedFarmZones.Clear();
        _purchasedFishingZones.Clear();
        _purchasedTableZones.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        // The order of this array is the order in the file and must match _OnSave.
        foreach (var zones in (HashSet<Zone>[])[_purchasedFarmZones, _purchasedFishingZones, _purchasedTableZones])
        {
            reader.ReadAll(zones);
            // Keeps the rule of _Add for loaded data too, so that None does not raise the
            // purchased counts.
            zones.Remove(Zone.None);
        }
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteAll(_purchasedFarmZones);
        writer.WriteAll(_purchasedFishingZones);
        writer.WriteAll(_purchasedTableZones);
        writer.WriteReserved(5);
    }
}
