/*
 * Reads progress through the levels, splits the current index into normal and bonus levels, and
 * wipes the stored status.
 */
namespace Game;

public sealed partial class VirtualLevels
{
    public sealed partial class ArchiveVirtualLevelStatus
    {
        public void Clear() => _OnClear();
    }

    public readonly partial record struct QVVirtualLevelFileNameInfo
    {
        public bool IsDataValid() => ArchiveNameOrder != "" && ArchiveNameStatus != "" && LevelFolderName != "" && LevelBonusFolderName != "" && LevelFileNamePrefix != "";
    }

    public int GetLastClearedVirtualLevelIndex() => _archiveVirtualLevelStatus.lastClearedVirtualLevelIndex;
    public int GetLastClearedRealLevelIndex() => _archiveVirtualLevelStatus.lastClearedRealLevelIndex;

    /// <summary>
    /// With a period of 5 and index 9, (9 + 1) / 5 = 2 are bonus and 9 - 2 = 7 normal.
    /// </summary>
    public int GetCurrentVirtualLevelIndexOfNormal() => _HasBonusLevels ? currentPlayingVirtualLevelIndex - GetCurrentVirtualLevelIndexOfBonus() : currentPlayingVirtualLevelIndex;
    public int GetCurrentVirtualLevelIndexOfBonus() => _HasBonusLevels ? (currentPlayingVirtualLevelIndex + 1) / BONUS_LEVEL_PERIOD : currentPlayingVirtualLevelIndex;
    /// <summary>
    /// The test of the period also guards the division above against zero.
    /// </summary>
    bool _HasBonusLevels => _UseBonusLevel && BONUS_LEVEL_PERIOD > 0;

    public void CleanupForEaseUserData()
    {
        Cleanup();
        _archiveVirtualLevelStatus.Clear();
        // Saving comes last, so that the emptied status is what gets stored.
        _archiveVirtualLevelStatus.Save();
    }
}
