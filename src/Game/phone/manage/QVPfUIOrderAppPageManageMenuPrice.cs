/*
 * Lists the acquired dishes and answers when a card confirms a price. The card saves and pays in
 * TryToSetPrice; the page then plays the effects, raises the event and brings the card up to date.
 * OnCreate builds the card list that OnEnable fills, so their order matters.
 */
using Engine;

namespace Game;

/// <summary>Lets the player set what his dishes cost.</summary>
public sealed class QVPfUIOrderAppPageManageMenuPrice : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listViewRecipe;

    AppCardList<QVPfUIOrderAppPageManageMenuPriceItem, QVMenuType.QVType>? _cards;

    protected override void OnCreate()
    {
        base.OnCreate();
        _cards = new(_listViewRecipe!, AppCardRows.Prices, (card, menu) =>
        {
            card.OnButtonConfirmMenuPrice = _OnButtonConfirm;
            card.SetItemType(menu);
        }, QVPfUIOrderAppPageManageMenuPriceItem.IsGoal);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RefreshMenuPriceList();
    }

    // No other goal points at a price.
    protected override void _OnHintsChanged()
    {
        if (AppGoal.Is(QVTaskType.QVType.Task_SetPriceOfMenuInApp)) _cards!.RefreshHints();
    }

    /// <summary>A licence for a dish that the game does not know has no price to set.</summary>
    public void RefreshMenuPriceList() =>
        _cards!.Show(Saves.Util_GetAllAcquiredMenus().Where(static menu => Design.MenuInfo.MenuInfoOf(menu) is not null));

    void _OnButtonConfirm(QVPfUIOrderAppPageManageMenuPriceItem card)
    {
        if (card.CurrentPrice <= 0) return;
        // As the price is above 0 here, false can only mean too little energy. Nothing has been
        // saved then, and the card keeps the chosen price.
        if (!card.TryToSetPrice(out int energy))
        {
            _evt_AppEffect?.OnEvent_NotEnoughEnergy();
            return;
        }
        if (energy > 0) _evt_AppEffect?.OnEffect_EnergyEarned(-energy);
        _evt_AppEvents?.OnApp_Manage_MenuPrice_MenuPriceSet(card.MenuType, card.CurrentPrice);
        // Asks for the energy again now that the payment is recorded; the reset after it makes
        // this price the one that later changes are compared with.
        card.RefreshUI();
        card.ResetForConfirmButton();
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(card.GetCenterPosition(), true, false);
    }
}
