/*
 * Keeps a two-level map from shelf to storage to box and saves it as one record. Changes go
 * through the add and remove methods, which write the file only when asked to, and removals only
 * if something really changed. Loading and saving must mirror each other field by field, reserved
 * places included.
 */
namespace Game;

/// <summary>Which box stands in which storage of which shelf. A shelf without boxes has no entry.</summary>
public sealed class ArchiveCityBoxShelf : FileArchiveBase
{
    /// <summary>
    /// Marks the kind of file. With another value here, existing files would be refused on loading.
    /// </summary>
    const int Signature = 0x102DCB3D;

    readonly Dictionary<ulong, Dictionary<int, ulong>> _boxShelves = [];

    /// <summary>By shelf and storage: the id of the box.</summary>
    public IReadOnlyDictionary<ulong, Dictionary<int, ulong>> GetAllBoxesInShelves() => _boxShelves;

    public IReadOnlyDictionary<int, ulong>? GetAllBoxesInShelf(ulong boxShelfID) => _boxShelves.GetValueOrDefault(boxShelfID);

    /// <summary>
    /// A box already in that storage is replaced, and the same box on another shelf is not looked
    /// for.
    /// </summary>
    public bool AddBoxInShelf(ulong boxShelfID, int storageIndex, ulong boxID, bool updateArchive)
    {
        if (!_boxShelves.TryGetValue(boxShelfID, out var storages)) _boxShelves[boxShelfID] = storages = [];
        storages[storageIndex] = boxID;
        SaveIf(updateArchive);
        return true;
    }

    /// <summary>True when the shelf was known.</summary>
    public bool TryToRemoveBoxFromShelf(ulong boxShelfID, int storageIndex, bool updateArchive)
    {
        if (!_boxShelves.TryGetValue(boxShelfID, out var storages)) return false;
        // The answer is true even if the storage was empty; only the file is spared then.
        bool isChanged = storages.Remove(storageIndex);
        if (storages.Count == 0) isChanged |= _boxShelves.Remove(boxShelfID);
        SaveIf(isChanged && updateArchive);
        return true;
    }

    /// <summary>Takes the box from whatever shelf it stands on.</summary>
    public bool TryToRemoveBoxFromShelf(ulong boxID, bool updateArchive)
    {
        // The removal changes the maps being walked through, which is fine only because the method
        // returns at once.
        foreach (var (shelfID, storages) in _boxShelves)
            foreach (var (index, id) in storages)
                if (id == boxID) return TryToRemoveBoxFromShelf(shelfID, index, updateArchive);
        return false;
    }

    public bool RemoveBoxShelf(ulong boxShelfID, bool updateArchive)
    {
        bool isRemoved = _boxShelves.Remove(boxShelfID);
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _boxShelves.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_boxShelves, static reader =>
        {
            Dictionary<int, ulong> storages = [];
            reader.ReadMap(storages, static reader =>
            {
                // Must be read as an unsigned 64-bit number, because RecordReader gathers the
                // highest id there. With its index and reserved places, a box takes 4 + 8 + 20 =
                // 32 bytes.
                ulong boxID = reader.ReadUInt64();
                reader.ReadReserved(5);
                return boxID;
            });
            return storages;
        });
        // A file may hold shelves with a count of 0. Dictionary allows Remove during its own
        // enumeration in modern .NET, so no copy is needed.
        foreach (var (shelfID, storages) in _boxShelves)
            if (storages.Count == 0) _boxShelves.Remove(shelfID);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_boxShelves, static (writer, storages) => writer.WriteMap(storages, static (writer, boxID) =>
        {
            writer.Write(boxID);
            writer.WriteReserved(5);
        }));
        writer.WriteReserved(5);
    }
}
