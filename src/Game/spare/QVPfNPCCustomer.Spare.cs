using static Game.DescriptorElement;
using static Game.QVPfNPCBodyPointManager;

namespace Game;

/// <summary>What guests could do, but nobody asks of them.</summary>
public partial class QVPfNPCCustomer
{
    public bool IsFemale => _isFemale;

    /// <summary>Takes a tray from the till, and gives back the one before. False while he carries his food.</summary>
    public bool PushCustomerTray(QVPfCustomerTray tray)
    {
        if (BodyPointManager?.PeekObject(QVBodyPointType.Waist) is QVPfCustomerTray) BodyPointManager.PopupObject(QVBodyPointType.Waist, null)?.DestroySelf();
        if (BodyPointManager?.PushObject(QVBodyPointType.Waist, tray, withEffect: true) != true) return false;
        tray.SetInteractable(false);
        return true;
    }

    /// <summary>Types his order himself.</summary>
    public void _OnShowKioskCheckout() => Object.Get<QVAnimCustomer>()?.AnimKioskCheckout();

    public QVPfMenuServeCustomerTrayOrBag? PeekCustomerTray() => _CarriesTray ? _customerTrayOrBagRef : null;
    public QVPaymentType PaymentMethod_GetMethod() => _paymentMethod?.PaymentType ?? QVPaymentType.None;
}
