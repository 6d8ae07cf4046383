namespace Game;

/// <summary>The fixed formulas of the game's balance: experience, tips, delivery, change and zones.</summary>
public static partial class AfxNumberBalancing
{
    /// <summary>What has to be gathered within the level before to reach this one.</summary>
    public static float StoreLevel_GetExpToStoreUpgrade(int levelToUpgrade) => levelToUpgrade < 2 ? 0
        : 100 * (levelToUpgrade - 2) + levelToUpgrade switch { 2 or 3 => 300, 4 => 400, 5 => 500, _ => 600 };

    public static float StoreLevel_GetExpFromCheckoutCount(int checkoutCount) => 100 * checkoutCount;

    static float _CalculateTip(float totalPrice, float minPercentage, float maxPercentage) =>
        totalPrice <= 0 ? 0 : AfxGlobal.RoundMoney((minPercentage + (maxPercentage - minPercentage) * RandomGenerator.Instance.value) * totalPrice);

    public static float GetTipOnTable(float totalPrice) => MathF.Max(_CalculateTip(totalPrice, 0.2f, 0.2f), 1);
    public static float GetTipOnCashierDeak(float totalPrice) => GetTipOnTable(totalPrice) * 0.5f;

    /// <summary>Things that travel together arrive sooner than one after another.</summary>
    public static float CalculateDeliveryDuration<T>(float totalDeliveryTime, IReadOnlyCollection<T>? orderItems) =>
        orderItems is null || orderItems.Count < 2 ? totalDeliveryTime : totalDeliveryTime * (MathF.Min(orderItems.Count / 30f, 1) * -0.49999997f + 0.9f);

    /// <summary>The most change that the till lets pass.</summary>
    public static float AllowableMaxChangeInCashPayment(float totalPrice, float submittedCash) =>
        AfxGlobal.RoundMoney(MathF.Min(totalPrice + totalPrice * 0.3f, 30) + (submittedCash - totalPrice));

    static QVStaticDataUnlockZone _Levels => Design.UnlockZone;

    // The count is that of the zones of this kind which the player has already; the first farm zone is a gift.
    public static int FarmZone_UnlockLevelWith(int count) => _Levels.FarmZoneBaseLevel + _Levels.FarmZoneLevelGap * Math.Max(count - 1, 0);
    public static int FishingZone_UnlockLevelWith(int count) => _Levels.FishingZoneBaseLevel + _Levels.FishingZoneLevelGap * Math.Max(count, 0);
    public static int TableZone_UnlockLevelWith(int count) => _Levels.TableZoneBaseLevel + _Levels.TableZoneLevelGap * Math.Max(count, 0);
    public static float FarmZone_PriceWith(int count) => 100 * Math.Max(count, 1);
    public static float FishingZone_PriceWith(int count) => 200 + 150 * Math.Max(count, 0);
    public static float TableZone_PriceWith(int count) => FishingZone_PriceWith(count);

    /// <summary>Only an experiment that is off asks for a level.</summary>
    public static int UnlockLevelToBuyNewSlotInProcessingUnit(int targetSlotCountToPurchase) =>
        GameState.ABTest_EnoughMoneyAndUseUnlock && targetSlotCountToPurchase > 3 ? 3 * targetSlotCountToPurchase - 7 : 1;

    // What follows belongs to the levels that the game is framed in.
    public static float GetBonusLevelClear(int virtualLevelIndex) => 10;
    public static float GetBonusMultiplierForDifficulty(DescriptorElement.QVLevelDifficulty difficulty) => DescriptorElement.IsLevelDifficult(difficulty) ? 3 : 1;
    public static float GetBonusGemLevelClear(int virtualLevelIndex) => 2 + Math.Max(virtualLevelIndex, 0) / 10;
}
