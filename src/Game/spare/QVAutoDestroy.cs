/*
 * Adds up frame time until the delay has passed, then destroys the object, either directly or when
 * a shrinking tween has ended.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Removes its object after a while; it shrinks first.</summary>
public sealed class QVAutoDestroy : Component
{
    float _destroyAfterSecond = 3, _scaleDownDuration = 0.5f, _elapsed;
    bool _destroying;

    public float DestroyAfterSecond { get => _destroyAfterSecond; set => _destroyAfterSecond = MathF.Max(value, 0); }
    public bool UseScaleDownWhenDestroy { get; set; } = true;
    public Vector3 ScaleDownScale { get; set; }
    public float ScaleDownDuration { get => _scaleDownDuration; set => _scaleDownDuration = MathF.Max(value, 0.01f); }

    protected override void OnFrame()
    {
        if (_destroying) return;
        _elapsed += Time.Delta;
        if (_elapsed < _destroyAfterSecond) return;
        // Set before the tween starts, since frames go on while the object shrinks and would start
        // it again.
        _destroying = true;
        if (UseScaleDownWhenDestroy) Object.ScaleTo(ScaleDownScale, _scaleDownDuration).Then(Object.Destroy);
        else Object.Destroy();
    }

    /// <summary>
    /// Stops tweens that would otherwise go on with an object that is gone.
    /// </summary>
    protected override void OnDestroy() => Tweens.StopOf(Object);
}
