/*
 * Adds to the watch count of an item type and remembers the current day.
 */
namespace Game;

public sealed partial class ArchiveRVStatus
{
    public void RVWatchCount_Add(QVEntityTypeContainer qvType, int count, bool updateArchive)
    {
        if (!qvType.HasValue()) return;
        _rvWatchCountForPurchaseItem[qvType] = RVWatchCount_Get(qvType) + count;
        SaveIf(updateArchive);
    }

    /// <summary>Notes that another day has begun on the device.</summary>
    public void _RecalculateDatePerDay()
    {
        // Only the UTC dates are compared, so 23:59 and 00:01 are different days.
        if (_resetDateForDay.Date != Engine.Time.UtcNow.Date) _resetDateForDay = Engine.Time.UtcNow;
    }
}
