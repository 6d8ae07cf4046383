using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

/// <summary>Hired people in the running city, while nobody touches a key.</summary>
public sealed class StaffTests : GameTest
{
    const float Step = 1 / 20f;

    public StaffTests() : base(withServices: false)
    {
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        Frames(300);
    }

    static void Play(float seconds) => Frames((int)(seconds / Step), Step);
    static void Do(params string[] events) => Script.Parse([.. events.Select(static line => "0 " + line)]).Play();

    static QVPfNPCStaffAgent Worker(QVStaffType.QVKind role) =>
        QVGameManager.Instance!.Staff.FindStaff(Saves.Staff.GetAllHiredStaff(role, true, true)!.Keys.First())!;

    static bool Comes(Func<bool> isSo, float longest)
    {
        for (float waited = 0; waited < longest && !isSo(); waited += 1) Play(1);
        return isSo();
    }

    static int Made(QVEntityTypeContainer what) => CityRecord.ProcessingData.GetAllProcessingData().Values
        .Sum(queue => queue.GetAllWaitingItems().Concat(queue.GetAllCompletedItems()).Count(item => item.EntityType == what));

    [Fact]
    public void A_guest_pays_eats_and_leaves_while_nobody_touches_a_key()
    {
        Do("hire Cashier", "hire Server", "hire Cleaner", "cook Bread 8", "visit");
        float money = Wallet.Money;
        Assert.True(Comes(() => Wallet.Money > money, 90), "nobody paid");
        Assert.True(Comes(LeavesSomething, 120), "nobody ate");
        Assert.True(Comes(static () => !LeavesSomething(), 60), "nobody cleaned");

        static bool LeavesSomething() => Stock.Table_GetAll().Values.Any(static table => Enumerable.Range(0, table.GetChairCount()).Any(table.HasTrayTrash));
    }

    [Fact]
    public void One_server_keeps_up_with_a_guest_every_six_seconds()
    {
        Do(["train Server 3", "cook Bread 5", .. Enumerable.Repeat("order Bread", 5), "hire Server"]);
        Assert.True(Comes(static () => Waiting.Count == 4, 60), "he does not begin");
        Assert.True(Comes(static () => Waiting.Count == 0, 24), $"{Waiting.Count} still wait");
    }

    [Fact]
    public void Flour_and_one_bread_for_one_order_come_from_a_silo_full_of_wheat()
    {
        QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat, bread = QVMenuType.QVType.Bread;
        CityRecord.Silo_AddItem(wheat, 40, true);
        Do("hire FoodProcessingWorker", "hire Chef 3", "order Bread");
        Assert.True(Comes(() => Made(bread) > 0, 120), "nobody cooked");
        Play(20);
        Assert.Equal(1, Made(bread) + CityRecord.Pantry_GetMenuQuantityTotal(QVMenuType.QVType.Bread));
        Assert.True(Comes(static () => CityRecord.Pantry_GetMenuQuantityTotal(QVMenuType.QVType.Bread) == 1, 120), "the bread stayed in the oven");
    }

    [Fact]
    public void Flour_that_orders_wait_for_leaves_the_mill_before_more_is_made_for_later()
    {
        QVEntityTypeContainer flour = QVFarmProcessedType.QVType.Flour;
        Bring(flour);
        Do("hire FoodProcessingWorker", "order Bread", "order Bread");
        Assert.True(Comes(() => CityRecord.Silo_GetIngredientQuantity(flour) == 2, 60), "he brings no flour");
        Assert.Equal(0, Made(flour));
    }

    [Fact]
    public void Nobody_is_offered_for_a_full_team()
    {
        const QVStaffType.QVKind Cashier = QVStaffType.QVKind.Cashier;
        var offer = Scenes.Find<QVPfUIMenuPlaying>()!.UIHireStaffByRV!;
        Saves.Status.BusinessLevel_SetCurrentLevel(10, false);
        offer.SetStaffRole(Cashier);
        offer.EnableRV(90);
        offer.TryToShow(withEffect: false);
        Assert.True(QVTaskMyGameMain.CanHireStaffRoleByRV(Cashier));
        Do($"hire Cashier {Design.StaffInfo.GetStaffMaxHireCount(Cashier)}");
        Assert.Equal((false, false), (offer.Object.IsActive, QVTaskMyGameMain.CanHireStaffRoleByRV(Cashier)));
    }

