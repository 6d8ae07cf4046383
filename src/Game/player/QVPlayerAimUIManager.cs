namespace Game;

/// <summary>The small panel that tells what is in the thing the player aims at.</summary>
public sealed class QVPlayerAimUIManager
{
    public void RefreshForAimTarget(QVPfEntityBase? aimTarget) { }
    public void ClearAll() { }
}
