/*
 * Plays interface particles when they are assigned and otherwise leaves starting and stopping to
 * the base class. Placing by a world or screen point goes through a routine and takes hold one
 * frame later, whereas SetPositionInCanvas moves the particles at once.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The same over the screen: it plays particles of the screen, if it has some.</summary>
public sealed class QVPfUIEffectParticleAutoDestroy : QVPfEffectParticleAutoDestroy
{
    public InterfaceParticles? _interfaceParticleSystem;

    /// <summary>
    /// Interface particles come first, then those of the base; with neither, placing does nothing.
    /// </summary>
    SceneObject? _Particles => _interfaceParticleSystem?.Object ?? _particle?.Object;

    protected override void OnCreate()
    {
        base.OnCreate();
        _interfaceParticleSystem?.PlaysByItself = false;
    }

    public override bool IsPlaying() => _interfaceParticleSystem?.IsPlaying ?? base.IsPlaying();

    public override void StartEffect()
    {
        if (_interfaceParticleSystem is null)
        {
            base.StartEffect();
            return;
        }
        // A return still pending from an earlier start would otherwise end this play early.
        CancelReturn();
        _interfaceParticleSystem.Play();
        // With _autoDestroy at 0 or below, no timed return is set here.
        if (_autoDestroy > 0) ReturnAfter(_autoDestroy);
    }

    public override void StopEffect(bool clear)
    {
        if (_interfaceParticleSystem is null) base.StopEffect(clear);
        else _interfaceParticleSystem.Stop(clear);
    }

    public void SetPositionInCanvas(Vector3 position) => _Particles?.Position = position;

    /// <summary>In the next frame, like <see cref="SetPositionInWorld"/>.</summary>
    public void SetPositionInScreen(Vector3 position) => StartRoutine(_Place(position));

    public void SetPositionInWorld(Vector3 worldPoint) => SetPositionInScreen(OnScreen(worldPoint));

    IEnumerator<Wait> _Place(Vector3 position)
    {
        yield return Wait.Frame;
        SetPositionInCanvas(position);
    }
}
