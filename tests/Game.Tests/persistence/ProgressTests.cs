/*
 * Checks the rules by which a player moves on, each against numbers worked out beforehand. The
 * constructor lays down the opening hours and three small tables of staff, achievements and tasks,
 * so the goals here don't depend on the game's own data. The tests then drive the records in Saves
 * and CityRecord, and some call Restart first so that what they read comes out of the files.
 */
namespace Game.Tests;

using Kind = QVStaffType.QVKind;
using Menu = QVMenuType.QVType;

/// <summary>Days, levels, goals and staff: what the player has achieved.</summary>
public sealed class ProgressTests : GameTest
{
    /// <summary>
    /// Seconds since midnight, 9 and 21 times 3600, which must match the hours set in the
    /// constructor. One open day lasts 43200 s.
    /// </summary>
    const int Nine = 32400, NinePm = 75600;

    /// <summary>
    /// The chef has a condition of level 5, so at first only the other two can be offered.
    /// </summary>
    static readonly QVStaticDataStaffInfo staff = new()
    {
        _staffInfo = [new() { StaffRole = Kind.Farmer }, new() { StaffRole = Kind.Cashier }, new() { StaffRole = Kind.Chef, UnlockCondition = new(5) }],
    };

    static readonly QVStaticDataAchievements achievements = new()
    {
        _achievementInfos =
        [
            new() { AchievementID = 7, AchievementType = QVAchievementType.QVType.ServeCustomers, AchievementStep = [new() { TargetGoalValue = 50 }, new() { TargetGoalValue = 100 }] },
            new() { AchievementID = 8, AchievementType = QVAchievementType.QVType.SellMenus, TargetParameter = Menu.Bread, AchievementStep = [new() { TargetGoalValue = 2 }] },
        ],
    };

    static readonly QVStaticDataTaskInfo tasks = new()
    {
        _tasks =
        [
            new() { TaskType = QVTaskType.QVType.Task_CollectFarmProduce, TargetEntityType1 = QVFarmProduceType.QVType.Fish_Cod, TotalCountToComplete = 2 },
            new() { TaskType = QVTaskType.QVType.Task_UpgradeStoreLevel, TargetInt = 3, TotalCountToComplete = 1 },
        ],
    };

    public ProgressTests()
    {
        (Design.StoreOption, Design.StaffInfo, Design.Achievements, Design.TaskInfo) = (new() { OpeningHour = 9, ClosingHour = 21 }, staff, achievements, tasks);
        // The tables are static, but each test gets a new instance of the class, so they are
        // prepared again every time, once Design holds them.
        foreach (QVStaticDataBase data in (ReadOnlySpan<QVStaticDataBase>)[staff, achievements, tasks]) data.InitializeData();
    }

    /// <summary>
    /// In the first case 5600 s remain until closing on day 3, and 4400 s follow after opening on
    /// day 4. Second 90000 lies past midnight, yet day 2 gives only its one open day. An end before
    /// the beginning counts as 0.
    /// </summary>
    [Theory]
    [InlineData(3, 70000, 4, 36800, 10000)]
    [InlineData(3, 70000, 6, 36800, 10000 + 2 * 43200)]
    [InlineData(2, 3600, 2, 90000, 43200)]
    [InlineData(4, 36800, 3, 70000, 0)]
    public void Only_open_hours_count_as_working_time(int day, float second, int laterDay, float laterSecond, float expected) =>
        Assert.Equal(expected, ArchiveGlobalDayAndNight.GetElapsedWorkingSeconds(new(day, second), new(laterDay, laterSecond)));

    /// <summary>
    /// In the first case 5600 s fit into day 3, and the other 4400 s end at 32400 + 4400 = 36800 on
    /// day 4. An amount that fills the day exactly stops at closing; one second more lands after
    /// the next opening. A time before opening moves up to it even when 0 is added, and an infinite
    /// amount changes nothing.
    /// </summary>
    [Theory]
    [InlineData(3, 70000, 10000, 4, 36800)]
    [InlineData(1, Nine, 43200, 1, NinePm)]
    [InlineData(1, NinePm, 1, 2, Nine + 1)]
    [InlineData(5, 1000, 0, 5, Nine)]
    [InlineData(1, Nine, 43200 * 1000f, 1000, NinePm)]
    [InlineData(1, Nine, float.PositiveInfinity, 1, Nine)]
    public void Working_time_runs_on_into_the_next_days(int day, float second, float add, int reachedDay, float reachedSecond)
    {
        var reached = ArchiveGlobalDayAndNight.AddWorkingSeconds(new(day, second), add);
        Assert.Equal((reachedDay, reachedSecond), (reached.Day, reached.ElapsedSecond));
    }

    [Fact]
    public void Experience_lifts_the_store_by_one_level_or_several()
    {
        // 250 is too little for level 2. With 750 more there are 1000, of which the two steps to
        // level 3 use 700, and 300 are left.
        Assert.False(Saves.Status.BusinessLevel_AddAndTryToUpgrade(QVWorkedByType.ByPlayer, 250, false, out _));
        Assert.True(Saves.Status.BusinessLevel_AddAndTryToUpgrade(QVWorkedByType.ByPlayer, 750, true, out int level));
        Restart();
        Assert.Equal((3, 3, 300f), (level, Saves.Status.BusinessLevel_GetCurrentLevel(), Saves.Status.BusinessLevel_GetCurrentExp()));
    }

