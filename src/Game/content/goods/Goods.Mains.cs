/*
 * Builds the main dishes, most of them on a Plate and the rest from Small, by chaining shapes on a
 * MeshBuilder and ending with Done. Beans, Lemon and Chips are shared side dishes that draw into
 * the caller's builder and return it, so they fit inside a chain. The current pose and paint are
 * state on that builder: the loops count on each Pose replacing the last, and an empty Pose() goes
 * back to plain dish coordinates. Flat cuts are drawn upright, built as a mesh of their own and
 * then added lying down.
 */
using System.Numerics;
using Engine;

namespace Game;

public static partial class Goods
{
    // Folded over its filling, with a swirl of ketchup.
    static Mesh Omelet() => Plate("Omelet", Palette.Honey)
        .Paint(0xffd04a, gloss: 0.4f).Ball(0, 0.3f, 0.1f, 0.98f, 0.34f, 0.52f, 18, 9)
        .Paint(0xf2b534).Ball(0, 0.24f, -0.12f, 0.9f, 0.2f, 0.46f, 16, 7)
        .Paint(Palette.Tomato, gloss: 0.8f)
        .Tube(7, (new(-0.62f, 0.56f, -0.02f), 0), (new(-0.46f, 0.62f, 0.2f), 0.07f), (new(-0.22f, 0.66f, -0.08f), 0.08f),
            (new(0.04f, 0.67f, 0.22f), 0.08f), (new(0.28f, 0.65f, -0.08f), 0.08f), (new(0.5f, 0.6f, 0.18f), 0.07f),
            (new(0.66f, 0.54f, 0), 0))
        .Basil(0.78f, 0.2f, -0.42f)
        .Paint(Palette.Tomato, gloss: 0.6f).Ball(-0.72f, 0.28f, -0.46f, 0.16f, 0.15f, 0.16f, 9, 6)
        .Done(0.1f);

    /// <summary>
    /// Two long halves of bun lie behind and before the sausage, and a box of dough fills the gap
    /// between them. Pose() must come before that box, or it would be shifted along with the second
    /// half.
    /// </summary>
    static Mesh HotDog()
    {
        var model = Small("Hot dog")
            .Paint(0xe5a04f, gloss: 0.2f).Pose(0, 0.34f, -0.36f).Ball(0, 0, 0, 1.2f, 0.34f, 0.27f, 16, 8)
            .Pose(0, 0.44f, 0.38f).Ball(0, 0, 0, 1.2f, 0.46f, 0.28f, 16, 8)
            .Pose().Paint(Palette.Dough).Box(0, 0.12f, 0, 1.8f, 0.3f, 0.5f, 0.12f)
            .Paint(0xd9553a, gloss: 0.7f)
            .Tube(10, (new(-1.4f, 0.6f, 0), 0), (new(-1.36f, 0.6f, 0), 0.13f), (new(-1.22f, 0.58f, 0), 0.21f),
                (new(0, 0.54f, 0), 0.22f), (new(1.22f, 0.58f, 0), 0.21f), (new(1.36f, 0.6f, 0), 0.13f), (new(1.4f, 0.6f, 0), 0));
        // The twelve points live on the stack and are used up by Tube before the method returns.
        // The size here, the loop bound and the 11 that marks the last point belong together.
        Span<(Vector3, float)> mustard = stackalloc (Vector3, float)[12];
        // Steps x from -0.98 to 0.978 while z swaps between -0.12 and 0.12, which gives the
        // zigzag. The first and last points have radius 0, so the line tapers out.
        for (int i = 0; i < 12; i++)
            mustard[i] = (new(-0.98f + i * 0.178f, 0.75f, i % 2 == 0 ? -0.12f : 0.12f), i is 0 or 11 ? 0 : 0.07f);
        return model.Paint(Palette.Sun, gloss: 0.7f).Tube(6, mustard).Done(0.1f);
    }

