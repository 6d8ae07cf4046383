namespace Game;

/// <summary>Fences what is bought off from what is wild.</summary>
public sealed class QVPfFarmZoneFenceManager : BehaviourProperty
{
    public bool _installFence = true, _installFenceAtOutmostBoundary, _installFenceAtHoleBorder;

    public bool IndexMap_Rebuild(List<QVPfZoneFarm>? zones) => false;

    public bool IndexMap_TryGet(QVInteractableType.QVType farmZoneType, out (int X, int Y) index)
    {
        index = (-1, -1);
        return false;
    }

    public bool IndexMap_TryGetFarmZone((int X, int Y) index, out QVPfZoneFarm? zone)
    {
        zone = null;
        return false;
    }

    public bool RebuildFences() => false;
    public void Cleanup() { }
}
