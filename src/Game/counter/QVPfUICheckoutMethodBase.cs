using System.Numerics;
using Engine;

namespace Game;

/// <summary>The pad on which the player settles a payment.</summary>
public abstract class QVPfUICheckoutMethodBase : QVObjectPoolItemBase
{
    public DescriptorElement.QVPaymentType _paymentType;
    /// <summary>The amount that is typed or laid out; the second one when it is confirmed.</summary>
    public Action<DescriptorElement.QVPaymentType, float>? OnCheckoutChanged, OnCheckoutComplete;

    public DescriptorElement.QVPaymentType PaymentType => _paymentType;
    public float TotalPrice { get; set; }
    public float SubmittedCash { get; set; }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => Cleanup();
    public virtual void Cleanup() => (OnCheckoutChanged, OnCheckoutComplete) = (null, null);

    /// <summary>The change flies from one point to somewhere around the other.</summary>
    public abstract void StartCheckout(SceneObject? posFromInWorld, SceneObject? posToInWorld, Vector2 cashPositionHalfRange);
    /// <summary>Slides away and goes back to the pool.</summary>
    public abstract void StopCheckout();
    /// <summary>A hand shows key by key what to press.</summary>
    public abstract void StartCheckoutTutorial();
    public abstract void StopCheckoutTutorial();
}
