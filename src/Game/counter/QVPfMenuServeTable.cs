using Engine;
using static Game.DescriptorElement;
using Menu = Game.QVMenuType.QVType;

namespace Game;

/// <summary>Where paid orders wait for their customers, each on a tray of its own.</summary>
public sealed partial class QVPfMenuServeTable : QVPfInteractableObjectBase
{
    readonly Dictionary<ulong, QVPfMenuServeTableTray> _trayFilledCache = [];
    QVPfMenuServeTableTray[] _trays = [];

    public QVTaskMyGameMain? ParentTask { get; set; }

    protected override void _SetUp()
    {
        base._SetUp();
        _trays = [.. Object.FindOwnRow("_trays").Select(static tray => tray.Get<QVPfMenuServeTableTray>()!)];
    }

    /// <summary>
    /// Puts a waiting order out with all its dishes. Everything or nothing: it may stand here already, or its dishes be gone.
    /// </summary>
    public bool Serve(ulong orderID, Dictionary<Menu, int> menus, QVWorkedByType workedBy)
    {
        if (!CityRecord.CustomerWaitingMenu.IsReady(orderID) || !PutOut(orderID, menus, workedBy)) return false;
        foreach (var (menu, count) in menus) CityRecord.Pantry_ConsumeMenuAuto(menu, count, false);
        CityRecord.SavePantry();
        ParentTask?.UserTask_ProcessComplete(QVTaskType.QVType.Task_ServeCustomer, EntityType);
        ParentTask?.AddStoreExpByServing(workedBy, 1);
        foreach (var (menu, count) in menus) Messages.CompletedMenuConsumed.Send(menu, count);
        Messages.MenuServed.Send();
        return true;
    }

    /// <summary>Puts a waiting order on a tray or, when no chair is left for its guest, into a bag. False when it is out already.</summary>
    internal bool PutOut(ulong orderID, Dictionary<Menu, int> menus, QVWorkedByType workedBy)
    {
        var (waiting, type) = (CityRecord.CustomerWaitingMenu, EntityType.InteractableType);
        if (waiting.GetCustomerWaitingMenuOf(type, orderID) is null || waiting.MenuServeTable_HasOrderInTable(type, orderID)) return false;
        // Those whose trays stand here take their chairs first.
        var orderType = Stock.GetEmptyTableChairCountForCustomer(false) > GetOrderCount_ForHere() ? QVCustomerOrderType.ForHere : QVCustomerOrderType.ToGo;
        if (Tray_TryToPutMenuOnTray(workedBy, orderID, orderType, menus, true) is null) return false;
        waiting.MenuServeTable_AddHandledOrderID(type, orderID, orderType, true);
        return true;
    }

    public bool Tray_IsFull() => _FreeTray() is null;

    QVPfMenuServeTableTray? _FreeTray()
    {
        _VerifyAwake();
        foreach (var tray in _trays)
            if (!_trayFilledCache.ContainsValue(tray)) return tray;
        return null;
    }

    /// <summary>Puts an order on the first free tray. An order that is here already must not come again.</summary>
    public QVPfMenuServeTableTray? Tray_TryToPutMenuOnTray(QVWorkedByType workedBy, ulong orderID,
        QVCustomerOrderType orderType, Dictionary<Menu, int>? menus, bool withEffect)
    {
        if (menus is not { Count: > 0 } || _FreeTray() is not { } tray) return null;
        (tray.OrderID, tray.OrderTypeOnTray) = (orderID, orderType);
        if (!(orderType == QVCustomerOrderType.ForHere ? tray.AddForHereMenus(menus, withEffect) : tray.PutToGoBag())) return null;
        _trayFilledCache[orderID] = tray;
        Saves.Achievements.TryToUpdateValue(workedBy, QVAchievementType.QVType.SellMenus, true, 1, menus, true, false);
        Saves.Achievements.TryToUpdateValue(workedBy, QVAchievementType.QVType.ServeCustomers, true, 1, null, true, true);
        return tray;
    }

    public QVPfMenuServeTableTray? Tray_PeekTrayFor(ulong orderID) => _trayFilledCache.GetValueOrDefault(orderID);

    /// <summary>Hands an order out, and its tray is free again.</summary>
    public QVPfMenuServeCustomerTrayOrBag? Tray_PopupTray(ulong orderID, SceneObject? parent, bool withEffect)
    {
        if (Tray_PeekTrayFor(orderID) is not { } tray) return null;
        parent ??= tray.Object.Parent;
        QVPfMenuServeCustomerTrayOrBag? order = tray.OrderTypeOnTray == QVCustomerOrderType.ForHere
            ? tray.PopUpForHereTray(parent, withEffect) : tray.PopUpToGoBag(parent);
        if (order is not null) _trayFilledCache.Remove(orderID);
        return order;
    }

    public int GetOrderCount_ForHere() => _CountOf(QVCustomerOrderType.ForHere);

    int _CountOf(QVCustomerOrderType orderType)
    {
        int count = 0;
        foreach (var tray in _trayFilledCache.Values)
            if (tray.OrderTypeOnTray == orderType) count++;
        return count;
    }

    public SceneObject? WaitPoint_OccupyPoint(SceneObject occupyingObject) => WaitLine?.OccupyPoint(occupyingObject);
    public void WaitPoint_Unoccupy(SceneObject occupyingObject) => WaitLine?.UnoccupyPoint(occupyingObject);

    // Its solid body would lie between the player and the guests.
    public override void Occupier_OnOccupyingByPlayer(QVPfCharacterPlayer player) => TryToSetInteractable(false);
    public override void Occupier_OnUnoccupyingByPlayer(QVPfCharacterPlayer player) => TryToSetInteractable(true);

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        QVActionMenuType.WithFreeHands(QVActionMenuType.QVType.MenuServeTable_Occupy, VRToolBox, holdingBox);

    /// <summary>It stands in the city and is used again the next morning.</summary>
    public override void Cleanup()
    {
        base.Cleanup();
        foreach (var tray in _trays) tray.Cleanup();
        _trayFilledCache.Clear();
    }
}
