namespace Game;

/// <summary>Everybody who walks about without the player: customers, passers-by and staff.</summary>
public abstract class QVPfNPCBase : QVObjectPoolItemBase
{
    /// <summary>0 for nobody.</summary>
    public ulong NPC_ID;

    public QVPfNPCBodyPointManager? BodyPointManager => Object.Get<QVPfNPCBodyPointManager>();

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => Cleanup();
    public virtual void Cleanup() => NPC_ID = 0;
    public virtual void InvokeAnim(QVNPCAnimType animType) { }
}
