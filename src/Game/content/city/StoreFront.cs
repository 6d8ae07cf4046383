/*
 * Puts together the parts of the store that stay the same at every level, as children of the scene
 * object handed to Build. Build places counters, hand-off table, doors, sign and menu board, and
 * gives each its touch area, the ground it blocks, named points and the component that runs it.
 * Counter and HandOffTable share Worker and Opening, which set the places of staff and camera and
 * the touch area above the top. Guests stand at negative z, staff at positive z, and x runs along
 * the front. The meshes in static fields are made once and shared, while door leaves and sign
 * faces are made on each call. Parts are found again by name, so a part must exist before Find
 * asks for it, and both names must agree.
 */
using Engine;
using static Game.QVInteractableType;

namespace Game;

/// <summary>What belongs to the store at every level: counters, hand-off table, doors, board, sign and the places round them.</summary>
static class StoreFront
{
    public static void Build(SceneObject store)
    {
        // Each counter is 2 m wide, so the two fill 1.8 to 3.8 and 4.4 to 6.4 along the front.
        Counter(store, "_counterFront1", 2.8f, QVType.Counter_FrontDesk1, FixedID.Counter1);
        Counter(store, "_counterFront2", 5.4f, QVType.Counter_FrontDesk2, FixedID.Counter2);
        // Until it is bought.
        store.Find("_counterFront2")!.Show("_rootClosed", shutter).LocalPosition = new(0, 2.55f, 0);
        HandOffTable(store);
        // Set at -0.1, the middle of the front wall, which is 0.2 thick and ends at z = 0.
        Door(store, "_frontDoor", QVStoreDoor.QVDoorType.Store, 0, -0.1f, 0, 1.6f, 2.45f, isDouble: true);
        // The turn of 90 lays the door's width along z, so its middle is the middle of the staff's
        // opening, and 0.1 past the edge is again the middle of the wall.
        Door(store, "_backDoor", QVStoreDoor.QVDoorType.StaffOnly, CityPlan.StoreEast + 0.1f, (CityPlan.StaffDoor.From + CityPlan.StaffDoor.To) / 2, 90,
            CityPlan.StaffDoor.To - CityPlan.StaffDoor.From, 2.3f, isDouble: true);
        // Whoever only passes, or has eaten, goes round: the kitchen is no short cut. It reaches further than the doorway.
        store.Find("_backDoor")!.Blocks(3, Threshold + 1, GroundKind.Private);

        var sign = store.Point("_openSign", -1.4f, -0.3f);
        sign.Touchable(0.8f, 1.15f, 0.3f);
        sign.Still(signStand);
        sign.Point("_posGuideLinePathTarget", 0, -0.7f);
        // Both faces turn about the upright pole.
        sign.Show("_rootOpened", Face("OPEN", Palette.Leaf));
        // Both faces hang in the same place, so one of them has to be hidden; the store starts out
        // closed.
        sign.Show("_rootClosed", Face("CLOSED", Palette.Cherry));
        sign.Find("_rootOpened")!.SetActive(false);
        sign.Thing<QVPfSignBoardOpen>(QVType.StoreSignBoard, FixedID.OpenSign, isAlwaysInUse: true);

        var board = store.Point("_menuTitle", 1.4f, -0.4f);
        board.Touchable(0.8f, 1.5f, 0.35f);
        board.Still(menuBoard);
        board.Point("_indicatorPoint", 0, 0, y: 1.75f);
        // Made before the title's component, which gets the grid handed over on the next line.
        var tags = MenuTags(store);
        board.Thing<QVPfMenuTitle>(QVType.MenuTag_Main, FixedID.MenuBoard, isAlwaysInUse: true)._tags = tags;
        sign.Blocks(0.5f, 0.3f);
        board.Blocks(0.5f, 0.3f);
        store.Point("_posFurnitureInstallCandidate", 0, 4.6f);
    }

