using System.Numerics;
using Engine;

namespace Game;

/// <summary>An arrow at the border of the screen that points to a target outside the view.</summary>
public sealed class QVPfUITargetIndicator : QVObjectPoolItemBase
{
    public SceneObject? _pivot;

    public void SetTarget(SceneObject? target) { }
    public void SetTargetOffset(Vector3 offset) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
