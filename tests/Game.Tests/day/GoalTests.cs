/*
 * Reports what the player and the staff do to the component that keeps the goals, and checks which
 * goal comes next. Tests bring the game to a goal with GoTo or by completing goals in turn, then
 * send reports through UserTask_ProcessComplete or a more special method. Progress is kept in
 * Saves.PlayerTask, so Goal has to be read again after each report. Several tests put staff, stock
 * or sales into the saves first, because a goal that is met already is passed over when its turn
 * comes.
 */
using Engine;
using static Game.QVTaskType.QVType;

namespace Game.Tests;

public sealed class GoalTests : GameTest
{
    static readonly QVEntityTypeContainer bed = QVInteractableType.QVType.FarmField_Crop, wheat = QVFarmSourceType.QVType.Crops_Wheat,
        pot = QVInteractableType.QVType.Cooker_CookingPot, coop = QVInteractableType.QVType.FarmField_CageChicken;

    /// <summary>
    /// C# runs this initializer before the constructor of GameTest, so the component is there
    /// first.
    /// </summary>
    readonly QVTaskMyGameMain day = new SceneObject("Day").Add<QVTaskMyGameMain>();

    static int Goal => Saves.PlayerTask.GetCurrentWorkingTaskIndex();

    [Fact]
    public void Many_reports_in_a_frame_complete_a_goal_once_and_the_rest_meets_the_next_one()
    {
        GoTo(Task_PlaceFarmSource);
        int sowing = Goal;
        // Corn is the wrong seed and harvesting the wrong deed, so neither counts for the sowing
        // of wheat.
        day.UserTask_ProcessComplete(Task_PlaceFarmSource, bed, QVFarmSourceType.QVType.Crops_Corn);
        day.UserTask_ProcessComplete(Task_Harvest, bed, wheat);
        Assert.Equal((sowing, 0), (Goal, Saves.PlayerTask.GetTaskClearedCount(sowing)));
        // The fourth report completes the goal. The last two find the next goal current and must
        // not raise the count of this one above 4.
        for (int i = 0; i < 6; i++) day.UserTask_ProcessComplete(Task_PlaceFarmSource, bed, wheat);
        Assert.Equal((sowing + 1, 4), (Goal, Saves.PlayerTask.GetTaskClearedCount(sowing)));
    }

