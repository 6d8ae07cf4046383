using Engine;

namespace Game;

static partial class StoreBuilding
{
    static float Crown(int level) => 0.75f + 0.1f * level;

    /// <summary>Ceiling, roof and what crowns it. They cast no shadow, so that the sun keeps the room bright.</summary>
    public static Mesh Roof(int level)
    {
        var (west, east, north, height) = Outline(level);
        float x = (west + east) / 2;
        var m = new MeshBuilder($"StoreRoof{level}");
        m.Paint(0xcda878).Box(x, height, north / 2 - 0.1f, east - west, 0.14f, north + 0.2f, 0);
        for (float z = 1.2f; z < north; z += 1.7f)
            m.Paint(Palette.Oak).Box(x, height - 0.14f, z, east - west - 2 * Thick, 0.15f, 0.16f, 0);
        // Three lamps over each group of tables, a row of them in the kitchen.
        foreach (var (at, z, _) in Groups(level))
        {
            Lamp(m, at - 0.42f, 2.62f, z - 0.2f, height, Palette.Coral);
            Lamp(m, at + 0.45f, 2.5f, z - 0.1f, height, Palette.Honey);
            Lamp(m, at + 0.02f, 2.76f, z + 0.4f, height, Palette.Teal);
        }
        for (float z = 2; z < north - 0.5f; z += 2.6f) Lamp(m, (CityPlan.KitchenWest + east) / 2, 2.6f, z, height, Palette.White);
        m.Paint(0x9cc5ae).Flat(x, height + 0.15f, north / 2 - 0.1f, east - west - 0.3f, north - 0.1f);
        float top = height + Crown(level);
        m.Pose(5.5f + 0.08f * level, top + 0.05f, 0.55f, yaw: 12, scale: 2.2f + 0.16f * level).Add(Burger()).Pose();
        StoreCrown.Add(m, level, west, east, north, height, top);
        return m.Build(0);
    }

    /// <summary>It hangs from the ceiling and leaves the heads of guests alone.</summary>
    static void Lamp(MeshBuilder m, float x, float y, float z, float ceiling, uint shade) => m
        .Paint(Palette.Ink).Cylinder(x, y + 0.25f, z, 0.015f, ceiling - y - 0.25f, 4)
        .Paint(shade, gloss: 0.4f).Lathe(x, y, z, 12, (0.27f, 0), (0.25f, 0.06f), (0.1f, 0.22f), (0.03f, 0.28f), (0, 0.28f))
        .Paint(Palette.LampLight, glow: 1).Ball(x, y + 0.01f, z, 0.12f, 0.08f, 0.12f, 8, 5);

    /// <summary>The giant on the roof, 0.5 m high before it is made larger. The game goes by it: it is the program's icon, too.</summary>
    public static Mesh Burger()
    {
        var m = new MeshBuilder("Burger")
            .Paint(Palette.Bread, gloss: 0.15f).Lathe(0, 0, 0, 20, (0, 0), (0.3f, 0), (0.35f, 0.04f), (0.35f, 0.1f), (0.31f, 0.13f), (0, 0.13f));
        m.Paint(Palette.Walnut).Lathe(0, 0.12f, 0, 20, (0, 0), (0.33f, 0), (0.37f, 0.04f), (0.33f, 0.085f), (0, 0.085f));
        m.Paint(Palette.Sun).Pose(yaw: 20).Box(0, 0.205f, 0, 0.56f, 0.025f, 0.56f, 0.01f).Pose();
        m.Paint(Palette.Cherry).Lathe(0, 0.225f, 0, 20, (0, 0), (0.34f, 0), (0.355f, 0.02f), (0.34f, 0.04f), (0, 0.04f));
        m.Paint(Palette.Lime);
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            m.Ball(cos * 0.31f, 0.275f, sin * 0.31f, 0.1f, 0.03f + i % 2 * 0.012f, 0.1f, 7, 4);
        }
        m.Paint(Palette.Bread, gloss: 0.25f)
            .Lathe(0, 0.29f, 0, 20, (0, 0), (0.35f, 0), (0.38f, 0.05f), (0.36f, 0.13f), (0.28f, 0.22f), (0.15f, 0.275f), (0, 0.29f));
        m.Paint(Palette.Cream);
        for (int i = 0; i < 22; i++)
        {
            float turn = i * 2.4f, far = 0.07f + i * 0.0105f;
            var (sin, cos) = MathF.SinCos(turn);
            m.Ball(cos * far, 0.29f + 0.29f * MathF.Sqrt(MathF.Max(0, 1 - far * far / 0.135f)), sin * far, 0.022f, 0.012f, 0.014f, 5, 3);
        }
        return m.Build(0);
    }
}
