namespace Game;

public sealed partial class QVAnimCustomer
{
    public void AnimKioskCheckout() => _PlayPayment("TriggerKioskCheckout");
}
