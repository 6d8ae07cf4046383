/*
 * Mirrors a payment on the screen of a counter. The amounts live in four floats, from which
 * _RefreshTexts redraws the labels. SetPaymentMethod goes through Cleanup first, so nothing of the
 * previous payment stays; SetPaymentCashGiving then follows the change as it is laid out,
 * NotifyPaymentCorrect swaps the title for an effect, and NotifyCustomerLeave hides the card. The
 * blinking guides run apart from all this, and Cleanup leaves them alone.
 */
using System.Numerics;
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>The device on every counter: total, cash and change, and the card that glides in.</summary>
public sealed class QVPfPosDevice : QVPfPosDeviceBase
{
    const float CardDuration = 0.75f, PopUpDuration = 0.25f, BlinkDuration = 0.35f;
    static readonly Colour right = Colour.Of(0x8dff7a), wrong = Colour.Of(0xff8a78);

    public SceneObject? _rootTitlePayment, _rootWaitingPayment, _rootPaymentCard, _rootPaymentCash, _rootTitleEffectPaymentCorrect;
    public Label? _textPaymentTitle, _textTotalPrice1, _textTotalPrice2, _textCashReceived, _textCashChange, _textCashGiving;
    /// <summary>Shows beside the change when it is right.</summary>
    public SceneObject? _tickChange;
    public SceneObject? _creditCardInPosDevice, _creditCardInPosDevicePosition;
    public Image? _tutorialMoneyGuide_Total, _tutorialMoneyGuide_Change;
    public SceneObject? _tutorialPosMoneyGuide_Total, _tutorialPosMoneyGuide_Change;
    public Colour _tutorialColorFlickerFrom, _tutorialColorFlickerTo;

    Image? _tutorialFlickeringGuide;
    float _totalPrice, _cashReceived, _cashChange, _cashGiving;

    protected override void OnCreate()
    {
        _creditCardInPosDevice?.SetActive(false);
        ShowMoneyGuide_Total(false);
        ShowMoneyGuide_Change(false);
    }

    protected override void OnFirstFrame() => Cleanup();

    public override void Cleanup()
    {
        (_totalPrice, _cashReceived, _cashChange, _cashGiving) = (0, 0, 0, 0);
        _ShowGroups(QVPaymentType.None);
        _Title(QVLocaleHandler.TextPaymentWaiting);
        _HideCard();
        _RefreshTexts();
    }

    public override void SetPaymentMethod(QVPaymentType paymentType, float totalPrice, float cashReceived, SceneObject? holder)
    {
        Cleanup();
        _totalPrice = totalPrice;
        // For a card, received and change keep the 0 from Cleanup. Cash of 20 for a total of 12.35
        // gives a change of 7.65; it is rounded because subtracting floats can leave a tiny
        // remainder.
        if (paymentType == QVPaymentType.Cash)
            (_cashReceived, _cashChange) = (cashReceived, AfxGlobal.RoundMoney(cashReceived - totalPrice));
        _RefreshTexts();
        // None keeps the waiting screen that Cleanup has set up, with the total filled in.
        if (paymentType == QVPaymentType.None) return;
        _ShowGroups(paymentType);
        _Title(paymentType == QVPaymentType.CreditCard ? QVLocaleHandler.TextPaymentMethodCard : QVLocaleHandler.TextPaymentMethodCash,
            isMethod: true);
        if (paymentType == QVPaymentType.CreditCard) _GlideCardFrom(holder);
    }

    public override void SetPaymentCashGiving(float amount)
    {
        // Taken before the amount changes, so that the label jumps on the step from wrong to right
        // and not again while it stays right.
        bool wasRight = _IsChangeRight;
        _cashGiving = amount;
        _RefreshTexts();
        if (!wasRight && _IsChangeRight) _textCashGiving?.Object.Jump(1.25f);
    }

    public override void NotifyPaymentCorrect(bool byPlayer)
    {
        if (byPlayer) Audio.PlaySfxPaymentCorrect();
        // The title stays hidden until _ShowGroups turns it on again, in the next Cleanup or
        // SetPaymentMethod.
        _rootTitlePayment?.SetActive(false);
        _Title(QVLocaleHandler.TextPaymentWaiting);
        if (_rootTitleEffectPaymentCorrect is not { } correct) return;
        // A pop that still runs would set the same scale as the new one.
        Tweens.StopOf(correct);
        correct.SetActive(true);
        correct.ScaleTo(1, PopUpDuration).From(Vector3.Zero).With(Ease.OutBack);
    }

