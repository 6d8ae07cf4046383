/*
 * Reads the pointer in each frame while enabled and reports it to subclasses through virtual hooks
 * that do nothing here. OnFrame takes either the primary pointer or one followed finger, and both
 * ways lead to _UpdateFrame, which keeps the last position, the time since the press and whether a
 * press was accepted. An accepted press is told as _OnMoveStart, then _OnMoving, and its release
 * as _OnMoveEnd and, if it was short, _OnTap.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Turns the pointer into moves and taps for a level. Each subclass raises one kind of gesture.</summary>
public abstract partial class QVInputHandlerBase : Component
{
    Vector2 _inputPreviousPosition;
    float _elapsedTimeFromTouch;
    bool _enabled, _touched;
    int _trackTouchIndex = -1;

    public bool _enableAtAwake;
    /// <summary>Follows one touch instead of the primary pointer, so that a second finger does not take over.</summary>
    public bool _trackTouch;
    public float _maxTimeForTap = 0.5f;

    protected virtual void _MyAwake() { }
    protected virtual void _MyStart() { }
    protected virtual void _MyUpdate() { }
    /// <summary>
    /// An override has to call the base, or the flag that OnFrame checks does not change.
    /// </summary>
    public virtual void SetEnabled(bool bEnable) => _enabled = bEnable;
    protected virtual void _OnMoveStart(Vector2 mousePosition) { }
    protected virtual void _OnMoving(float deltaTime, bool touched, Vector2 mousePosition, float xDeltaScreen, float yDeltaScreen) { }
    protected virtual void _OnMoveEnd(Vector2 mousePosition) { }
    protected virtual void _OnTap(Vector2 mousePosition) { }

    protected override void OnCreate()
    {
        // SetEnabled is virtual, so a subclass's override runs here before its _MyAwake.
        if (_enableAtAwake) SetEnabled(true);
        _MyAwake();
    }

    protected override void OnFirstFrame() => _MyStart();

    protected override void OnFrame()
    {
        if (_enabled)
        {
            if (!_trackTouch)
            {
                var (wentDown, isDown, wentUp, position) = Input.Primary;
                _UpdateFrame(Time.Delta, wentDown, isDown, wentUp, position);
            }
            else _UpdateFrameForTrackTouch(Time.Delta);
        }
        // Runs while input is disabled too, and after the gestures of the frame.
        _MyUpdate();
    }

    void _UpdateFrame(float deltaTime, bool wentDown, bool isDown, bool wentUp, Vector2 position)
    {
        _elapsedTimeFromTouch += deltaTime;
        if (wentDown)
        {
            if (MyHelper.PointOverGuiExclude(position, TagName.TagAcceptInputOnGUI)) return;
            _inputPreviousPosition = position;
            _elapsedTimeFromTouch = 0;
            _touched = true;
            _OnMoveStart(position);
            _OnMoving(0, false, position, 0, 0);
        }
        if (isDown && _touched)
        {
            // Measured from the last frame, not from the press: x going from 100 to 130 to 150
            // gives 30, then 20. In the frame of the press it is 0.
            var moved = position - _inputPreviousPosition;
            _OnMoving(deltaTime, true, position, moved.X, moved.Y);
            _inputPreviousPosition = position;
        }
        else if (!wentUp) _OnMoving(deltaTime, false, Vector2.Zero, 0, 0);
        if (!wentUp) return;
        _OnMoving(deltaTime, false, position, 0, 0);
        _touched = false;
        _OnMoveEnd(position);
        // Time alone decides, not distance, and the limit counts: at 0.5, a release after exactly
        // 0.5 seconds is still a tap.
        if (_elapsedTimeFromTouch <= _maxTimeForTap) _OnTap(position);
    }

    Vector2 _trackedPosition;

    /// <summary>The touch that was followed last may have gone up in this frame, and its going up is told too.</summary>
    void _UpdateFrameForTrackTouch(float deltaTime)
    {
        // The phase is not looked at: as long as the finger is listed, it counts as held.
        foreach (var finger in Input.Fingers)
            if (finger.Index == _trackTouchIndex)
            {
                _trackedPosition = finger.Position;
                _UpdateFrame(deltaTime, false, true, false, finger.Position);
                return;
            }
        if (_trackTouchIndex >= 0)
        {
            // The finger has left the list, so its release is told at the last position seen.
            _trackTouchIndex = -1;
            _UpdateFrame(deltaTime, false, false, true, _trackedPosition);
            return;
        }
        int place = _GetValidTouchIndex();
        if (place < 0) return;
        // The place is valid only for the list of this frame; the finger's own Index is what later
        // frames search for.
        var taken = Input.Fingers[place];
        (_trackTouchIndex, _trackedPosition) = (taken.Index, taken.Position);
        _UpdateFrame(deltaTime, true, true, false, taken.Position);
    }

    /// <summary>The first touch that began in this frame beside the interface; -1 without one.</summary>
    protected static int _GetValidTouchIndex()
    {
        for (int i = 0; i < Input.Fingers.Count; i++)
            if (Input.Fingers[i].Phase == FingerPhase.Down && !MyHelper.PointOverGuiExclude(Input.Fingers[i].Position, TagName.TagAcceptInputOnGUI)) return i;
        return -1;
    }
}
