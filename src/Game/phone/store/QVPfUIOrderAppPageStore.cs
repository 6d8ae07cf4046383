/*
 * Ties the lists of goods to the cart. OnCreate gives each list a callback for adding goods and
 * sets the callbacks of the cart, so a tap on a card ends in AddCartItem and a purchase in
 * _OnEventInventoryOrdered. While enabled, the page lends its cart to the cards through
 * GameState.TempOrderAppCartRef. The hand at the buy button and the tab to show both follow
 * AppGoal.GoodsToOrder.
 */
namespace Game;

/// <summary>The shop: lists of goods and the cart.</summary>
public sealed class QVPfUIOrderAppPageStore : QVPfUIOrderAppPageBase
{
    public QVPfUIOrderAppCart? _cart;

    readonly PointingHand _handClickForCart = new();

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var page in _tabPages)
            if (page is QVPfUIOrderAppPageStoreInventoryItemBase list) list.OnClickAddToCart = _OnButtonClickAddToCart;
        // Both hints depend on whether the wanted goods lie in the cart, so each change of the
        // cart has to work them out again.
        _cart!.OnCartChanged = _ =>
        {
            _PointAtTab();
            _PointAtBuy();
        };
        _cart.OnEventInventoryPurchased = _OnEventInventoryOrdered;
        _cart.OnEventInventoryPurchasedComplete = _ => _evt_AppEvents?.OnApp_Closed();
        _cart.OnEventNotEnoughMoney = () => _evt_AppEffect?.OnEvent_NotEnoughMoney();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        GameState.TempOrderAppCartRef = _cart;
        _PointAtBuy();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        GameState.TempOrderAppCartRef = null;
        _handClickForCart.PointAt(null);
    }

    protected override void _OnHintsChanged() => _PointAtBuy();

    void _PointAtBuy() => _handClickForCart.PointAt(_cart!.HasItemInCart(AppGoal.GoodsToOrder) ? _cart._btnBuy!.GetCenterPoint() : null);

    void _OnButtonClickAddToCart(QVEntityTypeContainer type)
    {
        if (_IsOrderingItemExceedMaximumCount(type))
            Managers.Instance!.UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.MessageReachMaxCount, 1);
        else _cart!.AddCartItem(type);
    }

    /// <summary>
    /// A limit of zero or less means none. Otherwise past orders and the cart count together: with
    /// a limit of 3, two ordered and one in the cart make 3 &gt;= 3, and the next is refused.
    /// </summary>
    bool _IsOrderingItemExceedMaximumCount(QVEntityTypeContainer type) =>
        Design.EntityWrapper.MaximumCountInCity(type) is > 0 and var most
            && CityRecord.Order.LogOrderCount_Get(type) + _cart!.GetTotalCountInCart(type) >= most;

    void _OnEventInventoryOrdered(QVPfUIOrderAppCart cart, float totalPrice)
    {
        // Each line of the cart is reported by itself, but the expense is booked once, for the
        // whole sum.
        foreach (var line in cart.GetAllCartItems()) _evt_AppEvents?.OnApp_Store_InventoryOrdered(line.InventoryItemType, line.ItemCount);
        Saves.DailyReport.AddExpenseForIngredients(Saves.GlobalItems.CurrentCity, totalPrice, true);
        Messages.MoneyEarningEffect.Send(-totalPrice);
    }

    protected override QVTabMenuItemType _TutorialArrow_GetTabToShow()
    {
        var goods = AppGoal.GoodsToOrder;
        return _cart!.HasItemInCart(goods) ? QVTabMenuItemType.None
            : goods.FarmSourceType != 0 ? QVTabMenuItemType.Play_Store_FarmSource
            : QVInteractableType.IsSellableFurnitureInOrderApp(goods.InteractableType) ? QVTabMenuItemType.Play_Store_Furniture
            : QVInteractableType.IsTypeDecorator(goods.InteractableType) ? QVTabMenuItemType.Play_Store_Decorator
            : QVTabMenuItemType.None;
    }
}
