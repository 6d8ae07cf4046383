/*
 * Answers questions about a staff role: hiring limits and prices, walking speed, and what each
 * upgrade level costs and brings. Lookups go through _InfoOf, which builds the dictionary by role
 * on first use. Prices, base speed and levels then come from the role's own data if it overrides
 * them, and otherwise from the global settings. Roles without an entry still get the global
 * values, but their hire counts are 0.
 */
using Engine;

namespace Game;

/// <summary>What the game's design says of hired staff: who can be hired when, for how much, and how they get better.</summary>
public sealed partial class QVStaticDataStaffInfo : QVStaticDataBase
{
    /// <summary>Energy for hiring. Each one already hired makes the next dearer, up to a limit.</summary>
    public sealed class QVStaticStafffPriceInfo
    {
        public int PermanentHiringEnergy_Base { get; set; } = 100;
        public int PermanentHiringEnergy_Step { get; set; } = 30;
        /// <summary>
        /// Caps the permanent price: with the defaults the seventh hire, six being there, costs
        /// 280, and the eighth 300 instead of 310.
        /// </summary>
        public int PermanentHiringEnergy_MaxPrice { get; set; } = 300;
        public int TemporaryHiringEnergy_Base { get; set; } = 20;
    }

    /// <summary>One level of a staff member. The first entry of a list is level 1, that of a new hire.</summary>
    public sealed class QVStaticStafffUpgradeInfoData
    {
        public QVPriceCondition? PriceConditon { get; set; }
        public QVUnlockCondition? UnlockCondition { get; set; }
        public float WorkSpeedMultiplier { get; set; } = 1;
        public float MoveSpeedMultiplier { get; set; } = 1;
    }

    public sealed class QVStaticStaffInfoData
    {
        public QVStaffType.QVKind StaffRole { get; set; }
        public int MaxHireCount { get; set; } = 10;
        public int MaxFreeTrialCount { get; set; }
        public QVUnlockCondition? UnlockCondition { get; set; }
        /// <summary>
        /// StaffBaseMoveSpeed counts only while this is true; otherwise the global speed holds,
        /// whatever is entered there.
        /// </summary>
        public bool OverrideStaffBaseMoveSpeed { get; set; }
        public float StaffBaseMoveSpeed { get; set; } = 1.5f;
        public bool OverridePriceInfo { get; set; }
        public QVStaticStafffPriceInfo? PriceInfo { get; set; }
        /// <summary>
        /// Needs no flag: a list with at least one level replaces the global list as a whole,
        /// levels are not mixed.
        /// </summary>
        public List<QVStaticStafffUpgradeInfoData>? OverrideUpgradeInfo { get; set; }
    }

    Dictionary<QVStaffType.QVKind, QVStaticStaffInfoData>? _staffCache;

    public List<QVStaticStafffUpgradeInfoData>? _staffUpgradeGlobal { get; set; }
    public QVStaticStafffPriceInfo? _staffPriceGlobal { get; set; } = new();
    /// <summary>Seconds of the store's clock that somebody hired for a time stays.</summary>
    public float _hiringDurationForTemporary { get; set; } = 21600;
    public float GlobalStaffBaseMoveSpeed { get; set; } = 1.5f;
    public List<QVStaticStaffInfoData?> _staffInfo { get; set; } = [];

    public float hiringDurationForTemporary => _hiringDurationForTemporary;
    /// <summary>The player's own, like those that count down over somebody's head.</summary>
    public int HiringMinutesForTemporary => (int)MathF.Round(Design.StoreOption.ConvertGameSecondsToRealSeconds(_hiringDurationForTemporary) / 60);

    /// <summary>
    /// Builds the dictionary once and then does nothing, so it may be called repeatedly, but
    /// entries added to _staffInfo afterwards are not found.
    /// </summary>
    public override void InitializeData() => _staffCache ??= _staffInfo.By(KeyedBy.FirstUntilEmpty, staff => staff.StaffRole);

    QVStaticStaffInfoData? _InfoOf(QVStaffType.QVKind role)
    {
        InitializeData();
        return _staffCache!.GetValueOrDefault(role);
    }

