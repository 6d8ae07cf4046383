/*
 * Turns bought levels into multipliers. The levels are what is saved; the multipliers are derived
 * from them through the design and live in one shared QVWorkSpeedObject. GetWorkSpeedObject
 * recalculates them, and SetWorkSpeedLevel calls it so that holders of the object see a new level
 * without asking again.
 */
namespace Game;

using Track = DescriptorElement.QVWorkSpeedType;

/// <summary>How fast each kind of work goes; 1 is normal.</summary>
public sealed class QVWorkSpeedObject
{
    readonly Dictionary<Track, float> _multipliers = [];

    public float GetWorkSpeedMultiplier(Track type) => _multipliers.GetValueOrDefault(type, 1);

    internal void _SetWorkSpeedMultiplier(Track type, float multiplier) => _multipliers[type] = multiplier;
}

/// <summary>The bought levels of the store's work speed.</summary>
public sealed class ArchiveGlobalWorkSpeed : FileArchiveBase
{
    const int Signature = 0x021416B4;

    readonly Dictionary<Track, int> _workSpeedLevels = [];
    /// <summary>
    /// One instance for the life of the archive. Replacing it would leave earlier holders with old
    /// multipliers.
    /// </summary>
    readonly QVWorkSpeedObject _workSpeedObject = new();

    public int GetWorkSpeedLevel(Track workSpeedType) => _workSpeedLevels.GetValueOrDefault(workSpeedType, 1);

    public void SetWorkSpeedLevel(Track workSpeedType, int level, bool updateArchive)
    {
        // Levels below 1 are stored as 1, the same level that a type without an entry has.
        _workSpeedLevels[workSpeedType] = Math.Max(level, 1);
        // Who holds the multipliers works faster at once.
        GetWorkSpeedObject();
        SaveIf(updateArchive);
    }

    /// <summary>
    /// Refreshes all types on each call, so the multipliers follow the levels after a load or a
    /// clear as well.
    /// </summary>
    public QVWorkSpeedObject GetWorkSpeedObject()
    {
        foreach (var type in DescriptorElement.GetAllWorkSpeedTypes())
            _workSpeedObject._SetWorkSpeedMultiplier(type, Design.WorkingSpeed.GetWorkSpeedMultiplier(type, GetWorkSpeedLevel(type)));
        return _workSpeedObject;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _workSpeedLevels.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_workSpeedLevels, static reader =>
        {
            // The type stands twice: as the key and in its entry.
            reader.ReadInt32();
            int level = reader.ReadInt32();
            reader.ReadReserved(3);
            return level;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        // Written by hand in the layout that ReadMap expects: the count, then key and entry in
        // turn. The first type below is the key, the second belongs to the entry and is skipped by
        // the callback in _OnLoad.
        writer.Write(_workSpeedLevels.Count);
        foreach (var (type, level) in _workSpeedLevels)
        {
            writer.Write((int)type);
            writer.Write((int)type);
            writer.Write(level);
            writer.WriteReserved(3);
        }
        writer.WriteReserved(5);
    }
}
