using Engine;

namespace Game;

/// <summary>Beside a renderer: how it fades, in place of being switched off.</summary>
public abstract class QVOcclusionFadeTargetFadeModifierBase : Component
{
    public abstract void DO_FadeIn();
    public abstract void DO_FadeOut();
}
