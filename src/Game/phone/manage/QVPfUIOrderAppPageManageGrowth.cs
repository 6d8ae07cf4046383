/*
 * Lists the sections of the store as cards and carries out the purchase when a card reports a
 * press. OnCreate builds the card list and gives each card the handler, so it must run before
 * OnEnable fills the list. A purchase is recorded in the city first and the cards are redrawn
 * afterwards, because they read their state from that record.
 */
using Engine;

namespace Game;

/// <summary>Sells the sections of the store, one after the other.</summary>
public sealed class QVPfUIOrderAppPageManageGrowth : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listViewGrowth;

    AppCardList<QVPfUIOrderAppPageManageGrowthItem, int>? _cards;

    protected override void OnCreate()
    {
        base.OnCreate();
        _cards = new(_listViewGrowth!, AppCardRows.Sections, (card, section) =>
        {
            card.OnButtonPurchaseSection = _OnButtonPurchaseSection;
            card.SetItemType(section);
        });
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _cards!.Show(Design.StoreSection.GetAllStoreSections());
    }

    protected override void _Redraw() => _cards!.Redraw();
    protected override void _OnHintsChanged() => _cards!.RefreshHints();

    void _OnButtonPurchaseSection(QVPfUIOrderAppPageManageGrowthItem card)
    {
        var (section, city) = (card.SectionLevel, CityRecord.GlobalData);
        // A section without an unlock condition gives null here, not false, and so counts as
        // unlocked.
        if (city.IsSectionOwned(section)
            || Design.StoreSection.UnlockConditionOf(section)?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) == false) return;
        var price = Design.StoreSection.PriceConditionOf(section);
        // Null passes this test too: a section without a price is handed over for nothing.
        if (price?.Util_IsAffordable(default, 1) == false)
        {
            _evt_AppEffect?.OnEvent_NotEnoughMoney();
            return;
        }
        city.SetCurrentStoreSectionLevel(section, true);
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(card.GetCenterPosition(), true, false);
        price?.Util_Consume(default, 1);
        // The report takes in money only; a price paid in another way adds no expense.
        if (price is { PurchaseMethod: QVPurchaseMethodType.QVType.ByMoney })
            Saves.DailyReport.AddExpenseForExpandSection(Saves.GlobalItems.CurrentCity, price.Price_Money, true);
        _evt_AppEvents?.OnApp_Manage_Growth_SectionAcquired(section);
        // The next one is for sale now.
        _cards!.Redraw();
        card.ShowOwned();
    }
}
