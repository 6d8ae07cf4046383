/*
 * Builds the meshes of planting beds and animal pens and lists each installation as pieces with a
 * name and a place. A pen method has Pen draw floor and rails, passes it a callback for what
 * stands inside, then adds the trough from Bin, a Sign and, for hens and cows, a basket. The
 * furniture templates find the pieces again by those names and take their colliders from the
 * public places and sizes, so both must change together. Pens are measured from the middle of
 * their plot, with the gate towards -z.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Beds of a metre and pens of four, with their bins, baskets and signs; fronts to -z.</summary>
static class Fields
{
    /// <summary>What animals walk on: 3.8 by 2.6 m at the back of the pen.</summary>
    public static readonly Vector3 PenCentre = new(0, 0, 0.65f), PenSize = new(3.8f, 0, 2.6f);
    // At the fence: who comes along it walks past the trough to the basket, right of the gate, and finds no board before that.
    public static readonly Vector3 Trough = new(-1.1f, 0, -0.95f);
    public static readonly Vector3 PenBasket = new(1.05f, 0, -1.5f);
    /// <summary>
    /// With a board 0.56 wide it reaches from x 1.34 to 1.9, the end of the front rail, and it
    /// stands 0.2 outside that rail at z -0.65.
    /// </summary>
    public static readonly Vector3 PenSign = new(1.62f, 0, -0.85f);
    public static readonly Vector3 HenHouse = new(-1.25f, 0, 1.4f);
    /// <summary>
    /// Both the drawn house and its obstacle take this footprint. Round HenHouse it covers x -1.67
    /// to -0.83 and z 1.08 to 1.72, which is inside the rails.
    /// </summary>
    public static readonly Vector2 HenHouseSize = new(0.84f, 0.64f);

    /// <summary>Up to its roof, which the player looks under.</summary>
    public const float CowShedHeight = 2.2f;
    /// <summary>
    /// Middle of the shed roof. Its 1.96 by 1.56 m cover x -2 to -0.04 and z 0.5 to 2.06, so the
    /// three ShedPosts stand under it.
    /// </summary>
    static readonly Vector3 shedCentre = new(-1.02f, 0, 1.28f);
    /// <summary>They stand in the fence, round the corner of the pen: an animal would put its head through any other.</summary>
    public static readonly (float X, float Z)[] ShedPosts = [(-1.9f, 0.65f), (-1.9f, 1.95f), (-0.633f, 1.95f)];

    const uint DryClod = 0xb5794f;

    /// <summary>
    /// Soil is a piece apart from the frame because the tint goes by piece name; FruitBed gives its
    /// soil the same name for that reason.
    /// </summary>
    public static Piece[] CropBed() =>
    [
        new(Frame("Crop bed", Palette.Oak, Palette.Birch)),
        // Furrows that darken when they are watered.
        new(new MeshBuilder("Soil")
            .Paint(Palette.Soil).Box(0, 0, 0, 0.9f, 0.07f, 0.9f, 0.02f).Box(0, 0.03f, -0.24f, 0.82f, 0.1f, 0.28f, 0.05f, 2)
            .Box(0, 0.03f, 0.24f, 0.82f, 0.1f, 0.28f, 0.05f, 2)
            .Paint(DryClod).Ball(-0.3f, 0.13f, -0.3f, 0.05f, 0.025f, 0.04f, 7, 4)
            .Ball(0.2f, 0.13f, -0.18f, 0.04f, 0.02f, 0.05f, 7, 4)
            .Ball(-0.1f, 0.13f, 0.2f, 0.05f, 0.02f, 0.04f, 7, 4)
            .Ball(0.32f, 0.13f, 0.3f, 0.04f, 0.025f, 0.04f, 7, 4)
            .Build(0), "_renderersForWaterTint_0"),
    ];

    public static Piece[] FruitBed() =>
    [
        new(Ring()),
        new(new MeshBuilder("Soil")
            .Paint(Palette.Soil).Lathe(0, 0, 0, 20, (0.44f, 0.05f), (0.2f, 0.12f), (0, 0.13f))
            .Paint(DryClod).Ball(-0.2f, 0.1f, -0.2f, 0.05f, 0.025f, 0.04f, 7, 4)
            .Ball(0.24f, 0.1f, -0.1f, 0.04f, 0.02f, 0.05f, 7, 4)
            .Build(0), "_renderersForWaterTint_0"),
    ];

    static Mesh Frame(string name, uint side, uint top)
    {
        var model = new MeshBuilder(name);
        // One side and one corner post are drawn per quarter turn, so four turns close the square
        // without drawing a corner twice.
        for (int i = 0; i < 4; i++)
            model.Pose(yaw: i * 90)
                .Paint(side).Box(0, 0, -0.465f, 0.98f, 0.14f, 0.06f, 0.02f)
                .Paint(top).Box(0.465f, 0, -0.465f, 0.09f, 0.19f, 0.09f, 0.02f);
        return model.Build(0.2f, 0.2f);
    }

    // Stones round the foot of a tree.
    static Mesh Ring()
    {
        var model = new MeshBuilder("Fruit bed").Paint(Palette.Grass).Lathe(0, 0, 0, 20, (0.5f, 0), (0.46f, 0.03f), (0, 0.03f));
        // Colours repeat every three stones. With 14 the last one has 13 % 3 = 1 and differs from
        // the first; 13 or 16 stones would put two of the same colour side by side.
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            model.Paint((i % 3) switch { 0 => Palette.Stone, 1 => Palette.Kerb, _ => Palette.Pebble })
                .Ball(sin * 0.43f, 0.05f, cos * 0.43f, 0.1f, 0.075f, 0.09f, 8, 5, 0.1f);
        }
        return model.Build(0.2f, 0.2f);
    }

    public static Piece[] ChickenCage() =>
    [
        new(Pen("Chicken pen", 0xd9b877, Palette.White, static pen => pen.Coop())),
        .. Bin(Palette.Sun, Palette.Wheat),
        new(Goods.Basket, "_farmProduceBasket", PenBasket),
        Sign(),
    ];

    public static Piece[] CowCage() =>
    [
        new(Pen("Cow pen", Palette.Meadow, Palette.Oak, static _ => { })),
        // By itself, since it must not hide the cow that is milked.
        new(new MeshBuilder("Cow shed").Shed(Palette.Cherry, CowShedHeight).Build(0.2f, 0.3f), "Shed"),
        .. Bin(Palette.Leaf, Palette.Lime),
        new(MilkCrate, "_farmProduceBasket", PenBasket),
        Sign(),
    ];

    /// <summary>
    /// There is no basket here, and the templates' PenParts stops where it finds none. The shed is
    /// part of the pen mesh, so unlike that of the cows it cannot be hidden by itself.
    /// </summary>
    public static Piece[] PigCage() =>
    [
        new(Pen("Pig pen", Palette.Bark, Palette.Birch, static pen => pen.Shed(Palette.Candy, 1.05f).Mud())),
        .. Bin(Palette.Candy, Palette.Apricot),
        Sign(),
    ];

    static Piece Sign() => new(new MeshBuilder("Sign")
        .Paint(Palette.Oak).Box(0, 0, 0, 0.07f, 0.8f, 0.07f, 0.02f)
        .Paint(Palette.Birch).Box(0, 0.62f, 0, 0.56f, 0.42f, 0.09f, 0.03f)
        .Paint(Palette.Cream).Box(0, 0.66f, 0, 0.48f, 0.34f, 0.12f, 0.02f)
        .Build(0.2f, 0.3f), "_farmFieldSourceSign", PenSign);

    // Floor and rails; the gate is the gap at the front.
    static Mesh Pen(string name, uint ground, uint rail, Action<MeshBuilder> inside)
    {
        // The top lies at -0.02 + 0.04 = 0.02, the height at which the templates place the
        // animals.
        var model = new MeshBuilder(name).Paint(ground).Box(PenCentre.X, -0.02f, PenCentre.Z, PenSize.X, 0.04f, PenSize.Z, 0);
        model.Paint(Palette.Paving).Box(0, -0.02f, -1.35f, 3.8f, 0.035f, 1.2f, 0);
        Rail(-1.9f, 1.95f, 1.9f, 1.95f);
        Rail(-1.9f, 1.95f, -1.9f, -0.65f);
        Rail(1.9f, 1.95f, 1.9f, -0.65f);
        Rail(-1.9f, -0.65f, -0.5f, -0.65f);
        Rail(1.9f, -0.65f, 0.5f, -0.65f);
        // The callback may leave a pose behind, as Coop does at (0.9, 0, 1.3), hence the plain
        // Pose() before building.
        inside(model);
        return model.Pose().Build(0.2f, 0.3f);

        // Draws a straight rail between two points, which must differ: with no length there would
        // be no interval and the division by posts would give NaN.
        void Rail(float fromX, float fromZ, float toX, float toZ)
        {
            var (from, to) = (new Vector2(fromX, fromZ), new Vector2(toX, toZ));
            // This counts intervals of at most 1.3 m, and the loop sets one post more. The back
            // rail has 3.8 / 1.3 = 2.92, so 3 intervals and posts at x -1.9, -0.633, 0.633 and
            // 1.9; ShedPosts repeats two of these, so it must follow any change here.
            int posts = (int)MathF.Ceiling((to - from).Length() / 1.3f);
            for (int i = 0; i <= posts; i++)
            {
                var at = Vector2.Lerp(from, to, (float)i / posts);
                model.Paint(rail).Box(at.X, 0, at.Y, 0.11f, 0.78f, 0.11f, 0.03f);
            }
            // Exact comparison works because callers pass the same literal twice. A slanting rail
            // would be drawn wrongly, as the box lies along x or z.
            bool alongX = fromZ == toZ;
            float length = (to - from).Length();
            foreach (float y in (ReadOnlySpan<float>)[0.26f, 0.54f])
                model.Box((fromX + toX) / 2, y, (fromZ + toZ) / 2, alongX ? length : 0.05f, 0.11f, alongX ? 0.05f : length, 0.02f);
        }
    }

    /// <summary>
    /// Each Pose replaces the one before, so the ramp and the nest are placed in pen coordinates.
    /// Whoever moves HenHouse must move the ramp's -1.25 and 0.84 too.
    /// </summary>
    static void Coop(this MeshBuilder pen) => pen.Pose(HenHouse.X, 0, HenHouse.Z)
        .Paint(Palette.Walnut).Boxes(0.32f, 0, -0.22f, 0.07f, 0.36f, 0.07f, 0.01f)
        .Boxes(0.32f, 0, 0.22f, 0.07f, 0.36f, 0.07f, 0.01f)
        .Paint(Palette.Cherry).Box(0, 0.3f, 0, HenHouseSize.X, 0.56f, HenHouseSize.Y, 0.04f)
        .Paint(Palette.White).Box(0, 0.34f, -0.32f, 0.32f, 0.4f, 0.03f, 0.015f)
        .Paint(Palette.Coffee).Box(0, 0.36f, -0.335f, 0.24f, 0.32f, 0.02f, 0)
        .Paint(Palette.Honey).Gable(0, 0.84f, 0, 1, 0.4f, 0.84f)
        .Pose(-1.25f, 0.15f, 0.84f, pitch: -38)
        .Paint(Palette.Birch).Box(0, 0.02f, 0, 0.24f, 0.03f, 0.5f, 0.01f)
        .Pose(0.9f, 0, 1.3f)
        .Paint(Palette.Wheat).Ring(0, 0, 0, 0.24f, 0.08f, 14, 6).Ball(0, 0.04f, 0, 0.2f, 0.05f, 0.2f, 10, 5, 0.3f);

    /// <summary>
    /// Draws in pen coordinates, so a piece made of it alone must stand at the origin, as in
    /// CowCage. The roof begins 0.04 below the tops of the posts and leaves no gap.
    /// </summary>
    static MeshBuilder Shed(this MeshBuilder pen, uint roof, float height)
    {
        pen.Pose();
        foreach (var (x, z) in ShedPosts) pen.Paint(Palette.Walnut).Box(x, 0, z, 0.12f, height, 0.12f, 0.02f);
        return pen
            .Paint(roof).Gable(shedCentre.X, height - 0.04f, shedCentre.Z, 1.96f, 0.46f, 1.56f)
            .Paint(Palette.Wheat).Ball(-1.1f, 0.07f, 1.4f, 0.5f, 0.13f, 0.34f, 12, 6, 0.2f);
    }

    /// <summary>
    /// The puddles overlap: their centres are 0.6 apart and their radii add up to 1.02. Their tops
    /// at 0.025 and 0.024 clear the floor at 0.02 and differ by a millimetre, so no two surfaces
    /// share a plane and flicker.
    /// </summary>
    static void Mud(this MeshBuilder pen) => pen.Pose()
        .Paint(Palette.WetSoil, gloss: 0.7f).Lathe(0.85f, 0.005f, 0.9f, 18, (0.66f, 0), (0.6f, 0.02f), (0, 0.02f))
        .Lathe(0.4f, 0.004f, 0.5f, 14, (0.36f, 0), (0.3f, 0.02f), (0, 0.02f));

    /// <summary>How high the feed lies in an empty trough, where its floor hides it, and in a full one.</summary>
    public static readonly Vector3 NoFeed = new(0, 0.11f, 0), FullFeed = new(0, 0.27f, 0);

    /// <summary>A trough and the feed in it, which rises and falls.</summary>
    static Piece[] Bin(uint paint, uint feed) =>
    [
        new(TroughOf(paint), "_rootMesh", Trough),
        new(new MeshBuilder("Feed").Paint(feed).Ball(0, 0, 0, 0.45f, 0.06f, 0.17f, 12, 6, 0.04f).Build(0), "_visualObject", Trough + FullFeed),
    ];

    /// <summary>
    /// The floor's top is at 0.18 and the walls end at 0.36. Feed is 0.06 high above its middle, so
    /// at NoFeed it ends at 0.17, under the floor, and at FullFeed at 0.33, under the rim. Keep
    /// these in step.
    /// </summary>
    static Mesh TroughOf(uint paint) => new MeshBuilder("Trough")
        .Paint(Palette.Walnut).Boxes(0.42f, 0, 0, 0.08f, 0.14f, 0.44f, 0.02f)
        .Paint(paint, gloss: 0.3f).Box(0, 0.08f, 0, 1.1f, 0.1f, 0.44f, 0.03f)
        .Box(0, 0.1f, -0.21f, 1.1f, 0.26f, 0.06f, 0.025f)
        .Box(0, 0.1f, 0.21f, 1.1f, 0.26f, 0.06f, 0.025f)
        .Boxes(0.53f, 0.1f, 0, 0.06f, 0.26f, 0.46f, 0.025f)
        .Build(0.2f, 0.3f);

    /// <summary>
    /// Its 0.92 by 0.62 footprint, floor at 0.05 and front at z -0.32 are repeated by the templates
    /// for collider, pails and milk level.
    /// </summary>
    static readonly Mesh MilkCrate = new MeshBuilder("Milk basket")
        .Paint(Palette.Azure).Box(0, 0, 0, 0.92f, 0.05f, 0.62f, 0.02f)
        .Box(0, 0.03f, -0.3f, 0.92f, 0.16f, 0.04f, 0.015f)
        .Box(0, 0.03f, 0.3f, 0.92f, 0.16f, 0.04f, 0.015f)
        .Boxes(0.45f, 0.03f, 0, 0.04f, 0.24f, 0.62f, 0.015f)
        .Paint(Palette.White).Box(0, 0.08f, -0.322f, 0.4f, 0.07f, 0.01f, 0)
        .Build(0.2f, 0.3f);
}
