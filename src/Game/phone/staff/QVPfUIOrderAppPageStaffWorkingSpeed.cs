/*
 * Lists the kinds of work as cards and sells the next level of each. The cards only show and
 * report; the rules of buying are in _OnButtonUpgrade, which checks the highest level and the
 * money before it changes anything. After that the level is saved, the price paid, the staff told
 * and the card drawn again.
 */
using Engine;
using Speed = Game.DescriptorElement.QVWorkSpeedType;

namespace Game;

/// <summary>Makes all of the staff faster at one kind of work.</summary>
public sealed class QVPfUIOrderAppPageStaffWorkingSpeed : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listScrollView;

    AppCardList<QVPfUIManagingAppWorkSpeedItem, Speed>? _cards;

    protected override void OnCreate()
    {
        base.OnCreate();
        _cards = new(_listScrollView!, AppCardRows.Speeds, (card, type) =>
        {
            card.OnButtonUpgade = _OnButtonUpgrade;
            card.SetItemType(type);
        });
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _cards!.Show(DescriptorElement.GetAllWorkSpeedTypes());
    }

    protected override void _Redraw() => _cards!.Redraw();

    void _OnButtonUpgrade(QVPfUIManagingAppWorkSpeedItem card)
    {
        var (type, design) = (card.WorkSpeedType, Design.WorkingSpeed);
        // Read from the save at the press, not from the card, so two quick presses buy two levels
        // in turn.
        int next = Saves.WorkSpeed.GetWorkSpeedLevel(type) + 1;
        float price = design.PriceForUpgrade(type, next);
        if (next > design.GetMaxUpgradeLevelOf(type))
        {
            Managers.Instance!.UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.TextReachedMaxLevel, 1);
            return;
        }
        // A little must be left.
        if (price >= Wallet.Money)
        {
            // With 50 in the wallet a price of 50 ends here, and one of 49 goes through.
            Managers.Instance!.UtilShowInformMessage_NotEnoughMoney();
            return;
        }
        // Must come before the card is refreshed, since RefreshUI reads the level back from the
        // save.
        Saves.WorkSpeed.SetWorkSpeedLevel(type, next, true);
        Wallet.ChangeMoney(-price);
        Hub.Staff.NotifyWorkSpeedUpgraded();
        card.RefreshUI();
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(card.GetCenterPosition(), true, false);
    }
}
