/*
 * Adds an unlock check and a relative change of item counts.
 */
namespace Game;

using Item = DescriptorElement.QVSpecialItemType;

public sealed partial class ArchiveBoosterStatus
{
    /// <summary>
    /// Having an entry is enough, whatever its value.
    /// </summary>
    public bool IsSpecialItemUnlocked(Item itemType) => _specialItemUnlocked.ContainsKey(itemType);

    public int AddSpecialItemCount(Item itemType, int addCount)
    {
        SetSpecialItemCount(itemType, GetSpecialItemCount(itemType) + addCount);
        // Read again, so the caller gets the count as stored.
        return GetSpecialItemCount(itemType);
    }
}
