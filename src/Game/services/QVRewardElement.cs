namespace Game;

public static partial class QVRewardElement
{
    /// <summary>What a postcard pays for; the member's name is also the name of the place that offers it.</summary>
    public enum QVRewardADType
    {
        None = -1, MoneyPackInRV = 1, EnergyPackInRV = 2, SpeedUpDelivery = 3, FreeMoneyInBank = 4, FreeEnergyInBank = 5, HireStaffFromApp = 6,
        CollectTipBox = 7, FreeContainerBox = 8, HirePRStaff = 9, GetInvestment = 10, FillTrayInCookingMachine = 11, XPBoostForToday = 12,
        HireStaffFromBanner = 13, BuyFertilizer = 14, BuyFishingToolNet = 15, FarmProcessingBooster = 16, FarmProcessingFillQueue = 17,
        IncomeMultiplyFromSpecialLevel = 11001, IncomeMultiplyFromLevelClear = 11002, IncomeMultiplyFromSell = 11003,
    }
}
