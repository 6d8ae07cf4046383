/*
 * Plays particles for _autoDestroyTime, lets the last ones die out for _destroyCoolTime and then
 * gives itself back to the pool. StartEffect begins anew when called again. A position may be set
 * before or after the start; without one the object stays where it is.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Particles on the screen, at an element or where the template has them, for a while.</summary>
public sealed partial class QVPfUIEffectUIParticleAutoDestroy : QVObjectPoolItemBase
{
    public InterfaceParticles? _interfaceParticle;
    public SceneObject? _moveObject;
    /// <summary>Seconds until no new ones appear, and how long the last ones still live.</summary>
    public float _autoDestroyTime = 5, _destroyCoolTime = 1;

    Vector3? _posTarget;

    protected override void OnCreate()
    {
        _interfaceParticle?.PlaysByItself = false;
        _moveObject?.SetActive(false);
    }

    public void SetPositionInCanvas(Vector3 position)
    {
        _posTarget = position;
        _Place();
    }

    void _Place()
    {
        if (_posTarget is { } place && _moveObject is not null) _moveObject.Position = place;
    }

    public void StartEffect()
    {
        StopRoutines();
        _interfaceParticle?.Stop(clear: true);
        StartRoutine(_Show());
    }

    IEnumerator<Wait> _Show()
    {
        _Place();
        _moveObject?.SetActive(true);
        yield return Wait.Frame;
        // Placed again, in case something moved it during the frame in between, before the first
        // particle appears.
        _Place();
        _interfaceParticle?.Play();
        // With 0 or less it plays on until somebody else returns or restarts it.
        if (_autoDestroyTime <= 0) yield break;
        yield return Wait.Seconds(_autoDestroyTime);
        // Without clearing, unlike the stop in StartEffect: the particles that are left may fade
        // by themselves.
        _interfaceParticle?.Stop();
        yield return Wait.Seconds(_destroyCoolTime);
        DestroySelf();
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        StopRoutines();
        _posTarget = null;
        _interfaceParticle?.Stop(clear: true);
        _moveObject?.SetActive(false);
    }
}