    public override void NotifyCustomerLeave() => _HideCard();

    public override void ShowMoneyGuide_Total(bool show) => _ShowGuide(_tutorialMoneyGuide_Total, show);
    public override void ShowMoneyGuide_Change(bool show) => _ShowGuide(_tutorialMoneyGuide_Change, show);
    /// <summary>
    /// Falls back to the device itself, so that the caller has something to point at without a
    /// guide point.
    /// </summary>
    public override SceneObject GetMoneyGuidePoint_Total() => _tutorialPosMoneyGuide_Total ?? Object;
    public override SceneObject GetMoneyGuidePoint_Change() => _tutorialPosMoneyGuide_Change ?? Object;

    /// <summary>Only one blinks at a time.</summary>
    void _ShowGuide(Image? guide, bool show)
    {
        if (guide is null) return;
        guide.Object.SetActive(show);
        // Showing a guide stops whichever one blinks. Hiding stops the blinking only if it is this
        // guide's, so hiding the total does not disturb a blinking change.
        if (show || _tutorialFlickeringGuide == guide) _StopFlickering();
        if (!show) return;
        _tutorialFlickeringGuide = guide;
        guide.ColourTo(_tutorialColorFlickerTo, BlinkDuration).From(_tutorialColorFlickerFrom).Repeat(swing: true);
    }

    void _StopFlickering()
    {
        if (_tutorialFlickeringGuide is not { } guide) return;
        Tweens.StopOf(guide.Object);
        // A tween that is stopped halfway leaves a mixed colour, so the first colour is put back.
        guide.Colour = _tutorialColorFlickerFrom;
        _tutorialFlickeringGuide = null;
    }

    void _ShowGroups(QVPaymentType paymentType)
    {
        _rootTitlePayment?.SetActive(true);
        _rootWaitingPayment?.SetActive(paymentType == QVPaymentType.None);
        _rootPaymentCard?.SetActive(paymentType == QVPaymentType.CreditCard);
        _rootPaymentCash?.SetActive(paymentType == QVPaymentType.Cash);
        _rootTitleEffectPaymentCorrect?.SetActive(false);
    }

    void _Title(string key, bool isMethod = false)
    {
        string text = QVLocaleHandler.Instance.GetLocalizedString(key);
        // The name of a payment method is handed to NamedValue together with its caption key;
        // other titles stand alone.
        _textPaymentTitle?.Text = isMethod
            ? QVLocaleHandler.Instance.NamedValue(QVLocaleHandler.TextPaymentMethod, text) : text;
    }

    /// <summary>
    /// Compared with IsTwoPriceSame and not with ==, as both are floats that were reached by
    /// different sums.
    /// </summary>
    bool _IsChangeRight => AfxGlobal.IsTwoPriceSame(_cashChange, _cashGiving);

    void _RefreshTexts()
    {
        string total = _Money(_totalPrice);
        _textTotalPrice1?.Text = total;
        _textTotalPrice2?.Text = total;
        _textCashReceived?.Text = _Money(_cashReceived);
        _textCashChange?.Text = _Money(_cashChange);
        _textCashGiving?.Text = _Money(_cashGiving);
        _textCashGiving?.Colour = _IsChangeRight ? right : wrong;
        _tickChange?.SetActive(_IsChangeRight);
    }

    static string _Money(float amount) => AfxGlobal.PriceToString(amount, false, true, true);

    void _HideCard()
    {
        if (_creditCardInPosDevice is not { } card) return;
        // A glide that still runs would go on setting the pose of the hidden card.
        Tweens.StopOf(card);
        card.SetActive(false);
    }

    void _GlideCardFrom(SceneObject? holder)
    {
        // Without a holder, a card or a slot nothing glides, and the card stays hidden as Cleanup
        // left it.
        if (holder is null || _creditCardInPosDevice is not { } card || _creditCardInPosDevicePosition is not { } slot) return;
        card.SetPose(holder.Position, holder.Rotation);
        card.SetActive(true);
        // The start is kept apart because the callback moves the card itself at each step. The
        // slot is read anew each time, so the card also ends in a slot that has moved meanwhile.
        var (from, turn) = (card.Position, card.Rotation);
        Tweens.Value(card, 0, 1, CardDuration, part =>
            card.SetPose(Vector3.Lerp(from, slot.Position, part), Maths.Blend(turn, slot.Rotation, part)));
    }
}
