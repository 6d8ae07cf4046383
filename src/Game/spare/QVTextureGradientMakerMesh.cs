/*
 * Puts the finished gradient picture into the base map of a mesh's first material.
 */
using Engine;

namespace Game;

/// <summary>Paints a mesh, whose material becomes its own.</summary>
public class QVTextureGradientMakerMesh : QVTextureGradientMakerBase
{
    public MeshRenderer? _renderer;

    protected override void _ApplyGradientTexture(Picture texture)
    {
        if (_renderer is null) return;
        if (_renderer.Materials.Count == 0) _renderer.Materials.Add(Material.Painted);
        // The copy replaces slot 0 before it is painted, so other users of the former material
        // keep their look.
        var own = _renderer.Materials[0] = _renderer.Materials[0].Copy();
        own.Textures[Material.BaseMap] = new(texture);
    }
}
