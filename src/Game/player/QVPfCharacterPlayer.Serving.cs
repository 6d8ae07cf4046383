using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>Handing orders out at the pickup table, ticket by ticket.</summary>
public sealed partial class QVPfCharacterPlayer
{
    QVPfUIMenuServeTableApp? _uiMenuServeTableApp;

    void _HandleActionMenu_MenuServeTableOccupy()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfMenuServeTable table) return;
        if (!_TryToOccupy(table, QVActionMenuModeHandler.QVActionMenuMode.None, QVActionMenuType.QVType.Entity_Unoccupy,
            onLeaving: _TryToClearMenuServeTableApp)) return;
        _uiMenuServeTableApp = Pool.PopupObject<QVPfUIMenuServeTableApp>(QVObjectPoolItemType.QVPfUIMenuServeTableApp, Object);
        if (_uiMenuServeTableApp is not { } app) return;
        (app.OnButtonServeMenu, app.OnXPBoostApplied) = (_OnButtonServeMenu, _OnXPBoostApplied);
        app.ShowDialog(table, (_, _) =>
        {
            _uiMenuServeTableApp = null;
            TryToLeaveOccupiedEntity();
        });
    }

    /// <summary>It slides out by itself.</summary>
    void _TryToClearMenuServeTableApp()
    {
        var app = _uiMenuServeTableApp;
        _uiMenuServeTableApp = null;
        if (app.IsAlive()) app.HideDialog();
    }

    void _OnButtonServeMenu(QVPfMenuServeTable table, QVPfUIMenuServeTableAppItem serveOrder)
    {
        var (tableType, order, menus) = (table.EntityType.InteractableType, serveOrder.OrderID, serveOrder.GetOrderedMenu());
        var waiting = CityRecord.CustomerWaitingMenu;
        if (table.Tray_IsFull())
        {
            Managers.Instance!.UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.MessageNoSpaceInServeTable, 1);
            return;
        }
        // An order that is on a tray already would strand there.
        if (menus.Count == 0 || waiting.GetCustomerWaitingMenuOf(tableType, order) is null
            || waiting.MenuServeTable_HasOrderInTable(tableType, order)) return;
        if (!CityRecord.Pantry_HasAllMenusFor(order, menus))
        {
            Managers.Instance!.UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.TextNoDishInServingStation, 1);
            return;
        }
        var orderType = _GetCustomerOrderTypeDuringServing(table);
        if (table.Tray_TryToPutMenuOnTray(QVWorkedByType.ByPlayer, order, orderType, menus, true) is null) return;
        foreach (var (menu, count) in menus) CityRecord.Pantry_ConsumeMenuAuto(menu, count, false);
        Audio.PlaySfxOrderReady();
        waiting.MenuServeTable_AddHandledOrderID(tableType, order, orderType, true);
        CityRecord.SavePantry();
        _Report(QVTaskType.QVType.Task_ServeCustomer, table.EntityType);
        if (_uiMenuServeTableApp is { } app)
        {
            app.TryToRemoveOrderIDFromList(order, true);
            app.RefreshMenuServeItemStatus(true);
            app.NotifyMenuServeSucceeded(out bool needHandOnExit);
            if (needHandOnExit) _uiQueryExitEntity?.TryToShowTutorialHandClick();
        }
        ParentTask?.AddStoreExpByServing(QVWorkedByType.ByPlayer, 1);
        serveOrder.EnableButton(false);
        Messages.MenuServed.Send();
    }

    /// <summary>For here while there is a free chair for everybody whose tray already stands there.</summary>
    internal static QVCustomerOrderType _GetCustomerOrderTypeDuringServing(QVPfMenuServeTable table) =>
        QVGameManager.Instance!.Stock.GetEmptyTableChairCountForCustomer(false) > table.GetOrderCount_ForHere()
            ? QVCustomerOrderType.ForHere : QVCustomerOrderType.ToGo;

    void _OnXPBoostApplied()
    {
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(ParentTask?.UI_DayAndTime_GetCenterPosition() ?? default, playSfx: true,
            playHaptic: false);
        ParentTask?.UI_DayAndTime_StoreLevel_RefreshXPBoostStatus();
    }
}