    // Potatoes, beans and a slice of lemon: what lies beside a steak.
    static MeshBuilder Beans(this MeshBuilder model, float x, float z, uint paint = Palette.Leaf)
    {
        // Odd beans lie 0.07 higher, and the z step differs along the bean, so they are not
        // parallel: the fourth has offsets 0.3, 0.33, 0.24 and 0.3. No pose is set here, so the
        // beans land in whatever pose the caller has; the steaks call this straight after Plate.
        for (int i = 0; i < 4; i++)
            model.Paint(paint, gloss: 0.3f)
                .Tube(6, (new(x - 0.34f, 0.2f + i % 2 * 0.07f, z + i * 0.1f), 0),
                    (new(x - 0.2f, 0.21f + i % 2 * 0.07f, z + i * 0.11f), 0.065f),
                    (new(x + 0.2f, 0.21f + i % 2 * 0.07f, z + i * 0.08f), 0.065f), (new(x + 0.34f, 0.2f, z + i * 0.1f), 0));
        return model;
    }

    /// <summary>
    /// The drumstick is modelled standing, meat below and bone above, and one Pose tips all of it
    /// over. The beans come before that pose and the tomatoes after Pose(), which keeps both level
    /// on the plate.
    /// </summary>
    static Mesh ChickenSteak() => Plate("Chicken steak", Palette.Sun).Beans(0.62f, 0.3f)
        .Pose(-0.16f, 0.42f, -0.08f, roll: -76, yaw: -28)
        .Paint(0xd98438, gloss: 0.6f)
        .Lathe(0, -0.7f, 0, 14, (0, 0), (0.32f, 0.06f), (0.46f, 0.36f), (0.4f, 0.76f), (0.2f, 1.16f), (0, 1.2f))
        .Paint(Palette.Cream).Cylinder(0, 0.4f, 0, 0.1f, 0.42f, 8)
        .Balls(0.09f, 0.84f, 0, 0.14f, 0.13f, 0.13f, 8, 5)
        .Pose()
        .Paint(Palette.Tomato, gloss: 0.6f).Ball(0.62f, 0.3f, -0.46f, 0.18f, 0.17f, 0.18f, 9, 6)
        .Ball(0.3f, 0.3f, -0.72f, 0.16f, 0.15f, 0.16f, 9, 6)
        .Done(0.1f);

    static Mesh BeefSteak()
    {
        // Drawn upright with its front towards negative z. The board is 0.34 thick, so its front
        // face lies at -0.17, where the grill marks are put.
        var meat = Small("Meat").Paint(0x9a4c30, gloss: 0.4f).Board(0, 0, 0, 0.34f, 0.1f, steak).Paint(0x6b3020);
        foreach (float x in (ReadOnlySpan<float>)[-0.45f, -0.1f, 0.25f, 0.58f])
            meat.Tube(5, (new(x - 0.13f, -0.36f, -0.16f), 0), (new(x - 0.08f, -0.2f, -0.17f), 0.04f),
                (new(x + 0.08f, 0.24f, -0.17f), 0.04f), (new(x + 0.14f, 0.4f, -0.16f), 0));
        // Pitch 90 turns the marked face up. With the centre at 0.32 and half a thickness of 0.17,
        // the top comes to 0.49, which is the height given to the butter. A thicker cut needs both
        // numbers changed.
        return Plate("Beef steak", Palette.Cherry).Beans(-0.3f, 0.6f)
            .Pose(0.02f, 0.32f, -0.14f, pitch: 90, yaw: 8).Add(meat.Build(0))
            .Pose()
            .Paint(Palette.Butter, gloss: 0.5f)
            .Pose(0.08f, 0.49f, -0.1f, yaw: 30).Box(0, 0, 0, 0.3f, 0.14f, 0.3f, 0.05f)
            .Pose()
            .Paint(Palette.Orange).Can(0.52f, 0.16f, 0.62f, 0.17f, 0.14f, 0.05f, 9)
            .Can(0.76f, 0.16f, 0.4f, 0.17f, 0.14f, 0.05f, 9)
            .Done(0.1f);
    }

