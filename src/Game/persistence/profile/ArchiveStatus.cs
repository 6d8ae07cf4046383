/*
 * Turns experience into business levels and keeps counts of failures by level index. Experience is
 * spent as levels are bought, so the stored amount is what is left towards the next level, not a
 * lifetime sum. Both ways of changing the level save this record if asked and then pass the new
 * level to the achievements.
 */
namespace Game;

/// <summary>The business level and the experience gathered towards the next one.</summary>
public sealed partial class ArchiveStatus : FileArchiveBase
{
    const int Signature = 0x32DE32F3;
    /// <summary>
    /// Upper limit for experience read from a file; gains during play are not held to it.
    /// </summary>
    const float MostExperience = 1e9f;

    readonly Dictionary<int, int> _levelFailCount = [];
    int _currentBusinessLevel = 1;
    float _currentExpForBusinessLevel;

    public int TotalCheckoutCount { get; private set; }

    public int BusinessLevel_GetCurrentLevel() => _currentBusinessLevel;

    public void BusinessLevel_SetCurrentLevel(int level, bool updateArchive)
    {
        // Levels start at 1, so 0 or less becomes 1. The experience already gathered stays.
        _currentBusinessLevel = Math.Max(level, 1);
        SaveIf(updateArchive);
        ReportLevel(QVWorkedByType.ByPlayer);
    }

    public float BusinessLevel_GetCurrentExp() => _currentExpForBusinessLevel;

    /// <summary>True when the level rose, by one or by several.</summary>
    public bool BusinessLevel_AddAndTryToUpgrade(QVWorkedByType workedBy, float exp, bool upgradeArchive, out int businessLevel)
    {
        int levelBefore = _currentBusinessLevel;
        _currentExpForBusinessLevel += exp;
        // The cost is asked anew for each level. If level 2 cost 100 and level 3 cost 150, 260
        // experience at level 1 would give level 3 with 10 left. The loop ends only when a cost
        // exceeds what is left.
        while (AfxNumberBalancing.StoreLevel_GetExpToStoreUpgrade(_currentBusinessLevel + 1) is var needed && _currentExpForBusinessLevel >= needed)
        {
            _currentExpForBusinessLevel -= needed;
            _currentBusinessLevel++;
        }
        businessLevel = _currentBusinessLevel;
        SaveIf(upgradeArchive);
        if (businessLevel == levelBefore) return false;
        // Reported once after the loop, with the final level, even when several were gained.
        ReportLevel(workedBy);
        return true;
    }

    public int GetLevelFailCount(int virtualLevelIndex) => _levelFailCount.GetValueOrDefault(virtualLevelIndex);

    public int AddLevelFailCount(int virtualLevelIndex, bool updateArchive)
    {
        int count = _levelFailCount[virtualLevelIndex] = GetLevelFailCount(virtualLevelIndex) + 1;
        SaveIf(updateArchive);
        return count;
    }

    /// <summary>
    /// Passes the level itself as the value instead of adding it up, and has the achievements saved
    /// whatever the caller chose for this record.
    /// </summary>
    internal void ReportLevel(QVWorkedByType workedBy) => Saves.Achievements.TryToUpdateValue(
        workedBy, QVAchievementType.QVType.StoreLevel, fireEventOnComplete: true, _currentBusinessLevel, null, doValueAccumulate: false, updateArchive: true);

    protected override void _OnClear()
    {
        base._OnClear();
        _levelFailCount.Clear();
        (_currentBusinessLevel, _currentExpForBusinessLevel, TotalCheckoutCount) = (1, 0, 0);
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_levelFailCount);
        // Damaged numbers must not send the next level-up through millions of levels.
        _currentBusinessLevel = Math.Max(reader.ReadInt32(), 0);
        _currentExpForBusinessLevel = Math.Clamp(reader.ReadSingle(), 0, MostExperience);
        TotalCheckoutCount = reader.ReadInt32();
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_levelFailCount);
        writer.Write(_currentBusinessLevel);
        writer.Write(_currentExpForBusinessLevel);
        writer.Write(TotalCheckoutCount);
        writer.WriteReserved(5);
    }
}
