namespace Game;

/// <summary>Formulas for goods and equipment with levels.</summary>
public static partial class AfxNumberBalancing
{
    /// <summary>The n-th of a row of prices whose steps grow.</summary>
    public static float _CalculatePriceBySeries(float basePrice, float diff, float diff_increase, int n)
    {
        int before = Math.Max(n, 1) - 1;
        return basePrice + before * (diff + 0.5f * (before - 1) * diff_increase);
    }

    /// <summary>Each level adds a part of the first value, each merge a part of what there is by then.</summary>
    public static float _CalculateFinalValueOfEquipment(float originalValue, int equipmentLevel, float equipPercent, int mergeLevel, float mergePercent) =>
        originalValue <= 0 || equipmentLevel < 1 || mergeLevel < 1 ? 0
            : originalValue * (1 + (equipmentLevel - 1) * equipPercent) * MathF.Pow(1 + mergePercent, mergeLevel - 1);

    public static float StoreLevel_GetExpFromUsedMoney(float usedMoney) => usedMoney;
    public static float GetBonusMoneyBox(int virtualLevelIndex) => GetBonusGemLevelClear(virtualLevelIndex);

    // Small games and boosters that bring nothing yet.
    public static float CalculateEarningMoneyRate(bool includeBooster) => 0;
    public static float CalculateExtraBonusForMinigameBattle() => 0;
    public static float CalculateExtraBonusForMinigameCollector() => 0;

    public static int PriceOf(DescriptorElement.QVSpecialItemType type) => type switch
    {
        DescriptorElement.QVSpecialItemType.MoveVehicleByCrane or DescriptorElement.QVSpecialItemType.ShufflePassenger => 100,
        DescriptorElement.QVSpecialItemType.EmptyValetSpace => 150,
        _ => 0,
    };

    public static float PriceOf(DescriptorElement.QVCharacterType type) => 0;
    public static int UnlockLevelIndexOf(DescriptorElement.QVSpecialItemType type) => PriceOf(type) == 0 ? 0 : 10 * (int)type - 1001;
}
