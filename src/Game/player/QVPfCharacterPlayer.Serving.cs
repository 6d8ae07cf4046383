/*
 * Lets the player stand at the pickup table and serve orders from an app window. The window and
 * the place end together, whichever closes first: closing the window leaves the table, and leaving
 * the table hides the window. Both paths clear _uiMenuServeTableApp before going on, which keeps
 * them from closing each other in a circle.
 */
using Engine;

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
        // The field is emptied before hiding, so that a closing callback finds no window left to
        // hide.
        var app = _uiMenuServeTableApp;
        _uiMenuServeTableApp = null;
        if (app.IsAlive()) app.HideDialog();
    }

    void _OnButtonServeMenu(QVPfMenuServeTable table, QVPfUIMenuServeTableAppItem serveOrder)
    {
        var (order, menus) = (serveOrder.OrderID, serveOrder.GetOrderedMenu());
        // The first obstacle decides the message: a full tray is reported before a dish that is
        // not ready. If Serve itself refuses, nothing is shown.
        if (table.Tray_IsFull()) _Tell(QVLocaleHandler.MessageNoSpaceInServeTable);
        else if (!CityRecord.CustomerWaitingMenu.IsReady(order)) _Tell(QVLocaleHandler.TextNoDishInServingStation);
        else if (table.Serve(order, menus, QVWorkedByType.ByPlayer))
        {
            Audio.PlaySfxOrderReady();
            if (_uiMenuServeTableApp is not { } app) return;
            app.NotifyMenuServeSucceeded(out bool needHandOnExit);
            if (needHandOnExit) _uiQueryExitEntity?.TryToShowTutorialHandClick();
        }
    }

    void _OnXPBoostApplied()
    {
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(ParentTask?.UI_DayAndTime_GetCenterPosition() ?? default, playSfx: true,
            playHaptic: false);
        ParentTask?.UI_DayAndTime_StoreLevel_RefreshXPBoostStatus();
    }
}
