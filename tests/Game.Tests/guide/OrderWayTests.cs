/*
 * Runs the whole game to check which advice and which target the player gets for orders, goals and
 * shortages. A test sets the stage with farm beds, script events and changed records, lets frames
 * run so that the goal is looked at again, and then reads the advice through Line or the place of
 * the arrow in the world. Expected texts are mostly built with the same GoalDetour reasons, so
 * they follow the language tables. Where Stock or Hub is asked directly, the answer comes without
 * that wait. The city is freshly loaded for each test, and the order of steps within one matters
 * because orders, stock and staff add up.
 */
using System.Numerics;
using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

/// <summary>What the player finds out where he is asked for something, in the running city.</summary>
public sealed class OrderWayTests : GameTest
{
    public OrderWayTests() : base(withServices: false)
    {
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        Frames(300);
    }

    /// <summary>
    /// Gives each event the leading 0 that a script line needs, and plays them in the order given.
    /// </summary>
    static void Do(params string[] events) => Script.Parse([.. events.Select(static line => "0 " + line)]).Play();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pressed_order_shows_the_way_to_what_it_waits_for(bool isCooked)
    {
        // The half-grown tree has no apples yet, so an uncooked juice waits for the orchard. With
        // a cooked one the way leads to the serving table instead.
        var orchard = FarmGallery.Bed(QVInteractableType.QVType.FarmField_Fruits, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Fruits_Apple, 2, growth: 0.5f, water: 9);
        Do("order Juice_Apple");
        if (isCooked) Do("cook Juice_Apple 1");
        // Calls the handler behind the button directly, which opens the list of orders.
        Scenes.Find<QVPfUIMenuPlaying>()!.OnButtonCustomerOrder!();
        Frames(70);
        Scenes.Find<QVPfUIDialogCustomerOrderItemList>()!._buttons[0]._btnNormal!.Click();
        Frames(70);
        // Pressing an order must also close the dialog, or it would hide the way.
        Assert.Null(Scenes.Find<QVPfUIDialogCustomerOrder>());

        QVPfEntityBase wanted = isCooked ? Stock.MenuServeTable_FindBest(default)! : orchard;
        // Measures on the ground, since the arrow floats above its target. Without an arrow the
        // distance is huge: that fails the check for being near and passes the later one for being
        // away.
        float Far() => Scenes.Find<QVPfTargetIndicator>() is { } arrow ? Vector3.Distance(arrow.Position with { Y = 0 }, wanted.Position with { Y = 0 }) : float.MaxValue;
        Assert.InRange(Far(), 0, 2);
        // There he sees for himself, and the goal is the next again.
        Scenes.Find<QVPfCharacterPlayer>()!.SetPosition(wanted.Position + new Vector3(0, 0, -1.5f));
        // Standing next to the target ends the guidance, and the arrow may then point elsewhere or
        // vanish.
        Frames(150);
        Assert.True(Far() > 2);
    }

    [Theory]
    [InlineData("FriedEgg", QVInteractableType.QVType.FarmField_CageChicken, QVFarmSourceType.QVType.Animal_Chicken, 1, 9, GoalDetour.ComesSoon)]
    [InlineData("FriedEgg", QVInteractableType.QVType.FarmField_CageChicken, QVFarmSourceType.QVType.Animal_Chicken, 1, 0, GoalDetour.StoreNeeds)]
    [InlineData("Juice_Apple", QVInteractableType.QVType.FarmField_Fruits, QVFarmSourceType.QVType.Fruits_Apple, 0.5f, 9, GoalDetour.ComesSoon)]
    [InlineData("Juice_Apple", QVInteractableType.QVType.FarmField_Fruits, QVFarmSourceType.QVType.Fruits_Apple, 1, 9, GoalDetour.StoreNeeds)]
    public void Who_is_led_where_he_can_only_wait_reads_so(
        string dish, QVInteractableType.QVType field, QVFarmSourceType.QVType source, float growth, float food, string why)
    {
        // Growth and food decide the reason. A fed hen lays by herself and a half-grown tree
        // ripens, so both come soon. A hen without food and a ripe tree need a hand, so the store
        // needs something.
        FarmGallery.Bed(field, CityPlan.FarmZone(3), source, 2, growth, food);
        Do($"order {dish}");
        // Single also makes sure that the script has placed exactly one order.
        Scenes.Find<QVTaskMyGameMain>()!.ShowWayFor(CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(true)!.Single().OrderID);
        Frames(70);
        // The text is built with an empty name, so it matches the beginning of the line, whatever
        // goods follow.
        Assert.StartsWith(QVLocaleHandler.Instance.GetLocalizedString(why, ""), Line());
    }

    [Fact]
    public void Flour_that_lies_in_the_mill_is_to_be_collected()
    {
        QVEntityTypeContainer flour = QVFarmProcessedType.QVType.Flour;
        // Takes whichever mill comes first; the queued flour goes straight into its record,
        // without any wheat.
        var mill = Stock.ProcessingUnit_GetAllFarmProcessUnits().Values.First();
        CityRecord.ProcessingData.Util_AddQueueItem(mill.EntityID, mill.EntityType, Saves.ID.GetNextCommonID(), flour, 0.1f, true);
        // Gives the mill time to finish the flour, so that the order finds it ready but not yet
        // collected.
        Frames(30);
        Do("order Bread");
        Scenes.Find<QVTaskMyGameMain>()!.ShowWayFor(CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(true)!.Single().OrderID);
        Frames(70);
        // The line must name the flour in the mill and not the bread that was ordered.
        Assert.Equal(new GoalDetour(GoalDetour.Collect, flour).Text, Line());
    }

