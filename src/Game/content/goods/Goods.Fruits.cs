/*
 * Models five fruits as small meshes, each from a method without parameters that the switch in
 * Produce calls. A method opens a builder with Small, sets a paint, adds shapes that take that
 * paint, and closes with Done, which yields the mesh. So the order matters: a shape gets the
 * colour of the last Paint before it. Bodies come first, then stem and leaves, whose coordinates
 * are fitted by hand to the body and do not follow if it is resized.
 */
using Engine;

namespace Game;

public static partial class Goods
{
    /// <summary>
    /// The profile starts and ends at radius 0, which closes the skin. Its rim at 1.04 falls to 0.9
    /// on the axis, and the stem starts at 0.88, just under that hollow.
    /// </summary>
    static Mesh Apple() => Small("Apple")
        .Paint(Palette.Cherry, gloss: 0.6f)
        .Lathe(0, 0, 0, 16, (0, 0.08f), (0.18f, 0.02f), (0.36f, 0.08f), (0.54f, 0.4f), (0.58f, 0.66f), (0.48f, 0.94f),
            (0.26f, 1.04f), (0.1f, 0.96f), (0, 0.9f))
        .Paint(Palette.Bark)
        .Tube(6, (new(0, 0.88f, 0), 0.04f), (new(0.03f, 1.08f, 0), 0.04f), (new(0.1f, 1.26f, 0), 0.06f), (new(0.11f, 1.28f, 0), 0))
        .Paint(Palette.Leaf).Blade(new(0.05f, 1.08f, 0), new(0.56f, 1.26f, -0.18f), 0.3f, 0.1f)
        .Done();

    static Mesh Grape()
    {
        var model = Small("Grape");
        // Row by row from the tip: how many, how far from the middle, how high.
        ReadOnlySpan<(int Count, float Reach, float Height)> rows =
        [
            (1, 0, 0.2f), (3, 0.2f, 0.44f), (5, 0.32f, 0.7f), (6, 0.42f, 0.98f), (4, 0.24f, 1.18f),
        ];
        // Counts through all 19 grapes without restarting per row, so the plum coloured ones,
        // every third, do not line up.
        int n = 0;
        foreach (var (count, reach, height) in rows)
            for (int i = 0; i < count; i++)
            {
                // Spreads a row evenly round the axis; the height term, in radians, twists each
                // row against the next. The row of three at 0.44 starts at 1.32 and steps by a
                // third of a turn.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + height * 3);
                model.Paint(n++ % 3 == 0 ? Palette.Plum : Palette.Grape, gloss: 0.7f)
                    .Ball(sin * reach, height, cos * reach, 0.21f, 0.21f, 0.21f, 8, 5);
            }
        return model
            .Paint(Palette.Bark).Tube(6, (new(0, 1.2f, 0), 0.05f), (new(0, 1.5f, 0), 0.05f), (new(0.1f, 1.62f, 0), 0.06f), (new(0.12f, 1.64f, 0), 0))
            .Paint(Palette.Leaf).Blade(new(0, 1.42f, 0), new(0.62f, 1.4f, -0.25f), 0.5f, 0.12f)
            .Blade(new(0, 1.42f, 0), new(-0.5f, 1.5f, -0.2f), 0.4f, 0.12f)
            .Done();
    }

    /// <summary>
    /// Both stems meet at (0.06, 1.36, 0); move one end and the other must follow.
    /// </summary>
    static Mesh Cherry() => Small("Cherry")
        .Paint(Palette.Berry, gloss: 0.9f).Ball(-0.36f, 0.33f, 0, 0.34f, 0.32f, 0.33f, 12, 8)
        .Paint(0xd23a52, gloss: 0.9f).Ball(0.36f, 0.33f, -0.12f, 0.34f, 0.32f, 0.33f, 12, 8)
        .Paint(Palette.Moss)
        .Tube(6, (new(-0.36f, 0.6f, 0), 0.05f), (new(-0.22f, 1.0f, 0), 0.04f), (new(0.06f, 1.36f, 0), 0.05f), (new(0.08f, 1.4f, 0), 0))
        .Tube(6, (new(0.36f, 0.6f, -0.12f), 0.05f), (new(0.26f, 1.0f, -0.06f), 0.04f), (new(0.06f, 1.36f, 0), 0.05f))
        .Paint(Palette.Leaf).Blade(new(0.06f, 1.34f, 0), new(0.7f, 1.3f, -0.2f), 0.34f, 0.1f)
        .Done();

    static Mesh Orange() => Small("Orange")
        .Paint(Palette.Orange, gloss: 0.35f).Ball(0, 0.55f, 0, 0.56f, 0.55f, 0.56f, 16, 10)
        .Paint(Palette.Moss).Lathe(0, 1.06f, 0, 6, (0.11f, 0), (0.07f, 0.05f), (0, 0.06f))
        .Paint(Palette.Leaf).Blade(new(0, 1.08f, 0), new(0.52f, 1.2f, -0.2f), 0.3f, 0.1f)
        .Blade(new(0, 1.08f, 0), new(-0.32f, 1.24f, 0.1f), 0.22f, 0.08f)
        .Done();

    // A bunch of ripe and half ripe berries between two broad leaves.
    static Mesh CoffeeCherries()
    {
        var model = Small("Coffee cherries");
        ReadOnlySpan<(float X, float Y, float Z)> berries =
        [
            (-0.42f, 0.3f, -0.1f), (0, 0.26f, -0.28f), (0.42f, 0.3f, -0.1f), (-0.2f, 0.3f, 0.25f), (0.22f, 0.3f, 0.25f),
            (-0.22f, 0.66f, -0.12f), (0.22f, 0.66f, -0.14f), (0, 0.68f, 0.2f), (0, 0.98f, 0),
        ];
        // Indexes 1 and 5 pick the paler berries, so inserting or reordering entries changes which
        // ones they are.
        for (int i = 0; i < berries.Length; i++)
            model.Paint(i is 1 or 5 ? Palette.Apricot : Palette.Cherry, gloss: 0.7f)
                .Ball(berries[i].X, berries[i].Y, berries[i].Z, 0.25f, 0.27f, 0.25f, 9, 6);
        return model
            .Paint(Palette.Bark).Tube(6, (new(0, 1.1f, 0), 0.05f), (new(0.02f, 1.42f, 0), 0.06f), (new(0.02f, 1.44f, 0), 0))
            .Paint(Palette.Moss).Blade(new(0.02f, 1.3f, 0), new(-0.95f, 0.95f, -0.1f), 0.56f, 0.16f)
            .Paint(Palette.Leaf).Blade(new(0.02f, 1.3f, 0), new(0.95f, 1.05f, -0.1f), 0.56f, 0.16f)
            .Done();
    }
}
