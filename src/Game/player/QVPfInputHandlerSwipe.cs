using System.Numerics;
using Engine;

namespace Game;

/// <summary>Taps and strokes for a session: milking pulls, the rod is cast with a tap.</summary>
public sealed class QVPfInputHandlerSwipe : Component
{
    const float _tapThresholdTime = 0.25f;

    /// <summary>The length of a stroke as a share of the screen's height.</summary>
    public float _minSwipeRatioInHeight = 0.1f;
    /// <summary>Degrees that a stroke may lean aside when it ends with the finger.</summary>
    public float _maxAngleFromDown = 35;

    public Action? OnTap, OnStroke;
    public Action<float>? OnStroking;

    bool _enabled;
    Finger? _finger;
    Vector2 _startPos;
    double _startTime;
    float _curSwipePixels;

    float _minSwipePixels => _minSwipeRatioInHeight * Screen.Height;

    protected override void OnCreate() => Object.SetActive(false);

    protected override void OnEnable() => QVPfGlobalTouchHandler.Listen(Object, _OnFingerDown, _OnFingerMove, _OnFingerUp);

    protected override void OnDisable()
    {
        QVPfGlobalTouchHandler.StopListening(Object);
        _finger = null;
    }

    /// <summary>Sleeps as a whole while nobody needs it.</summary>
    public void SetEnabled(bool bEnabled)
    {
        if (_enabled == bEnabled) return;
        _enabled = bEnabled;
        _Forget();
        Object.SetActive(bEnabled);
    }

    void _Forget() => (_finger, _startPos, _curSwipePixels) = (null, default, 0);

    void _OnFingerDown(Finger finger)
    {
        if (!_enabled || _finger is not null || MyHelper.PointOverGui(finger.Position)) return;
        (_finger, _startPos, _startTime, _curSwipePixels) = (finger, finger.Position, Time.UnscaledSeconds, 0);
    }

    void _OnFingerMove(Finger finger)
    {
        if (!_enabled || _finger?.Index != finger.Index) return;
        _curSwipePixels = MathF.Max(_curSwipePixels, Vector2.Distance(finger.Position, _startPos));
        float progress = Math.Clamp(_curSwipePixels / _minSwipePixels, 0, 1);
        OnStroking?.Invoke(progress);
        if (progress < 1) return;
        // One stroke for each touch: the rest of its way says nothing.
        _Forget();
        OnStroke?.Invoke();
    }

    void _OnFingerUp(Finger finger)
    {
        if (!_enabled || _finger?.Index != finger.Index) return;
        var way = finger.Position - _startPos;
        bool isTap = Time.UnscaledSeconds - _startTime < _tapThresholdTime;
        _Forget();
        if (finger.Phase == FingerPhase.Cancel) return;
        float fromDown = Maths.ToDegrees(MathF.Atan2(MathF.Abs(way.X), -way.Y));
        if (way.Length() >= _minSwipePixels && fromDown <= _maxAngleFromDown) OnStroke?.Invoke();
        if (isTap) OnTap?.Invoke();
    }
}
