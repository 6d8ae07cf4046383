namespace Game;

/// <summary>What lies in the silo under the aim.</summary>
public sealed class QVPfUIAimUISilo : QVObjectPoolItemBase
{
    public void SetTargetSiloID(ulong id) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
