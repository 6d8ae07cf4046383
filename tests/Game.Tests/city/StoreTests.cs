/*
 * Tries the store within the gallery scene of the city: its sections, price board, front door,
 * trash can and serving station. The constructor finds the city and its store once the scene has
 * run two frames, and the tests share these two fields. Each test then changes something, lets a
 * number of frames pass and looks at the objects in the scene. The frame counts matter, because
 * doors, lids and growing buildings need time to move.
 */
using System.Numerics;
using Engine;
using Menu = Game.QVMenuType.QVType;

namespace Game.Tests;

public sealed class StoreTests : GameTest
{
    readonly SceneObject city;
    readonly QVPfStore store;

    public StoreTests() : base(CityGallery.Scene)
    {
        Frames(2);
        city = Scenes.Find<QVPfCity>()!.Object;
        store = city.GetBelow<QVPfStore>()!;
    }

    [Fact]
    public void The_store_grows_and_its_ground_with_it()
    {
        // Only the first call may be a jump: the day begins with the store as it is.
        store.SetSection(1);
        // Counts the sections whose _rootShow is active: one alone may be seen at a time.
        Assert.Single(city.GetAllBelow<QVPfStoreSection>(), static section => section.Object.Part("_rootShow")!.IsActive);
        int areas = store.GetCurrentStoreSectionInstallableArea().Count;
        store.SetSection(9);
        var building = store.GetCurrentStoreSection().Object.Part("_building")!;
        // Read before any frame has passed: the new building starts smaller than its full size,
        // and 70 frames later it must have reached it.
        Assert.InRange(building.LocalScale.X, 0.5f, 0.9f);
        Frames(70);
        Assert.Equal(Vector3.One, building.LocalScale);
        Assert.True(building.GetAllBelow<MeshRenderer>().TrueForAll(static part => part.IsStill));
        Assert.All(store.GetCurrentStoreSectionInstallableArea(), static area => Assert.True(area.Object.IsActive && area.IsAreaActivated()));
        // The first count was taken in section 1, before the change, so both sections are
        // compared.
        Assert.Equal((1, 1), (areas, store.GetCurrentStoreSectionInstallableArea().Count));
    }

    [Fact]
    public void The_board_lists_what_may_be_sold_at_its_price()
    {
        Assert.True(store.MenuTag_FindMenuTag(Menu.Bread)!.Object.IsActive);
        var pizza = store.MenuTag_FindMenuTag(Menu.Pizza)!;
        Assert.False(pizza.Object.IsActive);
        Managers.Instance!.Archive.MenuPrice.AcquireMenu(Menu.Pizza, false);
        Managers.Instance.Archive.MenuPrice.SetPriceOf(Menu.Pizza, 12.5f, false);
        store.MenuTag_RefreshLockStatus(Menu.Pizza);
        store.MenuTag_RefreshPriceFor(Menu.Pizza);
        // The tag appears and shows 12.5 without a trailing zero.
        Assert.Equal((true, "$12.5"), (pizza.Object.IsActive, pizza._textPrice!.Text));
        // All 28 fit on it.
        foreach (var menu in QVMenuType.GetAllMenuTypes()) Managers.Instance.Archive.MenuPrice.AcquireMenu(menu, false);
        store.MenuTag_RefreshLockStatus(Menu.None);
        Frames(1);
        var (board, last) = (pizza.Object.Parent!.Rectangle!, pizza.Object.Parent.Children[^1].Rectangle!);
        // Y grows upwards, so centre minus half the height is the lower edge. The last tag's must
        // lie above the board's.
        Assert.True(last.Centre.Y - last.Size.Y / 2 > board.Centre.Y - board.Size.Y / 2, $"{last.Centre} {board.Centre} {board.Size}");
    }

