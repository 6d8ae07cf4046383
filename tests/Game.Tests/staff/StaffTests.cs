/*
 * Lets hired staff work in the running city and checks which work they choose, in which order, and
 * how they share places with the player and each other. A test lays out goods, machines and
 * orders, mostly before it hires anybody, so that the first choice is already the one under test.
 * Then Comes waits for a state up to a limit, or Play lets a fixed time pass, and the outcome is
 * read from the silo, pantry, machine queues, waiting orders or the worker himself. Bring, PutUp,
 * Made, Waiting and Worker are the shared helpers for that.
 */
using System.Numerics;
using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

/// <summary>Hired people in the running city, while nobody touches a key.</summary>
public sealed class StaffTests : RunningCityTest
{
    /// <summary>
    /// Takes the first hired one of that role, so the hiring has to come before; with nobody hired
    /// it throws.
    /// </summary>
    static QVPfNPCStaffAgent Worker(QVStaffType.QVKind role) =>
        QVGameManager.Instance!.Staff.FindStaff(Saves.Staff.GetAllHiredStaff(role, true, true)!.Keys.First())!;

    /// <summary>
    /// Counts what is still in the making together with what lies finished in a machine. A thing
    /// counts from the moment it is queued and no longer once it is taken out.
    /// </summary>
    static int Made(QVEntityTypeContainer what) => CityRecord.ProcessingData.GetAllProcessingData().Values
        .Sum(queue => queue.GetAllWaitingItems().Concat(queue.GetAllCompletedItems()).Count(item => item.EntityType == what));

    [Fact]
    public void A_guest_pays_eats_and_leaves_while_nobody_touches_a_key()
    {
        Do("hire Cashier", "hire Server", "hire Cleaner", "cook Bread 8", "visit");
        // Read before any time passes, so that the guest's payment is sure to come on top of it.
        float money = Wallet.Money;
        Comes(() => Wallet.Money > money, 90, "nobody paid");
        // The trays must first appear and then vanish; the second wait alone would be over at once
        // at clean tables.
        Comes(LeavesSomething, 120, "nobody ate");
        Comes(static () => !LeavesSomething(), 60, "nobody cleaned");

        static bool LeavesSomething() => Stock.Table_GetAll().Values.Any(static table => Enumerable.Range(0, table.GetChairCount()).Any(table.HasTrayTrash));
    }

    [Theory]
    [InlineData("Crops_Wheat", "Crops_Tomato", "order Bread")]
    [InlineData("Crops_Tomato", "Crops_Wheat", "order TomatoSoup")]
    [InlineData("Crops_Wheat", "Crops_Tomato")]    // new in this store
    [InlineData("Crops_Tomato", "Crops_Wheat")]
    public void A_farmer_sows_first_what_guests_wait_for_and_what_is_new(string seeds, string others, string? order = null)
    {
        // Only the other crop has been in the silo so far, which leaves the wanted one new. With
        // an order the next line stores the wanted one too, so being new cannot decide and the
        // eight orders must.
        Do($"silo {others} 1", "buy Crops_Tomato 1", "buy Crops_Wheat 1", "deliver");
        if (order is not null) Do([$"silo {seeds} 1", .. Enumerable.Repeat(order, 8)]);
        Do("hire Farmer");
        // Single throws unless there is exactly one bed; with two, both crops could be sown and
        // the choice would not show.
        var bed = Stock.FarmField_GetAll().Values.Single();
        Comes(() => bed.DesignatedFarmSource_Get().HasValue(), 60, "nobody sowed");
        Assert.Equal(seeds, $"{bed.DesignatedFarmSource_Get().FarmSourceType}");
    }

    [Fact]
    public void One_server_keeps_up_with_a_guest_every_six_seconds()
    {
        Do(["train Server 3", "cook Bread 5", .. Enumerable.Repeat("order Bread", 5), "hire Server"]);
        // The first order is left out of the timing, as it includes his way to work. The other
        // four then have 24 seconds, which is six for each.
        Comes(static () => Waiting.Count == 4, 60, "he does not begin");
        Comes(static () => Waiting.Count == 0, 24, "some still wait");
    }