    /// <summary>A card with picture and price for every dish, on the blackboard below its title.</summary>
    static GridLayout MenuTags(SceneObject store)
    {
        // The menu is laid out in units of a millimetre: its area of 650 by 680 becomes 0.65 by
        // 0.68 m, which fits the dark face of the board, 0.68 by 0.88 m.
        const float MetresAUnit = 0.001f;
        // Close to the wood: seen from the side, they would hang beside it.
        var root = store.Point("_rootMenuTag", 1.4f, -0.499f, y: 0.837f);
        (root.LocalEuler, root.LocalScale) = (new(7, 0, 0), new(MetresAUnit));
        // Four cards of 150 with three gaps of 10 take 630 of the 650 units across, so a wider
        // card or gap would cost a column.
        root.Add<Rectangle>(area => area.SizeDelta = new(650, 680));
        root.Add<Canvas>(canvas => canvas.IsInWorld = true);
        // One card for each dish that the list returns, so a new dish shows up without a change
        // here, as long as the area has room for it.
        foreach (var menu in QVMenuType.GetAllMenuTypes())
        {
            var tag = root.Area(menu.ToString(), Look.Middle, default, new(150, 82));
            tag.Over("Card").Plate(Look.Card, 12);
            var picture = tag.Over("Picture");
            (picture.Rectangle!.AnchorHigh, picture.Rectangle.AnchorLow) = (new(0.52f, 0.96f), new(0.03f, 0.04f));
            picture.Add<Image>().Sprite = Icons.Of(menu);
            // Picture and price split the card at 0.52 of its width, each with a small margin to
            // the edge.
            var price = tag.Over("Price");
            (price.Rectangle!.AnchorHigh, price.Rectangle.AnchorLow) = (new(0.96f, 0.9f), new(0.52f, 0.1f));
            var text = price.Add<Label>(it => (it.FontSize, it.SmallestSize, it.Side, it.Colour) = (72, 12, Look.Middle, Look.Ink));
            tag.Add<QVPfMenuTag>(it => (it._menuType, it._textPrice) = (menu, text));
        }
        return root.Add<GridLayout>(grid => grid.Gap = new(10, 10));
    }

    /// <summary>
    /// Builds one counter at x along the front. The points below are relative to the counter, and
    /// the id also yields that of its tip box, so two counters must not share one.
    /// </summary>
    public static void Counter(SceneObject store, string name, float x, QVType type, ulong id)
    {
        var counter = store.Point(name, x, 0);
        counter.Touchable(2, 1.06f, 0.8f, z: 0.05f);
        counter.Blocks(2, 0.8f);
        counter.Still(counterBody);

        Till.Build(counter);
        counter.Point("_pointIndicator", 0, 0, y: 1.75f);
        counter.Point("_pointCashChangeFrom", Till.X, 0.3f, y: 1.1f);
        counter.Point("_pointCashChangeTo", 0.3f, 0.1f, y: 1.07f);
        TipBox(counter, id);
        // The queue runs straight out to the street, from 0.9 m to 6.5 m before the counter.
        for (int k = 0; k < 8; k++) counter.Point($"_waitPoints_{k}", 0, -0.9f - 0.8f * k);
        // Taking x away again gives both counters the same two ways out, at 4.1 and 6.8 along the
        // store: for the counter at 2.8 that is 1.3 to its side, for the one at 5.4 it is -1.3.
        // The first lies in the gap between the counters, the second beyond the last.
        counter.Point("_customerGoOutPoints_0", 4.1f - x, -1.5f, 180);
        counter.Point("_customerGoOutPoints_1", 6.8f - x, -1.5f, 180);
        Worker(counter, lookAt: 1.05f, tilt: 24, x: -0.35f);
        Opening(counter, 1.9f);
        counter.Add<QVCustomerWaitLine>();
        counter.Thing<QVPfCounterFront>(type, id, isAlwaysInUse: true);
    }

    /// <summary>
    /// Made once, like the other meshes in static fields; what differs between places belongs in
    /// the scene object, not in the mesh.
    /// </summary>
    static readonly Mesh shutter = MakeShutter();

