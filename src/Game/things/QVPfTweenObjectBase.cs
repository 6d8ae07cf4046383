using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Root of every pooled thing of the world: it can fly into its place, pop up there and shrink away. What derives from it
/// overrides the engine's hooks, base first.
/// </summary>
public abstract class QVPfTweenObjectBase : QVObjectPoolItemBase
{
    bool _awakeVerified;

    protected override void OnCreate() => _VerifyAwake();

    /// <summary>Public operations begin with it: they may come before the creation hook, and on things that are switched off.</summary>
    protected void _VerifyAwake()
    {
        if (_awakeVerified) return;
        _awakeVerified = true;
        _SetUp();
    }

    /// <summary>Once in a life: finds the named parts of the template.</summary>
    protected virtual void _SetUp() { }

    public override void InitializeObjectPool() => Initialize();
    public override void CleanupObjectPool() => Cleanup();
    public virtual void Initialize() { }
    public virtual void Cleanup() { }

    /// <summary>Flies to the origin of its parent. All of these say after how many seconds they end.</summary>
    public virtual float DO_LocalReset(SceneObject? delayParenting, float delay, float duration, bool move, bool rotate, bool scale,
        Curve? xParabola = null, Curve? yParabola = null, Curve? zParabola = null, bool destroyOnComplete = false) => 0;

    public virtual float DO_LocalMove(SceneObject? delayParenting, float delay, float duration, bool move, Vector3 localPos, bool rotate,
        Quaternion localRotate,
        bool scale, Vector3 localScale, Curve? xParabola = null, Curve? yParabola = null, Curve? zParabola = null, bool destroyOnComplete = false) => 0;

    public virtual float DO_LocalPopup(float delay, float duration, Vector3 localScale, bool localScaleFromZero) => 0;

    /// <summary>Shrinks into the origin of its parent.</summary>
    public virtual float DO_LocalFadeOut(float delay, float duration, bool destroyAtFadeOut, Action? onComplete = null) => 0;

    public virtual void DO_ResetLocalScale() { }
    public virtual void SetLocalScale(Vector3 localScale) { }
}
