/*
 * Takes a guest from his paid order to the food in his hands, in the sequence that GetFood in
 * CustomerTree lays down. The steps hardly know each other: order number and status live on the
 * customer, the next goal passes through a shared value that the following walk reads, and the
 * tray is found at the front serving table by order number. His place at that table is taken
 * before the pickup and given back after it. At the end the status decides whether the tree goes
 * on to a chair or sends him home.
 */
using Engine;
using static Game.DescriptorElement;
using static Game.QVNPCAnimType;
using FrontTable = Game.QVInteractableType.QVType;

namespace Game;

// What a guest does from his payment until he has his food.

/// <summary>A place to wait where nobody else stands.</summary>
public sealed class QVBTSetTargetDestinationOfStoreMenuWait(Shared<SceneObject?> storeResult) : CustomerStep
{
    /// <summary>
    /// Fails only when no place is offered at all. With 4 places it draws up to 9 times, two rounds
    /// and one more.
    /// </summary>
    protected override bool Do()
    {
        // The places come in rounds, whoever still stands there: when all are taken, two have to share one.
        for (int tries = 2 * Hub.City_GetStoreMenuWaitPointMaxCount(); tries >= 0; tries--)
        {
            if (Hub.City_GetStoreRandomMenuWaitPointForCustomer() is not { } point) return false;
            // Set before the test, so that the last place drawn still stands as his goal when all
            // draws were taken.
            storeResult.Value = point;
            if (!_IsTaken(point)) break;
        }
        return true;
    }

    /// <summary>
    /// Compares goals, not positions: a place counts as taken while the other is still walking to
    /// it. Only registered guests are looked at, so registering has to come before this step.
    /// </summary>
    bool _IsTaken(SceneObject point)
    {
        foreach (var other in Hub.Customer.CustomersWaitingForMenu)
            if (other != Customer && other.TargetDestination == point) return true;
        return false;
    }
}

public sealed class QVBTCustomerRegisterInWaitingMenu(bool isRegister) : CustomerStep
{
    protected override bool Do()
    {
        if (isRegister) Hub.Customer.RegisterCustomerWaitingForMenu(Customer);
        else Hub.Customer.UnregisterCustomerFromWaitingFormenu(Customer);
        return true;
    }
}

/// <summary>Looks for his order once a second, and passes the time.</summary>
public sealed class QVBTCustomerCheckMenuPrepared : CustomerStep
{
    const float MenuCheckPeriod = 1, FirstIdleAfter = 3;
    const int Swaps = 5;

    readonly List<QVNPCAnimType> _pendingAnimTypes = [];
    double _nextCheck, _nextAnim;

    /// <summary>
    /// The tree is restarted for the next walk of a pooled guest, so both times are set anew here.
    /// </summary>
    protected override void OnStart() => (_nextCheck, _nextAnim) = (Seconds + MenuCheckPeriod, Seconds + FirstIdleAfter);

    /// <summary>
    /// Never fails and has no time limit: without a tray for his number he goes on waiting.
    /// </summary>
    protected override TaskResult OnTick()
    {
        if (Seconds >= _nextCheck)
        {
            _nextCheck = Seconds + MenuCheckPeriod;
            if (Do()) return TaskResult.Success;
        }
        if (Seconds >= _nextAnim) _PassTheTime();
        return TaskResult.Running;
    }

    /// <summary>
    /// Number 0 means that he has no order; Cleanup sets it.
    /// </summary>
    protected override bool Do() => Customer.CurrentCustomerOrderID != 0
        && Stock.MenuServeTable_Get(FrontTable.MenuServeTable_Front)?.Tray_PeekTrayFor(Customer.CurrentCustomerOrderID) is not null;

    void _PassTheTime()
    {
        // Refilled only when empty, so all four movements are played once before one comes again.
        if (_pendingAnimTypes.Count == 0)
        {
            _pendingAnimTypes.AddRange([Customer_WaitMenu_Idle1, Customer_WaitMenu_Idle2, Customer_WaitMenu_Idle3,
                Customer_WaitMenu_Idle4]);
            UtilShuffler.ShuffleList(_pendingAnimTypes, Swaps);
        }
        var next = _pendingAnimTypes[0];
        _pendingAnimTypes.RemoveAt(0);
        _nextAnim = Seconds + AnimDurationOf(next);
        Customer.InvokeAnim(next);
    }
}

public sealed class QVBTCustomerOccupyMenuServeTable(Shared<SceneObject?> targetDestination) : CustomerStep
{
    /// <summary>
    /// Fails while no point is free, and the tree asks again every 0.3 seconds. Until then his old
    /// goal stays untouched.
    /// </summary>
    protected override bool Do()
    {
        if (Stock.MenuServeTable_Get(FrontTable.MenuServeTable_Front)?.WaitPoint_OccupyPoint(Object) is not { } point) return false;
        targetDestination.Value = point;
        return true;
    }
}

