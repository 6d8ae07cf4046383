using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Root of every pooled thing of the world: it can fly into its place, pop up there and shrink away. What derives from it
/// overrides the engine's hooks, base first.
/// </summary>
public abstract partial class QVPfTweenObjectBase : QVObjectPoolItemBase
{
    /// <summary>What pops up and is scaled; the thing itself when it is left empty.</summary>
    public SceneObject? _rootLocalPopup;

    bool _awakeVerified;
    Vector3 _rootLocalPopupOriginalScale = Vector3.One;

    SceneObject _Popup => _rootLocalPopup ?? Object;

    protected override void OnCreate() => _VerifyAwake();

    /// <summary>Public operations begin with it: they may come before the creation hook, and on things that are switched off.</summary>
    protected void _VerifyAwake()
    {
        if (_awakeVerified) return;
        _awakeVerified = true;
        _SetUp();
    }

    /// <summary>Once in a life: finds the named parts of the template.</summary>
    protected virtual void _SetUp() => _rootLocalPopupOriginalScale = _Popup.LocalScale;

    public override void InitializeObjectPool() => Initialize();
    public override void CleanupObjectPool() => Cleanup();
    public virtual void Initialize() { }

    /// <summary>Makes it as good as new for the pool.</summary>
    public virtual void Cleanup()
    {
        _VerifyAwake();
        _KillTween();
        _KillTweenLocalPopup();
        _Popup.LocalScale = _rootLocalPopupOriginalScale;
    }

    protected virtual void _KillTween() => Tweens.StopOf(Object);
    protected virtual void _KillTweenLocalPopup() => Tweens.StopOf(_Popup);

    /// <summary>Flies to the origin of its parent. All of these say after how many seconds they end.</summary>
    public virtual float DO_LocalReset(SceneObject? delayParenting, float delay, float duration, bool move, bool rotate, bool scale,
        Curve? xParabola = null, Curve? yParabola = null, Curve? zParabola = null, bool destroyOnComplete = false) =>
        _Fly(delayParenting, delay, duration, move ? Vector3.Zero : null, rotate ? Quaternion.Identity : null, scale ? Vector3.One : null,
            xParabola, yParabola, zParabola, destroyOnComplete);

    /// <summary>
    /// Flies to a place beside its parent, which may move meanwhile. With the delay over it goes to the new parent, if one
    /// is given. Without a duration it is simply there, and neither parent nor pool gets it.
    /// </summary>
    public virtual float DO_LocalMove(SceneObject? delayParenting, float delay, float duration,
        bool move, Vector3 localPos, bool rotate, Quaternion localRotate, bool scale, Vector3 localScale,
        Curve? xParabola = null, Curve? yParabola = null, Curve? zParabola = null, bool destroyOnComplete = false) =>
        _Fly(delayParenting, delay, duration, move ? localPos : null, rotate ? localRotate : null, scale ? localScale : null,
            xParabola, yParabola, zParabola, destroyOnComplete);

    float _Fly(SceneObject? delayParenting, float delay, float duration, Vector3? place, Quaternion? turn, Vector3? size,
        Curve? x, Curve? y, Curve? z, bool destroyOnComplete)
    {
        _VerifyAwake();
        if (place is not null || turn is not null) _KillTween();
        if (size is not null) _KillTweenLocalPopup();
        if (duration <= 0)
        {
            if (place is { } there) LocalPosition = there;
            if (turn is { } turned) LocalRotation = turned;
            if (size is { } sized) LocalScale = sized;
            return 0;
        }
        if (place is null && turn is null && size is null) return delay + duration;
        var from = Position;
        // It comes first, so that turn and size set out from what they are under the new parent.
        var way = Tweens.Value(Object, 0, 1, duration, part =>
        {
            if (place is not { } there) return;
            var to = Object.Parent?.ToWorld(there) ?? there;
            Position = from + Math.Clamp(part, 0, 1) * (to - from) + new Vector3(x?.At(part) ?? 0, y?.At(part) ?? 0, z?.At(part) ?? 0);
        }).After(delay);
        if (delayParenting is not null) way.OnStart(() => SetObjectParent(delayParenting));
        if (turn is { } end) Object.TurnLocallyTo(end, duration).After(delay);
        if (size is { } full) Object.ScaleTo(full, duration).After(delay);
        if (destroyOnComplete) way.Then(() => DestroySelf());
        return delay + duration;
    }

    public virtual float DO_LocalPopup(float delay, float duration, Vector3 localScale, bool localScaleFromZero)
    {
        SetLocalScale(duration > 0 ? localScaleFromZero ? Vector3.Zero : _Popup.LocalScale : localScale);
        if (duration <= 0) return 0;
        _Popup.ScaleTo(localScale, duration).After(delay).With(Ease.OutBack);
        return delay + duration;
    }

    /// <summary>Shrinks into the origin of its parent. Without a duration nothing is called and the pool does not get it.</summary>
    public virtual float DO_LocalFadeOut(float delay, float duration, bool destroyAtFadeOut, Action? onComplete = null)
    {
        _VerifyAwake();
        _KillTween();
        if (duration <= 0)
        {
            (LocalPosition, LocalRotation, LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.Zero);
            return 0;
        }
        Object.MoveLocallyTo(Vector3.Zero, duration).After(delay);
        Object.TurnLocallyTo(Quaternion.Identity, duration).After(delay);
        Object.ScaleTo(Vector3.Zero, duration).After(delay).Then(() =>
        {
            onComplete?.Invoke();
            if (destroyAtFadeOut) DestroySelf();
        });
        return delay + duration;
    }

    public virtual void SetLocalScale(Vector3 localScale)
    {
        _VerifyAwake();
        _KillTweenLocalPopup();
        _Popup.LocalScale = localScale;
    }
}
