/*
 * Turns a press on a gift card into a reward. The card and its video button both lead to
 * _ProcessRewardADItem, which asks Managers to show the video and waits for its callback. _Give
 * then changes the wallet, shows a message and has the phone float the amount.
 */
using static Game.QVRewardElement;

namespace Game;

/// <summary>Tops up money and energy for postcards.</summary>
public sealed class QVPfUIOrderAppPageBankBank : QVPfUIOrderAppPageBase
{
    public QVPfUIWindowShop? _shop;
    public QVPfUIStoreADItemButton? _btnADItemFreeCash, _btnADItemFreeEnergy;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnADItemFreeCash!.OnButtonClicked = _btnADItemFreeEnergy!.OnButtonClicked = button => _ProcessRewardADItem(button.RewardType);
        // A row knows only its shop item, so that is translated into a reward here; whatever is
        // not the money pack counts as energy.
        _shop!.OnShopItemButtonCliced = row =>
            _ProcessRewardADItem(row._shopItemType == QVShopItemType.QVType.MoneyPackRV ? QVRewardADType.FreeMoneyInBank
                : QVRewardADType.FreeEnergyInBank);
    }

    void _EnableButtons(bool enabled)
    {
        _btnADItemFreeCash!.SetEnabled(enabled);
        _btnADItemFreeEnergy!.SetEnabled(enabled);
    }

    void _ProcessRewardADItem(QVRewardADType rewardType)
    {
        _EnableButtons(false);
        Managers.Instance!.ShowRewardADWrapper(rewardType, null, (success, complete, type, _) =>
        {
            // Comes before the check, so that the buttons return after a failed or broken-off
            // video too.
            _EnableButtons(true);
            if (success && complete) _Give(type);
        });
    }

    void _Give(QVRewardADType rewardType)
    {
        if (rewardType == QVRewardADType.FreeMoneyInBank)
        {
            Managers.Instance!.UtilShowInformMessage_CollectingMoneyEnergy(Define.RV_FreeCashInBank, 0);
            // The wallet's own effect is off; the phone floats the amount through _evt_AppEffect
            // instead.
            Wallet.ChangeMoney(Define.RV_FreeCashInBank, withEffect: false);
            _evt_AppEffect?.OnEffect_MoneyEarned(Define.RV_FreeCashInBank);
        }
        else
        {
            Managers.Instance!.UtilShowInformMessage_CollectingMoneyEnergy(0, Define.RV_FreeEnergyInBank);
            Wallet.ChangeEnergy(Define.RV_FreeEnergyInBank, withEffect: false);
            _evt_AppEffect?.OnEffect_EnergyEarned(Define.RV_FreeEnergyInBank);
        }
    }
}