    [Fact]
    public void Flour_and_one_bread_for_one_order_come_from_a_silo_full_of_wheat()
    {
        QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat, bread = QVMenuType.QVType.Bread;
        CityRecord.Silo_AddItem(wheat, 40, true);
        Do("hire FoodProcessingWorker", "hire Chef 3", "order Bread");
        Comes(() => Made(bread) > 0, 120, "nobody cooked");
        // Bread counts as made when it is only queued, so this leaves time for a second one to be
        // begun by mistake.
        Play(20);
        // The one bread may be in the oven or already in the pantry, so both are added up.
        Assert.Equal(1, Made(bread) + CityRecord.Pantry_GetMenuQuantityTotal(QVMenuType.QVType.Bread));
        Comes(static () => CityRecord.Pantry_GetMenuQuantityTotal(QVMenuType.QVType.Bread) == 1, 120, "the bread stayed in the oven");
    }

    [Fact]
    public void Flour_that_orders_wait_for_leaves_the_mill_before_more_is_made_for_later()
    {
        QVEntityTypeContainer flour = QVFarmProcessedType.QVType.Flour;
        // There is enough for far more than two, so only his own choice keeps him from milling on.
        Bring(flour);
        Do("hire FoodProcessingWorker", "order Bread", "order Bread");
        Comes(() => CityRecord.Silo_GetIngredientQuantity(flour) == 2, 60, "he brings no flour");
        // Comes stops as soon as the second flour is in the silo. Nothing may be in the mill then,
        // neither waiting nor finished.
        Assert.Equal(0, Made(flour));
    }

    [Fact]
    public void The_last_flour_is_kept_for_a_dish_that_still_lacks_its_corn()
    {
        Saves.MenuPrice.AcquireMenu(QVMenuType.QVType.CornBread, true);
        CityRecord.Silo_AddItem(QVFarmProcessedType.QVType.Flour, 1, true);
        Do("order CornBread", "hire Chef");
        // The chef has time to spend the only flour on something else. Nobody is hired to mill
        // more, so the corn bread would then never come.
        Play(25);
        Do("silo Crops_Corn 1");
        Comes(static () => CityRecord.Pantry_GetMenuQuantityTotal(QVMenuType.QVType.CornBread) == 1, 60, "there is no flour left for it");
    }

    [Fact]
    public void Whom_the_player_has_just_hired_he_is_not_offered_any_more()
    {
        const QVStaffType.QVKind Cashier = QVStaffType.QVKind.Cashier;
        var offer = Scenes.Find<QVPfUIMenuPlaying>()!.UIHireStaffByRV!;
        Saves.Status.BusinessLevel_SetCurrentLevel(10, false);
        offer.SetStaffRole(Cashier);
        offer.EnableRV(90);
        offer.TryToShow(withEffect: false);
        Do("hire Cashier");
        // The open offer has to go, but the role itself may still be hired by such an offer, as
        // its limit is not reached yet.
        Assert.Equal((false, true), (offer.Object.IsActive, QVTaskMyGameMain.CanHireStaffRoleByRV(Cashier)));
        // One is hired already, so one less than the limit fills it up: of 3 allowed, 2 more.
        Do($"hire Cashier {Design.StaffInfo.GetStaffMaxHireCount(Cashier) - 1}");
        Assert.False(QVTaskMyGameMain.CanHireStaffRoleByRV(Cashier));
    }

    [Fact]
    public void One_cleaner_for_too_many_guests_gets_to_the_last_table_too()
    {
        var tables = Stock.Table_GetAll().Values.ToList();
        // Leaves a tray on every chair of the table, as if all its guests had eaten.
        void Eat(QVPfTableBase table)
        {
            for (int i = 0; i < table.GetChairCount(); i++) table.CreateTrashTrayAt(i, new() { TableID = table.EntityID, ChairIndex = i });
        }
        tables.ForEach(Eat);
        Do("hire Cleaner");
        Comes(() =>
        {
            // The first table is laid with trays again at every check, so a cleaner who always
            // turned to it would never reach the last. This needs at least two tables.
            Eat(tables[0]);
            return !tables[^1].HasTrayTrash(0);
        }, 120, "nobody comes there");
    }