    [Fact]
    public void Whoever_is_to_work_at_the_second_checkout_reads_that_he_has_to_open_it()
    {
        // Goals are numbered from 1 in scripts and from 0 in TaskOf, hence the number less one.
        // The first goal set at the second checkout is taken.
        int goal = Enumerable.Range(1, Design.TaskInfo.GetTotalTaskCount())
            .First(static number => Design.TaskInfo.TaskOf(number - 1)!.TargetEntityType1 == QVInteractableType.QVType.Counter_FrontDesk2);
        // The money has to cover the price of $200 named below, so that opening is advised and not
        // saving.
        Do("level 6", "money 500", $"task {goal}");
        Frames(70);
        Assert.Equal("Open it first for $200", Line());
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(6, true)]
    public void More_ready_meals_than_the_servers_hand_out_call_the_player_who_wants_the_next_level(int ready, bool isCalled)
    {
        // Six loaves are ready for one server. One order he manages alone, while six waiting ones
        // are too many for him.
        Do($"task {NumberOf(QVTaskType.QVType.Task_UpgradeStoreLevel)}", "hire Server", "cook Bread 6");
        Do([.. Enumerable.Repeat("order Bread", ready)]);
        Frames(70);
        // One comparison serves both cases: the call for help must be there with six orders and be
        // absent with one.
        Assert.Equal(isCalled, Line() == new GoalDetour(GoalDetour.HelpServers).Text);
    }

    [Fact]
    public void Who_has_no_fisher_is_called_to_the_pier_when_an_order_lacks_fish()
    {
        // The store has a pier but no fish and no fisher, so the player himself is the one who can
        // help.
        Do("piers 1", "order FishSteak");
        Frames(150);
        string fish = new GoalDetour(GoalDetour.CatchFish).Text!;
        Assert.Equal(fish, Line());
        // Hiring is enough to silence the call; no fish has to be caught first.
        Do("hire Fisher");
        Frames(150);
        Assert.NotEqual(fish, Line());
    }

    [Fact]
    public void What_grows_nowhere_is_in_the_store_of_the_phone()
    {
        // No apple tree stands anywhere, so the way to the juice begins with buying one.
        Do("order Juice_Apple");
        var day = Scenes.Find<QVTaskMyGameMain>()!;
        day.ShowWayFor(CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(true)!.Single().OrderID);
        Frames(70);
        // There is no place in the city to point to. The phone opens instead, with the tree as the
        // goods to order.
        Assert.True(Scenes.Find<QVPfUIOrderApp>()!.IsShowing);
        Assert.Equal(QVFarmSourceType.QVType.Fruits_Apple, AppGoal.GoodsToOrder.FarmSourceType);
    }

    [Theory]
    [InlineData(false, GoalDetour.StillMissing)]
    [InlineData(true, GoalDetour.ComesSoon)]
    public void The_list_of_orders_says_what_the_juice_waits_for(bool hasTree, string why)
    {
        // The tree must stand before the order is placed, as the list is opened right afterwards.
        if (hasTree) FarmGallery.Bed(QVInteractableType.QVType.FarmField_Fruits, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Fruits_Apple, 2, growth: 0.5f, water: 9);
        // The juicer is bought and delivered so that the missing apples are the sole reason left.
        Do("buy Cooker_Juicer 1", "deliver", "order Juice_Apple");
        Scenes.Find<QVPfUIMenuPlaying>()!.OnButtonCustomerOrder!();
        Frames(70);
        var texts = QVLocaleHandler.Instance;
        // The first entry is the juice, the one order in the list.
        string told = Scenes.Find<QVPfUIDialogCustomerOrderItemList>()!._itemList[0]._textMissing!.Text;
        Assert.StartsWith(texts.GetLocalizedString(why, ""), told);
        Assert.Contains(texts.NameOfEntityType(QVFarmSourceType.QVType.Fruits_Apple), told);
        // How long it still takes.
        if (hasTree) Assert.Matches(@"\(\d\d:\d\d\)$", told);
    }

    [Theory]
    [InlineData(QVFarmProduceType.QVType.Fruits_Apple, GoalDetour.ComesSoon)]
    [InlineData(QVFarmProduceType.QVType.Fruits_Grape, GoalDetour.StoreNeeds)]
    public void Only_what_grows_comes_by_itself(QVFarmProduceType.QVType fruit, string why)
    {
        // An apple tree grows and no vine does, so the same question gets different answers for
        // apples and grapes.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Fruits, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Fruits_Apple, 2, growth: 0.5f, water: 9);
        Assert.Equal(why, Hub.FindWayToMore(fruit).Reason);
    }

    [Fact]
    public void What_somebody_is_hired_for_comes_by_itself()
    {
        // Ripe apples do not fall by themselves. Without a farmer somebody has to pick them, which
        // is why the store needs help first.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Fruits, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Fruits_Apple, 2, growth: 1, water: 9);
        Frames(10);
        Assert.Equal(GoalDetour.StoreNeeds, Hub.FindWayToMore(QVFarmProduceType.QVType.Fruits_Apple).Reason);
        Do("hire Farmer");
        // No frame runs after the hiring, so the answer has to be worked out from the present
        // staff at the moment of asking.
        Assert.Equal(GoalDetour.ComesSoon, Hub.FindWayToMore(QVFarmProduceType.QVType.Fruits_Apple).Reason);
    }

    [Theory]
    [InlineData(false, "Mill: make Flour")]
    [InlineData(true, "Oven: make Bread")]
    public void Who_has_nobody_for_it_reads_what_to_make_himself(bool hasFlour, string told)
    {
        // Wheat leads to the first step, flour to the second. Exactly one of them lies in the
        // silo, so the advice depends on how far the bread has come.
        CityRecord.Silo_AddItem(hasFlour ? QVFarmProcessedType.QVType.Flour : QVFarmProduceType.QVType.Crops_Wheat, 9, true);
        Do("buy FarmProcessUnit_Mill 1", "deliver", "order Bread");
        Scenes.Find<QVPfUIMenuPlaying>()!.OnButtonCustomerOrder!();
        // Read without running a frame: the list must already be filled when it opens.
        Assert.Equal(told, Scenes.Find<QVPfUIDialogCustomerOrderItemList>()!._itemList[0]._textMissing!.Text);
    }

