using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shapes that animals share.</summary>
static class AnimalShapes
{
    /// <summary>A body that lies along z: ovals by their place on it, half width, half height and how far they hang.</summary>
    public static MeshBuilder Lying(this MeshBuilder m, float y, int sides, params Oval[] ovals) => m
        .Pose(0, y, 0, pitch: 90).Loft(sides, ovals)
        .Pose();

    /// <summary>A patch with a wavy rim that lies on an egg-shaped body, seen from its middle in a direction. Its size is in degrees.</summary>
    public static MeshBuilder Patch(this MeshBuilder m, Vector3 middle, Vector3 radii, Vector3 towards, float size,
        float above = 0.012f, int sides = 12)
    {
        var out_ = Vector3.Normalize(towards);
        var side = Vector3.Normalize(Vector3.Cross(MathF.Abs(out_.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX, out_));
        var other = Vector3.Cross(side, out_);
        return m.Sheet(sides, 2, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            float rim = 1 + 0.16f * MathF.Sin(u * MathF.Tau * 3 + towards.X * 9) + 0.1f * MathF.Sin(u * MathF.Tau * 2 + towards.Z * 7);
            var (away, near) = MathF.SinCos(Maths.ToRadians(size * rim * (1 - v)));
            return middle + (out_ * near + (side * cos + other * sin) * away) * (radii + new Vector3(v < 0.02f ? -above : above));
        });
    }

    /// <summary>A closed lid under the skin over each eye: it comes out when the lids grow a little.</summary>
    public static MeshBuilder Lids(this MeshBuilder m, uint skin, Vector3 eye, float turn, float size, Vector3 head)
    {
        for (int side = -1; side <= 1; side += 2)
        {
            var at = head + (eye with { X = eye.X * side } - head) * 0.86f;
            m.Paint(skin)
                .Pose(at.X, at.Y, at.Z, 90, turn * side)
                .Loft(10, new(0, 1.05f * size, 1.25f * size), new(0.4f * size, 0.85f * size, 1.0f * size), new(0.62f * size, 0, 0));
            // The lashes of a closed eye smile.
            m.Paint(0x4a343a)
                .Pose(at.X, at.Y, at.Z, 0, turn * side)
                .Tube(4, (new(-0.8f * size, 0.05f * size, 0.4f * size), 0.05f * size),
                    (new(-0.4f * size, -0.22f * size, 0.58f * size), 0.1f * size),
                    (new(0.4f * size, -0.22f * size, 0.58f * size), 0.1f * size),
                    (new(0.8f * size, 0.05f * size, 0.4f * size), 0.05f * size))
                .Pose();
        }
        return m;
    }
}
