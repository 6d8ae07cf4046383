namespace Game;

/// <summary>Hears what the player has done in the phone. The phone has paid and saved it already.</summary>
public sealed partial class QVTaskMyGameMain : IQVUIManagingAppEvents, IQVUIManagingAppEffect
{
    public void OnApp_Closed() { }
    public void OnApp_MoveToMainTab(QVTabMenuItemType mainTabType, QVTabMenuItemType subTabType) { }
    public void OnApp_OnPageShow(QVTabMenuItemType mainTabType) { }
    public void OnApp_OnPageHide(QVTabMenuItemType mainTabType) { }
    public void OnApp_Store_InventoryOrdered(QVEntityTypeContainer stockType, int orderedCount) { }
    public void OnApp_Manage_MenuLicense_MenuLicenseAcquired(QVMenuType.QVType menuType) { }
    public void OnApp_Manage_MenuPrice_MenuPriceSet(QVMenuType.QVType menuType, float newPrice) { }
    public void OnApp_Manage_Growth_SectionAcquired(int sectionLevel) { }

    public void OnApp_Staff_StaffHired(QVStaffType.QVKind staffRole, ulong staffID, QVStaffType.QVHiringStatus hiringStatus,
        QVPurchaseMethodType.QVType purchaseMethod) =>
        NotifyStaffHired(staffRole, staffID, hiringStatus, purchaseMethod);

    public void OnApp_Staff_StaffUpgradeCompleted(QVStaffType.QVKind staffRole, int newLevel) =>
        NotifyStaffLevelUpgraded(staffRole, newLevel);

    public void OnEffect_MoneyEarned(float amount) { }
    public void OnEffect_EnergyEarned(int amount) { }
    public void OnEvent_NotEnoughEnergy() { }
    public void OnEvent_NotEnoughMoney() { }
}
