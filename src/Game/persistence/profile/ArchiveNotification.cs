/*
 * Keeps two maps of flags, one keyed by number and one by character type, and moves them between
 * memory and a signed record. Both maps must be written and read in the same order, as the stream
 * is read straight through.
 */
namespace Game;

/// <summary>Marks of what the player has not looked at yet, and who wants to hear of them.</summary>
public sealed partial class ArchiveNotification : FileArchiveBase
{
    const int Signature = 0x10D21863;

    readonly Dictionary<int, bool> _notifications = [];
    readonly Dictionary<DescriptorElement.QVCharacterType, bool> _notificationCharacter = [];

    protected override void _OnClear()
    {
        base._OnClear();
        _notifications.Clear();
        _notificationCharacter.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        // A wrong header ends the load before either map is read.
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_notifications);
        reader.ReadMap(_notificationCharacter);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_notifications);
        writer.WriteMap(_notificationCharacter);
        writer.WriteReserved(5);
    }
}
