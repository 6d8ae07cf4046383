namespace Game;

/// <summary>How much lies in the tip jar under the aim.</summary>
public sealed class QVPfUITipBoxContents : QVObjectPoolItemBase
{
    public void ShowDialog(float currentTip) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
