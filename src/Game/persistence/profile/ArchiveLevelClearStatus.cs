namespace Game;

/// <summary>The levels that are open, the last wave cleared in each and the rewards taken.</summary>
public sealed class ArchiveLevelClearStatus : FileArchiveBase
{
    const int Signature = 0x00BFCD01;
    const int RewardsOfLevel = 3;

    readonly Dictionary<int, int> _clearedWave = [];
    readonly Dictionary<int, bool[]> _waveRewardStatus = [];
    int _unlockedLevelIndex;

    public int LastActiveRealLevelIndex { get; set; }

    public void UnlockLevel(int levelIndex) => _unlockedLevelIndex = Math.Max(_unlockedLevelIndex, levelIndex);
    public bool IsLevelUnlocked(int levelIndex) => levelIndex <= _unlockedLevelIndex;
    public int GetUnlockedLevelCount() => _unlockedLevelIndex + 1;
    public int GetLastClearedRealLevelIndex() => Math.Max(_unlockedLevelIndex, 0) - 1;

    public void SetWaveCleared(int levelIndex, int waveIndex) => _clearedWave[levelIndex] = Math.Max(_clearedWave.GetValueOrDefault(levelIndex, waveIndex), waveIndex);
    public int GetClearedWaveIndex(int levelIndex) => _clearedWave.GetValueOrDefault(levelIndex, -1);

    public void SetWaveRewardStatus(int levelIndex, int rewardOrder, bool isReward)
    {
        if (!_waveRewardStatus.TryGetValue(levelIndex, out var rewards)) _waveRewardStatus[levelIndex] = rewards = new bool[RewardsOfLevel];
        if (IsReward(rewardOrder)) rewards[rewardOrder] = isReward;
    }

    public bool GetWaveRewardStatus(int levelIndex, int rewardOrder) =>
        IsReward(rewardOrder) && _waveRewardStatus.TryGetValue(levelIndex, out var rewards) && rewards[rewardOrder];

    static bool IsReward(int order) => order is >= 0 and < RewardsOfLevel;

    protected override void _OnClear()
    {
        base._OnClear();
        (_unlockedLevelIndex, LastActiveRealLevelIndex) = (0, 0);
        _clearedWave.Clear();
        _waveRewardStatus.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        (_unlockedLevelIndex, LastActiveRealLevelIndex) = (reader.ReadInt32(), reader.ReadInt32());
        reader.ReadMap(_clearedWave);
        reader.ReadMap(_waveRewardStatus, static reader =>
        {
            bool[] rewards = [reader.ReadBoolean(), reader.ReadBoolean(), reader.ReadBoolean()];
            for (int i = 0; i < RewardsOfLevel; i++) reader.ReadBoolean();
            return rewards;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.Write(_unlockedLevelIndex);
        writer.Write(LastActiveRealLevelIndex);
        writer.WriteMap(_clearedWave);
        writer.WriteMap(_waveRewardStatus, static (writer, rewards) =>
        {
            foreach (bool reward in rewards) writer.Write(reward);
            // Three more rewards have their place in the file.
            for (int i = 0; i < RewardsOfLevel; i++) writer.Write(false);
        });
        writer.WriteReserved(5);
    }
}
