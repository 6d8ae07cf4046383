/*
 * Stores which special items are unlocked, how many of each the player holds, and one item whose
 * unlocking is still to be shown. Unlocking and counting are separate maps, and neither changes
 * the other. Changing an item here does not save the archive. _OnLoad and _OnSave must keep the
 * same order of fields.
 */
namespace Game;

using Item = DescriptorElement.QVSpecialItemType;

/// <summary>The special items that are open, and how many of each the player has.</summary>
public sealed partial class ArchiveBoosterStatus : FileArchiveBase
{
    const int Signature = 0x42A2B1C5;

    readonly Dictionary<Item, bool> _specialItemUnlocked = [];
    readonly Dictionary<Item, int> _specialItemCount = [];

    public Item PendingShowUnlockSpecialItem { get; set; }

    public void UnlockSpecialItem(Item itemType) => _specialItemUnlocked[itemType] = true;
    public int GetSpecialItemCount(Item itemType) => _specialItemCount.GetValueOrDefault(itemType);

    /// <summary>
    /// Replaces the count instead of adding to it; None is ignored.
    /// </summary>
    public void SetSpecialItemCount(Item itemType, int count)
    {
        if (itemType != Item.None) _specialItemCount[itemType] = count;
    }

    public bool UseUpSpecalItemCount(Item itemType)
    {
        // A missing item counts as 0 and is refused here, so the decrement below finds its key and
        // the count cannot drop below zero through this method.
        if (GetSpecialItemCount(itemType) <= 0) return false;
        _specialItemCount[itemType]--;
        return true;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _specialItemUnlocked.Clear();
        _specialItemCount.Clear();
        PendingShowUnlockSpecialItem = Item.None;
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_specialItemUnlocked);
        reader.ReadMap(_specialItemCount);
        PendingShowUnlockSpecialItem = (Item)reader.ReadInt32();
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_specialItemUnlocked);
        writer.WriteMap(_specialItemCount);
        writer.Write((int)PendingShowUnlockSpecialItem);
        // Kept free for decimal numbers; five zeros look the same.
        writer.WriteReserved(5);
    }
}