    /// <summary>
    /// Sets its own pose and clears it at the end, so a pose set by the caller neither affects the
    /// slice nor survives the call. The flesh is smaller than the rind but 0.18 thick against 0.16,
    /// so it stands out by 0.01 on both faces instead of sharing a surface with it.
    /// </summary>
    static MeshBuilder Lemon(this MeshBuilder model, float x, float y, float z, float turn) => model
        .Pose(x, y, z, yaw: turn, pitch: -20)
        .Paint(Palette.Sun, gloss: 0.4f)
        .Board(0, 0, 0, 0.16f, 0.04f, (-0.32f, 0), (-0.3f, 0.12f), (-0.18f, 0.27f), (0, 0.33f), (0.18f, 0.27f), (0.3f, 0.12f), (0.32f, 0))
        .Paint(Palette.Butter).Board(0, 0.035f, 0, 0.18f, 0.03f, (-0.24f, 0), (-0.14f, 0.18f), (0, 0.23f), (0.14f, 0.18f), (0.24f, 0))
        .Pose();

    static Mesh FishSteak()
    {
        (float X, float Y)[] fillet =
        [
            (-0.95f, -0.12f), (-0.8f, 0.26f), (-0.3f, 0.42f), (0.3f, 0.4f), (0.82f, 0.22f), (0.98f, -0.06f), (0.6f, -0.32f),
            (0, -0.42f), (-0.6f, -0.36f),
        ];
        var meat = Small("Fillet").Paint(Palette.Salmon, gloss: 0.5f).Board(0, 0, 0, 0.34f, 0.11f, fillet).Paint(0xffd2bb);
        // Each mark bends at its middle point, from x - 0.1 to x + 0.08 and back, just on the
        // front face of the board.
        foreach (float x in (ReadOnlySpan<float>)[-0.56f, -0.2f, 0.16f, 0.52f])
            meat.Tube(5, (new(x - 0.1f, -0.28f, -0.165f), 0), (new(x + 0.08f, 0, -0.17f), 0.04f), (new(x - 0.1f, 0.3f, -0.165f), 0));
        // No Pose() is needed between the fillet and the basil, because Lemon leaves the pose
        // cleared.
        return Plate("Fish steak", Palette.Azure).Beans(0.1f, 0.5f, Palette.Meadow)
            .Pose(0, 0.32f, -0.16f, pitch: 90, yaw: -10).Add(meat.Build(0)).Lemon(-0.6f, 0.2f, 0.52f, 30)
            .Basil(0.05f, 0.5f, -0.12f)
            .Done(0.1f);
    }

    static MeshBuilder Chips(this MeshBuilder model, int count, float y, float z, float spread)
    {
        for (int i = 0; i < count; i++)
        {
            // Takes the middle of each of count equal parts of -1 to 1, so the ends are not
            // reached: nine chips run from -0.889 to 0.889 and a single one stands at 0. The same
            // value drives the roll, so outer chips lean outwards. A count of 0 skips the loop and
            // its division.
            float along = (i + 0.5f) / count * 2 - 1;
            model.Pose(along * spread, y + i % 3 * 0.05f, z + (i % 3 - 1) * 0.15f, pitch: (i % 3 - 1) * -10, roll: -along * 16)
                .Paint(i % 3 == 0 ? Palette.Honey : i % 3 == 1 ? 0xffdc74u : 0xf3b640u, gloss: 0.2f)
                .Box(0, 0, 0, 0.15f, 1.05f + i % 4 * 0.1f, 0.15f, 0);
        }
        return model.Pose();
    }

