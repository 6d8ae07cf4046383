/*
 * Builds the street side of the store for one level as a single mesh: parapet, corner posts,
 * awning, sign and lanterns. Front takes the size from Outline and passes one MeshBuilder to
 * Awning, Sign and Lantern, then turns all they drew into the mesh. The street lies towards
 * negative z, and the building reaches from about z = 0 back to north. A paint holds until the
 * next Paint, so each helper sets its own before it draws.
 */
using System.Numerics;
using Engine;

namespace Game;

static partial class StoreBuilding
{
    /// <summary>Awning, cornice and sign.</summary>
    public static Mesh Front(int level)
    {
        var (west, east, north, height) = Outline(level);
        float x = (west + east) / 2;
        // Roof adds the same Crown to the same wall height to set the burger down, so parapet and
        // burger rise together: 0.75 at level 0, 0.95 at level 2.
        float crown = Crown(level), top = height + crown;
        var m = new MeshBuilder($"StoreFront{level}");
        // The parapet runs round the roof, high at the front.
        m.Paint(Palette.Teal).Box(x, height, -0.16f, east - west + 0.1f, crown - 0.05f, 0.32f, 0.05f)
            .Paint(Palette.White).Box(x, top - 0.08f, -0.16f, east - west + 0.34f, 0.16f, 0.5f, 0.05f, 2);
        // The white caps start at 0.42 on walls 0.45 high; the overlap of 0.03 leaves no gap
        // between them.
        foreach (float side in (ReadOnlySpan<float>)[west + 0.1f, east - 0.1f])
            m.Paint(Palette.Teal).Box(side, height, north / 2, 0.28f, 0.45f, north, 0.04f)
                .Paint(Palette.White).Box(side, height + 0.42f, north / 2, 0.42f, 0.12f, north + 0.1f, 0.04f);
        m.Paint(Palette.Teal).Box(x, height, north - 0.1f, east - west, 0.45f, 0.28f, 0.04f)
            .Paint(Palette.White).Box(x, height + 0.42f, north - 0.1f, east - west + 0.14f, 0.12f, 0.42f, 0.04f);
        foreach (float side in (ReadOnlySpan<float>)[west + 0.06f, east - 0.06f])
            m.Paint(Palette.White).Box(side, 0, -0.12f, 0.34f, height, 0.34f, 0.05f)
                .Paint(Palette.DeepTeal).Box(side, 0, -0.12f, 0.42f, 0.3f, 0.42f, 0.05f);
        Awning(m, west + 0.1f, east - 0.1f, 2.98f);
        Sign(m, height, level);
        foreach (float at in (ReadOnlySpan<float>)[-1.5f, 1.3f, 4.1f]) Lantern(m, at);
        return m.Build(0.15f, 0.6f);
    }

    /// <summary>
    /// The parts meet by height: the glowing glass runs from 1.92 to 2.12, where the hood begins,
    /// and the hood ends at 2.21, just over the arm at 2.2. Move them together.
    /// </summary>
    static void Lantern(MeshBuilder m, float x) => m
        .Paint(Palette.DeepTeal).Box(x, 1.95f, -0.22f, 0.12f, 0.3f, 0.04f, 0)
        .Bar(new(x, 2.2f, -0.22f), new(x, 2.2f, -0.4f), 0.015f, 4)
        .Lathe(x, 2.12f, -0.4f, 8, (0.11f, 0), (0.02f, 0.09f), (0, 0.09f))
        .Paint(Palette.LampLight, glow: 1).Lathe(x, 1.92f, -0.4f, 8, (0, 0), (0.06f, 0), (0.085f, 0.2f))
        .Paint(Palette.DeepTeal).Lathe(x, 1.88f, -0.4f, 8, (0, 0), (0.07f, 0.03f), (0.07f, 0.05f));