    /// <summary>Hangs from the top of the window over a counter; a coin on both sides tells that it can be had.</summary>
    static Mesh MakeShutter()
    {
        // Zero is the upper edge: ten slats of 0.149 reach down 1.49, so hung at 2.55 the shutter
        // ends at 1.06, just at the counter's top.
        const float Low = -1.49f, Slat = 0.149f, Wall = -0.1f;
        var m = new MeshBuilder("Shutter").Paint(Palette.DeepTeal).Box(0, Low, Wall, 1.94f, 10 * Slat, 0.02f, 0);
        // Each slat is 6 mm lower than its step, and the dark sheet behind shows through as a
        // line.
        for (int i = 0; i < 10; i++)
            m.Paint(i % 2 == 0 ? Palette.Teal : 0x1fb3a4u).Box(0, Low + i * Slat, Wall, 1.94f, Slat - 0.006f, 0.05f, 0.02f);
        // The glow keeps it round from afar.
        m.Pose(0, -0.73f, Wall, pitch: 90)
            .Paint(Palette.White, glow: 0.1f).Can(0, -0.045f, 0, 0.36f, 0.09f, 0.02f, 28)
            .Paint(Palette.Gold, glow: 0.1f, gloss: 0.5f).Can(0, -0.06f, 0, 0.3f, 0.12f, 0.02f, 28)
            .Paint(Palette.White, glow: 0.3f);
        // Written once for each side, in the white set at the end of the chain above.
        foreach (int turn in (ReadOnlySpan<int>)[0, 180]) m.Pose(0, -0.87f, Wall, yaw: turn).Write("$", 0, 0, -0.055f, 0.3f, 0.05f);
        return m.Pose().Build(0.1f, 0.4f);
    }

    /// <summary>Where one works, where one waits to work, and what the player sees while working.</summary>
    static void Worker(SceneObject counter, float lookAt, float tilt, float x = 0)
    {
        // Only the place for working moves by x; the waiting place and the camera stay in the
        // middle. The turn of 180 makes staff and camera look towards the guests.
        counter.Point("_staffPoints_Working", x, 0.74f, 180);
        counter.Point("_staffPoints_Ready", 0, 2.2f, 180);
        counter.Point("_viewCameraForPlayer", 0, 1, y: 1.75f).LocalEuler = new(tilt, 180, 0);
        counter.Point("_raycastDistanceTargetForCamera", 0, 0, y: lookAt);
        counter.Workable();
    }

    /// <summary>Whoever looks his guest in the face means the counter between them.</summary>
    static void Opening(SceneObject counter, float width)
    {
        // Begins at 1.06, where the touch area of the counter itself ends, so the two lie one
        // above the other.
        var opening = counter.Point("_opening", 0, 0, y: 1.06f);
        opening.Touchable(width, 0.95f, 0.3f, isTrigger: true);
        opening.Layer = TagName.LayerOf(TagName.LayerOpening);
        // Passes the search for components on to the counter, since the opening has none of the
        // counter's own.
        opening.Add<UtilComponentFinder>(it => it.Delegator = counter);
    }

    static void TipBox(SceneObject counter, ulong counterID)
    {
        // Stands on the counter's top, on the guests' side. Money, jar and rims hang under one
        // root of their own, apart from the points beside it.
        var tips = counter.Point("_tipBox", 0.5f, -0.14f, y: 1.06f);
        tips.Touchable(0.42f, 0.8f, 0.42f);
        var scale = tips.Point("_rootScale", 0, 0);
        scale.Show("_rendererMoney", coins);
        scale.Show("Jar", jar).Get<MeshRenderer>()!.Materials.Add(glass);
        scale.Show("Rims", jarRims);
        tips.Point("_moneyMoveArrive", 0, 0, y: 0.3f);
        tips.Point("_pointIndicator", 0, 0, y: 0.85f);
        tips.Thing<QVPfTipBox>(QVType.TipBox, FixedID.TipBoxOf(counterID), isAlwaysInUse: true);
        // Not round the money: what is still missing lies in the counter.
        tips.Get<QVOutlineQuickOutline>()!._rootRenderers = [scale.Find("Jar")!];
    }

