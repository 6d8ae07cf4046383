using System.Numerics;

namespace Engine;

/// <summary>The softer shapes: cans, cut-out boards, rings, blades and flat sheets.</summary>
public sealed partial class MeshBuilder
{
    /// <summary>A cylinder whose rims are rounded; the top may be narrower or wider.</summary>
    public MeshBuilder Can(float x, float y, float z, float radius, float height, float round = 0.03f, int sides = 12, float top = -1)
    {
        if (top < 0) top = radius;
        round = MathF.Min(round, MathF.Min(MathF.Min(radius, top), height / 2));
        const float Near = 0.3f;
        return Lathe(x, y, z, sides, (0, 0), (radius - round, 0), (radius - round * Near, round * Near), (radius, round),
            (top, height - round), (top - round * Near, height - round * Near), (top - round, height), (0, height));
    }

    /// <summary>An upright board in the form of an outline that its middle can see all of, with soft edges; it looks along z.</summary>
    public MeshBuilder Board(float x, float y, float z, float depth, float round, params ReadOnlySpan<(float X, float Y)> outline)
    {
        int count = outline.Length;
        var middle = Vector2.Zero;
        foreach (var (px, py) in outline) middle += new Vector2(px, py) / count;
        float area = 0;
        for (int i = 0; i < count; i++) area += outline[i].X * outline[(i + 1) % count].Y - outline[(i + 1) % count].X * outline[i].Y;
        float way = area > 0 ? 1 : -1;
        round = MathF.Min(round, depth / 2);
        // From the front face over the soft rim to the back face.
        ReadOnlySpan<(float In, float Z, float Lean)> rings = [(round, depth / 2, 1), (0, depth / 2 - round, 0.3f), (0, round - depth / 2, -0.3f), (round, -depth / 2, -1)];
        int start = mesh.Corners.Count;
        foreach (var ring in rings)
            for (int i = 0; i <= count; i++)
            {
                var outward = Outward(outline, i, middle, way);
                var place = At(outline, i) - outward * ring.In;
                Add(new(x + place.X, y + place.Y, z + ring.Z), Vector3.Normalize(new(outward * (1 - MathF.Abs(ring.Lean) * 0.5f), ring.Lean)));
            }
        Grid(start, rings.Length, count + 1);
        for (int face = 0; face < 2; face++)
        {
            int first = mesh.Corners.Count;
            var normal = new Vector3(0, 0, face == 0 ? 1 : -1);
            Add(new(x + middle.X, y + middle.Y, z + normal.Z * depth / 2), normal);
            for (int i = 0; i <= count; i++)
            {
                var at = At(outline, i) - Outward(outline, i, middle, way) * round;
                Add(new(x + at.X, y + at.Y, z + normal.Z * depth / 2), normal);
            }
            for (int i = 0; i < count; i++) Triangle(first, first + 1 + i, first + 2 + i);
        }
        return this;

        static Vector2 Outward(ReadOnlySpan<(float X, float Y)> outline, int i, Vector2 middle, float way)
        {
            var at = At(outline, i);
            var edges = Vector2.Normalize(at - At(outline, i - 1)) + Vector2.Normalize(At(outline, i + 1) - at);
            return Vector2.Normalize(edges.LengthSquared() < 1e-6f ? at - middle : new Vector2(edges.Y, -edges.X) * way);
        }

        static Vector2 At(ReadOnlySpan<(float X, float Y)> outline, int i)
        {
            var (px, py) = outline[(i + outline.Length) % outline.Length];
            return new(px, py);
        }
    }

    /// <summary>A lying ring, like a tyre on the ground; the radius runs to the middle of the bar.</summary>
    public MeshBuilder Ring(float x, float y, float z, float radius, float bar, int sides = 16, int round = 6)
    {
        int start = mesh.Corners.Count;
        for (int i = 0; i <= sides; i++)
            for (int j = 0; j <= round; j++)
            {
                var (sinI, cosI) = MathF.SinCos(i % sides * MathF.Tau / sides);
                var (sinJ, cosJ) = MathF.SinCos(j % round * MathF.Tau / round);
                float r = radius + cosJ * bar;
                Add(new(x + cosI * r, y + bar + sinJ * bar, z + sinI * r), new(cosI * cosJ, sinJ, sinI * cosJ));
            }
        Grid(start, sides + 1, round + 1);
        return this;
    }

    /// <summary>A leaf seen from both sides: it rises from the first point, is widest before the middle and bows down to its tip.</summary>
    public MeshBuilder Blade(Vector3 from, Vector3 tip, float width, float bow = 0.1f, int steps = 3)
    {
        var along = tip - from;
        var side = Maths.Normalised(Vector3.Cross(along, Vector3.UnitY));
        if (side == Vector3.Zero) side = Vector3.UnitX;
        var up = Maths.Normalised(Vector3.Cross(side, along));
        for (int face = 0; face < 2; face++)
        {
            int start = mesh.Corners.Count;
            for (int i = 0; i <= steps; i++)
            {
                float t = (float)i / steps, half = width / 2 * MathF.Sin(MathF.PI * MathF.Pow(0.08f + 0.92f * t, 0.7f));
                var middle = from + along * t + up * (bow * 4 * t * (1 - t));
                var normal = Maths.Normalised(up + along * ((t - 0.5f) * 2 * bow)) * (face == 0 ? 1 : -1);
                for (int s = -1; s <= 1; s++) Add(middle + side * (s * half) + up * (MathF.Abs(s) * half * 0.35f), normal);
            }
            Grid(start, steps + 1, 3);
        }
        return this;
    }
}
