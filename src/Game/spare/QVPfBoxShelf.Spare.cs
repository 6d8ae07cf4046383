/*
 * Finds the last storage by index, asking for -1 when there are none.
 */
namespace Game;

public sealed partial class QVPfBoxShelf
{
    public QVPfBoxShelfStorageBase? GetLastStorage() => GetStorageOf(GetStorageCount() - 1);
    public override bool CanPickUp(bool isByPlayer) => true;
}
