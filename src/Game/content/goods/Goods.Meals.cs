/*
 * Builds the breakfast dishes and the lighter meals, each as one chain or a few loops on a
 * MeshBuilder that Plate or Small opens and Done closes. Food is stacked by hand: a layer's height
 * is written out to match the top of the one below, so a changed thickness has to be carried
 * upwards. Scattered toppings are placed by loops from an angle and a distance to the middle. A
 * pose stays on the builder until the next Pose, and several methods use that to place a group of
 * shapes in local coordinates.
 */
using Engine;

namespace Game;

public static partial class Goods
{
    // A golden brick with a slice cut off and kernels in its crumb.
    static Mesh CornBread()
    {
        // The crumb is lower and narrower than the crust but shifted right by 0.02, so it shows
        // only at the cut side: its edge is at 0.39 and the crust's at 0.37. The slice does the
        // same in its tilted pose.
        var model = Plate("Corn bread", Palette.Sun)
            .Paint(Palette.Crust).Box(-0.18f, 0.13f, 0.05f, 1.1f, 0.62f, 0.86f, 0.12f, 2)
            .Paint(Palette.Honey).Box(-0.16f, 0.17f, 0.05f, 1.1f, 0.5f, 0.8f, 0.08f)
            .Pose(0.66f, 0.14f, -0.08f, roll: -24)
            .Paint(Palette.Crust).Box(0, 0, 0, 0.26f, 0.62f, 0.84f, 0.08f, 2)
            .Paint(Palette.Honey).Box(0.04f, 0.05f, 0, 0.24f, 0.52f, 0.76f, 0.05f)
            .Pose();
        ReadOnlySpan<(float X, float Z)> kernels = [(-0.5f, -0.2f), (-0.2f, 0.2f), (0.1f, -0.12f), (-0.45f, 0.24f), (0.18f, 0.3f), (-0.12f, -0.2f)];
        // 0.75 is the top of the loaf, its base at 0.13 plus its height of 0.62, so the kernels
        // are half sunk in the crust.
        foreach (var (x, z) in kernels) model.Paint(Palette.Sun, gloss: 0.5f).Ball(x, 0.75f, z, 0.09f, 0.06f, 0.08f, 7, 4);
        return model.Done(0.1f);
    }

    static Mesh Pancakes()
    {
        var model = Plate("Pancakes", Palette.Coral);
        for (int i = 0; i < 4; i++)
        {
            // Each pancake sits 0.2 above the last, from 0.13 to 0.73, and is nudged to x -0.03 or
            // 0.04 in turn. The top one ends at 0.94, which the syrup at 0.93 and the butter at
            // 0.96 are set to.
            float y = 0.13f + i * 0.2f, x = i % 2 * 0.07f - 0.03f;
            model.Paint(Palette.Dough).Lathe(x, y, 0, 20, (0.7f, 0.02f), (0.86f, 0.05f), (0.88f, 0.1f), (0.84f, 0.17f))
                .Paint(0xdc9144).Lathe(x, y, 0, 20, (0.84f, 0.16f), (0.76f, 0.2f), (0, 0.21f));
        }
        // Syrup that runs over the edge, and butter.
        model.Paint(0xb5651f, gloss: 1).Lathe(0, 0.93f, 0, 18, (0.56f, -0.01f), (0.54f, 0.05f), (0, 0.06f));
        // Each value is an angle in radians and also sets how far the drip runs down: its tip ends
        // at 0.411 for 0.3 but at 0.282 for 4.6.
        foreach (float turn in (ReadOnlySpan<float>)[0.3f, 2.1f, 3.7f, 4.6f])
        {
            var (sin, cos) = MathF.SinCos(turn);
            // Runs out across the top, passes the pancakes' widest radius of 0.88 and then falls
            // at about 0.93, so the syrup hangs outside the stack. Radius 0 at the last point
            // closes the drip.
            model.Tube(7, (new(cos * 0.4f, 0.92f, sin * 0.4f), 0.12f), (new(cos * 0.8f, 0.93f, sin * 0.8f), 0.11f),
                (new(cos * 0.92f, 0.74f, sin * 0.92f), 0.09f), (new(cos * 0.93f, 0.5f - turn * 0.03f, sin * 0.93f), 0.11f),
                (new(cos * 0.93f, 0.42f - turn * 0.03f, sin * 0.93f), 0));
        }
        return model
            .Paint(Palette.Butter, gloss: 0.4f)
            .Pose(0.02f, 0.96f, -0.04f, yaw: 24).Box(0, 0, 0, 0.4f, 0.17f, 0.4f, 0.05f, 2)
            .Done(0.1f);
    }

