namespace Game;

/// <summary>Sells three casts of the net, or gives one for a postcard, as often as the player wants.</summary>
public sealed class QVPfUIQueryBuyFishingNetPass : PurchaseDialog
{
    const int COUNT_BY_MONEY = 3, COUNT_BY_AD = 1;

    static readonly QVEntityTypeContainer _entityToBuy = QVFishingToolType.QVType.FishingNet_Normal;

    public QVLocalizeWithParam? _textRetainedCount;
    public QVPfUISimpleButton? _btnBuyByAD;

    Dictionary<QVEntityTypeContainer, int> _purchased = [];

    protected override int Count => COUNT_BY_MONEY;
    // It can be had as soon as there is a shop for it.
    protected override QVUnlockCondition? Unlock => null;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnBuyByAD?.OnButtonClicked = _ => Managers.Instance!.UtilWatchVideo(QVRewardElement.QVRewardADType.BuyFishingToolNet, () =>
        {
            Record(COUNT_BY_AD);
            _AfterPurchase();
        });
    }

    /// <summary>Answers whether the money was short, and how many of each were bought.</summary>
    public void ShowDialogBox(bool withEffect, Action<bool, Dictionary<QVEntityTypeContainer, int>>? onExit) =>
        Offer(_entityToBuy, withEffect, onExit is null ? null : (_, isMoneyShort, _) => onExit(isMoneyShort, _purchased));

    protected override void _UpdateUI()
    {
        base._UpdateUI();
        _ShowCount(_btnBuy, COUNT_BY_MONEY);
        _ShowCount(_btnBuyByAD, COUNT_BY_AD);
        _textRetainedCount?.SetParamString(Saves.GlobalItems.FishingNet_GetPurchasedCount(_entityToBuy));
    }

    protected override string KeyOfDescription(bool isUnlocked) => QVLocaleHandler.KeyOfEntityDescription(_entityToBuy);

    protected override void Record(int count)
    {
        Saves.GlobalItems.FishingNet_AddPurchasedCount(_entityToBuy, count, true);
        _purchased[_entityToBuy] = _purchased.GetValueOrDefault(_entityToBuy) + count;
    }

    protected override void _AfterPurchase()
    {
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(_pivot!.Rectangle!.Centre, true, true);
        _UpdateUI();
    }

    // Whoever was told keeps what he got.
    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        _purchased = [];
    }
}
