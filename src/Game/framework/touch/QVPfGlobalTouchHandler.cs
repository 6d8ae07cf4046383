using Engine;

namespace Game;

/// <summary>
/// Hands every touch to the objects that asked for it. It stands in the first scene and survives all others; clients
/// sign up when they are enabled and leave when they are disabled.
/// </summary>
public sealed partial class QVPfGlobalTouchHandler : Component
{
    /// <summary>What one object wants to hear of.</summary>
    public sealed class QVTouchEvents
    {
        public Action<Finger>? OnPressed, OnMove, OnReleased;

        public Action<Finger>? Of(FingerPhase phase) => phase switch
        {
            FingerPhase.Down => OnPressed,
            FingerPhase.Move => OnMove,
            // A touch that was broken off ended too: whoever holds something lets it go.
            FingerPhase.Up or FingerPhase.Cancel => OnReleased,
            _ => null,
        };
    }

    static QVPfGlobalTouchHandler? _instance;

    readonly Dictionary<SceneObject, QVTouchEvents> _events = [];
    readonly List<SceneObject> _stale = [];
    readonly List<QVTouchEvents> _targets = [];
    bool _eventRegistered;

    static QVPfGlobalTouchHandler() => Run.OnEnd(static () => _instance = null);

    public static QVPfGlobalTouchHandler? Instance => _instance.IsAlive() ? _instance : null;

    public static bool HasInstance() => _instance.IsAlive();

    /// <summary>One callback for each object and phase: a later one takes the place of the first.</summary>
    public void AddListenerOnPressed(SceneObject obj, Action<Finger> onPressed) => _EventsOf(obj).OnPressed = onPressed;
    public void AddListenerOnMove(SceneObject obj, Action<Finger> onMove) => _EventsOf(obj).OnMove = onMove;
    public void AddListenerOnReleased(SceneObject obj, Action<Finger> onReleased) => _EventsOf(obj).OnReleased = onReleased;
    public void RemoveListener(SceneObject obj) => _events.Remove(obj);

    /// <summary>Signs an object up for all three phases, as clients do when they are enabled.</summary>
    public static void Listen(SceneObject obj, Action<Finger> onPressed, Action<Finger> onMove, Action<Finger> onReleased)
    {
        if (Instance is not { } handler) return;
        handler.AddListenerOnPressed(obj, onPressed);
        handler.AddListenerOnMove(obj, onMove);
        handler.AddListenerOnReleased(obj, onReleased);
    }

    public static void StopListening(SceneObject obj) => Instance?.RemoveListener(obj);

    QVTouchEvents _EventsOf(SceneObject obj)
    {
        if (!_events.TryGetValue(obj, out var events)) _events[obj] = events = new();
        return events;
    }

    protected override void OnCreate()
    {
        if (HasInstance())
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        _RegisterEvents();
        Object.Keep();
    }

    protected override void OnDestroy() => _UnregisterEvents();

    void _RegisterEvents()
    {
        if (_eventRegistered) return;
        Input.FingerChanged += _Dispatch;
        _eventRegistered = true;
    }

    void _UnregisterEvents()
    {
        if (!_eventRegistered) return;
        Input.FingerChanged -= _Dispatch;
        _eventRegistered = false;
    }

    /// <summary>Who is told is settled before the first is called, so a callback may sign objects up or off.</summary>
    void _Dispatch(Finger finger)
    {
        if (_events.Count == 0 || finger.Phase == FingerPhase.Hover) return;
        foreach (var (obj, events) in _events)
            if (!obj.IsAlive()) _stale.Add(obj);
            else if (obj.IsSwitchedOn && events.Of(finger.Phase) is not null) _targets.Add(events);
        foreach (var events in _targets)
            try { events.Of(finger.Phase)?.Invoke(finger); }
            catch (Exception error) { Log.Caught(error, $"touch {finger.Phase}"); }
        _targets.Clear();
        foreach (var obj in _stale) _events.Remove(obj);
        _stale.Clear();
    }
}
