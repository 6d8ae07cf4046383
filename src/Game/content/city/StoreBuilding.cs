using Engine;

namespace Game;

/// <summary>The store at each of its levels: the same friendly front, longer, higher and richer each time.</summary>
static partial class StoreBuilding
{
    const float Thick = 0.2f;

    // Each wall of the room has a colour of its own: to the street and the kitchen, to the lane, at the back.
    const uint Peach = 0xf0c896, Sage = 0xa9d0b4, Rose = 0xf0b094;

    /// <summary>An opening in a wall, along it and upwards.</summary>
    readonly record struct Hole(float From, float To, float Bottom, float Top);

    static float WallHeight(int level) => 3.3f + 0.12f * level;

    /// <summary>The outer edges of the building; its front lies at z = 0.</summary>
    static (float West, float East, float North, float Height) Outline(int level) =>
        (CityPlan.StoreWest(level) - Thick, CityPlan.StoreEast + Thick, CityPlan.StoreNorth(level) + Thick, WallHeight(level));

    /// <summary>Floor and walls with what hangs on them.</summary>
    public static Mesh Walls(int level)
    {
        float west = CityPlan.StoreWest(level), east = CityPlan.StoreEast, north = CityPlan.StoreNorth(level);
        float height = WallHeight(level);
        var m = new MeshBuilder($"StoreWalls{level}");
        Floor(m, west, east, north, level);

        // The front, from left to right: show windows of later levels, hand-off window, door, two counters.
        var front = new List<Hole>();
        for (int i = level; i >= 1; i--) front.Add(new(-7 - 2 * i + 0.25f, -7 - 2 * i + 1.75f, 0.75f, 2.5f));
        foreach (var (from, to) in CityPlan.StoreOpenings) front.Add(new(from, to, from < 0 && to > 0 ? 0 : 1, 2.55f));
        Wall(m.Pose(0, 0, -Thick / 2), west - Thick, east + Thick, height, front, Peach, isFront: true, inside: 1);

        // To the farm: the staff's door and a small window.
        Wall(m.Pose(east + Thick / 2, 0, 0, yaw: -90), 0, north, height, [new(CityPlan.StaffDoor.From, CityPlan.StaffDoor.To, 0, 2.4f), new(3, 3.6f, 1.5f, 2.4f)], Peach, inside: 1);

        var side = new List<Hole>();
        for (float z = 1.2f; z + 1.4f < north; z += 2.6f) side.Add(new(z, z + 1.4f, 1, 2.4f));
        Wall(m.Pose(west - Thick / 2, 0, 0, yaw: -90), 0, north, height, side, Sage);

        var back = new List<Hole>();
        for (float x = west + 1.5f; x + 1.6f < east; x += 4) back.Add(new(x, x + 1.6f, 1.55f, 2.5f));
        Wall(m.Pose(0, 0, north + Thick / 2), west - Thick, east + Thick, height, back, Rose);

        m.Pose();
        Outside(m, west - Thick, east + Thick, north + Thick, height);
        Inside(m, west, east, north);
        return m.Build(0.14f, 0.6f);
    }

    /// <summary>A wall along x with openings, each with a frame; the band at its foot has the colour of the trim.</summary>
    static void Wall(MeshBuilder m, float from, float to, float height, List<Hole> holes, uint lining, bool isFront = false, int inside = -1)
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
            m.Paint(isFront ? 0xffe0b4u : Palette.Cream).Box(x, foot, 0, width, high - foot, Thick, 0)
                .Paint(lining).Box(x, foot, inside * Thick / 2, width, high - foot, 0.012f, 0);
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
}
