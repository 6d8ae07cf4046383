/*
 * Sets the materials of the renderer on its own object from one of two arrays. The renderer is
 * looked up in OnCreate; without one both calls do nothing.
 */
using Engine;

namespace Game;

/// <summary>Becomes see-through by other materials.</summary>
public sealed class QVOcclusionFadeTargetFadeModifierMatSwap : QVOcclusionFadeTargetFadeModifierBase
{
    public Material[] _matOriginal = [], _matFadeOut = [];

    MeshRenderer? _renderer;

    protected override void OnCreate() => _renderer = Object.Get<MeshRenderer>();

    public override void DO_FadeIn() => _renderer?.Materials.Set(_matOriginal);
    public override void DO_FadeOut() => _renderer?.Materials.Set(_matFadeOut);
}
