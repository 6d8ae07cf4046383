/*
 * Makes the small goods for shop windows, one method for each kind, with the colour that varies as
 * its argument. Nothing is kept between calls: each call builds a new mesh, so a caller that wants
 * many of one kind should hold on to the result. The goods stand on y 0, and those with a front
 * turn it to -z. Parts are sunk a little into each other, so a change of one height often asks for
 * a change of the next.
 */
using Engine;

namespace Game;

/// <summary>What the shops of the quarter show in their windows: small things of a hand or two, a little lit from within.</summary>
static class Wares
{
    const float Glow = 0.25f;

    static MeshBuilder New(string name) => new(name);

    /// <summary>
    /// The scoops overlap: the cone ends at 0.24 while the first ball reaches down to 0.2, and the
    /// second starts at 0.32, below the first one's top at 0.38.
    /// </summary>
    public static Mesh IceCream(uint taste) => New("IceCream")
        .Paint(Palette.Bread, glow: Glow).Lathe(0, 0, 0, 9, (0, 0), (0.085f, 0.24f), (0, 0.24f))
        .Paint(taste, glow: Glow).Ball(0, 0.29f, 0, 0.1f, 0.09f, 0.1f, 9, 6)
        .Paint(Palette.White, glow: Glow).Ball(0.01f, 0.39f, 0, 0.075f, 0.07f, 0.075f, 8, 5)
        .Paint(Palette.Cherry, glow: Glow).Ball(0.01f, 0.47f, 0, 0.03f, 0.03f, 0.03f, 6, 4)
        .Build(0);

    /// <summary>
    /// Heights build on each other: the sponge ends at 0.19, where the cream starts, and the cream
    /// ends at 0.29. It is 1 cm wider than the sponge and so hangs over it. The cherries reach down
    /// to 0.275 and sit in it.
    /// </summary>
    public static Mesh Cake(uint cream) => New("Cake")
        .Paint(Palette.Steel, glow: Glow).Lathe(0, 0, 0, 12, (0.09f, 0), (0.02f, 0.03f), (0.02f, 0.1f), (0.19f, 0.11f), (0, 0.13f))
        .Paint(Palette.Bread, glow: Glow).Cylinder(0, 0.12f, 0, 0.15f, 0.07f, 14)
        .Paint(cream, glow: Glow).Lathe(0, 0.19f, 0, 14, (0.16f, 0), (0.16f, 0.07f), (0.12f, 0.1f), (0, 0.1f))
        .Paint(Palette.Cherry, glow: Glow).Ball(0, 0.31f, 0, 0.035f, 0.035f, 0.035f, 7, 5)
        .Ball(0.09f, 0.3f, 0, 0.025f, 0.025f, 0.025f, 6, 4)
        .Ball(-0.09f, 0.3f, 0, 0.025f, 0.025f, 0.025f, 6, 4)
        .Build(0);

    public static Mesh Flowers(uint petals)
    {
        var m = New("Flowers").Paint(Palette.Brick, glow: Glow).Lathe(0, 0, 0, 10, (0, 0), (0.07f, 0), (0.1f, 0.14f), (0, 0.14f));
        for (int i = 0; i < 5; i++)
        {
            // Stems spread from x -0.12 to 0.12. The product i * 3 is taken modulo 4, which gives
            // 0, 3, 2, 1, 0 and so heights of 0.30, 0.39, 0.36, 0.33 and 0.30, uneven without
            // chance. Each stem starts at 0.12, hidden inside the pot that ends at 0.14.
            float x = (i - 2) * 0.06f, y = 0.3f + i * 3 % 4 * 0.03f;
            m.Paint(Palette.Leaf, glow: Glow).Bar(new(x * 0.4f, 0.12f, 0), new(x, y, 0), 0.01f, 3)
                .Paint(petals, glow: Glow).Ball(x, y, -0.02f, 0.045f, 0.045f, 0.03f, 7, 4)
                .Paint(Palette.Sun, glow: Glow).Ball(x, y, -0.05f, 0.016f, 0.016f, 0.01f, 5, 3);
        }
        return m.Build(0);
    }

    public static Mesh Guitar(uint wood) => New("Guitar")
        .Pose(0, 0.02f, 0, roll: 8)
        .Paint(wood, glow: Glow, gloss: 0.3f).Ball(0, 0.1f, 0, 0.12f, 0.1f, 0.03f, 12, 6)
        .Ball(0, 0.23f, 0, 0.09f, 0.08f, 0.03f, 12, 6)
        .Paint(Palette.Coffee, glow: Glow).Ball(0, 0.18f, -0.02f, 0.035f, 0.035f, 0.015f, 9, 5)
        .Box(0, 0.26f, -0.015f, 0.03f, 0.28f, 0.02f, 0)
        .Paint(Palette.Oak, glow: Glow).Box(0, 0.54f, -0.01f, 0.05f, 0.08f, 0.02f, 0)
        .Pose()
        .Build(0);

