/*
 * Books sales and customers for the current city, and passes news of staff on to the hub, the
 * achievements and the goals. A hire from the phone and one for a postcard both end in
 * NotifyStaffHired, which has _SpawnOrRefreshStaff find or create the agent. The postcard's way
 * has to record the hire itself before that.
 */
namespace Game;

/// <summary>What counts for the daily report, and who was hired or trained.</summary>
public sealed partial class QVTaskMyGameMain
{
    /// <summary>
    /// The income is the menu's price at the moment of this call, so a price changed since the
    /// order counts with its new value.
    /// </summary>
    public void DailyReport_AddIncomeForSales(QVMenuType.QVType soldType, bool updateArchive) =>
        Saves.DailyReport.AddIncomeForSales(Saves.GlobalItems.CurrentCity, Saves.MenuPrice.GetPriceOf(soldType), updateArchive);

    public void DailyReport_AddCustomerCount(bool updateArchive) =>
        Saves.DailyReport.AddCustomerCount(Saves.GlobalItems.CurrentCity, updateArchive);

    /// <summary>
    /// Without isAdded the value is the total reached, such as the number of menus; with it the
    /// value is a step, such as the 1 for each staff upgrade.
    /// </summary>
    static void _SetAchievement(QVAchievementType.QVType type, int value, bool isAdded = false, bool isTold = true) =>
        Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, type, isTold, value, null, isAdded, updateArchive: true);

    public void NotifyStaffHired(QVStaffType.QVKind staffRole, ulong staffID, QVStaffType.QVHiringStatus hiringStatus,
        QVPurchaseMethodType.QVType purchaseMethod)
    {
        // Whom the player has just hired he is not offered any more.
        if (_Hud?.UIHireStaffByRV is { } offer && offer.GetStaffRole() == staffRole) offer.DisableRV();
        // Somebody who already has an agent only gets the new hiring status: no wave, no goal and
        // no second count for the achievement.
        if (_SpawnOrRefreshStaff(staffRole, staffID, hiringStatus, out bool isNewlyHired) is not { } agent || !isNewlyHired) return;
        agent.StandBesideOthers();
        agent.Wave();
        UserTask_ProcessComplete(QVTaskType.QVType.Task_HireStaff, param3: staffRole);
        Saves.Achievements.Util_TryToUpdate_StaffHired(staffRole, hiringStatus, fireEventOnComplete: true, 1, updateArchive: true);
    }

    public void NotifyStaffLevelUpgraded(QVStaffType.QVKind staffRole, int newLevel)
    {
        Hub.Staff.NotifyStaffLevelUpgraded(staffRole, newLevel);
        _SetAchievement(QVAchievementType.QVType.Staff_WorkingSpeed, 1, isAdded: true);
        UserTask_ProcessComplete(QVTaskType.QVType.Task_UpgradeStaff, param3: staffRole, param4: newLevel);
    }

    /// <summary>The postcard was read, so somebody comes for free.</summary>
    void _OnClickedHireStaffByAD(QVPfUIHireStaffByRV offer)
    {
        var role = offer.GetStaffRole();
        if (!CanHireStaffRoleByRV(role)) return;
        ulong id = Saves.ID.GetNextCommonID();
        // Recorded before NotifyStaffHired, because an agent starts work only if it counts as
        // hired.
        Saves.Staff.HireStaffTemporarily(id, role, true, true);
        NotifyStaffHired(role, id, QVStaffType.QVHiringStatus.HiredTemporarily, QVPurchaseMethodType.QVType.ByAD);
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(_Hud?.GetCenterPosition() ?? default, true, false);
    }

    /// <summary>
    /// A role without an unlock condition gives null, which is not false, and so passes. The count
    /// must be below the limit: with a limit of 3, two hired allow one more and three do not.
    /// </summary>
    internal static bool CanHireStaffRoleByRV(QVStaffType.QVKind role) => role != QVStaffType.QVKind.None
        && Design.StaffInfo.UnlockConditionOf(role)?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) != false
        && Saves.Staff.Util_GetAllStaffKindCount(role, true, true) < Design.StaffInfo.GetStaffMaxHireCount(role);
}