    static void HandOffTable(SceneObject store)
    {
        var table = store.Point("_menuServeTableFront", -4.2f, 0);
        table.Touchable(4, 1.06f, 0.8f, z: 0.05f);
        table.Blocks(4, 0.8f);
        table.Still(tableBody);
        // With i from 0 to 7 the places are 4, 3, 5, 2, 6, 1, 7, 0. Tray 0 lies at 0.246 and tray
        // 1 at -0.243, on either side of the middle, and the last ones at the ends, 1.71 out.
        for (int i = 0; i < 8; i++)
        {
            // From the middle outwards: the first ones lie before the eyes of whoever serves.
            int place = i % 2 == 0 ? 4 + i / 2 : 3 - i / 2;
            var tray = table.Point($"_trays_{i}", -1.71f + place * 0.489f, 0.02f, 90, 1.07f);
            GoodsTemplates.Tray(tray);
            // What lies on it alone looks to whoever serves.
            tray.Find("_pointCenter")!.LocalEuler = new(0, 90, 0);
        }
        table.Point("_pointIndicator", 0, 0, y: 1.5f);
        // Side by side along the table from -1.8 to 1.8, not one behind the other as at the
        // counters, which is why the line below is told that its points have no order.
        for (int k = 0; k < 6; k++) table.Point($"_waitPoints_{k}", -1.8f + k * 0.72f, -0.9f);
        // Steeper, so that the trays lie above the tickets and the guests' faces above the trays.
        Worker(table, lookAt: 1.1f, tilt: 32);
        Opening(table, 3.9f);
        table.Add<QVCustomerWaitLine>(line => line._waitPointHasOrder = false);
        table.Thing<QVPfMenuServeTable>(QVType.MenuServeTable_Front, FixedID.HandOffTable, isAlwaysInUse: true);
    }

    // Metres, with those that people keep off: as far as the leaves swing.
    const float Threshold = 1.4f;

    /// <summary>
    /// Builds a door with one or two leaves about the middle of its opening. The wide trigger box
    /// belongs to the door itself, the thin solid one to its child Closed, and QVStoreDoor gets
    /// both the leaves and that child.
    /// </summary>
    static void Door(SceneObject store, string name, QVStoreDoor.QVDoorType lets, float x, float z, float turn,
        float width, float height, bool isDouble)
    {
        var door = store.Point(name, x, z, turn);
        door.Tag = TagName.TagDoor;
        door.Add<BoxCollider>(box => (box.Size, box.Centre, box.IsTrigger) = (new(width + 0.3f, 2, 2.2f), new(0, 1, 0), true));
        // For a width of 1.6 two leaves get 0.78 each. Their hinges stand at -0.78 and 0.78, so
        // they meet at 0; a single leaf of 1.56 reaches from -0.78 to 0.78.
        float leafWidth = isDouble ? width / 2 - 0.02f : width - 0.04f;
        var leaf = Leaf(leafWidth, height);
        var leaves = new QVStoreDoorRotator[isDouble ? 2 : 1];
        for (int i = 0; i < leaves.Length; i++)
        {
            // The first leaf hangs on the side of negative x, the second opposite; the sign also
            // mirrors the opening angle, so that both swing the same way.
            int side = i == 0 ? 1 : -1;
            // The leaf hangs from its hinge and swings into the store.
            var hinge = door.Point($"_doorRotator_{i}", -side * (width / 2 - 0.02f), 0);
            // Both sides look alike, so the second one is the first one turned.
            var shown = hinge.Show("Leaf", leaf);
            // The half turn sits on the shown leaf and not on the hinge, which keeps the hinge's
            // own angle at zero when closed, as the rotator's opening angle of 100 degrees expects
            // of both leaves.
            shown.LocalEuler = new(0, i * 180, 0);
            shown.Add<SeeThrough>(it => (it.Middle, it.Reach) = (new(leafWidth / 2, 0, 0), leafWidth / 2));
            leaves[i] = hinge.Add<QVStoreDoorRotator>(rotator => rotator._angleOpened = new(0, -100 * side, 0));
        }
        // People open it, boxes bounce off.
        var closed = door.Point("Closed", 0, 0);
        closed.Layer = TagName.LayerOf(TagName.LayerIgnoreWithPlayer);
        closed.Add<BoxCollider>(box => (box.Size, box.Centre) = (new(width, height, 0.1f), new(0, height / 2, 0)));
        door.Add<QVStoreDoor>(it => (it._doorType, it._doorRotator, it._closed) = (lets, leaves, closed));
    }

