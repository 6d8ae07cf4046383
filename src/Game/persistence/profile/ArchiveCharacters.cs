/*
 * Stores the chosen player character, the unlocked ones, and the owned ones with their levels.
 * Clearing returns the choice to PlayerCharacter1 and empties both maps. The choice is saved as an
 * int ahead of the maps, so renumbering the enum would change what existing saves mean.
 */
namespace Game;

using Character = DescriptorElement.QVCharacterType;

/// <summary>The player characters that are open and owned, with their levels.</summary>
public sealed partial class ArchiveCharacters : FileArchiveBase
{
    const int Signature = 0x1010EFAC;

    readonly Dictionary<Character, bool> _unlockedCharacter = [];
    readonly Dictionary<Character, int> _retainedCharacter = [];

    public Character CurrentPlayerCharacterType { get; set; } = Character.PlayerCharacter1;

    /// <summary>
    /// TryAdd keeps an existing entry: a character owned at level 3 stays at 3 when added again
    /// with level 1.
    /// </summary>
    public void AddCharacter(Character character, int level) => _retainedCharacter.TryAdd(character, level);

    protected override void _OnClear()
    {
        base._OnClear();
        CurrentPlayerCharacterType = Character.PlayerCharacter1;
        _unlockedCharacter.Clear();
        _retainedCharacter.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        CurrentPlayerCharacterType = (Character)reader.ReadInt32();
        reader.ReadMap(_unlockedCharacter);
        reader.ReadMap(_retainedCharacter);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.Write((int)CurrentPlayerCharacterType);
        writer.WriteMap(_unlockedCharacter);
        writer.WriteMap(_retainedCharacter);
        writer.WriteReserved(5);
    }
}
