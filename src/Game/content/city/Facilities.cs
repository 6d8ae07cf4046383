/*
 * Sets out the named points at which people, staff and boxes appear, wait, work and leave, and
 * puts up the staff hut, the net shop and the bins. Points and Build work on the city, StorePoints
 * and IndoorTrashCan on the store. A child's place is counted from its parent, so groups made at
 * 0, 0 hold plain city metres while the parts of a bin or shop move and turn with it. Things that
 * can be used get their number from FixedID. The shapes are static meshes, made once and shared by
 * whatever shows them.
 */
using Engine;
using static Game.QVInteractableType;

namespace Game;

/// <summary>What the town has put up outside the store, and the named places by which people, boxes and staff find their way.</summary>
static class Facilities
{
    /// <summary>So many find a place to wait for their food.</summary>
    public const int WaitingGuests = 30;

    /// <summary>
    /// The order matters: a row's position becomes the number in its point's name, so the first row
    /// is _randomPoints_0.
    /// </summary>
    static readonly (float X, float Z, float Heading)[] sightsToSee =
    [
        (-7.55f, -1.55f, 50), (-6.8f, -8.8f, 40), (7.9f, -3.4f, -25), (7.4f, -9.6f, -35), (9.9f, 1.8f, -100), (10.8f, 7.5f, 90),
        (-18.4f, -3, -90), (4, 24.5f, 160),
    ];

    /// <summary>Where idle staff stand, out of everybody's way: a place for each who can be hired, near his work.</summary>
    sealed record Idle(QVStaffType.QVKind Role, int Count, float X, float Z, float Heading, int Across, float Step = 1.2f);

    /// <summary>
    /// X and Z place the first of a group; the others follow in lines of Across people, Step metres
    /// apart, towards larger x and then larger z. The six chefs fill two lines of three, the eight
    /// farmers four lines of two.
    /// </summary>
    static readonly Idle[] idlePlaces =
    [
        // In the hall
        new(QVStaffType.QVKind.Cashier, 2, 4.1f, 2.2f, 180, 2, 2.4f),
        new(QVStaffType.QVKind.Server, 1, -4.9f, 2.2f, 180, 1),
        new(QVStaffType.QVKind.Cleaner, 3, -6.1f, 1.2f, 90, 1, 0.85f),
        // At the back door
        new(QVStaffType.QVKind.Chef, 6, 9.2f, 2.3f, 180, 3),
        new(QVStaffType.QVKind.FoodProcessingWorker, 4, 9.2f, -1.2f, 180, 2),
        // Along the lane, and on the quay
        new(QVStaffType.QVKind.Farmer, 8, 8.4f, 7.6f, 180, 2),
        new(QVStaffType.QVKind.RanchKeeper, 5, 8.4f, 13.4f, 180, 2),
        new(QVStaffType.QVKind.Hauler, 5, 8.4f, 17.8f, 180, 2),
        new(QVStaffType.QVKind.Fisher, 5, -18, 5.6f, -90, 1),
    ];

    /// <summary>
    /// Makes one group of points for a role and returns the entry that ties the role to them.
    /// Points calls it once per row of idlePlaces and gathers the entries in one component.
    /// </summary>
    static QVStaffReadyPointRoleInfo IdlePlaces(SceneObject ready, Idle row)
    {
        // The group itself has no heading; each point below adds the row's heading to its own
        // turn.
        var group = ready.Point($"{row.Role}", row.X, row.Z);
        // Out of line and half turned to who stands beside them, as people wait together.
        for (int i = 0; i < row.Count; i++)
        {
            // The remainders by 5 shift people without chance, so the places are the same in every
            // run. For the two cashiers (two across, step 2.4, heading 180), i = 0 gives x -0.2, z
            // -0.24 and heading 180 - 45 - 24 = 111, and i = 1 gives x 2.5, z 0 and heading 180 +
            // 45 + 0 = 225. With one across the 45 degree term is zero and only the small turn is
            // left.
            var (line, place) = Math.DivRem(i, row.Across);
            group.Point($"_internalPoints_{i}", place * row.Step + (i * 3 % 5 - 2) * 0.1f, line * row.Step + (i * 7 % 5 - 2) * 0.12f,
                row.Heading + 45 * (2 * place + 1 - row.Across) + (i * 7 % 5 - 2) * 12);
        }
        // The children are copied into the list here, so the loop has to come first; a point added
        // to the group later would not be in it.
        return new(row.Role, group.Add<QVStaffReadyPointInfo>(it => it._internalPoints = [.. group.Children]));
    }

