using Engine;

namespace Game;

/// <summary>Becomes see-through by other materials.</summary>
public sealed class QVOcclusionFadeTargetFadeModifierMatSwap : QVOcclusionFadeTargetFadeModifierBase
{
    public Material[] _matOriginal = [], _matFadeOut = [];

    public override void DO_FadeIn() { }
    public override void DO_FadeOut() { }
}
