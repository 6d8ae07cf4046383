namespace Engine;

/// <summary>Draws a mesh where its object stands. A part without a material of its own shows its painted corners.</summary>
public sealed class MeshRenderer : Component
{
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
}
