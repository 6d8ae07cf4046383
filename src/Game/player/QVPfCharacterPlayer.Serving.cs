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
        var app = _uiMenuServeTableApp;
        _uiMenuServeTableApp = null;
        if (app.IsAlive()) app.HideDialog();
    }

    void _OnButtonServeMenu(QVPfMenuServeTable table, QVPfUIMenuServeTableAppItem serveOrder)
    {
        var (order, menus) = (serveOrder.OrderID, serveOrder.GetOrderedMenu());
        if (table.Tray_IsFull()) _Tell(QVLocaleHandler.MessageNoSpaceInServeTable);
        else if (!CityRecord.CustomerWaitingMenu.IsReady(order)) _TellWhatToDoFor(order, menus);
        else if (table.Serve(order, menus, QVWorkedByType.ByPlayer))
        {
            Audio.PlaySfxOrderReady();
            if (_uiMenuServeTableApp is not { } app) return;
            app.NotifyMenuServeSucceeded(out bool needHandOnExit);
            if (needHandOnExit) _uiQueryExitEntity?.TryToShowTutorialHandClick();
        }
    }

    /// <summary>To fetch a dish that is finished; else to cook.</summary>
    static void _TellWhatToDoFor(ulong order, Dictionary<QVMenuType.QVType, int> menus)
    {
        var texts = QVLocaleHandler.Instance;
        CityRecord.Needs_LookRound();
        foreach (var menu in menus.Keys)
        {
            if (CityRecord.Needs_StageOf(order, menu, out var machine) != ArchiveCityWrapper.DishStage.TakingOut) continue;
            Managers.Instance!.UtilShowInformMessage(texts.GetLocalizedString(nameof(QVTaskType.QVType.Task_CollectProcessingUnit),
                texts.NameOfEntityType(machine), texts.NameOfEntityType(menu)));
            return;
        }
        _Tell(QVLocaleHandler.TextNoDishInServingStation);
    }

    void _OnXPBoostApplied()
    {
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(ParentTask?.UI_DayAndTime_GetCenterPosition() ?? default, playSfx: true,
            playHaptic: false);
        ParentTask?.UI_DayAndTime_StoreLevel_RefreshXPBoostStatus();
    }
}
