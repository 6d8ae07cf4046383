using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner in the form that the graphics card reads.</summary>
[StructLayout(LayoutKind.Sequential)]
struct CardCorner
{
    public Vector3 Position;
    /// <summary>Normal and outline direction as four signed bytes.</summary>
    public uint Normal, Push;
    public uint Colour;
    public Surface Surface;
    public JointShare Joints;
    public byte Rest;
    public Vector2 Coordinate;

    public static uint Pack(Vector3 way) => Byte(way.X) | Byte(way.Y) << 8 | Byte(way.Z) << 16;
    public static Vector3 Unpack(uint way) => new Vector3((sbyte)way, (sbyte)(way >> 8), (sbyte)(way >> 16)) / 127;
    static uint Byte(float part) => (byte)(sbyte)MathF.Round(Math.Clamp(part, -1, 1) * 127);
}

/// <summary>The triangles of one part: where they begin among the indices, and how many indices they have.</summary>
readonly record struct CardPart(int First, int Count);

/// <summary>A mesh packed for the graphics card, with its coarse form for the distance.</summary>
sealed class CardMesh(CardCorner[] corners, int[] indices, CardPart[] parts)
{
    public CardCorner[] Corners { get; } = corners;
    public int[] Indices { get; } = indices;
    public CardPart[] Parts { get; } = parts;
    /// <summary>The large pieces of each part, which come first in it.</summary>
    public CardPart[] Large { get; init; } = parts;
    /// <summary>For each shape how far every corner moves and turns, two entries a corner.</summary>
    public Vector4[] Shapes { get; init; } = [];
    public int ShapeCount { get; init; }
    public int Triangles => Indices.Length / 3;

    /// <summary>Details finer than these parts of the whole go when a thing is small, or very small, on the screen.</summary>
    const float PlainDetail = 0.05f, CoarseDetail = 0.16f;

    static readonly BlockingCollection<CardMesh> waiting = [];

    // One object: whoever asks without the lock sees both forms or none.
    sealed record Forms(CardMesh Plain, CardMesh Coarse);

    Forms? simple;
    bool isWaiting;

    static CardMesh() => new Thread(SimplifyAll) { IsBackground = true, Name = "simplifies meshes" }.Start();

    /// <summary>Whether the simpler forms are there. The first to ask has them worked out beside the game, for up to some milliseconds.</summary>
    public bool IsSimplified
    {
        get
        {
            if (simple is not null) return true;
            if (!isWaiting) waiting.Add(this);
            isWaiting = true;
            return false;
        }
    }

    /// <summary>For shadows and for things some way off; the mesh itself when it is simple already.</summary>
    public CardMesh Plain => Simple.Plain;
    public CardMesh Coarse => Simple.Coarse;

    Forms Simple => simple ?? Simplify(new());

    /// <summary>One thread with the same tools for all: the memory that each new one takes would soon end the day's share.</summary>
    static void SimplifyAll()
    {
        var tools = new CoarseMesh();
        foreach (var mesh in waiting.GetConsumingEnumerable()) mesh.Simplify(tools);
    }

    Forms Simplify(CoarseMesh tools)
    {
        lock (Corners)
        {
            if (simple is not null) return simple;
            var (plain, coarse) = tools.Of(this, Reach * PlainDetail, Reach * CoarseDetail);
            return simple = new(plain, coarse);
        }
    }

    float Reach
    {
        get
        {
            var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (ref readonly var corner in Corners.AsSpan()) (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
            return (high - low).Length() / 2;
        }
    }

    public static CardMesh Of(Mesh mesh)
    {
        var corners = new CardCorner[mesh.Corners.Count];
        var (coordinates, pushes) = (mesh.Coordinates[0], mesh.Coordinates[3]);
        for (int i = 0; i < corners.Length; i++)
        {
            uint normal = i < mesh.Normals.Count ? CardCorner.Pack(mesh.Normals[i]) : 0;
            corners[i] = new CardCorner
            {
                Position = mesh.Corners[i],
                Normal = normal,
                Push = i < pushes.Count ? CardCorner.Pack(pushes[i]) : normal,
                Colour = i < mesh.Colours.Count ? mesh.Colours[i] : uint.MaxValue,
                Surface = i < mesh.Surfaces.Count ? mesh.Surfaces[i] : default,
                Joints = i < mesh.Joints.Count ? mesh.Joints[i] : default,
                Coordinate = i < coordinates.Count ? new(coordinates[i].X, coordinates[i].Y) : default,
            };
        }
        int total = 0;
        var parts = new CardPart[mesh.Parts.Count];
        for (int p = 0; p < parts.Length; total += parts[p++].Count) parts[p] = new(total, mesh.Parts[p].Count);
        var indices = new int[total];
        for (int p = 0; p < parts.Length; p++) mesh.Parts[p].CopyTo(indices, parts[p].First);
        return new(corners, indices, parts) { ShapeCount = mesh.Shapes.Count, Shapes = ShapesOf(mesh) };
    }

    static Vector4[] ShapesOf(Mesh mesh)
    {
        var moves = new Vector4[mesh.Shapes.Count * mesh.Corners.Count * 2];
        int at = 0;
        foreach (var shape in mesh.Shapes)
            for (int i = 0; i < mesh.Corners.Count; i++)
            {
                moves[at++] = i < shape.Moves.Length ? new(shape.Moves[i], 0) : default;
                moves[at++] = i < shape.NormalMoves.Length ? new(shape.NormalMoves[i], 0) : default;
            }
        return moves;
    }
}
