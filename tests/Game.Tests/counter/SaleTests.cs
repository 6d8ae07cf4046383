/*
 * Plays sales, serving and the hints round them in the running city, with the player stepping up
 * to things as in the game. Short scripts bring guests, food, hours, tasks and keys; StepUpTo puts
 * the player at a counter or machine, Press clicks a button directly and Settle completes a
 * payment. The tests then read the pads, tickets and hints on the screen and the records behind
 * them, such as wallet, pantry and waiting orders. Frames have to pass between an action and its
 * check, since guests walk and dialogs open over time.
 */
using System.Numerics;
using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

/// <summary>The player stands at his counter and at the pickup table, with hands and eyes.</summary>
public sealed class SaleTests : RunningCityTest
{
    /// <summary>
    /// Presses and lets go in the middle of a picture of 1920 by 1080, so it hits whatever the
    /// player is facing.
    /// </summary>
    const string Click = "0 pointer 0 down 960 540\n0.1 pointer 0 up 960 540";

    static QVPfCounterBase Counter => Stock.Counter_GetAll().Values.First();

    /// <summary>
    /// Runs before each test, as xUnit makes a new instance for each one.
    /// </summary>
    public SaleTests() => ReadGreetings();

    static void Play(float seconds, string script) => Play(seconds, 60, script);

    /// <summary>
    /// Faces the thing first, in a script of its own, because the click goes to the middle of the
    /// view. The assertion stops a test early if the player did not take the place.
    /// </summary>
    static void StepUpTo(string thing)
    {
        Play(1, $"0 face {thing} 1.8");
        Play(1, Click);
        Assert.True(Scenes.Find<QVPfCharacterPlayer>()!.IsOccupyingSomething());
    }

    /// <summary>
    /// Goes past pointer and layout, so it works for buttons the hand could not reach. The two
    /// frames let the click take effect.
    /// </summary>
    static void Press(QVPfUISimpleButton? button)
    {
        button!._btnNormal!.Click();
        Frames(2);
    }

    /// <summary>Types the total, or lays the change out.</summary>
    static void Settle()
    {
        // Needs a guest who is ready to pay: PendingCustomer is null otherwise. The pad is looked
        // for a second later.
        Counter.PendingCustomer!.PaymentMethod_ForceTap();
        Frames(60);
        // The pad that is open tells how the guest pays. For a card, a price of 8.5 becomes the
        // keys 8, -2 for the point, and 5; the invariant culture keeps the point from being a
        // comma. For cash, the change is split into notes and coins, and each is pressed once.
        if (Scenes.Find<QVPfUICheckoutCard>() is { } card)
            foreach (char key in Counter.PendingPaymentTotalPrice.ToString("0.##", System.Globalization.CultureInfo.InvariantCulture))
                Press(card._cardButtons.Find(button => (int)button._digitType == (key == '.' ? -2 : key - '0'))!.Button);
        else
            foreach (var coin in QVPfUICheckoutCash.Change(Counter.PendingPaymentCash - Counter.PendingPaymentTotalPrice))
                Press(Scenes.Find<QVPfUICheckoutCash>()!._cashItems.Find(button => button._cashType == coin)!.Button);
        // Both pads share this base class, so one line confirms either.
        Press(Scenes.Find<QVPfUICheckoutMethodBase>()!._btnConfirm);
    }

    [Fact]
    public void He_sells_a_bread_and_hands_it_out()
    {
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        float before = Wallet.Money;
        Play(1, "0 visit\n0 cook Bread 2");
        StepUpTo("Counter_FrontDesk1");
        Play(30, "0 hour 9");
        // Kept before the sale is settled, for the comparison with the wallet.
        float price = Counter.PendingPaymentTotalPrice;
        Assert.True(price > 0);

        // Who leaves in the middle does not find himself within the guest, and later everything as it was.
        var guest = Counter.PendingCustomer!.Object.Position;
        // Puts the player right where the guest stands, the worst place to leave from. Leaving
        // must set him down at least 0.8 m away.
        player.Object.Position = guest;
        Assert.True(player.TryToLeaveOccupiedEntity());
        Assert.InRange(Vector3.Distance(player.GetPosition(), guest), 0.8f, 2);
        // The sale was broken off before payment and has to be taken up again here.
        StepUpTo("Counter_FrontDesk1");
        Settle();
        Assert.Equal(before + price, Wallet.Money, 0.001f);
        // Paying has turned the guest into one waiting order, which the pickup table serves next.
        Assert.Equal(1, CityRecord.CustomerWaitingMenu.GetCountForCustomerWaitingMenuForAll(false));
        player.TryToLeaveOccupiedEntity();
        Frames(60);
        Assert.Null(Scenes.Find<QVPfUICheckoutMethodBase>());

        StepUpTo("MenuServeTable_Front");
        Press(Scenes.Find<QVPfUIMenuServeTableAppItem>()!._btnServe);
        // Two were cooked and one was served.
        Assert.Equal(1, CityRecord.Pantry_GetMenuQuantityTotal(QVMenuType.QVType.Bread));
        // Gives the guest time to fetch his order; only then does it leave the list.
        Play(12, "0 hour 10");
        Assert.Equal(0, CityRecord.CustomerWaitingMenu.GetCountForCustomerWaitingMenuForAll(false));
        player.TryToLeaveOccupiedEntity();
        Frames(60);
        Assert.Null(Scenes.Find<QVPfUIMenuServeTableApp>());
    }

