using System.Numerics;

namespace Game;

/// <summary>Something that is brought to its place in the kitchen.</summary>
public abstract class QVPfVisualEffectRestockBase : KitchenEffect
{
    public abstract void StartVisualEffect(Vector3 from, Vector3 to, float duration);
}
