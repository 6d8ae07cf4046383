namespace Game;

/// <summary>What counts for the daily report, and who was hired or trained.</summary>
public sealed partial class QVTaskMyGameMain
{
    public void DailyReport_AddIncomeForSales(QVMenuType.QVType soldType, bool updateArchive) { }
    public void DailyReport_AddCustomerCount(bool updateArchive) { }

    public void NotifyStaffHired(QVStaffType.QVKind staffRole, ulong staffID, QVStaffType.QVHiringStatus hiringStatus,
        QVPurchaseMethodType.QVType purchaseMethod) { }
    public void NotifyStaffLevelUpgraded(QVStaffType.QVKind staffRole, int newLevel) { }

    /// <summary>A new plot takes things.</summary>
    public void RegisterInstallableAreaOfFarmZone(QVPfZoneFarm? zone) { }
    public void RegisterInstallableAreaOfTableZone(QVPfZoneTable? zone) { }
}
