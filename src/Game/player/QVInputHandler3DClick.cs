/*
 * Turns a short press into OnClickObject. The finger going down is stored with the time and the
 * collider under it; the same finger must go up within 0.25 seconds with that collider still under
 * it. Touches that begin over the GUI are ignored, and one finger is followed at a time.
 */
using Engine;

namespace Game;

/// <summary>A tap on something solid in the world.</summary>
public sealed partial class QVInputHandler3DClick : Component
{
    const float _thresholdForTouch = 0.25f;

    public Action<Collider>? OnClickObject;

    bool _enabled;
    Collider? _touchCollider;
    double _timeToTouch;
    Finger? _touchFinger;

    public void SetEnabled(bool bEnable) => _enabled = bEnable;

    protected override void OnEnable() => QVPfGlobalTouchHandler.Listen(Object, _OnFingerDown, static _ => { }, _OnFingerUp);

    protected override void OnDisable()
    {
        QVPfGlobalTouchHandler.StopListening(Object);
        (_touchFinger, _touchCollider) = (null, null);
    }

    void _OnFingerDown(Finger finger)
    {
        if (!_enabled || _touchFinger is not null || MyHelper.PointOverGui(finger.Position)) return;
        (_touchFinger, _timeToTouch, _touchCollider) = (finger, Time.UnscaledSeconds, MyHelper.ColliderUnder(finger.Position));
    }

    void _OnFingerUp(Finger finger)
    {
        // With no finger followed, the left side is null and differs from every index, so the
        // release is ignored.
        if (_touchFinger?.Index != finger.Index) return;
        var touched = _touchCollider;
        (_touchFinger, _touchCollider) = (null, null);
        // The stored touch is cleared by now, so a slow or cancelled one does not block the next.
        bool isTap = _enabled && finger.Phase == FingerPhase.Up && Time.UnscaledSeconds - _timeToTouch <= _thresholdForTouch;
        if (isTap && touched.IsAlive() && MyHelper.ColliderUnder(finger.Position) == touched) OnClickObject?.Invoke(touched);
    }
}
