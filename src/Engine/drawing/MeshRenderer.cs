using System.Numerics;

namespace Engine;

/// <summary>Draws a mesh where its object stands. A part without a material of its own shows its painted corners.</summary>
public sealed class MeshRenderer : Component
{
    static readonly List<MeshRenderer> moving = [];

    static MeshRenderer() => Run.OnEnd(() =>
    {
        moving.Clear();
        Outlined.Clear();
        StillBlocks.Reset();
    });

    /// <summary>Everything that may be seen now, except what is melted into blocks. The order changes when one goes.</summary>
    internal static List<MeshRenderer> Moving => moving;

    Mesh? mesh;
    Colour tint = Colour.White;
    bool isStill, castsShadow = true;
    SceneObject[] joints = [];
    float[] weights = [];
    int outlineCount;

    public MeshRenderer() => Materials = new(this);

    public Mesh? Mesh
    {
        get => mesh;
        set
        {
            if (mesh == value) return;
            mesh = value;
            Change();
        }
    }

    /// <summary>
    /// The n-th draws the n-th part; any beyond the last part draws that part again. Parts beyond the last material do not
    /// show, but without any material the whole mesh does, as it is painted.
    /// </summary>
    public MaterialList Materials { get; }

    /// <summary>How many times something of the mesh is drawn, outlines aside.</summary>
    internal int DrawnCount => Math.Max(Materials.Count - outlineCount, 1);

    /// <summary>What the n-th drawing shows: a part of the mesh, or all of it when the part is -1.</summary>
    internal (int Part, Material Material) Drawn(int index)
    {
        if (Materials.Count == outlineCount) return (-1, Material.Painted);
        int seen = 0;
        foreach (var material in Materials)
            if (!material.IsOutline && seen++ == index) return (Math.Min(index, mesh!.Parts.Count - 1), material);
        return default;
    }

    /// <summary>Colours the corners that take a tint.</summary>
    public Colour Tint
    {
        get => tint;
        set
        {
            if (tint == value) return;
            tint = value;
            Change();
        }
    }

    /// <summary>Never moves while it is shown: the renderer melts it into one mesh with its neighbours.</summary>
    public bool IsStill
    {
        get => isStill;
        set
        {
            if (isStill == value) return;
            if (IsRunning) Leave();
            isStill = value;
            if (IsRunning) Join();
        }
    }

    /// <summary>
    /// Drawn before the whole world, while its own parts and others of the kind still hide each other: for what the hand
    /// holds, which would otherwise sink into every wall. Not for still things.
    /// </summary>
    public bool IsInFront { get; set; }

    public bool CastsShadow
    {
        get => castsShadow;
        set
        {
            if (castsShadow == value) return;
            castsShadow = value;
            Change();
        }
    }

    /// <summary>
    /// The joints of a body, in the order of the mesh's joint numbers; empty on stiff things. The mesh fits the joints as
    /// they stand at creation, whatever their pose: from then on each corner follows its joints.
    /// </summary>
    public SceneObject[] Joints
    {
        get => joints;
        set
        {
            joints = value;
            if (IsCreated) Bind();
            Change();
        }
    }

    /// <summary>From the mesh to each joint, as the joints stood when the body was made.</summary>
    internal Matrix4x4[] AtRest { get; private set; } = [];

    /// <summary>How much of each shape of the mesh shows, from 0 to 100.</summary>
    internal ReadOnlySpan<float> Weights => weights;

    public float WeightOf(int shape) => shape < weights.Length ? weights[shape] : 0;

    public void SetWeight(int shape, float weight)
    {
        if (shape < 0 || WeightOf(shape) == weight) return;
        if (shape >= weights.Length) Array.Resize(ref weights, shape + 1);
        weights[shape] = weight;
        Change();
    }

    /// <summary>What counts for this object instead of the material's.</summary>
    internal Colour OwnColour { get; private set; } = Colour.White;
    internal float OwnAge { get; private set; } = 1;

    /// <summary>Tints this object alone; white gives its own colours back.</summary>
    public void Override(Colour colour)
    {
        if (OwnColour == colour) return;
        OwnColour = colour;
        Change();
    }

    /// <summary>From 0 to 1: how far corners that take a tint have gone from the material's "_YoungColor" to their own colour.</summary>
    public void OverrideAge(float age)
    {
        if (OwnAge == age) return;
        OwnAge = age;
        Change();
    }

    /// <summary>Counts the changes, so that the renderer looks again.</summary>
    internal int Changes { get; private set; }

    internal void HearOf(Material material)
    {
        if (!material.IsOutline)
        {
            Change();
            return;
        }
        int before = outlineCount;
        outlineCount = 0;
        foreach (var one in Materials)
            if (one.IsOutline) outlineCount++;
        if (before == 0 && outlineCount > 0) Outlined.Add(this);
        if (before > 0 && outlineCount == 0) Outlined.Remove(this);
    }

    /// <summary>Whoever has an outline material now, shown or not.</summary>
    internal static List<MeshRenderer> Outlined { get; } = [];

    void Change()
    {
        Changes++;
        foreach (var block in Blocks) block.Change();
    }

    /// <summary>Its place among the moving ones, -1 when it is none of them.</summary>
    internal int Place { get; private set; } = -1;

    /// <summary>The blocks into which it is melted: one, or several when it is large.</summary>
    internal List<StillBlock> Blocks { get; } = [];

    protected internal override void OnCreate() => Bind();
    protected internal override void OnEnable() => Join();
    protected internal override void OnDisable() => Leave();
    protected internal override void OnDestroy() => Outlined.Remove(this);

    void Bind()
    {
        AtRest = new Matrix4x4[joints.Length];
        for (int i = 0; i < joints.Length; i++)
            AtRest[i] = Matrix4x4.Invert(joints[i].World, out var inverse) ? Object.World * inverse : Matrix4x4.Identity;
    }

    void Join()
    {
        if (isStill && joints.Length == 0)
        {
            StillBlocks.Add(this);
            return;
        }
        Place = moving.Count;
        moving.Add(this);
    }

    void Leave()
    {
        if (Place < 0)
        {
            StillBlocks.Remove(this);
            return;
        }
        // The last one takes the free place.
        var last = moving[^1];
        moving[Place] = last;
        last.Place = Place;
        moving.RemoveAt(moving.Count - 1);
        Place = -1;
    }
}