    [Fact]
    public void Guests_open_the_front_door_and_nobody_is_buried_under_a_silo()
    {
        var guest = Exhibit.Of(QVObjectPoolItemType.QVPfNPCCustomer1, city);
        guest.Position = new(0, 0, -3);
        var agent = guest.Get<WalkAgent>()!;
        (agent.Speed, agent.Enabled) = (2, true);
        var door = city.Find("_frontDoor")!.Get<QVStoreDoor>()!;
        Frames(5);
        // The guest stands 3 m off without a destination, so nothing may have opened the door yet.
        Assert.False(door.IsOpened);
        Assert.True(agent.SetDestination(new(0, 0, 4)));
        // At 2 m/s, 70 frames bring him about 2.3 m on, from -3 to roughly -0.7, right before the
        // door.
        Frames(70);
        Assert.True(door.IsOpened);

        var silo = Exhibit.Of(QVObjectPoolItemType.QVPfFarmSilo, city).Get<QVPfFarmSiloBase>()!;
        silo.IsRelocating = true;
        Frames(60);
        // He is under way: it lands on his head.
        silo.Position = guest.Position;
        // Ending the relocation puts the silo down, and that must push the guest out from under it
        // at once: no frame passes before the distance is measured.
        silo.IsRelocating = false;
        Assert.InRange(Vector3.Distance(guest.Position, silo.Position), 1.4f, 2.6f);
        silo.IsRelocating = true;
        Frames(300);
        // He still reaches the destination set before the silo came, so being pushed aside must
        // not make him forget it.
        Assert.Equal(0, Vector3.Distance(guest.Position, new(0, 0, 4)), 0.1f);
    }

    [Fact]
    public void A_can_opens_for_what_is_thrown_in_and_closes_again()
    {
        var (can, pool) = (city.GetBelow<QVPfTrashCan>()!, Managers.Instance!.ObjectPool);
        var box = pool.PopupObject<QVPfContainerBoxBase>(QVObjectPoolItemType.QVPfContainerBoxFurniture, null)!;
        var lid = can.Object.Find("_lid")!.Get<QVRotatingDoor>()!;
        can.ThrowEntity(box);
        Frames(20);
        // The box goes back to the pool only with the closing of the lid: at 20 frames it is still
        // there, at 35 it is gone.
        Assert.True(lid.IsOpened() && !box.IsObjectPooled());
        Frames(15);
        Assert.True(!lid.IsOpened() && box.IsObjectPooled());
        // While somebody looks at it, it stays open.
        can.OnEnterRaycastTarget();
        // Far longer than the 35 frames after which the lid closed above.
        Frames(90);
        Assert.True(lid.IsOpened());
        can.OnExitRaycastTarget();
        Assert.False(lid.IsOpened());
    }

    [Fact]
    public void A_serving_station_lays_only_those_places_anew_where_something_has_changed()
    {
        var station = Managers.Instance!.ObjectPool.PopupObject<QVPfServingStationBase>(QVObjectPoolItemType.QVPfServingStation, null)!;
        List<QVEntityIdentifier> dishes = [.. Enumerable.Range(0, 10).Select(static i => new QVEntityIdentifier((ulong)(2000 + i), i % 2 == 0 ? Menu.Bread : Menu.Pizza))];
        station.SetVisibleMenus(dishes);
        var before = Shown();
        // Ten dishes are offered, but the station has eight places: the last one shown is index 7
        // with ID 2007.
        Assert.Equal((8, 7, 2007ul), (before.Count, before[7].IndexInServingStation, before[7].EntityID));
        dishes.RemoveRange(3, 7);
        // The same list is altered and handed over again. A station that compared it with a kept
        // reference would see no change.
        dishes[1] = new(3000, Menu.Hamburger);
        station.SetVisibleMenus(dishes);
        var after = Shown();
        // Places 0 and 2 must keep the very dishes they had, and only place 1 gets a new one.
        Assert.Equal((3, before[0], before[2], 3000ul), (after.Count, after[0], after[2], after[1].EntityID));
        // Eight places less three dishes leave five empty plates.
        Assert.Equal(5, station.Object.Parts("_servingStationPoints").Count(static place => place.Part("_emptyPlate")!.IsActive));
        station.DestroySelf();
        Assert.Empty(Shown());

        List<QVPfMenuObjectBase> Shown() => station.Object.GetAllBelow<QVPfMenuObjectBase>(inactive: true);
    }
}
