/*
 * Models the kitchen machines as lists of pieces: first the fixed body, then the parts that stand
 * apart from it, each with its own mesh and place. Parts are kept separate when they carry a name,
 * need another material or come ready-made from Goods. All but the oven start from Cabinet, which
 * returns an open builder that the caller adds to and then builds. In a builder, Paint and Pose
 * hold for the shapes that follow until the next call changes them, so the order of a chain
 * matters. Meshes of separate parts are drawn round their own origin, so heights in the body and
 * places in the list must be changed together.
 */
using Engine;

namespace Game;

/// <summary>What cooks: a metre wide and deep, its front to -z, its worktop at 0.9 m.</summary>
static class Cookers
{
    /// <summary>
    /// The pan and saucepan stand at the x of their hotplates, -0.2 and 0.24, so move each pair
    /// together. Lathe profiles are pairs of radius and height: the pan's runs out to the rim and
    /// back to the axis, giving it an inner floor 0.012 up. The saucepan's stops at the lip, and
    /// the red disc at 0.13 closes it. The last point of the pan's handle has radius 0 to close its
    /// end.
    /// </summary>
    public static Piece[] Pan() =>
    [
        new(Cabinet("Stove", Palette.Coral).Hotplate(-0.2f).Hotplate(0.24f).Knobs(4).Build(0.2f, 0.5f)),
        new(new MeshBuilder("Pan")
            .Paint(Palette.Ink, gloss: 0.5f)
            .Lathe(0, 0, 0, 20, (0, 0), (0.17f, 0), (0.22f, 0.06f), (0.23f, 0.065f), (0.21f, 0.07f), (0.165f, 0.015f), (0, 0.012f))
            .Paint(Palette.Oak).Tube(8, (new(0.05f, 0.05f, -0.21f), 0.02f), (new(0.1f, 0.09f, -0.46f), 0.026f), (new(0.101f, 0.091f, -0.465f), 0))
            .SunnyEgg(0, 0.02f, 0, 0.2f)
            .Build(0), "_mover_0", new(-0.2f, 0.95f, 0)),
        new(new MeshBuilder("Saucepan")
            .Paint(Palette.Teal, gloss: 0.5f)
            .Lathe(0, 0, 0, 18, (0, 0), (0.13f, 0), (0.145f, 0.02f), (0.145f, 0.16f), (0.155f, 0.17f), (0.13f, 0.17f))
            .Paint(Palette.Tomato).Lathe(0, 0.13f, 0, 16, (0.14f, 0), (0, 0.005f))
            .Paint(Palette.Ink).Tube(7, (new(0.14f, 0.13f, 0), 0.016f), (new(0.33f, 0.16f, 0.06f), 0.02f))
            .Build(0), null, new(0.24f, 0.95f, 0.05f)),
    ];

