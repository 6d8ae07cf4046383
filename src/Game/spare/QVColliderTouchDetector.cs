/*
 * Reports a click when the primary pointer goes down and up on the collider within the time limit.
 * The press arms it and restarts the clock; the release checks place, time and interface once
 * more. Unscaled time keeps the limit the same when the game runs slower.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A quick click on its collider, past the interface.</summary>
public sealed class QVColliderTouchDetector : Component
{
    bool _clickTouched;
    float _clickElapsed;

    public Collider? _touchCollider;
    public float _maxTimeForClick = 0.15f;
    public Action<QVColliderTouchDetector, Collider>? OnColliderClicked;

    protected override void OnFrame()
    {
        _clickElapsed += Time.UnscaledDelta;
        var (wentDown, _, wentUp, position) = Input.Primary;
        if (wentDown)
        {
            if (MyHelper.PointOverGui(position)) return;
            if (_IsColliderTouched(position)) (_clickElapsed, _clickTouched) = (0, true);
        }
        if (!wentUp || !_clickTouched) return;
        // Disarmed before the checks, so a release that fails them needs a new press.
        _clickTouched = false;
        if (_IsColliderTouched(position) && _clickElapsed <= _maxTimeForClick && !MyHelper.PointOverGui(position)) OnColliderClicked?.Invoke(this, _touchCollider!);
    }

    bool _IsColliderTouched(Vector2 position) => MyHelper.ColliderUnder(position) is { } hit && hit == _touchCollider;
}
