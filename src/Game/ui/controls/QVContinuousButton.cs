/*
 * Adds repeated clicks to a button, driven by the clock in OnFrame. A press sets the time of the
 * first one, and each repeat sets the next. Releasing, disabling or ResetContinuousButtonWorking
 * ends the series.
 */
using Engine;

namespace Game;

/// <summary>Clicks again and again while it is held. Who lets go after that does not click once more.</summary>
public sealed class QVContinuousButton : Button
{
    bool _isPointerDown, _isContinuousCallStarted, _isWorkingAllowed;
    double _nextClickTime;

    public bool EnableContinuousMode { get; set; }
    public float Delay { get; set; } = 0.3f;
    public float Interval { get; set; } = 0.1f;

    /// <summary>No more clicks until the next press.</summary>
    public void ResetContinuousButtonWorking() => _isWorkingAllowed = false;

    protected override void OnEnable() => _nextClickTime = 0;

    protected override void OnDisable()
    {
        base.OnDisable();
        _isPointerDown = false;
    }

    public override void OnPointerDown(Finger finger)
    {
        base.OnPointerDown(finger);
        // Cleared before the check below, so that a new press can click normally whatever the last
        // one did.
        _isContinuousCallStarted = false;
        if (!EnableContinuousMode || !IsInteractable) return;
        (_isPointerDown, _isWorkingAllowed, _nextClickTime) = (true, true, Time.Seconds + Delay);
    }

    public override void OnPointerUp(Finger finger)
    {
        base.OnPointerUp(finger);
        _isPointerDown = false;
    }

    public override void OnPointerClick(Finger finger)
    {
        // After a repeat the release is swallowed; a press shorter than Delay has not repeated and
        // clicks here.
        if (!_isContinuousCallStarted) base.OnPointerClick(finger);
    }

    protected override void OnFrame()
    {
        // Pressed at 10.0, it clicks at about 10.3 and 10.4. The next time counts from this frame,
        // so clicks missed in a slow frame are not made up.
        if (!EnableContinuousMode || !_isPointerDown || !_isWorkingAllowed || !IsInteractable || Time.Seconds < _nextClickTime) return;
        Click();
        (_isContinuousCallStarted, _nextClickTime) = (true, Time.Seconds + Interval);
    }
}