    /// <summary>
    /// Looks in the current scene and among the kept objects for an active hand that points at the
    /// screen, not into the world. It doesn't say which button is meant, so it fits only where no
    /// other such hand is due.
    /// </summary>
    static bool IsToldToLeave() => Scenes.Current.Roots.Concat(Scenes.Kept.Roots).SelectMany(static root => root.GetAllBelow<QVPfUITutorialTap>())
        .Any(static hand => !hand.IsTargetInWorld && hand._moveObject!.IsActive);

    [Fact]
    public void After_the_first_sale_a_hand_shows_the_way_out_once_nobody_waits_to_pay()
    {
        Play(1, "0 task 9\n0 visit\n0.5 visit");
        StepUpTo("Counter_FrontDesk1");
        // The condition does the cashier's work as well: it settles each payment that is due and
        // answers false. Only when the line is empty does the hand decide.
        Comes(() =>
        {
            if (Counter.WaitLine!.GetCurrentOccuypingPointCount() == 0) return IsToldToLeave();
            if (Counter.PendingPaymentType == DescriptorElement.QVPaymentType.None) return false;
            // While somebody is paying, the hand must not yet send the player away.
            Assert.False(IsToldToLeave());
            Settle();
            return false;
        }, 120);
    }

    [Fact]
    public void After_the_first_orders_a_hand_shows_the_way_out_once_none_is_ready()
    {
        for (ulong order = 1; order <= 5; order++)
            CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front, order, order, DescriptorElement.QVCustomerType.Customer1, 10, 0, 0,
                [QVMenuType.QVType.Bread], false);
        // Four breads for five orders: after the fourth serve one order is left that can't be made
        // ready, and the hand must come all the same.
        Play(1, "0 cook Bread 4");
        StepUpTo("MenuServeTable_Front");
        // The third serve must not bring the hand, as one ready order remains; the fourth must.
        for (int served = 1; served <= 4; served++)
        {
            // Looked up anew in each round, since serving changes the tickets.
            Press(Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfUIMenuServeTableAppItem>()).First(static ticket => ticket.HasAllMenu)._btnServe);
            Frames(60);
            // The first two serves point at the next order.
            if (served > 2) Assert.Equal(served == 4, IsToldToLeave());
        }
    }

    /// <summary>Somebody pays at the first checkout, where the player is still taught.</summary>
    static T PadFor<T>(string payment) where T : class
    {
        Play(1, "0 visit\n0 cook Bread 2");
        StepUpTo("Counter_FrontDesk1");
        Play(30, "0 hour 9");
        // Replaces the payment due with a chosen one: "cash 7.4 10" is a price of 7.4 paid with
        // 10. T has to suit the kind of payment, or no such pad is found and null comes back.
        Play(1, $"0 guest {payment}");
        Counter.PendingCustomer!.PaymentMethod_ForceTap();
        Frames(60);
        return Scenes.Find<T>()!;
    }

    [Fact]
    public void The_lesson_takes_nothing_but_what_its_hand_points_at()
    {
        var pad = PadFor<QVPfUICheckoutCash>("cash 7.4 10");
        List<float> confirmed = [];
        pad.OnCheckoutComplete += (_, amount) => confirmed.Add(amount);
        // A press the hand does not ask for. Were it counted, the change would come out higher
        // than 2.6.
        Press(pad._cashItems[0].Button);
        Settle();
        // 10 less 7.4. The list also shows that the checkout was completed just once.
        Assert.Equal([2.6f], confirmed);
    }

    [Fact]
    public void Whoever_types_quickly_is_understood_in_the_lesson_too()
    {
        var pad = PadFor<QVPfUICheckoutCard>("card 8.5");
        // Each key comes 0.05 s after the last was let go, without waiting for the hand to move
        // on. No key may be lost.
        Play(1, "0 key 8 down\n0.1 key 8 up\n0.15 key . down\n0.25 key . up\n0.3 key 5 down\n0.4 key 5 up");
        Assert.Equal("8.5", pad._textCurrentValue!.Text);
    }

    [Fact]
    public void An_order_that_becomes_ready_finds_its_place_on_a_full_rail()
    {
        // Five pizzas fill the rail and a soup comes sixth. Only the soup is cooked later, so the
        // ticket that becomes ready is the one that came last.
        for (ulong order = 1; order <= 6; order++)
            CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front, order, order, DescriptorElement.QVCustomerType.Customer1, 10, 0, 0,
                [order == 6 ? QVMenuType.QVType.TomatoSoup : QVMenuType.QVType.Pizza], false);
        StepUpTo("MenuServeTable_Front");
        bool IsAnyReady() => Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfUIMenuServeTableAppItem>()).Any(static ticket => ticket.HasAllMenu);
        Assert.False(IsAnyReady());
        // Cooked while the player is already at the table, so the open rail has to change by
        // itself.
        Play(1, "0 cook TomatoSoup 1");
        Assert.True(IsAnyReady());
    }

    [Fact]
    public void The_last_bread_is_ticked_for_whoever_has_waited_longest()
    {
        for (ulong order = 1; order <= 3; order++)
            CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front, order, order, DescriptorElement.QVCustomerType.Customer1, 10, 0, 0,
                order == 1 ? [QVMenuType.QVType.Bread, QVMenuType.QVType.Pizza] : [QVMenuType.QVType.Bread], false);
        Play(1, "0 cook Bread 1");
        StepUpTo("MenuServeTable_Front");
        // Searches the scene at each call, so tickets that were replaced meanwhile are not read.
        IEnumerable<QVPfUIMenuServeTableAppItem> Tickets() => Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfUIMenuServeTableAppItem>());
        string Ready() => string.Join(" ", Tickets().Where(static ticket => ticket.HasAllMenu).Select(static ticket => ticket.OrderID));
        // The first still lacks a pizza.
        Assert.Equal("2", Ready());
        // Nor does the third get it for a press.
        Press(Tickets().Single(static ticket => ticket.OrderID == 3)._btnServe);
        // The bread is still in the pantry, so the press on the third ticket served nothing.
        Assert.Equal(1, CityRecord.Pantry_GetMenuQuantityTotal(QVMenuType.QVType.Bread));
        Play(1, "0 cook Bread 1");
        // With a second bread there is one for each of the two, while the first order goes on
        // waiting for its pizza.
        Assert.Equal("2 3", Ready());
    }

    [Fact]
    public void The_store_says_what_an_order_waits_for_until_it_is_there()
    {
        var tip = Scenes.Find<QVPfUIGameTip>()!;
        // A hidden tip may still hold its old text, so it counts as empty.
        string Tip() => tip._pivot!.IsActive ? tip._textGameTip!.Text : "";
        StepUpTo("MenuServeTable_Front");
        Play(3, "0 order Bread");
        // Somebody may be just bringing it.
        Assert.Equal("", Tip());
        Frames(300);
        // The tip names the raw produce at the start of the chain, not the bread that was ordered.
        Assert.Equal("Orders wait for: Wheat", Tip());
        var row = Scenes.Find<QVPfUIMenuServeTableAppItemOneMenu>()!;
        (bool, bool) Marks() => (row._rootMissing!.IsActive, row._imageMarkX!.Object.IsActive);
        Assert.Equal((true, false), Marks());
        // With flour in the silo the wheat is no longer wanted, but the bread is not baked yet. So
        // the tip goes, and the row changes from the missing mark to the X.
        CityRecord.Silo_AddItem(QVFarmProcessedType.QVType.Flour, 1, false);
        Frames(90);
        Assert.Equal("", Tip());
        Assert.Equal((false, true), Marks());
    }

    [Fact]
    public void What_a_guest_gets_too_much_is_missing_in_the_till()
    {
        Play(1, "0 visit");
        StepUpTo("Counter_FrontDesk1");
        // The guest is set to a price of 5 paid with 5 only in the last second, when somebody has
        // had time to reach the counter. No change is due.
        Play(30, "29 guest cash 5 5");
        float before = Wallet.Money;
        Counter.PendingCustomer!.PaymentMethod_ForceTap();
        Frames(60);
        var pad = Scenes.Find<QVPfUICheckoutCash>()!;
        foreach (float note in (ReadOnlySpan<float>)[5, 1]) Press(pad._cashItems.Find(button => DescriptorElement.CashAmountOf(button._cashType) == note)!.Button);
        Press(pad._btnConfirm);
        // The guest takes the wrong change and goes; the pad does not refuse it.
        Assert.Null(Counter.PendingCustomer);
        // 5 come in and 6 go out, which leaves the till 1 short.
        Assert.Equal(before - 1, Wallet.Money, 0.001f);
    }

    [Theory]
    [InlineData("Counter_FrontDesk1")]
    [InlineData("MenuServeTable_Front")]
    [InlineData("Cooker_Oven")]
    public void The_keys_of_phone_orders_and_goals_work_wherever_he_stands(string place)
    {
        StepUpTo(place);
        var (hud, heard) = (Scenes.Find<QVPfUIMenuPlaying>()!, new List<string>());
        // Shown first, so that the key for the phone has a visible button to act on.
        hud.ButtonPhoneForOrder!.ShowObject(true);
        (hud.OnButtonLaunchOrderApp, hud.OnButtonCustomerOrder, hud.OnButtonAchievemenet) = (() => heard.Add("phone"), () => heard.Add("orders"), () => heard.Add("goals"));
        Play(2, "0 key Tab down\n0.1 key Tab up\n0.5 key C down\n0.6 key C up\n1 key T down\n1.1 key T up");
        // Checks the order too, and that each key was heard only once.
        Assert.Equal(["phone", "orders", "goals"], heard);
    }

    [Theory]
    [InlineData(QVTaskType.QVType.Task_Buy_FarmZone)]
    [InlineData(QVTaskType.QVType.Task_Buy_TableZone)]
    [InlineData(QVTaskType.QVType.Task_Buy_FishingZone)]
    public void Whoever_is_to_buy_land_is_led_to_the_plot_with_the_board(QVTaskType.QVType goal)
    {
        // Finds the first task of this kind by counting up. The task has to be in the table, or
        // the search runs past its end and throws.
        int number = 0;
        while (Design.TaskInfo.TaskOf(number)!.TaskType != goal) number++;
        var (player, city) = (Scenes.Find<QVPfCharacterPlayer>()!, QVGameManager.Instance!.City!);
        // Beside the last of them.
        QVPfZoneBase last = goal switch
        {
            QVTaskType.QVType.Task_Buy_FarmZone => city.FarmZone_Get(QVInteractableType.QVType.FarmZone_1 + CityPlan.FarmZones - 1)!,
            QVTaskType.QVType.Task_Buy_TableZone => city.TableZone_Get(city.TableZone_GetAllTypes()[^1])!,
            _ => city.FishingZone_Get(city.FishingZone_GetAllTypes()[^1])!,
        };
        // Next to the last plot the nearest one would be the wrong answer: the guide has to choose
        // the plot whose board is up.
        player.SetPosition(last.Position);
        // The script counts tasks one higher than the index in the table.
        Play(2, $"0 task {number + 1}");
        var plot = Assert.IsAssignableFrom<QVPfZoneBase>(player.ParentTask!.GuidedTo);
        Assert.NotSame(last, plot);
        var board = plot.Object.Find("_zoneSign")!;
        Assert.True(board.IsActive);
        // There he can buy it.
        Assert.InRange(Vector3.Distance(Scenes.Find<QVPfGuideLineToTarget>()!._lineForeground!.Points[^1], board.Position), 0, 1);
    }

    [Fact]
    public void Nothing_points_at_a_chick_that_has_to_grow_unless_he_asks()
    {
        // Hides the method of the same name within this test: here it is a script that taps B.
        const string Press = "0 key B down\n0.1 key B up";
        var day = Scenes.Find<QVPfCharacterPlayer>()!.ParentTask!;
        int number = 0;
        while (Design.TaskInfo.TaskOf(number)!.TaskType != QVTaskType.QVType.Task_Slaughter) number++;
        // Puts a chick into a pen and lets it grow to 0.3 before the task to slaughter begins, so
        // there is nothing to be done yet.
        Play(3, $"0 field 2 FarmField_CageChicken Animal_Chicken 1\n0.2 grow 0.3\n0.4 task {number + 1}");
        Assert.Null(day.GuidedTo);
        Play(1, Press);
        Assert.IsType<QVPfFarmFieldAnimalChicken>(day.GuidedTo);
        // The same key switches the guide off again.
        Play(1, Press);
        Assert.Null(day.GuidedTo);
        Play(2, "0 grow 1");
        // Fully grown, the animal is pointed at without a press of the key.
        Assert.NotNull(Scenes.Find<QVPfTargetIndicator>());
    }

    [Fact]
    public void Nobody_is_asked_how_he_likes_the_game_while_he_has_something_open()
    {
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        int goal = Enumerable.Range(0, 100).First(static number => Design.TaskInfo.TaskOf(number)!.TaskType == QVTaskType.QVType.Task_UpgradeStoreLevel);
        StepUpTo("Counter_FrontDesk1");
        // The task would bring the question, but the player is still at the counter.
        Play(4, $"0 task {goal + 1}");
        Assert.Null(Scenes.Find<QVPfUIRateMyApp>());
        player.TryToLeaveOccupiedEntity();
        // He has left the counter, but opens the order app at once, so the question has to wait
        // on.
        Play(4, "0 phone 202");
        Assert.Null(Scenes.Find<QVPfUIRateMyApp>());
        Scenes.Find<QVPfUIOrderApp>()!.HideDialog();
        Frames(240);
        // The question was put off, not dropped: it comes once the app is closed and four seconds
        // have passed.
        Assert.NotNull(Scenes.Find<QVPfUIRateMyApp>());
    }

    [Fact]
    public void Wherever_there_is_room_for_the_next_machine_it_shuts_nobody_out()
    {
        List<QVPfEntityBase> machines = [];
        // More than the first store holds.
        for (int round = 0; round < 6; round++)
            foreach (var type in (ReadOnlySpan<QVInteractableType.QVType>)[QVInteractableType.QVType.Cooker_Pan, QVInteractableType.QVType.ServingStation_ServingStation,
                QVInteractableType.QVType.Cooker_Juicer, QVInteractableType.QVType.FarmProcessUnit_CoffeeMaker, QVInteractableType.QVType.FarmProcessUnit_CheeseMaker])
            {
                // The wish moves 4 m along with each round, from x = 6 to x = -14. Where no room
                // is found the answer is null and the machine is skipped.
                if (Ground.RoomFor(type, new(6 - 4 * round, 0, 1)) is not var (place, turn)) continue;
                machines.Add(QVTaskMyGameMain.PutUp(type, place)!);
                machines[^1].Object.Rotation = turn;
                // Lets the new machine settle in before room for the next is sought.
                Frames(2);
            }
        // At most 29 of the 30 tries may succeed, so the store did become full; at least 12 show
        // that room is not refused too soon.
        Assert.InRange(machines.Count, 12, 29);
        List<Vector3> way = [];
        // Checked only when all are up, as a later machine could block the way to an earlier one.
        Assert.All(machines, machine =>
        {
            var workplace = machine.Occupier_GetStaffPoint(QVStaffPointType.Working)!.Position;
            // A path that ends short of the workplace counts as shut out too, hence the distance
            // to its last point.
            Assert.True(Navigation.FindPath(new(0, 0, 1), workplace, way) && Vector3.Distance(way[^1], workplace) < 0.1f, $"{machine.EntityType} at {machine.Position}");
        });
    }

    [Fact]
    public void The_tip_box_stands_at_the_counter_as_soon_as_the_level_brings_it()
    {
        Assert.False(Counter.TipBox_IsValid());
        // Adds one point at a time and lets no frame pass afterwards, so the box has to come with
        // the level itself.
        while (Saves.Status.BusinessLevel_GetCurrentLevel() < Design.TipBox.TipBoxUnlockStoreLevel)
            Counter.ParentTask!.AddStoreExpByServing(QVWorkedByType.ByPlayer, 1);
        // Not in the shutter of a till that is still closed.
        Assert.Contains(Stock.Counter_GetAll().Values, static counter => !counter.IsFacilityOpened());
        // Open counters have the box and closed ones don't; the line above makes sure that a
        // closed one exists.
        Assert.All(Stock.Counter_GetAll().Values, static counter => Assert.Equal(counter.IsFacilityOpened(), counter.TipBox_IsValid()));
    }

    [Fact]
    public void A_guest_takes_the_shortest_line_and_of_equal_ones_the_first()
    {
        var second = Stock.Counter_Get(QVInteractableType.QVType.Counter_FrontDesk2)!;
        second.SetFacilityOpened(true);
        Play(1, "0 visit\n0 visit\n0 visit");
        // Waits for all three to queue, but for no more than 3600 frames, a minute of play.
        for (int i = 0; i < 3600 && Queued(Counter) + Queued(second) < 3; i++) Frames(1);
        // The first guest finds both lines empty and takes the first, the second takes the empty
        // one, and the third meets one against one and takes the first again.
        Assert.Equal((2, 1), (Queued(Counter), Queued(second)));

        static int Queued(QVPfCounterBase counter) => counter.WaitLine!.GetCurrentOccuypingPointCount();
    }
}
