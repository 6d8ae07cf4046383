using Engine;

namespace Game;

/// <summary>A group of places to stand at.</summary>
public sealed class QVStaffReadyPointInfo : Component
{
    public SceneObject[] _internalPoints = [];

    public SceneObject[] GetAllPoints() => _internalPoints;
}