    [Fact]
    public void Dishes_do_not_go_round_the_store_to_a_can_behind_its_wall()
    {
        CityRecord.GlobalData.SetCurrentStoreSectionLevel(CityPlan.TopStoreLevel, false);
        Do("nextday");
        Play(10);
        var table = (QVPfTableBase)QVTaskMyGameMain.PutUp(QVInteractableType.QVType.Table_TableAnd2Chair_1, new(-13, 0, 8))!;
        // The chair index is left at its default 0, which is the chair that gets the tray.
        table.CreateTrashTrayAt(0, new() { TableID = table.EntityID });
        Do("hire Cleaner");
        var cleaner = Worker(QVStaffType.QVKind.Cleaner);
        Comes(() => cleaner.Carried is not null, 60, "nobody clears it");
        Comes(() =>
        {
            // Stands inside the condition so that his way is tested at every check and not just
            // where he ends up.
            Assert.True(cleaner.Position.Z > 0, "he goes out with it");
            return cleaner.Carried is null;
        }, 30, "he does not get rid of it");
    }

    [Fact]
    public void Who_waits_makes_room_for_who_works_there()
    {
        Bring(QVMenuType.QVType.Bread);
        Do("hire Server", "hire Chef", "order Bread");
        var (cook, server) = (Worker(QVStaffType.QVKind.Chef), Worker(QVStaffType.QVKind.Server));
        // The cook must really be at work and the server without any, or it would not be clear who
        // has to give way.
        Comes(() => server.IsWaitingForWork && cook is { WorkState: QVStaffWorkState.Execute, IsWaitingForWork: false }, 60);
        // Puts the server right on the cook's spot. Afterwards the cook may have moved less than
        // 0.1, and the server must be farther than 0.7 from him.
        server.SetPosition(cook.Position);
        var place = cook.Position;
        Play(2);
        Assert.Equal((true, false), (Vector3.Distance(place, cook.Position) < 0.1f, server.IsNearTarget(cook.Object, 0.7f)));
    }

    /// <summary>
    /// Stores 60 of each ingredient, not of the goods themselves. Goods without a list of
    /// ingredients make it throw.
    /// </summary>
    static void Bring(QVEntityTypeContainer goods)
    {
        foreach (var ingredient in Design.Util_AllIngredientFor(goods)!) CityRecord.Silo_AddItem(ingredient.EntityType, 60, true);
    }

    /// <summary>
    /// The spot is fixed, so a test should put up only one thing with it.
    /// </summary>
    static void PutUp(QVInteractableType.QVType type) => QVTaskMyGameMain.PutUp(type, new(-1, 0, 7.2f));

    static void PutUpPan()
    {
        PutUp(QVInteractableType.QVType.Cooker_Pan);
        Saves.MenuPrice.AcquireMenu(QVMenuType.QVType.FriedEgg, true);
    }

    /// <summary>
    /// Asks anew at each use, so an index or a count holds only until time passes. The tests take
    /// the first entry for the oldest order.
    /// </summary>
    static List<ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData> Waiting => CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(true) ?? [];

    [Fact]
    public void A_cook_leaves_no_order_behind_because_its_dish_is_made_farther_off()
    {
        const int Others = 16;
        PutUpPan();
        Bring(QVMenuType.QVType.Bread);
        Bring(QVMenuType.QVType.FriedEgg);
        // The egg is ordered first, which makes it the oldest, with sixteen breads behind it.
        Do(["order FriedEgg", .. Enumerable.Repeat("order Bread", Others), "hire Chef", "hire Server"]);
        ulong oldest = Waiting[0].OrderID;
        Comes(() => Waiting[0].OrderID != oldest, 90, "he waits and waits");
        // Of 17 orders 16 are left when the egg is served first, and 15 when one bread went out
        // before it. Any fewer means that the egg was passed over.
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
        // The egg is in the pan before a chef is hired, so the older order lacks only a dish that
        // is already on its way.
        Assert.True(CityRecord.Machine_TryQueue(pan, QVInteractableType.QVType.Cooker_Pan, QVMenuType.QVType.FriedEgg));
        Do("order Bread FriedEgg", "order Bread", "cook Bread 1");
        // Together with the one bread this takes every place: of 6 places, 5 get soup. The egg
        // then has nowhere to go unless the staff make room for it.
        if (isFull) Do($"cook TomatoSoup {Stock.ServingStation_Util_GetMaxCountForAllServingStation() - 1}");
        Do("hire Chef", "hire Server");
        // This is the younger order, for bread alone. The bread on the station would do for it at
        // once, yet it must be the one still waiting at the end.
        ulong left = Waiting[1].OrderID;
        Comes(static () => Waiting.Count == 1, 90, "nobody is served");
        Assert.Equal(left, Waiting[0].OrderID);
    }

