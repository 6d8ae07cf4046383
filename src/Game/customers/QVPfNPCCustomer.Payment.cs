using Engine;

namespace Game;

/// <summary>Paying: card or cash in the hand, and the tips.</summary>
public sealed partial class QVPfNPCCustomer
{
    public bool DidPaymentSubmit { get; private set; }
    public bool DidPaymentComplete { get; set; }
    public float TipOnCounter { get; set; }
    public float TipOnTable { get; set; }

    /// <summary>He chooses how to pay and offers it to the counter.</summary>
    public void RequestPayment(float totalPrice, QVPfCounterBase counter, bool requestByPlayer) { }
    public void TryToLeaveCounterTip(QVPfCounterBase? counter, bool byPlayer) { }
    public void TryToShowTutorialHandClickForPayment() { }
    public void PlaySfxPaymentResult(bool success) { }
    public void PlaySfxPaymentResultWityJoy() { }

    public DescriptorElement.QVPaymentType PaymentMethod_GetMethod() => DescriptorElement.QVPaymentType.None;
    public void PaymentMethod_SetMethod(DescriptorElement.QVPaymentType type) { }
    public void PaymentMethod_Show() { }
    public void PaymentMethod_Hide() { }
    public void PaymentMethod_ShowOutline(bool show) { }
    public void PaymentMethod_SetInteractable(bool interactable) { }
    public bool PaymentMethod_IsTapped() => false;
    public void PaymentMethod_ForceTap() { }
    /// <summary>The hand that holds card or cash.</summary>
    public SceneObject GetParentHandOfPaymentMethod() => Object;
}
