/*
 * Reads and changes single stocks by ID and lists container boxes. The setters and PopupChildID go
 * through _Change, which finds the stock, applies the change and then saves if asked. The getters
 * fall back to a neutral value when the ID is unknown.
 */
namespace Game;

using InteractableType = QVInteractableType.QVType;

public sealed partial class ArchiveCityStocksEtc
{
    /// <summary>
    /// An ItemID already held is refused, so AddOrUpdateStock cannot overwrite a stock from here.
    /// </summary>
    public bool AddNewStock(QVDataTypeInteractableInfo? info, bool updateArchive) =>
        info is not null && !HasStockItem(info.ItemID) && AddOrUpdateStock(info, updateArchive);

    public InteractableType GetChildType(ulong id) => StockOf(id)?.ChildType ?? InteractableType.None;

    public int GetChildCount(ulong id) => StockOf(id)?.childCount ?? 0;

    public bool GetIsOpened(ulong id) => StockOf(id)?.IsOpened ?? false;

    public bool GetTransformValue(ulong id, out QVTransformValue value)
    {
        // The result tells an unknown ID apart from a stock whose stored value is the default.
        value = StockOf(id)?.TransformValue ?? default;
        return HasStockItem(id);
    }

    public bool SetChildType(ulong id, InteractableType type, bool updateArchive) => _Change(id, updateArchive, info => info.ChildType = type);

    public bool SetIsOpened(ulong id, bool opened, bool updateArchive) => _Change(id, updateArchive, info => info.IsOpened = opened);

    public bool SetTransformValue(ulong id, QVTransformValue value, bool updateArchive) => _Change(id, updateArchive, info => info.TransformValue = value);

    /// <summary>Takes the top child out; 0 when there is none.</summary>
    public ulong PopupChildID(ulong id, bool updateArchive)
    {
        // Stays 0 for an unknown ID, since _Change then does not run the lambda.
        ulong top = 0;
        _Change(id, updateArchive, info => top = info.PopupChildID());
        return top;
    }

    /// <summary>The ids of full boxes, of empty ones or of both; none when there are none.</summary>
    public List<ulong>? GetContainerBoxes(bool includeBoxWithItems, bool includeEmptyBox)
    {
        List<ulong> found = [];
        // The count picks which flag decides: with true and false, a box of 3 is listed and one of
        // 0 is not.
        foreach (var (id, info) in _retainedStocks)
            if (id != 0 && QVInteractableType.IsTypeContainerBox(info.SelfType.InteractableType)
                && (info.childCount > 0 ? includeBoxWithItems : includeEmptyBox)) found.Add(id);
        return found.Count > 0 ? found : null;
    }

    /// <summary>
    /// True means the stock was found, not that anything differs: setting the same value again
    /// still saves.
    /// </summary>
    bool _Change(ulong id, bool updateArchive, Action<QVDataTypeInteractableInfo> change)
    {
        if (StockOf(id) is not { } info) return false;
        change(info);
        SaveIf(updateArchive);
        return true;
    }
}
