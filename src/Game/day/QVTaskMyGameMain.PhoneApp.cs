/*
 * LaunchOrderApp takes the phone from the pool, or keeps the open one, chooses the page and shows
 * it. From then on the OnApp_ methods turn what the phone reports into finished goals,
 * achievements and a refreshed store. _hasSeenMenuPrices lives from one launch to the closing, and
 * GameState holds the ingredient to order first, which is chosen at launch and again once it has
 * been ordered.
 */
using Engine;

namespace Game;

/// <summary>Opens the phone and hears what the player has done in it. The phone has paid and saved it already.</summary>
public sealed partial class QVTaskMyGameMain : IQVUIManagingAppEvents, IQVUIManagingAppEffect
{
    QVPfUIOrderApp? _uiOrderApp;
    /// <summary>
    /// Set when the price page is shown and used up in OnApp_Closed.
    /// </summary>
    bool _hasSeenMenuPrices;

    /// <summary>Opens the phone, or turns to the page when it is open.</summary>
    public void LaunchOrderApp(QVTabMenuItemType appType, QVTabMenuItemType subTab)
    {
        // One that is still going down comes up again.
        if (!_uiOrderApp.IsAlive() || _uiOrderApp.IsObjectPooled())
            _uiOrderApp = Pool.PopupObject<QVPfUIOrderApp>(QVObjectPoolItemType.QVPfUIOrderApp, null);
        if (_uiOrderApp is null) return;
        // Reset before the page is chosen, so that a price page shown from here on counts.
        _hasSeenMenuPrices = false;
        GameState.TempTutorial_OrderApp_IngredientToOrder = _FindWhatToOrderFirst();
        _uiOrderApp.SetActiveTabMenu(appType, subTab);
        _uiOrderApp.ShowDialog(Object);
        _ShowGoalOnStreet();
        _TryToClearHandClick();
    }

    /// <summary>Whoever has looked at the prices knows where they are set.</summary>
    public void OnApp_Closed()
    {
        _ShowGoalOnStreet();
        // Looking is enough, even if no price was changed. The goal's own target is handed back,
        // so it is completed for whichever dish it names.
        if (_hasSeenMenuPrices && _CurrentGoal is { TaskType: QVTaskType.QVType.Task_SetPriceOfMenuInApp } goal)
            UserTask_ProcessComplete(goal.TaskType, goal.TargetEntityType1);
        _hasSeenMenuPrices = false;
        // He has been where the way led.
        if (_shownLead.IsInPhone) GameState.IsWayAsked = false;
        // Comes last, so that the guide is drawn from the goal and the asked way as they are after
        // the changes above.
        _RefreshGuide();
    }

    public void OnApp_OnPageShow(QVTabMenuItemType mainTabType)
    {
        if (mainTabType == QVTabMenuItemType.Play_Manage_MenuPrice) _hasSeenMenuPrices = true;
    }

    public void OnApp_OnPageHide(QVTabMenuItemType mainTabType) { }

    /// <summary>
    /// A count of zero or less is no order. Ordering something other than the ingredient pointed at
    /// can still complete a goal for that stock, but the pointer stays where it is.
    /// </summary>
    public void OnApp_Store_InventoryOrdered(QVEntityTypeContainer stockType, int orderedCount)
    {
        if (orderedCount <= 0) return;
        UserTask_ProcessComplete(QVTaskType.QVType.Task_OrderInventory, stockType);
        if (GameState.TempTutorial_OrderApp_IngredientToOrder != stockType) return;
        // It is on its way: the hands go on to what comes next.
        GameState.TempTutorial_OrderApp_IngredientToOrder = _FindWhatToOrderFirst();
        _uiOrderApp?.NotifyGoalChanged();
    }

    /// <summary>
    /// The menu is acquired first, because the achievement takes the number of all acquired menus
    /// and not a step of one: with two before, the third passes 3.
    /// </summary>
    public void OnApp_Manage_MenuLicense_MenuLicenseAcquired(QVMenuType.QVType menuType)
    {
        Saves.MenuPrice.AcquireMenu(menuType, true);
        _city?.Store?.MenuTag_RefreshLockStatus(menuType);
        UserTask_ProcessComplete(QVTaskType.QVType.Task_AcquireLicence, menuType);
        _SetAchievement(QVAchievementType.QVType.AcquireMenuLicense, Saves.MenuPrice.GetAllAcquiredMenus().Count);
    }

    public void OnApp_Manage_MenuPrice_MenuPriceSet(QVMenuType.QVType menuType, float newPrice)
    {
        _city?.Store?.MenuTag_RefreshPriceFor(menuType);
        UserTask_ProcessComplete(QVTaskType.QVType.Task_SetPriceOfMenuInApp, menuType);
    }

    /// <summary>
    /// Levels start at 1; zero or less is ignored. The cashier desk that belongs to the section is
    /// recorded as opened before the store section is refreshed.
    /// </summary>
    public void OnApp_Manage_Growth_SectionAcquired(int sectionLevel)
    {
        if (sectionLevel <= 0) return;
        _SetAchievement(QVAchievementType.QVType.ExpandStore, sectionLevel);
        UserTask_ProcessComplete(QVTaskType.QVType.Task_ExpandStore, param4: sectionLevel);
        CityRecord.GlobalData.Counter_SetOpened(Design.StoreSection.GetUnlockCashierDeskOf(sectionLevel), true, true);
        _RefreshStoreSection();
    }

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
