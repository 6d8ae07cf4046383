/*
 * Keeps two running totals for each type, one for queuing and one for collecting, and stores them
 * in a signed record. The totals are independent: adding to one neither changes nor checks the
 * other. Both maps have the same type, so swapping them in only one of load and save would
 * exchange the totals without an error.
 */
namespace Game;

/// <summary>How many of each good were ever queued in machines and collected from them.</summary>
public sealed class ArchiveStatictics : FileArchiveBase
{
    const int Signature = 0x22124406;

    readonly Dictionary<QVEntityTypeContainer, int> _processingUnitQueueCount = [], _processingUnitCollectCount = [];

    public int ProcessingUnit_Queue_GetCount(QVEntityTypeContainer type) => _processingUnitQueueCount.GetValueOrDefault(type);

    public int ProcessingUnit_Collect_GetCount(QVEntityTypeContainer type) => _processingUnitCollectCount.GetValueOrDefault(type);

    public void ProcessingUnit_Queue_AddCount(QVEntityTypeContainer type, int count, bool updateArchive)
    {
        // A type not seen before starts from 0: adding 4 and then 3 gives 7. The amount is added
        // as it comes, with no check of its sign.
        _processingUnitQueueCount[type] = ProcessingUnit_Queue_GetCount(type) + count;
        SaveIf(updateArchive);
    }

    public void ProcessingUnit_Collect_AddCount(QVEntityTypeContainer type, int count, bool updateArchive)
    {
        _processingUnitCollectCount[type] = ProcessingUnit_Collect_GetCount(type) + count;
        SaveIf(updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _processingUnitQueueCount.Clear();
        _processingUnitCollectCount.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_processingUnitQueueCount);
        reader.ReadMap(_processingUnitCollectCount);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_processingUnitQueueCount);
        writer.WriteMap(_processingUnitCollectCount);
        writer.WriteReserved(5);
    }
}
