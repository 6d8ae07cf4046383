namespace Game;

/// <summary>Reads a record's file and refuses numbers that no record writes.</summary>
sealed class RecordReader(byte[] bytes) : BinaryReader(new MemoryStream(bytes))
{
    // A damaged id may be any number; far beyond what a game can count to, it must not set where new ids begin.
    const ulong HighestPlausibleID = 1UL << 62;

    /// <summary>Only entity ids are saved as unsigned 64-bit numbers.</summary>
    public ulong HighestID { get; private set; }

    public override ulong ReadUInt64()
    {
        ulong id = base.ReadUInt64();
        if (id > HighestID && id < HighestPlausibleID) HighestID = id;
        return id;
    }

    public override float ReadSingle() => base.ReadSingle() is var number && float.IsFinite(number) ? number : throw NotANumber();

    public override double ReadDouble() => base.ReadDouble() is var number && double.IsFinite(number) ? number : throw NotANumber();

    static InvalidDataException NotANumber() => new("a number is damaged");
}