    /// <summary>Comes before everything else in the city: some of these names appear again inside the store.</summary>
    public static void Points(SceneObject city)
    {
        // Both names get the same spot, with and without a built store.
        city.Point("_startPosition", CityPlan.Start.X, CityPlan.Start.Z);
        city.Point("_startPositionBeforeConstructStore", CityPlan.Start.X, CityPlan.Start.Z);
        // People go round it: boxes may lie there.
        city.Point("DeliveryMark", 10, -5).Flat(deliveryMark).Blocks(4, 4, GroundKind.Occupied);
        // Boxes drop onto the mark.
        city.Point("_deliveryPoint", 10, -5, y: 0.9f);

        // Six points two metres apart, x from -5 to 5, three metres nearer the store than the
        // player's start. They serve as the ready points for the role None, so they are made
        // before the list is taken from the children.
        var entrances = city.Point("_customerInitialEntrancePoints", 0, 0);
        for (int i = 0; i < 6; i++) entrances.Point($"_internalPoints_{i}", -5 + 2 * i, -8);
        var places = entrances.Add<QVStaffReadyPointInfo>(it => it._internalPoints = [.. entrances.Children]);
        entrances.Add<QVStaffReadyPoints>(it => it._initialReadyPointInfoByRole = [new(QVStaffType.QVKind.None, places)]);
        var people = city.Point("_customerSpawnPoints", 0, 0);
        // The exit with the same number lies four alleys further on, counted round after the last:
        // number 0 comes in at x -35.5 and leaves at 12.5, number 5 comes in at 24.5 and leaves at
        // -23.5. So whoever uses one number for both crosses 48 metres of street.
        for (int i = 0; i < CityPlan.Alleys; i++)
        {
            var (spawn, exit) = (CityPlan.Spawn(i), CityPlan.Exit(i));
            people.Point($"SpawnPoint_{i}", spawn.X, spawn.Z, -90);
            people.Point($"ExitPoint_{i}", exit.X, exit.Z);
        }
        people.Add<QVNPCSpawnPoints>();
        // Where one stops for a moment: before the store, at the farm, by the water and in the park.
        var sights = city.Point("_sights", 0, 0);
        foreach (var (index, (x, z, heading)) in sightsToSee.Index()) sights.Point($"_randomPoints_{index}", x, z, heading);
        sights.Add<QVRandomPoints>();
        var drops = city.Point("_globalBoxDropPoints", 0, 0);
        int number = 0;
        // The counter gives the points running names from _randomPoints_0 in the order of this
        // list.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(9.5f, -10), (10.5f, 2), (10.5f, 10), (10.5f, 18), (-18.5f, 2)])
            drops.Point($"_randomPoints_{number++}", x, z);
        drops.Add<QVRandomPoints>();

        // This lies inside the staff hut, whose middle is at 8.1, 5.25. StorePoints repeats the
        // same numbers, so move the hut and both points together.
        city.Point("_staffSpawnGlobalPosition", 8.2f, 5.2f, 180);
        var ready = city.Point("_staffReadyPoints", 0, 0);
        // Select is lazy: the groups are made under ready only while the spread runs through it.
        // Going through that query a second time would make every group again.
        ready.Add<QVStaffReadyPoints>(it => it._initialReadyPointInfoByRole = [.. idlePlaces.Select(place => IdlePlaces(ready, place))]);
    }

