using System.Numerics;
using Engine;

namespace Game;

/// <summary>The store at each of its levels: the same friendly front, longer, higher and richer each time.</summary>
static class StoreBuilding
{
    const float Thick = 0.2f;

    /// <summary>An opening in a wall, along it and upwards.</summary>
    readonly record struct Hole(float From, float To, float Bottom, float Top);

    static float WallHeight(int level) => 3.3f + 0.12f * level;

    /// <summary>Floor and walls with what hangs on them.</summary>
    public static Mesh Walls(int level)
    {
        float west = CityPlan.StoreWest(level);
        float east = CityPlan.StoreEast;
        float north = CityPlan.StoreNorth(level);
        float height = WallHeight(level);
        var m = new MeshBuilder($"StoreWalls{level}");
        Floor(m, west, east, north, level);

        // The front, from left to right: show windows of later levels, hand-off window, door, two counters.
        var holes = new List<Hole>();
        for (int i = level; i >= 1; i--) holes.Add(new(-7 - 2 * i + 0.25f, -7 - 2 * i + 1.75f, 0.75f, 2.5f));
        holes.AddRange([new(-6.2f, -2.2f, 1, 2.55f), new(-0.8f, 0.8f, 0, 2.55f), new(1.8f, 3.8f, 1, 2.55f), new(4.4f, 6.4f, 1, 2.55f)]);
        m.Pose(0, 0, -Thick / 2);
        Wall(m, west - Thick, east + Thick, height, holes, true);
        m.Pose(east + Thick / 2, 0, 0, yaw: -90);
        Wall(m, 0, north, height, [new(1, 2.2f, 0, 2.4f), new(3, 3.6f, 1.5f, 2.4f)], false);
        var sideHoles = new List<Hole>();
        for (float z = 1.2f; z + 1.4f < north; z += 2.6f) sideHoles.Add(new(z, z + 1.4f, 1, 2.4f));
        m.Pose(west - Thick / 2, 0, 0, yaw: -90);
        Wall(m, 0, north, height, sideHoles, false);
        var backHoles = new List<Hole>();
        for (float x = west + 1.5f; x + 1.6f < east; x += 4) backHoles.Add(new(x, x + 1.6f, 1.55f, 2.5f));
        m.Pose(0, 0, north + Thick / 2);
        Wall(m, west - Thick, east + Thick, height, backHoles, false);
        m.Pose();
        Outside(m, west - Thick, east + Thick, north + Thick, height);
        Inside(m, level, west, east, north, height);
        return m.Build(0.14f, 0.6f);
    }

    static void Floor(MeshBuilder m, float west, float east, float north, int level)
    {
        var (a, b) = level < 2 ? (0xc99a6eu, 0xbf8e62u) : level < 4 ? (0xd8bb94u, 0xc58a69u) : (0xe0cdb0u, 0x86b5a8u);
        m.Paint(0xa67a54).Flat((west + east) / 2, 0.004f, north / 2, east - west, north);
        if (level < 2)
        {
            // Floorboards.
            int row = 0;
            for (float z = 0.125f; z < north; z += 0.25f, row++)
                for (float x = west + row % 3 * 0.9f - 1.8f; x < east; x += 2.7f)
                {
                    float from = MathF.Max(x, west), to = MathF.Min(x + 2.68f, east);
                    if (to - from > 0.05f)
                        m.Paint((row * 5 + (int)(x * 3)) % 3 == 0 ? b : (row + (int)x) % 4 == 0 ? 0xd3a67cu : a)
                            .Flat((from + to) / 2, 0.01f, z, to - from, 0.235f);
                }
            return;
        }
        for (float x = west + 0.5f; x < east; x++)
            for (float z = 0.5f; z < north; z++)
                m.Paint((int)MathF.Floor(x + z + 0.01f) % 2 == 0 ? a : b).Flat(x, 0.01f, z, 0.98f, 0.98f);
    }

