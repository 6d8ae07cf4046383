using Engine;

namespace Game;

/// <summary>Beside the collider of something that may stand in the way of the view, such as a roof.</summary>
public sealed class QVOcculusionFadeTarget : Component
{
    public SceneObject[] _rootRenderers = [];

    // What was hidden before stays hidden afterwards.
    readonly List<MeshRenderer> _hidden = [];

    public void SetFadeOut()
    {
        foreach (var root in _rootRenderers)
            foreach (var renderer in root.GetAllBelow<MeshRenderer>(inactive: true))
                if (renderer.Object.Get<QVOcclusionFadeTargetFadeModifierBase>() is { } modifier) modifier.DO_FadeOut();
                else if (renderer.Enabled)
                {
                    renderer.Enabled = false;
                    _hidden.Add(renderer);
                }
    }

    public void SetFadeIn()
    {
        foreach (var renderer in _hidden) renderer.Enabled = true;
        _hidden.Clear();
        foreach (var root in _rootRenderers)
            foreach (var modifier in root.GetAllBelow<QVOcclusionFadeTargetFadeModifierBase>(inactive: true)) modifier.DO_FadeIn();
    }
}
