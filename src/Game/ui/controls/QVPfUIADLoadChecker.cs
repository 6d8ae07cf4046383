using Engine;

namespace Game;

/// <summary>Marks a button whose video is not ready yet.</summary>
public sealed class QVPfUIADLoadChecker : Component
{
    public SceneObject? _pivot;
}
