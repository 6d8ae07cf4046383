/*
 * Leads a hand from one thing to another, over and over, as a small state machine stepped in
 * OnLateFrame. After a first delay it moves, holds at the target, hides for a break and moves
 * again. It ends through StopTutorial, whether called from outside, by a touch, by the loss of
 * either end or by cleanup.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What a hand can drag from or drop on.</summary>
public interface IDragPosition
{
    Vector3 GetCenterPosition();
}

/// <summary>A hand that drags one thing of the world onto another until it is stopped.</summary>
public sealed class QVPfUITutorialDragAndDrop : QVObjectPoolItemBase
{
    /// <summary>
    /// The order matters: the touch check compares with Moving, so a touch during the delay does
    /// not end the lesson.
    /// </summary>
    enum Stage { Idle, Delay, Moving, Holding, Break }

    const float Hold = 0.25f;

    public SceneObject? _pivotMove;
    public float _moveDuration = 1, _breakTimeForNextIteration = 0.5f;
    public bool _autoDestroyOnTouch;

    IDragPosition? partFrom, partTo;
    Action? _onTutorialStop;
    Stage _stage;
    float _elapsed, _delayTime;

    public bool IsStarted => _stage != Stage.Idle;

    protected override void OnCreate() => _pivotMove?.SetActive(false);

    public void SetOnStopTutorial(Action? onStop) => _onTutorialStop = onStop;

    public void StartTutorial(IDragPosition from, IDragPosition to, float delayTime)
    {
        // A second start is ignored while one runs; stop it first to change the ends.
        if (IsStarted) return;
        (partFrom, partTo, _delayTime) = (from, to, delayTime);
        _Go(Stage.Delay);
    }

    public void StopTutorial()
    {
        if (!IsStarted) return;
        _pivotMove?.SetActive(false);
        (partFrom, partTo) = (null, null);
        // The state is idle before the callback runs, so the callback can start a new round.
        _Go(Stage.Idle);
        _onTutorialStop?.Invoke();
    }

    /// <summary>
    /// Each stage counts its time from zero.
    /// </summary>
    void _Go(Stage next) => (_stage, _elapsed) = (next, 0);

    protected override void OnLateFrame()
    {
        if (!IsStarted) return;
        // && binds tighter than ||, so a missing end stops the lesson at any stage and whatever
        // the touch setting.
        if (_autoDestroyOnTouch && _stage >= Stage.Moving && Input.IsTouched || !IsThere(partFrom) || !IsThere(partTo))
        {
            StopTutorial();
            return;
        }
        _elapsed += Time.Delta;
        switch (_stage)
        {
            case Stage.Delay when _elapsed >= _delayTime:
            case Stage.Break when _elapsed >= _breakTimeForNextIteration:
                _pivotMove?.SetActive(true);
                _Go(Stage.Moving);
                // Puts the hand at the start in the same frame in which it appears, not where the
                // last round ended.
                _Place(0);
                break;
            case Stage.Moving:
                // A duration of zero or less jumps straight to the end. With a duration of 1, 0.25
                // seconds give a quarter of the way.
                float part = _moveDuration > 0 ? MathF.Min(_elapsed / _moveDuration, 1) : 1;
                _Place(part);
                if (part >= 1) _Go(Stage.Holding);
                break;
            case Stage.Holding when _elapsed >= Hold:
                _pivotMove?.SetActive(false);
                _Go(Stage.Break);
                break;
        }
    }

    /// <summary>
    /// A destroyed component is not null as a reference, so its object is asked too.
    /// </summary>
    static bool IsThere(IDragPosition? part) => part is not null && part is not Component { Object.IsDestroyed: true };

    /// <summary>
    /// Both ends are read anew at each call, so the hand follows things that move while it drags.
    /// </summary>
    void _Place(float part) =>
        _pivotMove?.Position = MyHelper.WorldToScreenPoint(Vector3.Lerp(partFrom!.GetCenterPosition(), partTo!.GetCenterPosition(), part)) with { Z = 0 };

    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();
    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        // Stopping comes before the callback is dropped, so a lesson cut short by cleanup still
        // reports its end.
        StopTutorial();
        _onTutorialStop = null;
    }
}
