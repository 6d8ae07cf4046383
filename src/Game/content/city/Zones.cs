/*
 * Lays out the plots for sale: farm land, fishing places and terraces. Build walks through the
 * counts and places in CityPlan and calls Zone for what all plots share, which is the entity, a
 * locked and a purchased visual, the sign, the outline and the area for installing. It then finds
 * the two visuals by name and fills them with the meshes of that kind. The meshes are static and
 * shared between plots, and their initialisers run from top to bottom, so greenSpots has to stay
 * above wildPlots and lawn. Random numbers come from fixed seeds, so the city looks the same at
 * each start.
 */
using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game;

/// <summary>The plots that can be bought: wild with a sign on a stake first, then worked soil, a wooden terrace or a place to fish.</summary>
static class Zones
{
    public static void Build(SceneObject city)
    {
        var farm = new SceneObject("_rootFarmZone", city);
        for (int number = 1; number <= CityPlan.FarmZones; number++)
        {
            // The type is counted up from its Begin value, so numbers start at 1 and not at 0. The
            // zone's name, its type and its saved number all follow from it.
            var zone = Zone<QVPfZoneFarm>(farm, QVType.FarmZone_Begin + number, firstID: 100, CityPlan.FarmZone(number), size: new(6, 6),
                installable: new(5.2f, 5.2f), farmSign, signAt: new(-2.2f, -2.55f), signTurn: 110);
            // Three pictures and four turns give twelve different plots before one repeats. Plot 1
            // takes picture 1 turned by 270 degrees, as 7 % 4 is 3, and plot 3 takes picture 0
            // turned by 90.
            zone.Find("_rootVisualLocked")!.Flat(wildPlots[number % wildPlots.Length], turn: number * 7 % 4 * 90);
            zone.Find("_rootVisualPurchased")!.Flat(soil);
            _ = new SceneObject("_parentFarmField", zone);
            // Children[0] is the area that Zone made with InstallArea. It exists only because a
            // size other than zero was passed as installable.
            if (number == 1)
                // One comes to the silo from the kitchen: the ground before its door is no use for beds.
                zone.Find("_rootInstallableAreaForZone")!.Children[0].Installed("FirstSilo", QVType.FarmSilo_Silo, -0.6f, 0.6f, turn: 90)
                    .Installed("FirstField", QVType.FarmField_Crop, -2, -2, turn: 90);
        }
        var fishing = new SceneObject("_rootFarmZoneFishing", city);
        for (int number = 1; number <= CityPlan.FishingZones; number++)
        {
            var zone = Zone<QVPfZoneFishing>(fishing, QVType.FishingZone_Begin + number, firstID: 200, CityPlan.FishingZone(number), size: new(3, 4),
                installable: Vector2.Zero, fishingSign, signAt: new(-1.2f, -1), signTurn: -90);
            var locked = zone.Find("_rootVisualLocked")!;
            locked.Still(ropes);
            // A length of 1.7 round x -0.3 reaches from -1.15 to 0.55, the outer sides of the
            // posts in MakeRopes. Move the posts and the railing has to follow. It belongs to the
            // locked visual, as the ropes do.
            foreach (float z in (ReadOnlySpan<float>)[-1.8f, 1.8f]) locked.Point("Rope", -0.3f, z).Railing(1.7f, 0.1f);
            zone.Find("_rootVisualPurchased")!.Still(fishingPlace);
            FishingSpot(zone, (ulong)number);
        }
        var tables = new SceneObject("_rootTableZone", city);
        for (int number = 1; number <= CityPlan.TableZones; number++)
        {
            var zone = Zone<QVPfZoneTable>(tables, QVType.TableZone_Begin + number, firstID: 230, CityPlan.TableZone(number), size: new(5, 5),
                installable: new(4.2f, 4.2f), tableSign, signAt: new(2, -2.1f), signTurn: -90);
            zone.Find("_rootVisualLocked")!.Flat(lawn, turn: number * 3 % 4 * 90);
            var terrace = zone.Find("_rootVisualPurchased")!;
            terrace.Still(deck);
            terrace.Light(0, 2.5f, 0, 4.5f, 0.8f, 0);
        }
    }

