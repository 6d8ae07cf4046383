namespace Game;

/// <summary>Somebody who walks through the city: guests, passers-by and staff.</summary>
public abstract class QVPfNPCBase : QVObjectPoolItemBase
{
    /// <summary>0 is nobody.</summary>
    public ulong NPC_ID;

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => Cleanup();

    public virtual void Cleanup() => NPC_ID = 0;
    public virtual void InvokeAnim(QVNPCAnimType animType) { }
}
