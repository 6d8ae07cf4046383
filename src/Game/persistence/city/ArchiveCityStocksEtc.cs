namespace Game;

using InteractableType = QVInteractableType.QVType;

/// <summary>Every installed object of the city. The city is rebuilt from it at each start.</summary>
public sealed class ArchiveCityStocksEtc : FileArchiveBase
{
    const int Signature = 0x4773DA;

    readonly Dictionary<ulong, QVDataTypeInteractableInfo> _retainedStocks = [];
    // Kept in the file; nothing asks for them.
    readonly Dictionary<ulong, Dictionary<InteractableType, int>> _retainedIngredients = [];

    public IReadOnlyDictionary<ulong, QVDataTypeInteractableInfo> GetAllStocks() => _retainedStocks;

    public QVDataTypeInteractableInfo? StockOf(ulong id) => _retainedStocks.GetValueOrDefault(id);

    public bool HasStockItem(ulong id) => _retainedStocks.ContainsKey(id);

    public bool AddNewStock(QVDataTypeInteractableInfo? info, bool updateArchive) =>
        info is not null && !HasStockItem(info.ItemID) && AddOrUpdateStock(info, updateArchive);

    public bool AddOrUpdateStock(QVDataTypeInteractableInfo? info, bool updateArchive)
    {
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

    public InteractableType GetChildType(ulong id) => StockOf(id)?.ChildType ?? InteractableType.None;

    public int GetChildCount(ulong id) => StockOf(id)?.childCount ?? 0;

    public bool GetIsOpened(ulong id) => StockOf(id)?.IsOpened ?? false;

    public bool GetTransformValue(ulong id, out QVTransformValue value)
    {
        value = StockOf(id)?.TransformValue ?? default;
        return HasStockItem(id);
    }

    public bool SetChildType(ulong id, InteractableType type, bool updateArchive) => _Change(id, updateArchive, info => info.ChildType = type);

    public bool SetIsOpened(ulong id, bool opened, bool updateArchive) => _Change(id, updateArchive, info => info.IsOpened = opened);

    public bool SetTransformValue(ulong id, QVTransformValue value, bool updateArchive) => _Change(id, updateArchive, info => info.TransformValue = value);

    /// <summary>Takes the top child out; 0 when there is none.</summary>
    public ulong PopupChildID(ulong id, bool updateArchive)
    {
        ulong top = 0;
        _Change(id, updateArchive, info => top = info.PopupChildID());
        return top;
    }

    /// <summary>The slots of a machine; without end for one that the record does not know.</summary>
    public int GetProcessingQueueCount(ulong id) => StockOf(id)?.ProcessingQueueCount ?? QVDataTypeInteractableInfo.EndlessQueue;

    /// <summary>The slots that the machine has then.</summary>
    public int AddProcessingQueueCount(ulong id, int countToAdd, bool updateArchive)
    {
        if (StockOf(id) is not { } info) return 0;
        if (info.ProcessingQueueCount != QVDataTypeInteractableInfo.EndlessQueue) info.ProcessingQueueCount += countToAdd;
        SaveIf(updateArchive);
        return info.ProcessingQueueCount;
    }

    /// <summary>The ids of full boxes, of empty ones or of both; none when there are none.</summary>
    public List<ulong>? GetContainerBoxes(bool includeBoxWithItems, bool includeEmptyBox)
    {
        List<ulong> found = [];
        foreach (var (id, info) in _retainedStocks)
            if (id != 0 && QVInteractableType.IsTypeContainerBox(info.SelfType.InteractableType)
                && (info.childCount > 0 ? includeBoxWithItems : includeEmptyBox)) found.Add(id);
        return found.Count > 0 ? found : null;
    }

    public int GetTotalCountOf(QVEntityTypeContainer type)
    {
        int count = 0;
        foreach (var info in _retainedStocks.Values)
            if (info.SelfType == type) count++;
        return count;
    }

    bool _Change(ulong id, bool updateArchive, Action<QVDataTypeInteractableInfo> change)
    {
        if (StockOf(id) is not { } info) return false;
        change(info);
        SaveIf(updateArchive);
        return true;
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
        reader.ReadMap(_retainedIngredients, static reader =>
        {
            Dictionary<InteractableType, int> ingredients = [];
            reader.ReadMap(ingredients);
            reader.ReadReserved(3);
            return ingredients;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_retainedStocks, QVDataTypeInteractableInfo._OnSave);
        writer.WriteMap(_retainedIngredients, static (writer, ingredients) =>
        {
            writer.WriteMap(ingredients);
            writer.WriteReserved(3);
        });
        writer.WriteReserved(5);
    }
}