    /// <summary>
    /// Makes the part that is the same for all kinds and returns the zone for the caller to dress.
    /// The order counts: both visuals must exist before the sign and the frame, which are hung on
    /// the locked one. The size is that of the plot, in x and z, and signTurn is in degrees.
    /// </summary>
    static SceneObject Zone<T>(SceneObject root, QVType type, int firstID, Vector3 place, Vector2 size, Vector2 installable,
        Mesh picture, Vector2 signAt, float signTurn) where T : QVPfZoneBase, new()
    {
        var zone = root.Point(type.ToString(), place.X, place.Z);
        // Saves know it by this number.
        zone.Add<T>(it => (it.EntityType, it.EntityID, it._setInteractableAtAwake) = (type, (ulong)(firstID + (int)type % 100), true));
        // Flat, so that one walks over it and aims at it.
        zone.Touchable(size.X, 0.04f, size.Y, isTrigger: true);
        _ = new SceneObject("_rootVisualLocked", zone);
        _ = new SceneObject("_rootVisualPurchased", zone);
        var sign = zone.Find("_rootVisualLocked")!.Point("_zoneSign", signAt.X, signAt.Y, signTurn);
        var board = sign.Point("_pivot", 0, 0);
        board.Still(picture);
        // Whoever wants the plot aims at its sign.
        board.Touchable(0.9f, 1.75f, 0.2f, isTrigger: true);
        // The board has a trigger of its own, so whoever hits it must be led on to the zone, which
        // holds the entity.
        board.Add<UtilComponentFinder>()._delegator = zone;
        board.Point("_pointIndicator", 0, 0, y: 1.9f);
        // Only its stake stops somebody: beside it one gets past the next fence.
        sign.Railing(0.2f, 0.12f);
        sign.SetActive(false);
        // The mesh is shared by plots of equal size, but the renderer belongs to this plot, so the
        // switch below can outline one plot alone.
        var frame = zone.Find("_rootVisualLocked")!.Flat(Frame(size));
        // It comes and goes.
        frame.Get<MeshRenderer>()!.IsStill = false;
        zone.Add<QVOutlineComponentSwitch>()._outline = frame.Get<MeshRenderer>();
        // Who is led there stands before the board.
        var (sin, cos) = MathF.SinCos(Maths.ToRadians(signTurn));
        zone.Point("_taskGuidePathDestinationPoint", signAt.X - sin * 0.5f, signAt.Y - cos * 0.5f);
        // Made even when nothing can be installed: a fishing place passes zero and keeps an empty
        // object under this name.
        var areas = new SceneObject("_rootInstallableAreaForZone", zone);
        if (installable == Vector2.Zero) return zone;
        var half = installable / 2;
        areas.InstallArea(IsTypeZoneTable(type) ? InstallGround.Terrace : InstallGround.Farm, -half.X, half.X, -half.Y, half.Y);
        return zone;
    }

    /// <summary>
    /// One mesh for each plot size, made on first demand, so all farm plots use the same frame.
    /// </summary>
    static readonly Dictionary<Vector2, Mesh> frames = [];

    /// <summary>Round the land that is aimed at, and asked for: between two plots nobody would see which one it is.</summary>
    static Mesh Frame(Vector2 size)
    {
        if (frames.TryGetValue(size, out var known)) return known;
        const float Line = 0.14f, AboveGrass = 0.05f;
        var m = new MeshBuilder("Plot frame").Paint(Palette.Sun, glow: 0.8f);
        // Bars are moved in by half their width so that the outer edge is the edge of the plot:
        // for 6 m the middle lies at 2.93 and the edge at 3.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            m.Flat(0, AboveGrass, side * (size.Y - Line) / 2, size.X, Line).Flat(side * (size.X - Line) / 2, AboveGrass, 0, Line, size.Y);
        return frames[size] = m.Build(0);
    }

