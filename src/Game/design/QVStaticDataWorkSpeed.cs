/*
 * Answers what a level of a kind of work costs, how much it speeds the work and which level is the
 * highest. InitializeData builds the lookups once, and the level queries call it themselves, so
 * they need no set-up before. A level is sought among the kind's own levels first and then in the
 * global table. Changes to a list don't reach a lookup already built from it.
 */
using static Game.DescriptorElement;

namespace Game;

/// <summary>How much faster the store's work gets with each bought level.</summary>
public sealed class QVStaticDataWorkSpeed : QVStaticDataBase
{
    public sealed class QVStaticWorkSpeedUpgradeInfoData
    {
        public int UpgradeLevel { get; set; } = 1;
        public float PriceForUpgrade { get; set; } = 100;
        public float WorkSpeedMultiplier { get; set; } = 1;
    }

    public sealed class QVStaticWorkSpeedData
    {
        Dictionary<int, QVStaticWorkSpeedUpgradeInfoData>? _workSpeedUpgradeInfoCache;

        public QVWorkSpeedType WorkSpeedType { get; set; }
        public List<QVStaticWorkSpeedUpgradeInfoData?> WorkSpeedUpgradeInfoArray { get; set; } = [];

        internal Dictionary<int, QVStaticWorkSpeedUpgradeInfoData> Levels =>
            _workSpeedUpgradeInfoCache ??= WorkSpeedUpgradeInfoArray.By(KeyedBy.FirstUntilEmpty, level => level.UpgradeLevel);
    }

    Dictionary<QVWorkSpeedType, QVStaticWorkSpeedData>? _workSpeedInfoCache;
    Dictionary<int, QVStaticWorkSpeedUpgradeInfoData> _globalWorkSpeedInfoCache = [];

    /// <summary>For every kind of work and level that has no entry of its own. Read only when there are such kinds at all.</summary>
    public List<QVStaticWorkSpeedUpgradeInfoData?> _globalWorkSpeedUpgradeInfoArray { get; set; } = [];
    public List<QVStaticWorkSpeedData?> _workSpeedInfoArray { get; set; } = [];

    public override void InitializeData()
    {
        if (_workSpeedInfoCache is not null) return;
        _workSpeedInfoCache = _workSpeedInfoArray.By(KeyedBy.FirstUntilEmpty, work => work.WorkSpeedType);
        // With no kinds listed, or a null among them, the global table stays empty, and a level
        // without an entry of its own gets multiplier 1 and price 0.
        if (_workSpeedInfoArray.Count > 0 && !_workSpeedInfoArray.Contains(null))
            _globalWorkSpeedInfoCache = _globalWorkSpeedUpgradeInfoArray.By(KeyedBy.FirstUntilEmpty, level => level.UpgradeLevel);
    }

    public Engine.Sprite? IconOfWorkSpeed(QVWorkSpeedType type) => Icons.Of(type);

    QVStaticWorkSpeedUpgradeInfoData? _LevelOf(QVWorkSpeedType type, int upgradeLevel)
    {
        InitializeData();
        // The fallback works level by level: a kind with own levels 1 to 3 takes level 4 from the
        // global table, if it is there.
        return _workSpeedInfoCache!.GetValueOrDefault(type)?.Levels.GetValueOrDefault(upgradeLevel) ?? _globalWorkSpeedInfoCache.GetValueOrDefault(upgradeLevel);
    }

    public float GetWorkSpeedMultiplier(QVWorkSpeedType type, int upgradeLevel) => _LevelOf(type, upgradeLevel)?.WorkSpeedMultiplier ?? 1;
    public float PriceForUpgrade(QVWorkSpeedType type, int upgradeLevel) => _LevelOf(type, upgradeLevel)?.PriceForUpgrade ?? 0;

    /// <summary>A kind with levels of its own counts them only when they begin with the first.</summary>
    public int GetMaxUpgradeLevelOf(QVWorkSpeedType type)
    {
        InitializeData();
        var own = _workSpeedInfoCache!.GetValueOrDefault(type)?.Levels;
        var levels = own?.ContainsKey(1) == true ? own : _globalWorkSpeedInfoCache;
        // The highest key counts, not the number of entries: levels 1, 2 and 5 give 5. The check
        // for an empty table comes first because Max throws on an empty sequence.
        return levels.Count == 0 ? 1 : Math.Max(levels.Keys.Max(), 1);
    }
}