    /// <summary>
    /// The only cooker without Cabinet, so its heights are its own: the body ends at 0.62 and the
    /// shelf before the mouth at 0.66. The bread lies at just that height and the fire 0.02 above
    /// it.
    /// </summary>
    public static Piece[] Oven()
    {
        // Nine bricks in three rows of three, with i % 3 as the column and i / 3 as the row. The
        // middle row is shifted by 0.05 to break the joints: brick 4 is in column 1, row 1, so x
        // is 0.05 and y is 0.295. They stand 0.015 out of the body's front at -0.44.
        var body = new MeshBuilder("Oven")
            .Paint(Palette.Walnut).Box(0, 0, 0.02f, 0.9f, 0.12f, 0.82f, 0.02f)
            .Paint(0xe2a184).Box(0, 0.1f, 0.02f, 0.98f, 0.52f, 0.92f, 0.05f);
        // Bricks, a round mouth with its glow, a dome and a chimney.
        for (int i = 0; i < 9; i++)
            body.Paint(i % 2 == 0 ? Palette.Brick : 0xd07a5eu)
                .Box(i % 3 * 0.32f - 0.32f + i / 3 % 2 * 0.05f, 0.14f + i / 3 * 0.155f, -0.435f, 0.27f, 0.12f, 0.04f, 0.015f);
        body.Paint(0xf0b89a).Lathe(0, 0.6f, 0.02f, 20, (0.5f, 0), (0.49f, 0.2f), (0.4f, 0.46f), (0.22f, 0.6f), (0, 0.64f))
            .Paint(Palette.Brick).Cylinder(0.16f, 1.1f, 0.16f, 0.1f, 0.42f, 10)
            .Paint(Palette.Walnut).Can(0.16f, 1.5f, 0.16f, 0.14f, 0.07f, 0.02f, 12);
        // The dark arch is smaller and set 0.04 further to the front, so the brick one remains
        // visible round it as a rim. Both share the centre at 0.83, from which Arch measures its
        // points.
        body.Paint(Palette.Brick).Board(0, 0.83f, -0.43f, 0.2f, 0.04f, Arch(0.34f, 0.2f))
            .Paint(Palette.Coffee).Board(0, 0.83f, -0.47f, 0.16f, 0.02f, Arch(0.26f, 0.13f))
            .Paint(Palette.Birch).Box(0, 0.6f, -0.5f, 0.78f, 0.06f, 0.2f, 0.02f);
        return
        [
            new(body.Build(0.2f, 0.5f)),
            new(new MeshBuilder("Fire")
                .Paint(Palette.Ember, glow: 0.35f).Lathe(-0.1f, 0, 0, 8, (0, 0), (0.07f, 0.03f), (0.05f, 0.1f), (0, 0.19f))
                .Lathe(0.1f, 0, 0, 8, (0, 0), (0.07f, 0.03f), (0.05f, 0.1f), (0, 0.17f))
                .Paint(Palette.Sun, glow: 0.35f)
                .Lathe(0, 0, -0.01f, 8, (0, 0), (0.07f, 0.04f), (0.05f, 0.13f), (0, 0.24f))
                .Build(0), "_scaler_0", new(0, 0.68f, -0.56f)),
            new(Goods.MeshOf(QVMenuType.QVType.Bread), null, new(0.28f, 0.66f, -0.53f), new(0, 20, 0)),
        ];
    }

    /// <summary>
    /// The outline runs once round from the lower left, centred on 0, so its full height is twice
    /// the height given. Arch(0.34, 0.2) has straight sides up to 0.02, then passes x 0.272 at 0.12
    /// and ends in a flat top 0.306 wide at 0.2. The 0.02 is fixed, so height * 0.6 must stay above
    /// it or the sides fold back.
    /// </summary>
    static (float, float)[] Arch(float half, float height) =>
    [
        (-half, -height), (half, -height), (half, 0.02f), (half * 0.8f, height * 0.6f),
        (half * 0.45f, height), (-half * 0.45f, height), (-half * 0.8f, height * 0.6f), (-half, 0.02f),
    ];

    /// <summary>
    /// The pot stands at 0.95 and is 0.33 high, so its rim is at 1.28; the lid rests 0.005 above
    /// and is 0.01 wider in radius. A change to the pot's height or place must be carried over to
    /// the lid. The orange disc at 0.28 fills the pot, whose profile ends at the lip and has no
    /// inside.
    /// </summary>
    public static Piece[] CookingPot() =>
    [
        new(Cabinet("Range", Palette.Azure).Hotplate(0, 0.3f).Knobs(2)
            .Paint(Palette.Birch).Box(0.4f, 0.93f, -0.2f, 0.14f, 0.03f, 0.4f, 0.01f)
            .Build(0.2f, 0.5f)),
        new(new MeshBuilder("Pot")
            .Paint(Palette.Cherry, gloss: 0.6f)
            .Lathe(0, 0, 0, 22, (0, 0), (0.27f, 0), (0.3f, 0.03f), (0.31f, 0.3f), (0.33f, 0.31f), (0.33f, 0.33f), (0.28f, 0.33f))
            .Paint(Palette.Steel, gloss: 0.6f)
            .Tube(7, (new(-0.3f, 0.25f, 0.09f), 0.02f), (new(-0.39f, 0.27f, 0.06f), 0.02f), (new(-0.39f, 0.27f, -0.06f), 0.02f),
                (new(-0.3f, 0.25f, -0.09f), 0.02f))
            .Tube(7, (new(0.3f, 0.25f, 0.09f), 0.02f), (new(0.39f, 0.27f, 0.06f), 0.02f), (new(0.39f, 0.27f, -0.06f), 0.02f),
                (new(0.3f, 0.25f, -0.09f), 0.02f))
            .Paint(0xf2a048).Lathe(0, 0.28f, 0, 20, (0.3f, 0), (0, 0.01f))
            .Build(0), null, new(0, 0.95f, 0)),
        new(new MeshBuilder("Lid")
            .Paint(Palette.Cherry, gloss: 0.6f).Lathe(0, 0, 0, 22, (0.34f, 0), (0.33f, 0.02f), (0.2f, 0.08f), (0, 0.1f))
            .Paint(Palette.Gold, gloss: 0.7f).Ball(0, 0.13f, 0, 0.05f, 0.04f, 0.05f, 10, 6)
            .Build(0), "_mover_0", new(0, 1.285f, 0)),
    ];