    /// <summary>Where guests go first and where they wait for their food; the floor that belongs to every level.</summary>
    public static void StorePoints(SceneObject store)
    {
        // The same six places as in Points, but the children are called _randomPoints here and no
        // component is added to them.
        var entrances = store.Point("_customerInitialEntrancePoints", 0, 0);
        for (int i = 0; i < 6; i++) entrances.Point($"_randomPoints_{i}", -5 + 2 * i, -8);
        var waiting = store.Point("_customerMenuWaitingPoints", 0, 0);
        // A little out of line and half turned to each other, as people wait.
        for (int i = 0; i < WaitingGuests; i++)
        {
            // Thirty guests make five rows of six, each row a metre further from the store. Guest
            // 7 is in row 1, place 1: x = -7.1 + 0.95 + 0.12 = -6.03, z = -2.3 - 1 - 0.06 = -3.36,
            // turned by 32. All stay between x -7.22 and -2.23, left of the door, which begins at
            // -0.8. A larger WaitingGuests adds rows towards the street.
            var (row, place) = Math.DivRem(i, 6);
            float x = -7.1f + place * 0.95f + (i * 5 % 4 - 1.5f) * 0.08f, z = -2.3f - row + (i * 3 % 5 - 2) * 0.06f;
            waiting.Point($"_randomPoints_{i}", x, z, (i * 7 % 5 - 2) * 16);
        }
        waiting.Add<QVRandomPoints>();
        store.Point("_staffSpawnGlobalPosition", 8.2f, 5.2f, 180);
        // A strip 1.1 metres wide along the east wall, from the north end of the staff's door to z
        // 4.8. It overlaps the install area below, so the mill stands north of it at z 7.2.
        store.Passage(CityPlan.PassageWest, CityPlan.StoreEast, CityPlan.StaffDoor.To, CityPlan.PassageNorth);
        // The area keeps 0.2 metres from the walls of level 0, which stand at x -7 and 7 and at z
        // 8. The machines have x above KitchenWest and the tables x below it; keep to that when
        // moving one.
        store.Point("_rootFurnitureInstallableArea_0", 0, 0).InstallArea(InstallGround.Store, -6.8f, 6.8f, 2.8f, 7.8f)
            .Installed("FirstMill", QVType.FarmProcessUnit_Mill, 5.8f, 7.2f)
            .Installed("FirstOven", QVType.Cooker_Oven, 3.8f, 7.2f)
            .Installed("FirstServingStation", QVType.ServingStation_ServingStation, 1.4f, 7.2f)
            .Installed("FirstTable", QVType.Table_TableAnd2Chair_1, -5, 4.2f)
            .Installed("SecondTable", QVType.Table_TableAnd2Chair_1, -5, 6.4f);
    }

    public static void Build(SceneObject city)
    {
        // The west edge comes to 8.1 - 0.9 = 7.2, just clear of the store's east wall at 7.
        var hut = city.Point("StaffHut", 8.1f, 5.25f);
        hut.Still(staffHut);
        hut.Light(0, 2.5f, -1.6f, 4, 0.8f, 0.7f);
        // Closed on all sides but its door.
        hut.Wall(-0.9f, 0.9f, 1.15f, 1.25f);
        // The right wall runs the full depth and meets the back wall in the corner. Both follow
        // the boards in MakeStaffHut, so change the measures in both places.
        hut.Wall(0.8f, 0.9f, -1.25f, 1.25f);

        // One size, 2.5 by 1.5, serves for touching and for blocking the way, and the turn of -90
        // applies to both as to the mesh.
        var shop = city.Point("_fishingNetShop", -21, 2.4f, -90);
        shop.Touchable(2.5f, 2.4f, 1.5f);
        shop.Blocks(2.5f, 1.5f);
        shop.Still(netShop);
        // Saves know the shop by this number, so it must not change.
        shop.Thing<QVPfFishingNetShop>(QVType.FishingNetShop, FixedID.NetShop, isAlwaysInUse: true);
        shop.Light(0, 2, -1, 5, 1, 0.8f);

        // The place in the list decides name and number: the first bin is TrashCan_1 with 11, the
        // sixth TrashCan_6 with 16. Add new bins at the end, or saved ones change places. Numbers
        // from 21 on belong to the indoor bins, which leaves room for ten out here.
        var cans = city.Point("_rootOutdoorTrashCan", 0, 0);
        int number = 0;
        // Those at the fields stand where two plots meet, or they would catch the aim of whoever sows.
        foreach (var (x, z, turn) in (ReadOnlySpan<(float, float, float)>)[(11.6f, -1, 90), (-7, -11.5f, 180), (-17.6f, 4.4f, 90), (7.6f, 12, -90), (18, -12.8f, 0), (36, -12.8f, 0)])
            TrashCan(cans, number++, x, z, turn);
    }

