using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What never moves on one piece of ground, melted into a single mesh with a part for each material.</summary>
sealed class StillBlock(Vector4 ground)
{
    /// <summary>Metres: what its views from some way and from afar do without.</summary>
    const float PlainDetail = 0.05f, CoarseDetail = 0.12f;

    readonly List<(MeshRenderer Renderer, int Pose, int Mesh)> members = [];
    // What the next mesh is made from: while it is built the game may go on changing its things.
    readonly List<Piece> pieces = [];
    (CardMesh[] Forms, Bounds Bounds, List<(Material, bool)> Parts)? built;

    /// <summary>One drawing of a thing; the first one of each begins a new mesh.</summary>
    readonly record struct Piece(
        bool IsFirst, Mesh Mesh, int Version, int Part, Material Material, bool CastsShadow, Matrix4x4 World, Colour Tint, Colour OwnColour, bool IsCut);

    /// <summary>By <see cref="BlockForm"/>; none once the graphics card has it.</summary>
    public CardMesh?[] Forms { get; private set; } = new CardMesh?[3];
    public List<(Material Material, bool CastsShadow)> Parts { get; private set; } = [];
    public Bounds Bounds { get; private set; }
    /// <summary>Counts the buildings, so that the renderer knows when to send it again.</summary>
    public int Version { get; private set; }
    public bool IsChanged { get; private set; }

    public void Add(MeshRenderer renderer)
    {
        members.Add((renderer, 0, 0));
        renderer.Blocks.Add(this);
        IsChanged = true;
    }

    public void Remove(MeshRenderer renderer)
    {
        members.RemoveAll(member => member.Renderer == renderer);
        IsChanged = true;
    }

    public void Change() => IsChanged = true;

    /// <summary>Looks whether something moved although it should not.</summary>
    public void Check()
    {
        foreach (var (renderer, pose, mesh) in members)
            if (renderer.Object.PoseStamp != pose || renderer.Mesh?.Version != mesh) IsChanged = true;
    }

    /// <summary>Reads its things, which only the game's own thread may do.</summary>
    public void Prepare()
    {
        IsChanged = false;
        pieces.Clear();
        foreach (ref var member in CollectionsMarshal.AsSpan(members))
        {
            var renderer = member.Renderer;
            var world = renderer.Object.World;
            member = (renderer, renderer.Object.PoseStamp, renderer.Mesh?.Version ?? -1);
            for (int i = 0; renderer.Mesh is { } mesh && i < renderer.DrawnCount; i++)
            {
                var (part, material) = renderer.Drawn(i);
                pieces.Add(new(i == 0, mesh, mesh.Version, part, material, renderer.CastsShadow, world, renderer.Tint, renderer.OwnColour, renderer.Blocks.Count > 1));
            }
        }
    }

    /// <summary>Whether anything stands here now. An empty block keeps its mesh: the next morning mostly brings the same things.</summary>
    public bool IsShown => members.Count > 0;

    // A number for all that the mesh was made from; 0 when there is none.
    int source;

    /// <summary>On any thread.</summary>
    public void Build(Melt melt, CoarseMesh coarse)
    {
        if (pieces.Count == 0) return;
        var all = new HashCode();
        foreach (var piece in pieces) all.Add(piece);
        int wanted = all.ToHashCode();
        if (source == wanted) return;
        source = wanted;
        var parts = new List<(Material, bool)>();
        melt.Clear();
        foreach (var piece in pieces)
        {
            var mesh = piece.Mesh.Packed;
            if (piece.IsFirst) melt.Begin(mesh);
            int place = parts.IndexOf((piece.Material, piece.CastsShadow));
            if (place < 0)
            {
                place = parts.Count;
                parts.Add((piece.Material, piece.CastsShadow));
            }
            melt.Add(place, mesh, piece.Part, piece.World, piece.Tint, piece.OwnColour, piece.IsCut ? ground : null);
        }
        var fine = melt.Finish();
        var (far, plain) = coarse.Of(fine, CoarseDetail, PlainDetail);
        built = ([fine, plain, far], melt.Bounds, parts);
    }

    /// <summary>From now on the new mesh is drawn, if there is one.</summary>
    public void Show()
    {
        pieces.Clear();
        if (built is not var (forms, bounds, parts)) return;
        (Forms, Bounds, Parts, built) = (forms, bounds, parts, null);
        Version++;
    }

    /// <summary>A new window has nothing yet: what the old one took is made again.</summary>
    public void Renew()
    {
        if (Forms.Contains(null)) (IsChanged, source, Parts) = (true, 0, []);
    }
}

/// <summary>What a block is drawn by from near, from some way off and from afar; the plain one is good enough for near shadows.</summary>
enum BlockForm { Fine, Plain, Coarse }
