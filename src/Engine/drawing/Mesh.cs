using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Triangles that game code may read and change; call <see cref="Changed"/> afterwards. All lists that are not empty
/// have one entry a corner. Triangles are clockwise as seen from outside.
/// </summary>
public sealed class Mesh(string name)
{
    public string Name { get; } = name;
    public List<Vector3> Corners { get; } = [];
    public List<Vector3> Normals { get; } = [];
    /// <summary>Packed like <see cref="Colour.Packed"/>.</summary>
    public List<uint> Colours { get; } = [];
    public List<Surface> Surfaces { get; } = [];
    /// <summary>Which joints move the corner; empty on stiff things.</summary>
    public List<JointShare> Joints { get; } = [];
    /// <summary>Four channels of texture coordinates. The first places textures, the last pushes outlines outward.</summary>
    public List<Vector3>[] Coordinates { get; } = [[], [], [], []];
    /// <summary>The triangles of each part, three corners each; the n-th part is drawn with the n-th material.</summary>
    public List<List<int>> Parts { get; } = [[]];
    public List<MeshShape> Shapes { get; } = [];

    /// <summary>Counts the changes, so that the renderer knows when to send it again.</summary>
    public int Version { get; private set; }
    public Vector3 Low { get; private set; }
    public Vector3 High { get; private set; }
    public Vector3 Centre => (Low + High) / 2;

    CardMesh? packed;

    /// <summary>As the graphics card reads it.</summary>
    internal CardMesh Packed
    {
        get
        {
            // Blocks of still things are built on several threads and share their meshes.
            lock (Corners) return packed ??= CardMesh.Of(this);
        }
    }

    /// <summary>Works out ahead of time, on any thread, what the first picture of it needs: up to a few milliseconds.</summary>
    public Mesh Prepare()
    {
        _ = Packed.Plain;
        return this;
    }

    internal int Triangles
    {
        get
        {
            int corners = 0;
            foreach (var part in Parts) corners += part.Count;
            return corners / 3;
        }
    }

    /// <summary>Whether a ray in the mesh's own space meets the outside of one of its triangles.</summary>
    public bool IsMetBy(Vector3 from, Vector3 direction)
    {
        // Rounding must leave no gap between two triangles.
        const float Edge = 1e-6f;
        // Most rays miss the whole box about it.
        Vector3 toLow = (Low - from) / direction, toHigh = (High - from) / direction, enter = Vector3.Min(toLow, toHigh), leave = Vector3.Max(toLow, toHigh);
        float leaves = MathF.Min(leave.X, MathF.Min(leave.Y, leave.Z));
        if (leaves < 0 || leaves < MathF.Max(enter.X, MathF.Max(enter.Y, enter.Z))) return false;
        var corners = CollectionsMarshal.AsSpan(Corners);
        foreach (var part in Parts)
        {
            var triangles = CollectionsMarshal.AsSpan(part);
            for (int i = 0; i + 2 < triangles.Length; i += 3)
            {
                var a = corners[triangles[i]] - from;
                var b = corners[triangles[i + 1]] - from;
                var c = corners[triangles[i + 2]] - from;
                // It passes all three sides on the same hand.
                if (Vector3.Dot(direction, Vector3.Cross(a, b)) > Edge || Vector3.Dot(direction, Vector3.Cross(b, c)) > Edge
                    || Vector3.Dot(direction, Vector3.Cross(c, a)) > Edge) continue;
                if (Vector3.Dot(a, Vector3.Cross(b, c)) < 0) return true;
            }
        }
        return false;
    }

    public Mesh Changed()
    {
        Version++;
        packed = null;
        (Low, High) = Corners.Count == 0 ? (default, default) : (Corners[0], Corners[0]);
        foreach (var corner in Corners) (Low, High) = (Vector3.Min(Low, corner), Vector3.Max(High, corner));
        return this;
    }
}

/// <summary>How a corner takes light, each from 0 to 255: the object's tint, glow at night, sway in the wind, gloss.</summary>
public readonly record struct Surface(byte Tint = 0, byte Glow = 0, byte Sway = 0, byte Gloss = 0);

/// <summary>The two joints that move a corner and how much of it follows the second, from 0 to 255.</summary>
public readonly record struct JointShare(byte First, byte Second = 0, byte SecondShare = 0);

/// <summary>A second form of the same mesh, blended in by a weight from 0 to 100: how far each corner goes and turns.</summary>
public sealed record MeshShape(string Name, Vector3[] Moves, Vector3[] NormalMoves);
