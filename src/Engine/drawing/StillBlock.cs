using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What never moves on one piece of ground, melted into a single mesh with a part for each material.</summary>
sealed class StillBlock(Vector4 ground)
{
    /// <summary>Metres: what its views from some way and from afar do without.</summary>
    const float PlainDetail = 0.05f, CoarseDetail = 0.12f;

    readonly List<(MeshRenderer Renderer, int Pose, int Mesh)> members = [];

    public CardMesh Fine { get; private set; } = Empty;
    public CardMesh Coarse { get; private set; } = Empty;
    /// <summary>Simpler than the fine one, and good enough for shadows.</summary>
    public CardMesh Plain { get; private set; } = Empty;
    public List<(Material Material, bool CastsShadow)> Parts { get; } = [];
    public Bounds Bounds { get; private set; }
    /// <summary>Counts the buildings, so that the renderer knows when to send it again.</summary>
    public int Version { get; private set; }
    public bool IsChanged { get; private set; }

    static CardMesh Empty => new([], [], []);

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

    /// <summary>Reads the places of its things: objects work them out when asked, which only one thread may do.</summary>
    public void Prepare()
    {
        foreach (ref var member in CollectionsMarshal.AsSpan(members))
        {
            _ = member.Renderer.Object.World;
            member = (member.Renderer, member.Renderer.Object.PoseStamp, member.Renderer.Mesh?.Version ?? -1);
        }
    }

    /// <summary>Whether anything stands here now. An empty block keeps its mesh: the next morning mostly brings the same things.</summary>
    public bool IsShown => members.Count > 0;

    // A number for all that the mesh was made from; 0 when there is none.
    int source;

    int SourceOfMembers()
    {
        var all = new HashCode();
        foreach (var (renderer, _, version) in members)
        {
            all.Add((renderer.Mesh, version, renderer.Object.World, renderer.Tint, renderer.OwnColour, renderer.CastsShadow, renderer.Blocks.Count > 1));
            for (int i = 0; renderer.Mesh is not null && i < renderer.DrawnCount; i++) all.Add(renderer.Drawn(i));
        }
        return all.ToHashCode();
    }

    public void Build(Melt melt, CoarseMesh coarse)
    {
        IsChanged = false;
        if (!IsShown) return;
        int wanted = SourceOfMembers();
        if (source == wanted) return;
        source = wanted;
        Version++;
        Parts.Clear();
        melt.Clear();
        foreach (var (renderer, _, _) in members)
        {
            if (renderer.Mesh?.Packed is not { } mesh) continue;
            melt.Begin(mesh);
            for (int i = 0; i < renderer.DrawnCount; i++)
            {
                var (part, material) = renderer.Drawn(i);
                int place = Parts.IndexOf((material, renderer.CastsShadow));
                if (place < 0)
                {
                    place = Parts.Count;
                    Parts.Add((material, renderer.CastsShadow));
                }
                melt.Add(place, mesh, part, renderer.Object.World, renderer.Tint, renderer.OwnColour, renderer.Blocks.Count > 1 ? ground : null);
            }
        }
        (Fine, Bounds) = (melt.Finish(), melt.Bounds);
        (Coarse, Plain) = coarse.Of(Fine, CoarseDetail, PlainDetail);
    }

    /// <summary>A new window has nothing yet.</summary>
    public void Renew() => (IsChanged, source) = (true, 0);

    /// <summary>The graphics card has it now.</summary>
    public void Forget() => (Fine, Coarse, Plain) = (Empty, Empty, Empty);
}