    [Fact]
    public void Cooks_finish_one_order_after_another_when_not_all_fit_into_the_station()
    {
        const int Orders = 8;
        PutUpPan();
        Bring(QVMenuType.QVType.Bread);
        // Each order needs both dishes, but there is nothing yet to make an egg from. Two cooks
        // who went on baking could fill the station with bread and leave no place for the eggs.
        Do([.. Enumerable.Repeat("order Bread FriedEgg", Orders), "hire Chef 2", "hire Server"]);
        Play(200);
        // The eggs come late: by now there could be bread everywhere.
        Bring(QVMenuType.QVType.FriedEgg);
        Comes(static () => CityRecord.CustomerWaitingMenu.GetCountForCustomerWaitingMenuForAll(true) == 0, 400, "the station is full of halves");
    }

    [Theory]
    [InlineData(QVMenuType.QVType.Juice_Apple, QVFarmProduceType.QVType.Fruits_Apple)]
    [InlineData(QVMenuType.QVType.Bread, QVFarmProduceType.QVType.Crops_Wheat)]
    public void A_hauler_brings_first_what_an_order_lacks(QVMenuType.QVType ordered, QVFarmProduceType.QVType wanted)
    {
        // Both crops are full-grown and watered, so the farmer only has to harvest them. The
        // hauler is hired after that and finds both kinds lying ready.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Crop, CityPlan.FarmZone(1), QVFarmSourceType.QVType.Crops_Wheat, 3, growth: 1, water: 100);
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Fruits, CityPlan.FarmZone(2), QVFarmSourceType.QVType.Fruits_Apple, 3, growth: 1, water: 100);
        Do("hire Farmer");
        Comes(static () => Stock.FarmField_GetAll().Values.Count(static field => field.FarmProduce_Peek() is not null) == 2, 200, "nobody harvests");
        // Of a new kind he would bring the first at once.
        List<QVDataTypeIngredientType> known = [new(QVFarmProduceType.QVType.Fruits_Apple, 1), new(QVFarmProduceType.QVType.Crops_Wheat, 1)];
        foreach (var goods in known) CityRecord.Silo_AddItem(goods.EntityType, 1, true);
        // Takes out again what was just stored. Both kinds are known now, but at 0, and the sum
        // below relies on that.
        CityRecord.Silo_ConsumeIngredients(known, true);
        Do($"order {ordered}", "hire Hauler");
        static int Stored(QVFarmProduceType.QVType goods) => CityRecord.Silo_GetIngredientQuantity(goods);
        // Stops at the first thing that reaches the silo, so what is stored then shows which kind
        // he chose first.
        Comes(static () => Stored(QVFarmProduceType.QVType.Fruits_Apple) + Stored(QVFarmProduceType.QVType.Crops_Wheat) > 0, 90, "he brings nothing");
        Assert.True(Stored(wanted) > 0);
    }

    [Theory]
    [InlineData(2, 4)]
    [InlineData(0, 6)]    // the next guest may want some
    public void Whoever_makes_cheese_leaves_milk_for_the_guests(int lattes, int stock)
    {
        QVEntityTypeContainer milk = QVFarmProduceType.QVType.Dairy_Milk, cheese = QVFarmProcessedType.QVType.Cheese;
        PutUp(QVInteractableType.QVType.FarmProcessUnit_CheeseMaker);
        CityRecord.Silo_AddItem(milk, stock, true);
        Do([.. Enumerable.Repeat("order Coffee_Latte", lattes), "hire FoodProcessingWorker"]);
        Comes(() => Made(cheese) > 0, 60, "nobody makes cheese");
        // One cheese is begun already; now he has time to go too far and use the rest.
        Play(40);
        Assert.Equal(2, CityRecord.Silo_GetIngredientQuantity(milk));
    }

    [Theory]
    [InlineData(QVStaffType.QVKind.Cashier)]
    [InlineData(QVStaffType.QVKind.FoodProcessingWorker)]
    [InlineData(QVStaffType.QVKind.Fisher)]
    [InlineData(QVStaffType.QVKind.RanchKeeper)]
    public void Who_works_steps_back_for_the_player_and_comes_back_after_him(QVStaffType.QVKind role)
    {
        // One scene serves all four roles: the cow is for the ranch keeper, the pier for the
        // fisher and the wheat for the mill.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageCow, CityPlan.FarmZone(2), QVFarmSourceType.QVType.Animal_Cow, 1, growth: 1, water: 100);
        Do("piers 1", "silo Crops_Wheat 40", $"hire {role}");
        var (worker, player) = (Worker(role), Scenes.Find<QVPfCharacterPlayer>()!);
        // Holding the place is not enough; he must also stand within 0.4 of its point.
        bool WorksAt(QVPfEntityBase thing) => thing.Occupier_GetOccupyingStaff(QVStaffPointType.Working) == worker
            && worker.IsNearTarget(thing.Occupier_GetStaffPoint(QVStaffPointType.Working), 0.4f);
        Comes(() => worker.CurrentTask?.Target is QVPfEntityBase thing && WorksAt(thing), 60);

        // Kept here because his task may change once he is sent off, and he has to come back to
        // this same place.
        var place = (QVPfEntityBase)worker.CurrentTask!.Target!;
        // The worker has to let go first, or the player could not take the place.
        place.Occupier_UnoccupyCurrentStaff(QVStaffPointType.Working, yieldToPlayer: true);
        Assert.True(place.Occupier_Occupy(player));
        Play(8);
        // Giving up the place on paper will not do: he must stand farther off than 0.9.
        Assert.False(worker.IsNearTarget(place.Occupier_GetStaffPoint(QVStaffPointType.Working), 0.9f));
        place.Occupier_Unoccupy(player);
        Comes(() => WorksAt(place), 40);
    }

    [Fact]
    public void Who_was_hired_for_some_hours_finishes_and_goes_home()
    {
        Do("hire Cleaner 1 hours", "hire Cashier 1 hours");
        var cashier = Worker(QVStaffType.QVKind.Cashier);
        // Noted beforehand, as he is looked up by it after he has gone.
        ulong id = cashier.NPC_ID;
        Play(30);
        Do("expire");
        Play(0.5f);
        Comes(() => QVGameManager.Instance!.Staff.FindStaff(id) is null, 40);
        // Gone from the staff is not enough: his till must be free again and his hiring struck
        // from the save.
        Assert.DoesNotContain(Stock.Counter_GetAll().Values, static counter => counter.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
        Assert.Empty(Saves.Staff.GetAllHiredStaff(QVStaffType.QVKind.None, true, true) ?? []);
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
        // Each role is struck off once it has been found idle; they need not be idle at the same
        // time. The check comes before the wait, so it fails after 100 rounds of 5 seconds.
        for (int seconds = 0; others.Count > 0; seconds += 5)
        {
            Assert.True(seconds < 500, $"never idle: {string.Join(", ", others)}");
            Play(5);
            others.RemoveAll(role => LooksRoundInVain(Worker(role)));
        }

        static bool LooksRoundInVain(QVPfNPCStaffAgent who)
        {
            if (who is not { WorkState: QVStaffWorkState.Execute, CurrentTask.TaskType: QVStaffTaskType.WaitAtReadyPoint }) return false;
            // The first look is not measured, since a first call may still set up things that are
            // kept for later ones.
            who.Brain!.Tick(who, who.Context, 5);
            // This counts the bytes of the current thread alone, so the look must run on this same
            // thread, with nothing else between the two readings.
            long before = GC.GetAllocatedBytesForCurrentThread();
            who.Brain.Tick(who, who.Context, 5);
            long made = GC.GetAllocatedBytesForCurrentThread() - before;
            // He found work during the look, so its bytes say nothing about looking in vain. The
            // role stays in the list and gets another try.
            if (who.WorkState != QVStaffWorkState.Execute) return false;
            Assert.True(made == 0, $"{who.StaffRole} makes {made} bytes");
            return true;
        }
    }
}
