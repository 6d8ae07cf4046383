/*
 * Keeps the highest unlocked level, the highest cleared wave of each level and its reward flags.
 * Unlocking and clearing only ever raise a value, so a replayed earlier level takes nothing back.
 */
namespace Game;

public sealed partial class ArchiveLevelClearStatus
{
    public void UnlockLevel(int levelIndex) => _unlockedLevelIndex = Math.Max(_unlockedLevelIndex, levelIndex);
    public bool IsLevelUnlocked(int levelIndex) => levelIndex <= _unlockedLevelIndex;
    /// <summary>
    /// Levels count from 0: with index 4 unlocked, 5 levels are open and the last cleared one is 3.
    /// </summary>
    public int GetUnlockedLevelCount() => _unlockedLevelIndex + 1;
    public int GetLastClearedRealLevelIndex() => Math.Max(_unlockedLevelIndex, 0) - 1;

    public void SetWaveCleared(int levelIndex, int waveIndex) => _clearedWave[levelIndex] = Math.Max(_clearedWave.GetValueOrDefault(levelIndex, waveIndex), waveIndex);
    /// <summary>
    /// The -1 sets a level without cleared waves apart from one whose wave 0 is cleared.
    /// </summary>
    public int GetClearedWaveIndex(int levelIndex) => _clearedWave.GetValueOrDefault(levelIndex, -1);

    public void SetWaveRewardStatus(int levelIndex, int rewardOrder, bool isReward)
    {
        if (!_waveRewardStatus.TryGetValue(levelIndex, out var rewards)) _waveRewardStatus[levelIndex] = rewards = new bool[RewardsOfLevel];
        if (IsReward(rewardOrder)) rewards[rewardOrder] = isReward;
    }

    public bool GetWaveRewardStatus(int levelIndex, int rewardOrder) =>
        IsReward(rewardOrder) && _waveRewardStatus.TryGetValue(levelIndex, out var rewards) && rewards[rewardOrder];

    static bool IsReward(int order) => order is >= 0 and < RewardsOfLevel;
}
