/*
 * Runs one checkout job of four steps at a counter: wait, ask for payment, tap the payment method,
 * book the money. TryFindTask picks the counter and begins the job there; the steps work on that
 * counter and on the guest in _customer. _FollowCustomer watches the guest and moves the current
 * step, back to the start for a new one or forward when payment has got further.
 */
using System.Diagnostics.CodeAnalysis;
using Engine;
using static Game.DescriptorElement;
using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Takes the money at a counter, as the player would.</summary>
public sealed class QVStaffRole_CashierBrain : QVStaffRoleBrainBase
{
    /// <summary>
    /// Positions in the step list of _Checkout, counted from 0; whoever inserts or reorders steps
    /// there must change these too.
    /// </summary>
    const int ToTakePayment = 2, ToWorkTill = 3;

    QVPfNPCCustomer? _customer;

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Cashier;

    StaffJob _Checkout => field ??= new(QVStaffTaskType.CheckoutCustomer, 0.2f,
        new(Staff_IdleNormal, Design.StaffInfo.Cashier_DelayAfterCustomerOrderBeforeRequestPayment),
        new(Staff_IdleNormal, Design.StaffInfo.Cashier_DelayBeforeRequestPaymentAction, _ => _RequestPayment()),
        new(Staff_IdleNormal, Design.StaffInfo.Cashier_DelayBeforeAutoTapPaymentMethod, _ => _TakePayment()),
        new(Staff_Cashier_Checkout, Design.StaffInfo.Cashier_DelayBeforeFinalizePayment, _ => _FinalizeCheckout()))
    {
        Watch = _ => _FollowCustomer(),
    };

    QVPfCounterBase _Counter => (QVPfCounterBase)_Checkout.Place!;

    public override bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        task = _SelectCounter(agent) is { } counter && _Checkout.TryBegin(agent, counter) ? _Checkout.Task : null;
        return task is not null;
    }

    /// <summary>Where somebody wants to pay, and at best his own; without guests he stays where he is.</summary>
    QVPfCounterBase? _SelectCounter(QVPfNPCStaffAgent agent)
    {
        QVPfCounterBase? best = null;
        int most = -1;
        foreach (var counter in Stock.Counter_GetAll().Values)
        {
            if (!_CanUse(counter, agent)) continue;
            // A guest who wants to pay weighs 2, his own counter 1: another counter with a payer
            // (2) beats his own empty one (1). On a tie the first found stays, and since most
            // starts at -1, even 0 is enough.
            int worth = (_PendingCustomerOf(counter) is null ? 0 : 2) + (counter.Occupier_GetOccupyingStaff(QVStaffPointType.Working) == agent ? 1 : 0);
            if (worth > most) (best, most) = (counter, worth);
        }
        return best;
    }

    protected override QVIWorkTarget? _SelectStandbyTarget(QVPfNPCStaffAgent agent) => _NearestStandby(Stock.Counter_GetAll(), agent);

    static QVPfNPCCustomer? _PendingCustomerOf(QVPfCounterBase counter) =>
        counter.PendingCustomer is { DidPaymentComplete: false } customer && customer.IsAlive() && customer.GetMenuToOrder().Count > 0 ? customer : null;

    /// <summary>False when nobody stands there. The player may have begun with this guest.</summary>
    bool _FollowCustomer()
    {
        if (_PendingCustomerOf(_Counter) is not { } customer) return false;
        // After a finished checkout or a reset _customer is null, so the next guest counts as new.
        if (customer != _customer) _Checkout.GoTo(0);
        _customer = customer;
        if (_Counter.PendingPaymentType == QVPaymentType.None) return true;
        int next = customer.PaymentMethod_IsTapped() ? ToWorkTill : ToTakePayment;
        // Only forward: an untapped payment lifts step 1 to 2, but leaves step 3 alone.
        if (_Checkout.Current < next) _Checkout.GoTo(next);
        return true;
    }

    bool _RequestPayment()
    {
        _customer!.RequestPayment(QVGameManager.UtilCalculateTotalPriceOfMenu(_customer.GetMenuToOrder()), _Counter, false);
        return true;
    }

    bool _TakePayment()
    {
        _customer!.PaymentMethod_ShowOutline(false);
        _customer.PaymentMethod_SetInteractable(false);
        _customer.PaymentMethod_ForceTap();
        _customer.PaymentMethod_Hide();
        _customer.InvokeAnimWaitInCounter();
        return true;
    }

    bool _FinalizeCheckout()
    {
        var counter = _Counter;
        float amount = counter.PendingPaymentTotalPrice;
        if (counter.PendingPaymentType == QVPaymentType.Cash)
        {
            // With a price of 7 and 10 in cash, the change is 3 and 7 is booked; the sum is taken
            // from the rounded change, so both agree.
            float change = AfxGlobal.RoundMoney(counter.PendingPaymentCash - amount);
            counter.PosDevice?.SetPaymentCashGiving(change);
            amount = AfxGlobal.RoundMoney(counter.PendingPaymentCash - change);
        }
        // Needed here too: for a guest who has already tapped, _FollowCustomer skips _TakePayment,
        // which hides it otherwise.
        _customer!.PaymentMethod_Hide();
        _customer.InvokeAnim(Customer_Payment_Success);
        counter.BookPayment(QVWorkedByType.ByStaff, amount);
        _customer = null;
        return true;
    }

    public override void ResetRuntimeState(QVPfNPCStaffAgent agent)
    {
        base.ResetRuntimeState(agent);
        _customer = null;
    }
}
