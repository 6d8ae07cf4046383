/*
 * Takes a customer through paying. RequestPayment works out both tips, draws card or cash, shows
 * it in his hand and submits it to the counter. Setting DidPaymentComplete puts the card or cash
 * away, and TryToLeaveCounterTip gives the counter its tip. The flags and tips last for one visit,
 * until _CleanupPayment clears them.
 */
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>Paying: card or cash in the hand, and the tips.</summary>
public partial class QVPfNPCCustomer
{
    const float ExactCashProbability = 0.05f;
    const int LargestNote = 100;
    // What somebody may take out of his purse for a bill up to that sum.
    static readonly (float Bill, float[] Cash)[] purses =
        [(5, [5, 10, 20, 50, 100]), (10, [10, 20, 50, 100]), (15, [15, 20, 50, 100]), (20, [20, 50, 100]), (50, [50, 100]), (100, [100])];

    QVPfPaymentMethod? _paymentMethod;
    QVPfUITutorialTap? _tapHand;
    bool _tipOnCounterHandled;

    public bool DidPaymentSubmit { get; private set; }
    public bool DidPaymentComplete
    {
        get;
        set
        {
            // Setting the same value again does nothing, so the hiding happens once for each
            // payment.
            if (field == value) return;
            field = value;
            if (value) PaymentMethod_Hide();
        }
    }
    public float TipOnCounter { get; set; }
    public float TipOnTable { get; set; }

    /// <summary>He chooses how to pay and offers it to the counter.</summary>
    public void RequestPayment(float totalPrice, QVPfCounterBase counter, bool requestByPlayer)
    {
        if (QVGameManager.Instance is not { } hub) return;
        // The extra is a fraction: 0.25 makes both tips 1.25 times as large. Below 0 it counts as
        // 0, so it can't lessen a tip.
        float more = 1 + MathF.Max(Saves.Util_TipBox_GetAdditionalTipPercentage(), 0);
        (TipOnCounter, TipOnTable) = (hub.Customer.CalculateTipOnCashierDesk(totalPrice) * more,
            hub.Customer.CalculateTipOnTable(totalPrice) * more);
        bool byCard = AfxGlobal.CheckProbability(_CardProbability());
        var type = byCard ? QVPaymentType.CreditCard : QVPaymentType.Cash;
        float cash = byCard ? 0 : AfxGlobal.RoundMoney(_ChooseCash(totalPrice));
        PaymentMethod_SetMethod(type);
        PaymentMethod_Show();
        // Outline and touch are only for a request by the player; otherwise the card or cash is
        // merely shown.
        PaymentMethod_ShowOutline(requestByPlayer);
        PaymentMethod_SetInteractable(requestByPlayer);
        InvokeAnim(QVNPCAnimType.Customer_PassOverCheckout);
        ShowChatDialogRecipe(_menuToOrder);
        // Set before the counter is told, so that it already holds during that call.
        DidPaymentSubmit = true;
        counter.PendingOrder_SubmitRequestPayment(type, totalPrice, cash);
    }

    /// <summary>The first guests pay in the way that the player has been taught less often.</summary>
    static float _CardProbability()
    {
        // Both counts are capped, so that lessons beyond the limit no longer sway the choice. With
        // caps of 2, cash shown 5 times and card 2 times compare as equal.
        int cash = Math.Min(Saves.Tutorial.GetTutorialShowCountForTutorialID(QVTutorialID.TutorialID.Checkout_Cash), Define.TutorialCountForCheckout_Cash);
        int card = Math.Min(Saves.Tutorial.GetTutorialShowCountForTutorialID(QVTutorialID.TutorialID.Checkout_Card), Define.TutorialCountForCheckout_Card);
        // Cash shown more often gives 1, surely a card; card shown more often gives 0, surely
        // cash; a tie leaves it to chance.
        return cash > card ? 1 : cash < card ? 0 : 0.5f;
    }

