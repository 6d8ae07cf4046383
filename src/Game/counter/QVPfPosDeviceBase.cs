using Engine;

namespace Game;

/// <summary>The screen of a till.</summary>
public abstract class QVPfPosDeviceBase : Component
{
    /// <summary>Back to waiting.</summary>
    public virtual void Cleanup() { }
    public virtual void SetPaymentMethod(DescriptorElement.QVPaymentType paymentType, float totalPrice, float cashReceived,
        SceneObject? holder)
    { }
    /// <summary>The change that is laid out so far.</summary>
    public virtual void SetPaymentCashGiving(float amount) { }
    public virtual void NotifyPaymentCorrect(bool byPlayer) { }
    public virtual void NotifyCustomerLeave() { }
    // The sum that the player has to look at blinks.
    public virtual void ShowMoneyGuide_Total(bool show) { }
    public virtual void ShowMoneyGuide_Change(bool show) { }
    public virtual SceneObject GetMoneyGuidePoint_Total() => Object;
    public virtual SceneObject GetMoneyGuidePoint_Change() => Object;
}
