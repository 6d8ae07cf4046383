/*
 * Plays a hand that presses, drags and lets go, as a chain of statuses: Waiting, Resting,
 * Pressing, Dragging, Releasing, Cooling, then Resting again until the iterations are done.
 * StartTutorial enters Waiting, and the base calls _MyUpdate in each late frame while the hint is
 * started. There _Advance moves the chain on first and _Place then puts the hand where the new
 * status wants it. _elapsed is shared by all statuses and starts at 0 in each, so every duration
 * is counted from the change before it.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hand that drags from one place to another.</summary>
public sealed class QVPfUITutorialDrag : QVTutorialBase
{
    enum Status { Idle, Waiting, Resting, Pressing, Dragging, Releasing, Cooling }

    const float Pressed = 0.85f;

    public SceneObject? _moveObject;
    /// <summary>What the hand leaves behind it on its way.</summary>
    public SceneObject? _trail;
    public float _initialDelay, _dragStartPauseTime, _clickTime, _durationDrag = 3, _coolTime = 1;
    /// <summary>0 drags without end.</summary>
    public int _iterationCount = 3;

    SceneObject? _dragTargetBegin, _dragTargetEnd;
    Vector3 _dragTargetPointBegin, _dragTargetPointEnd;
    Status _tutorialStatus;
    float _elapsed, _durationOneTime = 3, _elapsedForInvisibleTime, _initialInvisibleTime;
    int _currentIteration;

    public bool IsTargetInWorld { get; set; } = true;

    /// <summary>
    /// Set IsTargetInWorld before this call: the order of the canvas is chosen from it here and not
    /// again when it changes.
    /// </summary>
    public void SetDragTarget(SceneObject? begin, SceneObject? end)
    {
        (_dragTargetBegin, _dragTargetEnd) = (begin, end);
        if (begin is not null) Object.Get<Canvas>()?.Order = IsTargetInWorld ? Look.Hints : OrderOver(begin);
    }

    /// <summary>
    /// Clearing the objects is what makes _Place use the points, since a full pair of objects goes
    /// before them.
    /// </summary>
    public void SetDragTarget(Vector3 begin, Vector3 end) => (_dragTargetBegin, _dragTargetEnd, _dragTargetPointBegin, _dragTargetPointEnd) = (null, null, begin, end);

    /// <summary>Seconds of one drag.</summary>
    public void SetDuration(float seconds) => _durationOneTime = seconds;
    public void SetInitialInvisibleTime(float seconds) => _initialInvisibleTime = seconds;

    /// <summary>
    /// The base ignores a call while it is started or pending, but the reset below still happens,
    /// so a second call plays the chain from its beginning. During a delay the clocks stand at 0,
    /// because _MyUpdate does not run yet.
    /// </summary>
    public override void StartTutorial(float delayTime)
    {
        base.StartTutorial(delayTime);
        (_elapsed, _currentIteration, _elapsedForInvisibleTime, _tutorialStatus) = (0, 0, 0, Status.Waiting);
        _moveObject?.SetActive(false);
        // The hand may be switched on during Waiting, but at size zero it cannot be seen. _Rest
        // gives it its full size.
        _moveObject?.LocalScale = Vector3.Zero;
    }

    /// <summary>
    /// The targets go with the stop, so set them again before the next start.
    /// </summary>
    public override void StopTutorial()
    {
        base.StopTutorial();
        (_dragTargetBegin, _dragTargetEnd) = (null, null);
    }

    /// <summary>
    /// Overwrites what SetDuration has set, so call that one after the pool has initialised the
    /// object.
    /// </summary>
    public override void Initialize() => _durationOneTime = _durationDrag;

    public override void Cleanup()
    {
        base.Cleanup();
        DestroyOnMouseTouch = true;
        (IsTargetInWorld, _initialInvisibleTime, _tutorialStatus, _durationOneTime) = (false, 0, Status.Idle, _durationDrag);
    }

    protected override void _MyUpdate()
    {
        _elapsed += Time.Delta;
        _elapsedForInvisibleTime += Time.Delta;
        _Advance();
        // The last drag has ended it.
        if (!IsStarted) return;
        // 1.5 seconds into a drag of 3 gives 0.5. The test for a duration of 0 keeps the division
        // from failing and leaves the hand at the beginning.
        bool isShown = _Place(_durationOneTime <= 0 ? 0 : _tutorialStatus switch
        {
            Status.Dragging => Math.Clamp(_elapsed / _durationOneTime, 0, 1),
            Status.Releasing or Status.Cooling => 1,
            _ => 0,
        });
        // The invisible time hides the hand but does not hold the chain, so drags made meanwhile
        // count as iterations.
        _moveObject?.SetActive(isShown && _elapsedForInvisibleTime >= _initialInvisibleTime);
        // Reads the switch that the line above has just set, so the trail never shows without its
        // hand.
        _trail?.SetActive(_moveObject is { IsSwitchedOn: true } && _tutorialStatus is Status.Dragging or Status.Releasing);
    }

    /// <summary>
    /// Takes one step at most in a call. A status with a duration of 0 therefore still lasts until
    /// the next frame.
    /// </summary>
    void _Advance()
    {
        switch (_tutorialStatus)
        {
            case Status.Waiting when _elapsed >= _initialDelay:
                _Rest();
                break;
            case Status.Resting when _elapsed >= _dragStartPauseTime:
                // Without a click time Pressing is left out here and Releasing after the drag, and
                // the hand keeps its size.
                _Go(_clickTime > 0 ? Status.Pressing : Status.Dragging);
                if (_clickTime > 0) _Press(Pressed);
                break;
            case Status.Pressing when _elapsed >= _clickTime:
                _Go(Status.Dragging);
                break;
            case Status.Dragging when _elapsed >= _durationOneTime:
                _Go(_clickTime > 0 ? Status.Releasing : Status.Cooling);
                if (_clickTime > 0) _Press(1);
                else _currentIteration++;
                break;
            case Status.Releasing when _elapsed >= _clickTime:
                _Go(Status.Cooling);
                _currentIteration++;
                break;
            // Stands before the timed case, so the last drag does not wait for _coolTime. With 3
            // iterations the third makes the count 3 and the next frame stops here. StopTutorial
            // hides the hint without OnExit and without destroying it; those belong to _End.
            case Status.Cooling when _iterationCount > 0 && _currentIteration >= _iterationCount:
                StopTutorial();
                _Go(Status.Idle);
                break;
            case Status.Cooling when _elapsed >= _coolTime:
                _Rest();
                break;
        }
    }

    void _Go(Status next) => (_tutorialStatus, _elapsed) = (next, 0);

    void _Rest()
    {
        _Go(Status.Resting);
        if (_moveObject is null) return;
        Tweens.StopOf(_moveObject);
        _moveObject.LocalScale = Vector3.One;
    }

    /// <summary>
    /// Runs for _clickTime, just as long as the status that it belongs to, so the size is reached
    /// when the next status begins.
    /// </summary>
    void _Press(float size)
    {
        if (_moveObject is null) return;
        Tweens.StopOf(_moveObject);
        _moveObject.ScaleTo(size, _clickTime);
    }

    /// <summary>Puts the hand a part of the way from the beginning to the end; false while one of them does not show.</summary>
    bool _Place(float part)
    {
        var (from, to) = (_dragTargetPointBegin, _dragTargetPointEnd);
        // Both are looked up as if not in the world, to get their unprojected places. Projection
        // waits until the point between them is known. If either object is missing, the two points
        // are used.
        if (_dragTargetBegin is not null && _dragTargetEnd is not null
            && !(TryFind(_dragTargetBegin, isInWorld: false, out from) && TryFind(_dragTargetEnd, isInWorld: false, out to))) return false;
        var at = Vector3.Lerp(from, to, part);
        // The point was mixed in the world and is projected afterwards, so the hand follows the
        // real way in perspective. One of the three points behind the camera is enough to hide the
        // hand.
        if (IsTargetInWorld && !(_TryProject(ref from) && _TryProject(ref to) && _TryProject(ref at)) || _moveObject is null) return false;
        var pose = HandPose.Usual(at, IsTargetInWorld ? null : _dragTargetBegin);
        _moveObject.Position = at + new Vector3(pose.Fingertip, 0);
        pose.Turn(_moveObject);
        // Reaches from the beginning to the hand and not to the end, so it grows with the drag.
        if (_trail is not null) Stretch(_trail, from, at);
        return true;
    }
}
