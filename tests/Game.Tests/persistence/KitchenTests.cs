/*
 * Follows food from the silo to the serving stations and on to the waiting orders, and checks what
 * is counted, taken, saved and reported as lacking. Most tests work through CityRecord: they stock
 * the silo or a station, place orders with Pay and then look at what is ready or missing. Orders
 * share the portions from the oldest on, and the later tests build on that. The longest one plays
 * random turns until the last order is served.
 */
using Engine;

namespace Game.Tests;

using Menu = QVMenuType.QVType;
using Produce = QVFarmProduceType.QVType;

/// <summary>From the silo through the serving stations to the customers who wait.</summary>
public sealed class KitchenTests : GameTest
{
    const QVInteractableType.QVType ServeTable = QVInteractableType.QVType.MenuServeTable_Front;

    [Fact]
    public void A_recipe_takes_whatever_fish_there_is_or_nothing_at_all()
    {
        CityRecord.Silo_AddItem(Produce.Fish_Mackerel, 2, false);
        CityRecord.Silo_AddItem(Produce.Fish_Salmon, 5, false);
        CityRecord.Silo_AddItem(Produce.Crops_Tomato, 1, false);
        Assert.False(CityRecord.Silo_AddItem(Menu.Bread, 1, false));
        // There is no tuna, yet the answer is 2 + 5, since a question for one fish counts all
        // fish.
        Assert.Equal(7, CityRecord.Silo_GetIngredientQuantity(Produce.Fish_Tuna));

        // The tomato is there and comes first in the list, but 8 fish are not. Everything must be
        // checked before anything is taken, or the tomato would be gone.
        Assert.False(CityRecord.Silo_ConsumeIngredients([new(Produce.Crops_Tomato, 1), new(Produce.Fish_Random, 8)], false));
        Assert.Equal((1, 7), (CityRecord.Silo_GetIngredientQuantity(Produce.Crops_Tomato), CityRecord.Silo_GetIngredientQuantity(Produce.Fish_Random)));

        Assert.True(CityRecord.Silo_HasAllIngredient([new(Produce.Fish_Random, 4)]));
        // Four fish use up the 2 mackerel and 2 of the 5 salmon, so 3 are left. The emptied entry
        // stays in the file with a quantity of 0.
        Assert.True(CityRecord.Silo_ConsumeIngredients([new(Produce.Fish_Random, 4)], true));
        Restart();
        Assert.Equal(3, CityRecord.Silo_GetIngredientQuantity(Produce.Fish_Random));
        // The fish with the lowest number went first.
        Assert.Equal(Layout.Of(2001, 5001, 0, 2001, 5201, 3), Storage.Read("abadata_city_101_farmsilo")![12..36]);
    }

    [Fact]
    public void Portions_fill_the_stations_in_order_and_are_served_from_them()
    {
        List<ulong> shown = [];
        CityRecord.PantryChanged = shown.Add;
        CityRecord.Pantry_Ensure(30, false);
        CityRecord.Pantry_Ensure(12, false);
        // A station holds 8 portions, so two hold 16 and 17 are refused as a whole. The 10 that
        // follow put 8 into station 12 and 2 into station 30, by station number and not by the
        // order of their making.
        Assert.False(CityRecord.Pantry_AddMenuAuto(Menu.Bread, 17, false));
        Assert.True(CityRecord.Pantry_AddMenuAuto(Menu.Bread, 10, true));
        Assert.Equal((8, 2), (CityRecord.Pantry_GetMenuQuantityInPantry(12, Menu.Bread), CityRecord.Pantry_GetMenuQuantityInPantry(30, Menu.Bread)));
        // The first two come from making the stations, the others from filling them. The refused
        // 17 report nothing.
        Assert.Equal([30, 12, 12, 30], shown);

        Assert.True(CityRecord.Pantry_HasAllMenus(new() { [Menu.Bread] = 10 }));
        Assert.False(CityRecord.Pantry_ConsumeMenuAuto(Menu.Bread, 11, false));
        Assert.True(CityRecord.Pantry_TryGetMenuEntityAtSlot(12, 3, out var loaf));
        // Slot and id must both match, so a portion that has been replaced in its slot is not
        // taken by mistake.
        Assert.False(CityRecord.Pantry_ConsumeMenuFromPantry(12, 3, loaf.EntityID + 1, false));
        Assert.True(CityRecord.Pantry_ConsumeMenuFromPantry(12, 3, loaf.EntityID, true));
        Restart();
        Assert.Equal(9, CityRecord.Pantry_GetMenuQuantityTotal(Menu.Bread));
        // The new portion takes the free slot and a new id.
        CityRecord.Pantry_AddMenuToPantry(12, Menu.Bread, 1, false);
        CityRecord.Pantry_TryGetMenuEntityAtSlot(12, 3, out var fresh);
        // The ten loaves before it have used up the earlier ids, and the id of the eaten loaf does
        // not come back, even after the restart.
        Assert.Equal(1011ul, fresh.EntityID);
        CityRecord.Pantry_Remove(12, false);
        // Station 12 was full again, and its 8 portions go with it; 10 - 8 = 2.
        Assert.Equal(2, CityRecord.Pantry_GetMenuQuantityTotal(Menu.Bread));
    }