    /// <summary>A wall along x with openings, each with a frame; the band at its foot has the colour of the trim.</summary>
    static void Wall(MeshBuilder m, float from, float to, float height, List<Hole> holes, bool isFront)
    {
        float at = from;
        foreach (var hole in holes)
        {
            Piece(at, hole.From, 0, height);
            Piece(hole.From, hole.To, 0, hole.Bottom);
            Piece(hole.From, hole.To, hole.Top, height);
            Frame(m, hole, isFront);
            at = hole.To;
        }
        Piece(at, to, 0, height);

        void Piece(float left, float right, float low, float high)
        {
            if (right - left < 0.02f || high - low < 0.02f) return;
            // Behind the band nobody sees it, and the shade at the ground would pull up the wall.
            float x = (left + right) / 2, width = right - left, foot = MathF.Max(low, 0.7f);
            m.Paint(isFront ? 0xffe9ccu : Palette.Cream).Box(x, foot, 0, width, high - foot, Thick, 0);
            if (low > 0) return;
            m.Paint(Palette.Teal).Box(x, 0, 0, width, MathF.Min(0.85f, high), Thick + 0.06f, 0)
                .Paint(Palette.White).Box(x, MathF.Min(0.85f, high) - 0.02f, 0, width, 0.07f, Thick + 0.1f, 0);
        }
    }

    static void Frame(MeshBuilder m, Hole hole, bool isFront)
    {
        float x = (hole.From + hole.To) / 2, width = hole.To - hole.From, tall = hole.Top - hole.Bottom;
        m.Paint(Palette.White);
        foreach (float side in (ReadOnlySpan<float>)[hole.From, hole.To])
            m.Box(side, hole.Bottom, 0, 0.1f, tall + 0.05f, Thick + 0.1f, 0.02f);
        m.Box(x, hole.Top - 0.03f, 0, width + 0.1f, 0.12f, Thick + 0.1f, 0.02f);
        if (hole.Bottom < 0.1f) return;
        m.Box(x, hole.Bottom - 0.05f, 0, width + 0.22f, 0.09f, Thick + 0.2f, 0.03f);
        if (!isFront || width < 1.8f)
        {
            m.Box(x, hole.Bottom, 0, 0.06f, tall, 0.08f, 0).Box(x, hole.Bottom + tall * 0.66f, 0, width, 0.05f, 0.08f, 0);
        }
    }

    /// <summary>Roses climb the walls that look to the lane and the garden, and a painted carrot greets the farm.</summary>
    static void Outside(MeshBuilder m, float west, float east, float north, float height)
    {
        for (float z = 2.6f; z < north - 0.8f; z += 3.4f) Roses(m.Pose(west, 0, z, yaw: 90), height);
        for (float x = west + 3.9f; x < east - 0.8f; x += 4) Roses(m.Pose(x, 0, north, yaw: 180), height);
        m.Pose(east, 1.15f, 7.4f, yaw: -90, roll: 18, scale: 0.9f)
            .Paint(Palette.Orange).Lathe(0, 0, 0, 10, (0, 0), (0.1f, 0.18f), (0.24f, 0.85f), (0.2f, 1.05f), (0, 1.1f));
        for (int i = -1; i <= 1; i++)
            m.Paint(i == 0 ? Palette.Leaf : Palette.Moss)
                .Ball(i * 0.13f, 1.3f - MathF.Abs(i) * 0.05f, -0.02f, 0.09f, 0.28f, 0.05f, 7, 5);
        m.Pose();
    }

