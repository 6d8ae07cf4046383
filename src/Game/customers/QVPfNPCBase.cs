/*
 * Gives everybody an id, a place to carry things and a way back to the pool, at once or after
 * shrinking. Cleanup undoes what a visit left behind, so the next user of the body starts fresh.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Everybody who walks about without the player: customers, passers-by and staff.</summary>
public abstract class QVPfNPCBase : QVObjectPoolItemBase
{
    Vector3 _originalLocalScale = Vector3.One;

    /// <summary>0 for nobody.</summary>
    public ulong NPC_ID;

    /// <summary>
    /// Looked up on first use and then kept.
    /// </summary>
    public QVPfNPCBodyPointManager? BodyPointManager => field ??= Object.Get<QVPfNPCBodyPointManager>();

    protected override void OnCreate() => _originalLocalScale = LocalScale;

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool() => Cleanup();

    /// <summary>With a time the body shrinks first.</summary>
    public override void DestroySelf(float delay = 0, float durationEffect = 0)
    {
        if (delay <= 0 && durationEffect <= 0)
        {
            base.DestroySelf();
            return;
        }
        Tweens.StopOf(Object);
        Object.ScaleTo(Vector3.Zero, durationEffect).After(delay).Then(() => base.DestroySelf());
    }

    public virtual void Cleanup()
    {
        // Stopped first, else a shrinking still under way would overwrite the restored scale.
        Tweens.StopOf(Object);
        (LocalScale, NPC_ID) = (_originalLocalScale, 0);
    }

    public virtual void InvokeAnim(QVNPCAnimType animType) { }
}
