using Engine;

namespace Game;

/// <summary>Something that may stand in the way of the view, such as a roof.</summary>
public sealed class QVOcculusionFadeTarget : Component
{
    public SceneObject[] _rootRenderers = [];

    public void SetFadeIn() { }
    public void SetFadeOut() { }
}
