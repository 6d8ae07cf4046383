/*
 * Keeps the installed-object records by item ID, and beside them an ingredient map that is only
 * loaded, cleared and saved. Changes are made in memory first; updateArchive then decides through
 * SaveIf whether the file follows at once. A caller that changes several archives can pass false
 * and save each one once at the end, as the removal of sold things does.
 */
namespace Game;

/// <summary>Every installed object of the city. The city is rebuilt from it at each start.</summary>
public sealed partial class ArchiveCityStocksEtc : FileArchiveBase
{
    const int Signature = 0x4773DA;

    readonly Dictionary<ulong, QVDataTypeInteractableInfo> _retainedStocks = [];
    // Kept in the file; nothing asks for them.
    readonly Dictionary<ulong, QVDataIngredientInfo> _retainedIngredients = [];

    public IReadOnlyDictionary<ulong, QVDataTypeInteractableInfo> GetAllStocks() => _retainedStocks;

    public QVDataTypeInteractableInfo? StockOf(ulong id) => _retainedStocks.GetValueOrDefault(id);

    public bool HasStockItem(ulong id) => _retainedStocks.ContainsKey(id);

    public bool AddOrUpdateStock(QVDataTypeInteractableInfo? info, bool updateArchive)
    {
        // The record's own ItemID is the key, so a second record with that ID replaces the first.
        // The object itself is kept, not a copy.
        if (info is null) return false;
        _retainedStocks[info.ItemID] = info;
        SaveIf(updateArchive);
        return true;
    }

    public bool RemoveStockItem(ulong id, bool updateArchive)
    {
        bool isRemoved = _retainedStocks.Remove(id);
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    /// <summary>The slots of a machine; without end for one that the record does not know.</summary>
    public int GetProcessingQueueCount(ulong id) => StockOf(id)?.ProcessingQueueCount ?? QVDataTypeInteractableInfo.EndlessQueue;

    /// <summary>The slots that the machine has then.</summary>
    public int AddProcessingQueueCount(ulong id, int countToAdd, bool updateArchive)
    {
        // An unknown ID gives 0 here, whereas GetProcessingQueueCount answers EndlessQueue for it.
        if (StockOf(id) is not { } info) return 0;
        // EndlessQueue is a marker, not an amount, so it must not be added to. A machine with 2
        // slots and countToAdd 1 gets 3.
        if (info.ProcessingQueueCount != QVDataTypeInteractableInfo.EndlessQueue) info.ProcessingQueueCount += countToAdd;
        SaveIf(updateArchive);
        return info.ProcessingQueueCount;
    }

    public int GetTotalCountOf(QVEntityTypeContainer type)
    {
        int count = 0;
        foreach (var info in _retainedStocks.Values)
            if (info.SelfType == type) count++;
        return count;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _retainedStocks.Clear();
        _retainedIngredients.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_retainedStocks, QVDataTypeInteractableInfo._OnLoad);
        reader.ReadMap(_retainedIngredients, QVDataIngredientInfo._OnLoad);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        // _OnLoad reads the two maps in this same order; change both methods together.
        writer.WriteMap(_retainedStocks, QVDataTypeInteractableInfo._OnSave);
        writer.WriteMap(_retainedIngredients, QVDataIngredientInfo._OnSave);
        writer.WriteReserved(5);
    }
}