    /// <summary>
    /// Builds one bin with lid, the points for throwing and for staff, and its saved identity. The
    /// number counts from zero and must differ for each bin, as name and ID both come from it.
    /// </summary>
    public static void TrashCan(SceneObject cans, int number, float x, float z, float turn)
    {
        // Its front looks along -z, as everybody's does.
        var can = cans.Point($"TrashCan_{number + 1}", x, z, turn);
        // The touch box is 0.1 metres wider than the blocked ground, so the bin can be aimed at a
        // little beyond its body.
        can.Touchable(0.6f, 1, 0.6f);
        can.Blocks(0.5f, 0.5f);
        can.Still(canBody);
        // The lid turns about its rear edge.
        var lid = can.Point("_lid", 0, 0.27f, y: 0.86f);
        // The mesh is drawn in front of its own origin, which brings it back over the bin although
        // the lid's origin sits at the rear edge.
        lid.Add<MeshRenderer>().Mesh = canLid;
        lid.Add<QVRotatingDoor>(it => (it._angleOpened, it.DurationOpen, it.DurationClose) = (new(78, 0, 0), 0.3f, 0.35f));
        // Just above the dark face at 0.73 and below the lid at 0.86, so inside the rim.
        can.Point("_trashThrowPoint", 0, 0, y: 0.76f);
        can.Point("_pointIndicator", 0, 0, y: 1.65f);
        // Both staff points lie 0.75 metres before the front and turn with the bin; keep that
        // ground free when placing one.
        can.Point("_staffPoints_Working", 0, -0.75f);
        can.Point("_staffPoints_Visiting", 0, -0.75f);
        can.Workable();
        can.Thing<QVPfTrashCan>(QVType.TrashCan_TrashCan, FixedID.OutdoorCan + (ulong)number, isAlwaysInUse: true);
    }

    /// <summary>The open can inside the store stands there at every level.</summary>
    public static void IndoorTrashCan(SceneObject section, int level)
    {
        // Stands before the piece of front wall between the door, which ends at 0.8, and the
        // counter opening, which begins at 1.8. The half turn puts its back to the wall and its
        // staff points inside the store, at z 0.4 + 0.75 = 1.15.
        var can = section.Point("IndoorTrashCan", 1.3f, 0.4f, 180);
        can.Touchable(0.42f, 0.7f, 0.42f);
        can.Blocks(0.36f, 0.36f);
        can.Still(StreetThings.Bin, scale: 0.75f);
        can.Point("_trashThrowPoint", 0, 0, y: 0.4f);
        can.Point("_staffPoints_Working", 0, -0.75f);
        can.Point("_staffPoints_Visiting", 0, -0.75f);
        can.Workable();
        // Each level has a number of its own: levels 0 to 5 take 21 to 26.
        can.Thing<QVPfTrashCanIndoor>(QVType.TrashCan_TrashCan, FixedID.IndoorCan + (ulong)level, isAlwaysInUse: true);
    }

    /// <summary>
    /// The four rim pieces rise from 0.71 to 0.87 round a dark face at 0.73, which makes the solid
    /// body look hollow once the lid is up.
    /// </summary>
    static readonly Mesh canBody = new MeshBuilder("TrashCan")
        .Paint(0x3fa86fu, gloss: 0.2f).Wedge(0, 0.06f, 0, 0.48f, 0.66f, 0.48f, 0.55f, 0.55f)
        .Paint(0x2f8457u).Boxes(0.27f, 0.71f, 0, 0.06f, 0.16f, 0.6f, 0.02f)
        .Box(0, 0.71f, -0.27f, 0.58f, 0.16f, 0.06f, 0.02f).Box(0, 0.71f, 0.27f, 0.58f, 0.16f, 0.06f, 0.02f)
        .Paint(Palette.Ink).Flat(0, 0.73f, 0, 0.5f, 0.5f)
        .Paint(Palette.Ink).Boxes(0.18f, 0, 0.16f, 0.08f, 0.12f, 0.1f, 0.02f)
        .Box(0, 0, -0.16f, 0.4f, 0.08f, 0.08f, 0.02f)
        .Paint(Palette.White).Bar(new(-0.1f, 0.42f, -0.275f), new(0.1f, 0.42f, -0.275f), 0.018f, 5)
        .Bar(new(0.1f, 0.42f, -0.275f), new(0, 0.6f, -0.285f), 0.018f, 5)
        .Bar(new(0, 0.6f, -0.285f), new(-0.1f, 0.42f, -0.275f), 0.018f, 5)
        .Build();

