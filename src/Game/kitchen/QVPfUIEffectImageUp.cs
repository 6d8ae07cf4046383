using Engine;

namespace Game;

/// <summary>Little pictures that rise and fade as long as it runs.</summary>
public sealed class QVPfUIEffectImageUp : Component
{
    public InterfaceParticles? _particles;

    protected override void OnCreate() => _particles?.PlaysByItself = false;
    protected override void OnDisable() => StopEffect();

    public void StartEffect()
    {
        if (_particles is { IsPlaying: false }) _particles.Play();
    }

    public void StopEffect() => _particles?.Stop(clear: true);
}
