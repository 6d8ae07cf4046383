using System.Numerics;
using Engine;

namespace Game;

/// <summary>Where customers pay: one at a time, with what he has offered.</summary>
public class QVPfCounterBase : QVPfInteractableObjectBase
{
    /// <summary>Half the size of the place where the change lands.</summary>
    public Vector2 _cashChangeHalfRange = new(0.1f);

    /// <summary>The day in which it stands: who sells here reports to it.</summary>
    public QVTaskMyGameMain? ParentTask { get; set; }
    public QVPfPosDeviceBase? PosDevice => null;
    public List<QVPfInstallableArea> InstallableAreaForBeverageMachine => [];

    public QVPfNPCCustomer? PendingCustomer { get; private set; }
    /// <summary>None until the customer holds out card or cash.</summary>
    public DescriptorElement.QVPaymentType PendingPaymentType { get; set; }
    public float PendingPaymentTotalPrice { get; private set; }
    public float PendingPaymentCash { get; private set; }

    public bool PendingOrder_RegisterCustomer(QVPfNPCCustomer? customer) => false;
    /// <summary>Forgets the customer only; his offer stays until <see cref="ClearCustomer"/>.</summary>
    public bool PendingOrder_UnregisterCustomer(QVPfNPCCustomer? customer) => false;

    public virtual void PendingOrder_SubmitRequestPayment(DescriptorElement.QVPaymentType paymentType, float totalPrice, float cash) =>
        (PendingPaymentType, PendingPaymentTotalPrice, PendingPaymentCash) = (paymentType, totalPrice, cash);

    public void ClearCustomer() =>
        (PendingCustomer, PendingPaymentType, PendingPaymentTotalPrice, PendingPaymentCash) = (null, default, 0, 0);

    public SceneObject GetCashChangePointTo() => Object;
    public SceneObject GetCashChangePointFrom() => Object;
    public Vector2 GetCashChangeHalfRange() => _cashChangeHalfRange;
    public SceneObject? GetCustomerGoOutPoint(int index) => null;

    public virtual bool TipBox_HasTipBox() => false;
    public virtual bool TipBox_IsValid() => false;
    public virtual void TipBox_Show(bool show) { }
    public virtual void TipBox_SetCurrentTip(float tip) { }
    public virtual void TipBox_SetMaxTip(float maximum) { }
    public virtual void TipBox_AddTip(float tip, SceneObject? source, bool byPlayer) { }
}
