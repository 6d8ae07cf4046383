/*
 * Lists the recipes and carries out the purchase when a card asks for it. OnCreate builds the card
 * list with the purchase handler and a test for the recipe that the current goal wants; OnEnable
 * groups, sorts and shows the recipes. The groups are computed from the saves each time and not
 * stored, so a licence must be saved before they are asked for again.
 */
using Engine;
using Menu = Game.QVMenuType.QVType;

namespace Game;

/// <summary>Sells the recipes.</summary>
public sealed class QVPfUIOrderAppPageManageMenuLicense : QVPfUIOrderAppPageBase
{
    /// <summary>
    /// The order of these values is the order on the page, because the list is sorted by them.
    /// </summary>
    enum Group { Free, ForSale, Acquired, Locked }

    public RecyclingList? _listViewMenu;

    AppCardList<QVPfUIOrderAppPageManageMenuLicenseItem, Menu>? _cards;

    protected override void OnCreate()
    {
        base.OnCreate();
        _cards = new(_listViewMenu!, AppCardRows.Recipes, (card, menu) =>
        {
            card.OnButtonAcquireMenuLicense = _OnButtonAcquireMenuLicense;
            card.SetItemType(menu);
        }, static menu => AppGoal.Is(QVTaskType.QVType.Task_AcquireLicence, menu));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _RefreshListView();
    }

    protected override void _Redraw() => _cards!.Redraw();
    protected override void _OnHintsChanged() => _cards!.RefreshHints();

    /// <summary>
    /// Recipes without design data are dropped here, which is why the code below can use MenuInfoOf
    /// without a null check.
    /// </summary>
    static IEnumerable<Menu> _GetAllMenuTypes() =>
        QVMenuType.GetAllMenuTypes().Where(static menu => Design.MenuInfo.MenuInfoOf(menu) is not null);

    static Group _GroupOf(Menu menu)
    {
        var recipe = Design.MenuInfo.MenuInfoOf(menu)!;
        // The tests run from top to bottom, so a level not yet reached wins over a licence already
        // held. A missing condition does not lock, and a missing price gives null, which differs
        // from false and so means Free.
        return recipe.UnlockCondition?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) == false ? Group.Locked
            : Saves.MenuPrice.IsMenuAcquired(menu) ? Group.Acquired
            : recipe.AcquiringPrice?.Util_IsFreeOrNoPrice() != false ? Group.Free : Group.ForSale;
    }

    // Objects, not pairs of values: for those the runtime would compile the whole query while the game loads.
    void _RefreshListView() => _cards!.Show(_GetAllMenuTypes().Select(static menu => new { Menu = menu, Group = _GroupOf(menu) })
        .OrderBy(static one => one.Group)
        .ThenBy(static one => one.Group == Group.Locked ? Design.MenuInfo.MenuInfoOf(one.Menu)!.UnlockCondition!.UnlockBusinessLevel : 0)
        .ThenBy(static one => one.Menu)
        .Select(static one => one.Menu));

    void _OnButtonAcquireMenuLicense(QVPfUIOrderAppPageManageMenuLicenseItem card)
    {
        var menu = card.MenuType;
        // A further press on an acquired recipe ends here, before a price is taken.
        if (Saves.MenuPrice.IsMenuAcquired(menu)) return;
        var price = Design.MenuInfo.MenuInfoOf(menu)!.AcquiringPrice;
        if (price?.Util_IsAffordable(menu, 1) == false)
        {
            Managers.Instance!.UtilShowInformMessage_NotEnoughMoney();
            return;
        }
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(card.GetCenterPosition(), true, false);
        // Has to come before the groups are checked below, or this recipe would still count as for
        // sale.
        Saves.MenuPrice.AcquireMenu(menu, true);
        // Its card stays where it is, unless there is nothing left to get.
        if (_GetAllMenuTypes().Any(static other => _GroupOf(other) is Group.ForSale or Group.Locked)) card.ShowAcquired();
        else _RefreshListView();
        price?.Util_Consume(menu, 1);
        if (price is { PurchaseMethod: QVPurchaseMethodType.QVType.ByMoney })
            Saves.DailyReport.AddExpenseForExpandSection(Saves.GlobalItems.CurrentCity, price.Price_Money, true);
        _evt_AppEvents?.OnApp_Manage_MenuLicense_MenuLicenseAcquired(menu);
    }
}