    [Fact]
    public void A_paid_order_waits_until_it_is_picked_up()
    {
        List<ulong> heard = [];
        Messages.NewMenuOrderAdded.Listen((_, id) => heard.Add(id));
        Pay(1, Menu.Bread, Menu.Bread, Menu.TomatoSoup);
        Pay(1, Menu.Bread);
        Pay(2, Menu.TomatoSoup);
        Pay(3);
        // The second payment for order 1 and the order without dishes are both ignored, so neither
        // is heard nor counted below.
        Assert.Equal([1, 2], heard);

        var waiting = CityRecord.CustomerWaitingMenu;
        waiting.MenuServeTable_AddHandledOrderID(ServeTable, 1, DescriptorElement.QVCustomerOrderType.ForHere, false);
        // True leaves out orders that are already handled, here order 1. That is why the table has
        // none left to show once order 2 is removed.
        Assert.Equal((1, 2), (waiting.GetCountForCustomerWaitingMenuForAll(true), waiting.GetCountForCustomerWaitingMenuForAll(false)));
        Assert.Equal((1, 2), (waiting.GetCustomerWaitingMenuCount(Menu.TomatoSoup, true), waiting.GetCustomerWaitingMenuCount(Menu.Bread, false)));
        Assert.True(waiting.RemoveCustomerWaitingMenu(ServeTable, 2, false));
        Assert.Null(waiting.GetAllCustomerWaitingMenu(ServeTable, true));
    }

    [Fact]
    public void A_guest_may_wait_elsewhere_than_at_the_table()
    {
        var waiting = CityRecord.CustomerWaitingMenu;
        waiting.AddCustomerWaitingMenu(ServeTable, 7, 507, DescriptorElement.QVCustomerType.Customer1, 5, 0, 0, [Menu.Bread], false);
        waiting.SetCustomerWaitingMenuWaitingPoint(ServeTable, 7, 3, false);
        waiting.SetCustomerWaitingMenuLocalTransform(ServeTable, 7, true, new(0, 90, 0), false);
        // Only this last change asks for a save, and it must carry the earlier ones with it.
        waiting.SetCustomerWaitingMenuMovedDistance(ServeTable, 7, 12.5f, true);
        Restart();
        var guest = CityRecord.CustomerWaitingMenu.GetCustomerWaitingMenuOf(ServeTable, 7)!;
        Assert.Equal((3, true, new(0, 90, 0), 12.5f), (guest.WaitingPointIndex, guest.UseLocalEulerAngle, guest.LocalEulerAngle, guest.CustomerCarMovedDistance));
    }

    [Fact]
    public void Empty_stations_can_be_forgotten()
    {
        var pantries = new ArchiveCityPantryStorage();
        foreach (ulong id in (ulong[])[12, 30, 31]) pantries.EnsurePantry(id, false);
        pantries.AddMenuToPantry(30, Menu.Bread, 2, false);
        // Drops one station before and one after the filled one, so the check below also covers
        // what has moved up.
        pantries.CleanupEmptyPantries(false);
        Assert.Equal([30], pantries.GetAllPantryIDs());
        Assert.True(pantries.ValidateConsistency(out string reason), reason);
    }

