using Engine;

namespace Game;

/// <summary>Plays its particles once. Who pops it places it and starts it; one that loops is given back by its owner.</summary>
public partial class QVPfEffectParticleAutoDestroy : PassingEffect
{
    /// <summary>Seconds; 0 takes the time of the particles.</summary>
    public float _autoDestroy;
    public ParticleSystem? _particle;

    protected override void OnCreate()
    {
        foreach (var system in Object.GetAllBelow<ParticleSystem>(inactive: true)) system.PlaysByItself = false;
    }

    public virtual void StartEffect()
    {
        StopEffect(clear: true);
        _Play();
    }

    protected void _Play()
    {
        if (_particle is null) return;
        CancelReturn();
        _particle.Play();
        float duration = _autoDestroy > 0 ? _autoDestroy : _particle.Settings.Loops ? 0 : _particle.Settings.Seconds;
        // A little longer, so that the last ones can fade.
        if (duration > 0) ReturnAfter(duration + 0.2f);
    }

    public virtual void StopEffect(bool clear) => _particle?.Stop(clear);

    /// <summary>After the delay; a return that is already on its way stays as it is.</summary>
    public override void DestroySelf(float delay = 0, float durationEffect = 0)
    {
        if (delay > 0 && Object.IsActive) ReturnAfter(delay);
        else ReturnNow();
    }

    protected override void Reset()
    {
        StopEffect(clear: true);
        base.Reset();
    }
}
