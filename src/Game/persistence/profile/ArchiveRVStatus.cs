/*
 * Keeps a count for each purchasable item, the day limit of the experience boost and three dates,
 * and stores them in one signed record. A missing item counts as 0, and both resetting and saving
 * rely on that. DayToApplyXPBoost is a plain property that does not save when it is set.
 */
using Engine;

namespace Game;

/// <summary>What the player got, or is about to get, for postcards.</summary>
public sealed partial class ArchiveRVStatus : FileArchiveBase
{
    const int Signature = 0x10BB5537;

    readonly Dictionary<QVEntityTypeContainer, int> _rvWatchCountForPurchaseItem = [];
    // Kept in the file; nothing asks for them.
    DateTime _nextRewardGoldInShop = Time.UtcNow, _nextRewardCoinInShop = Time.UtcNow, _resetDateForDay = Time.UtcNow;

    /// <summary>The business day up to which experience counts more; 0 for none.</summary>
    public int DayToApplyXPBoost { get; set; }

    /// <summary>
    /// A type without a value gives 0 without a look at the map.
    /// </summary>
    public int RVWatchCount_Get(QVEntityTypeContainer qvType) => qvType.HasValue() ? _rvWatchCountForPurchaseItem.GetValueOrDefault(qvType) : 0;

    /// <summary>
    /// Remove is true only when there was an entry, so resetting an item without a count writes no
    /// file.
    /// </summary>
    public void RVWatchCount_Reset(QVEntityTypeContainer qvType, bool updateArchive) =>
        SaveIf(_rvWatchCountForPurchaseItem.Remove(qvType) && updateArchive);

    protected override void _OnClear()
    {
        base._OnClear();
        _nextRewardGoldInShop = _nextRewardCoinInShop = _resetDateForDay = Time.UtcNow;
        DayToApplyXPBoost = 0;
        _rvWatchCountForPurchaseItem.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        (_nextRewardGoldInShop, _nextRewardCoinInShop, _resetDateForDay) = (reader.ReadDate(), reader.ReadDate(), reader.ReadDate());
        DayToApplyXPBoost = reader.ReadInt32();
        reader.ReadMap(_rvWatchCountForPurchaseItem);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteDate(_nextRewardGoldInShop);
        writer.WriteDate(_nextRewardCoinInShop);
        writer.WriteDate(_resetDateForDay);
        writer.Write(DayToApplyXPBoost);
        // Leaves out empty types and counts of 0 or less. A dropped 0 reads back as 0, so nothing
        // is lost by it.
        writer.WriteMap(_rvWatchCountForPurchaseItem.Where(static entry => entry.Key.HasValue() && entry.Value > 0).ToDictionary());
        writer.WriteReserved(5);
    }
}
