/*
 * Looks up achievements, their steps and rewards by id, and the ids by achievement type. Both
 * dictionaries are filled together on the first question and then kept, so every lookup goes
 * through GetAllAchievements. An unknown id or step index gives 0 and no error.
 */
namespace Game;

/// <summary>What the player can achieve, each in steps with an energy reward.</summary>
public sealed class QVStaticDataAchievements : QVStaticDataBase
{
    /// <summary>The goal is a running total, not what is added since the step before.</summary>
    public sealed class QVAchievementInfoStepItem
    {
        public float TargetGoalValue { get; set; }
        public int RewardEnergy { get; set; }
    }

    public sealed class QVAchievementInfo
    {
        public int AchievementID { get; set; }
        public QVAchievementType.QVType AchievementType { get; set; }
        /// <summary>The menu of an achievement for selling one.</summary>
        public QVEntityTypeContainer TargetParameter { get; set; }
        public List<QVAchievementInfoStepItem?> AchievementStep { get; set; } = [];
    }

    Dictionary<int, QVAchievementInfo>? _achievementInfoCache;
    readonly Dictionary<QVAchievementType.QVType, List<int>> _achievementInfoCacheByType = [];

    public List<QVAchievementInfo?> _achievementInfos { get; set; } = [];

    /// <summary>By id, in the order of the file.</summary>
    public Dictionary<int, QVAchievementInfo> GetAllAchievements()
    {
        if (_achievementInfoCache is not null) return _achievementInfoCache;
        // Empty entries and the id 0 are skipped, and of two records with one id the first counts.
        _achievementInfoCache = _achievementInfos.By(KeyedBy.First, achievement => achievement.AchievementID);
        // Runs over the finished dictionary and not the raw list, so a repeated id stands only
        // once under its type.
        foreach (var (id, achievement) in _achievementInfoCache)
        {
            if (!_achievementInfoCacheByType.TryGetValue(achievement.AchievementType, out var ids)) _achievementInfoCacheByType[achievement.AchievementType] = ids = [];
            ids.Add(id);
        }
        return _achievementInfoCache;
    }

    public List<int>? GetAllAchievementIDsForType(QVAchievementType.QVType type)
    {
        // Called only to fill the index by type; without it a first question asked here would find
        // nothing and give null.
        GetAllAchievements();
        return _achievementInfoCacheByType.GetValueOrDefault(type);
    }

    /// <summary>
    /// An index outside the steps gives null, as does an empty entry in the list, and the callers
    /// turn that into 0. With 3 steps the valid indexes are 0 to 2.
    /// </summary>
    QVAchievementInfoStepItem? _StepOf(int id, int stepIndex) =>
        GetAllAchievements().GetValueOrDefault(id) is { } achievement && stepIndex >= 0 && stepIndex < achievement.AchievementStep.Count ? achievement.AchievementStep[stepIndex] : null;

    public QVAchievementType.QVType GetAchievementTypeOf(int id) => GetAllAchievements().GetValueOrDefault(id)?.AchievementType ?? 0;
    public int GetTotalAchievementStepCount(int id) => GetAllAchievements().GetValueOrDefault(id)?.AchievementStep.Count ?? 0;
    public int GetRewardEnergyCountOf(int id, int stepIndex) => _StepOf(id, stepIndex)?.RewardEnergy ?? 0;
    public float GetAchievementTargetValueOf(int id, int stepIndex) => _StepOf(id, stepIndex)?.TargetGoalValue ?? 0;
    public QVMenuType.QVType GetAchievementTargetMenuOf(int id) => GetAllAchievements().GetValueOrDefault(id)?.TargetParameter.MenuType ?? 0;
}
