/*
 * Checks that screens which are already open follow changes in the saved game. The tests share one
 * pattern: show the screen, see that a button or panel is in its first state, change the save
 * directly, let 70 frames pass and look again. The screen is neither told nor shown anew in
 * between, so it has to notice the change by itself.
 */
using static Game.QVStaffType;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

/// <summary>The store goes on while a screen is open: money comes in, the store's level rises, people leave, guests get their food.</summary>
public sealed class OpenScreenTests : GameTest
{
    [Fact]
    public void The_phone_sells_what_a_new_level_has_opened()
    {
        var phone = Pop<QVPfUIOrderApp>(Key.QVPfUIOrderApp);
        // The page is chosen before the phone is shown, so that the recipe cards can be found on
        // it.
        phone.SetActiveTabMenu(QVTabMenuItemType.Play_Manage, QVTabMenuItemType.Play_Manage_License);
        phone.ShowDialog(null);
        Frames(70);
        // Single also fails if there are two cards for the same recipe.
        var recipe = phone.Object.GetAllBelow<QVPfUIOrderAppPageManageMenuLicenseItem>().Single(static card => card.MenuType == QVMenuType.QVType.CornBread);
        Assert.False(recipe._btnAcquire!.Object.IsActive);
        Saves.Status.BusinessLevel_SetCurrentLevel(2, false);
        Frames(70);
        // The same card is looked at as before, so it must have been refreshed in place.
        Assert.True(recipe._btnAcquire.Object.IsActive);
    }

    [Fact]
    public void Land_can_be_bought_as_soon_as_the_level_is_there()
    {
        QVEntityTypeContainer plot = QVInteractableType.QVType.FarmZone_7;
        var dialog = Pop<QVPfUIQueryBuyEntity>(Key.QVPfUIQueryBuyEntity);
        // Nothing is bought here, so the answer is ignored; the buy button alone tells whether the
        // level is enough.
        dialog.ShowDialogBox(plot, true, static (_, _, _) => { });
        Assert.False(dialog._btnBuy!.Object.IsActive);
        Saves.Status.BusinessLevel_SetCurrentLevel(60, false);
        Frames(70);
        Assert.True(dialog._btnBuy.Object.IsActive);
    }

    [Fact]
    public void Who_goes_home_leaves_his_place_to_the_next()
    {
        // Hires cleaners up to the limit, because only a full crew locks the button. Each one
        // needs an id of his own.
        for (int i = 0; i < Design.StaffInfo.GetStaffMaxHireCount(QVKind.Cleaner); i++)
            Saves.Staff.HireStaffPermanantly(Saves.ID.GetNextCommonID(), QVKind.Cleaner, false);
        var dialog = Pop<QVPfUIQueryHireStaff>(Key.QVPfUIQueryHireStaff);
        dialog.ShowDialogBox(QVKind.Cleaner, true, null, null, static _ => { }, null);
        Frames(70);
        Assert.False(dialog._btnHireTempByEnergy!.GetEnabled());
        // One departure is enough to open a place, whoever it is.
        Saves.Staff.RemoveStaff(Saves.Staff.GetAllHiredStaff(QVKind.Cleaner, true, true)!.Keys.First(), false);
        Frames(70);
        Assert.True(dialog._btnHireTempByEnergy.GetEnabled());
    }

    [Fact]
    public void A_goal_can_be_claimed_as_soon_as_it_is_reached()
    {
        var goals = Pop<QVPfUIAchievements>(Key.QVPfUIAchievements);
        goals.ShowDialogBox(true, null, null);
        Frames(70);
        // No reward may be ready at the start, otherwise the check at the end would prove nothing.
        Assert.DoesNotContain(goals.Object.GetAllBelow<QVPfUIAchievementsItem>(), static row => row._buttonCollectReward!.GetEnabled());
        // Adds 1000 to the value behind each row. It need not be enough for every goal, since a
        // single reward that can be collected satisfies the last check.
        foreach (var row in goals.Object.GetAllBelow<QVPfUIAchievementsItem>())
            Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByStaff, Design.Achievements.GetAchievementTypeOf(row.AchievementID), true, 1000, null, true, false);
        Frames(70);
        // The rows are searched for again, so it does not matter whether the screen kept or
        // replaced them.
        Assert.Contains(goals.Object.GetAllBelow<QVPfUIAchievementsItem>(), static row => row._buttonCollectReward!.GetEnabled());
    }

    [Fact]
    public void An_order_comes_when_it_is_paid_and_goes_when_it_is_served()
    {
        const QVInteractableType.QVType Table = QVInteractableType.QVType.MenuServeTable_Front;
        var orders = Pop<QVPfUIDialogCustomerOrder>(Key.QVPfUIDialogCustomerOrder);
        orders.ShowDialogBox(true, null);
        // The table and the number 7 name the order; the removal below must use the same two to
        // hit it.
        CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(Table, 7, 8, DescriptorElement.QVCustomerType.Customer1, 4, 0, 0, [QVMenuType.QVType.Bread], false);
        Frames(70);
        Assert.True(orders._rootHasCustomerOrder!.IsActive);
        CityRecord.CustomerWaitingMenu.RemoveCustomerWaitingMenu(Table, 7, false);
        Frames(70);
        // With its only order gone, the screen has to switch to the panel for an empty list.
        Assert.True(orders._rootNoCustomerOrder!.IsActive);
    }
}