    static void Roses(MeshBuilder m, float height)
    {
        m.Paint(Palette.White);
        for (int i = -1; i <= 1; i++) m.Box(i * 0.3f, 0, -0.05f, 0.035f, height - 0.5f, 0.03f, 0);
        for (float y = 0.5f; y < height - 0.5f; y += 0.5f) m.Box(0, y, -0.06f, 0.75f, 0.035f, 0.03f, 0);
        for (int i = 0; i < 9; i++)
        {
            float y = 0.25f + i * 0.29f, x = MathF.Sin(i * 1.9f) * 0.24f;
            m.Paint(i % 2 == 0 ? 0x4f9f4au : 0x5cae51u, sway: 0.05f)
                .Ball(x, y, -0.1f, 0.27f - i * 0.012f, 0.22f, 0.12f, 7, 5, 0.15f);
            if (i % 2 == 1)
                m.Paint(Palette.Candy, sway: 0.05f)
                    .Ball(x + 0.1f, y + 0.05f, -0.21f, 0.055f, 0.055f, 0.04f, 6, 4)
                    .Ball(x - 0.14f, y - 0.08f, -0.2f, 0.05f, 0.05f, 0.04f, 6, 4);
        }
    }

    /// <summary>What makes the room warm: a wooden band and shelves with jars and plants.</summary>
    static void Inside(MeshBuilder m, int level, float west, float east, float north, float height)
    {
        m.Paint(Palette.Oak).Box((west + east) / 2, 0, north - 0.05f, east - west, 1.05f, 0.08f, 0)
            .Paint(Palette.Birch).Box((west + east) / 2, 1.05f, north - 0.06f, east - west, 0.07f, 0.12f, 0.02f);
        for (float x = west + 0.4f; x < east; x += 0.8f)
            m.Paint(Palette.Walnut).Box(x, 0.08f, north - 0.095f, 0.03f, 0.95f, 0.02f, 0);
        // Pictures on the side walls.
        for (int i = 0; 2 + i * 2.6f < north - 0.5f; i++) Picture(m.Pose(west, 1.55f, 0.55f + i * 2.6f, yaw: -90), i);
        for (int i = 0; 4.6f + i * 1.3f < north - 0.6f; i++)
            Picture(m.Pose(east, 1.5f + i % 2 * 0.15f, 4.6f + i * 1.3f, yaw: 90), i + 1);
        m.Pose();
        int jar = 0;
        for (float x = west + 4.3f; x + 1.4f < east; x += 4)
        {
            m.Paint(Palette.Oak)
                .Box(x, 1.75f, north - 0.16f, 2, 0.06f, 0.3f, 0.02f)
                .Box(x - 0.8f, 1.6f, north - 0.08f, 0.05f, 0.16f, 0.14f, 0)
                .Box(x + 0.8f, 1.6f, north - 0.08f, 0.05f, 0.16f, 0.14f, 0);
            for (int i = 0; i < 6; i++, jar++)
            {
                float at = x - 0.8f + i * 0.32f;
                if (jar % 5 == 4)
                    m.Paint(Palette.Brick).Cylinder(at, 1.81f, north - 0.17f, 0.07f, 0.13f, 8, 0.1f)
                        .Paint(Palette.Leaf).Ball(at, 2.05f, north - 0.17f, 0.16f, 0.14f, 0.14f, 7, 5, 0.2f);
                else
                    m.Paint((jar % 4) switch { 0 => Palette.Coral, 1 => Palette.Honey, 2 => Palette.Mint, _ => Palette.Plum }, gloss: 0.5f)
                        .Cylinder(at, 1.81f, north - 0.17f, 0.1f, 0.24f, 8)
                        .Paint(Palette.Birch).Cylinder(at, 2.05f, north - 0.17f, 0.085f, 0.05f, 8);
            }
        }
    }

