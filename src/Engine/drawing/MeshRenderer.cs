using System.Numerics;

namespace Engine;

/// <summary>Draws a mesh where its object stands. A part without a material of its own shows its painted corners.</summary>
public sealed class MeshRenderer : Component
{
    static readonly List<MeshRenderer> all = [];

    static MeshRenderer() => Run.OnEnd(all.Clear);

    /// <summary>Everything that may be seen now.</summary>
    public static IReadOnlyList<MeshRenderer> All => all;

    public Mesh? Mesh { get; set; }
    /// <summary>The n-th draws the n-th part; any beyond the last part draws that part again.</summary>
    public List<Material> Materials { get; } = [];
    /// <summary>Colours the corners that take a tint.</summary>
    public Colour Tint { get; set; } = Colour.White;
    /// <summary>Never moves: the renderer may melt it into one mesh with its neighbours.</summary>
    public bool IsStill { get; set; }
    public bool CastsShadow { get; set; } = true;
    /// <summary>The joints of a body, in the order of the mesh's joint numbers; empty on stiff things.</summary>
    public SceneObject[] Joints { get; set; } = [];
    /// <summary>From the mesh to each joint, as the joints stood when the body was made.</summary>
    public Matrix4x4[] AtRest { get; private set; } = [];

    protected internal override void OnCreate()
    {
        AtRest = new Matrix4x4[Joints.Length];
        for (int i = 0; i < Joints.Length; i++)
            AtRest[i] = Matrix4x4.Invert(Joints[i].World, out var inverse) ? Object.World * inverse : Matrix4x4.Identity;
    }

    protected internal override void OnEnable() => all.Add(this);
    protected internal override void OnDisable() => all.Remove(this);
}
