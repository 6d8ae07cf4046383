/*
 * Hangs the waiting orders of one table on a rail. ShowDialog binds the table; from then on
 * messages about orders and dishes rebuild or shorten _orders, while presses on tickets go out
 * through the callbacks. _orders holds the orders beyond the rail too: only an index within
 * _points gets a ticket, and that index is its place. HideDialog unbinds the table and slides the
 * rail out, and CleanupObjectPool drops tickets, hand and callbacks for the next use.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The tickets at the hand-off table, those first that can be served. It shows the orders and writes none of them.</summary>
public sealed partial class QVPfUIMenuServeTableApp : QVObjectPoolItemBase
{
    const float SlideDuration = 0.5f, ItemMoveDuration = 0.45f;
    // From where the rail comes, where the next ticket slides in, and where a served one flies.
    static readonly Vector2 _posMainUIHide = new(0, -520), _posItemShowFrom = new(896, 0), _posItemHideTo = new(0, 896);

    sealed class Order(ulong id)
    {
        public ulong ID { get; } = id;
        /// <summary>
        /// None while the order has no place on the rail.
        /// </summary>
        public QVPfUIMenuServeTableAppItem? Ticket;
    }

    public SceneObject? _pivotShow, _pivotMove, _rootItems, _rootNoOrders;
    public Label? _textNotHandledOrder;
    /// <summary>A ticket hangs at each of them.</summary>
    public Vector2[] _points = [];

    readonly List<Order> _orders = [];
    QVPfMenuServeTable? _connectedMenuServeTable;
    Action<QVPfMenuServeTable, QVPfUIMenuServeTableApp>? _onExit;
    QVPfUITutorialTap? _hand;
    bool _hasSiloChanged;

    public Action<QVPfMenuServeTable, QVPfUIMenuServeTableAppItem>? OnButtonServeMenu { get; set; }
    public Action<QVPfMenuServeTable, QVPfUIMenuServeTableAppItem>? OnButtonServeMenuDisabled { get; set; }
    public Action? OnXPBoostApplied { get; set; }

    protected override void OnEnable()
    {
        // Each of these needs its Leave in OnDisable, or a disabled app would still be called.
        Messages.NewMenuOrderAdded.Listen(_OnNewMenuOrderAdded);
        Messages.NewCompletedMenuAdded.Listen(_OnNewCompletedMenuAdded);
        Messages.CompletedMenuConsumed.Listen(_OnStationChanged);
        Messages.SiloChanged.Listen(_OnSiloChanged);
    }

    protected override void OnDisable()
    {
        Messages.NewMenuOrderAdded.Leave(_OnNewMenuOrderAdded);
        Messages.NewCompletedMenuAdded.Leave(_OnNewCompletedMenuAdded);
        Messages.CompletedMenuConsumed.Leave(_OnStationChanged);
        Messages.SiloChanged.Leave(_OnSiloChanged);
    }

    protected override void OnFrame()
    {
        // However many silo changes came since the last frame, they end in one refresh.
        if (!_hasSiloChanged) return;
        _hasSiloChanged = false;
        RefreshMenuServeItemStatus(false);
    }

    public void ShowDialog(QVPfMenuServeTable? table, Action<QVPfMenuServeTable, QVPfUIMenuServeTableApp>? onExit)
    {
        // While a table is bound another call does nothing, and its onExit is not kept.
        if (_connectedMenuServeTable is not null || table is null) return;
        (_connectedMenuServeTable, _onExit) = (table, onExit);
        _Slide(_posMainUIHide, default);
        _RefreshListView();
        // Has to follow _RefreshListView, as it looks for a ready order among the tickets hung
        // there. Its answer about the way out is not used here.
        _ShowServeHint();
        _OfferXPBoost();
    }

    /// <summary>Slides out and goes back to the pool by itself.</summary>
    public void HideDialog()
    {
        if (_connectedMenuServeTable is not { } table) return;
        // Unbound before _onExit runs, so a second HideDialog from there returns at once.
        _connectedMenuServeTable = null;
        _uiXPBoostByRV?.TryToHide(withEffect: true);
        _Slide(default, _posMainUIHide)?.Then(() => DestroySelf());
        _ClearServeHint();
        _onExit?.Invoke(table, this);
    }

    Tween? _Slide(Vector2 from, Vector2 to)
    {
        if (_pivotMove?.Rectangle is not { } area) return null;
        // Both slides move the same object, so hiding during the opening has to end that slide
        // first.
        Tweens.StopOf(area.Object);
        return Tweens.Value(area.Object, 0, 1, SlideDuration, part => area.Offset = Vector2.Lerp(from, to, part)).From(0);
    }

    void _RefreshListView()
    {
        _ClearOrders();
        if (_connectedMenuServeTable is not { } table) return;
        var waiting = CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenu(table.EntityType.InteractableType,
            excludeOrderInMenuServeTable: true) ?? [];
        // What can be served hangs first.
        foreach (bool isReady in (ReadOnlySpan<bool>)[true, false])
            foreach (var order in waiting)
                if (_IsReady(order.OrderID) == isReady) _orders.Add(new(order.OrderID));
        // Within each group the orders keep the sequence of the records: of 1, 2, 3 with only 2
        // ready, the rail shows 2, 1, 3.
        for (int i = 0; i < _orders.Count; i++) _TryToHangTicket(i, withEffect: false);
        _RefreshHeader();
    }

    /// <summary>
    /// Counts equal dishes: an order of A, A, B gives 2 for A and 1 for B.
    /// </summary>
    static Dictionary<QVMenuType.QVType, int> _MenusOf(ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData order) =>
        MyHelper.ListToDictionaryCount(order.OrderedMenu) ?? [];

    static bool _IsReady(ulong order) => CityRecord.CustomerWaitingMenu.IsReady(order);

    /// <summary>Only as many as there are places on the rail.</summary>
    void _TryToHangTicket(int index, bool withEffect)
    {
        // An index beyond the rail or an order that has its ticket is passed over, so callers may
        // go through the whole list.
        if (index >= _points.Length || _connectedMenuServeTable is not { } table || _orders[index] is not { Ticket: null } order) return;
        // An order that the records no longer hold gets no ticket.
        if (CityRecord.CustomerWaitingMenu.GetCustomerWaitingMenuOf(table.EntityType.InteractableType, order.ID) is not { } data) return;
        if (Pool.PopupObject<QVPfUIMenuServeTableAppItem>(QVObjectPoolItemType.QVPfUIMenuServeTableAppItem,
            _rootItems) is not { } ticket) return;
        ticket.SetOrderedMenuType(order.ID, _MenusOf(data));
        ticket.EnableButton(true);
        // The table is captured here and not read at the press, so a ticket still names it after
        // HideDialog has unbound it.
        ticket.OnButtonServeMenu = pressed => OnButtonServeMenu?.Invoke(table, pressed);
        ticket.OnButtonServeMenuDisabled = pressed => OnButtonServeMenuDisabled?.Invoke(table, pressed);
        // A move without duration puts the ticket at its start, 896 beside its place; the next one
        // slides it in.
        ticket.MoveTo(withEffect ? _points[index] + _posItemShowFrom : _points[index], 0);
        if (withEffect) ticket.MoveTo(_points[index], ItemMoveDuration);
        order.Ticket = ticket;
    }

    /// <summary>A served ticket flies off and the others move up. False when the order has no ticket here.</summary>
    public bool TryToRemoveOrderIDFromList(ulong orderID, bool withEffect)
    {
        int index = _orders.FindIndex(order => order.ID == orderID);
        if (index < 0) return false;
        if (_orders[index].Ticket is { } served)
        {
            // It can't be pressed again while it flies off.
            served.EnableButton(false);
            // The ticket has to destroy itself after the flight, since it is off the list by then
            // and _ClearOrders no longer reaches it.
            if (withEffect) served.MoveTo(served.Object.Rectangle!.Offset + _posItemHideTo,
                ItemMoveDuration)?.With(Ease.InCubic).Then(() => served.DestroySelf());
            else served.DestroySelf();
        }
        _orders.RemoveAt(index);
        // With three places and five orders, removing the first moves two tickets up and hangs the
        // fourth order at the free place. An index only gets smaller here, so a ticket that hangs
        // still finds its point.
        for (int i = 0; i < _orders.Count; i++)
            if (_orders[i].Ticket is { } ticket) ticket.MoveTo(_points[i], ItemMoveDuration);
            else _TryToHangTicket(i, withEffect: true);
        _RefreshHeader();
        return true;
    }

    /// <summary>All buttons work again; who presses one too early hears why it is.</summary>
    public void RefreshMenuServeItemStatus(bool withEffect)
    {
        foreach (var order in _orders)
        {
            order.Ticket?.RefreshMenuCompleteStatus(withEffect);
            order.Ticket?.EnableButton(true);
        }
    }

    void _OnNewMenuOrderAdded(QVInteractableType.QVType table, ulong orderID)
    {
        // Without a table the left side is null and differs from any type, so nothing is hung.
        if (_connectedMenuServeTable?.EntityType.InteractableType != table) return;
        Audio.PlaySfxTicketHung();
        _HangAnew();
    }

    void _HangAnew()
    {
        // Noted before the hand is cleared. The refresh destroys the ticket it points at, so a new
        // hand is needed for the new tickets.
        bool wasPointing = _hand is not null;
        _ClearServeHint();
        _RefreshListView();
        if (wasPointing) _ShowServeHint();
    }

    /// <summary>An order that is ready now but found no place on the rail takes that of one which is not.</summary>
    void _OnNewCompletedMenuAdded(QVMenuType.QVType menu, int count)
    {
        RefreshMenuServeItemStatus(true);
        // HasAllMenu is read after the refresh above. When all the tickets on the rail are ready,
        // none has to give way, and the rail stays as it is.
        if (_connectedMenuServeTable?.EntityType.InteractableType is not { } table || !_orders.Exists(static order => order.Ticket is { HasAllMenu: false })) return;
        if (_orders.Exists(order => order.Ticket is null && _IsReady(order.ID))) _HangAnew();
    }

    void _OnStationChanged(QVMenuType.QVType menu, int count)
    {
        var table = _connectedMenuServeTable?.EntityType.InteractableType ?? default;
        // The message names a dish and no order, so the records are asked which of the orders is
        // in the table now.
        if (_orders.Find(order => CityRecord.CustomerWaitingMenu.MenuServeTable_HasOrderInTable(table, order.ID)) is { } served) TryToRemoveOrderIDFromList(served.ID, true);
        // The dishes that were used may have counted for other tickets, so these are checked anew.
        RefreshMenuServeItemStatus(true);
    }

    // What was taken out for a dish is in its machine only afterwards.
    void _OnSiloChanged() => _hasSiloChanged = true;

    void _RefreshHeader()
    {
        _rootNoOrders?.SetActive(_orders.Count == 0);
        // Counts the orders without a place as well, so the number can exceed the tickets in view.
        _textNotHandledOrder?.Text =
            GameTexts.Fill(QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextNotHandledOrderFormat), _orders.Count);
    }

    /// <summary>The first serves each point at the next ticket that is ready; after them comes the way out.</summary>
    public void NotifyMenuServeSucceeded(out bool needHandOnExit)
    {
        // Counted before _ShowServeHint compares the same number: if the limit were 3, the third
        // serving would already bring no hand to a ticket. Beyond the limit nothing is added.
        if (Saves.Tutorial.GetTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuServeTable_ServeButton) < Define.TutorialCountForMenuServeButton)
            Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuServeTable_ServeButton, 1, true);
        needHandOnExit = _ShowServeHint();
        // Noted as shown, so _ShowServeHint answers false from now on and the way out is pointed
        // at once.
        if (needHandOnExit) Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuServeTable_ExitButton, 1, true);
    }

    /// <summary>True when the player has served often enough to be shown the way out, has not seen it yet, and nobody's order is ready.</summary>
    bool _ShowServeHint()
    {
        _ClearServeHint();
        if (Saves.Tutorial.GetTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuServeTable_ExitButton) > 0) return false;
        // Only orders with a ticket are looked at, as the hand needs something in view to point
        // at.
        var ready = _orders.Find(static order => order.Ticket is { HasAllMenu: true })?.Ticket;
        if (Saves.Tutorial.GetTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuServeTable_ServeButton) >= Define.TutorialCountForMenuServeButton)
            return ready is null;
        if (ready is null) return false;
        _hand = Pool.PopupObject<QVPfUITutorialTap>(QVObjectPoolItemType.QVPfUITutorialTap, null);
        if (_hand is null) return false;
        (_hand.DestroyOnMouseTouch, _hand.IsTargetInWorld) = (false, false);
        // Without a serve button the hand points at the middle of the ticket.
        _hand.SetTapTarget(ready._btnServe?.GetCenterPoint() ?? ready.GetCenterPoint());
        _hand.StartTutorial(ItemMoveDuration);
        return false;
    }

    void _ClearServeHint()
    {
        // The hand may be gone already, so it is asked whether it lives before it is destroyed.
        if (_hand.IsAlive()) _hand.DestroySelf();
        _hand = null;
    }

    void _ClearOrders()
    {
        foreach (var order in _orders)
            if (order.Ticket is { } ticket && ticket.IsAlive()) ticket.DestroySelf();
        _orders.Clear();
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        // A slide that still runs would go on moving the rail after it is back in the pool.
        if (_pivotMove.IsAlive()) Tweens.StopOf(_pivotMove);
        _ClearOrders();
        _ClearServeHint();
        _uiXPBoostByRV?.DisableRV();
        (OnButtonServeMenu, OnButtonServeMenuDisabled, OnXPBoostApplied) = (null, null, null);
        (_connectedMenuServeTable, _onExit) = (null, null);
    }
}
