namespace Game;

/// <summary>Holds nothing yet; its file is part of every profile.</summary>
public sealed class ArchiveUnlockStatus : FileArchiveBase
{
    const int Signature = 0x0000ABD2;

    protected override bool _OnLoad(BinaryReader reader) => reader.HasHeader(Signature);

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteReserved(5);
    }
}
