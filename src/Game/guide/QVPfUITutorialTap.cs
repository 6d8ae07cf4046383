/*
 * Plays a hand that follows a target and taps on it a set number of times. SetTapTarget puts the
 * hand in place and StartTutorial enters Waiting; then the base calls _MyUpdate in each late
 * frame, which follows the target, steps through Tapping and Cooling and spreads the ring.
 * TryToShowOnce does all of this with a hand from the pool and keeps the count of showings.
 * IsTargetInWorld decides the order of the canvas, the projection and the choice of pose, so it
 * has to be set before the target.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hand that taps on its target.</summary>
public sealed partial class QVPfUITutorialTap : QVTutorialBase
{
    enum Status { Idle, Waiting, Tapping, Cooling }

    const float Following = 8, Pressed = 0.8f, RingSeconds = 0.6f;

    public SceneObject? _moveObject;
    /// <summary>A ring that spreads from the fingertip at each tap.</summary>
    public Image? _ring;
    public float _initialDelay = 0.5f, _duration = 0.2f, _coolTime = 2;
    /// <summary>0 taps without end.</summary>
    public int _iterationCount = 3;

    SceneObject? _tapTarget;
    Vector3 _tapTargetPoint;
    Status _tutorialStatus;
    float _elapsed, _elapsedForInvisibleTime, _initialInvisibleTime;
    int _currentIteration;
    bool _isFlipHorizontal, _isFlipVertical;
    HandPose _pose;
    float _sinceLook;

    public bool IsTargetInWorld { get; set; } = true;

    /// <summary>Shows the hand and counts it, unless the player has seen it that often; the hand when it shows.</summary>
    public static QVPfUITutorialTap? TryToShowOnce(QVTutorialID.TutorialID id, int limit, SceneObject? target, bool isInWorld, bool endsByTouch)
    {
        // Null means that nothing was shown or counted: no target, the limit reached, or no hand
        // from the pool. With a limit of 3 the hand shows at counts 0, 1 and 2.
        if (target is null || Saves.Tutorial.GetTutorialShowCountForTutorialID(id) >= limit) return null;
        if (Pool.PopupObject<QVPfUITutorialTap>(QVObjectPoolItemType.QVPfUITutorialTap, null) is not { } hand) return null;
        (hand.IsTargetInWorld, hand.DestroyOnMouseTouch) = (isInWorld, endsByTouch);
        hand.SetTapTarget(target);
        hand.StartTutorial(0);
        Saves.Tutorial.AddTutorialShowCountForTutorialID(id, 1, true);
        return hand;
    }

    /// <summary>
    /// Begins with a full interval since the last look, so that for an element of a screen the call
    /// of _Place below chooses a pose at once and does not keep that of the old target.
    /// </summary>
    public void SetTapTarget(SceneObject? target)
    {
        (_tapTarget, _sinceLook) = (target, HandPose.BetweenLooks);
        if (target is not null) SetCanvasSortOrder(IsTargetInWorld ? Look.Hints : OrderOver(target));
        // A part of 1 jumps the whole way, so the hand does not glide over from its former target.
        _Place(part: 1);
    }

    public void SetInitialInvisibleTime(float seconds) => _initialInvisibleTime = seconds;

    /// <summary>For targets that are mere points; others know their screen.</summary>
    public void SetCanvasSortOrder(int order) => Object.Get<Canvas>()?.Order = order;

    public override void StartTutorial(float delayTime)
    {
        base.StartTutorial(delayTime);
        (_elapsed, _currentIteration, _elapsedForInvisibleTime, _tutorialStatus) = (0, 0, 0, Status.Waiting);
        _moveObject?.SetActive(false);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        DestroyOnMouseTouch = true;
        (IsTargetInWorld, _tapTarget, _tapTargetPoint, _initialInvisibleTime, _tutorialStatus) = (true, null, default, 0, Status.Idle);
        (_isFlipHorizontal, _isFlipVertical) = (false, false);
    }

    protected override void _MyUpdate()
    {
        _elapsedForInvisibleTime += Time.Delta;
        bool isDue = _elapsedForInvisibleTime >= _initialInvisibleTime, wasShown = _moveObject is { IsSwitchedOn: true };
        // A hand that was hidden jumps to its target, and one in sight glides after it. This has
        // to be asked before the next line switches the hand.
        bool isFound = _Place(wasShown ? MyHelper.DampenFactor(Following, Time.Delta) : 1);
        _moveObject?.SetActive(isDue && isFound);
        // The taps wait for the invisible time, and the initial delay is counted after it: 1
        // second invisible and a delay of 0.5 give the first tap after 1.5 seconds.
        if (!isDue) return;
        _elapsed += Time.Delta;
        switch (_tutorialStatus)
        {
            case Status.Waiting when _elapsed >= _initialDelay:
                _Go(Status.Tapping);
                break;
            case Status.Tapping:
                // Runs from 0 to 1 over the tap. At 0.5 the cosine is -1 and the size 1 - 0.2 * 2
                // / 2 = 0.8; at 0 and 1 it is 1. The clamp brings the hand back to full size even
                // if the last frame overshoots.
                float part = _duration > 0 ? Math.Clamp(_elapsed / _duration, 0, 1) : 0;
                // Down and up again, soft at both ends.
                _moveObject?.LocalScale = new(1 - (1 - Pressed) * (1 - MathF.Cos(part * MathF.Tau)) / 2);
                if (_elapsed < _duration) break;
                _currentIteration++;
                _Go(Status.Cooling);
                break;
            // Has to stand before the timed case, so that the hint ends without another _coolTime.
            // _SpreadRing then finds Idle and switches the ring off.
            case Status.Cooling when _iterationCount > 0 && _currentIteration >= _iterationCount:
                StopTutorial();
                _Go(Status.Idle);
                break;
            case Status.Cooling when _elapsed >= _coolTime:
                _Go(Status.Tapping);
                break;
        }
        _SpreadRing();
    }

    void _Go(Status next) => (_tutorialStatus, _elapsed) = (next, 0);

    void _SpreadRing()
    {
        if (_ring is null) return;
        // The ring lives in the first 0.6 seconds of Cooling. After 0.3 the spread is 0.5: half
        // faded, at a scale of 0.9. In the other statuses it is 1, which disables the ring.
        float spread = _tutorialStatus == Status.Cooling ? _elapsed / RingSeconds : 1;
        _ring.Enabled = spread < 1;
        _ring.Colour = _ring.Colour.WithCover(1 - spread);
        _ring.Object.LocalScale = new(0.4f + spread);
    }

    /// <summary>Goes a part of the way to the target; false when there is none.</summary>
    bool _Place(float part)
    {
        if (_moveObject is null) return false;
        var point = _tapTargetPoint;
        // TryFind projects an object of the world itself, so a bare point is projected here. A
        // point on the screen is taken as it is.
        if (_tapTarget is not null ? !TryFind(_tapTarget, IsTargetInWorld, out point) : IsTargetInWorld && !_TryProject(ref point)) return false;
        // Choose runs once in an interval, counted in unscaled time so that it goes on while the
        // game is paused; in between the last pose stays. World targets and bare points get the
        // usual pose in each call.
        if (IsTargetInWorld || _tapTarget is null) _pose = HandPose.Usual(point, null, _isFlipHorizontal, _isFlipVertical);
        else if ((_sinceLook += Time.UnscaledDelta) >= HandPose.BetweenLooks)
            (_pose, _sinceLook) = (HandPose.Choose(_tapTarget, _isFlipHorizontal, _isFlipVertical), 0);
        _moveObject.Position = Vector3.Lerp(_moveObject.Position, point + new Vector3(_pose.Fingertip, 0), part);
        _pose.Turn(_moveObject);
        return true;
    }
}
