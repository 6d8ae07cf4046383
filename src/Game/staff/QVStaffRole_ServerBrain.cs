/*
 * Finds a hand-off table with a ready order and room on its tray, and serves that order as a job
 * of four timed steps. TryFindTask picks the table and takes the place; the first step searches
 * once more for that table, and the third hands _orderID and _orderedMenus to Serve. A search that
 * succeeds overwrites both fields, one that fails leaves them as they were.
 */
using System.Diagnostics.CodeAnalysis;
using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Puts paid orders on the trays of a hand-off table as soon as all their dishes are there.</summary>
public sealed class QVStaffRole_ServerBrain : QVStaffRoleBrainBase
{
    /// <summary>
    /// How often each dish is ordered: two soups and a tea become soup 2, tea 1.
    /// </summary>
    readonly Dictionary<QVMenuType.QVType, int> _orderedMenus = [];
    ulong _orderID;

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Server;

    StaffJob _Serving => field ??= new(QVStaffTaskType.ServeOrderToMenuServeTable, 0.2f,
        new(Staff_IdleNormal, Design.StaffInfo.Server_DelayBeforeScanPendingOrder, _ => !_Table.Tray_IsFull() && _TryFindServableOrder(_Table)),
        new(Staff_IdleNormal, Design.StaffInfo.Server_DelayBeforeServeAction),
        new(Staff_Server_Work, Design.StaffInfo.Server_DelayServeAnimation, _ => _Table.Serve(_orderID, _orderedMenus, QVWorkedByType.ByStaff)),
        new(Staff_IdleNormal, Design.StaffInfo.Server_DelayAfterServeBeforeNextScan));

    QVPfMenuServeTable _Table => (QVPfMenuServeTable)_Serving.Place!;

    public override bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        task = _SelectTable(agent) is { } table && _Serving.TryBegin(agent, table) ? _Serving.Task : null;
        return task is not null;
    }

    /// <summary>His own comes first.</summary>
    QVPfMenuServeTable? _SelectTable(QVPfNPCStaffAgent agent)
    {
        QVPfMenuServeTable? first = null;
        foreach (var table in Stock.MenuServeTable_GetAll().Values)
        {
            // With two tables ready and neither his own, the first is returned but the fields hold
            // the second's order. That is why the job's first step must search again.
            if (!_CanUse(table, agent) || table.Tray_IsFull() || !_TryFindServableOrder(table)) continue;
            if (table.Occupier_GetOccupyingStaff(QVStaffPointType.Working) == agent) return table;
            first ??= table;
        }
        return first;
    }

    protected override QVIWorkTarget? _SelectStandbyTarget(QVPfNPCStaffAgent agent) => _NearestStandby(Stock.MenuServeTable_GetAll(), agent);

    /// <summary>The first order that has all its dishes.</summary>
    bool _TryFindServableOrder(QVPfMenuServeTable table)
    {
        var waiting = CityRecord.CustomerWaitingMenu;
        foreach (var order in waiting.ShareOut())
        {
            // Being ready isn't enough: looked up by this table's type and the order's number, the
            // same order must come back.
            if (!order.IsReady || waiting.GetCustomerWaitingMenuOf(table.EntityType.InteractableType, order.OrderID) != order) continue;
            _orderID = order.OrderID;
            _orderedMenus.Clear();
            foreach (var menu in order.OrderedMenu) _orderedMenus[menu] = _orderedMenus.GetValueOrDefault(menu) + 1;
            return true;
        }
        return false;
    }
}
