using Engine;

namespace Game;

/// <summary>A tray, on the hand-off table or with a customer. What lies on it belongs to it.</summary>
public sealed class QVPfMenuServeTableTray : QVPfMenuServeCustomerTrayOrBag
{
    public bool AddForHereMenus(Dictionary<QVMenuType.QVType, int>? menus, bool withEffect) => false;
    public bool PutForHereMenus(List<QVPfMenuObjectBase>? menus, bool withEffect) => false;
    public bool PushForHereMenu(QVPfMenuObjectBase? menu, bool withEffect) => false;
    public bool PutToGoBag() => false;
    public List<QVPfMenuObjectBase>? PopupAllForHereMenus(SceneObject? newParent) => null;
    public QVPfDeliveryBag? PopUpToGoBag(SceneObject? newParent) => null;
    /// <summary>Moves everything to a new tray at the same place.</summary>
    public QVPfMenuServeTableTray? PopUpForHereTray(SceneObject? newParent) => null;
    public Dictionary<QVMenuType.QVType, int> GetAllMenusOnTray() => [];
}
