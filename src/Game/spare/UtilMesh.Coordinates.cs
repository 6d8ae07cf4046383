/*
 * Computes texture coordinates from the corners and normals of a mesh. Most methods only choose a
 * rule for placing a corner; _ByCorner or _ByTriangle runs it over the mesh, and _Write stores the
 * result in channel 0 and returns it. _UVMapCreateUV6 differs: it leaves its mesh alone and
 * returns another one.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Ways to lay a texture on a mesh. Each writes the first channel.</summary>
public static partial class UtilMesh
{
    /// <summary>
    /// A normal with less sideways length than this counts as upright, which keeps _UVMapCreateUV9
    /// from dividing by almost nothing.
    /// </summary>
    const float Shortest = 1e-5f;

    /// <summary>Lays the texture once over the front.</summary>
    public static Vector2[] UVMapCreateUVMap(Mesh mesh) => _UVMapCreateUVMain2(mesh);

    public static Vector2[] _UVMapCreateUVMain(Mesh mesh)
    {
        var coordinates = Array.ConvertAll(_OverFront(mesh), static at => Vector2.Clamp(at, Vector2.Zero, Vector2.One));
        return _Write(mesh, coordinates);
    }

    public static Vector2[] _UVMapCreateUVMain2(Mesh mesh) => _Write(mesh, _OverFront(mesh));

    /// <summary>Each triangle from the side that it faces; one that faces two sides alike stays at 0.</summary>
    public static Vector2[] _UVMapCreateUV1(Mesh mesh) => _ByTriangle(mesh, static (corner, normal) =>
    {
        var way = Vector3.Abs(normal);
        // Strict comparisons let a tie fall through to null: a normal with equal x and y, and a
        // smaller z, picks no side.
        return way.X > MathF.Max(way.Y, way.Z) ? new(corner.Z, corner.Y)
            : way.Y > MathF.Max(way.X, way.Z) ? new(corner.X, corner.Z)
            : way.Z > MathF.Max(way.X, way.Y) ? new(corner.X, corner.Y) : null;
    });

    /// <summary>From above.</summary>
    public static Vector2[] _UVMapCreateUV2(Mesh mesh) => _ByCorner(mesh, static (corner, _) => new(corner.X, corner.Z));

    /// <summary>From the front, lying on its side.</summary>
    public static Vector2[] _UVMapCreateUV3(Mesh mesh) => _ByCorner(mesh, static (corner, _) => new(corner.Y, corner.X));

    /// <summary>Each corner from the side that its normal shows.</summary>
    public static Vector2[] _UVMapCreateUV4(Mesh mesh) => _ByCorner(mesh, static (corner, normal) =>
        MathF.Abs(normal.Y) > 0.5f ? new(corner.X, corner.Z) : MathF.Abs(normal.X) > 0.5f ? new(corner.Z, corner.Y) : new(corner.X, corner.Y));

    /// <summary>
    /// With the generator's defaults the copy's first channel is the source's second one, and the
    /// copy's other three are empty.
    /// </summary>
    public static Mesh? _UVMapCreateUV6(Mesh mesh) => new UVGenerator { Source = mesh }.Generate();

    /// <summary>
    /// Takes every three corners in list order as a triangle and ignores the indices in Parts.
    /// </summary>
    public static Vector2[] _UVMapCreateUV8(Mesh mesh) => _Write(mesh, UVCalculator.CalculateUVs(mesh.Corners, 1));

    /// <summary>Round the upright axis.</summary>
    public static Vector2[] _UVMapCreateUV9(Mesh mesh) => _ByCorner(mesh, static (corner, normal) =>
    {
        float length = new Vector2(normal.X, normal.Z).Length();
        // Only the sideways part of the normal counts: for (0.6, 0.8, 0) the length is 0.6, so a
        // corner at z = 2 gets 2 * 0.6 / 0.6 = 2.
        return new(length > Shortest ? corner.Z * normal.X / length : 0, corner.Y);
    });

    public static Vector2[] _UVMapCreateUV10(Mesh mesh) => _ByCorner(mesh, static (_, _) => new(RandomGenerator.Instance.value, RandomGenerator.Instance.value));

    /// <summary>Each triangle as seen straight from before it.</summary>
    public static Vector2[] _UVMapCreateUV11(Mesh mesh) => _ByTriangle(mesh, static (corner, normal) =>
    {
        // Undoing the rotation towards the normal lays the triangle flat before the viewer, so
        // dropping z keeps its shape.
        var seen = Vector3.Transform(corner, Quaternion.Inverse(Maths.LookRotation(normal)));
        return new(seen.X, seen.Y);
    });

    static Vector2[] _OverFront(Mesh mesh)
    {
        _CalculateVertexMinMax(mesh.Corners, out var min, out var max);
        var size = max - min;
        // With x from -1 to 3, a corner at x = 0 gets 1 / 4 = 0.25. A mesh that is flat along an
        // axis gets 0 there, since its size can't divide.
        return [.. mesh.Corners.Select(corner => new Vector2(size.X > 0 ? (corner.X - min.X) / size.X : 0, size.Y > 0 ? (corner.Y - min.Y) / size.Y : 0))];
    }

    static Vector2[] _ByCorner(Mesh mesh, Func<Vector3, Vector3, Vector2> place) =>
        _Write(mesh, [.. mesh.Corners.Select((corner, i) => place(corner, i < mesh.Normals.Count ? mesh.Normals[i] : Vector3.Zero))]);

    static Vector2[] _ByTriangle(Mesh mesh, Func<Vector3, Vector3, Vector2?> place)
    {
        var coordinates = new Vector2[mesh.Corners.Count];
        foreach (var part in mesh.Parts)
            for (int first = 0; first + 2 < part.Count; first += 3)
            {
                var a = mesh.Corners[part[first]];
                var normal = Maths.Normalised(Vector3.Cross(mesh.Corners[part[first + 1]] - a, mesh.Corners[part[first + 2]] - a));
                // Where place gives null, the corner keeps 0 or what an earlier triangle wrote. Of
                // triangles sharing a corner, the last with an answer wins.
                for (int i = first; i < first + 3; i++) coordinates[part[i]] = place(mesh.Corners[part[i]], normal) ?? coordinates[part[i]];
            }
        return _Write(mesh, coordinates);
    }

    static Vector2[] _Write(Mesh mesh, Vector2[] coordinates)
    {
        // Without clearing, new coordinates would pile up behind the old ones and no longer match
        // the corners by index.
        mesh.Coordinates[0].Clear();
        foreach (var at in coordinates) mesh.Coordinates[0].Add(new(at, 0));
        mesh.Changed();
        return coordinates;
    }
}