    /// <summary>
    /// The hinge lies at x = 0 and the leaf reaches to x = width. It has a grip on both faces,
    /// because the second leaf of a pair shows its back.
    /// </summary>
    static Mesh Leaf(float width, float height)
    {
        float x = width / 2, grip = width - 0.1f;
        var m = new MeshBuilder("DoorLeaf")
            .Paint(Palette.Coral).Box(x, 0.03f, 0, width, 0.85f, 0.06f, 0.015f)
            .Box(x, height - 0.2f, 0, width, 0.17f, 0.06f, 0.015f);
        // The upright edges are 2 mm thicker than the rails they cross, so that their faces do not
        // lie in one plane and flicker.
        foreach (float edge in (ReadOnlySpan<float>)[0.06f, width - 0.06f])
            m.Box(edge, 0.03f, 0, 0.12f, height - 0.06f, 0.062f, 0.015f);
        m.Paint(0xff8f7d).Box(x, 0.2f, 0, width - 0.3f, 0.5f, 0.075f, 0.01f)
            .Paint(Palette.White).Box(x, 1.55f, 0, width - 0.2f, 0.04f, 0.04f, 0);
        return m
            .Paint(Palette.Gold, gloss: 0.6f).Bar(new(grip, 0.98f, -0.07f), new(grip, 1.3f, -0.07f), 0.02f, 6)
            .Bar(new(grip, 0.98f, 0.07f), new(grip, 1.3f, 0.07f), 0.02f, 6)
            .Build(0.15f, 0.4f);
    }

    static readonly Material glass = new("Glass", MaterialKind.Glass) { Colours = { [Material.BaseColour] = new(0.8f, 0.93f, 1, 0.3f) } };

    static readonly Mesh counterBody = Body("Counter", 2, Palette.Honey), tableBody = Body("HandOffTable", 4, Palette.Coral);

    /// <summary>Wood with a band of colour; it stands in its window and shows itself on both sides of the wall.</summary>
    static Mesh Body(string name, float width, uint band)
    {
        var m = new MeshBuilder(name)
            .Paint(Palette.Birch).Box(0, 1, 0.02f, width + 0.06f, 0.07f, 0.96f, 0.03f, 2)
            .Paint(Palette.Oak).Box(0, 0.05f, 0.1f, width - 0.06f, 0.96f, 0.62f, 0.02f)
            .Paint(Palette.Walnut).Box(0, 0, 0.1f, width - 0.1f, 0.08f, 0.56f, 0);
        // Panels towards the guests.
        int panels = (int)(width / 0.5f);
        // A width of 2 gives 4 panels and 4 gives 8, each half a metre. Other widths round the
        // number down and stretch the panels to fill the front.
        for (int i = 0; i < panels; i++)
            m.Paint(i % 2 == 0 ? Palette.White : band)
                .Box((i + 0.5f) * width / panels - width / 2, 0.14f, -0.235f, width / panels - 0.04f, 0.76f, 0.05f, 0.02f);
        // Drawers towards the staff.
        for (int i = 0; i < panels; i++)
        {
            float x = (i + 0.5f) * width / panels - width / 2;
            for (int row = 0; row < 2; row++)
                m.Paint(Palette.Birch).Box(x, 0.14f + row * 0.42f, 0.41f, width / panels - 0.05f, 0.37f, 0.03f, 0.01f)
                    .Paint(Palette.Gold, gloss: 0.5f).Ball(x, 0.36f + row * 0.42f, 0.44f, 0.03f, 0.03f, 0.03f, 6, 4);
        }
        return m.Build(0.2f, 0.5f);
    }

