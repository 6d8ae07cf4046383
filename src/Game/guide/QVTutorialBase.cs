using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hint that shows what to do, a few times and then never again. Only its pivot is hidden, so that its clocks run on.</summary>
public abstract partial class QVTutorialBase : QVObjectPoolItemBase
{
    public SceneObject? _pivot;
    public bool _autoStartTutorial, _unscaledTime;
    /// <summary>Seconds until it ends by itself; 0 is never.</summary>
    public float _autoDestroyTime;

    Routine? _pendingStartTutorial;
    float _baseElapsed;
    bool _hasBegun;

    /// <summary>Any press ends it.</summary>
    public bool DestroyOnMouseTouch { get; set; } = true;
    /// <summary>Called when it ends by a press or by its time.</summary>
    public Action? OnExit { get; set; }
    public bool IsStarted { get; private set; }
    public bool IsStartedOrPending => IsStarted || _pendingStartTutorial is { IsRunning: true };

    protected override void OnCreate() => ShowTutorial(false);

    protected override void OnFirstFrame()
    {
        if (_autoStartTutorial) StartTutorial(0);
    }

    // Switching it off ends the wait for its start.
    protected override void OnDisable() => _pendingStartTutorial = null;

    public override void InitializeObjectPool() => Initialize();
    public override void CleanupObjectPool() => Cleanup();

    public virtual void Initialize() { }

    public virtual void Cleanup()
    {
        StopTutorial();
        (_baseElapsed, OnExit) = (0, null);
    }

    public virtual void StartTutorial(float delayTime)
    {
        if (IsStartedOrPending) return;
        if (delayTime > 0) _pendingStartTutorial = StartRoutine(_StartLater(delayTime));
        else _Begin();
    }

    IEnumerator<Wait> _StartLater(float delay)
    {
        yield return Wait.Frame;
        yield return Wait.Seconds(delay);
        _pendingStartTutorial = null;
        _Begin();
    }

    void _Begin()
    {
        (IsStarted, _hasBegun, _baseElapsed) = (true, false, 0);
        ShowTutorial(true);
    }

    public virtual void StopTutorial()
    {
        StopRoutines();
        (_pendingStartTutorial, IsStarted) = (null, false);
        ShowTutorial(false);
    }

    public virtual void ShowTutorial(bool bShow) => _pivot?.SetActive(bShow);
    public override bool IsVisible() => _pivot is { IsSwitchedOn: true };

    // By now everything that it may point at has moved, and the camera too.
    protected override void OnLateFrame()
    {
        if (!IsStarted) return;
        // The press that opened it does not end it.
        bool isPressed = DestroyOnMouseTouch && _hasBegun && Input.WasTouched;
        _hasBegun = true;
        if (_autoDestroyTime > 0) _baseElapsed += _unscaledTime ? Time.UnscaledDelta : Time.Delta;
        if (isPressed || _autoDestroyTime > 0 && _baseElapsed >= _autoDestroyTime) _End();
        else _MyUpdate();
    }

    protected virtual void _MyUpdate() { }

    protected virtual void _End()
    {
        StopTutorial();
        OnExit?.Invoke();
        DestroySelf();
    }

    /// <summary>Hints are removed; the pool makes a new one for the next showing.</summary>
    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();

    /// <summary>Where a target shows on the screen. False while there is nothing to point at: it is gone, put away, hidden, or behind the camera.</summary>
    internal static bool TryFind(SceneObject? target, bool isInWorld, out Vector3 point)
    {
        point = default;
        if (!target.IsAlive() || !target.IsActive) return false;
        point = target.Rectangle?.Centre ?? target.Position;
        return !isInWorld || _TryProject(ref point);
    }

    internal static bool _TryProject(ref Vector3 point)
    {
        var shown = MyHelper.WorldToScreenPoint(point);
        point = shown with { Z = 0 };
        return shown.Z > 0;
    }

    /// <summary>The order of the screen that an element belongs to: a hint on it lies on that screen and below those that open later.</summary>
    internal static int OrderOver(SceneObject element)
    {
        for (var at = element; at is not null; at = at.Parent)
            if (at.Get<Canvas>() is { IsInWorld: false, IsRoot: true } canvas) return canvas.Order;
        return Look.Hints;
    }

    /// <summary>Stretches an element that stands on its left end from one point of the screen to another.</summary>
    internal static void Stretch(SceneObject line, Vector3 from, Vector3 to)
    {
        var way = to - from;
        // Its length first: the place in a mirrored screen goes by it.
        line.Rectangle!.SizeDelta = line.Rectangle.SizeDelta with { X = way.Length() };
        (line.Position, line.LocalEuler) = (from, new(0, 0, Maths.ToDegrees(MathF.Atan2(way.Y, way.X))));
    }
}
