/*
 * Copies meshes, hands them to renderers and measures the box around their corners. Copy does the
 * work for DuplicateMesh and for UVGenerator, and the bounds and centre methods all rest on
 * _CalculateVertexMinMax.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Measures, copies and exchanges meshes.</summary>
public static partial class UtilMesh
{
    /// <summary>A mesh of its own with everything that the other one has.</summary>
    public static Mesh DuplicateMesh(Mesh mesh, string suffix)
    {
        var copy = new Mesh(mesh.Name + suffix);
        Copy(mesh, copy);
        return copy.Changed();
    }

    /// <summary>
    /// Refills the lists that the goal already has, so it must be another mesh than the source:
    /// clearing would empty both. It doesn't call Changed; the caller does that once its own edits
    /// are done.
    /// </summary>
    internal static void Copy(Mesh from, Mesh to)
    {
        Fill(from.Corners, to.Corners);
        Fill(from.Normals, to.Normals);
        Fill(from.Colours, to.Colours);
        Fill(from.Surfaces, to.Surfaces);
        Fill(from.Joints, to.Joints);
        Fill(from.Shapes, to.Shapes);
        for (int channel = 0; channel < from.Coordinates.Length; channel++) Fill(from.Coordinates[channel], to.Coordinates[channel]);
        to.Parts.Clear();
        // Each part becomes a new list, so later edits to the copy's indices don't reach the
        // source.
        foreach (var part in from.Parts) to.Parts.Add([.. part]);

        static void Fill<T>(List<T> source, List<T> goal)
        {
            goal.Clear();
            goal.AddRange(source);
        }
    }

    /// <summary>Gives the mesh to the first thing from here down that shows one; false when nothing does.</summary>
    public static bool SetNewMesh(SceneObject? go, Mesh mesh)
    {
        if (go?.GetBelow<MeshRenderer>(inactive: true) is not { } renderer) return false;
        renderer.Mesh = mesh;
        return true;
    }

    public static void _CalculateVertexMinMax(IReadOnlyList<Vector3> vertices, out Vector3 min, out Vector3 max)
    {
        // Starting from the first corner keeps the origin out of the box unless the mesh reaches
        // it. Without corners both ends are zero.
        min = max = vertices.Count > 0 ? vertices[0] : Vector3.Zero;
        foreach (var vertex in vertices) (min, max) = (Vector3.Min(min, vertex), Vector3.Max(max, vertex));
    }

    public static void GetMeshBounds(IReadOnlyList<Vector3>? verts, out Vector3 boundCenter, out Vector3 boundHalfSize)
    {
        // Null counts as no corners and gives a zero centre and size.
        _CalculateVertexMinMax(verts ?? [], out var min, out var max);
        // With x from 1 to 5 the half size is 2 and the centre 1 + 2 = 3.
        boundHalfSize = (max - min) / 2;
        boundCenter = min + boundHalfSize;
    }

    public static void GetMeshBounds(Mesh? mesh, out Vector3 boundCenter, out Vector3 boundHalfSize) => GetMeshBounds(mesh?.Corners, out boundCenter, out boundHalfSize);

    /// <summary>
    /// The middle of the box, not the average of the corners.
    /// </summary>
    public static Vector3 GetMeshCenter(Mesh? mesh)
    {
        GetMeshBounds(mesh, out var centre, out _);
        return centre;
    }
}
