/*
 * Stores level progress as two numbers and two maps, and carries them to and from the file in one
 * fixed order. The rewards are kept as three flags in memory but take six places in the file.
 */
namespace Game;

/// <summary>The levels that are open, the last wave cleared in each and the rewards taken.</summary>
public sealed partial class ArchiveLevelClearStatus : FileArchiveBase
{
    const int Signature = 0x00BFCD01;
    /// <summary>
    /// Used both for the flags kept and for the spare ones behind them: 3 + 3 = 6 booleans for an
    /// entry.
    /// </summary>
    const int RewardsOfLevel = 3;

    readonly Dictionary<int, int> _clearedWave = [];
    readonly Dictionary<int, bool[]> _waveRewardStatus = [];
    int _unlockedLevelIndex;

    public int LastActiveRealLevelIndex { get; set; }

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
            // Elements are read from left to right, so flag 0 is the first in the file.
            bool[] rewards = [reader.ReadBoolean(), reader.ReadBoolean(), reader.ReadBoolean()];
            // Steps over the three spare flags; without this the next entry would begin in the
            // middle of this one.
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
            // Writes as many flags as the array holds. It must be exactly 3, or the entries behind
            // it shift for _OnLoad.
            foreach (bool reward in rewards) writer.Write(reward);
            // Three more rewards have their place in the file.
            for (int i = 0; i < RewardsOfLevel; i++) writer.Write(false);
        });
        writer.WriteReserved(5);
    }
}