    /// <summary>
    /// Everything is shifted by -0.27 in z, so that the origin, about which the lid turns, lies at
    /// its rear edge. Change this together with the 0.27 at which TrashCan sets the lid.
    /// </summary>
    static readonly Mesh canLid = new MeshBuilder("TrashCanLid")
        .Paint(0x56c288u, gloss: 0.25f).Box(0, 0, -0.27f, 0.62f, 0.07f, 0.62f, 0.03f, 2)
        .Box(0, 0.06f, -0.27f, 0.44f, 0.05f, 0.44f, 0.025f)
        .Paint(Palette.White).Box(0, 0.03f, -0.58f, 0.2f, 0.04f, 0.05f, 0.015f)
        .Build(0);

    static readonly Mesh deliveryMark = MakeDeliveryMark();

    /// <summary>Painted on the ground: boxes arrive here.</summary>
    static Mesh MakeDeliveryMark()
    {
        // The layers lie a few millimetres above each other, from 0.01 to 0.024, because faces at
        // one height would flicker. The paving covers all but a border 0.13 metres wide.
        var m = new MeshBuilder("DeliveryMark")
            .Paint(0xe0a63a).Flat(0, 0.01f, 0, 3.4f, 3.4f)
            .Paint(Palette.Paving).Flat(0, 0.014f, 0, 3.14f, 3.14f)
            .Paint(0xe6b95e);
        // Five slanted stripes, each 0.2 metres wide and leaning by as much. The leftmost reaches
        // x -1.56, just within the paving's edge at -1.57.
        for (int i = -2; i <= 2; i++)
            m.Face(new(i * 0.62f - 0.12f, 0.018f, -1.5f), new(i * 0.62f - 0.32f, 0.018f, -1.2f),
                new(i * 0.62f - 0.12f, 0.018f, -1.2f), new(i * 0.62f + 0.08f, 0.018f, -1.5f));
        // An open box as seen from above.
        return m
            .Paint(0xc48b4e).Flat(0, 0.018f, 0.15f, 1.2f, 1.2f)
            .Paint(0xdaa768).Flat(-0.32f, 0.021f, 0.15f, 0.5f, 1.1f).Flat(0.32f, 0.021f, 0.15f, 0.5f, 1.1f)
            .Paint(Palette.Cream).Flat(0, 0.024f, 0.15f, 0.14f, 1.2f)
            .Build(0);
    }

    const uint Board = 0xf2c078, DarkBoard = 0xecb567;

    static readonly Mesh staffHut = MakeStaffHut();

