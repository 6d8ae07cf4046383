using Engine;

namespace Game.Tests;

using Menu = QVMenuType.QVType;
using Produce = QVFarmProduceType.QVType;

/// <summary>From the silo through the serving stations to the customers who wait.</summary>
public sealed class KitchenTests : SavesTest
{
    const QVInteractableType.QVType ServeTable = QVInteractableType.QVType.MenuServeTable_Front;

    [Fact]
    public void A_recipe_takes_whatever_fish_there_is_or_nothing_at_all()
    {
        City.Silo_AddItem(Produce.Fish_Mackerel, 2, false);
        City.Silo_AddItem(Produce.Fish_Salmon, 5, false);
        City.Silo_AddItem(Produce.Crops_Tomato, 1, false);
        Assert.False(City.Silo_AddItem(Menu.Bread, 1, false));
        Assert.Equal(7, City.Silo_GetIngredientQuantity(Produce.Fish_Tuna));

        Assert.False(City.Silo_ConsumeIngredients([new(Produce.Crops_Tomato, 1), new(Produce.Fish_Random, 8)], false));
        Assert.Equal((1, 7), (City.Silo_GetIngredientQuantity(Produce.Crops_Tomato), City.Silo_GetIngredientQuantity(Produce.Fish_Random)));

        Assert.True(City.Silo_HasAllIngredient([new(Produce.Fish_Random, 4)]));
        Assert.True(City.Silo_ConsumeIngredients([new(Produce.Fish_Random, 4)], true));
        Restart();
        Assert.Equal(3, City.Silo_GetIngredientQuantity(Produce.Fish_Random));
        // The fish with the lowest number went first.
        Assert.Equal(Layout.Of(2001, 5001, 0, 2001, 5201, 3), Storage.Read("abadata_city_101_farmsilo")![12..36]);
    }

    [Fact]
    public void Portions_fill_the_stations_in_order_and_are_served_from_them()
    {
        List<ulong> shown = [];
        City.PantryChanged = shown.Add;
        City.Pantry_Ensure(30, false);
        City.Pantry_Ensure(12, false);
        Assert.False(City.Pantry_AddMenuAuto(Menu.Bread, 17, false));
        Assert.True(City.Pantry_AddMenuAuto(Menu.Bread, 10, true));
        Assert.Equal((8, 2), (City.Pantry_GetMenuQuantityInPantry(12, Menu.Bread), City.Pantry_GetMenuQuantityInPantry(30, Menu.Bread)));
        Assert.Equal([30, 12, 12, 30], shown);

        Assert.True(City.Pantry_HasAllMenus(new() { [Menu.Bread] = 10 }));
        Assert.False(City.Pantry_ConsumeMenuAuto(Menu.Bread, 11, false));
        Assert.True(City.Pantry_TryGetMenuEntityAtSlot(12, 3, out var loaf));
        Assert.False(City.Pantry_ConsumeMenuFromPantry(12, 3, loaf.EntityID + 1, false));
        Assert.True(City.Pantry_ConsumeMenuFromPantry(12, 3, loaf.EntityID, true));
        Restart();
        Assert.Equal(9, City.Pantry_GetMenuQuantityTotal(Menu.Bread));
        // The new portion takes the free slot and a new id.
        City.Pantry_AddMenuToPantry(12, Menu.Bread, 1, false);
        City.Pantry_TryGetMenuEntityAtSlot(12, 3, out var fresh);
        Assert.Equal(1011ul, fresh.EntityID);
        City.Pantry_Remove(12, false);
        Assert.Equal(2, City.Pantry_GetMenuQuantityTotal(Menu.Bread));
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
        Assert.Equal([1, 2], heard);

        var waiting = City.CustomerWaitingMenu;
        Dictionary<Menu, int> portions = [];
        waiting.FillCustomerWaitingMenus(portions, 4, City.Pantry_GetMenuQuantityTotal, static _ => true);
        Assert.Equal(new() { [Menu.Bread] = 2, [Menu.TomatoSoup] = 2 }, portions);
        // There is no room for the whole first order, so it has to wait.
        waiting.FillCustomerWaitingMenus(portions, 2, City.Pantry_GetMenuQuantityTotal, static _ => true);
        Assert.Equal(new() { [Menu.Bread] = 0, [Menu.TomatoSoup] = 1 }, portions);
        // Nor does anybody begin with the bread of an order whose soup can't be made.
        waiting.FillCustomerWaitingMenus(portions, 4, City.Pantry_GetMenuQuantityTotal, static menu => menu != Menu.TomatoSoup);
        Assert.Equal(new() { [Menu.Bread] = 0, [Menu.TomatoSoup] = 0 }, portions);
        waiting.MenuServeTable_AddHandledOrderID(ServeTable, 1, DescriptorElement.QVCustomerOrderType.ForHere, false);
        Assert.Equal((1, 2), (waiting.GetCountForCustomerWaitingMenuForAll(true), waiting.GetCountForCustomerWaitingMenuForAll(false)));
        waiting.FillCustomerWaitingMenus(portions, 4, City.Pantry_GetMenuQuantityTotal, static _ => true);
        Assert.Equal(new() { [Menu.TomatoSoup] = 1 }, portions);
        Assert.True(waiting.RemoveCustomerWaitingMenu(ServeTable, 2, false));
        Assert.Null(waiting.GetAllCustomerWaitingMenu(ServeTable, true));

        void Pay(ulong order, params Menu[] menus) =>
            City.CustomerWaitingMenu.AddCustomerWaitingMenu(ServeTable, order, 500 + order, DescriptorElement.QVCustomerType.Customer1, 5, 0, 0, menus, false);
    }

    [Fact]
    public void A_guest_may_wait_elsewhere_than_at_the_table()
    {
        var waiting = City.CustomerWaitingMenu;
        waiting.AddCustomerWaitingMenu(ServeTable, 7, 507, DescriptorElement.QVCustomerType.Customer1, 5, 0, 0, [Menu.Bread], false);
        waiting.SetCustomerWaitingMenuWaitingPoint(ServeTable, 7, 3, false);
        waiting.SetCustomerWaitingMenuLocalTransform(ServeTable, 7, true, new(0, 90, 0), false);
        waiting.SetCustomerWaitingMenuMovedDistance(ServeTable, 7, 12.5f, true);
        Restart();
        var guest = City.CustomerWaitingMenu.GetCustomerWaitingMenuOf(ServeTable, 7)!;
        Assert.Equal((3, true, new(0, 90, 0), 12.5f), (guest.WaitingPointIndex, guest.UseLocalEulerAngle, guest.LocalEulerAngle, guest.CustomerCarMovedDistance));
    }

    [Fact]
    public void Empty_stations_can_be_forgotten()
    {
        var pantries = new ArchiveCityPantryStorage();
        foreach (ulong id in (ulong[])[12, 30, 31]) pantries.EnsurePantry(id, false);
        pantries.AddMenuToPantry(30, Menu.Bread, 2, false);
        pantries.CleanupEmptyPantries(false);
        Assert.Equal([30], pantries.GetAllPantryIDs());
        Assert.True(pantries.ValidateConsistency(out string reason), reason);
    }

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
}
