using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What never moves on one piece of ground, melted into a single mesh with a part for each material.</summary>
sealed class StillBlock
{
    /// <summary>Metres: the block's coarse form is seen from afar and does without finer details.</summary>
    const float Detail = 0.12f;

    readonly List<(MeshRenderer Renderer, int Pose, int Mesh)> members = [];

    public CardMesh Fine { get; private set; } = new([], [], []);
    public CardMesh Coarse { get; private set; } = new([], [], []);
    public List<(Material Material, bool CastsShadow)> Parts { get; } = [];
    public Bounds Bounds { get; private set; }
    /// <summary>Counts the buildings, so that the renderer knows when to send it again.</summary>
    public int Version { get; private set; }
    public bool IsChanged { get; private set; }

    public void Add(MeshRenderer renderer)
    {
        members.Add((renderer, 0, 0));
        renderer.Block = this;
        IsChanged = true;
    }

    public void Remove(MeshRenderer renderer)
    {
        members.RemoveAll(member => member.Renderer == renderer);
        renderer.Block = null;
        IsChanged = true;
    }

    public void Change() => IsChanged = true;

    /// <summary>Looks whether something moved although it should not.</summary>
    public void Check()
    {
        foreach (var (renderer, pose, mesh) in members)
            if (renderer.Object.PoseStamp != pose || renderer.Mesh?.Version != mesh) IsChanged = true;
    }

    public void Build()
    {
        IsChanged = false;
        Version++;
        Parts.Clear();
        var melt = new Melt();
        foreach (ref var member in CollectionsMarshal.AsSpan(members))
        {
            var renderer = member.Renderer;
            if (renderer.Mesh is not { } mesh) continue;
            var card = mesh.Packed;
            member = (renderer, renderer.Object.PoseStamp, mesh.Version);
            var world = renderer.Object.World;
            Melt(melt, card, renderer, world);
        }
        (Fine, Bounds) = (melt.Finish(), melt.Bounds);
        Coarse = CoarseMesh.Of(Fine, Detail);
    }

    /// <summary>The graphics card has it now.</summary>
    public void Forget() => (Fine, Coarse) = (new([], [], []), new([], [], []));

    void Melt(Melt into, CardMesh mesh, MeshRenderer renderer, in Matrix4x4 world)
    {
        int start = into.Add(mesh, world, renderer.Tint, renderer.OwnColour);
        bool isMirrored = world.GetDeterminant() < 0;
        for (int i = 0; i < renderer.DrawnCount; i++)
        {
            var (part, material) = renderer.Drawn(i);
            int place = Parts.IndexOf((material, renderer.CastsShadow));
            if (place < 0)
            {
                place = Parts.Count;
                Parts.Add((material, renderer.CastsShadow));
            }
            into.AddTriangles(place, mesh, part, start, isMirrored);
        }
    }
}

/// <summary>Collects the corners and triangles of many things that stand in the world.</summary>
sealed class Melt
{
    readonly List<CardCorner> corners = [];
    readonly List<List<int>> parts = [];
    Vector3 low = new(float.MaxValue), high = new(float.MinValue);

    public Bounds Bounds => corners.Count == 0 ? default : new(low, high);

    public int Add(CardMesh mesh, in Matrix4x4 world, Colour tint, Colour own)
    {
        int start = corners.Count;
        CollectionsMarshal.SetCount(corners, start + mesh.Corners.Length);
        var into = CollectionsMarshal.AsSpan(corners)[start..];
        bool isPainted = tint != Colour.White || own != Colour.White;
        for (int i = 0; i < into.Length; i++)
        {
            var corner = mesh.Corners[i];
            corner.Position = Vector3.Transform(corner.Position, world);
            corner.Normal = Turn(corner.Normal, world);
            corner.Push = corner.Normal;
            if (isPainted) corner.Colour = Paint(corner, tint, own);
            corner.Surface = corner.Surface with { Tint = 0 };
            (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
            into[i] = corner;
        }
        return start;

        static uint Turn(uint normal, in Matrix4x4 world) => CardCorner.Pack(Maths.Normalised(Vector3.TransformNormal(CardCorner.Unpack(normal), world)));
    }

    static uint Paint(in CardCorner corner, Colour tint, Colour own)
    {
        float share = corner.Surface.Tint / 255f;
        var colour = new Vector4(corner.Colour & 255, corner.Colour >> 8 & 255, corner.Colour >> 16 & 255, corner.Colour >> 24) / 255;
        return Colour.From(colour * Vector4.Lerp(Vector4.One, tint.Vector with { W = 1 }, share) * own.Vector).Packed;
    }

    public void AddTriangles(int place, CardMesh mesh, int part, int start, bool isMirrored)
    {
        while (parts.Count <= place) parts.Add([]);
        var into = parts[place];
        var (first, count) = part < 0 ? (0, mesh.Indices.Length) : (mesh.Parts[part].First, mesh.Parts[part].Count);
        for (int i = first; i < first + count; i += 3)
        {
            var (a, b, c) = (start + mesh.Indices[i], start + mesh.Indices[i + 1], start + mesh.Indices[i + 2]);
            into.Add(a);
            into.Add(isMirrored ? c : b);
            into.Add(isMirrored ? b : c);
        }
    }

    public CardMesh Finish()
    {
        var ranges = new CardPart[parts.Count];
        int total = 0;
        for (int i = 0; i < ranges.Length; total += ranges[i++].Count) ranges[i] = new(total, parts[i].Count);
        var indices = new int[total];
        for (int i = 0; i < ranges.Length; i++) parts[i].CopyTo(indices, ranges[i].First);
        return new([.. corners], indices, ranges);
    }
}
