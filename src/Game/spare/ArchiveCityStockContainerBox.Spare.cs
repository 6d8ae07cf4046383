namespace Game;

public sealed partial class ArchiveCityStockContainerBox
{
    public bool GetIsOpened(ulong id) => BoxOf(id)?.IsOpened ?? false;

    public bool SetStockType(ulong id, QVEntityTypeContainer type, bool updateArchive) => _Change(id, updateArchive, box => box.StockType = type);

    /// <summary>The ids of full boxes, of empty ones or of both; none when there are none.</summary>
    public List<ulong>? GetContainerBoxes(bool includeBoxWithItems, bool includeEmptyBox)
    {
        List<ulong> found = [];
        foreach (var (id, box) in _retainedBoxes)
            if (id != 0 && QVInteractableType.IsTypeContainerBox(box.EntityIdentifier.EntityType.InteractableType)
                && (box.GetStockCount() > 0 ? includeBoxWithItems : includeEmptyBox)) found.Add(id);
        return found.Count > 0 ? found : null;
    }
}
