using Engine;

namespace Game;

/// <summary>Little pictures that rise and fade.</summary>
public sealed class QVPfUIEffectImageUp : Component
{
    public void StartEffect() { }
    public void StopEffect() { }
}
