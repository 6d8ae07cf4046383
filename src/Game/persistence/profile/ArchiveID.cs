namespace Game;

/// <summary>Hands out the ids of everything that the game creates. No id is given twice, also after a restart.</summary>
public sealed class ArchiveID : FileArchiveBase
{
    public enum _QVIDType { Common = 1, CustomerOrder = 101 }

    public const ulong NoneID = 0;
    /// <summary>Ids up to here belong to what the level design placed.</summary>
    public const ulong MaxDefaultID = 1000;

    const int Signature = 0x01740034;

    readonly Dictionary<_QVIDType, ulong> _nextID = [];

    public static bool IsDefaultID(ulong id) => id is > NoneID and <= MaxDefaultID;

    public ulong GetNextCommonID() => _GetNextID(_QVIDType.Common, true);

    public ulong GetNextCustomerOrderID() => _GetNextID(_QVIDType.CustomerOrder, true);

    public ulong _GetNextID(_QVIDType type, bool saveArchive)
    {
        ulong id = _nextID.GetValueOrDefault(type, MaxDefaultID + 1);
        _nextID[type] = id + 1;
        SaveIf(saveArchive);
        return id;
    }

    /// <summary>Lost counters, or older ones than the other records, go on above every id that those hold.</summary>
    public void ContinueAbove(ulong highestID)
    {
        if (highestID < _nextID.GetValueOrDefault(_QVIDType.Common, MaxDefaultID + 1)) return;
        foreach (var type in Enum.GetValues<_QVIDType>()) _nextID[type] = highestID + 1;
        Save();
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _nextID.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        // Not read as ids: these are not given yet.
        reader.ReadMap(_nextID, static reader => (ulong)reader.ReadInt64());
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_nextID);
        writer.WriteReserved(5);
    }
}
