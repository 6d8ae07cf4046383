using Engine;

namespace Game;

/// <summary>Particles that belong to a thing and are played as often as it likes.</summary>
public abstract class OwnParticles : BehaviourProperty
{
    public ParticleSystem? _particle;

    protected override void OnCreate() => _particle?.PlaysByItself = false;

    public bool IsPlaying() => _particle is { IsPlaying: true };

    public void StartEffect(bool stopPrevious)
    {
        if (stopPrevious) StopEffect(true);
        _particle?.Play();
    }

    public virtual void StopEffect(bool clear) => _particle?.Stop(clear);
}
