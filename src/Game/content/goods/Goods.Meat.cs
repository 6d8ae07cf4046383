/*
 * Models eggs, milk, raw meat and fish, which Produce hands out by type. Most are single chains on
 * a MeshBuilder; the fish share one method driven by colours and sizes. Beef is drawn as an
 * upright board and then passed to Laid, which turns its front up and raises it by nine tenths of
 * its depth before z = 0, so the board should be centred there. The steak outline and Inset also
 * serve dishes elsewhere in Goods. Details meant to be seen lie at negative z, the front.
 */
using Engine;

namespace Game;

public static partial class Goods
{
    static Mesh Egg() => Small("Egg")
        .Paint(0xf6c79c, gloss: 0.4f)
        .Lathe(0, 0, 0, 16, (0, 0), (0.2f, 0.03f), (0.36f, 0.16f), (0.43f, 0.4f), (0.4f, 0.62f), (0.28f, 0.9f), (0.14f, 1.04f), (0, 1.08f))
        .Paint(0xe0a273).Ball(-0.18f, 0.7f, -0.31f, 0.05f, 0.05f, 0.03f, 6, 4)
        .Ball(0.16f, 0.52f, -0.37f, 0.06f, 0.05f, 0.03f, 6, 4)
        .Ball(-0.04f, 0.3f, -0.41f, 0.04f, 0.04f, 0.03f, 6, 4)
        .Done();

    /// <summary>
    /// The blue band is 0.02 wider than the bottle, so it covers the glass. The drop on it is a
    /// ball with a cone on top, both centred at z -0.41 so that they bulge out of the band.
    /// </summary>
    static Mesh Milk() => Small("Milk")
        .Paint(Palette.White, gloss: 0.8f)
        .Lathe(0, 0, 0, 16, (0, 0), (0.36f, 0), (0.42f, 0.08f), (0.42f, 0.85f), (0.36f, 1.02f), (0.2f, 1.25f), (0.19f, 1.42f), (0, 1.42f))
        .Paint(Palette.Azure).Lathe(0, 0.32f, 0, 16, (0.42f, 0), (0.44f, 0.02f), (0.44f, 0.38f), (0.42f, 0.4f))
        .Can(0, 1.36f, 0, 0.24f, 0.2f, 0.05f, 12)
        .Paint(Palette.White).Ball(0, 0.47f, -0.41f, 0.13f, 0.11f, 0.05f, 8, 5)
        .Lathe(0, 0.52f, -0.41f, 8, (0.12f, 0), (0, 0.15f))
        .Done();

    /// <summary>
    /// Modelled upright along y and tipped by the single roll, so meat, bone and knuckles stay in
    /// line.
    /// </summary>
    static Mesh ChickenMeat() => Small("Chicken meat")
        .Pose(0.25f, 0.46f, 0, roll: 58).Paint(0xffb79a, gloss: 0.4f)
        .Lathe(0, -0.5f, 0, 14, (0, 0), (0.28f, 0.06f), (0.45f, 0.32f), (0.42f, 0.62f), (0.24f, 0.98f), (0.15f, 1.2f), (0, 1.22f))
        .Paint(Palette.Cream).Cylinder(0, 0.66f, 0, 0.09f, 0.48f, 8)
        .Balls(0.09f, 1.16f, 0, 0.13f, 0.13f, 0.12f, 8, 5)
        .Paint(0xff9c85).Ball(0.1f, -0.2f, -0.3f, 0.2f, 0.14f, 0.12f, 8, 5)
        .Done();

    // A thick slice with its rim of fat and white veins.
    static Mesh BeefMeat() => Small("Beef")
        .Paint(Palette.Cream, gloss: 0.3f).Board(0, 0, 0, 0.42f, 0.1f, steak)
        .Paint(Palette.Beef, gloss: 0.4f).Board(0, 0, 0, 0.5f, 0.07f, Inset(steak, 0.84f))
        .Paint(Palette.Rose)
        .Tube(5, (new(-0.4f, 0.2f, -0.25f), 0), (new(-0.2f, 0.02f, -0.25f), 0.045f), (new(0.12f, 0.1f, -0.25f), 0.045f),
            (new(0.34f, -0.05f, -0.25f), 0))
        .Tube(5, (new(-0.1f, -0.3f, -0.25f), 0), (new(0.1f, -0.2f, -0.25f), 0.04f), (new(0.3f, -0.3f, -0.25f), 0))
        .Build(0)
        .Laid("Beef");

    /// <summary>
    /// Outline shared by the raw beef here and the cooked BeefSteak. Veins and grill marks are
    /// placed with fixed numbers, so a new shape has to be checked against both.
    /// </summary>
    static readonly (float X, float Y)[] steak =
    [
        (-0.85f, 0.1f), (-0.7f, 0.45f), (-0.3f, 0.62f), (0.15f, 0.5f), (0.5f, 0.55f), (0.82f, 0.3f), (0.86f, -0.08f),
        (0.6f, -0.4f), (0.15f, -0.52f), (-0.3f, -0.6f), (-0.7f, -0.4f),
    ];

    /// <summary>
    /// Scales every point towards the origin and returns a new array, so the shared outlines stay
    /// as they are. At 0.84 the point (-0.85, 0.1) becomes (-0.714, 0.084). The margin is not even:
    /// it grows with the distance from the origin, so the outline has to surround that point.
    /// </summary>
    static (float, float)[] Inset((float X, float Y)[] outline, float part) => [.. outline.Select(p => (p.X * part, p.Y * part))];

