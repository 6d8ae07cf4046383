/*
 * Looks up fertilizers by type and hands out their icon, conditions, duration and growth factor.
 * Every getter goes through _EntryOf, which builds a dictionary from the list on first use and
 * keeps it. A type without a usable entry gets a neutral answer instead of an error.
 */
namespace Game;

/// <summary>What makes fields grow faster, for how long and at what price.</summary>
public sealed class QVStaticDataFarmFertilizer : QVStaticDataBase
{
    public sealed class QVFertilizerTypeInfo
    {
        public QVEntityTypeContainer FertilizerType { get; set; }
        public float FertilizingDurationInWorldTime { get; set; } = 120;
        public float GrowthSpeedMultiplier { get; set; } = 2;
        public QVUnlockCondition? UnlockCondition { get; set; }
        public QVPriceCondition? PriceCondition { get; set; }
    }

    Dictionary<QVEntityTypeContainer, QVFertilizerTypeInfo>? _allFertilizerInfoCache;

    public List<QVFertilizerTypeInfo?> _allFertilizerInfo { get; set; } = [];

    /// <summary>
    /// Null entries, durations of 0 or less and type 0 are left out here. The list must be filled
    /// before the first lookup, as later changes to it are not seen.
    /// </summary>
    QVFertilizerTypeInfo? _EntryOf(QVEntityTypeContainer pair) =>
        (_allFertilizerInfoCache ??= _allFertilizerInfo.Where(entry => entry?.FertilizingDurationInWorldTime > 0 && entry.FertilizerType.FertilizerType != 0)
            .By(KeyedBy.First, entry => entry.FertilizerType)).GetValueOrDefault(pair);

    public Engine.Sprite? IconOf(QVEntityTypeContainer pair) => _EntryOf(pair) is null ? null : Icons.Of(pair);
    public QVUnlockCondition? UnlockConditionOf(QVEntityTypeContainer pair) => _EntryOf(pair)?.UnlockCondition;
    public QVPriceCondition? PriceConditionOf(QVEntityTypeContainer pair) => _EntryOf(pair)?.PriceCondition;
    public float GetFertilizingDurationSecondsInWorldTime(QVEntityTypeContainer pair) => _EntryOf(pair)?.FertilizingDurationInWorldTime ?? 0;
    /// <summary>
    /// The fallback is 1, not 0, so multiplying by it leaves growth unchanged.
    /// </summary>
    public float GetGrowthSpeedMultiplier(QVEntityTypeContainer pair) => _EntryOf(pair)?.GrowthSpeedMultiplier ?? 1;
}