    /// <summary>
    /// The baskets hang at x -0.2 and 0.2 over the oil, whose surface at 0.99 is 0.01 above the
    /// iron tub so that it shows. They differ only in the colour of their food and in the number in
    /// their name.
    /// </summary>
    public static Piece[] Fryer() =>
    [
        new(Cabinet("Fryer", Palette.Sun).Knobs(2)
            .Paint(Palette.Iron, gloss: 0.6f).Box(0, 0.88f, 0.02f, 0.84f, 0.1f, 0.66f, 0.03f)
            .Paint(0xf3b024, gloss: 0.9f).Boxes(0.2f, 0.97f, 0, 0.36f, 0.02f, 0.56f, 0)
            .Paint(Palette.Steel, gloss: 0.5f).Box(0, 0.9f, 0.42f, 0.9f, 0.46f, 0.06f, 0.03f)
            .Build(0.2f, 0.5f)),
        new(FryBasket(Palette.Honey), "_workingVisuals_0", new(-0.2f, 1.03f, 0)),
        new(FryBasket(0xe09a3c), "_workingVisuals_1", new(0.2f, 1.03f, 0)),
    ];

    /// <summary>
    /// Drawn round the middle of its floor, so that one mesh recipe serves both sides of the fryer.
    /// </summary>
    static Mesh FryBasket(uint food)
    {
        var model = new MeshBuilder("Fry basket").Paint(Palette.Steel, gloss: 0.6f);
        // Four rails high, 0.05 apart. Front and back are drawn one by one, the two sides by a
        // single call to Boxes.
        for (int i = 0; i < 4; i++)
            model.Box(0, i * 0.05f, -0.2f, 0.3f, 0.014f, 0.014f, 0).Box(0, i * 0.05f, 0.2f, 0.3f, 0.014f, 0.014f, 0)
                .Boxes(0.15f, i * 0.05f, 0, 0.014f, 0.014f, 0.4f, 0);
        // The four corners: i % 2 picks left or right, i / 2 front or back. At 0.17 the posts end
        // just above the top rail, which reaches 0.164.
        for (int i = 0; i < 4; i++) model.Box(i % 2 * 0.3f - 0.15f, 0, i / 2 * 0.4f - 0.2f, 0.018f, 0.17f, 0.018f, 0);
        model.Paint(Palette.Ink).Tube(7, (new(0, 0.15f, -0.2f), 0.016f), (new(0, 0.24f, -0.46f), 0.024f));
        // Ten sticks, five across in two rows, with height and yaw taken from i, so they look
        // tossed yet come out the same in each build. Stick 7 lies at x 0, y 0.08, z 0.08, turned
        // by 329 degrees. They come last because Pose is not reset here and would shift whatever
        // followed.
        for (int i = 0; i < 10; i++)
            model.Pose(i % 5 * 0.055f - 0.11f, 0.05f + i % 3 * 0.03f, i / 5 * 0.17f - 0.09f, yaw: i * 47, pitch: 10)
                .Paint(food).Box(0, 0, 0, 0.05f, 0.05f, 0.2f, 0);
        return model.Build(0);
    }

