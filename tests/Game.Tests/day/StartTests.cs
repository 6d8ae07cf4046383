/*
 * Drives a running city through play, the next day, the title and a full restart, and checks what
 * is there afterwards. The tests let time pass with Frames, wait for a condition with Comes, and
 * act through buttons, keys or direct calls on the records. Restart tests share one path: they
 * write to the city record or the saves, call StartAgain, and then look things up anew, because
 * the city is built again from what was stored. The tests choose identifiers such as 6001
 * themselves, so that the same thing can be found on both sides of a restart.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;

namespace Game.Tests;

/// <summary>What is there in the running city, on the next day and after a restart.</summary>
public sealed class StartTests : RunningCityTest
{
    public StartTests() : base(step: Frame) { }

    static bool IsPlaying => GameState.IsGamePlaying;

    [Theory]
    [InlineData(0)]
    [InlineData(1)]   // a ticket stands for the postcard
    public void The_bonus_of_a_level_flies_to_the_wallet_and_a_video_multiplies_it(int tickets)
    {
        var game = Scenes.Find<ControllerGame>()!;
        Wallet.VideoTicket = tickets;
        float before = Wallet.Money;
        game.ProcessSuccess(game.CurrentLevel!);
        // The bonus is already in the wallet when ProcessSuccess returns, so it can be read as a
        // difference although the result screen has not counted it up yet.
        float bonus = Wallet.Money - before;
        var result = game.UI!.MenuPlayResultSuccess!;
        Frames(200);
        Assert.Equal(before, result._uiMoney!.Money);
        // The multiplier is read right before the click that settles it. It applies to the whole
        // bonus and not to an extra payment: with 100 before, a bonus of 50 and a factor of 3 the
        // wallet must end at 250, so the click adds only 100 to the 150 already there. Without a
        // ticket the factor is 1 and the click adds nothing.
        float factor = tickets > 0 ? result._chooseMultiplier!.GetCurrentMultiplier() : 1;
        (tickets > 0 ? result._btnClaimWithADInRV : result._btnContinueInRV)!._btnNormal!.Click();
        Assert.Equal(before + bonus * factor, Wallet.Money, 0.01);
        // The shown amount has to catch up with the wallet first; only then is the change to the
        // main scene awaited.
        Comes(() => result._uiMoney.Money == Wallet.Money);
        Comes(static () => Scenes.Current.Name == "scene_main");
    }

    [Fact]
    public void Who_skips_a_level_has_finished_it()
    {
        var levels = Managers.Instance!.Level;
        // This is a function and not a value because it is asked twice, before the click and after
        // the main scene has come; skipping must raise the index by exactly one.
        int Finished() => levels.GetLastClearedVirtualLevelIndex(LevelManager.QVVirtualLevelType.MainPlay);
        int before = Finished();
        Scenes.Find<ControllerGame>()!.UI!.MenuMain!.Object.Find("Skip")!.Get<QVPfUISimpleButton>()!._btnNormal!.Click();
        Comes(static () => Scenes.Current.Name == "scene_main");
        Assert.Equal(before + 1, Finished());
    }

    [Fact]
    public void A_finished_level_pays_once_and_can_be_played_again()
    {
        var game = Scenes.Find<ControllerGame>()!;
        var (level, wallet) = (game.CurrentLevel!, Wallet);
        float before = wallet.Money;

        Assert.True(game.ProcessSuccess(level));
        float paid = wallet.Money;
        Assert.True(paid > before);
        // A second success on the same level is refused, and a fail that comes after it must
        // change neither the wallet nor the result screen.
        Assert.False(game.ProcessSuccess(level));
        game.ProcessFail(level);
        Assert.Equal((paid, ControllerUI.UIMode.PlayResultSuccess), (wallet.Money, game.UI!.GetCurrentUIMode()));
        // The counters show what flies to them in a moment.
        var won = game.UI.MenuPlayResultSuccess!;
        // The wallet already holds the reward, while the screen still shows the old money and two
        // gems fewer than the wallet has.
        Assert.Equal((before, wallet.Gem - 2), (won._uiMoney!.Money, won._uiGem!.Money));
        Assert.NotNull(Scenes.Find<QVPfUIEffectUIParticleAutoDestroy>());

        // Buttons are pressed within a frame.
        Managers.Instance!.NextFrame(game.OnButtonRetry);
        Frames(2);
        Comes(() => IsPlaying);
        Assert.Equal((GameState.State.Playing, ControllerUI.UIMode.Playing), (GameState.gameState, game.UI.GetCurrentUIMode()));
        // A retry has to bring a new level object, because the finished one refuses to pay again.
        Assert.NotSame(level, game.CurrentLevel);
        Assert.True(QVGameManager.Instance!.City.IsAlive());
        // Switched off objects are counted too, so a second player that is merely hidden would
        // also fail here.
        Assert.Single(Scenes.Current.Roots.SelectMany(root => root.GetAllBelow<QVPfCharacterPlayer>(inactive: true)));
    }

    [Fact]
    public void The_next_day_and_the_way_through_the_title_find_the_city_again()
    {
        var hub = QVGameManager.Instance!;
        // The first day is day 1, so the loop expects 2, 3 and 4. In each round the clock moves on
        // before the reload, and one frame passes before the wait, so that the wait is not met by
        // the playing state of the day before.
        for (int day = 2; day <= 4; day++)
        {
            hub.DayAndNight.MoveToNextDay(true);
            Scenes.Find<QVTaskMyGameMain>()!.NotifyReloadScene();
            Frames(1);
            Comes(() => IsPlaying);
            Assert.Equal(day, hub.DayAndNight.GetCurrentGameTime().Day);
        }
        Frames(600);
        // The time is taken just before the title, since the clock must stand still for the 100
        // frames there and while play is loaded again.
        var left = hub.DayAndNight.GetCurrentGameTime();

        QVSceneManager.LoadMain();
        Frames(100);
        Assert.False(hub.DayAndNight.IsGameStarted());
        QVSceneManager.LoadPlay();
        Comes(() => IsPlaying);

        // The manager is the same object before and after the title, while its clock counts as not
        // started in between.
        Assert.Same(hub, QVGameManager.Instance);
        Assert.Equal(left, hub.DayAndNight.GetCurrentGameTime());
        Assert.Single(Scenes.Current.Roots, root => root.Name == "_mapRoot");
    }

    [Fact]
    public void Who_leaves_for_the_title_while_he_puts_something_up_finds_it_in_its_box_and_nowhere_else()
    {
        QVEntityTypeContainer pan = QVInteractableType.QVType.Cooker_Pan;
        ReadGreetings();
        Do("buy Cooker_Pan 1", "deliver");
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        player.Take(Stock.ContainerBox_FindWithContentsType(pan)!);
        // Opening the box starts the placing; after 60 frames the player is in placing mode and
        // the banner that tells him what to do is up.
        player._HandleActionMenu_BoxOpen();
        Frames(60);
        var banner = QVPfUIWhatToDo.Instance!._pivot!;
        Assert.Equal((true, true), (player.IsPlacing, banner.IsActive));

        QVSceneManager.LoadMain();
        Frames(30);
        Assert.False(banner.IsActive);
        // The search includes switched off objects, so a unit that was only hidden under the root
        // and not taken away would be found.
        Assert.Null(Stock.RootInteractableObject.GetBelow<QVPfFarmProcessUnitBase>(inactive: true));
        QVSceneManager.LoadPlay();
        Frames(1);
        Comes(() => IsPlaying);
        Assert.NotNull(Stock.ContainerBox_FindWithContentsType(pan));
    }

    /// <summary>Bread is asked for and there is not even wheat: the arrow goes from the bed to the mill and on to the oven.</summary>
    [Fact]
    public void The_arrow_shows_what_comes_first_and_goes_on_by_itself()
    {
        // The goal is to collect bread, with neither wheat nor flour in store. Wheat is put into
        // the only bed and the city restarted, so the guide begins at the first step that can be
        // done, which is the bed.
        GoTo(QVTaskType.QVType.Task_CollectProcessingUnit, QVMenuType.QVType.Bread);
        Saves.PlayerTask.Save();
        CityRecord.StockFarmProduce.FarmSource_SafelyAdd(Stock.FarmField_GetAll().Keys.Single(), 6001, QVFarmSourceType.QVType.Crops_Wheat, true);
        StartAgain();
        Frames(70);
        Assert.Equal(QVInteractableType.QVType.FarmField_Crop, Shown());

        // Each delivery to the silo fulfils one step, and the arrow has to move on without a new
        // goal: 8 wheat lead it from the bed to the mill, and 8 flour from the mill to the oven.
        CityRecord.Silo_AddItem(QVFarmProduceType.QVType.Crops_Wheat, 8, true);
        Frames(70);
        Assert.Equal(QVInteractableType.QVType.FarmProcessUnit_Mill, Shown());
        CityRecord.Silo_AddItem(QVFarmProcessedType.QVType.Flour, 8, true);
        Frames(70);
        Assert.Equal(QVInteractableType.QVType.Cooker_Oven, Shown());

        // The arrow does not tell what it points at, so the interactable thing whose indicator
        // point lies nearest to the arrow is taken as its target. The text of the task panel is
        // checked on the way, because a goal that is only unfinished must not be reported as
        // lacking something.
        static QVInteractableType.QVType Shown()
        {
            // All that it takes is there: it only has to be made.
            Assert.DoesNotContain("Still missing", Scenes.Find<QVPfUIMenuPlaying>()!.UINextTask!._textTaskNoProgress!.Text, StringComparison.Ordinal);
            var arrow = Scenes.Find<QVPfTargetIndicator>()!.Position;
            return Scenes.Current.Roots.Concat([Stock.Object]).SelectMany(static root => root.GetAllBelow<QVPfInteractableObjectBase>())
                .MinBy(thing => Vector3.Distance(thing.GetIndicatorPoint().Position, arrow))!.EntityType.InteractableType;
        }
    }

    [Fact]
    public void Who_has_no_wheat_left_for_his_goal_is_led_to_the_seeds_in_the_phone_until_they_are_ordered()
    {
        GoTo(QVTaskType.QVType.Task_ProcessProcessingUnit);
        QVEntityTypeContainer seeds = QVFarmSourceType.QVType.Crops_Wheat;
        // The seeds in their box are taken away, so that the goal lacks wheat at its very source
        // and only an order can help.
        Stock.RemoveInteractableObject(Stock.ContainerBox_FindWithContentsType(seeds)!.EntityID, 0, true);
        var panel = Scenes.Find<QVPfUIMenuPlaying>()!.UINextTask!;
        panel.SetCurrentTaskIndex(Saves.PlayerTask.GetCurrentWorkingTaskIndex());
        Frames(90);
        Assert.Contains("Still missing: Wheat", panel._textTaskNoProgress!.Text, StringComparison.Ordinal);
        Assert.Equal(seeds, WantedFromPhone());
        Hub.Order.AddNewOrder(seeds, 1);
        Frames(90);
        // Nothing has been delivered yet: the order alone is enough for the phone to stop asking
        // for seeds.
        Assert.False(WantedFromPhone().HasValue());
    }

    [Fact]
    public void Who_brings_a_cow_reads_that_her_pen_is_missing()
    {
        QVEntityTypeContainer cow = QVFarmSourceType.QVType.Animal_Cow;
        GoTo(QVTaskType.QVType.Task_PlaceFarmSource, cow);
        Do("task 0", "buy Animal_Cow 1", "deliver");
        // The cow is already in the player's hands, so what is reported missing must be the pen
        // and not the animal.
        Scenes.Find<QVPfCharacterPlayer>()!.Take(Stock.ContainerBox_FindWithContentsType(cow)!);
        Frames(90);
        Assert.Contains("Still missing: Cow Pen", Scenes.Find<QVPfUIMenuPlaying>()!.UINextTask!._textTaskNoProgress!.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void Who_tries_to_sow_on_bare_soil_hears_which_field_that_takes()
    {
        ReadGreetings();
        // Each line of the script begins with the time of its action, and a key goes up a tenth
        // after it went down, which makes a short tap. The steps are ordered: the box is faced and
        // handled first, and only then does the player turn to the bare soil and press E again.
        Play(4.5, 60, """
            0 face ContainerBox_Entity_Wheat
            0.5 key E down
            0.6 key E up
            1.5 key Q down
            1.6 key Q up
            2.5 face FarmZone_1 3
            3 look 150 0
            4 key E down
            4.1 key E up
            """);
        Assert.Equal("Wheat belongs here: Crop Field", Scenes.Find<QVPfUIEffectInformMessage>()?.Message);
    }

    /// <summary>
    /// The wanted goods are read while the order app is open, because launching it is what brings
    /// the goal there. The dialog is then hidden so that the test can go on playing or ask again. A
    /// result without a value means that nothing needs to be ordered.
    /// </summary>
    static QVEntityTypeContainer WantedFromPhone()
    {
        Scenes.Find<QVTaskMyGameMain>()!.LaunchOrderApp(QVTabMenuItemType.Play_Store, QVTabMenuItemType.None);
        var wanted = AppGoal.GoodsToOrder;
        Scenes.Find<QVPfUIOrderApp>()!.HideDialog();
        return wanted;
    }

    [Fact]
    public void Who_has_sold_the_mill_that_his_goal_needs_is_led_to_another_one()
    {
        GoTo(QVTaskType.QVType.Task_ProcessProcessingUnit);
        // With wheat in the silo the mill is the only thing that can be lacking, so the empty
        // answer below belongs to the standing mill and the later one to its sale.
        CityRecord.Silo_AddItem(QVFarmProduceType.QVType.Crops_Wheat, 9, true);
        var mill = Stock.ProcessingUnit_GetAllFarmProcessUnits().Values.Single();
        Assert.False(WantedFromPhone().HasValue());
        // The mill leaves the record as well as the scene, so neither of the two can still answer
        // that there is one.
        CityRecord.Util_RemoveInstallingObject(mill, true);
        Stock.RemoveInteractableObject(mill.EntityID, 0, true);
        Assert.Equal(QVInteractableType.QVType.FarmProcessUnit_Mill, WantedFromPhone());
    }

    [Theory]
    [InlineData(8, 1, 8)]
    [InlineData(60, 1, 0)]     // some days ahead of him
    [InlineData(300, 1, 0)]    // the last of these is long past
    [InlineData(98, 30, 98)]   // only the day was lost
    public void Who_comes_with_a_goal_that_he_cannot_have_reached_goes_on_behind_what_he_has(int goal, int level, int next)
    {
        // The goal is moved forward one task at a time, and the save after the loop puts it into
        // the record that the restart reads. The level decides what becomes of it: goal 60 at
        // level 1 falls back to 0, while goal 8 at level 1 and goal 98 at level 30 stay where they
        // are.
        Saves.Status.BusinessLevel_SetCurrentLevel(level, true);
        while (Saves.PlayerTask.GetCurrentWorkingTaskIndex() < goal) Saves.PlayerTask.SetCurrentTaskComplete(false);
        Saves.PlayerTask.Save();
        StartAgain();
        ReadGreetings();
        Assert.Equal(next, Saves.PlayerTask.GetCurrentWorkingTaskIndex());
    }

    [Fact]
    public void Who_presses_his_goal_is_shown_the_way_until_he_is_there()
    {
        // Tasks are passed until one asks to serve a customer without an arrow of its own, so the
        // signs seen later can only come from the click. The loop relies on such a task lying
        // ahead.
        while (Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex()) is not { TaskType: QVTaskType.QVType.Task_ServeCustomer, Show3DArrowIndicator: false })
            Saves.PlayerTask.SetCurrentTaskComplete(false);
        Frames(90);
        Assert.Equal((false, false), Signs());
        Scenes.Find<QVPfUIMenuPlaying>()!.UINextTask!._btnTask!._btnNormal!.Click();
        Frames(2);
        Assert.Equal((true, true), Signs());
        // One line is enough.
        Assert.Null(Scenes.Find<QVPfUITutorialDirectionToTarget>());
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        // The player is put on the ground right below the arrow, which counts as having arrived,
        // so both signs must go out again.
        player.SetPosition(Scenes.Find<QVPfTargetIndicator>()!.Position with { Y = 0 });
        Frames(90);
        Assert.Equal((false, false), Signs());

        static (bool Arrow, bool Way) Signs() => (Scenes.Find<QVPfTargetIndicator>() is not null, Scenes.Find<QVPfGuideLineToTarget>() is not null);
    }

    [Fact]
    public void Who_closed_the_game_with_the_first_box_in_his_hands_is_shown_where_it_is()
    {
        GoTo(QVTaskType.QVType.Task_ContainerBox_Open);
        Saves.PlayerTask.Save();
        // The goal is saved before the box is taken up, so the restart meets a task to open a box
        // that was last in the player's hands.
        Scenes.Find<QVPfCharacterPlayer>()!.Take(Box());
        StartAgain();
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        ReadGreetings();
        Assert.InRange(Distance(Scenes.Find<QVPfTargetIndicator>()!.Position, Box().Position), 0, 0.5f);

        // The box is looked up at each use, because the restart builds a new object and the one
        // from before would give an old position. Distance leaves out the height, since the arrow
        // may hover above the box.
        static QVPfContainerBoxBase Box() => Stock.ContainerBox_FindWithContentsType(QVFarmSourceType.QVType.Crops_Wheat)!;
        static float Distance(Vector3 a, Vector3 b) => ((a - b) with { Y = 0 }).Length();
    }

    [Fact]
    public void Yesterdays_city_leaves_the_memory()
    {
        // Only a weak reference comes back, so the test itself does not keep the old city alive
        // through the reload.
        var yesterday = TouchTheCity();
        Scenes.Find<QVTaskMyGameMain>()!.NotifyReloadScene();
        Frames(2);
        Comes(() => IsPlaying);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // Objects with finalizers are freed only by a collection that follows their finalizers,
        // hence the second one.
        GC.Collect();
        Assert.False(yesterday.IsAlive);

        // Without inlining, the strong references used in here end with the call and cannot linger
        // in the frame of the test. The press near the corner of the screen and the question for
        // room make input and city work together first, so that anything they hold on to would
        // show up as a city that does not die.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference TouchTheCity()
        {
            Input.Send(InputEvent.Pointer(0, true, new(Screen.Width - 60, Screen.Height - 60)));
            Frames(2);
            Input.Send(InputEvent.Pointer(0, false, new(Screen.Width - 60, Screen.Height - 60)));
            Frames(2);
            Assert.True(Scenes.Find<QVPfInstallableArea>()!.HasRoomFor(QVInteractableType.QVType.Cooker_Pan));
            return new(Scenes.Find<QVPfCity>());
        }
    }

    static readonly string[] firstKitchen =
    [
        "QVPfCookerOven", "QVPfFarmProcessUnitMill", "QVPfServingStation", "QVPfTableTableAnd2Chair_1", "QVPfTableTableAnd2Chair_1",
        "QVPfFarmSilo", "QVPfFarmFieldCrops", "QVPfContainerBoxCropWheat",
    ];

    /// <summary>
    /// Farm fields are not among the children of the root, so they are added from the stock. The
    /// names are sorted, as is the expected list, so the order of building does not matter, but a
    /// thing that stands there twice does.
    /// </summary>
    static IEnumerable<string> Standing => Stock.RootInteractableObject.Children.Select(static thing => thing.Get<QVObjectPoolItemBase>()!)
        .Concat(Stock.FarmField_GetAll().Values).Select(static thing => thing._objectItemType.ToString()).Order();

    [Fact]
    public void The_first_kitchen_stands_there_once_and_stays()
    {
        // The first round sees the fresh city and the second the one after a reload, so a kitchen
        // set up again on loading would appear doubled in the second round.
        for (int day = 1; day <= 2; day++)
        {
            Comes(() => IsPlaying);
            var city = QVGameManager.Instance!.City!.Object;
            Assert.Equal(firstKitchen.Order(), Standing);
            Assert.Equal(new(3.8f, 0, 7.2f), Stock.ProcessingUnit_GetAllCookers().Values.Single().Position);
            Assert.True(city.Find("FarmZone_1")!.Get<QVPfZoneBase>()!.IsPurchased());
            Assert.False(city.Find("FarmZone_2")!.Get<QVPfZoneBase>()!.IsPurchased());
            Scenes.Find<QVTaskMyGameMain>()!.NotifyReloadScene();
            Frames(1);
        }
    }

    /// <summary>
    /// The key is held for one frame so that the game can see it down, and the 60 frames after its
    /// release leave dialogs time to open or close.
    /// </summary>
    static void Press(string key)
    {
        Input.Send(InputEvent.Key(key, true));
        Frames(1);
        Input.Send(InputEvent.Key(key, false));
        Frames(60);
    }

    [Fact]
    public void The_menu_key_opens_the_settings_and_closes_what_is_on_top()
    {
        ReadGreetings();
        Frames(5);
        var clock = Clock;

        Press("Escape");
        var settings = Scenes.Find<QVPfUISetting>()!;
        // The time is noted with the settings open. It must be the same after the language query
        // has come and gone, and move on only when the settings are closed as well.
        var time = clock.GetCurrentGameTime();
        settings._buttonLanguage!._button!._btnNormal!.Click();
        Frames(60);
        Press("Escape");
        Assert.Null(Scenes.Find<QVPfUIQueryLanguage>());
        Assert.True(settings.Object.IsActive);
        Assert.Equal(time, clock.GetCurrentGameTime());

        Press("Escape");
        Assert.False(settings.Object.IsActive);
        Assert.True(clock.GetCurrentGameTime() > time);
        Press("Escape");
        Assert.True(settings.Object.IsActive);
        // Leaving from within the settings is the hard case: the time scale has to be 1 again in
        // the main scene although the settings were never closed.
        settings._btnHome!._btnNormal!.Click();
        Frames(2);
        Assert.Equal(QVSceneManager._scene_main, Scenes.Current.Name);
        Assert.Equal(1, Time.Scale);
    }

    // Stars of the guests' row, and those for which the whole day is praised: the store of the first morning has few dishes and tables.
    [Theory]
    [InlineData(40, 0, 5, 4)]
    [InlineData(97, 3, 5, 4)]
    [InlineData(83, 17, 3.81f, 3)]
    [InlineData(40, 20, 2.42f, 3)]
    [InlineData(7, 12, 1, 2)]
    public void Whoever_is_paid_back_lowers_the_stars_of_the_day(int served, int hungry, float stars, int praise)
    {
        var city = Saves.GlobalItems.CurrentCity;
        // Guests are numbered from 1, and each is counted and has paid, but the first ones, as
        // many as are hungry, also get an open order. With 83 served and 17 hungry, 100 guests
        // have paid and 17 still wait, which gives 3.81 stars; with 40 and 20 a third of them wait
        // and it falls to 2.42.
        for (ulong guest = 1; guest <= (ulong)(served + hungry); guest++)
        {
            Saves.DailyReport.AddCustomerCount(city, false);
            Saves.DailyReport.AddIncomeForSales(city, 150, false);
            if (guest <= (ulong)hungry)
                CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front, guest, guest, DescriptorElement.QVCustomerType.Customer1, 150, 0, 0, [QVMenuType.QVType.Bread], false);
        }
        Assert.True(Scenes.Find<QVTaskMyGameMain>()!.TryToCloseCurrentCityAndShowDailyReport());
        Frames(180);
        var report = Scenes.Find<QVPfUIDailyReport>()!;
        var row = report._reviewItems.Single(static row => row.StoreRatingFactorType == DescriptorElement.QVStoreRatingFactorType.TotalCustomer);
        // The stars are images filled in part, so their fills add up to the rating: 3.81 can be
        // three full stars and one filled to 0.81.
        Assert.Equal(stars, row._progressStar!._images.Sum(static star => star.Fill), 0.01f);
        // The guest's remark can be any of five lines for the same grade of praise, so it is
        // enough that one of them fits.
        Assert.Contains(report._textCharacterChat!.Text, Enumerable.Range(1, 5).Select(line => QVLocaleHandler.Instance.GetLocalizedString($"ReviewNPCChat{praise}_{line}")));
    }

    [Fact]
    public void The_key_that_closes_the_store_belongs_to_the_till_while_a_guest_pays()
    {
        ReadGreetings();
        int closed = 0;
        var close = Pool.PopupObject<QVPfUIQueryCloseStore>(QVObjectPoolItemType.QVPfUIQueryCloseStore, null)!;
        close.OnButtonCloseStore = () => closed++;
        close.ShowDialogBox();
        // The till opens while the closing query is still up, so both want the same key. It
        // belongs to the till until that is destroyed, and the count proves that the query got
        // only the second press.
        var till = Pool.PopupObject<QVPfUICheckoutCard>(QVObjectPoolItemType.QVPfUICheckoutCard, null)!;
        till.StartCheckout(null, null, default);
        Frames(90);
        Press("Return");
        Assert.Equal(0, closed);
        till.DestroySelf();
        Frames(5);
        Press("Return");
        Assert.Equal(1, closed);
    }

    [Fact]
    public void After_closing_time_the_player_pays_back_who_waits_and_begins_a_new_day()
    {
        ReadGreetings();
        var archive = Saves;
        var clock = Clock;
        archive.Items.Money = 5;
        var waiting = archive.CurrentCityData()!.CustomerWaitingMenu;
        var (report, city) = (archive.DailyReport, archive.GlobalItems.CurrentCity);
        // The three payments add up to 49.75. With 5 in the wallet, paying them all back must
        // leave -44.75, so the refund is made in full even where the money does not suffice.
        foreach (var (order, paid) in ((ulong, float)[])[(1, 12.5f), (2, 7.25f), (3, 30)])
        {
            waiting.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front, order, order, DescriptorElement.QVCustomerType.Customer1, paid, 0, 0, [QVMenuType.QVType.Bread], false);
            report.AddCustomerCount(city, false);
            report.AddIncomeForSales(city, paid, false);
        }
        // The food of the third one is out; he has not got it yet.
        waiting.MenuServeTable_AddHandledOrderID(QVInteractableType.QVType.MenuServeTable_Front, 3, DescriptorElement.QVCustomerOrderType.ToGo, false);
        Messages.MenuServed.Send();

        // Before closing time the key must not bring up the refund query, although guests are
        // waiting already.
        Press("Return");
        Assert.Null(Scenes.Find<QVPfUIQueryCloseStoreWithRefund>());
        // 20.99 hours are 36 game seconds short of nine in the evening, so the 60 frames that
        // follow carry the clock into closing time.
        clock.ResetGameTimeWith(new(1, 20.99f * 3600));
        Frames(60);
        Assert.Equal(QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.MessageCloseCafeAndReview), Scenes.Find<QVPfUIMenuPlaying>()!._uiGameTip!._textGameTip!.Text);
        Press("Return");
        Scenes.Find<QVPfUIQueryCloseStoreWithRefund>()!._btnYes!._btnNormal!.Click();
        Frames(1);
        Assert.Equal((-44.75f, 0), (archive.Items.Money, waiting.GetCountForCustomerWaitingMenuForAll(false)));
        // The refund takes the guests and their payments out of the report again and does not
        // enter them as an expense, so three zeros remain.
        Assert.Equal((0, 0, 0), (report.GetCustomerCount(city), report.GetTotalIncome(city), report.GetTotalExpense(city)));

        int energy = archive.Items.Energy;
        var next = Scenes.Find<QVPfUIDailyReport>()!._btnStartNextDay!;
        // The button for the next day appears some time after the report, so it is awaited before
        // it is clicked.
        Comes(() => next.Object.IsActive);
        next._btnNormal!.Click();
        Comes(() => clock.GetCurrentGameTime().Day == 2);
        Frames(1);
        Comes(() => IsPlaying);
        Assert.Equal(energy + 2, archive.Items.Energy);
        Assert.Null(Scenes.Find<QVPfUIQueryCloseStore>());
    }

    /// <summary>
    /// The game is told to quit first, so that it can write what it still holds, and is then ended.
    /// A record to be lost is deleted only after that, because a file removed earlier could be
    /// written again on quitting. The folder is read before the run ends. Objects fetched before
    /// this call belong to the old run and have to be looked up again.
    /// </summary>
    void StartAgain(string? lostRecord = null)
    {
        Run.TellQuit();
        string folder = Storage.Folder;
        Run.End();
        if (lostRecord is not null) File.Delete(Path.Combine(folder, lostRecord));
        Restart(GameContent.FirstScene);
        Comes(() => IsPlaying);
    }

    [Theory]
    [InlineData("s_etc")]
    [InlineData("farmproduce")]
    [InlineData("s_cbox")]
    [InlineData("gd")]
    public void A_lost_record_neither_takes_the_first_kitchen_nor_doubles_it(string record)
    {
        // The bread stands in the pantry as a witness: whichever record is lost, its three pieces
        // must be found under the one serving station that is there after the restart.
        CityRecord.Pantry_AddMenuAuto(QVMenuType.QVType.Bread, 3, true);
        StartAgain("abadata_city_101_" + record);

        Assert.Equal(firstKitchen.Order(), Standing);
        var city = CityRecord;
        var station = Assert.Single(city.StockEtcInCity.GetAllStocks().Values, info => info.SelfType == QVInteractableType.QVType.ServingStation_ServingStation);
        Assert.Equal(3, city.Pantry_GetMenuQuantityInPantry(station.ItemID, QVMenuType.QVType.Bread));
    }

    [Fact]
    public void A_restart_brings_back_who_waits_what_stands_ready_and_what_lies_about()
    {
        const QVInteractableType.QVType Front = QVInteractableType.QVType.MenuServeTable_Front;
        const ulong Shelf = 5000, Ready = 3001, Ordered = 3002, Damaged = 3003;
        ulong table = Stock.Table_GetAll().Keys.First(), box = CityRecord.StockContainerBox.GetAllBoxes().Keys.Single();
        CityRecord.TrashInTable.SetTrashInfo(table, 1, new() { TableID = table, ChairIndex = 1, CashTip = 2, Trashes = { QVMenuType.QVType.Bread } }, true);
        CityRecord.StockEtcInCity.AddOrUpdateStock(new() { ItemID = Shelf, SelfType = QVInteractableType.QVType.BoxShelf_BoxShelf, Position = new(10, 0, 5), Rotation = Quaternion.Identity }, true);
        CityRecord.BoxShelf.AddBoxInShelf(Shelf, 2, box, true);
        // The guest's number is the order's plus 1000, so orders 3001 and 3002 bring back guests
        // 4001 and 4002.
        foreach (ulong order in (ulong[])[Ready, Ordered])
            CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(Front, order, order + 1000, DescriptorElement.QVCustomerType.Customer3, 8, 1, 2, [QVMenuType.QVType.Bread], true);
        // This order asks for a dish by the bare number 99999. After the restart it is gone from
        // the record, and no guest 4003 waits for it.
        CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(Front, Damaged, Damaged + 1000, DescriptorElement.QVCustomerType.Customer3, 8, 1, 2, [(QVMenuType.QVType)99999], true);
        // Only the first order is marked as handled, so after the restart only that one has a tray
        // on the front table.
        CityRecord.CustomerWaitingMenu.MenuServeTable_AddHandledOrderID(Front, Ready, DescriptorElement.QVCustomerOrderType.ToGo, true);
        ulong bed = Stock.FarmField_GetAll().Keys.Single();
        CityRecord.StockFarmProduce.FarmSource_SafelyAdd(bed, 6001, QVFarmSourceType.QVType.Crops_Wheat, true);
        CityRecord.StockFarmProduce.FarmProduce_Add(bed, 6002, QVFarmProduceType.QVType.Crops_Wheat, default, true);
        StartAgain();

        Assert.Equal(QVFarmSourceType.QVType.Crops_Wheat, Stock.FarmField_Get(bed)!.FarmSource_Get(6001)!.EntityType.FarmSourceType);
        Assert.Equal(6002ul, Stock.FarmField_Get(bed)!.FarmProduce_Peek()!.EntityID);
        Assert.True(Stock.Table_Get(table)!.HasTrayTrash(1));
        // The box must be one and the same object in the stock and in place 2 of the shelf; an
        // equal copy would mean that it stands there twice.
        Assert.Same(Stock.ContainerBox_FindWithID(box), Stock.BoxShelf_Get(Shelf)!.GetStorageOf(2)!.PeekBox());
        Assert.Equal((true, false), (Stock.MenuServeTable_Get(Front)!.Tray_PeekTray(Ready) is not null, Stock.MenuServeTable_Get(Front)!.Tray_PeekTray(Ordered) is not null));
        Assert.Equal([4001ul, 4002ul], QVGameManager.Instance!.Object.GetAllBelow<QVPfNPCCustomer>().Where(static guest => guest.CurrentStatus == QVPfNPCCustomer.QVCustomerStatus.WaitingMenu).Select(static guest => guest.NPC_ID).Order());
        Assert.Null(CityRecord.CustomerWaitingMenu.GetCustomerWaitingMenuOf(Front, Damaged));
    }

    [Fact]
    public void A_record_that_nobody_understands_costs_only_its_own_thing_and_stays()
    {
        // The records carry type numbers such as 49999 and 105003, a box without a proper type in
        // its identifier and trash at a table that the kitchen does not have. Unlike the damaged
        // order in the test above, what is checked here stays in the record and merely builds
        // nothing.
        CityRecord.StockEtcInCity.AddOrUpdateStock(new() { ItemID = 5001, SelfType = (QVInteractableType.QVType)49999 }, true);
        CityRecord.StockFarmProduce.FarmField_AddOrUpdate(QVInteractableType.QVType.FarmZone_1, 5002, (QVInteractableType.QVType)105003, default, default, true);
        CityRecord.StockContainerBox.AddNewBox(new() { EntityIdentifier = new(5003, default), StockType = QVFarmSourceType.QVType.Crops_Corn }, true);
        CityRecord.TrashInTable.SetTrashInfo(5001, 7, new() { TableID = 5001, ChairIndex = 7 }, true);
        StartAgain();

        Assert.Equal(firstKitchen.Order(), Standing);
        Assert.Equal((true, true, true), (CityRecord.StockEtcInCity.HasStockItem(5001), CityRecord.StockFarmProduce.FarmField_IsExist(5002), CityRecord.StockContainerBox.HasBoxItem(5003)));
    }

    [Fact]
    public void A_restart_finds_the_farm_as_it_was()
    {
        const ulong Half = 6001, Withered = 6002, Unknown = 6003, Cage = 6010, Hen = 6011, Fish = 6100;
        QVEntityTypeContainer basket = QVInteractableType.QVType.FarmProduceBasket_Egg;
        var farm = CityRecord.StockFarmProduce;
        ulong bed = farm.FarmField_GetAll().Keys.Single();
        // The changes are made without saving and written by the one Save below, so that the
        // restart reads the farm as a whole.
        foreach (ulong id in (ulong[])[Half, Withered]) farm.FarmSource_SafelyAdd(bed, id, QVFarmSourceType.QVType.Crops_Wheat, false);
        farm.FarmSource_SafelyAdd(bed, Unknown, (QVFarmSourceType.QVType)1999, false);
        farm.FarmSource_SetSafelyGrowthSecondsMany(bed, [Half], 1000, false);
        farm.FarmSource_UpdateStatus(bed, Withered, QVFarmSourceStatus.QVType.Common_Withered, false);
        farm.FarmField_AddOrUpdate(QVInteractableType.QVType.FarmZone_1, Cage, QVInteractableType.QVType.FarmField_CageChicken, new() { OriginalPosition = new(14, 0, -10) }, default, false);
        farm.FarmSource_SafelyAdd(Cage, Hen, QVFarmSourceType.QVType.Animal_Chicken, false);
        // More eggs than places.
        for (ulong egg = 6020; egg < 6040; egg++) farm.FarmProduceBasket_Add(Cage, basket, egg, QVFarmProduceType.QVType.Dairy_Egg, default, false);
        farm.Save();
        CityRecord.GlobalItems.FishingZone_SetPurchased(QVInteractableType.QVType.FishingZone_1, true);
        CityRecord.StockFishProduce.FishingBasket_Add(QVInteractableType.QVType.FishingZone_1, Fish, QVFarmProduceType.QVType.Fish_Cod, true);
        StartAgain();

        var field = Stock.FarmField_Get(bed)!;
        // Three plants were recorded, but the one of type 1999 is not built, so two are left: one
        // with its 1000 seconds of growth and one withered. The third must be named by its number
        // in the log.
        Assert.Equal((2, 1000f, true), (field.FarmSource_GetCount(), field.FarmSource_Get(Half)!.GetCurrentGrowthSeconds(), field.FarmSource_Get(Withered)!.IsWithered()));
        var cage = Stock.FarmField_Get(Cage)!;
        Assert.NotNull(cage.FarmSource_Get(Hen));
        // Twenty eggs, 6020 to 6039, were recorded for the basket, which has fewer places; it has
        // to come back full and the load must not break off.
        Assert.True(cage.FarmProduceBasket_IsFull());
        var pier = QVGameManager.Instance!.City!.FishingZone_Get(QVInteractableType.QVType.FishingZone_1)!;
        Assert.Equal(Fish, pier.FishBasket_TryToPopup()?.EntityID);
        Assert.Contains(Log.Lines, static line => line.Contains($"{Unknown}"));
    }
}
