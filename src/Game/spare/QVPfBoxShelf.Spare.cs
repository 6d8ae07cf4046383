namespace Game;

public sealed partial class QVPfBoxShelf
{
    public override bool CanPickUp(bool isByPlayer) => true;
}