    static float _ChooseCash(float total)
    {
        if (AfxGlobal.CheckProbability(ExactCashProbability)) return total;
        // The first row that covers the total is taken, so the rows must stay in rising order, and
        // no sum in a row may be less than its bill. A total of 12.40 skips 5 and 10 and gets 15,
        // 20, 50 or 100.
        foreach (var (bill, cash) in purses)
            if (total <= bill) return cash[RandomGenerator.Instance.GetRange(0, cash.Length)];
        // Above the last row he pays in full hundreds: 230 becomes 300, while 200 stays 200.
        return MathF.Ceiling(total / LargestNote) * LargestNote;
    }

    /// <summary>Once a visit, and only into a box that shows.</summary>
    public void TryToLeaveCounterTip(QVPfCounterBase? counter, bool byPlayer)
    {
        // A try that fails here leaves the flag unset, so a later one in the same visit may still
        // succeed.
        if (_tipOnCounterHandled || TipOnCounter <= 0 || counter is null || !counter.TipBox_HasTipBox()
            || !counter.TipBox_IsValid()) return;
        if (!QVInteractableType.IsTypeCounterOrKiosk(counter.EntityType.InteractableType)) return;
        // The tip comes from his right hand, or from himself if the body has no such point.
        counter.TipBox_AddTip(TipOnCounter, BodyPointManager?.GetBodyPoint(QVPfNPCBodyPointManager.QVBodyPointType.RightHand) ?? Object,
            byPlayer);
        CityRecord.TipBox.AddTip(counter.EntityType, TipOnCounter, true);
        _tipOnCounterHandled = true;
    }

    public void TryToShowTutorialHandClickForPayment()
    {
        if (_paymentMethod is not null)
            _tapHand = QVPfUITutorialTap.TryToShowOnce(QVTutorialID.TutorialID.TapPaymentMethod_UIHand, Define.TutorialCountForPayment_UIHand,
                _paymentMethod.GetTutorialHandPoint(),
                isInWorld: true, endsByTouch: true);
    }

    public void PlaySfxPaymentResult(bool success) => Audio.PlaySfxCustomer_PaymentResult(success, _isFemale);
    public void PlaySfxPaymentResultWityJoy() => Audio.PlaySfxCustomer_PaymentResultWithJoy(_isFemale);
    public void PaymentMethod_SetMethod(QVPaymentType type) => _paymentMethod?.SetPaymentMethod(type);
    public void PaymentMethod_Show() => _paymentMethod?.ShowPaymentMethod();
    public void PaymentMethod_Hide() => _paymentMethod?.HidePaymentMethod();
    public void PaymentMethod_ShowOutline(bool show) => _paymentMethod?.ShowOutline(show, true);

    public void PaymentMethod_SetInteractable(bool interactable)
    {
        _paymentMethod?.TryToSetInteractable(interactable);
        if (interactable) return;
        // Who has left the till is not asked to take anything.
        if (_tapHand.IsAlive()) _tapHand.DestroySelf();
        // Forgotten even if it had already gone by itself, so that no old hand is kept.
        _tapHand = null;
    }

    /// <summary>
    /// Without a payment method nothing counts as tapped.
    /// </summary>
    public bool PaymentMethod_IsTapped() => _paymentMethod?.IsPaymentMethodTapped() ?? false;
    public void PaymentMethod_ForceTap() => _paymentMethod?.ForceTap();

    /// <summary>The hand that holds card or cash.</summary>
    public SceneObject GetParentHandOfPaymentMethod() => _paymentMethod?.Object.Parent ?? Object;

    void _CleanupPayment()
    {
        // Needed here because setting DidPaymentComplete to false hides nothing.
        _paymentMethod?.Cleanup();
        (DidPaymentSubmit, DidPaymentComplete, _tipOnCounterHandled) = (false, false, false);
        (TipOnCounter, TipOnTable) = (0, 0);
    }
}
