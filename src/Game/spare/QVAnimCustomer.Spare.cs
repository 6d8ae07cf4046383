/*
 * Two more customer animations, each started through a play helper.
 */
namespace Game;

public sealed partial class QVAnimCustomer
{
    /// <summary>He sits already.</summary>
    public void AnimIdleSitDown() => _Play(Value, 3);
    public void AnimKioskCheckout() => _PlayPayment("TriggerKioskCheckout");
}