    /// <summary>One stands at the edge of the quay and looks over the water.</summary>
    static void FishingSpot(SceneObject zone, ulong number)
    {
        // The casting points are meant as fixed x values, the same for every plot, but are given
        // relative to the spot. So the zone's x is taken off and the spot's own -0.75 made good.
        // For a zone at -20 the first is -27 + 20 + 0.75 = -6.25, and from the spot at -20.75 that
        // leads to -27. This holds only while zones are not turned.
        float x = zone.LocalPosition.X;
        var spot = zone.Point("_fishingPoint", -0.75f, 0);
        spot.Touchable(1.3f, 0.04f, 2, isTrigger: true);
        // Who looks at the rod, or over the rim at the water, means the same.
        var rim = spot.Point("Rim", -0.7f, 0);
        rim.Touchable(0.1f, 2.1f, 4, isTrigger: true);
        rim.Add<UtilComponentFinder>()._delegator = spot;
        spot.Point("_fishingTool_Rod_Bobber_CastingPoint", -27 - x + 0.75f, 0, y: -0.42f);
        // Before the angler's eyes.
        spot.Point("_fishingTool_Rod_Bobber_ReelPoint", -23.2f - x + 0.75f, 0, y: 1.8f);
        spot.Point("_fishingTool_Net_CastingPoint", -27.6f - x + 0.75f, 0, y: -0.42f);
        spot.Point("_indicator", 0, 0, y: 1.4f);
        spot.Point("_viewCameraForPlayer", 0.35f, 0, -90, 1.75f);
        spot.Point("_staffPoints_Working", 0, 0, -90);
        spot.Point("_staffPoints_Ready", 1.3f, 0, -90);
        spot.Workable();
        // The plot's number is added to a fixed base, here and for the basket, so a spot keeps its
        // number however many others there are.
        spot.Thing<QVPfFishingPointBase>(QVType.FishingPoint, FixedID.FishingPoint + number, isAlwaysInUse: true);
        // Hangs on the purchased visual, while the spot itself hangs on the zone.
        var basket = zone.Find("_rootVisualPurchased")!.Point("_basketFish", 0.4f, 1.35f);
        basket.Touchable(0.6f, 0.4f, 0.5f);
        basket.Still(Goods.Basket);
        basket.Point("_pointIndicator", 0, 0, y: 0.6f);
        basket.Point("_entityContainer", 0, 0, y: 0.05f).Grid(4, 3, 0.09f, 0.09f);
        basket.Thing<QVPfFarmProduceBasketBase>(QVType.FarmProduceBasket_Fish, FixedID.FishBasket + number, isAlwaysInUse: true);
    }

    /// <summary>A board on a stake with the same picture on both sides, before the eyes of whoever comes.</summary>
    static Mesh Sign(string name, uint paint, Action<MeshBuilder> picture)
    {
        // Lifts stake, board and picture together. Pictures are drawn as if it were 0, on a field
        // from y 0.67 to 1.17, and the Pose below adds it.
        const float Raised = 0.5f;
        var m = new MeshBuilder(name)
            .Paint(Palette.Oak).Box(0, 0, 0, 0.09f, 0.62f + Raised, 0.07f, 0)
            .Paint(Palette.White).Box(0, 0.62f + Raised, 0, 0.82f, 0.6f, 0.06f, 0.03f);
        // Both sides are drawn by the same code, the second turned by 180 degrees. White is set
        // again before each picture because pictures count on it, and one such as Fish leaves
        // another colour behind.
        for (int side = 0; side < 2; side++)
        {
            m.Pose(0, Raised, yaw: side * 180).Paint(paint).Box(0, 0.67f, -0.03f, 0.72f, 0.5f, 0.03f, 0).Paint(Palette.White);
            picture(m);
        }
        return m.Pose().Build();
    }

    const uint FarmPaint = 0x7cc653, FishingPaint = 0x3fa9d8;

    /// <summary>
    /// A picture lies at z -0.05, just in front of the painted field that ends at -0.045. It sets
    /// no colour of its own and comes out white.
    /// </summary>
    static void Sprout(MeshBuilder m) => m
        .Bar(new(0, 0.74f, -0.05f), new(0, 0.94f, -0.05f), 0.025f, 5)
        .Ball(-0.1f, 0.99f, -0.05f, 0.1f, 0.055f, 0.025f, 7, 4)
        .Ball(0.1f, 1.02f, -0.05f, 0.1f, 0.055f, 0.025f, 7, 4)
        .Box(0, 0.71f, -0.05f, 0.3f, 0.05f, 0.03f, 0);