    static Mesh FishAndChips()
    {
        // A lathe with four sides gives a square tray. It is built by itself so that the yaw of 45
        // below turns tray and lining together.
        var tray = Small("Tray")
            .Paint(Palette.Azure).Lathe(0, 0, 0, 4, (0, 0), (1.0f, 0), (1.42f, 0.46f), (1.36f, 0.48f), (0.94f, 0.08f), (0, 0.08f))
            .Paint(Palette.White).Lathe(0, 0.03f, 0, 4, (1.34f, 0.42f), (0.94f, 0.08f), (0, 0.08f));
        var model = Small("Fish and chips").Pose(yaw: 45).Add(tray.Build(0));
        // i / 3 picks one of three layers, at 0.18, 0.34 and 0.5, while the yaw changes by 37
        // degrees a chip to make the heap look tossed.
        for (int i = 0; i < 9; i++)
            model.Pose(0.46f + i % 3 * 0.12f, 0.18f + i / 3 * 0.16f, -0.5f + i * 0.12f, yaw: i * 37 - 60, pitch: 4)
                .Paint(i % 2 == 0 ? Palette.Honey : 0xffdc74u).Box(0, 0, 0, 0.95f, 0.15f, 0.15f, 0);
        // Fish and tail share this tilted pose, so the tail's 0.98 is measured along the body.
        // Lemon then replaces it.
        return model.Pose(-0.24f, 0.5f, -0.05f, yaw: 62, roll: 8)
            .Paint(0xdf9340, gloss: 0.2f).Ball(0, 0, 0, 0.92f, 0.26f, 0.4f, 14, 8, 0.14f)
            .Board(0.98f, 0, 0, 0.18f, 0.06f, (-0.24f, 0.06f), (0.14f, 0.32f), (0.2f, 0.3f), (0.1f, 0), (0.2f, -0.3f),
                (0.14f, -0.32f), (-0.24f, -0.06f))
            .Lemon(-0.66f, 0.44f, 0.5f, 20)
            .Done(0.1f);
    }

    static Mesh Nuggets()
    {
        var model = Small("Chicken nuggets")
            .Paint(Palette.Coral).Box(0, 0, 0, 1.9f, 0.52f, 1.4f, 0.1f, 2)
            .Paint(Palette.White).Box(0, 0.1f, 0, 1.94f, 0.18f, 1.44f, 0.08f);
        // The first four nuggets form the front row; the other four lie at z 0.3 and 0.08 higher.
        for (int i = 0; i < 8; i++)
            model.Pose(-0.62f + i % 4 * 0.36f, 0.62f + i / 4 % 2 * 0.08f, i < 4 ? -0.3f : 0.3f, yaw: i * 47, pitch: i % 3 * 12)
                .Paint(i % 2 == 0 ? 0xe59a3cu : 0xd98a34u, gloss: 0.15f).Ball(0, 0, 0, 0.34f, 0.19f, 0.26f, 10, 7, 0.2f);
        return model.Pose(0.68f, 0.5f, -0.24f).Paint(Palette.White, gloss: 0.5f).Can(0, 0, 0, 0.26f, 0.26f, 0.04f, 12, 0.3f)
            .Paint(Palette.Cherry, gloss: 0.8f).Lathe(0, 0.24f, 0, 12, (0.25f, 0.01f), (0.1f, 0.05f), (0, 0.05f))
            .Done(0.1f);
    }

    static Mesh Fries()
    {
        // Chips clears its pose, so the carton needs no reset. The carton's edge dips from 1.16 at
        // the sides to 0.92 in the middle.
        var model = Small("French fries").Chips(9, 0.62f, 0, 0.48f).Chips(7, 0.72f, 0.16f, 0.4f);
        (float, float)[] carton = [(-0.5f, 0), (0.5f, 0), (0.74f, 1.16f), (0.4f, 0.98f), (0, 0.92f), (-0.4f, 0.98f), (-0.74f, 1.16f)];
        return model
            .Paint(Palette.Cherry, gloss: 0.3f).Board(0, 0, -0.3f, 0.14f, 0.04f, carton)
            .Board(0, 0.06f, 0.34f, 0.14f, 0.04f, carton)
            .Box(0, 0, 0, 0.98f, 0.86f, 0.6f, 0.05f)
            .Paint(Palette.Sun).Ball(0, 0.5f, -0.37f, 0.26f, 0.26f, 0.04f, 14, 6)
            .Done(0.1f);
    }
}