    /// <summary>
    /// A count beyond the three items empties the queue and does not throw.
    /// </summary>
    [Theory]
    [InlineData(0, "1 2 3")]
    [InlineData(2, "3")]
    [InlineData(9, "")]
    public void The_first_ones_can_be_taken_off_a_queue(int count, string left)
    {
        var queue = new QVArchiveTypeProcessingData();
        for (ulong id = 1; id <= 3; id++) queue.AddQueueItem(id, Menu.Bread, 10, DateTime.UnixEpoch, 1, DateTime.MinValue);
        queue.RemoveQueueItems(count);
        Assert.Equal(left, string.Join(' ', queue.GetAllWaitingItems().Select(static item => item.EntityID)));
    }

    [Theory]
    [InlineData(1, Menu.Bread, false)]
    [InlineData(2, Menu.None, false)]
    [InlineData(3, Menu.None, true)]
    public void Who_ordered_two_breads_gets_both_before_the_next_one_gets_his(int breads, Menu missing, bool isOneLeft)
    {
        CityRecord.Pantry_Ensure(12, false);
        CityRecord.Pantry_AddMenuToPantry(12, Menu.Bread, breads, false);
        Pay(1, Menu.Bread, Menu.Bread);
        // Asked while only the first order waits: one bread is missing if there is 1, none if
        // there are 2. The second order is ready only with a third bread, as the older one takes
        // its two first.
        CityRecord.CustomerWaitingMenu.TryGetMissingMenu(out var found);
        Assert.Equal(missing, found);
        Pay(2, Menu.Bread);
        Assert.Equal(isOneLeft, CityRecord.CustomerWaitingMenu.IsReady(2));
    }

