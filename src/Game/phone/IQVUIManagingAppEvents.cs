/*
 * Lets a listener follow pages, orders, licences, prices, sections and staff; the calls below
 * return nothing, so a listener cannot refuse an action through its answer.
 */
namespace Game;

/// <summary>Hears what the player does in the phone.</summary>
public partial interface IQVUIManagingAppEvents
{
    void OnApp_Closed();
    void OnApp_OnPageShow(QVTabMenuItemType mainTabType);
    void OnApp_OnPageHide(QVTabMenuItemType mainTabType);
    /// <summary>One line of a paid cart, in boxes.</summary>
    void OnApp_Store_InventoryOrdered(QVEntityTypeContainer stockType, int orderedCount);
    void OnApp_Manage_MenuLicense_MenuLicenseAcquired(QVMenuType.QVType menuType);
    void OnApp_Manage_MenuPrice_MenuPriceSet(QVMenuType.QVType menuType, float newPrice);
    void OnApp_Manage_Growth_SectionAcquired(int sectionLevel);
    void OnApp_Staff_StaffHired(
        QVStaffType.QVKind staffRole, ulong staffID, QVStaffType.QVHiringStatus hiringStatus, QVPurchaseMethodType.QVType purchaseMethod);
    /// <summary>
    /// Gives the role and its new level but no staff ID, unlike the call for hiring.
    /// </summary>
    void OnApp_Staff_StaffUpgradeCompleted(QVStaffType.QVKind staffRole, int newLevel);
}
