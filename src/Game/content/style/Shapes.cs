using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shapes that the game's models share, beside those of the builder itself.</summary>
static class Shapes
{
    /// <summary>What is set round a middle turns by this from one to the next, in radians: so they never stand in rows.</summary>
    public const float GoldenTurn = 2.4f;

    /// <summary>A flat rectangle that is seen from above only: markings, tiles, water.</summary>
    public static MeshBuilder Flat(this MeshBuilder m, float x, float y, float z, float width, float depth)
    {
        float west = x - width / 2, east = x + width / 2, south = z - depth / 2, north = z + depth / 2;
        return m.Face(new(west, y, south), new(west, y, north), new(east, y, north), new(east, y, south));
    }

    /// <summary>A straight round bar from one point to another, with blunt ends.</summary>
    public static MeshBuilder Bar(this MeshBuilder m, Vector3 from, Vector3 to, float radius, int sides = 6, float endRadius = -1)
    {
        if (endRadius < 0) endRadius = radius;
        var along = Maths.Normalised(to - from) * 0.4f;
        return m.Tube(sides, (from - along * radius, radius * 0.1f), (from, radius), (to, endRadius), (to + along * endRadius, endRadius * 0.1f));
    }

    /// <summary>A round surface that is seen from above: soup in a bowl, a cover in the road.</summary>
    public static MeshBuilder Disc(this MeshBuilder m, float x, float y, float z, float radius, int sides) =>
        m.Lathe(x, y, z, sides, (radius, 0), (0, 0));

    /// <summary>The same ball on the left and on the right: eyes, cheeks, wheels.</summary>
    public static MeshBuilder Balls(this MeshBuilder m, float x, float y, float z, float rx, float ry, float rz, int sides = 10, int rings = 6) =>
        m.Ball(-x, y, z, rx, ry, rz, sides, rings).Ball(x, y, z, rx, ry, rz, sides, rings);

    /// <summary>The same box on the left and on the right: posts, legs, windows.</summary>
    public static MeshBuilder Boxes(this MeshBuilder m, float x, float y, float z, float width, float height, float depth, float round = 0.04f) =>
        m.Box(-x, y, z, width, height, depth, round).Box(x, y, z, width, height, depth, round);

    /// <summary>A thin thing that is seen from both sides: a flag, a sail, an awning.</summary>
    public static MeshBuilder TwoFaces(this MeshBuilder m, Vector3 a, Vector3 b, Vector3 c, Vector3 d) => m.Face(a, b, c, d).Face(b, a, d, c);

    /// <summary>The upper half of a ball, closed below.</summary>
    public static MeshBuilder Dome(this MeshBuilder m, float x, float y, float z, float radius, float height, int sides = 14, int rings = 5)
    {
        Span<(float, float)> profile = stackalloc (float, float)[rings + 3];
        (profile[0], profile[1]) = ((0, 0), (radius, 0));
        for (int i = 0; i <= rings; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 / rings);
            profile[i + 2] = (cos * radius, sin * height);
        }
        return m.Lathe(x, y, z, sides, profile);
    }

    /// <summary>A roof with four sloping sides over the middle; its ridge runs along x when it is wider than deep.</summary>
    public static MeshBuilder Hip(this MeshBuilder m, float y, float z, float width, float height, float depth, float ridge = -1)
    {
        if (ridge < 0) ridge = MathF.Max(0, width - depth);
        var (w, d, r) = (width / 2, depth / 2, ridge / 2);
        Vector3 a = new(-w, y, z - d), b = new(w, y, z - d), c = new(w, y, z + d), e = new(-w, y, z + d);
        Vector3 left = new(-r, y + height, z), right = new(r, y + height, z);
        return m.Face(b, a, left, right).Face(e, c, right, left).Face(c, b, right, right).Face(a, e, left, left).Face(a, b, c, e);
    }

    /// <summary>A box that leans: its top is moved to the side against its foot and may be smaller.</summary>
    public static MeshBuilder Wedge(this MeshBuilder m, float x, float y, float z, float width, float height, float depth,
        float topWidth, float topDepth, float topX = 0)
    {
        Vector3 P(int sx, int sz, bool top) => top
            ? new(x + topX + sx * topWidth / 2, y + height, z + sz * topDepth / 2)
            : new(x + sx * width / 2, y, z + sz * depth / 2);
        return m.Face(P(1, -1, false), P(-1, -1, false), P(-1, -1, true), P(1, -1, true))
            .Face(P(-1, 1, false), P(1, 1, false), P(1, 1, true), P(-1, 1, true))
            .Face(P(1, 1, false), P(1, -1, false), P(1, -1, true), P(1, 1, true))
            .Face(P(-1, -1, false), P(-1, 1, false), P(-1, 1, true), P(-1, -1, true))
            .Face(P(-1, -1, true), P(-1, 1, true), P(1, 1, true), P(1, -1, true));
    }
}
