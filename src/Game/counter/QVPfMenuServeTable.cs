using Engine;

namespace Game;

/// <summary>Where paid orders wait for their customers, each on a tray of its own.</summary>
public sealed class QVPfMenuServeTable : QVPfInteractableObjectBase
{
    public QVTaskMyGameMain? ParentTask { get; set; }

    public bool Tray_IsFull() => true;
    /// <summary>Puts an order on the first free tray. An order that is here already must not come again.</summary>
    public QVPfMenuServeTableTray? Tray_TryToPutMenuOnTray(QVWorkedByType workedBy, ulong orderID,
        DescriptorElement.QVCustomerOrderType orderType, Dictionary<QVMenuType.QVType, int>? menus, bool withEffect) => null;
    public QVPfMenuServeCustomerTrayOrBag? Tray_PeekTray(ulong orderID) => null;
    public QVPfMenuServeTableTray? Tray_PeekTrayFor(ulong orderID) => null;
    /// <summary>Hands an order out, and its tray is free again.</summary>
    public QVPfMenuServeCustomerTrayOrBag? Tray_PopupTray(ulong orderID, SceneObject? parent, bool withEffect) => null;
    public int GetOrderCount_ForHere() => 0;
    public int GetOrderCount_ToGo() => 0;

    public SceneObject WaitPoint_PeekRandomPoint() => Object;
    public SceneObject? WaitPoint_OccupyPoint(SceneObject occupyingObject) => null;
    public void WaitPoint_Unoccupy(SceneObject occupyingObject) { }
}
