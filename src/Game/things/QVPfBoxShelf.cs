namespace Game;

/// <summary>Furniture for delivery boxes, one on each of its places.</summary>
public sealed class QVPfBoxShelf : QVPfInstallableObjectBase
{
    public int GetStorageCount() => 0;
    public QVPfBoxShelfStorageBase? GetStorageOf(int plateIndex) => null;
    /// <summary>-1 when every place has its box.</summary>
    public int FindEmptyStorageIndex() => -1;
    public override bool CanPickUp(bool isByPlayer) => true;
}