    /// <summary>Lays an upright board down on its back, its front up.</summary>
    static Mesh Laid(this Mesh upright, string name) => Small(name)
        .Pose(0, -upright.Low.Z * 0.9f, 0, pitch: 90).Add(upright)
        .Done(0.1f);

    /// <summary>
    /// The cut end is made of discs that start 0.03 lower each time, at -0.55, -0.58, -0.61 and
    /// -0.64, and get narrower. Each leaves a ring of the previous colour showing, down to the
    /// white bone.
    /// </summary>
    static Mesh PorkMeat() => Small("Pork")
        .Pose(-0.1f, 0.5f, 0, roll: -68).Paint(0xff9f98, gloss: 0.35f)
        .Lathe(0, -0.55f, 0, 14, (0, 0.02f), (0.4f, 0), (0.5f, 0.1f), (0.52f, 0.35f), (0.4f, 0.75f), (0.2f, 1.06f), (0, 1.1f))
        .Paint(Palette.Cream).Lathe(0, -0.58f, 0, 14, (0, 0.0f), (0.44f, 0.01f), (0.47f, 0.06f))
        .Cylinder(0, 0.5f, 0, 0.1f, 0.3f, 8)
        .Ball(-0.08f, 0.84f, 0, 0.13f, 0.12f, 0.12f, 8, 5)
        .Ball(0.09f, 0.84f, 0, 0.13f, 0.12f, 0.12f, 8, 5)
        .Paint(Palette.Candy).Lathe(0, -0.61f, 0, 12, (0, 0), (0.34f, 0.01f), (0.36f, 0.04f))
        .Paint(Palette.White).Lathe(0.06f, -0.64f, 0, 8, (0, 0), (0.1f, 0.01f), (0.11f, 0.04f))
        .Done();

    /// <summary>A fish on its belly, its head to the left.</summary>
    static Mesh Fish(string name, uint back, uint belly, uint marks, float length, float height, int stripes = 0, int spots = 0)
    {
        // All parts are fractions of these two and of height, so one recipe fits every fish. For a
        // length of 3.2 and a height of 0.72, half is 1.6 and thick is 0.396.
        float half = length / 2, thick = height * 0.55f;
        // Both balls have their centre as high as their vertical radius, so they rest on 0. The
        // belly is lower but 6 percent thicker, so it shows on the flanks while the back colour
        // stays on top.
        var model = Small(name)
            .Paint(back, gloss: 0.6f).Ball(0, height, 0, half * 0.8f, height, thick, 14, 9)
            .Paint(belly, gloss: 0.6f).Ball(-0.04f, height * 0.8f, 0, half * 0.75f, height * 0.8f, thick * 1.06f, 14, 8);
        // The tail sits at positive x, because the head points to the left.
        model.Paint(back, gloss: 0.3f)
            .Board(half * 0.92f, height, 0, 0.1f, 0.04f, (-half * 0.25f, 0.02f), (half * 0.1f, height * 0.8f),
                (half * 0.24f, height * 0.85f), (half * 0.12f, 0), (half * 0.24f, -height * 0.8f), (half * 0.1f, -height * 0.78f));
        model.Paint(marks)
            .Board(0, height * 1.85f, 0, 0.09f, 0.04f, (-half * 0.3f, 0), (-half * 0.12f, height * 0.45f),
                (half * 0.25f, height * 0.2f), (half * 0.35f, -height * 0.1f));
        // Runs for -1 and 1 and multiplies each z by it, which mirrors fin, eye and markings onto
        // both flanks.
        for (int side = -1; side <= 1; side += 2)
        {
            model.Paint(marks)
                .Ball(-half * 0.22f, height * 0.8f, side * thick * 0.98f, half * 0.16f, height * 0.14f, 0.05f, 8, 4);
            // The pupil is pushed 0.05 further out than the white, or it would be buried in it.
            model.Paint(Palette.White).Ball(-half * 0.56f, height * 1.18f, side * thick * 0.68f, 0.15f, 0.15f, 0.07f, 10, 6)
                .Paint(Palette.Ink, gloss: 1).Ball(-half * 0.57f, height * 1.18f, side * (thick * 0.68f + 0.05f), 0.09f, 0.1f, 0.04f, 8, 5);
            // Stripes start at -0.2 of half and step by 0.2, so five end at 0.6. A sixth would
            // fall on 0.8, the very end of the body. The default of 0 draws none.
            for (int i = 0; i < stripes; i++)
                model.Paint(marks)
                    .Ball(-half * 0.2f + i * half * 0.2f, height * 1.55f, side * thick * 0.72f, 0.05f, height * 0.26f, thick * 0.12f, 6, 4);
            for (int i = 0; i < spots; i++)
            {
                // Odd spots sit higher and closer to the middle, since the body narrows towards
                // the back.
                float x = -half * 0.2f + i * half * 0.17f, y = height * (1.4f + i % 2 * 0.2f), z = side * thick * (0.8f - i % 2 * 0.1f);
                model.Paint(marks).Ball(x, y, z, 0.07f, 0.07f, 0.06f, 6, 4);
            }
        }
        return model.Done(0.1f);
    }
}
