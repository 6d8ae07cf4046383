/*
 * Tests spheres and boxes against six planes taken from a world-to-clip matrix. The planes face
 * inward with normals of length one, so a dot product gives the distance inside, and a shape is
 * dropped only when it lies wholly beyond one plane.
 */
using System.Numerics;

namespace Engine;

/// <summary>The six planes round what a view shows.</summary>
readonly struct Frustum
{
    readonly Vector4 left, right, low, high, near, far;

    public Frustum(in Matrix4x4 toClip)
    {
        // Points are row vectors here, so clip x, y, z and w come from the matrix's columns;
        // transposed, they read as rows.
        var m = Matrix4x4.Transpose(toClip);
        Vector4 x = new(m.M11, m.M12, m.M13, m.M14), y = new(m.M21, m.M22, m.M23, m.M24), z = new(m.M31, m.M32, m.M33, m.M34), w = new(m.M41, m.M42, m.M43, m.M44);
        (left, right, low, high, near, far) = (Even(w + x), Even(w - x), Even(w + y), Even(w - y), Even(w + z), Even(w - z));

        static Vector4 Even(Vector4 plane) => plane / new Vector3(plane.X, plane.Y, plane.Z).Length();
    }

    public bool Sees(Vector3 centre, float reach)
    {
        var at = new Vector4(centre, 1);
        return Vector4.Dot(left, at) > -reach && Vector4.Dot(right, at) > -reach && Vector4.Dot(low, at) > -reach
            && Vector4.Dot(high, at) > -reach && Vector4.Dot(near, at) > -reach && Vector4.Dot(far, at) > -reach;
    }

    public bool Sees(in Bounds box)
    {
        var (centre, half) = (new Vector4(box.Centre, 1), new Vector4(box.HalfSize, 0));
        return Touches(left) && Touches(right) && Touches(low) && Touches(high) && Touches(near) && Touches(far);

        // Normal (0.6, 0.8, 0) with half size (1, 2, 1) reaches 2.2.
        bool Touches(Vector4 plane) => Vector4.Dot(plane, centre) > -Vector4.Dot(Vector4.Abs(plane), half);
    }
}