    /// <summary>
    /// A colour or pose set on the builder holds until the next one, so the order of the calls
    /// below matters.
    /// </summary>
    static Mesh MakeStaffHut()
    {
        var m = new MeshBuilder("StaffHut");
        // Boards sit 0.2 metres apart and are 0.195 wide, which leaves a fine joint between them.
        for (int i = 0; i < 9; i++)
        {
            m.Paint(i % 2 == 0 ? Board : DarkBoard).Box(-0.8f + i * 0.2f, 0, 1.2f, 0.195f, 2.5f, 0.1f, 0);
            // The front gets only boards 0, 1, 7 and 8; the gap from about -0.5 to 0.5 is the
            // doorway, which the white frame then trims.
            if (i is < 2 or > 6) m.Box(-0.8f + i * 0.2f, 0, -1.2f, 0.195f, 2.5f, 0.1f, 0);
        }
        // The right side. The left has no boards, as the store's wall stands close beside it.
        for (int i = 0; i < 12; i++)
            m.Paint(i % 2 == 0 ? Board : DarkBoard).Box(0.85f, 0, -1.1f + i * 0.2f, 0.1f, 2.5f, 0.195f, 0);
        m.Paint(0xd9a25f).Flat(0, 0.008f, 0, 1.8f, 2.4f)
            .Paint(Palette.White).Boxes(0.52f, 0, -1.22f, 0.1f, 2.2f, 0.16f, 0.02f)
            .Box(0, 2.15f, -1.22f, 1.14f, 0.36f, 0.16f, 0.02f);
        // The quarter turn lays the roof's 2.9 metres along the hut's depth and 2.2 across it, 0.2
        // over each wall. The empty Pose ends the turn; without it the sign would be turned too.
        m.Pose(0, 2.46f, 0, yaw: 90)
            .Paint(Palette.DeepTeal).Gable(0, 0, 0, 2.9f, 0.75f, 2.2f)
            .Pose();
        // The letters stand a centimetre before the board's face at -1.345, or they would sink
        // into it.
        m.Paint(Palette.Teal).Box(0, 2.2f, -1.32f, 0.9f, 0.26f, 0.05f, 0.02f)
            .Paint(Palette.White).Write("STAFF", 0, 2.27f, -1.355f, 0.13f, 0.1f);
        // Coats and hats on hooks, a window with a plant.
        m.Paint(Palette.Coral).Box(-0.4f, 1, 1.1f, 0.3f, 0.75f, 0.08f, 0.04f)
            .Paint(Palette.Azure).Box(0, 1.05f, 1.1f, 0.3f, 0.7f, 0.08f, 0.04f)
            .Paint(Palette.Honey).Box(0.4f, 1.02f, 1.1f, 0.3f, 0.73f, 0.08f, 0.04f)
            .Paint(Palette.Walnut).Box(0, 1.78f, 1.12f, 1.5f, 0.07f, 0.06f, 0.01f);
        // Frame, pane and bar each reach a little further out than the last, to x 0.95, 0.965 and
        // 0.98, so none hides the next.
        m.Paint(Palette.White).Box(0.92f, 1.05f, 0.1f, 0.06f, 0.95f, 1.05f, 0)
            .Paint(Palette.WindowLight, glow: 1, gloss: 0.5f).Box(0.94f, 1.12f, 0.1f, 0.05f, 0.8f, 0.9f, 0)
            .Paint(Palette.White).Box(0.97f, 1.12f, 0.1f, 0.02f, 0.8f, 0.05f, 0);
        return m
            .Pose(1.02f, 0.88f, 0.1f, scale: 0.5f, yaw: 90).Add(StreetThings.Planter)
            .Pose()
            .Paint(Palette.LampLight, glow: 1).Ball(0, 2.62f, -1.4f, 0.09f, 0.1f, 0.09f, 8, 5)
            .Build(0.18f, 0.8f);
    }

    /// <summary>
    /// Front to -z like the bins; Build turns the whole stall.
    /// </summary>
    static readonly Mesh netShop = MakeNetShop();