    /// <summary>A framed dish or fruit; it hangs on the wall behind it and looks to -z.</summary>
    static void Picture(MeshBuilder m, int kind)
    {
        m.Paint(kind % 2 == 0 ? Palette.Oak : Palette.White).Box(0, 0, -0.03f, 0.62f, 0.74f, 0.05f, 0.015f)
            .Paint((kind % 4) switch { 0 => 0xbfe3d6u, 1 => 0xffdf9eu, 2 => 0xf9c3b5u, _ => 0xc3dcf5u })
            .Box(0, 0.06f, -0.045f, 0.5f, 0.62f, 0.04f, 0);
        switch (kind % 4)
        {
            case 0:
                m.Paint(Palette.Coral).Ball(0, 0.34f, -0.065f, 0.15f, 0.14f, 0.02f, 12, 6)
                    .Paint(Palette.Leaf).Ball(0.04f, 0.5f, -0.07f, 0.07f, 0.035f, 0.015f, 8, 4);
                break;
            case 1:
                m.Paint(Palette.Crust).Ball(0, 0.34f, -0.065f, 0.18f, 0.11f, 0.02f, 12, 6)
                    .Paint(Palette.Bread).Ball(0, 0.36f, -0.075f, 0.15f, 0.08f, 0.02f, 12, 6);
                break;
            case 2:
                m.Paint(Palette.Leaf).Bar(new(0, 0.16f, -0.07f), new(0, 0.4f, -0.07f), 0.012f, 4)
                    .Paint(Palette.Sun).Ball(0, 0.46f, -0.065f, 0.11f, 0.11f, 0.015f, 10, 5)
                    .Paint(Palette.Walnut).Ball(0, 0.46f, -0.075f, 0.05f, 0.05f, 0.015f, 8, 5);
                break;
            default:
                m.Paint(Palette.White).Ball(0, 0.34f, -0.065f, 0.17f, 0.12f, 0.015f, 12, 5)
                    .Paint(Palette.Sun).Ball(0.02f, 0.35f, -0.075f, 0.065f, 0.06f, 0.02f, 9, 5);
                break;
        }
    }

    /// <summary>Ceiling, roof and what crowns it. They cast no shadow, so that the sun keeps the room bright.</summary>
    public static Mesh Roof(int level)
    {
        float west = CityPlan.StoreWest(level) - Thick;
        float east = CityPlan.StoreEast + Thick;
        float north = CityPlan.StoreNorth(level) + Thick;
        float height = WallHeight(level);
        float x = (west + east) / 2;
        var m = new MeshBuilder($"StoreRoof{level}");
        m.Paint(Palette.Cream).Box(x, height, north / 2 - 0.1f, east - west, 0.14f, north + 0.2f, 0);
        for (float z = 1.2f; z < north; z += 1.7f)
            m.Paint(Palette.Birch).Box(x, height - 0.14f, z, east - west - 2 * Thick, 0.15f, 0.16f, 0);
        // Lamps hang in rows and leave the heads of guests alone.
        for (float at = west + 2.2f; at < east - 1; at += 3.3f)
            for (float z = 2; z < north - 0.2f; z += 3.4f)
                m.Paint(Palette.Ink).Cylinder(at, 2.75f, z, 0.015f, height - 2.75f, 4)
                    .Paint(level < 3 ? Palette.Coral : Palette.Gold, gloss: 0.4f)
                    .Lathe(at, 2.5f, z, 12, (0.27f, 0), (0.25f, 0.06f), (0.1f, 0.22f), (0.03f, 0.28f), (0, 0.28f))
                    .Paint(Palette.LampLight, glow: 1).Ball(at, 2.51f, z, 0.12f, 0.08f, 0.12f, 8, 5);
        m.Paint(0x9cc5ae).Flat(x, height + 0.15f, north / 2 - 0.1f, east - west - 0.3f, north - 0.1f);
        float top = height + Crown(level);
        m.Pose(5.5f + 0.08f * level, top + 0.05f, 0.55f, yaw: 12, scale: 2.2f + 0.16f * level).Add(Burger()).Pose();
        StoreCrown.Add(m, level, west, east, north, height, top);
        return m.Build(0);
    }

    static float Crown(int level) => 0.75f + 0.1f * level;

