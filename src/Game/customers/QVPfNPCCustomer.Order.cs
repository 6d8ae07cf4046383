using Engine;

namespace Game;

/// <summary>What he orders, and the tray or the bag that he gets.</summary>
public sealed partial class QVPfNPCCustomer
{
    List<QVMenuType.QVType> _menuToOrder = [];

    /// <summary>0 until a counter takes him.</summary>
    public ulong CurrentCustomerOrderID { get; private set; }

    public void SetCustomerOrderID(ulong id) => CurrentCustomerOrderID = id;
    public void SetMenuToOrder(List<QVMenuType.QVType> menus) => _menuToOrder = menus;
    public List<QVMenuType.QVType> GetMenuToOrder() => _menuToOrder;
    public DescriptorElement.QVCustomerOrderType GetCurrentOrderType() => DescriptorElement.QVCustomerOrderType.None;

    public bool PerformMenuServing(QVPfMenuServeCustomerTrayOrBag? trayOrBag, DescriptorElement.QVCustomerOrderType orderType) => false;
    public QVPfMenuServeTableTray? PopupCustomerTray(SceneObject? parent) => null;
    public QVPfMenuServeCustomerTrayOrBag? PeekCustomerTray() => null;
    /// <summary>There is no chair for him: his tray becomes a bag.</summary>
    public void ChangeOrderTypeToGo() { }
}
