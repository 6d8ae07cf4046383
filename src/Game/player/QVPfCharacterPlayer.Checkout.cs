/*
 * Runs the player's side of a checkout as a small state machine kept in PlayerCheckoutStatus.
 * Occupying an opened counter starts at Checkout_WaitCustomer. _UpdateForCheckout then asks the
 * customer for payment, waits until he has been tapped and opens the pad for his payment type.
 * From there the pad's callbacks lead on: a confirmed amount goes through Verdict.On, and is
 * either refused with the pad left open or accepted, which books the gain and returns to
 * Checkout_WaitCustomer. Leaving the counter, or a customer who vanishes, clears the pad and the
 * tutorial on the way out.
 */
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>Taking money at a counter.</summary>
public sealed partial class QVPfCharacterPlayer
{
    /// <summary>
    /// Set from the moment the pad opens until the payment is accepted, the counter is left or the
    /// customer vanishes; empty at other times.
    /// </summary>
    QVPfUICheckoutMethodBase? _uiPaymentMethod;
    /// <summary>
    /// Comes from the pool on its own, so clearing the pad does not remove it.
    /// </summary>
    QVPfUITutorialCheckoutChatDialog? _uiTutorialCheckoutChatDialog;

    static ArchiveTutorial Lessons => Saves.Tutorial;

    void _HandleActionMenu_CounterOccupy()
    {
        // An unopened counter is offered for purchase instead. The status changes only when
        // occupying succeeded, and the same counter is handed to _LeaveCounter when the player
        // goes.
        if (_playerInteractables.CurrentAimingTarget is not QVPfCounterBase counter) return;
        if (!counter.IsFacilityOpened()) _Handle_Purchase_Counter(counter);
        else if (_TryToOccupy(counter, QVActionMenuModeHandler.QVActionMenuMode.None, QVActionMenuType.QVType.Entity_Unoccupy,
            onLeaving: () => _LeaveCounter(counter)))
            _TransitCheckoutStatusTo(QVPlayerCheckoutStatus.Checkout_WaitCustomer);
    }

    void _TransitCheckoutStatusTo(QVPlayerCheckoutStatus status) => _playerInteractables.PlayerCheckoutStatus = status;

    /// <summary>
    /// The counter is not cleared here, so a pending customer keeps his request. If the player
    /// comes back while it still stands, _HandleCheckoutWaitCustomer finds the payment type set and
    /// only makes the customer tappable again.
    /// </summary>
    void _LeaveCounter(QVPfCounterBase counter)
    {
        _TryToClearTutorialForCheckout(counter);
        // After the tutorial, because clearing that still needs the pad to stop its lesson.
        _TryToClearUIPaymentMethod();
        QVPfUIPaymentErrorMessage.Instance?.HideErrorMessage(0);
        if (counter.PendingCustomer is { } customer && customer.IsAlive())
        {
            customer.PaymentMethod_ShowOutline(false);
            customer.PaymentMethod_SetInteractable(false);
        }
        _TransitCheckoutStatusTo(QVPlayerCheckoutStatus.None);
    }

    void _UpdateForCheckout(float deltaTime)
    {
        if (_playerInteractables.CurrentOccupyingEntity is not QVPfCounterBase counter) return;
        // Nobody is told to leave a guest who wants to pay.
        _uiQueryExitEntity?.HideTutorialHandClick(counter.WaitLine?.GetCurrentOccuypingPointCount() > 0);
        // Having no customer is normal while waiting for one. In a later status it means that he
        // went away in the middle of paying, and his leftovers have to be removed.
        if (counter.PendingCustomer is not { } customer || !customer.IsAlive())
        {
            if (_playerInteractables.PlayerCheckoutStatus != QVPlayerCheckoutStatus.Checkout_WaitCustomer) _ForgetVanishedCustomer(counter);
            return;
        }
        // Checkout_WaitPaymentComplete has no case: during it the pad's callbacks do the work, and
        // this method only watches that the customer is still there.
        switch (_playerInteractables.PlayerCheckoutStatus)
        {
            case QVPlayerCheckoutStatus.Checkout_WaitCustomer: _HandleCheckoutWaitCustomer(counter, customer); break;
            case QVPlayerCheckoutStatus.Checkout_WaitPayFromCustomer: _HandleCheckoutWaitPayFromCustomer(counter, customer); break;
        }
    }

    /// <summary>Or the next one would be asked for his money.</summary>
    void _ForgetVanishedCustomer(QVPfCounterBase counter)
    {
        _TryToClearTutorialForCheckout(counter);
        _TryToClearUIPaymentMethod();
        // Takes the old request off the counter too, so that the next customer is asked afresh.
        counter.ClearCustomer();
        _TransitCheckoutStatusTo(QVPlayerCheckoutStatus.Checkout_WaitCustomer);
    }

