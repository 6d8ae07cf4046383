namespace Game;

/// <summary>Sells three fertilisers, or gives one for a postcard.</summary>
public sealed class QVPfUIQueryBuyFertilzier : PurchaseDialog
{
    const int countInBulkByBuy = 3, countInBulkByAD = 1;

    public QVPfUISimpleButton? _btnBuyByAD;

    protected override int Count => countInBulkByBuy;
    protected override QVPriceCondition? Price => Design.FarmFertilizer.PriceConditionOf(ToBuy);
    protected override QVUnlockCondition? Unlock => Design.FarmFertilizer.UnlockConditionOf(ToBuy);

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnBuyByAD?.OnButtonClicked = _ => Managers.Instance!.UtilWatchVideo(QVRewardElement.QVRewardADType.BuyFertilizer, _OnWatched);
    }

    /// <summary>Answers whether it was bought, whether the money was short, and what it is about.</summary>
    public void ShowDialogBox(QVFertilizerType.QVType fertilizerToBuy, bool withEffect, Action<bool, bool, QVFertilizerType.QVType>? onExit) =>
        Offer(fertilizerToBuy, withEffect, onExit is null ? null : (isBought, isMoneyShort, _) => onExit(isBought, isMoneyShort, fertilizerToBuy));

    protected override void _UpdateUI()
    {
        base._UpdateUI();
        _ShowCount(_btnBuy, countInBulkByBuy);
        _ShowCount(_btnBuyByAD, countInBulkByAD);
    }

    // The dialog may have been closed meanwhile.
    void _OnWatched()
    {
        if (!ToBuy.HasValue()) return;
        Record(countInBulkByAD);
        _AfterPurchase();
    }

    protected override string KeyOfDescription(bool isUnlocked) => QVLocaleHandler.KeyOfEntityDescription(ToBuy);
    protected override void Record(int count) => Wallet.AddFertilizer(ToBuy.FertilizerType, count, true);
}