    [Fact]
    public void The_list_of_orders_says_that_a_dish_is_being_made()
    {
        // Flour for many loaves rules out a shortage, so the bread waits for the cook alone.
        CityRecord.Silo_AddItem(QVFarmProcessedType.QVType.Flour, 20, false);
        Do("hire Chef", "order Bread");
        Scenes.Find<QVPfUIMenuPlaying>()!.OnButtonCustomerOrder!();
        string Told() => Scenes.Find<QVPfUIDialogCustomerOrderItemList>()!._itemList[0]._textMissing!.Text;
        string waits = QVLocaleHandler.Instance.GetLocalizedString("Serve_WaitsForCook");
        Assert.Equal(waits, Told());
        // How long the cook needs to reach the oven is not fixed. The loop checks after each 60
        // frames and gives up after 60 rounds, when the assertion below fails.
        for (int second = 0; second < 60 && Told() == waits; second++) Frames(60);
        Assert.Equal(QVLocaleHandler.Instance.GetLocalizedString(GoalDetour.ComesSoon, QVLocaleHandler.Instance.NameOfMenu(QVMenuType.QVType.Bread)), Told());
    }

    [Fact]
    public void Who_is_called_to_a_full_basket_reads_so_and_sees_it_at_the_border()
    {
        Do("piers 1", "task 104");
        var pier = Hub.City!.FishingZone_Get(QVInteractableType.QVType.FishingZone_1)!;
        // Fills the basket until the pier refuses another fish.
        while (pier.FishBasket_TryToCatch(QVFarmProduceType.QVType.Fish_SeaBream, Saves.ID.GetNextCommonID(), default, 0, 0)) { }
        Frames(150);
        Assert.Equal(Icons.Of(Icons.Sign.CollectFish), Scenes.Find<QVPfUITargetIndicator>()!._iconSign!.Sprite);
        // The basket holds sea bream, yet the line speaks of Fish_Random, the type that stands for
        // any fish here.
        Assert.Equal(new GoalDetour(nameof(QVTaskType.QVType.Task_CollectFarmProduce), QVFarmProduceType.QVType.Fish_Random).Text, Scenes.Find<QVPfUINextTask>()!._textDetour!.Text);
    }