    /// <summary>
    /// Blade, jar and lid share the axis at x -0.14 with the base, whose top is at 1.18. The fruit
    /// turns with the blade and reaches about 0.16 from the axis, which stays inside the jar's 0.18
    /// at that height. The jar sinks 0.01 into the base and the lid 0.01 over the jar's edge,
    /// leaving no gap. The jar is its own piece because the material counts for a whole piece.
    /// Pose() clears the button's tilt before the glasses are added.
    /// </summary>
    public static Piece[] Juicer() =>
    [
        new(Cabinet("Juice bar", Palette.Grass)
            .Paint(Palette.White, gloss: 0.4f).Lathe(-0.14f, 0.9f, 0, 20, (0.26f, 0), (0.26f, 0.06f), (0.2f, 0.24f), (0.17f, 0.28f), (0, 0.28f))
            .Paint(Palette.Orange, gloss: 0.4f).Pose(-0.14f, 1.02f, -0.235f, pitch: -75).Can(0, 0, 0, 0.05f, 0.05f, 0.01f, 12)
            .Pose().Add(Glass(0.32f, -0.2f, Palette.Orange)).Add(Glass(0.32f, 0.1f, Palette.Grape))
            .Build(0.2f, 0.5f)),
        new(new MeshBuilder("Blade")
            .Paint(Palette.Steel, gloss: 0.8f).Box(0, 0.02f, 0, 0.2f, 0.02f, 0.04f, 0).Box(0, 0.03f, 0, 0.04f, 0.02f, 0.2f, 0)
            .Paint(Palette.Orange).Ball(-0.08f, 0.12f, 0.03f, 0.075f, 0.075f, 0.075f, 10, 7)
            .Ball(0.07f, 0.13f, -0.05f, 0.075f, 0.075f, 0.075f, 10, 7)
            .Paint(Palette.Cherry).Ball(0.03f, 0.24f, 0.05f, 0.07f, 0.07f, 0.07f, 10, 7)
            .Paint(Palette.Lime).Ball(-0.05f, 0.27f, -0.05f, 0.07f, 0.07f, 0.07f, 10, 7)
            .Build(0), "_rotator_0", new(-0.14f, 1.18f, 0)),
        new(new MeshBuilder("Jar")
            .Paint(Palette.White, gloss: 1).Lathe(0, 0, 0, 18, (0.15f, 0), (0.18f, 0.08f), (0.21f, 0.44f))
            .Build(0), null, new(-0.14f, 1.17f, 0), Material: MaterialKind.Glass),
        new(new MeshBuilder("Jar lid")
            .Paint(Palette.Leaf, gloss: 0.4f).Can(0, 0, 0, 0.215f, 0.06f, 0.02f, 18).Ball(0, 0.08f, 0, 0.05f, 0.04f, 0.05f, 8, 5)
            .Build(0), null, new(-0.14f, 1.6f, 0)),
    ];

    /// <summary>
    /// Takes its place on the worktop into the mesh itself, so it is added without a pose. The rim
    /// starts at 1.05 with radius 0.062, just where the juice ends.
    /// </summary>
    static Mesh Glass(float x, float z, uint juice) => new MeshBuilder("Glass")
        .Paint(juice, gloss: 0.8f).Cylinder(x, 0.92f, z, 0.05f, 0.13f, 12, 0.062f)
        .Paint(Palette.White).Lathe(x, 1.05f, z, 12, (0.062f, 0), (0.066f, 0.03f))
        .Build(0);

