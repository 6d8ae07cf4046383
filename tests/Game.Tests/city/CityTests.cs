/*
 * Builds the city at a chosen store level and checks its ground: who can walk where, what blocks a
 * body, a path or a look, and how guests are spread. BuildCity has to come first in tests of the
 * ground, since it hands the city to Navigation. IsReached then asks for paths from one fixed
 * start, and Gather collects the places to try by the names of the objects.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class CityTests : GameTest
{
    static readonly Vector3 start = new(0, 0, -11);

    static SceneObject BuildCity(int level, bool isAllBought)
    {
        var city = Templates.Copy(ObjectPoolManager._PathOf(QVObjectPoolItemType.QVPfCity1))!;
        city.GetBelow<QVPfStore>()!.SetSection(level);
        if (isAllBought)
            foreach (var zone in city.GetAllBelow<QVPfZoneBase>()) zone.SetPurchased(true);
        // Comes last, when level and zones are settled, so the paths are asked of the city as the
        // test wants it.
        Navigation.Add(city);
        return city;
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(3, false)]
    [InlineData(CityPlan.TopStoreLevel, true)]
    public void Everybody_can_walk_from_the_start_to_every_place_of_work_and_leisure(int level, bool isAllBought)
    {
        var city = BuildCity(level, isAllBought);
        var places = new List<SceneObject>();
        Gather(city, places);
        // If the names in Gather no longer fitted, the list would be almost empty and the checks
        // below would pass without testing anything.
        Assert.True(places.Count > 200, $"only {places.Count} places");
        // Gathers all failures before asserting, so one run names every place that is cut off.
        var cutOff = places.Where(place => !IsReached(place.Position)).Select(place => $"{PathOf(place)} at {place.Position}").ToList();
        Assert.True(cutOff.Count == 0, string.Join('\n', cutOff));

        // Nothing solid stands where they stand.
        var touched = new List<Collider>();
        foreach (var place in places)
        {
            // The ball reaches from 0.32 to 0.88 above the ground, so it meets furniture and walls
            // but not the floor. The list is empty at each turn, because anything in it fails the
            // test.
            Physics.OverlapSphere(place.Position with { Y = 0.6f }, 0.28f, touched, triggers: false);
            // The message is built even when the assertion holds, hence the question before
            // touched[0] is read.
            Assert.True(touched.Count == 0, touched.Count == 0 ? "" : $"{PathOf(place)} is inside {PathOf(touched[0].Object)}");
        }
    }

    [Fact]
    public void Customers_spread_over_the_places_where_they_arrive_and_wait()
    {
        var hub = QVGameManager.Instance!;
        Assert.Null(hub.City_GetStoreRandomMenuWaitPointForCustomer());
        hub.City_Register(BuildCity(level: 0, isAllBought: false).Get<QVPfCity>()!);

        // Within a round no place may come twice, which independent random picks would not ensure.
        // The second round shows that the places are handed out again after all have been used.
        for (int round = 0; round < 2; round++)
        {
            Assert.Equal(6, Enumerable.Range(0, 6).Select(_ => hub.City_GetStoreRandomInitialEntrancePointForCustomer()!.Position).Distinct().Count());
            Assert.Equal(Facilities.WaitingGuests, Enumerable.Range(0, Facilities.WaitingGuests)
                .Select(_ => hub.City_GetStoreRandomMenuWaitPointForCustomer()!.Position).Distinct().Count());
        }
    }

    /// <summary>Nothing solid lies between who works there and what a guest holds out, but nobody climbs through the window.</summary>
    [Theory]
    [InlineData("_counterFront1")]
    [InlineData("_counterFront2")]
    [InlineData("_menuServeTableFront")]
    public void The_aim_reaches_the_guests_over_the_counters(string name)
    {
        var counter = BuildCity(level: 2, isAllBought: false).Find(name)!;
        var eye = counter.Find("_viewCameraForPlayer")!.Position;
        var hand = counter.Position + new Vector3(0.3f, 1.2f, -0.6f);
        Assert.False(Physics.Ray(eye, hand - eye, Vector3.Distance(eye, hand), out var hit, triggers: false), $"{hit.Collider?.Object.Name} is in the way");
        // The same look from a height of 0.7 must hit something within 2, so the opening begins
        // above that.
        Assert.True(Physics.Ray(eye with { Y = 0.7f }, -Vector3.UnitZ, 2, out _, triggers: false));
    }

    [Fact]
    public void Gardens_and_water_are_closed()
    {
        BuildCity(level: 1, isAllBought: false);
        Assert.True(IsReached(new(-8, 0, 4)), "the room of level 1 is open");
        Assert.True(IsReached(new(-12, 0, 8)), "the lawn beside the pier is closed");
        Assert.False(IsReached(new(-12, 0, 14)), "the garden is open");
        Assert.False(IsReached(new(0, 0, 14)), "the garden behind the store is open");
        Assert.False(IsReached(new(-30, 0, 20)), "one can walk on the water");
    }

    [Fact]
    public void The_player_is_led_through_the_kitchen_door_and_guests_go_round()
    {
        BuildCity(level: 0, isAllBought: false);
        // The straight line between them is 10 long (6 across, 8 along). The first range allows
        // about that much, while the second demands a real detour.
        Vector3 delivery = new(10, 0, -3), oven = new(4, 0, 5);
        Assert.InRange(Length(GroundUse.Anywhere), 8, 12);
        Assert.InRange(Length(GroundUse.Strangers), 14, 20);

        float Length(GroundUse use)
        {
            var way = new List<Vector3>();
            Assert.True(Navigation.FindPath(delivery, oven, way, use));
            // Adds up the legs by pairing each point with the one before it; the start is put in
            // front, so the first leg counts too.
            return way.Prepend(delivery).Zip(way, Vector3.Distance).Sum();
        }
    }

    /// <summary>Wherever the player looks, something solid ends the way; the alleys are for others.</summary>
    [Fact]
    public void The_player_cannot_leave_the_city()
    {
        BuildCity(level: 0, isAllBought: true);
        foreach (var place in (Vector3[])[start, new(-40, 0, -16), new(55, 0, -16), new(61, 0, 31), new(-19.5f, 0, 40), new(-18, 0, 10), new(30, 0, 10), new(-5, 0, 22)])
            for (int turn = 0; turn < 360; turn += 3)
            {
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                Assert.True(Physics.Ray(place with { Y = 1 }, new(sin, 0, cos), 150, out var hit, triggers: false), $"from {place} at {turn} degrees");
                // A hit alone is not enough: a look into an alley also ends somewhere, but behind
                // this line.
                Assert.True(hit.Point.Z > -20.5f, $"from {place} at {turn} degrees into an alley");
            }
    }

    static bool IsReached(Vector3 place)
    {
        place.Y = 0;
        var way = new List<Vector3>();
        // A path may be found that ends short of the place, so its last point must also lie within
        // 0.25 of it. The height was set to 0 before, so only the distance on the ground counts.
        return Navigation.FindPath(start, place, way) && Vector3.Distance(way[^1], place) < 0.25f;
    }

    /// <summary>Places on which somebody stands at some time of the day.</summary>
    static void Gather(SceneObject root, List<SceneObject> places)
    {
        // Compared as beginnings of names, so numbered places such as "_waitPoints1" are found
        // too.
        string[] names = ["_waitPoints", "_customerGoOutPoints", "_staffPoints", "_internalPoints", "_randomPoints", "SpawnPoint", "ExitPoint", "_deliveryPoint", "_taskGuidePathDestinationPoint", "_staffSpawn", "_startPosition", "_posGuideLinePathTarget", "_posFurnitureInstallCandidate"];
        foreach (var child in root.Children)
        {
            // Skips the whole branch below as well, so places in parts of the city that are
            // switched off are not demanded.
            if (!child.IsActive) continue;
            if (names.Any(name => child.Name.StartsWith(name, StringComparison.Ordinal))) places.Add(child);
            Gather(child, places);
        }
    }

    static string PathOf(SceneObject thing) => thing.Parent is { } parent ? $"{PathOf(parent)}/{thing.Name}" : thing.Name;
}