    /// <summary>
    /// The tail is a triangle with its last corner given twice, seen from both sides. The head with
    /// the eye points to -x. The eye comes last, since it changes the colour.
    /// </summary>
    static void Fish(MeshBuilder m) => m
        .Ball(-0.04f, 0.92f, -0.05f, 0.17f, 0.09f, 0.025f, 10, 5)
        .TwoFaces(new(0.26f, 1.02f, -0.06f), new(0.08f, 0.92f, -0.06f), new(0.26f, 0.82f, -0.06f), new(0.26f, 0.82f, -0.06f))
        .Paint(Palette.Ink).Ball(-0.13f, 0.94f, -0.075f, 0.018f, 0.018f, 0.01f, 5, 4);

    static readonly Mesh farmSign = Sign("FarmSign", FarmPaint, Sprout), fishingSign = Sign("FishingSign", FishingPaint, Fish);

    /// <summary>Stands before the store and tells by the same pictures on which side of it one fishes, and where the farm lies.</summary>
    public static readonly Mesh Signpost = MakeSignpost();

    static Mesh MakeSignpost()
    {
        var m = new MeshBuilder("Signpost").Paint(Palette.Oak).Box(0, 0, 0, 0.1f, 2.2f, 0.07f, 0.02f);
        // The last argument is the side the board points to: -1 for -x, 1 for +x. The upper board
        // starts at 1.47 and the lower ends at 1.42, so 5 cm lie between them.
        Board(0.85f, FishingPaint, Fish, -1);
        Board(0.2f, FarmPaint, Sprout, 1);
        return m.Pose().Build();

        // The picture leaves room for an arrow.
        void Board(float height, uint paint, Action<MeshBuilder> picture, int way)
        {
            // These boards are 0.1 deep where those of Sign are 0.06, so each face lies 2 cm
            // further out. Out moves field, arrow and picture by just that much.
            const float Aside = 0.2f, Out = 0.02f;
            m.Pose(way * Aside, height).Paint(Palette.White).Box(0, 0.62f, 0, 1.2f, 0.6f, 0.1f, 0.03f);
            foreach (int side in (ReadOnlySpan<int>)[1, -1])
            {
                // The back is turned by 180 degrees, which swaps left and right. Multiplying by
                // side turns the arrow over once more, so that both faces point the same way. For
                // the farm, way is 1: on the back the arrow is drawn towards -x and ends up
                // pointing to +x.
                float ahead = way * side, turn = side > 0 ? 0 : 180;
                Vector3 low = new(ahead * 0.28f, 0.77f, -0.06f);
                m.Pose(way * Aside, height, -side * Out, yaw: turn).Paint(paint).Box(0, 0.67f, -0.03f, 1.1f, 0.5f, 0.03f, 0)
                    .Paint(Palette.White).TwoFaces(new(ahead * 0.48f, 0.92f, -0.06f), low with { Y = 1.07f }, low, low);
                picture(m.Pose(0, height, -side * Out, yaw: turn));
            }
        }
    }

    /// <summary>A round table from the side, with a cloth and two chairs that are pulled up to it.</summary>
    static readonly Mesh tableSign = Sign("TableSign", Palette.Apricot, static m =>
    {
        m.Box(0, 0.74f, -0.05f, 0.035f, 0.2f, 0.03f, 0).Box(0, 0.73f, -0.05f, 0.15f, 0.025f, 0.03f, 0)
            .Wedge(0, 0.9f, -0.05f, 0.34f, 0.06f, 0.03f, 0.28f, 0.03f);
        // Two chairs, mirrored by the sign of side: the tall back, the seat and the front leg,
        // from the outside in.
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            m.Box(side * 0.3f, 0.73f, -0.05f, 0.03f, 0.34f, 0.03f, 0)
                .Box(side * 0.235f, 0.84f, -0.05f, 0.14f, 0.03f, 0.03f, 0)
                .Box(side * 0.18f, 0.73f, -0.05f, 0.025f, 0.12f, 0.03f, 0);
    });

    static readonly Mesh[] greenSpots = [GreenSpot(Palette.Clover), GreenSpot(Palette.Meadow)];

    /// <summary>A lighter or darker place in the grass, which fades into it towards its rim.</summary>
    static Mesh GreenSpot(uint paint)
    {
        const int Sides = 14;
        var spot = new MeshBuilder("GreenSpot").Paint(paint).Lathe(0, 0, 0, Sides, (1, 0), (0.4f, 0), (0, 0)).Build(0);
        // Lathe begins with the outermost ring, and its seam has a point twice, so 14 sides make
        // 15 points and the loop includes Sides. Only these get the colour of the grass, and the
        // blend from them to the ring at 0.4 makes the fade. Another order of the profile would
        // colour the wrong points.
        for (int i = 0; i <= Sides; i++) spot.Colours[i] = Colour.Of(Palette.Grass).Packed;
        return spot;
    }

