using Engine;

namespace Game;

/// <summary>Passes on what its particles hit to the object that wants to know.</summary>
public sealed class UtilParticleCollisionDetector : Component
{
    public SceneObject? _receiver;

    protected override void OnParticleHit(SceneObject hit)
    {
        // To itself it would never end.
        if (_receiver.IsAlive() && _receiver != Object && _receiver != hit) ParticleSystem.Tell(_receiver, hit);
    }
}