    static void Awning(MeshBuilder m, float west, float east, float high)
    {
        int stripes = (int)MathF.Round((east - west) / 0.56f);
        // Makes the count odd, so that both ends are coral, and at least 1, so that the division
        // below is never by zero. A span of 10.08 gives 18, then 19 stripes about 0.53 wide.
        stripes += 1 - stripes % 2;
        float width = (east - west) / stripes;
        const float Reach = 1.45f, Drop = 0.5f;
        for (int i = 0; i < stripes; i++)
        {
            float x = west + (i + 0.5f) * width, w = width / 2;
            m.Paint(i % 2 == 0 ? Palette.Coral : Palette.White);
            Vector3 back1 = new(x - w, high, -0.2f);
            Vector3 back2 = new(x + w, high, -0.2f);
            Vector3 front1 = new(x - w, high - Drop, -0.2f - Reach);
            Vector3 front2 = new(x + w, high - Drop, -0.2f - Reach);
            Vector3 down = new(0, 0.045f, 0);
            // The underside is the same slope 0.045 lower with its corners in reverse order, so
            // that it faces down.
            m.Face(front2, front1, back1, back2).Face(back2 - down, back1 - down, front1 - down, front2 - down);
            // A scalloped edge.
            var hem = new Vector3(0, 0.17f, 0);
            m.TwoFaces(front1, front2, front2 - hem, front1 - hem);
            const int Round = 5;
            var centre = (front1 + front2) / 2 - hem;
            for (int k = 0; k < Round; k++)
            {
                var a = Rim(k);
                var b = Rim(k + 1);
                // A triangle is a quad with its last corner twice; the second one runs the other
                // way round, so that the scallop shows from behind too.
                m.Face(centre, a, b, b).Face(centre, b, a, a);
            }

            Vector3 Rim(int k)
            {
                // Half an ellipse below the hem, from the right end at k = 0 to the left end at k
                // = 5, in five straight pieces.
                var (sin, cos) = MathF.SinCos(k * MathF.PI / Round);
                return centre + new Vector3(cos * w, -sin * w * 0.62f, 0);
            }
        }
        m.Paint(Palette.White).Bar(new(west, high - Drop, -0.2f - Reach), new(east, high - Drop, -0.2f - Reach), 0.03f);
        // Bulbs under the rim.
        for (int i = 0; i < stripes; i += 2)
            m.Paint(Palette.LampLight, glow: 1)
                .Ball(west + (i + 0.5f) * width, high - Drop - 0.06f, -0.1f - Reach, 0.055f, 0.055f, 0.055f, 6, 4);
    }

    /// <summary>The board with the name; bulbs run round it later.</summary>
    internal static (float Wide, float Tall) SignSize(int level) => (6.7f + 0.42f * level, 1.15f + 0.08f * level);

    static void Sign(MeshBuilder m, float height, int level)
    {
        var (wide, tall) = SignSize(level);
        float y = height + 0.12f, letters = 0.52f + 0.03f * level;
        m.Paint(Palette.White).Box(0, y, -0.42f, wide + 0.26f, tall + 0.24f, 0.2f, 0.09f, 2)
            .Paint(Palette.Coral).Box(0, y + 0.12f, -0.5f, wide, tall, 0.16f, 0.07f, 2);
        // Centres the letters on the coral board: at level 0 that is (1.15 - 0.52) / 2 = 0.315
        // above its lower edge. They sit at z = -0.6, in front of the board's face at -0.58.
        m.Paint(Palette.White, glow: 0.8f).Write("FARM TO TABLE", 0, y + 0.12f + (tall - letters) / 2, -0.6f, letters, 0.085f);
        for (int i = 0; i < 2; i++)
        {
            float x = i == 0 ? -wide / 2 + 0.9f : wide / 2 - 0.9f;
            m.Paint(Palette.Ink).Bar(new(x, y + tall + 0.2f, -0.4f), new(x, y + tall + 0.42f, -0.75f), 0.025f)
                .Paint(Palette.LampLight, glow: 1).Ball(x, y + tall + 0.38f, -0.8f, 0.1f, 0.07f, 0.1f, 8, 5);
        }
    }
}