    public QVUnlockCondition? UnlockConditionOf(QVStaffType.QVKind role) => _InfoOf(role)?.UnlockCondition;
    public Sprite? IconOfStaff(QVStaffType.QVKind role) => Icons.Of(role);
    /// <summary>
    /// A role without an entry gets 0, while an entry that leaves the count out allows 10.
    /// </summary>
    public int GetStaffMaxHireCount(QVStaffType.QVKind role) => _InfoOf(role)?.MaxHireCount ?? 0;
    public int GetStaffMaxFreeHireCount(QVStaffType.QVKind role) => _InfoOf(role)?.MaxFreeTrialCount ?? 0;

    /// <summary>
    /// Both the flag and the price object are required; with only one of them the global prices
    /// apply.
    /// </summary>
    QVStaticStafffPriceInfo? _PricesOf(QVStaffType.QVKind role) => _InfoOf(role) is { OverridePriceInfo: true, PriceInfo: { } own } ? own : _staffPriceGlobal;

    /// <summary>
    /// The count is that of staff already hired, so 0 gives the base price. Without any prices the
    /// result is 0.
    /// </summary>
    public int PermanantHirePriceOf(QVStaffType.QVKind role, int currentStaffCount) => _PricesOf(role) is { } prices
        ? Math.Min(prices.PermanentHiringEnergy_Base + currentStaffCount * prices.PermanentHiringEnergy_Step, prices.PermanentHiringEnergy_MaxPrice) : 0;

    public int TemporaryHirePriceOf(QVStaffType.QVKind role, int currentStaffCount) => _PricesOf(role)?.TemporaryHiringEnergy_Base ?? 0;

    public float GetStaffBaseMoveSpeed(QVStaffType.QVKind role) => _InfoOf(role) is { OverrideStaffBaseMoveSpeed: true } own ? own.StaffBaseMoveSpeed : GlobalStaffBaseMoveSpeed;

    List<QVStaticStafffUpgradeInfoData>? _LevelsOf(QVStaffType.QVKind role) => _InfoOf(role)?.OverrideUpgradeInfo is { Count: > 0 } own ? own : _staffUpgradeGlobal;

    /// <summary>
    /// Levels count from 1 and the list from 0, so level 1 reads index 0. Level 0, negative levels
    /// and those past the end give null, which the speed getters turn into a multiplier of 1.
    /// </summary>
    QVStaticStafffUpgradeInfoData? _LevelOf(QVStaffType.QVKind role, int upgradeLevel) =>
        _LevelsOf(role) is { } levels && upgradeLevel >= 1 && upgradeLevel <= levels.Count ? levels[upgradeLevel - 1] : null;

    public int Upgrade_GetMaxLevel(QVStaffType.QVKind role) => _LevelsOf(role)?.Count ?? 0;
    public float Upgrade_GetWorkSpeedMultiplier(QVStaffType.QVKind role, int upgradeLevel) => _LevelOf(role, upgradeLevel)?.WorkSpeedMultiplier ?? 1;
    public float Upgrade_GetMoveSpeedMultiplier(QVStaffType.QVKind role, int upgradeLevel) => _LevelOf(role, upgradeLevel)?.MoveSpeedMultiplier ?? 1;
    /// <summary>
    /// Null can mean that the level does not exist or that it has no price; Upgrade_GetMaxLevel
    /// tells them apart.
    /// </summary>
    public QVPriceCondition? Upgrade_GetPriceFor(QVStaffType.QVKind role, int upgradeLevel) => _LevelOf(role, upgradeLevel)?.PriceConditon;

    /// <summary>Only an experiment that is off asks for a level.</summary>
    public int Upgrade_UnlockLevelOf(QVStaffType.QVKind role, int levelToUpgrade) =>
        GameState.ABTest_EnoughMoneyAndUseUnlock ? _LevelOf(role, levelToUpgrade)?.UnlockCondition?.UnlockBusinessLevel ?? 0 : 0;
}
