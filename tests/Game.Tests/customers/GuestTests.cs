/*
 * Plays guests through the running city and checks the rules they keep: when they come, how they
 * queue, order, pay, eat and leave, and what survives a reload. Most tests set the stage with
 * script commands through Do, let time pass with Play, and then compare the live objects with the
 * saved city record. A few call the stock, menu or table code directly and need no time to pass.
 * Since guests walk and decide by themselves, many results are checked as ranges rather than exact
 * values.
 */
using System.Numerics;
using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

/// <summary>Guests in the running city, from the alleys to the table and home again.</summary>
public sealed class GuestTests : RunningCityTest
{
    // Whole days, so a few steps a second have to do.
    public GuestTests() : base(step: 0.1f) { }

    [Fact]
    public void The_first_guest_of_the_day_sets_out_as_it_begins()
    {
        Play(3);
        // Exactly one: the first has set out within three seconds, and the second has not yet
        // followed.
        Assert.Equal(1, QVGameManager.Instance!.Customer.GetCustomerCountToVisitStore());
    }

    [Fact]
    public void After_closing_time_nobody_is_left_and_nothing_is_taken()
    {
        var hub = QVGameManager.Instance!;
        Do("level 40", "serve on", "hour 17");
        Play(3.5f * 60);
        // Guests must have been counted and have left trash by now, or the zeros after closing
        // time would prove nothing.
        Assert.InRange(Saves.DailyReport.GetCustomerCount(Saves.GlobalItems.CurrentCity), 4, 60);
        Assert.NotEmpty(CityRecord.TrashInTable.GetAllTrashes());

        Play(2.5f * 60);
        Assert.True(hub.DayAndNight.IsTimeStoreClosed());
        Assert.Equal(0, hub.Customer.GetCustomerCountToVisitStore());
        Assert.Equal(0, CityRecord.CustomerWaitingMenu.GetCountForCustomerWaitingMenuForAll(false));
        Assert.All(Stock.Counter_GetAll().Values, static counter =>
            Assert.Equal((null, 0), (counter.PendingCustomer, counter.WaitLine!.GetCurrentOccuypingPointCount())));
        Assert.All(Stock.MenuServeTable_GetAll().Values, static table => Assert.Equal(0, table.WaitLine!.GetCurrentOccuypingPointCount()));
        Assert.All(Stock.Table_GetAll().Values, static table => Assert.Equal(0, table.GetOccupiedChairCountForCustomer()));
    }

    [Fact]
    public void Whoever_still_stands_in_the_line_at_closing_time_walks_home()
    {
        Do("visit", "visit");
        Play(40);
        var counter = Stock.Counter_GetAll().Values.First();
        var guest = counter.PendingCustomer!;
        var place = guest.Position;
        // The clock is set just short of closing time, so that the two seconds played next carry
        // it over. The guest and his place are kept beforehand because the counter forgets him.
        Do("hour 20.99");
        Play(2);
        Assert.Null(counter.PendingCustomer);
        // He has left his place but is still within six units of it, so he walks and is not simply
        // moved away.
        Assert.InRange(Vector3.Distance(place, guest.Position), 0.2f, 6);
    }

    /// <summary>In seven minutes.</summary>
    [Theory]
    [InlineData(1, 8, 14)]
    [InlineData(30, 15, 28)]
    public void The_better_the_store_is_known_the_more_guests_come(int level, int least, int most)
    {
        HashSet<ulong> guests = [];
        Do($"level {level}", "serve on", "hour 9");
        for (int second = 0; second < 7 * 60; second++)
        {
            Play(1);
            // Guests are looked up once a second and kept by their ID, so one who stays for
            // minutes counts once. The comparison relies on the order of the statuses: only those
            // past Stroll count as coming to the store.
            foreach (var guest in QVGameManager.Instance!.Object.GetAllBelow<QVPfNPCCustomer>())
                if (guest.CurrentStatus > QVPfNPCCustomer.QVCustomerStatus.Stroll) guests.Add(guest.NPC_ID);
        }
        Assert.InRange(guests.Count, least, most);
    }

    [Fact]
    public void Nobody_else_sets_out_while_the_city_is_full_of_guests()
    {
        Do("level 30", "hour 9");
        var guests = QVGameManager.Instance!.Customer;
        while (guests.GetCustomerCountToVisitStore() < Design.StoreOption.MaximumCustomerToVisitStore) guests.SpawnCustomer();
        for (int seconds = 0; seconds < 40; seconds++)
        {
            Play(1);
            // The lower bound shows that the limit holds while guests are still about, not because
            // the city has emptied.
            Assert.InRange(guests.GetCustomerCountToVisitStore(), 1, Design.StoreOption.MaximumCustomerToVisitStore);
        }
    }

