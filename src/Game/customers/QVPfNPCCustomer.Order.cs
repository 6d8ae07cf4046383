using Engine;
using static Game.DescriptorElement;
using static Game.QVPfNPCBodyPointManager;

namespace Game;

/// <summary>What he orders, and the tray or the bag that he gets.</summary>
public partial class QVPfNPCCustomer
{
    List<QVMenuType.QVType> _menuToOrder = [];
    QVPfMenuServeCustomerTrayOrBag? _customerTrayOrBagRef;
    QVCustomerOrderType _currentCustomerOrderType;

    /// <summary>0 until a counter takes him.</summary>
    public ulong CurrentCustomerOrderID { get; private set; }

    bool _CarriesTray => _currentCustomerOrderType == QVCustomerOrderType.ForHere && _customerTrayOrBagRef.IsAlive();

    public void SetCustomerOrderID(ulong id) => CurrentCustomerOrderID = id;

    public void SetMenuToOrder(List<QVMenuType.QVType> menus) => _menuToOrder = menus;

    public List<QVMenuType.QVType> GetMenuToOrder() => _menuToOrder;

    public QVCustomerOrderType GetCurrentOrderType() => _currentCustomerOrderType;

    /// <summary>Takes his order: a tray before him, a bag in his hand. False when he has one already.</summary>
    public bool PerformMenuServing(QVPfMenuServeCustomerTrayOrBag? trayOrBag, QVCustomerOrderType orderType)
    {
        if (!trayOrBag.IsAlive() || _customerTrayOrBagRef.IsAlive()) return false;
        (_customerTrayOrBagRef, _currentCustomerOrderType) = (trayOrBag, orderType);
        _Carry(trayOrBag, withEffect: true);
        return true;
    }

    void _Carry(QVPfMenuServeCustomerTrayOrBag trayOrBag, bool withEffect)
    {
        if (trayOrBag is QVPfDeliveryBag bag) bag.IsCarried = true;
        BodyPointManager?.PushObject(_currentCustomerOrderType == QVCustomerOrderType.ForHere
            ? QVBodyPointType.Waist : QVBodyPointType.RightHand, trayOrBag, withEffect);
    }

    /// <summary>Hands his tray over; a bag stays with him.</summary>
    public QVPfMenuServeTableTray? PopupCustomerTray(SceneObject? parent)
    {
        if (!_CarriesTray || BodyPointManager?.PopupObject(QVBodyPointType.Waist, parent) is not { } held) return null;
        bool isHis = held == _customerTrayOrBagRef;
        _customerTrayOrBagRef = null;
        return isHis ? held as QVPfMenuServeTableTray : null;
    }

    /// <summary>Lifts it to his mouth, again and again.</summary>
    public void Consume(QVMenuType.QVType dish)
    {
        bool isDrink = QVMenuType.IsTypeDrink(dish);
        Object.FindOwn(isDrink ? "_rootForEatingFoodDrink" : "_rootForEatingFoodDisert")?.GetBelow<MeshRenderer>(inactive: true)?.Mesh = PersonTools.Mouthful(dish);
        InvokeAnim(isDrink ? QVNPCAnimType.Customer_Upper_Drinking : QVNPCAnimType.Customer_Upper_Eating);
    }

    /// <summary>There is no chair for him: his tray becomes a bag.</summary>
    public void ChangeOrderTypeToGo()
    {
        if (!_CarriesTray) return;
        _currentCustomerOrderType = QVCustomerOrderType.ToGo;
        BodyPointManager?.Cleanup();
        var bag = Pool.PopupObject<QVPfDeliveryBag>(QVObjectPoolItemType.QVPfDeliveryBag, Object);
        _customerTrayOrBagRef = bag;
        if (bag is not null) _Carry(bag, withEffect: false);
    }
}