    [Theory]
    [InlineData(0, 3, false)]
    [InlineData(0, 4, true)]
    [InlineData(2, 4, false)]
    public void The_phone_says_when_more_dishes_lie_about_than_somebody_clears_away(int cleaners, int dishes, bool areTooMany)
    {
        Do("level 5", $"hire Cleaner {cleaners}");
        var table = (QVPfTableBase)QVTaskMyGameMain.PutUp(QVInteractableType.QVType.Table_TableAnd4Chair_1, new(-1.5f, 0, 4.4f))!;
        for (int i = 0; i < dishes; i++) Assert.True(table.CreateTrashTrayAt(i, new() { TableID = table.EntityID, ChairIndex = i }));
        string trouble = QVLocaleHandler.Instance.GetLocalizedString("Hire_DishesLie");
        Assert.Equal(areTooMany, QVPfUIOrderAppPageStaffStaffItem.NoteOn(QVStaffType.QVKind.Cleaner) == trouble);
    }

    [Fact]
    public void A_tree_that_no_field_takes_shows_beside_the_farmer()
    {
        QVEntityTypeContainer tree = QVFarmSourceType.QVType.Fruits_Apple;
        Do("level 20", "money 500", "hire Farmer");
        Assert.NotEqual(Stock.HowToMakeRoomFor(tree), QVPfUIOrderAppPageStaffStaffItem.NoteOn(QVStaffType.QVKind.Farmer));
        Hub.Order.AddNewOrder(tree, 1);
        Do("deliver");
        Play(5);
        Assert.Equal(Stock.HowToMakeRoomFor(tree), QVPfUIOrderAppPageStaffStaffItem.NoteOn(QVStaffType.QVKind.Farmer));
    }

    [Fact]
    public void A_box_with_a_tree_says_whether_it_lacks_an_orchard_and_who_plants_it()
    {
        QVEntityTypeContainer tree = QVFarmSourceType.QVType.Fruits_Apple, orchard = QVInteractableType.QVType.FarmField_Fruits;
        var texts = QVLocaleHandler.Instance;
        string Note() => Stock.WhatBecomesOf(Stock.ContainerBox_FindWithContentsType(tree)!);
        Do("level 20", "buy Fruits_Apple 1", "deliver");
        Assert.Equal(Stock.HowToMakeRoomFor(tree), Note());
        FarmGallery.Bed(orchard.InteractableType, CityPlan.FarmZone(2), tree.FarmSourceType, count: 0, growth: 0, water: 0);
        Assert.Equal(texts.GetLocalizedString("Box_BelongsIn", texts.NameOfEntityType(orchard)), Note());
        Do("hire Farmer");
        Assert.Equal(texts.GetLocalizedString("Box_FarmerPlants"), Note());
    }

