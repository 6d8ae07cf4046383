/*
 * Builds the meshes for what stands in the streets, from lamps and benches to cars. Each goes
 * through a MeshBuilder: Paint sets the colour of the parts that follow, Pose their place and turn
 * until the next Pose, and Build closes the mesh. Things with one look are static fields, made
 * once and shared, while FruitCrate, Car and MakeBicycle make a new mesh at each call. Field
 * initialisers run from top to bottom, so a mesh that goes into another must be declared above it.
 * Parasol differs: it adds to the caller's builder and leaves Build to the caller.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What stands about in the streets. Each stands on the ground at its own origin and looks to -z.</summary>
static class StreetThings
{
    /// <summary>
    /// The pairs given to Lathe are radius and height, counted from the part's own y. The glass
    /// starts at 3.2, where the post ends, and the roof at 3.5, 2 cm below the top of the glass, so
    /// no gap opens. MakeFlowerLamp adds this mesh whole: declared below FlowerLamp, it would still
    /// be null there.
    /// </summary>
    public static readonly Mesh Lamp = new MeshBuilder("Lamp")
        .Paint(Palette.DeepTeal, gloss: 0.2f)
        .Lathe(0, 0, 0, 10, (0.2f, 0), (0.2f, 0.12f), (0.12f, 0.2f), (0.1f, 0.42f), (0.055f, 0.5f), (0.05f, 3.1f), (0.1f, 3.16f), (0.1f, 3.2f))
        .Ring(0, 1, 0, 0.06f, 0.025f, 8, 5)
        .Paint(Palette.LampLight, glow: 1).Lathe(0, 3.2f, 0, 8, (0.1f, 0), (0.17f, 0.32f), (0, 0.32f))
        .Paint(Palette.DeepTeal, gloss: 0.2f).Lathe(0, 3.5f, 0, 8, (0, 0), (0.24f, 0), (0.2f, 0.05f), (0.05f, 0.17f), (0.03f, 0.26f), (0, 0.28f))
        .Build(0.2f);

    /// <summary>A lamp that carries two baskets of flowers.</summary>
    public static readonly Mesh FlowerLamp = MakeFlowerLamp();

    public static readonly Mesh Bench = MakeBench();

    /// <summary>
    /// The profile stops at radius 0.2 instead of 0, which leaves the top open. The dark disc 4 cm
    /// below the rim is 1 cm wider than that hole, so one can't look past its edge into the hollow
    /// body.
    /// </summary>
    public static readonly Mesh Bin = new MeshBuilder("Bin")
        .Paint(Palette.DeepTeal).Lathe(0, 0, 0, 12, (0.2f, 0), (0.22f, 0.04f), (0.26f, 0.7f), (0.28f, 0.72f), (0.28f, 0.78f), (0.2f, 0.78f))
        .Paint(Palette.Ink).Disc(0, 0.74f, 0, 0.21f, 12)
        .Build();

    public static readonly Mesh Hydrant = new MeshBuilder("Hydrant")
        .Paint(Palette.Cherry, gloss: 0.3f)
        .Lathe(0, 0, 0, 10, (0.19f, 0), (0.19f, 0.06f), (0.12f, 0.08f), (0.12f, 0.46f), (0.16f, 0.48f), (0.14f, 0.58f), (0.05f, 0.66f), (0, 0.7f))
        .Bar(new(-0.2f, 0.36f, 0), new(0.2f, 0.36f, 0), 0.055f, 8).Bar(new(0, 0.36f, 0), new(0, 0.36f, -0.2f), 0.065f, 8)
        .Build();

    /// <summary>
    /// The slot is no hole but a dark box: the front of the body lies at z -0.21 and the slot
    /// reaches to -0.225, so it shows. The white plate reaches to -0.22 in the same way.
    /// </summary>
    public static readonly Mesh LetterBox = new MeshBuilder("LetterBox")
        .Paint(Palette.Cherry, gloss: 0.25f).Box(0, 0.06f, 0, 0.5f, 1, 0.42f, 0.07f, 2)
        .Paint(Palette.Ink).Box(0, 0, 0, 0.54f, 0.1f, 0.46f, 0.03f).Box(0, 0.8f, -0.2f, 0.32f, 0.05f, 0.05f, 0)
        .Paint(Palette.White).Box(0, 0.48f, -0.2f, 0.24f, 0.18f, 0.04f, 0.01f)
        .Build();

    public static readonly Mesh Bollard = new MeshBuilder("Bollard")
        .Paint(Palette.DeepTeal, gloss: 0.2f)
        .Lathe(0, 0, 0, 8, (0.1f, 0), (0.08f, 0.06f), (0.065f, 0.62f), (0.09f, 0.65f), (0.07f, 0.74f), (0, 0.78f))
        .Build();

    /// <summary>A long box of flowers, 1.4 m wide.</summary>
    public static readonly Mesh Planter = MakePlanter();

    /// <summary>A round pot with a clipped tree.</summary>
    public static readonly Mesh PotTree = new MeshBuilder("PotTree")
        .Paint(Palette.Brick)
        .Lathe(0, 0, 0, 14, (0, 0), (0.2f, 0), (0.3f, 0.36f), (0.34f, 0.37f), (0.34f, 0.44f), (0.28f, 0.44f), (0.28f, 0.4f), (0, 0.4f))
        .Paint(Palette.Bark).Cylinder(0, 0.4f, 0, 0.035f, 0.5f, 6)
        .Paint(0x54a84c, sway: 0.1f).Ball(0, 1.12f, 0, 0.36f, 0.36f, 0.36f, 12, 8, 0.06f)
        .Build(0.3f, 0.5f);

    public static readonly Mesh Bicycle = MakeBicycle(Palette.Azure), RedBicycle = MakeBicycle(Palette.Coral);

    /// <summary>A board that stands before a shop.</summary>
    public static readonly Mesh StandingBoard = new MeshBuilder("StandingBoard")
        .Paint(Palette.Oak)
        .Pose(0, 0, -0.14f, pitch: 12).Box(0, 0, 0, 0.6f, 0.95f, 0.04f, 0.015f)
        .Paint(Palette.Ink).Box(0, 0.12f, -0.02f, 0.48f, 0.72f, 0.03f, 0)
        .Paint(Palette.White).Box(0, 0.66f, -0.04f, 0.3f, 0.05f, 0.01f, 0)
        .Paint(Palette.Honey).Box(0, 0.52f, -0.04f, 0.22f, 0.035f, 0.01f, 0)
        .Paint(Palette.Blossom).Box(0, 0.42f, -0.04f, 0.26f, 0.035f, 0.01f, 0)
        .Paint(Palette.Mint).Box(0, 0.32f, -0.04f, 0.2f, 0.035f, 0.01f, 0)
        .Paint(Palette.Oak)
        .Pose(0, 0, 0.14f, pitch: -12).Box(0, 0, 0, 0.6f, 0.95f, 0.04f, 0.015f)
        .Pose()
        .Build();

    /// <summary>A crate of fruit in the given colour, 0.7 m wide, tilted to the buyer.</summary>
    public static Mesh FruitCrate(uint fruit, float size = 0.085f)
    {
        // Only the base is drawn upright. The tray and the fruit come after the Pose, so they
        // share one tilt and the fruit can be placed as if the tray lay level.
        var m = new MeshBuilder("FruitCrate")
            .Paint(Palette.Oak).Box(0, 0, 0.1f, 0.62f, 0.22f, 0.4f, 0)
            .Pose(0, 0.24f, 0, pitch: -18);
        m.Paint(Palette.Birch)
            .Box(0, 0, 0, 0.72f, 0.05f, 0.5f, 0)
            .Box(0, 0, -0.25f, 0.74f, 0.18f, 0.04f, 0)
            .Box(0, 0, 0.25f, 0.74f, 0.18f, 0.04f, 0)
            .Boxes(0.36f, 0, 0, 0.04f, 0.18f, 0.5f, 0);
        m.Paint(fruit, gloss: 0.35f);
        // Three rows of five: i % 5 is the column, i / 5 the row, and odd fruits lie 2.5 cm
        // higher. As a row has an odd count, high and low alternate along both directions. Fruit 7
        // lies in column 2 of row 1, at x 0, z 0 and height 0.185.
        for (int i = 0; i < 15; i++)
            m.Ball(-0.27f + i % 5 * 0.135f, 0.16f + i % 2 * 0.025f, -0.15f + i / 5 * 0.15f, size, size * 0.95f, size, 6, 4);
        return m.Pose().Build(0.25f, 0.3f);
    }

    /// <summary>A small friendly car of 3.4 m; its length runs along z.</summary>
    public static Mesh Car(uint paint)
    {
        var m = new MeshBuilder("Car")
            .Paint(paint, gloss: 0.45f).Box(0, 0.26f, 0, 1.62f, 0.56f, 3.4f, 0.22f, 2)
            .Box(0, 0.7f, 0.2f, 1.42f, 0.64f, 1.9f, 0.26f, 2);
        // Windows are boxes pushed through the cabin of 1.42 by 1.9. The first is 1.45 wide and
        // shows 1.5 cm at the sides, the second 1.93 long and shows as much at front and back. The
        // painted pillar is 1.47 wide, so it covers the side glass. Change the cabin and these
        // must follow.
        m.Paint(0x7fc4dau, gloss: 0.9f)
            .Box(0, 0.86f, 0.2f, 1.45f, 0.32f, 1.4f, 0.05f)
            .Box(0, 0.86f, 0.2f, 1.14f, 0.32f, 1.93f, 0.05f)
            .Paint(paint, gloss: 0.45f).Box(0, 0.84f, 0.2f, 1.47f, 0.36f, 0.09f, 0);
        m.Paint(Palette.White, gloss: 0.3f)
            .Box(0, 0.3f, -1.68f, 1.5f, 0.14f, 0.12f, 0.05f)
            .Box(0, 0.3f, 1.68f, 1.5f, 0.14f, 0.12f, 0.05f);
        foreach (float side in (ReadOnlySpan<float>)[-0.55f, 0.55f])
        {
            m.Paint(Palette.LampLight, glow: 0.5f, gloss: 0.5f).Ball(side, 0.58f, -1.66f, 0.15f, 0.15f, 0.07f, 10, 6)
                .Paint(Palette.Cherry, glow: 0.3f).Box(side, 0.5f, 1.68f, 0.26f, 0.13f, 0.06f, 0.02f);
            // The roll of 90 degrees lays the axis of the lathe along x. Tyres have a radius of
            // 0.32 and their centre at height 0.32, so they just touch the ground. The steel hub
            // is 0.25 thick against 0.22 for the tyre and stands out 1.5 cm on both sides.
            foreach (float end in (ReadOnlySpan<float>)[-1.05f, 1.1f])
                m.Pose(side * 1.36f, 0.32f, end, roll: 90)
                    .Paint(Palette.Ink).Lathe(0, -0.11f, 0, 14, (0, 0), (0.28f, 0), (0.32f, 0.05f), (0.32f, 0.17f), (0.28f, 0.22f), (0, 0.22f))
                    .Paint(Palette.Steel, gloss: 0.4f).Lathe(0, -0.125f, 0, 10, (0, 0), (0.16f, 0), (0.16f, 0.25f), (0, 0.25f))
                    .Pose();
        }
        return m.Build(0.3f, 0.5f);
    }

    /// <summary>A parasol over 2.6 m, in two colours.</summary>
    public static MeshBuilder Parasol(this MeshBuilder m, uint colour, uint other)
    {
        m.Paint(Palette.Birch).Cylinder(0, 0, 0, 0.035f, 2.5f, 6).Paint(Palette.Stone).Cylinder(0, 0, 0, 0.24f, 0.08f, 10, 0.2f);
        // Has to be even: part 7 gets the other colour and meets part 0 in the first one. With an
        // odd count two neighbours would look the same.
        const int Parts = 8;
        Vector3 top = new(0, 2.62f, 0), down = new(0, 0.16f, 0), thick = new(0, 0.03f, 0);
        for (int i = 0; i < Parts; i++)
        {
            // A is the near and b the far corner of one slice. The top is a triangle, given as a
            // face with its last corner twice. The second face is the underside, 3 cm lower and in
            // reverse order so that it is seen from below, and the last two are the hanging edge,
            // once for each side.
            Vector3 a = Rim(i), b = Rim(i + 1);
            m.Paint(i % 2 == 0 ? colour : other)
                .Face(top, b, a, a)
                .Face(top - thick, a - thick, b - thick, b - thick)
                .Face(b, b - down, a - down, a)
                .Face(a, a - down, b - down, b);
        }
        return m.Paint(colour).Ball(0, 2.66f, 0, 0.06f, 0.07f, 0.06f, 6, 4);

        static Vector3 Rim(int i)
        {
            // Rim(2) is a quarter turn and gives x 0, z 1.3. Rim(8) comes back to Rim(0), which
            // closes the ring.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Parts);
            return new(cos * 1.3f, 2.18f, sin * 1.3f);
        }
    }

    static Mesh MakeFlowerLamp()
    {
        var m = new MeshBuilder("FlowerLamp")
            .Add(Lamp)
            .Paint(Palette.DeepTeal).Bar(new(-0.42f, 2.5f, 0), new(0.42f, 2.5f, 0), 0.02f, 5);
        foreach (float x in (ReadOnlySpan<float>)[-0.4f, 0.4f])
        {
            m.Paint(Palette.Walnut).Lathe(x, 2.12f, 0, 8, (0, 0), (0.12f, 0.05f), (0.16f, 0.17f), (0, 0.17f))
                .Paint(Palette.Leaf, sway: 0.1f).Ball(x, 2.32f, 0, 0.2f, 0.13f, 0.2f, 8, 5, 0.2f);
            // Steps of 1.05 radians are close to 60 degrees, so six flowers go once round the
            // basket.
            for (int i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 1.05f);
                m.Paint(i % 2 == 0 ? Palette.Candy : Palette.White, sway: 0.1f)
                    .Ball(x + cos * 0.17f, 2.33f + i % 2 * 0.05f, sin * 0.17f, 0.055f, 0.05f, 0.055f, 5, 3);
            }
        }
        return m.Build(0);
    }

    static Mesh MakeBench()
    {
        var m = new MeshBuilder("Bench").Paint(Palette.Oak);
        for (int i = 0; i < 3; i++) m.Box(0, 0.42f, -0.16f + i * 0.15f, 1.7f, 0.05f, 0.13f, 0.015f);
        // The upper board of the back sits 3.5 cm further behind than the lower one, which makes
        // the back lean. It lies at +z because one sits facing -z.
        for (int i = 0; i < 2; i++) m.Box(0, 0.58f + i * 0.19f, 0.25f + i * 0.035f, 1.7f, 0.14f, 0.045f, 0.015f);
        m.Paint(Palette.DeepTeal);
        foreach (float x in (ReadOnlySpan<float>)[-0.68f, 0.68f])
            m.Box(x, 0, -0.16f, 0.06f, 0.42f, 0.06f, 0)
                .Box(x, 0, 0.22f, 0.06f, 0.9f, 0.06f, 0)
                .Box(x, 0.38f, 0.03f, 0.06f, 0.05f, 0.42f, 0)
                .Box(x, 0.62f, 0, 0.07f, 0.05f, 0.42f, 0.02f);
        return m.Build(0.3f, 0.5f);
    }

    static Mesh MakePlanter()
    {
        var m = new MeshBuilder("Planter")
            .Paint(Palette.White).Box(0, 0, 0, 1.4f, 0.42f, 0.42f, 0.04f)
            .Paint(Palette.Teal).Box(0, 0.08f, 0, 1.3f, 0.24f, 0.44f, 0.01f)
            .Paint(Palette.WetSoil).Box(0, 0.38f, 0, 1.28f, 0.05f, 0.32f, 0);
        for (int i = 0; i < 5; i++)
            m.Paint(i % 2 == 0 ? 0x58ab4cu : 0x69ba56u, sway: 0.15f)
                .Ball(-0.52f + i * 0.26f, 0.5f, 0, 0.2f, 0.16f + i % 2 * 0.03f, 0.19f, 7, 5, 0.2f);
        // The flowers alternate between z -0.09 and 0.09. Colours repeat after four, an even
        // number, so white and yellow come only in the front row and the other two only behind.
        // Heights repeat after three, so no colour has the same height twice.
        for (int i = 0; i < 12; i++)
            m.Paint((i % 4) switch { 0 => Palette.White, 1 => Palette.Candy, 2 => Palette.Sun, _ => Palette.Coral }, sway: 0.2f)
                .Ball(-0.6f + i * 0.108f, 0.62f + i % 3 * 0.035f, (i % 2 * 2 - 1) * 0.09f, 0.05f, 0.045f, 0.05f, 5, 4);
        return m.Build(0.3f, 0.4f);
    }

    public static Mesh MakeBicycle(uint paint)
    {
        var m = new MeshBuilder("Bicycle");
        // Wheels are drawn lying flat and set upright by the pitch of 90 degrees, so their spokes
        // run along local x and z. The closing Pose puts the frame back into plain coordinates.
        foreach (float x in (ReadOnlySpan<float>)[-0.5f, 0.5f])
            m.Pose(x, 0.33f, 0, pitch: 90)
                .Paint(Palette.Ink).Ring(0, 0, 0, 0.3f, 0.025f, 14, 4)
                .Paint(Palette.Steel).Cylinder(0, -0.03f, 0, 0.03f, 0.06f, 6)
                .Bar(new(-0.28f, 0, 0), new(0.28f, 0, 0), 0.006f, 3)
                .Bar(new(0, 0, -0.28f), new(0, 0, 0.28f), 0.006f, 3)
                .Pose();
        // The joints of the frame, each used by several bars so that their ends meet. Back and
        // fork are the centres of the two wheels above: move a wheel and its joint has to go
        // along.
        Vector3 back = new(-0.5f, 0.33f, 0);
        Vector3 pedal = new(-0.08f, 0.3f, 0);
        Vector3 seat = new(-0.2f, 0.78f, 0);
        Vector3 front = new(0.36f, 0.74f, 0);
        Vector3 fork = new(0.5f, 0.33f, 0);
        m.Paint(paint, gloss: 0.4f)
            .Bar(back, pedal, 0.02f, 5)
            .Bar(back, seat, 0.018f, 5)
            .Bar(pedal, seat, 0.024f, 5)
            .Bar(seat, front, 0.024f, 5)
            .Bar(pedal, front, 0.024f, 5)
            .Bar(front, fork, 0.022f, 5)
            .Bar(front, new(0.32f, 0.95f, 0), 0.02f, 5);
        m.Paint(Palette.Walnut)
            .Box(-0.21f, 0.82f, 0, 0.26f, 0.06f, 0.13f, 0.025f)
            .Bar(new(0.28f, 0.96f, -0.22f), new(0.28f, 0.96f, 0.22f), 0.02f, 5)
            .Paint(Palette.Birch).Box(0.55f, 0.66f, 0, 0.3f, 0.2f, 0.32f, 0.03f);
        return m.Build(0);
    }
}