public sealed class QVBTCustomerUnoccupyMenuServeTable : CustomerStep
{
    protected override bool Do()
    {
        Stock.MenuServeTable_Get(FrontTable.MenuServeTable_Front)?.WaitPoint_Unoccupy(Object);
        return true;
    }
}

/// <summary>Reaches for his order and takes it. When it has vanished he goes on without.</summary>
public sealed class QVBTCustomerTryToPickupMenu : TreeTask
{
    /// <summary>
    /// Each status is waited out before its case runs: he reaches after 0.5 seconds, takes the food
    /// at 1.5, stands normally at 2.7 and is done at 3.7.
    /// </summary>
    enum _QVPickingStatus { PickingReady, PickingStart, PickingEnd, PickingComplete }

    QVPfNPCCustomer _customer = null!;
    QVPfMenuServeCustomerTrayOrBag? _trayOrBag;
    QVCustomerOrderType _orderType;
    _QVPickingStatus _status;
    double _since;

    protected override void OnStart() =>
        (_customer, _trayOrBag, _status, _since) = (Object.Get<QVPfNPCCustomer>()!, null, _QVPickingStatus.PickingReady, Seconds);

    protected override TaskResult OnTick()
    {
        if (Seconds - _since < _DurationOf(_status)) return TaskResult.Running;
        _since = Seconds;
        // Switches on the status that has just run out and moves on to the next, whose duration
        // then counts from now.
        switch (_status++)
        {
            // Success even without a tray: a failure would end the sequence before he gives back
            // his place at the table and leaves the list of waiting guests.
            case _QVPickingStatus.PickingReady: return _Reach() ? TaskResult.Running : TaskResult.Success;
            case _QVPickingStatus.PickingStart:
                _customer.PerformMenuServing(_trayOrBag, _orderType);
                return TaskResult.Running;
            case _QVPickingStatus.PickingEnd:
                _customer.InvokeAnim(Customer_IdleNormal);
                if (_orderType == QVCustomerOrderType.ForHere) _customer.InvokeAnim(Customer_Upper_Holding);
                return TaskResult.Running;
            default: return TaskResult.Success;
        }
    }

    static float _DurationOf(_QVPickingStatus status) =>
        status switch { _QVPickingStatus.PickingReady => 0.5f, _QVPickingStatus.PickingEnd => 1.2f, _ => 1 };

    /// <summary>
    /// The order is struck off only once the tray is in hand; every early return leaves it as it
    /// was.
    /// </summary>
    bool _Reach()
    {
        ulong order = _customer.CurrentCustomerOrderID;
        if (order == 0 || Stock.MenuServeTable_Get(FrontTable.MenuServeTable_Front) is not { } table) return false;
        _trayOrBag = table.Tray_PopupTray(order, table.Object, false);
        if (_trayOrBag is null) return false;
        _orderType = _trayOrBag.OrderTypeOnTray;
        CityRecord.CustomerWaitingMenu.MenuServeTable_RemoveHandledOrderID(FrontTable.MenuServeTable_Front, order, false);
        CityRecord.CustomerWaitingMenu.RemoveCustomerWaitingMenu(FrontTable.MenuServeTable_Front, order, true);
        _customer.InvokeAnimPickUp(_trayOrBag.Position);
        Messages.CustomerReceiveFood.Send();
        return true;
    }
}

/// <summary>Looks for a chair; without one his tray becomes a bag.</summary>
public sealed class QVBTCustomerDoAfterGetMenu : CustomerStep
{
    /// <summary>
    /// Always succeeds; the status it leaves is what the tree tests next. The chair is not taken
    /// here but in Eat, which has a way out if it is gone by then.
    /// </summary>
    protected override bool Do()
    {
        bool eatsHere = Customer.GetCurrentOrderType() == QVCustomerOrderType.ForHere;
        if (eatsHere && Stock.HasEmptyTableChairForCustomer(false))
        {
            Customer.CurrentStatus = QVPfNPCCustomer.QVCustomerStatus.EatInTable;
            return true;
        }
        if (eatsHere) QVBTCustomerForceChangeToGo.TakeAway(Customer);
        Customer.CurrentStatus = QVPfNPCCustomer.QVCustomerStatus.GoExit;
        return true;
    }
}

/// <summary>
/// The way out when Eat finds no chair or breaks off. Who already has his food to go is left alone.
/// </summary>
public sealed class QVBTCustomerForceChangeToGo : CustomerStep
{
    protected override bool Do()
    {
        if (Customer.GetCurrentOrderType() != QVCustomerOrderType.ToGo) TakeAway(Customer);
        return true;
    }

    internal static void TakeAway(QVPfNPCCustomer customer)
    {
        customer.ChangeOrderTypeToGo();
        customer.InvokeAnim(Customer_Upper_None);
    }
}