    [Fact]
    public void Who_has_put_the_pot_up_already_need_not_buy_another_one()
    {
        GoTo(Task_HireStaff);
        int hiring = Goal;
        // The pot goes straight into the stock, without a report, so only a look at the stock can
        // tell the goals that it is there.
        CityRecord.StockEtcInCity.AddOrUpdateStock(new() { ItemID = 5000, SelfType = pot }, false);
        day.UserTask_ProcessComplete(Task_HireStaff, param3: QVStaffType.QVKind.Cleaner);
        // Neither the order nor the place of the pot is asked for.
        Assert.Equal((hiring + 3, Task_ServeCustomer), (Goal, Design.TaskInfo.TaskOf(Goal)!.TaskType));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void Another_chef_is_the_second_one(int hired, bool isStillWanted)
    {
        // ElementAt counts from 0: this is the second goal that asks for a chef.
        int hiring = Enumerable.Range(0, Design.TaskInfo.GetTotalTaskCount())
            .Where(static index => Design.TaskInfo.TaskOf(index) is { TaskType: Task_HireStaff, TargetStaffRole: QVStaffType.QVKind.Chef }).ElementAt(1);
        while (Goal < hiring - 1) Saves.PlayerTask.SetCurrentTaskComplete(false);
        // Hired without a report and while an earlier goal is current, so the count is looked at
        // only when the hiring goal comes up. One chef leaves it open, two meet it.
        for (ulong id = 0; id < (ulong)hired; id++) Saves.Staff.HireStaffPermanantly(3000 + id, QVStaffType.QVKind.Chef, false);
        // Kept because Goal moves on with the last report of the loop, while the reports must go
        // on naming the old goal.
        var before = Design.TaskInfo.TaskOf(Goal)!;
        for (int i = 0; i < before.TotalCountToComplete; i++) day.UserTask_ProcessComplete(before.TaskType, before.TargetEntityType1, before.TargetEntityType2);
        Assert.Equal(isStillWanted, Goal == hiring);
    }

    [Fact]
    public void Who_has_most_of_the_chefs_already_hires_only_the_last_one()
    {
        const QVStaffType.QVKind Chef = QVStaffType.QVKind.Chef;
        int hiring = Design.TaskInfo._tasks.FindLastIndex(static goal => goal!.TargetStaffRole == Chef && goal.TaskType == Task_HireStaff);
        // Chefs are counted over all goals up to this one, not for this goal alone.
        int missing = Design.TaskInfo.GetWantedCountUpTo(hiring);
        while (Goal < hiring - 1) Saves.PlayerTask.SetCurrentTaskComplete(false);
        // Stops at 1, so one chef is left to hire: if 4 are wanted, 3 are hired here, with the
        // numbers 3004, 3003 and 3002.
        for (; missing > 1; missing--) Saves.Staff.HireStaffPermanantly(3000 + (ulong)missing, Chef, false);
        day.UserTask_ProcessComplete(Design.TaskInfo.TaskOf(Goal)!.TaskType, param4: 5);
        Assert.Equal(hiring, Goal);
        day.UserTask_ProcessComplete(Task_HireStaff, param3: Chef);
        Assert.True(Goal > hiring);
    }

    [Fact]
    public void Who_has_brought_the_harvest_in_while_he_waited_for_a_guest_goes_on_at_the_mill()
    {
        QVEntityTypeContainer grain = QVFarmProduceType.QVType.Crops_Wheat, bread = QVMenuType.QVType.Bread;
        GoTo(Task_CheckoutCustomer);
        // These reports come before their goals do. They are counted all the same but leave the
        // current goal as it is.
        for (int i = 0; i < 4; i++) day.UserTask_ProcessComplete(Task_Harvest, bed, wheat);
        for (int i = 0; i < 8; i++) day.UserTask_ProcessComplete(Task_CollectFarmProduce, grain);
        for (int i = 0; i < 6; i++) day.UserTask_ProcessComplete(Task_StoreIn, QVInteractableType.QVType.FarmSilo_Silo, grain);
        Assert.Equal(Task_CheckoutCustomer, Design.TaskInfo.TaskOf(Goal)!.TaskType);

        day.UserTask_ProcessComplete(Task_CheckoutCustomer, QVInteractableType.QVType.Counter_FrontDesk1, bread);
        // Harvesting and collecting are complete and passed over; storing has 6 of its 8 and
        // becomes the goal, until the two reports below fill it up.
        Assert.Equal((Task_StoreIn, 6), (Design.TaskInfo.TaskOf(Goal)!.TaskType, Saves.PlayerTask.GetTaskClearedCount(Goal)));
        for (int i = 0; i < 2; i++) day.UserTask_ProcessComplete(Task_StoreIn, QVInteractableType.QVType.FarmSilo_Silo, grain);
        Assert.Equal(Task_ProcessProcessingUnit, Design.TaskInfo.TaskOf(Goal)!.TaskType);
    }

    [Fact]
    public void Only_the_recipe_that_the_goal_names_completes_it()
    {
        GoTo(Task_AcquireLicence, QVMenuType.QVType.CornBread);
        int learning = Goal;
        day.OnApp_Manage_MenuLicense_MenuLicenseAcquired(QVMenuType.QVType.FrenchToast);
        Assert.Equal(learning, Goal);
        day.OnApp_Manage_MenuLicense_MenuLicenseAcquired(QVMenuType.QVType.CornBread);
        Assert.Equal(learning + 1, Goal);
    }

    [Fact]
    public void The_next_customer_orders_what_the_goal_wants_to_be_sold()
    {
        QVEntityTypeContainer desk = QVInteractableType.QVType.Counter_FrontDesk1;
        // The goal at the start is no sale, so no dish is asked for.
        Assert.False(day.TryGetRequiredMenuForCurrentCheckoutTask(out _));
        GoTo(Task_CheckoutCustomer);
        int selling = Goal;
        Assert.True(day.TryGetRequiredMenuForCurrentCheckoutTask(out var menu));
        Assert.Equal(QVMenuType.QVType.Bread, menu);
        Assert.False(day.TryToProcessCheckoutTask(desk, [QVMenuType.QVType.CornBread]));
        Assert.Equal(selling, Goal);
        // Other dishes in the same order do no harm as long as the wanted one is among them.
        Assert.True(day.TryToProcessCheckoutTask(desk, [QVMenuType.QVType.CornBread, menu]));
        Assert.Equal(selling + 1, Goal);
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void Fried_eggs_that_were_sold_before_count(int sold, bool isDone)
    {
        GoTo(Task_Feed, coop);
        int selling = Goal + 1;
        // The sale is written to the achievements only, and the selling goal takes its count from
        // there once feeding is done.
        Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByStaff, QVAchievementType.QVType.SellMenus, false, 1, new() { [QVMenuType.QVType.FriedEgg] = sold }, true, false);
        day.UserTask_ProcessComplete(Task_Feed, coop, QVFeedType.QVType.FeedChicken);
        // The goal wants 3. Min cuts the count to 2, so that one expected value serves both cases.
        Assert.Equal((isDone, 2), (Goal > selling, Math.Min(Saves.PlayerTask.GetTaskClearedCount(selling), 2)));
    }

    [Theory]
    [InlineData(0, false, Task_CheckoutCustomer)]
    [InlineData(1, false, Task_Buy_FarmZone)]
    [InlineData(0, true, Task_Buy_FarmZone)]
    public void Who_has_sold_soup_before_waits_for_no_other_guest_who_wants_some(int served, bool isAnybodyWaiting, QVTaskType.QVType next)
    {
        const QVMenuType.QVType Soup = QVMenuType.QVType.TomatoSoup;
        GoTo(Task_AcquireLicence, Soup);
        // Passes the licence, so that cooking the soup is the goal which the report below
        // completes.
        Saves.PlayerTask.SetCurrentTaskComplete(false);
        if (served > 0) Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByStaff, QVAchievementType.QVType.SellMenus, false, 1, new() { [Soup] = served }, true, false);
        // An order of soup that waits at a table is enough to pass the selling goal, even if none
        // was served yet.
        if (isAnybodyWaiting)
            CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front, 1, 1, DescriptorElement.QVCustomerType.Customer1, 9, 0, 0, [Soup], false);
        day.UserTask_ProcessComplete(Task_ProcessProcessingUnit, QVInteractableType.QVType.Cooker_CookingPot, Soup);
        Assert.Equal(next, Design.TaskInfo.TaskOf(Goal)!.TaskType);
    }

    [Fact]
    public void Three_served_orders_lead_to_level_2_and_pay_for_it()
    {
        float money = Wallet.Money;
        int energy = Wallet.Energy;
        // Two are one short of the next level, and nothing is paid for them. The third comes from
        // the staff: both kinds of work add to the same sum.
        for (int i = 0; i < 2; i++) day.AddStoreExpByServing(QVWorkedByType.ByPlayer, 1);
        Assert.Equal((1, money), (Saves.Status.BusinessLevel_GetCurrentLevel(), Wallet.Money));
        day.AddStoreExpByServing(QVWorkedByType.ByStaff, 1);
        Assert.Equal((2, money + Design.StoreOption.RewardMoneyBase, energy + Design.StoreOption.RewardEnergyBase),
            (Saves.Status.BusinessLevel_GetCurrentLevel(), Wallet.Money, Wallet.Energy));
    }
}