    /// <summary>
    /// Outline of a slice of bread for Board, centred near the origin because Inset scales towards
    /// that point. It runs anticlockwise while steak runs clockwise, and Board is given both. The
    /// array is shared, so it must not be written to.
    /// </summary>
    static readonly (float X, float Y)[] slice =
    [
        (-0.56f, -0.52f), (-0.52f, -0.6f), (0.52f, -0.6f), (0.56f, -0.52f), (0.55f, 0.16f), (0.66f, 0.34f), (0.56f, 0.58f),
        (0.3f, 0.66f), (0, 0.64f), (-0.3f, 0.66f), (-0.56f, 0.58f), (-0.66f, 0.34f), (-0.55f, 0.16f),
    ];

    static Mesh FrenchToast()
    {
        var model = Plate("French toast", Palette.Candy);
        // The toasted face is the same outline at 86 percent on a board 0.27 thick against 0.24,
        // so it rises 0.015 from each side and leaves a rim of crust.
        for (int i = 0; i < 2; i++)
            model.Pose(i * 0.22f - 0.14f, 0.26f + i * 0.26f, i * 0.1f - 0.04f, pitch: 84 - i * 6, yaw: i * 34 - 12)
                .Paint(Palette.Crust).Board(0, 0, 0, 0.24f, 0.06f, slice)
                .Paint(0xf0b552, gloss: 0.2f).Board(0, 0, 0, 0.27f, 0.04f, Inset(slice, 0.86f));
        // Holds for everything that follows, the white ball at the end included: its height of
        // 0.06 means 0.74 on the plate.
        model.Pose(0.02f, 0.68f, 0);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.1f, -0.18f), (0.24f, 0), (0.02f, 0.22f)])
            model.Paint(Palette.Cherry, gloss: 0.6f).Lathe(x, 0, z, 9, (0, 0), (0.17f, 0.04f), (0.17f, 0.12f), (0, 0.34f))
                .Paint(Palette.Leaf).Lathe(x, 0.02f, z, 5, (0.17f, 0.06f), (0, 0.09f));
        return model.Paint(Palette.White).Ball(-0.3f, 0.06f, 0.2f, 0.2f, 0.14f, 0.2f, 10, 6).Done(0.1f);
    }

    /// <summary>
    /// Scales all parts about the given point: at size 1.1 the white reaches 0.682 instead of 0.62.
    /// It overrides the caller's pose and leaves it cleared, so whoever calls it must set a pose
    /// again for the shapes after it.
    /// </summary>
    internal static MeshBuilder SunnyEgg(this MeshBuilder model, float x, float y, float z, float size = 1) => model
        .Pose(x, y, z, scale: size)
        .Paint(Palette.White, gloss: 0.5f).Ball(0, 0.02f, 0, 0.62f, 0.09f, 0.54f, 16, 6, 0.1f)
        .Ball(0.3f, 0.01f, 0.18f, 0.36f, 0.08f, 0.32f, 12, 5)
        .Ball(-0.34f, 0.01f, -0.1f, 0.34f, 0.08f, 0.34f, 12, 5)
        .Paint(Palette.Honey, gloss: 0.9f).Ball(0, 0.1f, 0, 0.26f, 0.19f, 0.26f, 14, 8).Pose();

    /// <summary>
    /// The bacon is two tubes in one pose. The pale one repeats the waves of the dark one 0.06
    /// higher and 0.04 further forward, so it shows as a stripe of fat.
    /// </summary>
    static Mesh FriedEgg() => Plate("Fried egg", Palette.Azure).SunnyEgg(0.06f, 0.16f, 0.22f, 1.1f)
        .Paint(0xc2543c, gloss: 0.3f).Pose(0, 0.2f, 0)
        .Tube(7, (new(-0.62f, 0, -0.56f), 0.08f), (new(-0.3f, 0.08f, -0.66f), 0.09f), (new(0.02f, 0, -0.7f), 0.09f),
            (new(0.34f, 0.08f, -0.68f), 0.09f), (new(0.62f, 0, -0.54f), 0.08f))
        .Paint(Palette.Rose)
        .Tube(6, (new(-0.58f, 0.06f, -0.6f), 0.05f), (new(-0.3f, 0.14f, -0.7f), 0.05f), (new(0.02f, 0.06f, -0.74f), 0.05f),
            (new(0.34f, 0.14f, -0.72f), 0.05f), (new(0.58f, 0.06f, -0.58f), 0.05f))
        .Done(0.1f);

    static Mesh Salad()
    {
        var model = Small("Mushroom salad")
            .Paint(Palette.Birch, gloss: 0.3f).Lathe(0, 0, 0, 22, (0, 0), (0.5f, 0), (0.9f, 0.3f), (1.1f, 0.7f))
            .Paint(Palette.Oak).Lathe(0, 0, 0, 22, (1.09f, 0.68f), (1.1f, 0.76f), (1.03f, 0.76f), (0.9f, 0.5f));
        // Each leaf turns by the same angle and lies a little further out, which makes a spiral
        // without visible rows. Reach grows from 0.2 to 0.82 and the height drops with it from
        // 0.876 to about 0.74, so the heap is domed.
        for (int i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            float reach = 0.2f + i * 0.062f;
            model.Paint(i % 3 == 0 ? Palette.Lime : i % 3 == 1 ? Palette.Lettuce : Palette.Leaf)
                .Ball(sin * reach, 0.7f + (1 - reach) * 0.22f, cos * reach, 0.34f, 0.16f, 0.3f, 8, 5, 0.45f);
        }
        model.SlicedMushrooms(0.96f);
        return model
            .Paint(Palette.Tomato, gloss: 0.6f).Ball(0.62f, 0.92f, 0.12f, 0.17f, 0.16f, 0.17f, 9, 6)
            .Ball(-0.58f, 0.92f, 0.2f, 0.17f, 0.16f, 0.17f, 9, 6)
            .Ball(0.05f, 0.96f, -0.64f, 0.17f, 0.16f, 0.17f, 9, 6)
            .Done(0.1f);
    }

    static Mesh Spaghetti()
    {
        var model = Plate("Spaghetti", Palette.Cherry);
        for (int ring = 0; ring < 7; ring++)
        {
            // Rings shrink from radius 0.86 to 0.26 as they rise from 0.12 to 0.57, and the sine
            // shifts each one slightly sideways. The sauce spans 0.44 to 0.84 and so covers the
            // hole left in the top ring.
            float y = 0.12f + ring * 0.075f, radius = 0.86f - ring * 0.1f, x = MathF.Sin(ring * 2) * 0.04f;
            model.Paint(ring % 2 == 0 ? 0xf9d36bu : 0xf2be4fu, gloss: 0.2f).Ring(x, y, 0.02f, radius, 0.085f, 16, 4);
        }
        model.Paint(Palette.Tomato, gloss: 0.5f).Ball(0, 0.64f, 0, 0.56f, 0.2f, 0.54f, 14, 7, 0.16f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.26f, -0.16f), (0.26f, -0.12f), (0, 0.26f)])
            model.Paint(Palette.Patty, gloss: 0.3f)
                .Ball(x, 0.88f, z, 0.2f, 0.18f, 0.2f, 9, 6);
        return model.Basil(0, 0.96f, 0).Done(0.1f);
    }

    static Mesh Macaroni()
    {
        var model = Small("Macaroni cheese")
            .Paint(Palette.Denim, gloss: 0.5f).Lathe(0, 0, 0, 22, (0, 0), (0.86f, 0), (0.96f, 0.08f), (1.02f, 0.5f))
            .Paint(Palette.Azure, gloss: 0.5f).Lathe(0, 0.48f, 0, 22, (1.01f, 0), (1.08f, 0.02f), (1.08f, 0.1f), (0.98f, 0.1f), (0.96f, 0))
            .Boxes(1.12f, 0.48f, 0, 0.22f, 0.11f, 0.5f, 0.05f)
            .Paint(0xffb52e, gloss: 0.5f).Lathe(0, 0.46f, 0, 20, (0.97f, 0), (0.6f, 0.12f), (0, 0.14f));
        for (int i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            // Reach ends at 0.8, inside the sauce's radius of 0.97. The height below falls from
            // about 0.715 to 0.614 on the way out, so the pieces follow the domed sauce.
            float reach = 0.08f + i * 0.06f;
            // Every piece gets its own pose, so its tube and its darker cut ends can be written
            // once, around the origin, and turn together.
            model.Pose(sin * reach, 0.6f + (0.9f - reach) * 0.14f, cos * reach, yaw: i * 67, pitch: 8)
                .Paint(i % 2 == 0 ? Palette.Sun : Palette.Honey, gloss: 0.5f)
                .Tube(6, (new(-0.2f, 0, -0.08f), 0.085f), (new(-0.09f, 0, 0.05f), 0.09f), (new(0.09f, 0, 0.05f), 0.09f),
                    (new(0.2f, 0, -0.08f), 0.085f))
                .Paint(Palette.Crust).Balls(0.205f, 0, -0.085f, 0.055f, 0.06f, 0.04f, 5, 3);
        }
        return model.Done(0.1f);
    }

    /// <summary>
    /// Layers follow from the bottom up. The patty starts at 0.42 though the lower bun ends at 0.3;
    /// the ring of lettuce at 0.35 fills that gap.
    /// </summary>
    static Mesh Hamburger()
    {
        var model = Small("Hamburger")
            .Paint(0xe9a552, gloss: 0.2f).Lathe(0, 0, 0, 20, (0, 0), (0.8f, 0), (0.92f, 0.08f), (0.92f, 0.22f), (0.84f, 0.3f), (0, 0.3f))
            .Paint(Palette.Patty).Lathe(0, 0.42f, 0, 18, (0.86f, 0), (0.97f, 0.07f), (0.97f, 0.18f), (0.88f, 0.25f), (0, 0.26f))
            .Paint(Palette.Cheese, gloss: 0.3f)
            .Pose(0, 0.67f, 0, yaw: 20).Box(0, 0, 0, 1.42f, 0.07f, 1.42f, 0.03f)
            .Pose()
            .Paint(Palette.Tomato, gloss: 0.4f).Can(0, 0.73f, 0, 0.9f, 0.12f, 0.05f, 18);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            model.Paint(i % 2 == 0 ? Palette.Lettuce : Palette.Grass)
                .Ball(sin * 0.82f, 0.35f, cos * 0.82f, 0.28f, 0.09f, 0.28f, 7, 4);
        }
        // The top of this bun is 0.84 + 0.73 = 1.57, the height the seeds below start from, so
        // change them together.
        model.Paint(0xeea94f, gloss: 0.35f)
            .Lathe(0, 0.84f, 0, 20, (0, 0), (0.88f, 0), (0.96f, 0.1f), (0.9f, 0.34f), (0.66f, 0.58f), (0.34f, 0.7f), (0, 0.73f));
        for (int i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            float reach = 0.12f + i * 0.062f;
            model.Paint(Palette.Butter).Ball(sin * reach, 1.57f - reach * reach * 0.55f, cos * reach, 0.055f, 0.03f, 0.04f, 5, 3);
        }
        return model.Done(0.1f);
    }

    static Mesh Pizza()
    {
        // The sauce is only a narrow band from radius 1.13 to 1.06; inside that the cheese,
        // starting at 1.07, covers it. The rim at 0.26 stays above the cheese, which peaks at
        // 0.22.
        var model = Small("Pizza")
            .Paint(Palette.Bread).Lathe(0, 0, 0, 24, (0, 0), (1.2f, 0), (1.32f, 0.08f), (1.32f, 0.18f), (1.22f, 0.26f), (1.1f, 0.2f), (1.06f, 0.12f))
            .Paint(Palette.Tomato).Lathe(0, 0.13f, 0, 24, (1.13f, 0), (1.06f, 0.04f))
            .Paint(Palette.Cheese, gloss: 0.4f).Lathe(0, 0.15f, 0, 24, (1.07f, 0), (0.98f, 0.05f), (0, 0.07f));
        for (int i = 0; i < 8; i++)
        {
            // Slices are 45 degrees apart and alternate between an outer and an inner circle, four
            // on each, so that neighbours do not touch.
            float turn = i * MathF.Tau / 8 + 0.2f, reach = i % 2 == 0 ? 0.74f : 0.4f;
            var (sin, cos) = MathF.SinCos(turn);
            model.Paint(0xd8432f, gloss: 0.4f).Can(sin * reach, 0.19f, cos * reach, 0.2f, 0.07f, 0.03f, 10);
        }
        // Lifts the leaves onto the cheese, so the loop can treat the surface as height 0.
        model.Pose(0, 0.24f, 0).Paint(Palette.Leaf);
        ReadOnlySpan<(float X, float Z, float Turn)> leaves =
        [
            (0.02f, 0.02f, 0.4f), (-0.72f, -0.36f, 1.5f), (0.56f, -0.62f, 3), (0.4f, 0.76f, 5),
        ];
        // Turn is an angle in radians and the tip lies 0.36 away: the first leaf runs from (0.02,
        // 0.02) to about (0.35, 0.16) in x and z.
        foreach (var (x, z, turn) in leaves)
            model.Blade(new(x, 0, z), new(x + MathF.Cos(turn) * 0.36f, 0.06f, z + MathF.Sin(turn) * 0.36f), 0.22f, 0.1f);
        return model.Done(0.1f);
    }
}