    /// <summary>
    /// The deepest step that is lacking is named. A hot dog needs flour and sausage: without pork
    /// the pork is lacking, with pork in the silo it is the sausage still to be made, and with the
    /// sausage nothing is.
    /// </summary>
    [Theory]
    [InlineData(Menu.Bread, "", "Crops_Wheat")]
    [InlineData(Menu.Bread, "Crops_Wheat", "Flour")]
    [InlineData(Menu.HotDog, "Flour", "Meat_Pork")]
    [InlineData(Menu.HotDog, "Flour Meat_Pork", "Sausage")]
    [InlineData(Menu.HotDog, "Flour Sausage", "")]
    [InlineData(Menu.TomatoSoup, "Crops_Tomato", "Crops_Tomato")]   // it takes two
    [InlineData(Menu.FishSteak, "Crops_Carrot", "Fish_Random")]
    [InlineData(Menu.FishSteak, "Crops_Carrot Fish_Cod", "")]
    public void An_order_waits_for_what_there_is_none_of_down_to_the_field(Menu dish, string silo, string lacking)
    {
        foreach (string goods in silo.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            CityRecord.Silo_AddItem(Enum.TryParse<Produce>(goods, out var produce) ? produce : Enum.Parse<QVFarmProcessedType.QVType>(goods), 1, false);
        Assert.Empty(CityRecord.Needs_ListLacking());
        Pay(1, dish);
        // Takes the second part of the comma-separated text, which is the name of the goods.
        Assert.Equal(lacking, string.Join(' ', CityRecord.Needs_ListLacking().Select(static one => one.Goods.ToString().Split(',')[1])));
    }

    [Fact]
    public void What_the_machines_make_is_for_the_oldest_orders()
    {
        for (ulong order = 1; order <= 3; order++) Pay(order, Menu.Bread);
        // The loaf in the oven covers order 1 and the flour in the mill covers order 2, so only
        // order 3 still needs wheat.
        CityRecord.ProcessingData.Util_AddQueueItem(7, QVInteractableType.QVType.Cooker_Oven, 70, Menu.Bread, 9, false);
        CityRecord.ProcessingData.Util_AddQueueItem(8, QVInteractableType.QVType.FarmProcessUnit_Mill, 80, QVFarmProcessedType.QVType.Flour, 9, false);
        Assert.Equal([(3, Menu.Bread, Produce.Crops_Wheat)], CityRecord.Needs_ListLacking());
    }

    /// <summary>
    /// Guests order at random, cooks bring what is missing in any order, somebody cooks what he likes as long as there is a place, and there is no fish until the evening.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_tick_on_a_ticket_stays_and_the_station_never_fills_with_halves(int seed)
    {
        const int Orders = 300, MostWaiting = 12;
        var (random, waiting) = (new Random(seed), CityRecord.CustomerWaitingMenu);
        Menu[] dishes = [Menu.Bread, Menu.TomatoSoup, Menu.FriedEgg, Menu.Juice_Apple, Menu.Omelet, Menu.FishSteak];
        // Holds each dish that was once ready for an order. If it is found not ready on a later
        // turn, the test fails, so a portion may not pass to another order.
        HashSet<(ulong, Menu)> ticked = [];
        List<(Menu Menu, ulong OrderID)> missing = [];
        CityRecord.Pantry_Ensure(12, false);
        foreach (var dish in dishes)
            if (dish != Menu.FishSteak) Bring(dish);
        // Has no end condition: the loop ends only in the evening, when no order is ready and
        // nothing is missing any more.
        for (ulong paid = 0; ;)
        {
            bool isEvening = paid == Orders;
            if (isEvening) Bring(Menu.FishSteak);
            // The result is not checked, because the station may be full.
            if (random.Next(4) == 0) CityRecord.Pantry_AddMenuAuto(dishes[random.Next(dishes.Length)], 1, false);
            foreach (var order in waiting.ShareOut().ToList())
                foreach (var dish in order.OrderedMenu)
                    if (waiting.IsReady(order.OrderID, dish)) ticked.Add((order.OrderID, dish));
                    else Assert.DoesNotContain((order.OrderID, dish), ticked);
            // Lists only as many dishes as there is room for, and fish steak only in the evening.
            // This is why putting one out below must succeed.
            waiting.FillMissing(missing, waiting.CountRoom(), dish => isEvening || dish != Menu.FishSteak);
            bool isFull = waiting.ShareOut().Count == MostWaiting;
            if (random.Next(3) == 0 && !isEvening && !isFull)
            {
                random.Shuffle(dishes);
                // Takes one to four different dishes. The range makes a new array, so later
                // shuffles do not change what was ordered.
                Pay(++paid, dishes[..random.Next(1, 5)]);
            }
            else if (waiting.ShareOut().Find(static order => order.IsReady) is { } served)
            {
                waiting.RemoveCustomerWaitingMenu(ServeTable, served.OrderID, false);
                // A ready order promises that all its portions are there, so none of these may
                // fail.
                foreach (var dish in served.OrderedMenu) Assert.True(CityRecord.Pantry_ConsumeMenuAuto(dish, 1, false));
            }
            else if (missing.Count > 0) Assert.True(CityRecord.Pantry_TryPutOut(missing[random.Next(missing.Count)].Menu, out _));
            else if (isEvening)
            {
                // Had the station filled with portions that complete no order, the game would be
                // stuck here with guests still waiting.
                Assert.Empty(waiting.ShareOut());
                return;
            }
            else if (isFull)
            {
                // With all places taken and nothing left to do, each order must be waiting for
                // fish. The first is then sent away, or no new guest could come and the evening
                // would never be reached.
                Assert.All(waiting.ShareOut(), static order => Assert.Contains(Menu.FishSteak, order.OrderedMenu));
                waiting.RemoveCustomerWaitingMenu(ServeTable, waiting.ShareOut()[0].OrderID, false);
            }
        }
    }

    static void Bring(Menu dish)
    {
        foreach (var part in Design.Util_AllIngredientFor(dish)!) CityRecord.Silo_AddItem(part.EntityType, 5, false);
    }

    static void Pay(ulong order, params Menu[] menus) =>
        CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(ServeTable, order, 500 + order, DescriptorElement.QVCustomerType.Customer1, 5, 0, 0, menus, false);
}
