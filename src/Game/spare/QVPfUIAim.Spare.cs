using Engine;

namespace Game;

public sealed partial class QVPfUIAim
{
    public QVPfNPCStaffBase? GetInteractableStaff() => _imgAim?.Object.Rectangle is { Centre: var at } ? FindStaffAt(new(at.X, at.Y)) : null;

    public bool GetRaycastHit(out Hit hit, int layers) => GetRaycastHitExclude(null, out hit, layers);

    /// <summary>The nearest thing that neither is the excluded one nor hangs on it.</summary>
    public bool GetRaycastHitExclude(SceneObject? exclude, out Hit hit, int layers)
    {
        var (eye, direction) = GetRay();
        return Physics.Ray(eye, direction, Define.MaxAimDistance, out hit, layers, where: thing => exclude is null || !thing.Object.IsWithin(exclude));
    }
}
