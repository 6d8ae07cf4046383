using Engine;

namespace Game;

/// <summary>The close of the business day: who still waits is paid back, the report is shown, and the next day begins.</summary>
public sealed partial class QVTaskMyGameMain
{
    bool _isClosingCurrentCityInProgress;

    static ArchiveCityCustomerWaitingMenu? _WaitingMenu => Managers.Instance?.Archive.CurrentCityData()?.CustomerWaitingMenu;

    /// <summary>What closing now would cost. The loan is the part that the player's money does not cover.</summary>
    public bool TryGetPendingCustomerRefundInfo(out int pendingOrderCount, out float totalRefundAmount, out float loanNeededAmount)
    {
        (pendingOrderCount, totalRefundAmount, loanNeededAmount) = (0, 0, 0);
        if (_WaitingMenu is not { } waiting) return false;
        foreach (var order in waiting.GetAllCustomerWaitingMenuForAll(false) ?? []) (pendingOrderCount, totalRefundAmount) = (pendingOrderCount + 1, totalRefundAmount + order.PaidMoneyAmount);
        loanNeededAmount = MathF.Max(totalRefundAmount - Managers.Instance!.Archive.Items.Money, 0);
        return true;
    }

    /// <summary>False while it is closing already, or when there is no report to show.</summary>
    public bool TryToCloseCurrentCityAndShowDailyReport()
    {
        if (_isClosingCurrentCityInProgress || Managers.Instance is not { } managers) return false;
        if (managers.ObjectPool.PopupObject<QVPfUIDailyReport>(QVObjectPoolItemType.QVPfUIDailyReport, null) is not { } report) return false;
        _isClosingCurrentCityInProgress = true;
        _EnableAllInput(false);
        QVGameManager.Instance?.DayAndNight.Pause();
        _ProcessRefundAllPendingCustomer(managers);
        int day = managers.Archive.DayAndNight.GetCurrentGameTime().Day;
        report.ShowDialogBox(day, _parentLevel?.MenuPlaying?.UIEnergy, _ => _BeginNextDay(managers.Archive, day));
        return true;
    }

    /// <summary>May leave the wallet below zero: the bank lends what is missing.</summary>
    void _ProcessRefundAllPendingCustomer(Managers managers)
    {
        if (!TryGetPendingCustomerRefundInfo(out int count, out float total, out _) || count == 0) return;
        _RemoveWaitingOrders();
        if (total <= 0) return;
        var wallet = managers.Archive.Items;
        wallet.Money -= total;
        Events.Broadcast("EVENT_MONEY_CHANGED", wallet.Money);
        Events.Broadcast("EVENT_MONEY_EARNING_EFFECT", -total);
        wallet.Save();
    }

    static void _RemoveWaitingOrders()
    {
        if (_WaitingMenu is not { } waiting) return;
        bool isChanged = false;
        foreach (var table in waiting.GetMenuServeTableForCustomerWaitingMenuForAll() ?? [])
            foreach (var order in waiting.GetAllCustomerWaitingMenu(table, false) ?? []) isChanged |= waiting.RemoveCustomerWaitingMenu(table, order.OrderID, false);
        if (isChanged) waiting.Save();
    }

    static void _RemoveHandledOrders()
    {
        if (_WaitingMenu is not { } waiting) return;
        bool isChanged = false;
        foreach (var (table, orders) in waiting.MenuServeTable_GetAllHandledOrderIDs().ToList())
            foreach (ulong order in orders.Keys.ToList()) isChanged |= waiting.MenuServeTable_RemoveHandledOrderID(table, order, false);
        if (isChanged) waiting.Save();
    }

    void _BeginNextDay(ArchiveManager archive, int day)
    {
        QVGameManager.Instance?.DayAndNight.MoveToNextDay(true);
        foreach (var achievement in (ReadOnlySpan<QVAchievementType.QVType>)[QVAchievementType.QVType.StartUpBeginner, QVAchievementType.QVType.BusinessDays])
            archive.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, achievement, fireEventOnComplete: false, day, null, doValueAccumulate: false, updateArchive: true);
        if (archive.RVStatus.DayToApplyXPBoost > 0)
        {
            archive.RVStatus.DayToApplyXPBoost = 0;
            archive.RVStatus.Save();
        }
        _RemoveWaitingOrders();
        _RemoveHandledOrders();
        _isClosingCurrentCityInProgress = false;
        NotifyReloadScene();
    }
}
