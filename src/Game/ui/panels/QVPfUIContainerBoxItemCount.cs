namespace Game;

/// <summary>What is left in the box that the player carries.</summary>
public sealed class QVPfUIContainerBoxItemCount : QVObjectPoolItemBase
{
    public void SetContentCount(QVEntityTypeContainer type, int count) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
