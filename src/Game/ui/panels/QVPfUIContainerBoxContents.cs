namespace Game;

/// <summary>What is in the box under the aim.</summary>
public sealed class QVPfUIContainerBoxContents : QVObjectPoolItemBase
{
    public void SetItemContents(QVEntityTypeContainer itemType, int itemCount) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
