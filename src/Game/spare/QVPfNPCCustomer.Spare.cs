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
    public bool IsLeftHandFull() => BodyPointManager?.IsBodyFull(QVBodyPointType.LeftHand) == true;
    public bool IsRightHandFull() => BodyPointManager?.IsBodyFull(QVBodyPointType.RightHand) == true;

    /// <summary>The same dishes, in whatever order.</summary>
    public static bool _CompareTwoMenu(List<QVMenuType.QVType>? menu1, List<QVMenuType.QVType>? menu2) =>
        menu1 is { Count: > 0 } && menu2 is not null && menu1.Order().SequenceEqual(menu2.Order());

    public QVPaymentType PaymentMethod_GetMethod() => _paymentMethod?.PaymentType ?? QVPaymentType.None;
}
