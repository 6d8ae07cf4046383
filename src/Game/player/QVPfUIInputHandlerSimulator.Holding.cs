/*
 * Tells a hold from a tap for the one finger that the touch handlers follow. _BeginHolding looks
 * for what lies under it, _UpdateForHolding counts frame by frame, _CancelsHolding gives up when
 * the finger travels, and _EndTouch decides whether it was a tap. They share the touched thing or
 * staff member, of which at most one is set. Holds count only between StartMonitoringHold and
 * StopMonitoringHold, while taps need _invokeTapEvent and a first frame that has passed.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Fingers on things and on staff: holding for two seconds, tapping.</summary>
public sealed partial class QVPfUIInputHandlerSimulator
{
    /// <summary>Seconds before a hold begins to count, and until it is complete.</summary>
    public float _holdingStartDuration = 0.25f, _holdingDuration = 2;
    /// <summary>A finger that travels this far no longer means the thing under it.</summary>
    public float _holdingCancelHoldOnMoveDistance = 32;
    public int _layerMaskForInteractable = QVPfUIAim.EverythingAimable;
    public float _tapShresholdDuration = 0.2f;
    public bool _invokeTapEvent;

    public Action<QVPfEntityBase>? OnHoldBegin, OnTapObject;
    public Action<QVPfEntityBase?, float>? OnHolding;
    public Action<QVPfEntityBase, bool>? OnHoldEnd;
    /// <summary>The finger went up, whatever it did.</summary>
    public Action? OnHoldCanceled;
    public Action<QVPfNPCStaffBase>? OnHoldStaffBegin, OnTapStaff;
    public Action<QVPfNPCStaffBase?, float>? OnHoldingStaff;
    public Action<QVPfNPCStaffBase, bool>? OnHoldStaffEnd;

    readonly List<Hit> _hits = [];
    bool _monitorHolding, _monitorTap, _hasMovedAway;
    float _holdingElapsed;
    double _timeToTouch;
    Vector2 _holdBeginPosition;
    QVPfEntityBase? _currentTouchObject;
    QVPfNPCStaffBase? _currentTouchStaff;

    protected override void OnFirstFrame() => _monitorTap = true;

    public void StartMonitoringHold() => _monitorHolding = true;

    /// <summary>
    /// The flag falls before the reset, so listeners get no closing call with null and 0 from here.
    /// Without the reset the target stays, and the same touch can still end as a tap.
    /// </summary>
    public void StopMonitoringHold(bool resetHoldTouch)
    {
        (_monitorHolding, _holdingElapsed) = (false, 0);
        if (resetHoldTouch) ResetHoldTouch();
    }

    public void ResetHoldTouch()
    {
        // Null with 0 tells listeners to take their progress away.
        if (_monitorHolding)
        {
            OnHolding?.Invoke(null, 0);
            OnHoldingStaff?.Invoke(null, 0);
        }
        (_holdingElapsed, _currentTouchObject, _currentTouchStaff) = (0, null, null);
    }

    void _BeginHolding(Vector2 at)
    {
        (_timeToTouch, _holdBeginPosition, _hasMovedAway) = (Time.UnscaledSeconds, at, false);
        // Time and place are stored before this return, because later moves and the lifting are
        // measured from them.
        if (!_monitorHolding && !_monitorTap) return;
        // Staff go first, and a thing is sought only where none is found, so one touch never means
        // both.
        _currentTouchStaff = QVPfUIAim.FindStaffAt(at);
        _currentTouchObject = _currentTouchStaff is null ? _GetRaycastObject(at) : null;
        _holdingElapsed = 0;
        if (_currentTouchObject is not null) OnHoldBegin?.Invoke(_currentTouchObject);
        if (_currentTouchStaff is not null) OnHoldStaffBegin?.Invoke(_currentTouchStaff);
    }

    /// <summary>True for the move that ends a hold: it does not turn the view.</summary>
    bool _CancelsHolding(Vector2 at)
    {
        // Once set, this stays for the whole touch: a finger that travels 32 and comes back is no
        // tap.
        _hasMovedAway |= Vector2.Distance(at, _holdBeginPosition) >= _holdingCancelHoldOnMoveDistance;
        if (!_hasMovedAway || !_monitorHolding || _currentTouchObject is null && _currentTouchStaff is null) return false;
        ResetHoldTouch();
        return true;
    }

    void _UpdateForHolding(float dt)
    {
        if (!_monitorHolding || !_currentTouchObject.IsAlive() && !_currentTouchStaff.IsAlive()) return;
        _holdingElapsed += dt;
        float counted = _holdingElapsed - _holdingStartDuration;
        if (counted < 0) return;
        // With the defaults, 1.25 seconds give a counted 1 and a progress of 0.5, and the hold is
        // complete at 2.25. With a duration of 0 the progress stays 0, yet the hold ends as soon
        // as the start delay is over.
        float progress = _holdingDuration > 0 ? Math.Clamp(counted / _holdingDuration, 0, 1) : 0;
        if (_currentTouchObject.IsAlive()) OnHolding?.Invoke(_currentTouchObject, progress);
        if (_currentTouchStaff.IsAlive()) OnHoldingStaff?.Invoke(_currentTouchStaff, progress);
        if (counted < _holdingDuration) return;
        // Copied and cleared before the callbacks, so the hold can't complete twice and lifting
        // the finger afterwards does not tap as well. If a listener above has reset the touch,
        // both are null and no end is reported.
        var (thing, staff) = (_currentTouchObject, _currentTouchStaff);
        (_currentTouchObject, _currentTouchStaff, _holdingElapsed) = (null, null, 0);
        if (thing.IsAlive()) OnHoldEnd?.Invoke(thing, true);
        if (staff.IsAlive()) OnHoldStaffEnd?.Invoke(staff, true);
    }

    /// <summary>
    /// Must run before the touch is cleared, since a tap still needs its target. The cancel call
    /// goes out even after a completed hold.
    /// </summary>
    void _EndTouch(bool isTap)
    {
        _holdingElapsed = 0;
        OnHoldCanceled?.Invoke();
        // A quick flick of the view that happens to begin on a thing does not touch it.
        if (!isTap || !_invokeTapEvent || !_monitorTap || _hasMovedAway || Time.UnscaledSeconds - _timeToTouch > _tapShresholdDuration) return;
        if (_currentTouchObject.IsAlive()) OnTapObject?.Invoke(_currentTouchObject);
        if (_currentTouchStaff.IsAlive()) OnTapStaff?.Invoke(_currentTouchStaff);
    }

    QVPfEntityBase? _GetRaycastObject(Vector2 at) => QVPfUIAim.FindAt(at, _layerMaskForInteractable, _hits);
}