    [Fact]
    public void A_box_with_seeds_says_that_the_farmer_plants_them_after_the_last_harvest()
    {
        QVEntityTypeContainer seeds = QVFarmSourceType.QVType.Crops_Wheat;
        Do("buy Crops_Wheat 1", "deliver");
        Stock.FarmField_GetAll().Values.Single().IsRelocating = true;
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Crop, CityPlan.FarmZone(2), seeds.FarmSourceType, count: 4, growth: 0.3f, water: 9);
        Do("hire Farmer");
        Assert.Equal(QVLocaleHandler.Instance.GetLocalizedString("Box_FarmerPlantsLater"), Stock.WhatBecomesOf(Stock.ContainerBox_FindWithContentsType(seeds)!));
    }

    [Fact]
    public void Guests_in_line_show_beside_cashiers_and_their_speed()
    {
        string line = QVLocaleHandler.Instance.GetLocalizedString("Hire_LineWaits");
        QVPfUIManagingAppWorkSpeedItem Card(DescriptorElement.QVWorkSpeedType type) => Scenes.Find<QVPfUIOrderAppPageStaffWorkingSpeed>()!.Object
            .GetAllBelow<QVPfUIManagingAppWorkSpeedItem>().First(card => card.WorkSpeedType == type);
        Do(["level 20", "money 1000", "cook Bread 8", "hire Cashier", "hire Server", .. Enumerable.Repeat("visit", 8)]);
        Do("phone 302");
        Play(1.5f);
        Assert.True(Comes(() => Card(DescriptorElement.QVWorkSpeedType.CheckoutSpeed)._textDescription!.Text == line, 60), "no line");
        Assert.NotEqual(line, Card(DescriptorElement.QVWorkSpeedType.CookingSpeed)._textDescription!.Text);
        // It does not come and go with every guest, but is forgotten when the player does something about it.
        Assert.True(Comes(static () =>
        {
            Do("visit", "cook Bread 1");
            return Hub.Staff.IsOftenAwaited(QVStaffType.QVKind.Cashier);
        }, 400), "nobody remembers the line");
        Do("train Cashier 4");
        Assert.False(Hub.Staff.IsOftenAwaited(QVStaffType.QVKind.Cashier));
    }

    [Fact]
    public void One_cleaner_for_too_many_guests_gets_to_the_last_table_too()
    {
        var tables = Stock.Table_GetAll().Values.ToList();
        void Eat(QVPfTableBase table)
        {
            for (int i = 0; i < table.GetChairCount(); i++) table.CreateTrashTrayAt(i, new() { TableID = table.EntityID, ChairIndex = i });
        }
        tables.ForEach(Eat);
        Do("hire Cleaner");
        Assert.True(Comes(() =>
        {
            Eat(tables[0]);
            return !tables[^1].HasTrayTrash(0);
        }, 120), "nobody comes there");
    }

    static void Bring(QVEntityTypeContainer goods)
    {
        foreach (var ingredient in Design.Util_AllIngredientFor(goods)!) CityRecord.Silo_AddItem(ingredient.EntityType, 60, true);
    }

    static void PutUp(QVInteractableType.QVType type) => QVTaskMyGameMain.PutUp(type, new(-1, 0, 7.2f));

    static void PutUpPan()
    {
        PutUp(QVInteractableType.QVType.Cooker_Pan);
        Saves.MenuPrice.AcquireMenu(QVMenuType.QVType.FriedEgg, true);
    }

    static List<ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData> Waiting => CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(true) ?? [];

    [Theory]
    [InlineData(QVInteractableType.QVType.Cooker_Oven, QVStaffType.QVKind.Chef, false)]
    [InlineData(QVInteractableType.QVType.FarmProcessUnit_Mill, QVStaffType.QVKind.FoodProcessingWorker, true)]
    public void Another_machine_is_named_when_cooks_stand_idle_beside_a_busy_one_but_not_at_once_and_not_any_more_when_it_is_there(
        QVInteractableType.QVType machine, QVStaffType.QVKind busy, bool hasWorkForMore)
    {
        bool IsNamed() => Hub.Staff.ThingToAdd == machine;
        string? Told() => Scenes.Find<QVPfUINextTask>()!._textDetour!.Text;
        string Note() => QVPfUIOrderAppPageStaffStaffItem.NoteOn(busy);
        Bring(busy == QVStaffType.QVKind.Chef ? QVMenuType.QVType.Bread : QVFarmProcessedType.QVType.Flour);
        Do(["money 1000", "task 60", "hire Chef 2", $"hire {busy}", "hire Server", .. Enumerable.Repeat("order Bread", 30)]);
        Assert.False(Comes(IsNamed, 20), "it may soon be free");
        Assert.True(Comes(IsNamed, 120), "nobody misses it");
        Play(2);
        string need = new GoalDetour(GoalDetour.OneMore, machine).Text!;
        Assert.Equal((need, need), (Told(), Note()));
        Assert.False(Hub.Staff.HasWorkForMore(busy));
        PutUp(machine);
        Assert.Equal((hasWorkForMore, hasWorkForMore), (Hub.Staff.HasWorkForMore(busy), Note() == new GoalDetour(GoalDetour.StoreNeeds, QVFarmProcessedType.QVType.Flour).Text));
        Assert.False(Comes(IsNamed, 30), "there should be a third one");
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(5, true)]
    public void Who_knows_how_to_train_people_is_not_asked_to_train_those_who_stand_about(int level, bool isPassedOver)
    {
        const QVStaffType.QVKind Maker = QVStaffType.QVKind.FoodProcessingWorker;
        int training = Enumerable.Range(0, Design.TaskInfo.GetTotalTaskCount())
            .First(static index => Design.TaskInfo.TaskOf(index) is { TaskType: QVTaskType.QVType.Task_UpgradeStaff, TargetStaffRole: Maker });
        Saves.Staff.SetStaffLevel(Maker, level, false);
        Do("hire FoodProcessingWorker", $"task {training}");
        Assert.True(Comes(static () => Hub.Staff.StandAbout(Maker), 200), "he works");
        var before = Design.TaskInfo.TaskOf(training - 1)!;
        Scenes.Find<QVTaskMyGameMain>()!.UserTask_ProcessComplete(before.TaskType, param4: before.TargetInt);
        Assert.Equal(isPassedOver, Saves.PlayerTask.GetCurrentWorkingTaskIndex() > training);
    }

    [Fact]
    public void One_maker_for_two_mills_gets_no_third_one_but_a_colleague_and_then_what_both_lack_is_named()
    {
        const QVStaffType.QVKind Maker = QVStaffType.QVKind.FoodProcessingWorker;
        QVEntityTypeContainer flour = QVFarmProcessedType.QVType.Flour, wheat = QVFarmProduceType.QVType.Crops_Wheat;
        string hire = new GoalDetour(GoalDetour.HireMore, Role: Maker).Text!;
        PutUp(QVInteractableType.QVType.FarmProcessUnit_Mill);
        Bring(flour);
        Do(["money 1000", "level 9", "task 60", "hire Chef 2", $"hire {Maker}", "hire Server", .. Enumerable.Repeat("order Bread", 30)]);
        Assert.True(Comes(() => Hub.Staff.WhatToAdd.Text == hire, 120), "nobody calls for him");
        Play(2);
        Assert.Equal((hire, hire, flour), (Scenes.Find<QVPfUINextTask>()!._textDetour!.Text, Hub.FindWayToMore(flour).Text, CityRecord.Needs_FindToMake()));
        Assert.Equal(new GoalDetour(GoalDetour.StoreNeeds, flour).Text, QVPfUIOrderAppPageStaffStaffItem.NoteOn(Maker));

        Do($"hire {Maker} 2");
        Assert.NotEqual(hire, Hub.Staff.WhatToAdd.Text);
        CityRecord.Silo_ConsumeIngredients([new(wheat, CityRecord.Silo_GetIngredientQuantity(wheat))], true);
        Assert.True(Comes(() => CityRecord.Needs_FindLackingIngredient() == wheat, 60), "bread still waits for flour");
        Assert.Equal(Hub.FindWayToMore(wheat).Text, QVPfUIOrderAppPageStaffStaffItem.NoteOn(Maker));
    }

    [Fact]
    public void The_machine_that_is_missed_most_is_named_though_another_one_was_named_before()
    {
        const QVInteractableType.QVType Pan = QVInteractableType.QVType.Cooker_Pan, Mill = QVInteractableType.QVType.FarmProcessUnit_Mill;
        QVEntityTypeContainer egg = QVFarmProduceType.QVType.Dairy_Egg;
        PutUpPan();
        Bring(QVMenuType.QVType.FriedEgg);
        Do(["level 4", "money 3000", "task 60", "hire Chef 2", "hire FoodProcessingWorker", "hire Server", .. Enumerable.Repeat("order FriedEgg", 30)]);
        Assert.True(Comes(static () => Hub.Staff.ThingToAdd == Pan, 150), "nobody misses a pan");
        CityRecord.Silo_ConsumeIngredients([new(egg, CityRecord.Silo_GetIngredientQuantity(egg))], true);
        Bring(QVFarmProcessedType.QVType.Flour);
        Do([.. Enumerable.Repeat("order Bread", 30)]);
        Assert.True(Comes(static () => Hub.Staff.ThingToAdd == Mill, 75), "the pan is still named");
    }

    [Fact]
    public void When_one_bed_gives_too_little_wheat_another_one_is_named_but_only_after_the_harvest_of_those_there_are()
    {
        const QVFarmSourceType.QVType Wheat = QVFarmSourceType.QVType.Crops_Wheat;
        const QVInteractableType.QVType Bed = QVInteractableType.QVType.FarmField_Crop;
        static bool IsNamed() => Hub.Staff.ThingToAdd == Wheat;
        Do(["money 1000", "task 60", "hire Farmer", "hire Hauler", "hire FoodProcessingWorker", "hire Chef", .. Enumerable.Repeat("order Bread", 40)]);
        IsNotNamedBeforeHarvestOf(Stock.FarmField_GetAll().Values.Single());
        Assert.True(Comes(IsNamed, 200), "nobody says why all stand about");
        IsTold(Bed);

        var second = FarmGallery.Bed(Bed, CityPlan.FarmZone(2), Wheat, 0, growth: 0, water: 9);
        IsTold(default);
        second.Sow(HandsGallery.Put(Wheat, 4, second.Position), 4, QVWorkedByType.ByPlayer, null);
        IsNotNamedBeforeHarvestOf(second);

        static void IsNotNamedBeforeHarvestOf(QVPfFarmFieldBase bed)
        {
            var plants = CityRecord.StockFarmProduce.FarmField_Get(bed.EntityID)!.FarmSource_GetAll().Values;
            Assert.True(Comes(() => IsNamed() || plants.Any(static plant => plant.CurrentHarvestedCount > 0), 200), "nobody harvests");
            Assert.False(IsNamed());
        }

        static void IsTold(QVEntityTypeContainer bed)
        {
            Play(2);
            string need = new GoalDetour(GoalDetour.OneMore, Wheat, bed).Text!;
            Assert.Equal((need, need), (Scenes.Find<QVPfUINextTask>()!._textDetour!.Text, QVPfUIOrderAppPageStaffStaffItem.NoteOn(QVStaffType.QVKind.FoodProcessingWorker)));
        }
    }

    [Fact]
    public void A_cook_leaves_no_order_behind_because_its_dish_is_made_farther_off()
    {
        const int Others = 16;
        PutUpPan();
        Bring(QVMenuType.QVType.Bread);
        Bring(QVMenuType.QVType.FriedEgg);
        Do(["order FriedEgg", .. Enumerable.Repeat("order Bread", Others), "hire Chef", "hire Server"]);
        ulong oldest = Waiting[0].OrderID;
        Assert.True(Comes(() => Waiting[0].OrderID != oldest, 90), "he waits and waits");
        Assert.InRange(Waiting.Count, Others - 1, Others);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_gets_the_bread_of_an_older_order_whose_egg_is_in_the_pan_even_when_all_places_are_taken(bool isFull)
    {
        PutUpPan();
        Bring(QVMenuType.QVType.FriedEgg);
        var (pan, _) = Stock.ProcessingUnit_GetAllCookers().First(static it => it.Value.EntityType == QVInteractableType.QVType.Cooker_Pan);
        Assert.True(CityRecord.Machine_TryQueue(pan, QVInteractableType.QVType.Cooker_Pan, QVMenuType.QVType.FriedEgg));
        Do("order Bread FriedEgg", "order Bread", "cook Bread 1");
        if (isFull) Do($"cook TomatoSoup {Stock.ServingStation_Util_GetMaxCountForAllServingStation() - 1}");
        Do("hire Chef", "hire Server");
        ulong left = Waiting[1].OrderID;
        Assert.True(Comes(static () => Waiting.Count == 1, 90), "nobody is served");
        Assert.Equal(left, Waiting[0].OrderID);
    }

    [Fact]
    public void Cooks_finish_one_order_after_another_when_not_all_fit_into_the_station()
    {
        const int Orders = 8;
        PutUpPan();
        Bring(QVMenuType.QVType.Bread);
        Do([.. Enumerable.Repeat("order Bread FriedEgg", Orders), "hire Chef 2", "hire Server"]);
        Play(200);
        // The eggs come late: by now there could be bread everywhere.
        Bring(QVMenuType.QVType.FriedEgg);
        Assert.True(Comes(static () => CityRecord.CustomerWaitingMenu.GetCountForCustomerWaitingMenuForAll(true) == 0, 400), "the station is full of halves");
    }

    [Theory]
    [InlineData(QVMenuType.QVType.Juice_Apple, QVFarmProduceType.QVType.Fruits_Apple)]
    [InlineData(QVMenuType.QVType.Bread, QVFarmProduceType.QVType.Crops_Wheat)]
    public void A_hauler_brings_first_what_an_order_lacks(QVMenuType.QVType ordered, QVFarmProduceType.QVType wanted)
    {
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Crop, CityPlan.FarmZone(1), QVFarmSourceType.QVType.Crops_Wheat, 3, growth: 1, water: 100);
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Fruits, CityPlan.FarmZone(2), QVFarmSourceType.QVType.Fruits_Apple, 3, growth: 1, water: 100);
        Do("hire Farmer");
        Assert.True(Comes(static () => Stock.FarmField_GetAll().Values.Count(static field => field.FarmProduce_Peek() is not null) == 2, 200), "nobody harvests");
        // Of a new kind he would bring the first at once.
        List<QVDataTypeIngredientType> known = [new(QVFarmProduceType.QVType.Fruits_Apple, 1), new(QVFarmProduceType.QVType.Crops_Wheat, 1)];
        foreach (var goods in known) CityRecord.Silo_AddItem(goods.EntityType, 1, true);
        CityRecord.Silo_ConsumeIngredients(known, true);
        Do($"order {ordered}", "hire Hauler");
        static int Stored(QVFarmProduceType.QVType goods) => CityRecord.Silo_GetIngredientQuantity(goods);
        Assert.True(Comes(static () => Stored(QVFarmProduceType.QVType.Fruits_Apple) + Stored(QVFarmProduceType.QVType.Crops_Wheat) > 0, 90), "he brings nothing");
        Assert.True(Stored(wanted) > 0);
    }

    [Fact]
    public void Whoever_makes_cheese_leaves_the_milk_that_an_order_needs()
    {
        const int Lattes = 2;
        QVEntityTypeContainer milk = QVFarmProduceType.QVType.Dairy_Milk, cheese = QVFarmProcessedType.QVType.Cheese;
        PutUp(QVInteractableType.QVType.FarmProcessUnit_CheeseMaker);
        int each = Design.Util_AllIngredientFor(cheese)!.Single().EntityCount;
        CityRecord.Silo_AddItem(milk, Lattes + each, true);
        Do([.. Enumerable.Repeat("order Coffee_Latte", Lattes), "hire FoodProcessingWorker"]);
        Assert.True(Comes(() => Made(cheese) > 0, 60), "nobody makes cheese");
        Play(40);
        Assert.Equal(Lattes, CityRecord.Silo_GetIngredientQuantity(milk));
    }

    [Theory]
    [InlineData(QVStaffType.QVKind.Cashier)]
    [InlineData(QVStaffType.QVKind.FoodProcessingWorker)]
    [InlineData(QVStaffType.QVKind.Fisher)]
    [InlineData(QVStaffType.QVKind.RanchKeeper)]
    public void Who_works_steps_back_for_the_player_and_comes_back_after_him(QVStaffType.QVKind role)
    {
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageCow, CityPlan.FarmZone(2), QVFarmSourceType.QVType.Animal_Cow, 1, growth: 1, water: 100);
        Do("piers 1", "silo Crops_Wheat 40", $"hire {role}");
        var (worker, player) = (Worker(role), Scenes.Find<QVPfCharacterPlayer>()!);
        bool WorksAt(QVPfEntityBase thing) => thing.Occupier_GetOccupyingStaff(QVStaffPointType.Working) == worker
            && worker.IsNearTarget(thing.Occupier_GetStaffPoint(QVStaffPointType.Working), 0.4f);
        Assert.True(Comes(() => worker.CurrentTask?.Target is QVPfEntityBase thing && WorksAt(thing), 60));

        var place = (QVPfEntityBase)worker.CurrentTask!.Target!;
        place.Occupier_UnoccupyCurrentStaff(QVStaffPointType.Working, yieldToPlayer: true);
        Assert.True(place.Occupier_Occupy(player));
        Play(8);
        Assert.False(worker.IsNearTarget(place.Occupier_GetStaffPoint(QVStaffPointType.Working), 0.9f));
        place.Occupier_Unoccupy(player);
        Assert.True(Comes(() => WorksAt(place), 40));
    }

    [Fact]
    public void Who_was_hired_for_some_hours_finishes_and_goes_home()
    {
        Do("hire Cleaner 1 hours", "hire Cashier 1 hours");
        var cashier = Worker(QVStaffType.QVKind.Cashier);
        ulong id = cashier.NPC_ID;
        Play(30);
        Do("expire");
        Play(0.5f);
        Assert.True(Comes(() => QVGameManager.Instance!.Staff.FindStaff(id) is null, 40));
        Assert.DoesNotContain(Stock.Counter_GetAll().Values, static counter => counter.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
        Assert.Empty(Saves.Staff.GetAllHiredStaff(QVStaffType.QVKind.None, true, true) ?? []);
    }

    [Fact]
    public void The_phone_says_before_the_player_pays_that_one_more_would_stand_about()
    {
        static bool Says(QVStaffType.QVKind role, string key) => QVPfUIOrderAppPageStaffStaffItem.NoteOn(role) == QVLocaleHandler.Instance.GetLocalizedString(key);
        // Nobody can pay for them yet.
        Do("level 1");
        Assert.True(Says(QVStaffType.QVKind.Fisher, QVLocaleHandler.KeyOfStaffRoleDescription(QVStaffType.QVKind.Fisher)));
        Do("level 30", "piers 1");
        Assert.False(Says(QVStaffType.QVKind.Fisher, "Hire_NeedsPier"));
        Do("hire Fisher");
        Assert.True(Says(QVStaffType.QVKind.Fisher, "Hire_NeedsPier"));
    }

    [Fact]
    public void Who_finds_no_work_makes_nothing_anew_while_he_looks_for_it()
    {
        // Cows that lack nothing, and an order that nobody can cook.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageCow, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Cow, 3, growth: 0.1f, water: 100);
        Do("order Bread");
        foreach (var role in QVStaffType.GetAllStaffKinds()) StaffCommands.Hire(role, isForHours: false);
        // A cashier stands at his till instead.
        var others = QVStaffType.GetAllStaffKinds().Except([QVStaffType.QVKind.Cashier]).ToList();
        for (int seconds = 0; others.Count > 0; seconds += 5)
        {
            Assert.True(seconds < 500, $"never idle: {string.Join(", ", others)}");
            Play(5);
            others.RemoveAll(role => LooksRoundInVain(Worker(role)));
        }

        static bool LooksRoundInVain(QVPfNPCStaffAgent who)
        {
            if (who is not { WorkState: QVStaffWorkState.Execute, CurrentTask.TaskType: QVStaffTaskType.WaitAtReadyPoint }) return false;
            who.Brain!.Tick(who, who.Context, 5);
            long before = GC.GetAllocatedBytesForCurrentThread();
            who.Brain.Tick(who, who.Context, 5);
            long made = GC.GetAllocatedBytesForCurrentThread() - before;
            if (who.WorkState != QVStaffWorkState.Execute) return false;
            Assert.True(made == 0, $"{who.StaffRole} makes {made} bytes");
            return true;
        }
    }
}