    [Fact]
    public void A_recipe_names_all_that_the_store_has_to_get_for_it()
    {
        QVEntityTypeContainer egg = QVMenuType.QVType.FriedEgg, pan = QVInteractableType.QVType.Cooker_Pan;
        // Bread is the counterexample: the store already has what it takes, so the list is empty.
        Assert.Empty(Stock.ListMissingFor(QVMenuType.QVType.Bread));
        // What is needed comes in the order in which it has to be bought: the land before the
        // cage, the cage before the hen.
        Assert.Equal([QVInteractableType.QVType.FarmZone_1, QVInteractableType.QVType.FarmField_CageChicken, QVFarmSourceType.QVType.Animal_Chicken, pan], Stock.ListMissingFor(egg));
        var pen = FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Chicken, 2, growth: 0.1f, water: 9);
        // The bed brings its land and its hens with it, so three entries vanish at once.
        Assert.Equal([pan], Stock.ListMissingFor(egg));
        Do("buy Cooker_Pan 1", "deliver");
        // A few frames pass so that the delivered pan is counted as owned.
        Frames(5);
        Assert.Empty(Stock.ListMissingFor(egg));
        Assert.Equal([QVInteractableType.QVType.FishingZone_1], Stock.ListMissingFor(QVFarmProduceType.QVType.Fish_Random));
    }

    [Fact]
    public void Who_buys_nets_hears_that_no_basket_has_room()
    {
        Do("piers 2");
        var dialog = Pool.PopupObject<QVPfUIQueryBuyFishingNetPass>(QVObjectPoolItemType.QVPfUIQueryBuyFishingNetPass, null)!;
        // The dialog is opened with a callback that does nothing, since nobody buys here.
        dialog.ShowDialogBox(true, static (_, _) => { });
        string described = Text();
        // The text is compared before each basket is filled, so the second round sees one full and
        // one with room. Not until both are full may it change.
        foreach (var type in Hub.City!.FishingZone_GetAllTypes().Take(2))
        {
            Assert.Equal(described, Text());
            var pier = Hub.City.FishingZone_Get(type)!;
            while (pier.FishBasket_TryToCatch(QVFarmProduceType.QVType.Fish_SeaBream, Saves.ID.GetNextCommonID(), default, 0, 0)) { }
            // The open dialog needs some time to look at the baskets again.
            Frames(70);
        }
        Assert.NotEqual(described, Text());

        string Text() => dialog._textDescParam!.Object.Get<Label>()!.Text;
    }

    [Fact]
    public void Nobody_slaughters_a_hen_for_meat_that_only_has_to_be_carried_home()
    {
        QVEntityTypeContainer meat = QVFarmProduceType.QVType.Meat_Chicken;
        var pen = FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Chicken, 2, growth: 1, water: 9);
        Frames(70);
        // The hens are grown, but nobody has asked for meat, so none of them is to be slaughtered.
        Assert.Null(Stock.FindShortage().ToSlaughter);
        Do("order ChickenSteak", "order ChickenSteak");
        Assert.Equal((pen, meat), (Stock.FindShortage().Field, Stock.FindShortage().Goods));
        // Two steaks are ordered and one piece of meat is in store, so one is still lacking.
        CityRecord.Silo_AddItem(meat, 1, false);
        Assert.NotNull(Stock.FindShortage().ToSlaughter);
        var crate = HandsGallery.Put(meat, 1, new(0, 0, 3));
        // The crate holds the missing piece. Emptying it comes before slaughtering a hen.
        Assert.Same(crate, Stock.FindShortage().ToEmpty);
        Do("hire Hauler");
        // With a hauler the crate will come home without the player, and its meat already counts.
        Assert.Null(Stock.FindShortage().ToSlaughter);

        // Young ones come beside them in time to be grown up after their last eggs. Who has stopped laying makes way.
        var hens = CityRecord.StockFarmProduce.FarmSource_GetAll(pen.EntityID)!.Values.ToList();
        // Multiplies before it divides, as these are whole numbers: 10 * 3 / 4 is 7, while 3 / 4
        // taken first would be 0.
        foreach (var hen in hens) hen.CurrentHarvestedCount = hen.MaximumHarvestCount * 3 / 4;
        Assert.Equal(new(pen, null, QVFarmSourceType.QVType.Animal_Chicken), Stock.FindShortage());
        foreach (var hen in hens) hen.CurrentHarvestedCount = 0;
        // One of two hens has laid her last egg. That alone is no reason to act; both have to be
        // done before replacing is advised.
        hens[0].CurrentHarvestedCount = hens[0].MaximumHarvestCount;
        Assert.Null(Stock.FindShortage().Field);
        hens[1].CurrentHarvestedCount = hens[1].MaximumHarvestCount;
        Assert.Equal(new GoalDetour(GoalDetour.ReplaceOld, QVFarmSourceType.QVType.Animal_Chicken), Stock.FindShortage().Detour);
        // That somebody waits for the meat matters more.
        Do("order ChickenSteak");
        // The hens are still past laying, so both reasons hold at once and the order must win.
        Assert.Equal(new GoalDetour(GoalDetour.GetMeat, QVFarmSourceType.QVType.Animal_Chicken), Stock.FindShortage().Detour);
    }

    [Theory]
    [InlineData(QVTaskType.QVType.Task_Harvest)]
    [InlineData(QVTaskType.QVType.Task_CollectFarmProduce)]
    public void Who_is_to_work_at_a_bed_reads_nothing_else(QVTaskType.QVType work)
    {
        // Half-grown wheat offers neither a harvest nor anything to collect, so the player has to
        // wait at the bed.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Crop, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Crops_Wheat, 4, growth: 0.5f, water: 9);
        Do("hire Farmer", $"task {NumberOf(work)}");
        Frames(150);
        // The arrow leads to the bed, but the line stays empty: no detour may be named, even
        // though a farmer is there too.
        Assert.Equal(("", true), (Line(), Scenes.Find<QVPfTargetIndicator>() is not null));
    }

    [Fact]
    public void Nobody_is_led_to_a_tree_that_a_farmer_looks_after()
    {
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Fruits, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Fruits_Apple, 2, growth: 0.5f, water: 9);
        QVEntityTypeContainer juice = QVMenuType.QVType.Juice_Apple;
        // Looks for the goal of making apple juice, matching both the kind of work and the dish.
        int goal = Enumerable.Range(1, Design.TaskInfo.GetTotalTaskCount()).First(number => Design.TaskInfo.TaskOf(number - 1) is
        { TaskType: QVTaskType.QVType.Task_ProcessProcessingUnit } making && making.TargetEntityType2 == juice);
        Do("put Cooker_Juicer -1 7.2", "level 20", $"task {goal}");
        Frames(150);
        string soon = new GoalDetour(GoalDetour.ComesSoon, QVFarmProduceType.QVType.Fruits_Apple).Text!;
        // Without a farmer the text says that apples are coming, and the arrow shows where.
        Assert.Equal((soon, true), (Line(), Scenes.Find<QVPfTargetIndicator>() is not null));
        Do("hire Farmer");
        Frames(150);
        // The text stays and the arrow goes, since the farmer will pick the apples and the player
        // has nothing to do there.
        Assert.Equal((soon, false), (Line(), Scenes.Find<QVPfTargetIndicator>() is not null));
    }

    [Fact]
    public void Pork_is_called_for_before_it_runs_out()
    {
        QVEntityTypeContainer pork = QVFarmProduceType.QVType.Meat_Pork;
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_CagePig, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Pig, 2, growth: 1, water: 9);
        Frames(70);
        // Nobody has ordered pork. The empty silo is reason enough when grown pigs are at hand.
        Assert.Equal(new GoalDetour(GoalDetour.GetMeat, QVFarmSourceType.QVType.Animal_Pig), Stock.FindShortage().Detour);
        // Adds as much as there is room for, so the silo is full and no shortage of any kind is
        // left.
        CityRecord.Silo_AddItem(pork, QVPfFarmSiloBase.RoomFor(pork), false);
        Assert.Equal(default, Stock.FindShortage());
    }

    [Fact]
    public void With_a_young_hen_in_his_arms_he_is_led_to_the_old_one_whose_place_it_takes()
    {
        QVEntityTypeContainer hen = QVFarmSourceType.QVType.Animal_Chicken;
        var pen = FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), hen.FarmSourceType, 6, growth: 1, water: 9);
        // The pen is full and its six hens have stopped laying, so a new one has no room until an
        // old one goes.
        foreach (var old in CityRecord.StockFarmProduce.FarmSource_GetAll(pen.EntityID)!.Values) old.CurrentHarvestedCount = old.MaximumHarvestCount;
        // Full stores of eggs and meat remove other reasons to visit the pen.
        foreach (var goods in (ReadOnlySpan<QVEntityTypeContainer>)[QVFarmProduceType.QVType.Dairy_Egg, QVFarmProduceType.QVType.Meat_Chicken])
            CityRecord.Silo_AddItem(goods, QVPfFarmSiloBase.RoomFor(goods), false);
        Frames(150);
        string first = new GoalDetour(GoalDetour.ReplaceOld, hen).Text!;
        // With empty hands he reads something else. Carrying the hen is what makes the difference.
        Assert.NotEqual(first, Line());
        Scenes.Find<QVPfCharacterPlayer>()!.Take(HandsGallery.Put(hen, 1, new(0, 0, 3)));
        Frames(150);
        Assert.Equal(first, Line());
    }

    [Fact]
    public void A_full_coop_gives_too_little_only_when_all_its_hens_still_lay()
    {
        QVEntityTypeContainer hen = QVFarmSourceType.QVType.Animal_Chicken;
        var pen = FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), hen.FarmSourceType, 6, growth: 1, water: 9);
        var hens = CityRecord.StockFarmProduce.FarmSource_GetAll(pen.EntityID)!.Values.ToList();
        // One harvest behind them means that they are grown and still have eggs to give.
        foreach (var laying in hens) laying.CurrentHarvestedCount = 1;
        Do("order FriedEgg");
        Frames(5);
        // Looks at the needs right away, so that the order counts before the questions below.
        CityRecord.Needs_LookRound();
        Assert.True(Stock.GivesTooLittle(hen));
        hens[0].CurrentHarvestedCount = hens[0].MaximumHarvestCount;
        // One hen that is done could be replaced, so the pen could give more without another pen.
        Assert.False(Stock.GivesTooLittle(hen));
        // Beside her there is room for another one.
        pen.FarmSource_TryToDestroy(pen.FarmSource_GetAll().Last().EntityID);
        // A free place counts as too little again, because buying one more hen would help.
        Assert.True(Stock.GivesTooLittle(hen));
    }

    /// <summary>Land to buy, something to do in the phone, and work elsewhere.</summary>
    [Theory]
    [InlineData(QVTaskType.QVType.Task_Buy_FishingZone)]
    [InlineData(QVTaskType.QVType.Task_HireStaff)]
    [InlineData(QVTaskType.QVType.Task_Fishing)]
    public void Meat_that_an_order_lacks_is_called_for_below_every_goal(QVTaskType.QVType goal)
    {
        // The money makes sure that each goal could be followed, so the meat is not called for
        // merely because nothing else is possible.
        Do("money 5000", "piers 1", $"task {NumberOf(goal)}");
        var pen = (QVPfFarmFieldAnimal)FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Chicken, 2, growth: 1, water: 9);
        // Built once, before the order, and compared three times: absent, present after the order,
        // absent after the slaughter.
        string getMeat = new GoalDetour(GoalDetour.GetMeat, QVFarmSourceType.QVType.Animal_Chicken).Text!;
        Frames(150);
        Assert.NotEqual(getMeat, Line());
        Do("order ChickenSteak");
        Frames(150);
        Assert.Equal(getMeat, Line());
        // The arrow may point to an animal and not to the middle of the pen, so the tolerance is
        // 3.
        Assert.InRange(Vector3.Distance(Scenes.Find<QVPfTargetIndicator>()!.Position with { Y = 0 }, pen.Position with { Y = 0 }), 0, 3);
        // Slaughters as the player would, without walking there. The meat then lies at the pen and
        // the call must end.
        pen.Slaughter(pen.FindAnimalToSlaughter()!, QVWorkedByType.ByPlayer, null);
        Frames(150);
        Assert.NotEqual(getMeat, Line());
    }

    [Fact]
    public void He_is_called_to_the_oven_until_he_has_a_cook()
    {
        Do("task 60", "order Bread", "hire Farmer");
        // Flour lies ready and there is no cook, so baking is the one step missing for the bread.
        CityRecord.Silo_AddItem(QVFarmProcessedType.QVType.Flour, 9, false);
        Frames(150);
        var (bread, arrow) = (new GoalDetour(GoalDetour.StoreNeeds, QVMenuType.QVType.Bread), Scenes.Find<QVPfUITargetIndicator>());
        // The text and the sign at the screen's edge must name the same dish.
        Assert.Equal((bread.Text, Icons.Of(bread.Goods)), (Scenes.Find<QVPfUINextTask>()!._textDetour!.Text, arrow!._iconSign!.Sprite));
        Do("hire Chef");
        Frames(150);
        // A cook takes over the oven: the line is emptied and the arrow disappears with it.
        Assert.Equal("", Scenes.Find<QVPfUINextTask>()!._textDetour!.Text);
        Assert.Null(Scenes.Find<QVPfUITargetIndicator>());
    }

    [Fact]
    public void Furniture_that_waits_in_its_box_is_called_for_until_it_stands()
    {
        Do("task 60", "hire Chef", "hire Cashier", "buy Cooker_Pan 1", "deliver");
        // Longer steps cover more time with fewer frames: 600 of a twentieth of a second make 30
        // seconds, enough for the staff to take up their work.
        Frames(600, 1 / 20f);
        QVEntityTypeContainer pan = QVInteractableType.QVType.Cooker_Pan;
        var (player, box) = (Scenes.Find<QVPfCharacterPlayer>()!, Stock.ContainerBox_FindWithContentsType(pan)!);
        Assert.Equal(new GoalDetour(GoalDetour.Unpack, pan).Text, Line());
        Assert.True(IsLedTo(box.Position));
        // With the box in his arms he is led to the place for it.
        var mark = box.Position;
        player.Take(box);
        Frames(150);
        // The text stays the same while he carries the box. The arrow alone changes, from the box
        // to where the pan shall stand.
        Assert.Equal(new GoalDetour(GoalDetour.Unpack, pan).Text, Line());
        Assert.False(IsLedTo(mark));

        static string Line() => Scenes.Find<QVPfUINextTask>()!._textDetour!.Text;
        // Compares on the ground and answers false without an arrow, so the last check proves
        // merely that he is no longer led back.
        static bool IsLedTo(Vector3 place) =>
            Scenes.Find<QVPfTargetIndicator>() is { } arrow && Vector3.Distance(arrow.Position with { Y = 0 }, place with { Y = 0 }) < 1;
    }

    [Fact]
    public void Who_saves_for_a_larger_store_is_led_to_his_tips_and_to_a_price_that_he_can_raise()
    {
        QVEntityTypeContainer till = QVInteractableType.QVType.Counter_FrontDesk1, bread = QVMenuType.QVType.Bread;
        string stillMissing = QVLocaleHandler.Instance.GetLocalizedString(GoalDetour.StillMissing, "");
        // Empties the wallet, so that the missing money worked out below is the full price.
        Wallet.ChangeMoney(-Wallet.Money);
        Do("level 3", $"task {NumberOf(QVTaskType.QVType.Task_ExpandStore)}");
        Frames(150);
        Assert.StartsWith(stillMissing, Line());

        // A few coins are worth the way as soon as they are all that he needs.
        float price = GoalPrice.MissingMoney(Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex())!);
        CityRecord.TipBox.AddTip(till, 2, false);
        // The boxes do not tell the goal about new tips by themselves here, so each change is
        // followed by a refresh.
        QVTaskMyGameMain.RefreshTipBoxes();
        // Leaves him 3 short with a tip of 2 waiting, so the tip would not close the gap.
        Wallet.ChangeMoney(price - 3);
        Frames(150);
        Assert.StartsWith(stillMissing, Line());
        // Now he is 2 short, exactly what lies in the box, and the way is worth it.
        Wallet.ChangeMoney(1);
        Frames(150);
        Assert.Equal(new GoalDetour(GoalDetour.TakeTips, till).Text, Line());
        Wallet.ChangeMoney(-Wallet.Money);
        Frames(150);
        Assert.StartsWith(stillMissing, Line());

        // Bread has to have been made once before a higher price for it can be suggested, and the
        // energy below pays for raising it.
        Saves.Statictics.ProcessingUnit_Collect_AddCount(bread, 1, false);
        Wallet.ChangeEnergy(500);
        // A large tip is worth the way even when it does not cover the price. It also comes before
        // the advice on prices.
        CityRecord.TipBox.AddTip(till, 100, false);
        QVTaskMyGameMain.RefreshTipBoxes();
        Frames(150);
        Assert.Equal(new GoalDetour(GoalDetour.TakeTips, till).Text, Line());

        // With the box empty again, the price of bread is the next best source of money.
        CityRecord.TipBox.ResetTipAsCollected(till, false, default, false);
        QVTaskMyGameMain.RefreshTipBoxes();
        Frames(150);
        Assert.Equal(new GoalDetour(GoalDetour.RaisePrice, bread).Text, Line());
        // Opens the phone on the page for menu prices; the script takes the page as a number.
        Do($"phone {(int)QVTabMenuItemType.Play_Manage_MenuPrice}");
        Frames(70);
        Assert.Equal(bread, AppGoal.GoodsToOrder);
        var card = Scenes.Find<QVPfUIOrderApp>()!.Object.GetAllBelow<QVPfUIOrderAppPageManageMenuPriceItem>().Single(static card => card.MenuType == QVMenuType.QVType.Bread);
        // Pushes the slider to its upper end, then confirms as the player would.
        card._sliderPrice!.Value = 1;
        card._btnConfirm!._btnNormal!.Click();
        // Energy was spent on the new price, and the goods marked for him are cleared with it.
        Assert.True(Saves.MenuPrice.GetPreviousMaxPaidEnergy(card.MenuType) > 0);
        Assert.False(AppGoal.GoodsToOrder.HasValue());
        // Who has looked at his prices hears no more of them that day.
        Scenes.Find<QVPfUIOrderApp>()!.HideDialog();
        Frames(150);
        // After closing the phone the advice falls back to what is missing, not to the price
        // again.
        Assert.StartsWith(stillMissing, Line());
    }

    [Fact]
    public void Nobody_is_led_to_a_till_where_his_cashier_works()
    {
        // Range counts from 0 here and the script from 1, so one is added. A goal with more than
        // one customer stays open during the test.
        int number = Enumerable.Range(0, Design.TaskInfo.GetTotalTaskCount()).First(static i => Design.TaskInfo.TaskOf(i) is { TaskType: QVTaskType.QVType.Task_CheckoutCustomer, TotalCountToComplete: > 1 }) + 1;
        var till = Stock.Counter_Get(QVInteractableType.QVType.Counter_FrontDesk1)!;
        Do($"task {number}");
        Frames(150);
        // Shows first that he is led there without a cashier; otherwise the last check would prove
        // nothing.
        Assert.True(IsLedThere());
        Do("hire Cashier");
        Frames(600, 1 / 20f);
        // Hiring is not enough: the cashier must have walked to the till and be at work there.
        Assert.True(till.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
        Assert.False(IsLedThere());

        bool IsLedThere() => Scenes.Find<QVPfTargetIndicator>() is { } arrow && Vector3.Distance(arrow.Position with { Y = 0 }, till.Position with { Y = 0 }) < 2;
    }

    [Fact]
    public void The_harvest_that_an_order_lacks_is_called_for_until_a_hauler_brings_it()
    {
        // The cooked corn bread can serve its own order, so the soup alone lacks something:
        // tomatoes.
        Do($"task {NumberOf(QVTaskType.QVType.Task_CompleteBusinessDay)}", "cook CornBread 1", "order CornBread", "order TomatoSoup");
        var bed = FarmGallery.Bed(QVInteractableType.QVType.FarmField_Crop, CityPlan.FarmZone(2), QVFarmSourceType.QVType.Crops_Tomato, 3, growth: 1, water: 9);
        string collect = new GoalDetour(GoalDetour.Collect, QVFarmProduceType.QVType.Crops_Tomato).Text!;
        Frames(150);
        // The crop is ripe but still on the plants, so there is nothing to collect yet.
        Assert.NotEqual(collect, Line());
        // Harvests as staff would, which leaves the tomatoes at the bed and not in the silo.
        Assert.True(bed.Harvest(QVWorkedByType.ByStaff, null));
        Frames(150);
        Assert.Equal(collect, Line());
        Assert.InRange(Vector3.Distance(Scenes.Find<QVPfTargetIndicator>()!.Position with { Y = 0 }, bed.Position with { Y = 0 }), 0, 2);
        Do("hire Hauler");
        Frames(150);
        // The hauler is expected to fetch them, so the call ends before he has done so.
        Assert.NotEqual(collect, Line());
    }

    [Theory]
    [InlineData(QVFarmProduceType.QVType.Crops_Tomato, "Hauler")]
    [InlineData(QVFarmSourceType.QVType.Animal_Chicken, "RanchKeeper")]
    public void Who_has_nothing_else_to_do_is_called_to_a_box_that_nobody_brings_away(object contents, string whoBrings)
    {
        // The cases mix two enum types, so the value arrives as object. It is unpacked to its own
        // type, and each then converts to the container.
        QVEntityTypeContainer goods = contents is QVFarmProduceType.QVType produce ? produce : (QVFarmSourceType.QVType)contents;
        // Gives the young hen of the second case a pen to be brought to.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Chicken, 2,
            growth: 0.1f, water: 9);
        // Cashier and farmer take over what would otherwise call the player away from the box.
        Do($"task {NumberOf(QVTaskType.QVType.Task_CompleteBusinessDay)}", "hire Cashier", "hire Farmer");
        Frames(600, 1 / 20f);
        string fetch = new GoalDetour(GoalDetour.FetchBox, goods).Text!;
        // Checked before the box exists, so the later text is known to come from it.
        Assert.NotEqual(fetch, Line());
        var box = HandsGallery.Put(goods, 1, Scenes.Find<QVPfCharacterPlayer>()!.GetPosition() + new Vector3(2, 0, 0));
        Frames(150);
        Assert.Equal(fetch, Line());
        Assert.InRange(Vector3.Distance(Scenes.Find<QVPfTargetIndicator>()!.Position with { Y = 0 }, box.Position with { Y = 0 }), 0, 1);
        // Each kind of goods has its own carrier: a hauler for tomatoes, a ranch keeper for hens.
        Do($"hire {whoBrings}");
        Frames(150);
        Assert.NotEqual(fetch, Line());
    }

    [Fact]
    public void The_hauler_has_an_hour_for_a_crate_before_the_player_is_called()
    {
        QVEntityTypeContainer tomato = QVFarmProduceType.QVType.Crops_Tomato;
        // He is on the list, and never gets round to it.
        Saves.Staff.HireStaffPermanantly(Saves.ID.GetNextCommonID(), QVStaffType.QVKind.Hauler, false);
        var crate = HandsGallery.Put(tomato, 8, Scenes.Find<QVPfCharacterPlayer>()!.GetPosition() + new Vector3(2, 0, 0));
        Assert.Null(Stock.ContainerBox_FindLeftToPlayer(tomato));
        // 1300 steps of a twentieth of a second are 65 seconds. A second is a minute of the game's
        // clock, so 65 minutes pass, just over the hour.
        Frames(1300, 1 / 20f);
        Assert.Same(crate, Stock.ContainerBox_FindLeftToPlayer(tomato));
    }

    [Theory]
    [InlineData(QVFarmProduceType.QVType.Crops_Tomato, "TomatoSoup", QVFarmProduceType.QVType.Crops_Tomato)]
    [InlineData(QVFarmProduceType.QVType.Fish_Salmon, "FishSteak", QVFarmProduceType.QVType.Fish_Random)]
    public void A_crate_that_he_put_down_is_called_for_below_every_goal_while_orders_lack_what_is_in_it(
        QVFarmProduceType.QVType contents, string ordered, QVFarmProduceType.QVType lacking)
    {
        // Money and a goal in the phone give him something else to do, which the crate must
        // outrank.
        Do("money 5000", $"task {NumberOf(QVTaskType.QVType.Task_HireStaff)}", "piers 1", $"order {ordered}");
        var crate = HandsGallery.Put(contents, 8, Scenes.Find<QVPfCharacterPlayer>()!.GetPosition() + new Vector3(2, 0, 0));
        Frames(150);
        // For the salmon the text names Fish_Random, since that is what the order lacks; the crate
        // counts because its fish can fill it.
        Assert.Equal(new GoalDetour(GoalDetour.FetchBox, lacking).Text, Line());
        // On a shelf it helps nobody either.
        var shelf = (QVPfBoxShelf)QVTaskMyGameMain.PutUp(QVInteractableType.QVType.BoxShelf_BoxShelf, new(-4, 0, 7))!;
        // Storing must succeed, or the crate would still lie on the ground and the check below
        // would repeat the first.
        Assert.True(shelf.GetStorageOf(0)!.Store(crate, isByPlayer: true));
        Frames(150);
        Assert.Equal(new GoalDetour(GoalDetour.FetchBox, lacking).Text, Line());
    }

    /// <summary>
    /// The advice on the card of the next goal; it is empty when there is none, and a missing card
    /// makes the test fail.
    /// </summary>
    static string Line() => Scenes.Find<QVPfUINextTask>()!._textDetour!.Text;

    /// <summary>
    /// Finds the first goal of a kind and gives its number from 1, as the script wants it. A kind
    /// that no goal has makes First throw.
    /// </summary>
    static int NumberOf(QVTaskType.QVType goal) => Enumerable.Range(1, Design.TaskInfo.GetTotalTaskCount()).First(number => Design.TaskInfo.TaskOf(number - 1)!.TaskType == goal);

    [Theory]
    [InlineData("ChickenSteak", GoalDetour.GetMeat, QVFarmSourceType.QVType.Animal_Chicken)]
    [InlineData("Juice_Apple", GoalDetour.StoreNeeds, QVFarmProduceType.QVType.Fruits_Apple)]
    [InlineData(null, null, null)]
    public void Who_is_told_that_too_many_wait_reads_what_they_lack(string? ordered, string? what, object? goods)
    {
        // The grown hens make a difference to the steak alone: its meat is within reach, while
        // nobody has apples.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Chicken, 2, growth: 1, water: 9);
        if (ordered is not null) Do($"order {ordered}");
        Frames(70);
        // Calls the reminder directly, without waiting until too many guests stand in line.
        Hub.RemindOfWaitingOrders();
        Frames(2);
        // Turns the mixed case values into the container; null, when nothing is ordered, gives the
        // empty one.
        QVEntityTypeContainer lacking = goods switch { QVFarmSourceType.QVType source => source, QVFarmProduceType.QVType produce => produce, _ => default(QVEntityTypeContainer) };
        var texts = QVLocaleHandler.Instance;
        // Without an order the plain request to serve first is expected. Otherwise the message
        // wraps the text of the detour that would help.
        Assert.Equal(what is null ? texts.GetLocalizedString(QVLocaleHandler.TextServeWaitingOrdersFirst)
            : texts.GetLocalizedString(QVLocaleHandler.TextWaitingOrdersLack, new GoalDetour(what, lacking).Text), Scenes.Find<QVPfUIEffectInformMessage>()!.Message);
    }

    [Fact]
    public void Eggs_that_no_silo_takes_keep_nobody_from_the_meat()
    {
        QVEntityTypeContainer egg = QVFarmProduceType.QVType.Dairy_Egg, meat = QVFarmProduceType.QVType.Meat_Chicken;
        var pen = (QVPfFarmFieldAnimal)FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Chicken, 2, growth: 1, water: 9);
        // Fills the silo with eggs, so those laid from now on cannot leave the pen.
        CityRecord.Silo_AddItem(egg, QVPfFarmSiloBase.RoomFor(egg), false);
        Frames(700, 1 / 20f);
        // After 35 seconds eggs lie in the basket, and without an order no hen is offered for
        // slaughter.
        Assert.Equal((egg, null), (pen.FarmProduceBasket_PeekType(), pen.FindAnimalToSlaughter()));
        Do("order ChickenSteak");
        pen.Slaughter(pen.FindAnimalToSlaughter()!, QVWorkedByType.ByPlayer, null);
        // Both eggs and meat now lie at the pen. The choice must fall on what the silo can take,
        // not on what came first.
        Assert.Equal(meat, pen.FindWhatToCollect()?.EntityType);
        // Nor the other way round.
        CityRecord.Silo_AddItem(meat, QVPfFarmSiloBase.RoomFor(meat), false);
        // Turns the case round: the meat is full and one place for an egg is free, so the basket
        // has its turn.
        CityRecord.Silo_ConsumeIngredients([new(egg, 1)], false);
        Assert.Same(pen.FarmProduceBasket_Get(), pen.FindWhatToCollect());
    }

    [Fact]
    public void Old_animals_bear_their_sign_at_once()
    {
        const int Plot = 3;
        var pigs = FarmGallery.Bed(QVInteractableType.QVType.FarmField_CagePig, CityPlan.FarmZone(Plot), QVFarmSourceType.QVType.Animal_Pig, 3, growth: 1, water: 9);
        var cows = FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageCow, CityPlan.FarmZone(Plot + 1), QVFarmSourceType.QVType.Animal_Cow, 3, growth: 1, water: 9);
        var records = CityRecord.StockFarmProduce.FarmSource_GetAll(cows.EntityID)!.Values.ToList();
        // Leaves the first cow with buckets to give and marks the other two as done.
        foreach (var cow in records.Skip(1)) cow.CurrentHarvestedCount = cow.MaximumHarvestCount;
        // The three pigs bear the sign as soon as they are grown, the cows when they have given
        // all their milk.
        Assert.Equal((3, 2), (Signs(pigs), Signs(cows)));
        // The third has one bucket left.
        records[0].CurrentHarvestedCount = records[0].MaximumHarvestCount - 1;
        // One harvest short of the maximum is not old yet; the next step up brings the third sign.
        Assert.Equal(2, Signs(cows));
        records[0].CurrentHarvestedCount++;
        Assert.Equal(3, Signs(cows));

        static int Signs(QVPfFarmFieldBase pen)
        {
            // The signs are brought up to date from time to time, so the count waits before it
            // looks.
            Frames(70);
            return pen.FarmSource_GetAll().Count(static animal => animal.Object.FindOwn("_visualSlaughterIndicator")!.IsActive);
        }
    }

    [Fact]
    public void The_key_that_closes_the_store_belongs_to_the_till_while_a_guest_pays()
    {
        // Two actions on one key are the heart of this test: a single press could otherwise pay
        // and close at once.
        Input.Bind("Close store", "Return");
        Input.Bind("Till confirm", "Return");
        // The introduction may be on the screen and would take the key itself, so it is put away
        // if it is there.
        Scenes.Find<QVPfUIInitialIntroductionScreen>()?.Object.SetActive(false);
        int closed = 0;
        var close = Pool.PopupObject<QVPfUIQueryCloseStore>(QVObjectPoolItemType.QVPfUIQueryCloseStore, null)!;
        close.OnButtonCloseStore = () => closed++;
        close.ShowDialogBox();
        var till = Pool.PopupObject<QVPfUICheckoutCard>(QVObjectPoolItemType.QVPfUICheckoutCard, null)!;
        // No guest and no counter are given; the open card is enough to claim the key.
        till.StartCheckout(null, null, default);
        Frames(90);
        Press();
        // The press went to the till, so the handler of the dialog below has not run.
        Assert.Equal(0, closed);
        till.DestroySelf();
        Frames(5);
        Press();
        Assert.Equal(1, closed);

        static void Press()
        {
            // Frames follow both halves, so that press and release are seen apart and the next
            // press counts as a new one.
            Input.Send(InputEvent.Key("Return", true));
            Frames(1);
            Input.Send(InputEvent.Key("Return", false));
            Frames(5);
        }
    }
}
