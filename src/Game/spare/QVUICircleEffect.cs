/*
 * Runs an endless routine for each collected image, which switches it on, grows and fades it, then
 * waits for the next round. OnCreate collects the images and hides them, so a start has an effect
 * only after it. Stopping ends the routines first and then the tweens, and hides the images.
 */
using Engine;

namespace Game;

/// <summary>Rings that widen and fade one after the other, again and again.</summary>
public sealed class QVUICircleEffect : Component
{
    const float _pulse = 0.75f, _grown = 1.8f;

    /// <summary>All images below it take part.</summary>
    public SceneObject? _rootCircleEffect;
    /// <summary>Seconds from one image to the next, and until the same one comes again.</summary>
    public float _circleEffectBurstPeriod = 0.15f, _circleEffectPeriod = 2;
    public float _fadeFrom = 1, _fadeTo;
    public bool _autoStart;

    List<Image> _imageCircleEffect = [];

    protected override void OnCreate()
    {
        if (_rootCircleEffect is null) return;
        _imageCircleEffect = _rootCircleEffect.GetAllBelow<Image>(inactive: true);
        // The root may carry an image itself, and switching that off would hide the rings below
        // it.
        _imageCircleEffect.RemoveAll(image => image.Object == _rootCircleEffect);
        StopCircleEffect();
    }

    protected override void OnFirstFrame()
    {
        if (_autoStart) StartCircleEffect();
    }

    public void StartCircleEffect()
    {
        StopCircleEffect();
        // Image i waits i bursts: at 0.15 seconds the third one begins after 0.3.
        for (int i = 0; i < _imageCircleEffect.Count; i++) StartRoutine(_Pulse(_imageCircleEffect[i], _circleEffectBurstPeriod * i));
    }

    public void StopCircleEffect()
    {
        StopRoutines();
        foreach (var image in _imageCircleEffect)
        {
            Tweens.StopOf(image.Object);
            image.Object.SetActive(false);
        }
    }

    IEnumerator<Wait> _Pulse(Image image, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        while (true)
        {
            // With a period shorter than the pulse of 0.75 seconds, the tweens of the last round
            // would still be running here.
            Tweens.StopOf(image.Object);
            image.Object.SetActive(true);
            image.Colour = image.Colour.WithCover(_fadeFrom);
            image.Object.ScaleTo(_grown, _pulse).From(1).With(Ease.OutSine);
            image.CoverTo(_fadeTo, _pulse).With(Ease.OutSine);
            yield return Wait.Seconds(_circleEffectPeriod);
        }
    }
}
