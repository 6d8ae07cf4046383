/*
 * Shows the goods of one tab as a sorted list of cards, with a filter where the tab has any.
 * _tabpageType picks both the goods and the filters; _RefreshListView joins that with
 * _currentFilterType and passes the result to _cards, on enabling and after a choice of filter.
 * The filter box comes from the pool, and _orderAppFilter holds it until _ForgetFilter, given to
 * the box as a callback, clears the field.
 */
using Engine;
using Filter = Game.QVOrderAppFilterType.QVType;

namespace Game;

/// <summary>One list of goods of the shop.</summary>
public sealed class QVPfUIOrderAppPageStoreInventoryItemBase : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listViewInventory;
    public QVPfUISimpleButton? _btnFilter;

    AppCardList<QVPfUIOrderAppStoreInventoryItem, QVEntityTypeContainer>? _cards;
    Filter _currentFilterType = Filter.All;
    QVPfUIOrderAppFilter? _orderAppFilter;

    public Action<QVEntityTypeContainer>? OnClickAddToCart { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnFilter!.OnButtonClicked = _ => _OnButtonFilter();
        _btnFilter.Object.SetActive(_GetAllFilters().Count > 0);
        // OnClickAddToCart is read only when a card is filled, so the shop may set it after this
        // method, but must do so before the first card is filled.
        _cards = new(_listViewInventory!, AppCardRows.Goods, (card, type) =>
        {
            card.OnButtonAddToCartClicked = OnClickAddToCart;
            card.SetItemType(type);
        }, static type => type == AppGoal.GoodsToOrder);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _RefreshListView();
    }

    protected override void _Redraw() => _cards!.Redraw();
    protected override void _OnHintsChanged() => _cards!.RefreshHints();

    /// <summary>What can be bought comes first, what is locked last, by its level.</summary>
    void _RefreshListView()
    {
        _btnFilter!.MainTitle = QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.KeyOfOrderAppFilter(_currentFilterType));
        // Offers sort by their enum values, 0 for ForSale up to 2 for Locked. Only locked goods
        // have a level as second key, so level 3 stands before level 5; the others tie at 0 and go
        // by type.
        _cards!.Show(_GetAllTypes().Where(type => QVOrderAppFilterType.IsFilteredIn(type, _currentFilterType))
            // Objects, not pairs of values: for those the runtime would compile the whole query while the game loads.
            .Select(static type => new { Type = type, Offer = QVPfUIOrderAppStoreInventoryItem.OfferOf(type) })
            .OrderBy(static goods => goods.Offer)
            .ThenBy(static goods => goods.Offer == QVPfUIOrderAppStoreInventoryItem.Offer.Locked
                ? Design.EntityWrapper.UnlockLevelOf(goods.Type) : 0)
            .ThenBy(static goods => goods.Type)
            .Select(static goods => goods.Type));
    }

    IEnumerable<QVEntityTypeContainer> _GetAllTypes() => _tabpageType switch
    {
        QVTabMenuItemType.Play_Store_FarmSource => QVFarmSourceType.GetAllTypes().Select(static type => (QVEntityTypeContainer)type),
        QVTabMenuItemType.Play_Store_Furniture =>
            QVInteractableType.Furniture_GetAllTypes().Select(static type => (QVEntityTypeContainer)type),
        _ => QVInteractableType.Decorator_GetAllTypes().Select(static type => (QVEntityTypeContainer)type),
    };

    /// <summary>
    /// Five filters at most, as many as Screens.OrderAppFilter builds rows for. An empty list also
    /// hides the filter button in OnCreate.
    /// </summary>
    List<Filter> _GetAllFilters() => _tabpageType switch
    {
        QVTabMenuItemType.Play_Store_FarmSource => [Filter.All, Filter.FarmSource_Crop, Filter.FarmSource_Fruit, Filter.FarmSource_Animal],
        QVTabMenuItemType.Play_Store_Furniture =>
            [Filter.All, Filter.Furniture_CustomerTable, Filter.Furniture_FarmFacility, Filter.Furniture_ProcessingUnits,
                Filter.Furniture_KitchenFacility],
        _ => [],
    };

    void _OnButtonFilter()
    {
        // A second click on the button closes the open box instead of taking another from the
        // pool.
        if (_orderAppFilter is not null)
        {
            _CloseFilter();
            return;
        }
        _orderAppFilter = Pool.PopupObject<QVPfUIOrderAppFilter>(QVObjectPoolItemType.QVPfUIOrderAppFilter, null);
        // If the pool gave nothing the field stays null, and the next click tries again.
        if (_orderAppFilter is not { } filter) return;
        filter.OnButtonOrderAppFilterItemClicked = _OnButtonFilterItemClicked;
        filter.ShowDialogBox(_btnFilter!.GetCenterPosition(), _GetAllFilters(), _ForgetFilter);
        filter.UpdateCheck(_currentFilterType);
    }

    void _OnButtonFilterItemClicked(Filter filterType)
    {
        // Must be set first: _RefreshListView reads it for both the title and the goods.
        _currentFilterType = filterType;
        _orderAppFilter?.UpdateCheck(filterType);
        _RefreshListView();
        _CloseFilter();
    }

    /// <summary>
    /// Does nothing while no box is open, so hiding the page and closing the app may both call it.
    /// </summary>
    void _CloseFilter() => _orderAppFilter?.HideDialogBox(_ForgetFilter);

    void _ForgetFilter(QVPfUIOrderAppFilter filter) => _orderAppFilter = null;

    public override void OnHidePage()
    {
        base.OnHidePage();
        _CloseFilter();
    }

    public override void NotifyOnOrderAppClosing() => _CloseFilter();
}