    [Fact]
    public void An_achievement_goes_on_counting_through_its_steps()
    {
        List<(int, int)> heard = [];
        Messages.AchievementCompletedChanged.Listen((id, step) => heard.Add((id, step)));
        Serve(40);
        // 40 + 15 = 55 passes the first goal of 50. The count isn't set back there, so 45 more
        // reach 100.
        Serve(15);
        Assert.Equal(1, Saves.Achievements.GetNotRewardedAchievementCount());
        Saves.Achievements.SetAchievementRewarded(7, 0, true);
        Assert.Equal(0, Saves.Achievements.GetNotRewardedAchievementCount());
        Serve(45);
        Assert.Equal([(7, 0), (7, 1), (7, 1)], heard);

        // Five soups don't meet the goal of two, because achievement 8 asks for bread.
        Sell(new() { [Menu.TomatoSoup] = 5 });
        Assert.False(Saves.Achievements.IsAchievementCompleted(8));
        Sell(new() { [Menu.Bread] = 2 });
        Assert.True(Saves.Achievements.IsAchievementCompleted(8));

        static void Serve(int customers) => Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByStaff, QVAchievementType.QVType.ServeCustomers, true, customers, null, true, false);
        static void Sell(Dictionary<Menu, int> menus) => Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, QVAchievementType.QVType.SellMenus, false, 1, menus, true, false);
    }

    [Fact]
    public void The_chain_of_tasks_moves_on_with_what_the_player_does()
    {
        var chain = Saves.PlayerTask;
        Assert.False(Happens(QVTaskType.QVType.Task_CollectFarmProduce, QVFarmProduceType.QVType.Crops_Corn));
        // A random fish counts for the cod that is asked for. It is the first of two, so the task
        // isn't done yet.
        Assert.False(Happens(QVTaskType.QVType.Task_CollectFarmProduce, QVFarmProduceType.QVType.Fish_Random));
        // Progress of 10 is more than the two that are needed and still doesn't finish the task;
        // the next fish does.
        Assert.False(chain.SetTaskClearedCountAtLeastAsProgress(0, 10, false));
        Assert.True(Happens(QVTaskType.QVType.Task_CollectFarmProduce, QVFarmProduceType.QVType.Fish_Random));
        Assert.False(Happens(QVTaskType.QVType.Task_UpgradeStoreLevel, default, 2));
        Assert.True(Happens(QVTaskType.QVType.Task_UpgradeStoreLevel, default, 3));
        Assert.True(chain.IsAllTaskCleared());

        bool Happens(QVTaskType.QVType type, QVEntityTypeContainer what, int? number = null) => chain.AddTaskClearCount(out _, type, what, default, default, number, true);
    }

    [Fact]
    public void A_video_offers_the_most_useful_hand_that_is_missing()
    {
        Assert.Equal(Kind.Farmer, Saves.Staff.CandidateTypeToPurchase());
        Saves.Staff.HireStaffPermanantly(2001, Kind.Farmer, false);
        // The chef is still locked, so the cashier is next.
        Assert.Equal(Kind.Cashier, Saves.Staff.CandidateTypeToPurchase());
        Saves.Status.BusinessLevel_SetCurrentLevel(5, false);
        Saves.Staff.HireStaffPermanantly(2002, Kind.Cashier, false);
        Assert.Equal(Kind.Chef, Saves.Staff.CandidateTypeToPurchase());
        // There is an offer until all teams are full.
        Saves.Status.BusinessLevel_SetCurrentLevel(99, false);
        // Each hire takes a new ID, and the loop ends when no kind is offered any more.
        for (ulong id = 3001; Saves.Staff.CandidateTypeToPurchase() is not Kind.None and var next; id++) Saves.Staff.HireStaffPermanantly(id, next, false);
        Assert.All(QVStaffType.GetAllStaffKinds(), static kind =>
            Assert.Equal(Design.StaffInfo.GetStaffMaxHireCount(kind), Saves.Staff.Util_GetAllStaffKindCount(kind, true, true)));
    }

    [Fact]
    public void A_temporary_hire_stays_for_six_hours_of_open_store()
    {
        Saves.Staff.HireStaffTemporarily(2001, Kind.Chef, true, true);
        // The ID is already hired, so this call must change nothing: the role stays Chef, with 6 *
        // 3600 = 21600 s.
        Saves.Staff.HireStaffTemporarily(2001, Kind.Farmer, true, true);
        Restart();
        Assert.Equal((Kind.Chef, 21600f, 1), (Saves.Staff.GetStaffRoleOf(2001), Saves.Staff.GetTemporarilyStaffHiredDuration(2001), Saves.Staff.GetTemporaryHireFreeCount(Kind.Chef)));
        Assert.Equal(1, Saves.Staff.GetHiredStartGameTime(2001).Day);
    }

    [Fact]
    public void The_store_holds_more_customers_with_every_counter_section_and_day()
    {
        Assert.Equal((3, 20), (CityRecord.GlobalData.Util_GetMaximumCustomerCountToWaitMenu(true), CityRecord.GlobalData.Util_GetMaximumCustomerToVisitStore()));
        // All three are raised before the second look, so the numbers show their joint effect and
        // not the share of each.
        CityRecord.GlobalData.Counter_SetOpened(QVInteractableType.QVType.Counter_FrontDesk2, true, false);
        CityRecord.GlobalData.SetCurrentStoreSectionLevel(2, false);
        Clock.ResetGameTimeWith(new(5, Nine));
        Assert.Equal((10, 24), (CityRecord.GlobalData.Util_GetMaximumCustomerCountToWaitMenu(true), CityRecord.GlobalData.Util_GetMaximumCustomerToVisitStore()));
    }
}