    [Fact]
    public void Who_is_sent_home_in_the_middle_of_something_gives_back_his_place()
    {
        Do("visit", "visit", "visit");
        Play(40);
        var counter = Stock.Counter_GetAll().Values.First();
        var first = counter.PendingCustomer!;
        int queued = counter.WaitLine!.GetCurrentOccuypingPointCount();
        // Somebody must be waiting behind the first, or nobody could take his place at the end.
        Assert.True(queued > 1);
        first.RequestPayment(10, counter, false);
        Play(5);
        Assert.True(first.Object.GetBelow<QVPfCustomerChatDialog>() is not null, "one can't see what he pays for");
        QVGameManager.Instance!.Customer.RemoveCustomer(first);
        // Checked before any more time passes: removing him has to clear the payment and free his
        // place in the line in the same call.
        Assert.Equal((DescriptorElement.QVPaymentType.None, queued - 1),
            (counter.PendingPaymentType, counter.WaitLine.GetCurrentOccuypingPointCount()));
        Play(5);
        Assert.NotEqual(first, counter.PendingCustomer);
        // Needed besides the line above, which an empty counter would pass too.
        Assert.NotNull(counter.PendingCustomer);
    }

    [Fact]
    public void Where_many_find_no_free_counter_nobody_stands_in_anybody()
    {
        // Also round the player, where they go only if they must.
        Scenes.Find<QVPfCharacterPlayer>()!.Object.Position = new(0, 0, -8);
        Do([.. Enumerable.Repeat("visit", 16)]);
        List<(ulong, ulong)> before = [];
        for (int i = 0; i < 120; i++)
        {
            Play(0.5f);
            // A guest counts as standing unless his agent is both running and on a path, so one
            // without an agent counts too.
            var standing = QVGameManager.Instance!.Object.GetAllBelow<QVPfNPCCustomer>().FindAll(static guest => guest.Object.Get<WalkAgent>() is not { IsRunning: true, HasPath: true });
            // Comparing the IDs with "less than" leaves out a guest paired with himself and lists
            // each pair once, in the same order each time, so that Intersect can recognise it at
            // the next look.
            List<(ulong, ulong)> close = [.. from one in standing from other in standing where one.NPC_ID < other.NPC_ID
                && Vector3.Distance(one.Position, other.Position) < 0.35f select (one.NPC_ID, other.NPC_ID)];
            // Two may arrive at once; then one of them goes on.
            Assert.Empty(close.Intersect(before));
            before = close;
        }
    }

    [Fact]
    public void Who_steps_aside_does_not_walk_through_houses_and_lamps()
    {
        for (int i = 0; i < 400; i++)
        {
            Play(0.5f);
            // Each guest must have walkable ground within 0.3 of him, looked at twice a second for
            // 200 seconds.
            Assert.All(QVGameManager.Instance!.Object.GetAllBelow<QVPfNPCCustomer>(), static who =>
                Assert.True(Navigation.Nearest(who.Position, 0.3f, out _), $"{who.Position}"));
        }
    }

    [Fact]
    public void Nobody_takes_a_chair_that_machines_have_shut_in()
    {
        var table = Stock.Table_GetAll().Values.MaxBy(static table => table.Position.Z)!;
        var guest = QVGameManager.Instance!.Customer.SpawnCustomer()!;
        // Shows first that the table can be reached, then gives the chair back, so that the
        // refusal at the end can come only from the machines.
        Assert.True(table.TryOccupyTableForCustomer(guest, out int chair));
        table.UnOccupyCustomer(chair, guest);
        // Four pans in a row at z = 5.2, then two more at x = -2.9, each 1.2 from the last, form a
        // corner around the table. No time is played afterwards, so the way must be found blocked
        // at once.
        foreach (var (x, z) in new[] { (-6.5f, 5.2f), (-5.3f, 5.2f), (-4.1f, 5.2f), (-2.9f, 5.2f), (-2.9f, 6.4f), (-2.9f, 7.6f) })
            QVTaskMyGameMain.PutUp(QVInteractableType.QVType.Cooker_Pan, new(x, 0, z));
        Assert.False(table.TryOccupyTableForCustomer(guest, out _));
    }

