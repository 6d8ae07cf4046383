using Engine;

namespace Game;

/// <summary>The reticle in the middle of the screen.</summary>
public sealed class QVPfUIAim : Component
{
    public SceneObject? _reticle;

    public void ShowAimUI(bool bShow) => _reticle?.SetActive(bShow);
}