    static readonly Mesh[] wildPlots = [WildPlot(1), WildPlot(2), WildPlot(3)];

    static Mesh WildPlot(int kind)
    {
        var m = new MeshBuilder($"WildPlot{kind}");
        // The kind is the seed. Each number drawn shifts all that come after it, so one more call
        // in the middle rearranges the rest of the plot.
        var random = new Random(kind);
        // Each spot lies 3 mm above the one before, because spots overlap and would flicker at one
        // height.
        for (int i = 0; i < 7; i++)
            m.Pose(random.NextSingle() * 4.4f - 2.2f, CityGround.Meadows + 0.006f + i * 0.003f, random.NextSingle() * 4.4f - 2.2f,
                scale: 0.5f + random.NextSingle() * 0.7f).Add(greenSpots[i % 2]);
        // Flowers grow in drifts, one colour each, with high grass between them.
        for (int drift = 0; drift < 4; drift++)
        {
            float atX = random.NextSingle() * 4.2f - 2.1f, atZ = random.NextSingle() * 4.2f - 2.1f;
            for (int i = 0; i < 11; i++)
            {
                // Each plant is turned by the same angle from the last and set further out with
                // the root of its number, which spreads them evenly without rows. The distance
                // grows from about 0.11 for the first to 0.64 for the eleventh.
                var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
                float far = 0.2f * MathF.Sqrt(i + 0.3f);
                m.Pose(atX + cos * far, CityGround.Meadows, atZ + sin * far * 0.8f, yaw: i * 50, scale: 1 + random.NextSingle() * 0.7f)
                    .Add(i % 3 == 2 || drift == 3 ? Greenery.Grass : Greenery.FlowerOf(drift + kind));
            }
        }
        return m
            .Pose()
            .Paint(Palette.Stone).Ball(1.9f, 0.04f, 1.2f - kind * 0.7f, 0.2f, 0.12f, 0.16f, 7, 4, 0.2f)
            .Paint(Palette.Pebble).Ball(1.6f, 0.02f, 1.4f - kind * 0.7f, 0.1f, 0.07f, 0.1f, 6, 4, 0.2f)
            .Build(0);
    }

    static readonly Mesh soil = MakeSoil();

    static Mesh MakeSoil()
    {
        var m = new MeshBuilder("Soil").Paint(0x8a5a3c).Flat(0, 0.006f, 0, 5.5f, 5.5f);
        // Thirteen rows of six clods over a darker ground. Rows are 0.42 apart and clods 0.34
        // deep, so a furrow of 8 cm stays open. The remainders mix three browns: i 1, k 1 gives 8
        // % 4 = 0 and the first, i 1, k 2 gives 11 % 4 = 3 but 3 % 3 = 0 and the second.
        for (int i = 0; i < 13; i++)
            for (int k = 0; k < 6; k++)
                m.Paint((i * 5 + k * 3) % 4 == 0 ? 0x7d5036u : (i + k) % 3 == 0 ? 0x9a6747u : 0x916040u)
                    .Flat(-2.29f + k * 0.915f + i % 2 * 0.03f, 0.012f, -2.52f + i * 0.42f, 0.86f, 0.34f);
        var random = new Random(2);
        for (int i = 0; i < 20; i++)
        {
            // Side is -2.78 for even and 2.78 for odd numbers, just outside the soil that ends at
            // 2.75. The next line uses it as z for two tufts and then as x for two, so each of the
            // four edges gets five.
            float along = random.NextSingle() * 5.4f - 2.7f, side = i % 2 * 5.56f - 2.78f;
            m.Pose(i % 4 < 2 ? along : side, 0, i % 4 < 2 ? side : along, yaw: i * 70).Add(Greenery.Grass);
        }
        return m.Pose().Build(0);
    }

    static readonly Mesh lawn = MakeLawn();