    static readonly Mesh jar = new MeshBuilder("TipJar")
        .Paint(Palette.White, gloss: 0.8f)
        .Lathe(0, 0, 0, 14, (0, 0.005f), (0.085f, 0.005f), (0.1f, 0.03f), (0.1f, 0.2f), (0.08f, 0.235f), (0.085f, 0.26f))
        .Build(0);
    /// <summary>What one sees of the glass from afar: its foot, its mouth and a heart for the guests.</summary>
    static readonly Mesh jarRims = new MeshBuilder("TipJarRims")
        .Paint(Palette.Candy).Can(0, 0, 0, 0.108f, 0.03f, 0.01f, 16).Ring(0, 0.25f, 0, 0.09f, 0.016f, 18)
        .Box(0, 0.07f, -0.097f, 0.11f, 0.1f, 0.012f, 0.006f)
        .Paint(Palette.White).Balls(0.02f, 0.13f, -0.102f, 0.026f, 0.026f, 0.008f, 8, 5)
        .Wedge(0, 0.085f, -0.103f, 0.006f, 0.045f, 0.012f, 0.085f, 0.012f)
        .Build(0);

    static readonly Mesh coins = MakeCoins();

    static Mesh MakeCoins()
    {
        var m = new MeshBuilder("Coins");
        for (int i = 0; i < 26; i++)
        {
            // Each coin turns on by the golden angle while its distance runs through five steps up
            // to 0.056, so the heap has no visible rows. With a coin's radius of 0.036 it stays
            // within 0.092, inside the jar's 0.1.
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            float far = i % 5 * 0.014f;
            m.Pose(cos * far, 0.012f + i * 0.006f, sin * far, pitch: i * 13 % 30 - 15, roll: i * 17 % 30 - 15)
                .Paint(i % 4 == 0 ? Palette.Honey : Palette.Gold, glow: 0.2f, gloss: 0.6f).Cylinder(0, 0, 0, 0.036f, 0.009f, 10);
        }
        return m.Build(0);
    }

    static readonly Mesh signStand = new MeshBuilder("SignStand")
        .Paint(Palette.Ink).Lathe(0, 0, 0, 12, (0.2f, 0), (0.18f, 0.04f), (0.03f, 0.07f), (0.025f, 1.14f), (0, 1.16f))
        .Paint(Palette.Gold, gloss: 0.5f).Ball(0, 1.18f, 0, 0.045f, 0.045f, 0.045f, 8, 6)
        .Build();

    /// <summary>
    /// Board, coloured field and word each lie 1 cm further to the front, so that none hides the
    /// next.
    /// </summary>
    static Mesh Face(string word, uint paint) => new MeshBuilder(word)
        .Paint(Palette.White).Box(0, 0.68f, -0.02f, 0.8f, 0.4f, 0.07f, 0.035f, 2)
        .Paint(paint, glow: 0.25f).Box(0, 0.71f, -0.045f, 0.73f, 0.34f, 0.04f, 0.02f)
        .Paint(Palette.White, glow: 0.4f).Write(word, 0, 0.825f, -0.075f, 0.11f, 0.1f)
        .Build(0);

    static readonly Mesh menuBoard = MakeMenuBoard();

    /// <summary>A blackboard on an easel.</summary>
    static Mesh MakeMenuBoard()
    {
        var m = new MeshBuilder("MenuBoard")
            .Paint(Palette.Oak).Bar(new(-0.33f, 0, -0.12f), new(-0.2f, 1.5f, 0.05f), 0.025f, 6)
            .Bar(new(0.33f, 0, -0.12f), new(0.2f, 1.5f, 0.05f), 0.025f, 6)
            .Bar(new(0, 0, 0.28f), new(0, 1.4f, 0.07f), 0.025f, 6);
        // The lean of 7 degrees must match that of the menu's root in MenuTags, which hangs on the
        // store and not on the board: whoever moves or tilts one has to do the same to the other.
        m.Pose(0, 0.42f, -0.11f, pitch: 7)
            .Paint(Palette.Birch).Box(0, 0, 0, 0.78f, 0.98f, 0.05f, 0.02f)
            .Paint(0x35504d).Box(0, 0.05f, -0.02f, 0.68f, 0.88f, 0.03f, 0);
        m.Paint(Palette.White, glow: 0.2f).Write("MENU", 0, 0.77f, -0.045f, 0.1f, 0.09f);
        return m.Pose().Paint(Palette.Oak).Box(0, 0.4f, -0.15f, 0.8f, 0.035f, 0.1f, 0.01f).Build(0.1f, 0.3f);
    }
}
