namespace Game;

/// <summary>What grows and lies in the field under the aim, and what it has to drink or eat.</summary>
public sealed class QVPfUIAimUIFarmField : QVObjectPoolItemBase
{
    public void SetTargetFarmFieldID(QVEntityIdentifier identifier) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