    /// <summary>
    /// The first tube is the spout and narrows towards its tip, the second the handle. Their ends
    /// at x 0.1 and -0.1 lie within the belly, which hides them.
    /// </summary>
    public static Mesh TeaPot(uint paint) => New("TeaPot")
        .Paint(paint, glow: Glow, gloss: 0.5f).Ball(0, 0.1f, 0, 0.12f, 0.1f, 0.11f, 12, 7)
        .Tube(6, (new(0.1f, 0.08f, 0), 0.03f), (new(0.16f, 0.11f, 0), 0.022f), (new(0.2f, 0.18f, 0), 0.016f))
        .Tube(5, (new(-0.1f, 0.15f, 0), 0.014f), (new(-0.19f, 0.14f, 0), 0.014f), (new(-0.18f, 0.06f, 0), 0.014f), (new(-0.1f, 0.05f, 0), 0.014f))
        .Paint(Palette.White, glow: Glow).Ball(0, 0.195f, 0, 0.05f, 0.015f, 0.05f, 9, 4)
        .Ball(0, 0.22f, 0, 0.02f, 0.02f, 0.02f, 6, 4)
        .Build(0);

    /// <summary>
    /// The cup's profile ends at radius 0.06, so it is open. The coffee lies 1 cm below the rim
    /// with a radius of 0.065: wider than the opening, yet inside the wall, which is about 0.072
    /// there.
    /// </summary>
    public static Mesh Cup(uint paint) => New("Cup")
        .Paint(Palette.White, glow: Glow).Lathe(0, 0, 0, 12, (0, 0), (0.06f, 0.005f), (0.11f, 0.02f), (0, 0.02f))
        .Paint(paint, glow: Glow, gloss: 0.4f).Lathe(0, 0.02f, 0, 12, (0, 0), (0.045f, 0), (0.075f, 0.1f), (0.06f, 0.1f))
        .Paint(Palette.Coffee, glow: Glow).Disc(0, 0.11f, 0, 0.065f, 10)
        .Build(0);

    public static Mesh TableLamp(uint shade) => New("TableLamp")
        .Paint(Palette.Gold, gloss: 0.5f).Lathe(0, 0, 0, 10, (0.08f, 0), (0.07f, 0.02f), (0.015f, 0.04f), (0.015f, 0.2f), (0, 0.2f))
        .Paint(shade, glow: 0.9f).Lathe(0, 0.17f, 0, 12, (0.13f, 0), (0.07f, 0.16f), (0, 0.16f))
        .Build(0);

    /// <summary>A bear that sits.</summary>
    public static Mesh Bear(uint fur)
    {
        var m = New("Bear")
            .Paint(fur, glow: Glow).Ball(0, 0.11f, 0, 0.1f, 0.12f, 0.08f, 10, 6).Ball(0, 0.28f, 0, 0.09f, 0.08f, 0.08f, 10, 6);
        // Ears, arms and feet, mirrored by the sign of side. They take the fur colour that is
        // still set, so this has to come before the next Paint.
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            m.Ball(side * 0.07f, 0.35f, 0, 0.035f, 0.035f, 0.02f, 7, 4)
                .Ball(side * 0.11f, 0.15f, -0.03f, 0.035f, 0.06f, 0.035f, 7, 4)
                .Ball(side * 0.07f, 0.03f, -0.08f, 0.04f, 0.035f, 0.05f, 7, 4);
        return m
            .Paint(Palette.Cream, glow: Glow).Ball(0, 0.26f, -0.07f, 0.04f, 0.03f, 0.025f, 8, 4)
            .Paint(Palette.Ink).Ball(0, 0.275f, -0.095f, 0.013f, 0.01f, 0.008f, 5, 3)
            .Balls(0.035f, 0.3f, -0.075f, 0.01f, 0.012f, 0.008f, 5, 3)
            .Build(0);
    }

    /// <summary>The only ware of full size.</summary>
    public static Mesh Bicycle(uint paint) => New("NewBicycle")
        .Pose(0, 0, 0, scale: 0.8f).Add(StreetThings.MakeBicycle(paint))
        .Pose()
        .Build(0);

    /// <summary>
    /// The last point drops 1 cm towards the axis, so the mouth looks hollow. The white band must
    /// stay wider than the wall behind it: at height 0.12 it has 0.116 against 0.11.
    /// </summary>
    public static Mesh Vase(uint paint) => New("Vase")
        .Paint(paint, glow: Glow, gloss: 0.5f)
        .Lathe(0, 0, 0, 12, (0, 0), (0.05f, 0), (0.11f, 0.12f), (0.09f, 0.22f), (0.035f, 0.29f), (0.055f, 0.36f), (0, 0.35f))
        .Paint(Palette.White, glow: Glow).Lathe(0, 0.1f, 0, 12, (0.109f, 0), (0.116f, 0.02f), (0.11f, 0.045f))
        .Build(0);
}
