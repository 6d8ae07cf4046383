namespace Game;

public sealed partial class QVPfUIAim
{
    public QVPfNPCStaffBase? GetInteractableStaff() => _imgAim?.Object.Rectangle is { Centre: var at } ? FindStaffAt(new(at.X, at.Y)) : null;
}