    /// <summary>A stall with blue stripes, nets, floats and fish.</summary>
    static Mesh MakeNetShop()
    {
        var m = new MeshBuilder("NetShop");
        for (int i = 0; i < 8; i++)
            m.Paint(i % 2 == 0 ? Palette.White : 0x7cc4e6u).Box(-1.05f + i * 0.3f, 0, -0.55f, 0.295f, 0.95f, 0.12f, 0.01f);
        m.Paint(Palette.Birch).Box(0, 0.95f, -0.55f, 2.5f, 0.07f, 0.42f, 0.025f)
            .Paint(0x5ba7cc).Box(0, 0, 0.68f, 2.4f, 2.3f, 0.1f, 0.01f)
            .Boxes(1.18f, 0, 0.1f, 0.08f, 0.95f, 1.2f, 0.01f);
        // The front posts are shorter than the rear ones because the awning rises to the back;
        // both end just below its underside.
        foreach (float x in (ReadOnlySpan<float>)[-1.18f, 1.18f])
            m.Paint(Palette.White).Box(x, 0, -0.6f, 0.09f, 2.35f, 0.09f, 0.02f).Box(x, 0, 0.66f, 0.09f, 2.6f, 0.09f, 0.02f);
        // Nine strips of 0.3 metres cover x -1.35 to 1.35. The second face has its corners in
        // reverse order and lies 0.03 lower, so the awning shows from below as well; the hanging
        // edge is drawn on both sides.
        for (int i = 0; i < 9; i++)
        {
            float l = -1.35f + i * 0.3f, r = l + 0.3f;
            m.Paint(i % 2 == 0 ? 0x3f9fd0u : Palette.White)
                .Face(new(r, 2.28f, -1.05f), new(l, 2.28f, -1.05f), new(l, 2.72f, 0.85f), new(r, 2.72f, 0.85f))
                .Face(new(l, 2.25f, -1.05f), new(r, 2.25f, -1.05f), new(r, 2.69f, 0.85f), new(l, 2.69f, 0.85f))
                .TwoFaces(new(r, 2.08f, -1.05f), new(l, 2.08f, -1.05f), new(l, 2.28f, -1.05f), new(r, 2.28f, -1.05f));
        }
        // A net hangs on the back wall, its floats along the upper rope.
        m.Paint(Palette.Cream);
        // Two sets of ropes a centimetre apart in depth cross to make the meshes: at the left end
        // one leans 0.25 metres to the right on its way down, the other 0.05 to the left.
        for (int i = 0; i < 9; i++)
            m.Bar(new(-0.95f + i * 0.17f, 2.05f, 0.6f), new(-0.7f + i * 0.13f, 1.15f, 0.6f), 0.008f, 3)
                .Bar(new(-0.95f + i * 0.17f, 2.05f, 0.59f), new(-1 + i * 0.18f, 1.15f, 0.59f), 0.008f, 3);
        // Five floats at twice the ropes' spacing cover the same stretch, from -0.95 to 0.41.
        for (int i = 0; i < 5; i++)
            m.Paint(i % 2 == 0 ? Palette.Coral : Palette.Honey).Ball(-0.95f + i * 0.34f, 2.08f, 0.57f, 0.06f, 0.06f, 0.06f, 8, 5);
        m.Paint(Palette.Copper)
            .Bar(new(0.72f, 0.95f, 0.55f), new(0.95f, 2.2f, 0.6f), 0.018f, 5)
            .Bar(new(0.86f, 0.95f, 0.55f), new(1.05f, 2.15f, 0.6f), 0.018f, 5);
        // Each fish is a flat ball with a wedge for its tail, resting on the counter's top at
        // 1.02.
        for (int i = 0; i < 4; i++)
            m.Paint((i % 2) == 0 ? 0x6fb7d6u : Palette.Apricot, gloss: 0.5f)
                .Ball(-0.85f + i * 0.3f, 1.06f, -0.52f, 0.12f, 0.05f, 0.055f, 9, 5)
                .Wedge(-0.71f + i * 0.3f, 1.03f, -0.52f, 0.02f, 0.06f, 0.02f, 0.07f, 0.02f, 0.03f);
        m.Paint(Palette.Coral).Ring(0.8f, 0.55f, -0.64f, 0.001f, 0.001f, 3, 3)
            .Pose(0.75f, 0.5f, -0.65f, pitch: 90).Ring(0, 0, 0, 0.22f, 0.06f, 16, 6)
            .Pose();
        // The sign's fish is layered towards the street: board face at -0.74, body round -0.75,
        // eye at -0.785.
        m.Paint(0x2f7fae).Box(0, 2.62f, -0.7f, 1.3f, 0.5f, 0.08f, 0.04f)
            .Paint(Palette.White, glow: 0.5f).Ball(-0.08f, 2.87f, -0.75f, 0.26f, 0.13f, 0.03f, 12, 6)
            .Wedge(0.24f, 2.75f, -0.75f, 0.16f, 0.24f, 0.02f, 0.16f, 0.02f)
            .Paint(Palette.Ink).Ball(-0.22f, 2.9f, -0.785f, 0.025f, 0.025f, 0.01f, 6, 4);
        return m.Paint(Palette.LampLight, glow: 1).Ball(0, 2.1f, -0.2f, 0.1f, 0.11f, 0.1f, 8, 5).Build(0.2f, 0.6f);
    }
}
