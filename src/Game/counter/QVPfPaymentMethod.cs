using Engine;

namespace Game;

/// <summary>The card or the cash that a customer holds out.</summary>
public sealed class QVPfPaymentMethod : QVPfInteractableTappableObject
{
    public DescriptorElement.QVPaymentType PaymentType { get; private set; } = DescriptorElement.QVPaymentType.CreditCard;

    public void SetPaymentMethod(DescriptorElement.QVPaymentType paymentType) => PaymentType = paymentType;
    public void ShowPaymentMethod() { }
    public void HidePaymentMethod() { }
    public bool IsPaymentMethodTapped() => false;
    /// <summary>As the staff take it: nobody touches it and nothing sounds.</summary>
    public void ForceTap() { }
    public SceneObject GetTutorialHandPoint() => Object;
}
