namespace Game;

/// <summary>A piece of fence.</summary>
public sealed class QVPfFarmZoneFence : QVObjectPoolItemBase
{
    public QVFarmZoneFenceType _fenceType;
    /// <summary>The wild plot that it closes off; none for posts.</summary>
    public QVInteractableType.QVType ConnectedFarmZoneType;

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
    public void SetRotation(QVDirectionType.QVRotation rotationType) { }
}