    /// <summary>Awning, cornice and sign.</summary>
    public static Mesh Front(int level)
    {
        float west = CityPlan.StoreWest(level) - Thick;
        float east = CityPlan.StoreEast + Thick;
        float north = CityPlan.StoreNorth(level) + Thick;
        float height = WallHeight(level);
        float x = (west + east) / 2;
        float crown = Crown(level), top = height + crown;
        var m = new MeshBuilder($"StoreFront{level}");
        // The parapet runs round the roof, high at the front.
        m.Paint(Palette.Teal).Box(x, height, -0.16f, east - west + 0.1f, crown - 0.05f, 0.32f, 0.05f)
            .Paint(Palette.White).Box(x, top - 0.08f, -0.16f, east - west + 0.34f, 0.16f, 0.5f, 0.05f, 2);
        foreach (float side in (ReadOnlySpan<float>)[west + 0.1f, east - 0.1f])
            m.Paint(Palette.Teal).Box(side, height, north / 2, 0.28f, 0.45f, north, 0.04f)
                .Paint(Palette.White).Box(side, height + 0.42f, north / 2, 0.42f, 0.12f, north + 0.1f, 0.04f);
        m.Paint(Palette.Teal).Box(x, height, north - 0.1f, east - west, 0.45f, 0.28f, 0.04f)
            .Paint(Palette.White).Box(x, height + 0.42f, north - 0.1f, east - west + 0.14f, 0.12f, 0.42f, 0.04f);
        foreach (float side in (ReadOnlySpan<float>)[west + 0.06f, east - 0.06f])
            m.Paint(Palette.White).Box(side, 0, -0.12f, 0.34f, height, 0.34f, 0.05f)
                .Paint(Palette.DeepTeal).Box(side, 0, -0.12f, 0.42f, 0.3f, 0.42f, 0.05f);
        Awning(m, west + 0.1f, east - 0.1f, 2.98f, level);
        Sign(m, height, top, level);
        foreach (float at in (ReadOnlySpan<float>)[-1.5f, 1.3f, 4.1f]) Lantern(m, at);
        return m.Build(0.15f, 0.6f);
    }

    static void Lantern(MeshBuilder m, float x) => m
        .Paint(Palette.DeepTeal).Box(x, 1.95f, -0.22f, 0.12f, 0.3f, 0.04f, 0)
        .Bar(new(x, 2.2f, -0.22f), new(x, 2.2f, -0.4f), 0.015f, 4)
        .Lathe(x, 2.12f, -0.4f, 8, (0.11f, 0), (0.02f, 0.09f), (0, 0.09f))
        .Paint(Palette.LampLight, glow: 1).Lathe(x, 1.92f, -0.4f, 8, (0, 0), (0.06f, 0), (0.085f, 0.2f))
        .Paint(Palette.DeepTeal).Lathe(x, 1.88f, -0.4f, 8, (0, 0), (0.07f, 0.03f), (0.07f, 0.05f));

    static void Awning(MeshBuilder m, float west, float east, float high, int level)
    {
        int stripes = (int)MathF.Round((east - west) / 0.56f);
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
                m.Face(centre, a, b, b).Face(centre, b, a, a);
            }

            Vector3 Rim(int k)
            {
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

    static void Sign(MeshBuilder m, float height, float top, int level)
    {
        float y = height + 0.12f, tall = 1.15f + 0.08f * level, wide = 6.7f + 0.42f * level, letters = 0.52f + 0.03f * level;
        m.Paint(Palette.White).Box(0, y, -0.42f, wide + 0.26f, tall + 0.24f, 0.2f, 0.09f, 2)
            .Paint(Palette.Coral).Box(0, y + 0.12f, -0.5f, wide, tall, 0.16f, 0.07f, 2);
        m.Paint(Palette.White, glow: 0.8f).Write("FARM TO TABLE", 0, y + 0.12f + (tall - letters) / 2, -0.6f, letters, 0.085f);
        for (int i = 0; i < 2; i++)
        {
            float x = i == 0 ? -wide / 2 + 0.9f : wide / 2 - 0.9f;
            m.Paint(Palette.Ink).Bar(new(x, y + tall + 0.2f, -0.4f), new(x, y + tall + 0.42f, -0.75f), 0.025f)
                .Paint(Palette.LampLight, glow: 1).Ball(x, y + tall + 0.38f, -0.8f, 0.1f, 0.07f, 0.1f, 8, 5);
        }
    }

    /// <summary>The giant on the roof, 0.5 m high before it is made larger.</summary>
    static Mesh Burger()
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