    [Fact]
    public void A_recipe_is_ordered_once_all_that_it_takes_has_been_in_the_silo()
    {
        const QVMenuType.QVType Egg = QVMenuType.QVType.FriedEgg, CornBread = QVMenuType.QVType.CornBread, Bread = QVMenuType.QVType.Bread;
        // In a new store somebody has to be the first.
        Assert.Equal([Bread], Stock.GetNextCustomerMenuToOrder(Bread));
        Saves.MenuPrice.AcquireMenu(CornBread, false);
        Saves.MenuPrice.AcquireMenu(Egg, false);
        CityRecord.Silo_AddItem(QVFarmProcessedType.QVType.Flour, 1, false);
        // With flour but no corn the wish for corn bread must fall back to bread, each of twenty
        // times, so that a lucky draw can't pass.
        for (int i = 0; i < 20; i++) Assert.Equal([Bread], Stock.GetNextCustomerMenuToOrder(CornBread));
        CityRecord.Silo_AddItem(QVFarmProduceType.QVType.Crops_Corn, 1, false);
        // The ingredients are taken out again before asking, so what counts is that they have been
        // in the silo, not that they are there now.
        Assert.True(CityRecord.Silo_ConsumeIngredients(Design.Util_AllIngredientFor(CornBread)!, false));
        Assert.Equal([CornBread], Stock.GetNextCustomerMenuToOrder(CornBread));
        // There is no pan for it.
        CityRecord.Silo_AddItem(QVFarmProduceType.QVType.Dairy_Egg, 1, false);
        Assert.DoesNotContain(Egg, Stock.GetNextCustomerMenuToOrder(Egg)!);
    }

    [Fact]
    public void One_guest_at_a_time_waits_for_the_dish_of_the_goal()
    {
        const QVMenuType.QVType CornBread = QVMenuType.QVType.CornBread;
        const QVInteractableType.QVType Table = QVInteractableType.QVType.MenuServeTable_Front;
        Saves.MenuPrice.AcquireMenu(CornBread, false);
        CityRecord.Silo_AddItem(QVFarmProcessedType.QVType.Flour, 1, false);
        CityRecord.Silo_AddItem(QVFarmProduceType.QVType.Crops_Corn, 1, false);
        ulong orders = 0;
        int Come(int guests)
        {
            // Each order is chosen while the earlier ones already wait, which is what lets the
            // choice see that somebody has the dish. The number is raised before its second use,
            // so order 1 goes with 101.
            for (int i = 0; i < guests; i++)
                CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(Table, ++orders, 100 + orders, DescriptorElement.QVCustomerType.Customer1, 8, 0, 0,
                    Stock.GetNextCustomerMenuToOrder(CornBread)!, false);
            return CityRecord.CustomerWaitingMenu.CountWaitingFor(CornBread);
        }
        Assert.Equal(1, Come(12));
        // Order 1 was placed when nobody waited for the dish yet. Once it is gone, exactly one of
        // the next five may ask for it.
        CityRecord.CustomerWaitingMenu.RemoveCustomerWaitingMenu(Table, 1, false);
        Assert.Equal(1, Come(5));
    }

    [Fact]
    public void Who_had_paid_stands_there_again_after_a_restart_and_gets_his_food()
    {
        var waiting = CityRecord.CustomerWaitingMenu;
        // Guests can pay here but are not yet given their food, so orders are still open when the
        // scene is reloaded.
        Do("serve sell", "visit");
        Play(40);
        int orders = waiting.GetCountForCustomerWaitingMenuForAll(false);
        Assert.True(orders > 0);

        Scenes.Find<QVTaskMyGameMain>()!.NotifyReloadScene();
        Play(5);
        Assert.Equal(orders, QVGameManager.Instance!.Customer.CustomersWaitingForMenu.Count);
        Do("serve on");
        Play(12);
        // Only this one order has to be served in the time given; others may still wait. The list
        // may be null, which counts as empty.
        Assert.DoesNotContain(waiting.GetAllCustomerWaitingMenuForAll(false) ?? [], static order => order.OrderID == 1001);
    }

    [Fact]
    public void Who_eats_when_the_game_is_closed_has_left_his_tip()
    {
        // Both helpers search the live store at each call, so they also find what stands there
        // after the reload.
        static IEnumerable<QVPfCustomerTrayTrash> Leftovers() => Stock.RootInteractableObject.GetAllBelow<QVPfCustomerTrayTrash>();
        static int Meals() => Stock.Table_GetAll().Values.Sum(static table => table.Object.GetAllBelow<QVPfMenuServeTableTray>().Count());
        Do("serve on", "visit");
        Comes(static () => Meals() > 0, 120, "nobody eats");
        // Counted before the reload, because each meal then has to turn up as trash instead of a
        // tray.
        int meals = Meals();
        Assert.Empty(Leftovers());
        Scenes.Find<QVTaskMyGameMain>()!.NotifyReloadScene();
        Play(5);
        Assert.Equal(meals, Leftovers().Count());
        // The tip is read from the saved record by table and chair, so it must have been stored
        // for the very seat where the trash lies.
        Assert.All(Leftovers(), static trash =>
            Assert.InRange(CityRecord.TrashInTable.TrashDataOfChair(trash.ParentTable!.EntityID, trash.ParentChairIndex)!.CashTip, 1, 10));
    }
}
