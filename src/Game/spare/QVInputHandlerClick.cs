/*
 * Reports a click when the pointer goes down and comes up on an accepted collider within
 * _clickTimeThreshold seconds. The press only notes its time; the release checks time and collider
 * again and then ends the attempt, whether it counted or not.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A quick click on one collider, or on any when none is named.</summary>
public sealed class QVInputHandlerClick : QVInputHandlerBase
{
    bool _touchedForClick;
    double _touchTimeForClick;

    public Collider? _checkCollider;
    public float _clickTimeThreshold = 0.2f;
    public Action<Collider>? OnClicked;

    protected override void _MyUpdate()
    {
        if (!GetEnabled() || OnClicked is null) return;
        var (wentDown, _, wentUp, position) = Input.Primary;
        if (wentDown && _IsRightColliderTouched(position) is not null) (_touchedForClick, _touchTimeForClick) = (true, Time.Seconds);
        if (!wentUp) return;
        if (_touchedForClick && Time.Seconds - _touchTimeForClick <= _clickTimeThreshold && _IsRightColliderTouched(position) is { } clicked) OnClicked(clicked);
        _touchedForClick = false;
    }

    Collider? _IsRightColliderTouched(Vector2 position)
    {
        var hit = MyHelper.ColliderUnder(position);
        // With no collider named, the hit passes as it is, and is null when nothing lies there.
        return _checkCollider is null || hit == _checkCollider ? hit : null;
    }
}
