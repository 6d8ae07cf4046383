using Engine;

namespace Game;

/// <summary>The close of the business day: who still waits is paid back, the report is shown, and the next day begins.</summary>
public sealed partial class QVTaskMyGameMain
{
    bool _isClosingCurrentCityInProgress;

    static ArchiveCityCustomerWaitingMenu _WaitingMenu => CityRecord.CustomerWaitingMenu;

    /// <summary>What closing now would cost; false when nobody has to be paid back. The loan is the part that the player's money does not cover.</summary>
    public bool TryGetPendingCustomerRefundInfo(out int pendingOrderCount, out float totalRefundAmount, out float loanNeededAmount)
    {
        (pendingOrderCount, totalRefundAmount, loanNeededAmount) = (0, 0, 0);
        foreach (var order in _WaitingMenu.GetAllCustomerWaitingMenuForAll(excludeServedInMenuServeTable: true) ?? [])
            (pendingOrderCount, totalRefundAmount) = (pendingOrderCount + 1, totalRefundAmount + order.PaidMoneyAmount);
        loanNeededAmount = MathF.Max(totalRefundAmount - Wallet.Money, 0);
        return pendingOrderCount > 0;
    }

    /// <summary>False while it is closing already, or when there is no report to show.</summary>
    public bool TryToCloseCurrentCityAndShowDailyReport()
    {
        if (_isClosingCurrentCityInProgress) return false;
        if (Pool.PopupObject<QVPfUIDailyReport>(QVObjectPoolItemType.QVPfUIDailyReport, null) is not { } report) return false;
        _isClosingCurrentCityInProgress = true;
        // At a counter he could still take money behind the report.
        if (_mainCharacter.IsAlive()) _mainCharacter.TryToLeaveOccupiedEntity();
        _EnableAllInput(false);
        Hub.Staff.Util_StopAllStaffWorking();
        Clock.Pause();
        Hub.Order.PauseOrderProcessing();
        _ProcessRefundAllPendingCustomer();
        int day = Saves.DayAndNight.GetCurrentGameTime().Day;
        report.ShowDialogBox(day, _parentLevel?.MenuPlaying?.UIEnergy, _ => _BeginNextDay(day));
        return true;
    }

    /// <summary>May leave the wallet below zero: the bank lends what is missing.</summary>
    void _ProcessRefundAllPendingCustomer()
    {
        if (!TryGetPendingCustomerRefundInfo(out int count, out float total, out _)) return;
        _RemoveWaitingOrders();
        Saves.DailyReport.TakeBackSales(Saves.GlobalItems.CurrentCity, count, total, true);
        if (total > 0) Wallet.ChangeMoney(-total);
    }

    static void _RemoveWaitingOrders()
    {
        var waiting = _WaitingMenu;
        bool isChanged = false;
        foreach (var table in waiting.GetMenuServeTableForCustomerWaitingMenuForAll() ?? [])
            foreach (var order in waiting.GetAllCustomerWaitingMenu(table, false) ?? [])
                isChanged |= waiting.RemoveCustomerWaitingMenu(table, order.OrderID, false);
        if (isChanged) waiting.Save();
    }

    static void _RemoveHandledOrders()
    {
        var waiting = _WaitingMenu;
        bool isChanged = false;
        foreach (var (table, orders) in waiting.MenuServeTable_GetAllHandledOrderIDs().ToList())
            foreach (ulong order in orders.Keys.ToList()) isChanged |= waiting.MenuServeTable_RemoveHandledOrderID(table, order, false);
        if (isChanged) waiting.Save();
    }

    void _BeginNextDay(int day)
    {
        Clock.MoveToNextDay(true);
        _SetAchievement(QVAchievementType.QVType.StartUpBeginner, day, isTold: false);
        _SetAchievement(QVAchievementType.QVType.BusinessDays, day, isTold: false);
        if (Saves.RVStatus.DayToApplyXPBoost > 0)
        {
            Saves.RVStatus.DayToApplyXPBoost = 0;
            Saves.RVStatus.Save();
        }
        _RemoveWaitingOrders();
        _RemoveHandledOrders();
        UserTask_ProcessComplete(QVTaskType.QVType.Task_CompleteBusinessDay, param4: day);
        _isClosingCurrentCityInProgress = false;
        StartRoutine(_CloseCurtainAndReload());
    }

    IEnumerator<Wait> _CloseCurtainAndReload()
    {
        GameState.IsGamePlaying = false;
        if (_parentLevel?._controller?.UI is { } ui) yield return Wait.Until(ui.CloseCurtain());
        NotifyReloadScene();
    }
}
