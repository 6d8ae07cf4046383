/*
 * Keeps the trash in two nested maps, by table ID and then by chair index. SetTrashInfo creates a
 * table's inner map when needed, and RemoveTrashOfChair drops it with its last chair. Nothing here
 * pays out CashTip: a caller that wants it must read the record before removing it, since both
 * removals only tell whether something was there.
 */
namespace Game;

/// <summary>What eaten meals left at each chair, with the tip that lies there.</summary>
public sealed partial class ArchiveCityTrashInTable : FileArchiveBase
{
    const int Signature = 0x8428BF;

    public sealed class ArchiveCityDataTrashData
    {
        /// <summary>
        /// Repeats the map keys. Lookups go by the keys alone, and SetTrashInfo does not compare
        /// them with these fields.
        /// </summary>
        public ulong TableID;
        public int ChairIndex;
        public readonly List<QVMenuType.QVType> Trashes = [];
        /// <summary>Dollars, paid when the chair is cleaned.</summary>
        public float CashTip;
    }

    readonly Dictionary<ulong, Dictionary<int, ArchiveCityDataTrashData>> _trashes = [];

    /// <summary>By table and chair.</summary>
    public IReadOnlyDictionary<ulong, Dictionary<int, ArchiveCityDataTrashData>> GetAllTrashes() => _trashes;

    public IReadOnlyDictionary<int, ArchiveCityDataTrashData>? TrashesDataOfTable(ulong tableID) => _trashes.GetValueOrDefault(tableID);

    public ArchiveCityDataTrashData? TrashDataOfChair(ulong tableID, int chairIndex) => TrashesDataOfTable(tableID)?.GetValueOrDefault(chairIndex);

    public void SetTrashInfo(ulong tableID, int chairIndex, ArchiveCityDataTrashData data, bool updateArchive)
    {
        if (!_trashes.TryGetValue(tableID, out var chairs)) _trashes[tableID] = chairs = [];
        // Replaces what the chair had, without merging: a record with a tip of 3 over one with a
        // tip of 2 leaves 3, not 5.
        chairs[chairIndex] = data;
        SaveIf(updateArchive);
    }

    public bool RemoveTrashOfChair(ulong tableID, int chairIndex, bool updateArchive)
    {
        // The chair is removed within this condition, so past it the removal is already done.
        if (!_trashes.TryGetValue(tableID, out var chairs) || !chairs.Remove(chairIndex)) return false;
        // A table with no trash left must not stay as an empty map, or RemoveTrashesOfTable would
        // report a removal for a clean table.
        if (chairs.Count == 0) _trashes.Remove(tableID);
        SaveIf(updateArchive);
        return true;
    }

    public bool RemoveTrashesOfTable(ulong tableID, bool updateArchive)
    {
        bool isRemoved = _trashes.Remove(tableID);
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _trashes.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_trashes, static reader =>
        {
            Dictionary<int, ArchiveCityDataTrashData> chairs = [];
            // The inner map is read within the outer one, each record in the field order of
            // _OnSave.
            reader.ReadMap(chairs, static reader =>
            {
                var trash = new ArchiveCityDataTrashData { TableID = reader.ReadUInt64(), ChairIndex = reader.ReadInt32() };
                reader.ReadAll(trash.Trashes);
                trash.CashTip = reader.ReadSingle();
                reader.ReadReserved(3);
                return trash;
            });
            return chairs;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_trashes, static (writer, chairs) => writer.WriteMap(chairs, static (writer, trash) =>
        {
            writer.Write(trash.TableID);
            writer.Write(trash.ChairIndex);
            writer.WriteAll(trash.Trashes);
            writer.Write(trash.CashTip);
            writer.WriteReserved(3);
        }));
        writer.WriteReserved(5);
    }
}
