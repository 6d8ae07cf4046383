/*
 * Follows each pointer from press to release and turns the manager's three events into gesture
 * events. A press opens an entry in activeGestures under the input's id, drags add points to it,
 * and the release removes it and judges it as a swipe, a tap or neither. Drags and releases
 * without an open entry are ignored.
 */
using Engine;

namespace Game;

/// <summary>Recognises taps and swipes of each pointer.</summary>
public class QVGestureController : Component
{
    readonly Dictionary<int, QVActiveGesture> activeGestures = [];

    public QVPointerInputManager? inputManager;
    /// <summary>Seconds.</summary>
    public float maxTapDuration = 0.15f, maxSwipeDuration = 0.5f;
    /// <summary>Units of the screen.</summary>
    public float maxTapDrift = 10, minSwipeDistance = 15;
    public float swipeDirectionSamenessThreshold = 0.6f;

    public event Action<QVSwipeInput>? OnPressed, OnReleased, OnDrag, OnPotentiallySwiped, OnSwiped;
    public event Action<QVTapInput>? OnTapped;

    protected override void OnCreate()
    {
        // The manager must be set before this runs, as the events are hooked up only here.
        if (inputManager is null) return;
        inputManager.Pressed += OnPointerPressed;
        inputManager.Dragged += OnPointerDragged;
        inputManager.Released += OnPointerReleased;
    }

    public bool IsValidSwipe(QVActiveGesture gesture) => gesture.TravelDistance >= minSwipeDistance && gesture.Duration <= maxSwipeDuration
        && gesture.SwipeDirectionSameness >= swipeDirectionSamenessThreshold;

    /// <summary>
    /// With the default limits a travel of 12 is neither tap nor swipe, and none can be both, since
    /// 10 lies below 15.
    /// </summary>
    public bool IsValidTap(QVActiveGesture gesture) => gesture.TravelDistance <= maxTapDrift && gesture.Duration <= maxTapDuration;

    // A gesture whose release was missed gives way to the new press.
    void OnPointerPressed(QVPointerInput input, double time)
    {
        var gesture = activeGestures[input.InputId] = new(input.InputId, input.Position, time);
        OnPressed?.Invoke(gesture.ToSwipe());
    }

    void OnPointerDragged(QVPointerInput input, double time)
    {
        if (!activeGestures.TryGetValue(input.InputId, out var gesture)) return;
        gesture.SubmitPoint(input.Position, time);
        OnDrag?.Invoke(gesture.ToSwipe());
        // Can be raised at several drags of one gesture, at each where it passes the test.
        if (IsValidSwipe(gesture)) OnPotentiallySwiped?.Invoke(gesture.ToSwipe());
    }

    void OnPointerReleased(QVPointerInput input, double time)
    {
        // Removed before the listeners run, so the gesture is already closed for them.
        if (!activeGestures.Remove(input.InputId, out var gesture)) return;
        gesture.SubmitPoint(input.Position, time);
        if (IsValidSwipe(gesture)) OnSwiped?.Invoke(gesture.ToSwipe());
        if (IsValidTap(gesture)) OnTapped?.Invoke(gesture.ToTap());
        // Comes last and for every gesture, after any swipe or tap has been reported.
        OnReleased?.Invoke(gesture.ToSwipe());
    }
}
