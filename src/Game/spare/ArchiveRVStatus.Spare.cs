namespace Game;

public sealed partial class ArchiveRVStatus
{
    public void RVWatchCount_Add(QVEntityTypeContainer qvType, int count, bool updateArchive)
    {
        if (!qvType.HasValue()) return;
        _rvWatchCountForPurchaseItem[qvType] = RVWatchCount_Get(qvType) + count;
        SaveIf(updateArchive);
    }
}