    /// <summary>
    /// The cup stands at 1.06, the top of the steel tray, under the left spout at x -0.17. Hopper
    /// and beans share one axis, so the beans turn in place, and the hopper starts at 1.56 where
    /// the machine's top ends.
    /// </summary>
    public static Piece[] CoffeeMachine() =>
    [
        new(Cabinet("Coffee bar", Palette.Walnut)
            .Paint(Palette.Cherry, gloss: 0.6f).Box(0, 0.93f, 0.12f, 0.78f, 0.12f, 0.6f, 0.04f)
            .Box(0, 0.93f, 0.3f, 0.78f, 0.56f, 0.26f, 0.05f, 2)
            .Box(0, 1.3f, 0.1f, 0.82f, 0.26f, 0.62f, 0.06f, 2)
            .Paint(Palette.Steel, gloss: 0.8f).Box(0, 1.03f, -0.02f, 0.7f, 0.03f, 0.3f, 0.01f)
            .Box(0, 1.36f, -0.21f, 0.66f, 0.13f, 0.02f, 0.01f)
            .Paint(Palette.Ink, gloss: 0.4f).Can(-0.17f, 1.2f, -0.04f, 0.06f, 0.1f, 0.01f, 12)
            .Can(0.17f, 1.2f, -0.04f, 0.06f, 0.1f, 0.01f, 12)
            .Tube(6, (new(-0.17f, 1.23f, -0.08f), 0.02f), (new(-0.17f, 1.22f, -0.26f), 0.026f))
            .Tube(6, (new(0.17f, 1.23f, -0.08f), 0.02f), (new(0.17f, 1.22f, -0.26f), 0.026f))
            .Paint(Palette.Gold, gloss: 0.8f).Ball(0, 1.43f, -0.22f, 0.045f, 0.045f, 0.02f, 10, 6)
            .Paint(Palette.White, gloss: 0.4f).Cylinder(-0.2f, 1.56f, 0.12f, 0.05f, 0.08f, 10, 0.06f)
            .Cylinder(-0.05f, 1.56f, 0.12f, 0.05f, 0.08f, 10, 0.06f)
            .Cylinder(0.1f, 1.56f, 0.12f, 0.05f, 0.08f, 10, 0.06f)
            .Build(0.2f, 0.5f)),
        new(Goods.MeshOf(QVMenuType.QVType.Coffee_Coffee), null, new(-0.17f, 1.06f, -0.05f)),
        new(new MeshBuilder("Hopper beans")
            .Paint(Palette.Cocoa).Ball(0, 0.06f, 0, 0.12f, 0.06f, 0.12f, 10, 6, 0.2f)
            .Build(0), "_rotator_0", new(0.26f, 1.58f, 0.14f)),
        new(new MeshBuilder("Hopper")
            .Paint(Palette.White, gloss: 1)
            .Lathe(0, 0, 0, 16, (0.09f, 0), (0.15f, 0.2f))
            .Build(0), null, new(0.26f, 1.56f, 0.14f), Material: MaterialKind.Glass),
    ];

    /// <summary>The base of all kitchen things: doors below, steel on top, at 0.9 m.</summary>
    internal static MeshBuilder Cabinet(string name, uint paint) => new MeshBuilder(name)
        .Paint(Palette.Ink).Box(0, 0, 0.03f, 0.86f, 0.1f, 0.78f, 0.02f)
        .Paint(paint, gloss: 0.2f).Box(0, 0.08f, 0.02f, 0.96f, 0.8f, 0.88f, 0.05f, 2)
        .Paint(Palette.White, gloss: 0.2f).Box(0, 0.16f, -0.42f, 0.78f, 0.46f, 0.05f, 0.03f)
        .Paint(Palette.Gold, gloss: 0.7f).Box(0, 0.52f, -0.47f, 0.4f, 0.035f, 0.04f, 0.015f)
        .Paint(Palette.Steel, gloss: 0.6f).Box(0, 0.86f, 0, 1, 0.08f, 0.96f, 0.03f);

    /// <summary>
    /// Starts at 0.93, so it sinks 0.01 into the steel, whose top is at 0.94. The glowing ring
    /// follows the plate at 0.7 of its radius.
    /// </summary>
    static MeshBuilder Hotplate(this MeshBuilder model, float x, float radius = 0.2f) => model
        .Paint(Palette.Ink, gloss: 0.3f).Can(x, 0.93f, 0, radius, 0.025f, 0.008f, 20)
        .Paint(Palette.Ember, glow: 0.8f).Ring(x, 0.935f, 0, radius * 0.7f, 0.012f, 18, 4);

    /// <summary>
    /// Sets a centred row on the front at -0.42, between the door and the steel. Steps are 0.18:
    /// four knobs stand at -0.27, -0.09, 0.09 and 0.27, two at -0.09 and 0.09. Dividing by 2f
    /// matters, as whole-number division would push even counts off centre. The pitch of -90 points
    /// the knob's axis to the front, so the white mark at 0.045 lies on its face. A count of 0 adds
    /// nothing.
    /// </summary>
    static MeshBuilder Knobs(this MeshBuilder model, int count)
    {
        for (int i = 0; i < count; i++)
            model.Paint(Palette.Ink, gloss: 0.4f)
                .Pose((i - (count - 1) / 2f) * 0.18f, 0.74f, -0.42f, pitch: -90).Can(0, 0, 0, 0.045f, 0.05f, 0.012f, 12)
                .Paint(Palette.White).Box(0, 0.045f, 0.015f, 0.012f, 0.01f, 0.04f, 0);
        // Clears the tilt of the last knob; the shapes that Fryer and CookingPot add next count on
        // an upright pose.
        return model.Pose();
    }
}
