/*
 * Builds the models of fishing tools, chosen by kind in FishingTool. Both are drawn from tubes and
 * turned shapes and finished with Done; the rod works out by hand where its tilted tip ends, and
 * the net draws its hoop and the rings of its bag through one reused buffer of points.
 */
using System.Numerics;
using Engine;

namespace Game;

public static partial class Goods
{
    /// <summary>
    /// Types of the same kind get the same model, and a kind without one gives null.
    /// </summary>
    static Mesh? FishingTool(QVFishingToolType.QVType type) => QVFishingToolType.KindOf(type) switch
    {
        QVFishingToolType.QVKind.FishingRod => FishingRod(),
        QVFishingToolType.QVKind.FishingNet => FishingNet(),
        _ => null,
    };

    /// <summary>Leans to the right: cork grip, reel, rod with rings, line, float.</summary>
    static Mesh FishingRod()
    {
        var model = Small("Fishing rod")
            .Pose(-0.8f, 0.05f, 0, roll: -32)
            .Paint(Palette.Oak).Lathe(0, 0, 0, 9, (0, 0), (0.13f, 0.03f), (0.14f, 0.2f), (0.11f, 0.7f), (0.08f, 0.75f))
            .Paint(Palette.Cherry, gloss: 0.6f).Lathe(0, 0.74f, 0, 8, (0.08f, 0), (0.04f, 2.4f), (0, 2.42f))
            .Paint(Palette.Steel, gloss: 0.7f).Ring(0, 1.25f, 0, 0.08f, 0.03f, 8, 4).Ring(0, 1.9f, 0, 0.07f, 0.03f, 8, 4)
            .Pose(-0.22f, 0.62f, -0.18f, pitch: 90).Can(0, -0.1f, 0, 0.24f, 0.24f, 0.06f, 12)
            .Paint(Palette.Azure, gloss: 0.6f).Can(0, 0.13f, 0, 0.13f, 0.08f, 0.03f, 10)
            .Pose();
        // The line hangs straight down, so it is drawn outside the rod's tilted pose and needs the
        // tip in plain coordinates: 3.14 along a lean of 32 degrees from the foot, about (0.86,
        // 2.71). A change to the rod's pose or length must be repeated here.
        var tip = new Vector3(-0.8f + MathF.Sin(32 * MathF.PI / 180) * 3.14f, 0.05f + MathF.Cos(32 * MathF.PI / 180) * 3.14f, 0);
        // The line ends 1.5 below the tip, inside the float, whose red ball reaches up to 1.44
        // below it.
        return model
            .Paint(Palette.White).Tube(4, (tip, 0.025f), (tip + new Vector3(0.1f, -1.0f, 0), 0.025f), (tip + new Vector3(0.1f, -1.5f, 0), 0.025f))
            .Paint(Palette.Cherry, gloss: 0.6f).Ball(tip.X + 0.1f, tip.Y - 1.62f, 0, 0.19f, 0.18f, 0.19f, 10, 6)
            .Paint(Palette.White, gloss: 0.6f).Ball(tip.X + 0.1f, tip.Y - 1.7f, 0, 0.18f, 0.17f, 0.18f, 10, 6)
            .Done(0);
    }

    // A landing net lying open to the viewer.
    static Mesh FishingNet()
    {
        var model = Small("Fishing net")
            .Paint(Palette.Oak).Tube(8, (new(-1.25f, 0.12f, 0), 0), (new(-1.22f, 0.14f, 0), 0.1f), (new(-0.22f, 1.02f, 0), 0.075f));
        var middle = new Vector3(0.42f, 1.6f, 0);
        // Eighteen steps make the circle; the nineteenth point repeats the first and closes it.
        Span<(Vector3, float)> hoop = stackalloc (Vector3, float)[19];
        for (int i = 0; i < 19; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            // The sine in z tilts the hoop: its top lies 0.3 further back than its middle, its
            // bottom 0.3 nearer.
            hoop[i] = (middle + new Vector3(cos * 0.86f, sin * 0.72f, sin * 0.3f), 0.07f);
        }
        model.Paint(Palette.Azure, gloss: 0.5f).Tube(7, hoop).Paint(Palette.Cream);
        // The mesh hangs back from the hoop as a bag of cords.
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            // Each cord starts on the hoop by the same formula, and all nine meet at the bottom of
            // the bag, 0.95 behind the middle.
            model.Tube(4, (middle + new Vector3(cos * 0.86f, sin * 0.72f, sin * 0.3f), 0.03f),
                (middle + new Vector3(cos * 0.7f, sin * 0.5f - 0.22f, 0.5f), 0.03f),
                (middle + new Vector3(cos * 0.3f, sin * 0.2f - 0.42f, 0.85f), 0.03f), (middle + new Vector3(0, -0.5f, 0.95f), 0.03f));
        }
        for (int ring = 1; ring < 4; ring++)
        {
            // The rings shrink to 0.76, 0.52 and 0.28 of the hoop while they move back by 0.27,
            // 0.54 and 0.81, following the cords. A fifth ring would turn the factor negative.
            float part = 1 - ring * 0.24f;
            for (int i = 0; i < 19; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
                hoop[i] = (middle + new Vector3(cos * 0.86f * part, sin * 0.66f * part - ring * 0.13f, ring * 0.27f), 0.03f);
            }
            model.Tube(4, hoop);
        }
        return model.Done(0);
    }
}
