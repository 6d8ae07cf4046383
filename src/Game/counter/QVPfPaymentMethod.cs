/*
 * Shows one of two children, card or cash, and remembers whether it was taken. A tap or ForceTap
 * sets a flag that stays until Cleanup; the class raises no event for it, so a caller has to ask
 * IsPaymentMethodTapped. Cleanup also goes back to the card and hides the object, so the next use
 * needs SetPaymentMethod and ShowPaymentMethod again.
 */
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>The card or the cash that a customer holds out.</summary>
public sealed class QVPfPaymentMethod : QVPfInteractableTappableObject
{
    SceneObject? _rootCredit, _rootCash;
    bool _isPaymentMethodClicked;

    public QVPaymentType PaymentType { get; private set; } = QVPaymentType.CreditCard;

    protected override void _SetUp()
    {
        base._SetUp();
        (_rootCredit, _rootCash) = (Object.FindOwn("_rootCredit"), Object.FindOwn("_rootCash"));
        SetPaymentMethod(PaymentType);
    }

    public void SetPaymentMethod(QVPaymentType paymentType)
    {
        _VerifyAwake();
        PaymentType = paymentType;
        // For None both children are off, as each is compared with its own type.
        _rootCredit?.SetActive(paymentType == QVPaymentType.CreditCard);
        _rootCash?.SetActive(paymentType == QVPaymentType.Cash);
    }

    public void ShowPaymentMethod() => Object.SetActive(true);
    public void HidePaymentMethod() => Object.SetActive(false);
    public bool IsPaymentMethodTapped() => _isPaymentMethodClicked;

    /// <summary>As the staff take it: nobody touches it and nothing sounds.</summary>
    public void ForceTap() => _isPaymentMethodClicked = true;

    public SceneObject GetTutorialHandPoint() => Object;

    protected override void _OnTapObject()
    {
        // After the first tap, or after ForceTap, a tap returns here and makes no sound.
        if (_isPaymentMethodClicked) return;
        if (PaymentType == QVPaymentType.CreditCard) Audio.PlaySfxTapCardToBeginCheckout();
        else Audio.PlaySfxTapCashToBeginCheckout();
        _isPaymentMethodClicked = true;
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _isPaymentMethodClicked = false;
        SetPaymentMethod(QVPaymentType.CreditCard);
        HidePaymentMethod();
    }
}
