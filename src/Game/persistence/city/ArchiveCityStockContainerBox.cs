/*
 * Keeps the city's delivery boxes in one map under their entity IDs and writes that map to a file
 * of its own. Lookups answer an unknown ID with null, zero, none or false. Changes are made on the
 * box object in the map, and then SaveIf is called; with updateArchive false the change is in
 * memory and no save is asked for here.
 */
namespace Game;

/// <summary>Every delivery box of the city, where it stands and what is in it.</summary>
public sealed partial class ArchiveCityStockContainerBox : FileArchiveBase
{
    const int Signature = 0x1AB33B1;

    /// <summary>
    /// The key is the box's own entity ID at the time it was added, so that ID must not change
    /// while the box is in here.
    /// </summary>
    readonly Dictionary<ulong, QVArchiveTypeContainerBox> _retainedBoxes = [];

    public IReadOnlyDictionary<ulong, QVArchiveTypeContainerBox> GetAllBoxes() => _retainedBoxes;

    public QVArchiveTypeContainerBox? BoxOf(ulong id) => _retainedBoxes.GetValueOrDefault(id);

    public bool HasBoxItem(ulong id) => _retainedBoxes.ContainsKey(id);

    /// <summary>
    /// A known ID is refused here, where AddOrUpdateBox would replace the box. The null test must
    /// stay first, because the ID is read from the box.
    /// </summary>
    public bool AddNewBox(QVArchiveTypeContainerBox? box, bool updateArchive) =>
        box is not null && !HasBoxItem(box.EntityIdentifier.EntityID) && AddOrUpdateBox(box, updateArchive);

    public bool AddOrUpdateBox(QVArchiveTypeContainerBox? box, bool updateArchive)
    {
        if (box is null) return false;
        _retainedBoxes[box.EntityIdentifier.EntityID] = box;
        SaveIf(updateArchive);
        return true;
    }

    public bool RemoveBox(ulong id, bool updateArchive)
    {
        bool isRemoved = _retainedBoxes.Remove(id);
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    public QVEntityTypeContainer GetStockType(ulong id) => BoxOf(id)?.StockType ?? QVEntityTypeContainer.None;

    public int GetStockCount(ulong id) => BoxOf(id)?.GetStockCount() ?? 0;

    public bool GetTransformValue(ulong id, out QVTransformValue value)
    {
        // An unknown ID yields the default transform, so only the return value tells whether there
        // is a box.
        value = BoxOf(id)?.TransformValue ?? default;
        return HasBoxItem(id);
    }

    public bool SetIsOpened(ulong id, bool opened, bool updateArchive) => _Change(id, updateArchive, box => box.IsOpened = opened);

    public bool SetTransformValue(ulong id, QVTransformValue value, bool updateArchive) => _Change(id, updateArchive, box => box.TransformValue = value);

    /// <summary>Takes the top thing out of the box.</summary>
    public QVEntityIdentifier PopupStockID(ulong id, bool updateArchive)
    {
        var top = BoxOf(id)?.PopupStock() ?? QVEntityIdentifier.None;
        // A missing box and a box that gave nothing valid both end here, without a save.
        if (!top.IsEntityValid()) return QVEntityIdentifier.None;
        SaveIf(updateArchive);
        return top;
    }

    public bool PopupStockID(ulong id, QVEntityIdentifier item, bool updateArchive)
    {
        bool isTaken = BoxOf(id)?.PopupStockID(item) ?? false;
        SaveIf(isTaken && updateArchive);
        return isTaken;
    }

    /// <summary>In all boxes together; all fish count as one kind.</summary>
    public int GetTotalCountOf(QVEntityTypeContainer type)
    {
        int total = 0;
        foreach (var box in _retainedBoxes.Values)
            if (QVEntityTypeContainer.CanStoreTogetherInContainerBox(box.StockType, type)) total += box.GetStockCount();
        return total;
    }

    /// <summary>
    /// Finds the box, lets the given action work on it and asks for a save. Old and new values are
    /// not compared: opening a box that is already open still returns true and saves. False means
    /// that there is no such box.
    /// </summary>
    bool _Change(ulong id, bool updateArchive, Action<QVArchiveTypeContainerBox> change)
    {
        if (BoxOf(id) is not { } box) return false;
        change(box);
        SaveIf(updateArchive);
        return true;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _retainedBoxes.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_retainedBoxes, static reader =>
        {
            var box = new QVArchiveTypeContainerBox();
            box.OnLoad(reader);
            return box;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_retainedBoxes, static (writer, box) => box.OnSave(writer));
        writer.WriteReserved(5);
    }
}
