using Engine;

namespace Game;

/// <summary>A copy of a thing that flies to its place, such as goods into the silo.</summary>
public sealed class QVPfVisualEffectEntityFly : PassingEffect
{
    /// <summary>The curves bend the straight way along each axis.</summary>
    public void StartVisualEffect(
        QVEntityTypeContainer entityType, SceneObject target, float flyDuration, Curve? curveX, Curve? curveY, Curve? curveZ) { }
}