    /// <summary>
    /// Runs once for each customer, because the status moves on before anything else happens;
    /// otherwise he would be asked again at every update.
    /// </summary>
    void _HandleCheckoutWaitCustomer(QVPfCounterBase counter, QVPfNPCCustomer customer)
    {
        const QVTutorialID.TutorialID Hint = QVTutorialID.TutorialID.TapPaymentMethod;
        _TransitCheckoutStatusTo(QVPlayerCheckoutStatus.Checkout_WaitPayFromCustomer);
        if (counter.PendingPaymentType != QVPaymentType.None)
        {
            // A cashier has asked him already.
            customer.PaymentMethod_ShowOutline(true);
            customer.PaymentMethod_SetInteractable(true);
            return;
        }
        customer.RequestPayment(QVGameManager.UtilCalculateTotalPriceOfMenu(customer.GetMenuToOrder()), counter, true);
        // The written hint stops after Define.TutorialCountForPayment showings. The hand on the
        // customer is tried regardless of that count.
        if (Lessons.GetTutorialShowCountForTutorialID(Hint) < Define.TutorialCountForPayment)
        {
            QVPfUIWhatToDo.Instance?.TryToShowWhatToDo(QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.WhatToDoTapPaymentMethod));
            Lessons.AddTutorialShowCountForTutorialID(Hint, 1, true);
        }
        customer.TryToShowTutorialHandClickForPayment();
    }

    void _HandleCheckoutWaitPayFromCustomer(QVPfCounterBase counter, QVPfNPCCustomer customer)
    {
        // The status stays as it is until a type is known and the customer has been tapped, so
        // these checks repeat at each update.
        var type = counter.PendingPaymentType;
        if (type == QVPaymentType.None || !customer.PaymentMethod_IsTapped() || customer.DidPaymentComplete) return;
        // When the pool gives no pad, nothing has been changed yet and the next update tries
        // again.
        if (Pool.PopupUIPaymentMethod<QVPfUICheckoutMethodBase>(type, null) is not { } pad) return;
        // The customer has been tapped, so he must not be tapped a second time while the pad is
        // open.
        customer.PaymentMethod_ShowOutline(false);
        customer.PaymentMethod_SetInteractable(false);
        customer.PaymentMethod_Hide();
        QVPfUIWhatToDo.Instance?.HideWhatToDo(_hintFade);
        customer.InvokeAnimWaitInCounter();
        _uiPaymentMethod = pad;
        (pad.OnCheckoutChanged, pad.OnCheckoutComplete) = (_OnPaymentValueChanged, _OnPaymentComplete);
        (pad.TotalPrice, pad.SubmittedCash) = (counter.PendingPaymentTotalPrice, counter.PendingPaymentCash);
        // The pad must have its price and cash by now, since the lesson works out the change from
        // them.
        _TryToShowTutorialForCheckout(counter, pad);
        // The guide marks what has to be typed: the total for a card, the change for cash. Both
        // calls are made each time, so the mark of the other kind goes out.
        counter.PosDevice?.ShowMoneyGuide_Total(type == QVPaymentType.CreditCard);
        counter.PosDevice?.ShowMoneyGuide_Change(type == QVPaymentType.Cash);
        pad.StartCheckout(counter.GetCashChangePointFrom(), counter.GetCashChangePointTo(), counter.GetCashChangeHalfRange());
        counter.PosDevice?.SetPaymentMethod(type, counter.PendingPaymentTotalPrice, counter.PendingPaymentCash,
            customer.GetParentHandOfPaymentMethod());
        // Last, once the pad is ready; from here on only a callback, a vanished customer or
        // leaving the counter changes the status.
        _TransitCheckoutStatusTo(QVPlayerCheckoutStatus.Checkout_WaitPaymentComplete);
    }

    /// <summary>
    /// For cash, val is the change laid out so far, and the device at the counter shows it. Amounts
    /// typed for a card are not passed on.
    /// </summary>
    void _OnPaymentValueChanged(QVPaymentType paymentType, float val)
    {
        if (paymentType == QVPaymentType.Cash)
            (_playerInteractables.CurrentOccupyingEntity as QVPfCounterBase)?.PosDevice?.SetPaymentCashGiving(val);
    }

    /// <summary>What a confirmed amount means. A refusal is the key of its line.</summary>
    /// <param name="Gain">What comes into the till.</param>
    /// <param name="Extra">What the guest got too much.</param>
    internal readonly record struct Verdict(string? Refusal, float Gain, float Extra = 0)
    {
        /// <param name="val">The total that was typed, or the change that was laid out.</param>
        public static Verdict On(QVPaymentType paymentType, float total, float cash, float val, float wallet)
        {
            // Both sides are rounded the same way, so that the exact comparison of floats below
            // can hold.
            float given = AfxGlobal.RoundMoney(val);
            if (paymentType == QVPaymentType.CreditCard) return new(AfxGlobal.IsTwoPriceSame(given, total)
                ? null : QVLocaleHandler.TextPaymentIncorrect, given);
            // With a total of 7.50 and 10 in cash, 2.50 is right. Laying out 2 is refused as not
            // enough; 2.50 gives a gain of 7.50.
            float right = AfxGlobal.RoundMoney(cash - total), gain = AfxGlobal.RoundMoney(cash - val);
            if (given < right) return new(QVLocaleHandler.TextPaymentNotEnough, gain);
            if (given == right) return new(null, gain);
            // Too much change is allowed within limits. Laying out 3 in that example gives a gain
            // of 7 and an extra of 0.50, unless 3 exceeds the allowed maximum. The gain turns
            // negative when more is given back than the guest paid, and it must leave the wallet
            // above zero: a gain of -5 with 4 in the wallet is refused.
            bool isTooHigh = given > AfxNumberBalancing.AllowableMaxChangeInCashPayment(total, cash) || gain + wallet <= 0;
            return new(isTooHigh ? QVLocaleHandler.TextPaymentTooHigh : null, gain, given - right);
        }
    }

    void _OnPaymentComplete(QVPaymentType paymentType, float val)
    {
        // The price and cash are read from the counter, so without a counter or a pending customer
        // there is nothing to judge and the confirmation is dropped.
        if (_playerInteractables.CurrentOccupyingEntity is not QVPfCounterBase counter
            || counter.PendingCustomer is not { } customer) return;
        var verdict = Verdict.On(paymentType, counter.PendingPaymentTotalPrice, counter.PendingPaymentCash, val, Wallet.Money);
        if (verdict.Refusal is null) _AcceptPayment(counter, customer, paymentType, verdict);
        else _RefusePayment(customer, paymentType, verdict.Refusal);
    }

    /// <summary>The pad stays as it is, so that the player can correct it.</summary>
    static void _RefusePayment(QVPfNPCCustomer customer, QVPaymentType paymentType, string refusal)
    {
        if (paymentType == QVPaymentType.Cash) Audio.PlaySfxCashCheckoutFail();
        else Audio.PlaySfxCardCheckoutFail();
        customer.PlaySfxPaymentResult(false);
        customer.InvokeAnim(QVNPCAnimType.Customer_Payment_Fail);
        customer.ShowChatDialogEmojiWith(QVNPCEmotionType.Angry);
        QVPfUIPaymentErrorMessage.Instance?.ShowErrorMessage(QVLocaleHandler.Instance.GetLocalizedString(refusal));
    }

    void _AcceptPayment(QVPfCounterBase counter, QVPfNPCCustomer customer, QVPaymentType paymentType, Verdict verdict)
    {
        if (verdict.Extra > 0) Saves.DailyReport.AddChangeOverpaidInfo(Saves.GlobalItems.CurrentCity, customer.GetMenuToOrder(),
            customer.CustomerType, verdict.Extra, true);
        // Before _Thank, which may show its good news in the same message box and would otherwise
        // have it hidden at once.
        QVPfUIPaymentErrorMessage.Instance?.HideErrorMessage(0);
        _Thank(customer, verdict.Extra);
        if (paymentType == QVPaymentType.Cash) Audio.PlaySfxCashCheckoutSuccess();
        else Audio.PlaySfxCardCheckoutSuccess();
        // Must come before the field is emptied, or the pad's lesson would not be stopped.
        _TryToClearTutorialForCheckout(counter);
        // The pad is told to stop rather than destroyed, and letting go of it keeps a later
        // clearing from destroying it.
        _uiPaymentMethod?.StopCheckout();
        _uiPaymentMethod = null;
        _TransitCheckoutStatusTo(QVPlayerCheckoutStatus.Checkout_WaitCustomer);
        // The till gets the gain, not the price: overpaid change has already been taken off it.
        counter.BookPayment(QVWorkedByType.ByPlayer, verdict.Gain);
    }

    static void _Thank(QVPfNPCCustomer customer, float extraChange)
    {
        customer.ShowChatDialogEmojiWith(QVNPCEmotionType.Happy);
        // Card payments and exact change carry an extra of 0 and get the plain thanks.
        if (extraChange <= 0)
        {
            customer.PlaySfxPaymentResult(true);
            customer.InvokeAnim(QVNPCAnimType.Customer_Payment_Success);
            return;
        }
        customer.PlaySfxPaymentResultWityJoy();
        customer.InvokeAnim(QVNPCAnimType.Customer_Payment_Success_With_Joy);
        QVPfUIPaymentErrorMessage.Instance?.ShowErrorMessage(QVLocaleHandler.Instance.GetLocalizedString(
            QVLocaleHandler.TextPaymentExtraChangeFormat, AfxGlobal.PriceToString(extraChange, false, false, true)), isGoodNews: true);
    }

    /// <summary>Explains at the first payments of each kind what to type.</summary>
    void _TryToShowTutorialForCheckout(QVPfCounterBase counter, QVPfUICheckoutMethodBase pad)
    {
        bool isCash = pad.PaymentType == QVPaymentType.Cash;
        var lesson = isCash ? QVTutorialID.TutorialID.Checkout_Cash : QVTutorialID.TutorialID.Checkout_Card;
        // Cash and card are counted apart, each against its own limit.
        if (Lessons.GetTutorialShowCountForTutorialID(lesson) >= (isCash ? Define.TutorialCountForCheckout_Cash : Define.TutorialCountForCheckout_Card)) return;
        _TryToClearTutorialCheckoutChatDialog();
        pad.StartCheckoutTutorial();
        // Cash explains the change, 10 - 7.50 = 2.50, while a card explains the full price.
        var (description, caption, amount) = isCash
            ? (QVLocaleHandler.TextTutorialPaymentCash, QVLocaleHandler.TextChangeColon,
                AfxGlobal.RoundMoney(pad.SubmittedCash - pad.TotalPrice))
            : (QVLocaleHandler.TextTutorialPaymentCard, QVLocaleHandler.TextTotalPriceColon, pad.TotalPrice);
        _uiTutorialCheckoutChatDialog =
            Pool.PopupObject<QVPfUITutorialCheckoutChatDialog>(QVObjectPoolItemType.QVPfUITutorialCheckoutChatDialog, Object);
        if (_uiTutorialCheckoutChatDialog is { } bubble)
        {
            bubble.SetPaymentIcon(Icons.Of(isCash ? Icons.Sign.Cash : Icons.Sign.Card));
            bubble.SetDescription(QVLocaleHandler.Instance.GetLocalizedString(description));
            bubble.SetPriceText($"{QVLocaleHandler.Instance.GetLocalizedString(caption)} {AfxGlobal.PriceToString(amount, false, true, true)}");
            bubble.ShowDialog(isCash ? counter.PosDevice?.GetMoneyGuidePoint_Change() : counter.PosDevice?.GetMoneyGuidePoint_Total(),
                pad.PaymentType);
        }
        // Counts even when the pool had no bubble, since the pad's own lesson has started by then.
        Lessons.AddTutorialShowCountForTutorialID(lesson, 1, true);
    }

    /// <summary>
    /// Needs _uiPaymentMethod still set. It can be called when no lesson runs: both guides are
    /// switched off whichever was on, and missing parts are skipped.
    /// </summary>
    void _TryToClearTutorialForCheckout(QVPfCounterBase counter)
    {
        if (_uiPaymentMethod.IsAlive()) _uiPaymentMethod.StopCheckoutTutorial();
        if (counter.IsAlive())
        {
            counter.PosDevice?.ShowMoneyGuide_Total(false);
            counter.PosDevice?.ShowMoneyGuide_Change(false);
        }
        _TryToClearTutorialCheckoutChatDialog();
    }

    void _TryToClearTutorialCheckoutChatDialog()
    {
        // The field may be empty or point to a bubble that is already gone, so it is checked
        // before use and emptied in either case.
        if (_uiTutorialCheckoutChatDialog.IsAlive()) _uiTutorialCheckoutChatDialog.DestroySelf();
        _uiTutorialCheckoutChatDialog = null;
    }

    void _TryToClearUIPaymentMethod()
    {
        // Destroys the pad in the middle of a payment; an accepted one goes through StopCheckout
        // instead.
        if (_uiPaymentMethod.IsAlive()) _uiPaymentMethod.DestroySelf();
        _uiPaymentMethod = null;
    }

    /// <summary>Shows once how to get away from the counter.</summary>
    bool _TryToShowTutorialForExitCounter()
    {
        const QVTutorialID.TutorialID Hint = QVTutorialID.TutorialID.Counter_ExitButton;
        if (_playerInteractables.CurrentOccupyingEntity is not QVPfCounterBase
            || Lessons.GetTutorialShowCountForTutorialID(Hint) > 0) return false;
        // Counted only after the hand has really appeared, so a failed try leaves the hint for
        // another time. The result says whether it was shown now.
        if (_uiQueryExitEntity?.TryToShowTutorialHandClick() != true) return false;
        Lessons.AddTutorialShowCountForTutorialID(Hint, 1, true);
        return true;
    }
}