    static Mesh MakeLawn()
    {
        // The grass is smaller than the kerb below it, which leaves a border of 12 cm on each
        // side. What follows lies higher still, step by step.
        var m = new MeshBuilder("Lawn")
            .Paint(Palette.Kerb).Flat(0, 0.008f, 0, 4.7f, 4.7f)
            .Paint(Palette.Grass).Flat(0, 0.014f, 0, 4.46f, 4.46f);
        var random = new Random(6);
        for (int i = 0; i < 6; i++)
            m.Pose(random.NextSingle() * 3 - 1.5f, 0.018f + i * 0.003f, random.NextSingle() * 3 - 1.5f, scale: 0.5f + random.NextSingle() * 0.4f)
                .Add(greenSpots[i % 2]);
        for (int i = 0; i < 22; i++)
            m.Pose(random.NextSingle() * 4.2f - 2.1f, 0.01f, random.NextSingle() * 4.2f - 2.1f, yaw: i * 50)
                .Add(i % 2 == 0 ? Greenery.FlowerOf(i / 2) : Greenery.Grass);
        return m.Pose().Build(0);
    }

    static readonly Mesh deck = MakeDeck();

    /// <summary>Boards, four posts and a string of lights between them.</summary>
    static Mesh MakeDeck()
    {
        var m = new MeshBuilder("Deck").Paint(Palette.Walnut).Flat(0, 0.006f, 0, 4.84f, 4.84f);
        // Boards of 0.275 at steps of 0.3 leave gaps of 2.5 cm, through which the dark ground
        // shows.
        for (int i = 0; i < 16; i++)
            m.Paint((i % 4) switch { 0 => 0xb98a5cu, 2 => 0xc49567u, _ => 0xbe8f61u })
                .Flat(0, 0.014f, -2.25f + i * 0.3f, 4.8f, 0.275f);
        // Goes round the square, so that each corner and the next make one side, and (i + 1) % 4
        // leads from the last back to the first.
        Span<Vector3> corners = [new(-2.5f, 2.65f, -2.5f), new(2.5f, 2.65f, -2.5f), new(2.5f, 2.65f, 2.5f), new(-2.5f, 2.65f, 2.5f)];
        for (int i = 0; i < 4; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % 4]);
            m.Paint(Palette.White).Cylinder(a.X, 0, a.Z, 0.05f, 2.7f, 8).Ball(a.X, 2.75f, a.Z, 0.08f, 0.08f, 0.08f, 8, 5);
            m.Paint(Palette.Brick).Cylinder(a.X, 0, a.Z, 0.13f, 0.26f, 10, 0.17f)
                .Paint(Palette.Leaf, sway: 0.1f).Ball(a.X, 0.34f, a.Z, 0.2f, 0.15f, 0.2f, 8, 5, 0.2f)
                .Paint(Palette.Candy).Ball(a.X + 0.1f, 0.46f, a.Z, 0.05f, 0.05f, 0.05f, 5, 4)
                .Ball(a.X - 0.08f, 0.45f, a.Z + 0.08f, 0.05f, 0.05f, 0.05f, 5, 4);
            const int Parts = 8;
            var before = a;
            for (int k = 1; k <= Parts; k++)
            {
                float t = (float)k / Parts;
                // A straight line between the posts, less a sag that is 0 at both ends and
                // greatest in the middle: at t 0.5 it is 1.6 * 0.25 = 0.4, so the string hangs at
                // 2.25 there.
                var at = Vector3.Lerp(a, b, t) - new Vector3(0, 1.6f * t * (1 - t), 0);
                m.Paint(Palette.Ink).Tube(3, (before, 0.012f), (at, 0.012f));
                // No bulb at k 8, where the post stands. For the other seven the remainder runs 1,
                // 2, 0, 1, 0, 2, 1.
                if (k < Parts)
                    // The same from both ends: neighbours share their strings.
                    m.Paint((Math.Min(k, Parts - k) % 3) switch { 0 => 0xffb0a0u, 1 => Palette.LampLight, _ => 0xffe08au }, glow: 1)
                        .Ball(at.X, at.Y - 0.06f, at.Z, 0.05f, 0.065f, 0.05f, 6, 4);
                before = at;
            }
        }
        return m.Build(0);
    }

    /// <summary>A rope on little posts keeps the place for later.</summary>
    static readonly Mesh ropes = MakeRopes();

    static Mesh MakeRopes()
    {
        var m = new MeshBuilder("Ropes");
        foreach (float z in (ReadOnlySpan<float>)[-1.8f, 1.8f])
            foreach (float x in (ReadOnlySpan<float>)[-1.1f, 0.5f])
                m.Paint(Palette.White).Cylinder(x, 0, z, 0.05f, 0.5f, 8)
                    .Paint(Palette.Coral).Cylinder(x, 0.36f, z, 0.055f, 0.09f, 8).Ball(x, 0.52f, z, 0.06f, 0.05f, 0.06f, 8, 5);
        // The ropes end at x -1.1 and 0.5, the middles of the posts above, and at height 0.44,
        // within the coloured bands from 0.36 to 0.45.
        foreach (float z in (ReadOnlySpan<float>)[-1.8f, 1.8f])
            m.Paint(Palette.Linen)
                .Tube(5, (new(-1.1f, 0.44f, z), 0.02f), (new(-0.65f, 0.33f, z), 0.02f), (new(0.05f, 0.33f, z), 0.02f), (new(0.5f, 0.44f, z), 0.02f));
        // Forgotten crates and a coil of rope.
        return m
            .Paint(Palette.Oak)
            .Pose(0, 0, 1.1f, yaw: 20).Box(0, 0, 0, 0.6f, 0.4f, 0.45f, 0)
            .Paint(Palette.Birch).Box(0, 0.4f, 0, 0.64f, 0.05f, 0.5f, 0)
            .Pose()
            .Paint(Palette.Linen).Ring(-0.7f, 0.05f, 0.6f, 0.2f, 0.045f, 14, 5)
            .Ring(-0.7f, 0.13f, 0.6f, 0.18f, 0.045f, 14, 5)
            .Build();
    }

    static readonly Mesh fishingPlace = MakeFishingPlace();

    static Mesh MakeFishingPlace()
    {
        // Three mats on each other, each smaller and 3 mm higher, so that the lower ones show as
        // borders. Their middle at x -0.75 is that of the fishing point in FishingSpot.
        var m = new MeshBuilder("FishingPlace")
            .Paint(0xc9695f).Flat(-0.75f, 0.008f, 0, 1.3f, 1.9f)
            .Paint(Palette.Cream).Flat(-0.75f, 0.011f, 0, 1.12f, 1.72f)
            .Paint(0x4a9fbf).Flat(-0.75f, 0.014f, 0, 0.96f, 1.56f);
        // A stool, a bucket and rods that lean in their stand.
        m.Paint(Palette.Oak).Cylinder(0.5f, 0.38f, -1.3f, 0.2f, 0.05f, 12);
        // Three legs about 120 degrees apart, with feet 0.2 and tops 0.1 from the middle. They end
        // at 0.39, inside the seat that begins at 0.38.
        for (int i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.1f);
            m.Bar(new(0.5f + cos * 0.2f, 0, -1.3f + sin * 0.2f), new(0.5f + cos * 0.1f, 0.39f, -1.3f + sin * 0.1f), 0.025f, 5);
        }
        // The profile climbs outside to the rim at 0.34, turns inwards and goes down to 0.2, so
        // one sees into the bucket and onto a floor.
        m.Paint(Palette.Azure, gloss: 0.3f)
            .Lathe(-0.1f, 0, -1.45f, 12, (0, 0), (0.14f, 0), (0.19f, 0.32f), (0.2f, 0.34f), (0.17f, 0.34f), (0.15f, 0.2f), (0, 0.2f));
        m.Paint(Palette.White).Cylinder(-1.15f, 0, 1.55f, 0.05f, 0.75f, 8).Cylinder(-1.15f, 0, -1.75f, 0.05f, 0.75f, 8);
        // The rod thins from 0.018 to 0.008 towards its tip. The grip starts at the same point,
        // runs almost the same way and is thicker, so it hides the rod's lower end.
        return m
            .Paint(Palette.Copper).Bar(new(-0.95f, 0.05f, 1.5f), new(-1.7f, 2.1f, 1.62f), 0.018f, 5, 0.008f)
            .Paint(Palette.Coral).Bar(new(-0.95f, 0.05f, 1.5f), new(-1.05f, 0.35f, 1.515f), 0.03f, 6)
            .Build();
    }
}
