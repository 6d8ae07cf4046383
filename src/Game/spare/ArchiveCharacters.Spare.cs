/*
 * Keeps unlocking and owning apart: one dictionary says who is unlocked, the other holds the
 * levels of those retained. Unlocking gives no level.
 */
namespace Game;

using Character = DescriptorElement.QVCharacterType;

public sealed partial class ArchiveCharacters
{
    public void UnlockCharacter(Character character) => _unlockedCharacter.TryAdd(character, true);
    public bool IsCharacterUnlocked(Character character) => _unlockedCharacter.GetValueOrDefault(character);

    public IReadOnlyDictionary<Character, int> GetAllRetainedCharacters() => _retainedCharacter;
    public bool IsCharacterRetained(Character character) => GetCharacterLevel(character) > 0;
    public int GetCharacterLevel(Character character) => _retainedCharacter.GetValueOrDefault(character);
    /// <summary>
    /// A character without an entry counts as level 1, so the first upgrade stores 2.
    /// </summary>
    public void UpgradeCharacterLevel(Character character) => _retainedCharacter[character] = _retainedCharacter.GetValueOrDefault(character, 1) + 1;

    public void SetCharacterLevel(Character character, int level)
    {
        // Only changes an existing entry and never adds one. A level of 0 keeps the entry, but
        // IsCharacterRetained then says no.
        if (_retainedCharacter.ContainsKey(character)) _retainedCharacter[character] = level;
    }
}
