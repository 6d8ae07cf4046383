/*
 * Counts the dishes of waiting orders, changes details of single orders and looks up which orders
 * a serve table handles. The counts start from _WaitingAnywhere, and an order for two of the same
 * dish adds two. The setters differ only in the field they write and share _Change for finding the
 * order and saving. Handled orders are kept apart, in a dictionary per table from order ID to
 * order type.
 */
using System.Numerics;

namespace Game;

using Menu = QVMenuType.QVType;
using OrderType = DescriptorElement.QVCustomerOrderType;
using ServeTable = QVInteractableType.QVType;

/// <summary>How many portions are waited for, and guests who wait elsewhere than at the hand-off table.</summary>
public sealed partial class ArchiveCityCustomerWaitingMenu
{
    /// <summary>The portions of each dish; none when nobody waits.</summary>
    public Dictionary<Menu, int>? GetAllCustomerWaitingMenus(bool excludeServedInMenuServeTable) =>
        MyHelper.ListToDictionaryCount(_WaitingAnywhere(excludeServedInMenuServeTable).SelectMany(static order => order.OrderedMenu).ToList());

    /// <summary>
    /// With nobody waiting the dictionary is null, and a dish that nobody ordered has no entry;
    /// both give 0.
    /// </summary>
    public int GetCustomerWaitingMenuCount(Menu menuType, bool excludeOrderInMenuServeTable) =>
        GetAllCustomerWaitingMenus(excludeOrderInMenuServeTable)?.GetValueOrDefault(menuType) ?? 0;

    /// <summary>Each dish once.</summary>
    public static List<Menu>? Util_CustomerWaitingMenuToMenuList(List<QVMenuWaitingCustomerData> pendingMenus) =>
        _ListOrNone(pendingMenus.SelectMany(static order => order.OrderedMenu).Distinct());

    /// <summary>
    /// The index is stored as given, without a check that such a point exists.
    /// </summary>
    public void SetCustomerWaitingMenuWaitingPoint(ServeTable menuServeTable, ulong orderID, int waitingPointIndex, bool updateArchive) =>
        _Change(menuServeTable, orderID, updateArchive, order => order.WaitingPointIndex = waitingPointIndex);

    /// <summary>How far his car has come.</summary>
    public void SetCustomerWaitingMenuMovedDistance(ServeTable menuServeTable, ulong orderID, float movedDistance, bool updateArchive) =>
        _Change(menuServeTable, orderID, updateArchive, order => order.CustomerCarMovedDistance = movedDistance);

    public void SetCustomerWaitingMenuLocalTransform(ServeTable menuServeTable, ulong orderID, bool useLocalEulerAngle,
        Vector3 localEulerAngle, bool updateArchive) => _Change(menuServeTable, orderID, updateArchive,
            order => (order.UseLocalEulerAngle, order.LocalEulerAngle) = (useLocalEulerAngle, localEulerAngle));

    /// <summary>
    /// An unknown order returns before the change and the save, and the caller is not told. Passing
    /// false for updateArchive still changes the order in memory, so several changes can share one
    /// later save.
    /// </summary>
    void _Change(ServeTable menuServeTable, ulong orderID, bool updateArchive, Action<QVMenuWaitingCustomerData> change)
    {
        if (GetCustomerWaitingMenuOf(menuServeTable, orderID) is not { } order) return;
        change(order);
        SaveIf(updateArchive);
    }

    /// <summary>On any table.</summary>
    public bool MenuServeTable_HasOrderInTable(ulong orderID) => _menuServeTableOrders.Values.Any(handled => handled.ContainsKey(orderID));

    /// <summary>
    /// Null when the table has no entry yet. Otherwise this is the stored dictionary itself, so
    /// later changes show through it.
    /// </summary>
    public IReadOnlyDictionary<ulong, OrderType>? MenuServeTable_GetHandledOrderIDs(ServeTable menuServeTableType) =>
        _menuServeTableOrders.GetValueOrDefault(menuServeTableType);

    /// <summary>
    /// A missing table and a missing order both give ToGo, so this answer does not prove that the
    /// order is handled here.
    /// </summary>
    public OrderType MenuServeTable_GetOrderTypeOfOrderID(ServeTable menuServeTableType, ulong handledOrderID) =>
        MenuServeTable_GetHandledOrderIDs(menuServeTableType)?.GetValueOrDefault(handledOrderID, OrderType.ToGo) ?? OrderType.ToGo;
}
