/*
 * Answers questions from the manager's caches about counters, stations, tables, silos and areas.
 * Lookups by id give null for an unknown silo or interactable, while the two GetAll methods hand
 * out the cache itself, so a caller that changes the result changes the manager's state.
 */
using Engine;
using System.Numerics;

namespace Game;

public sealed partial class QVGameManagerStock
{
    /// <summary>Fills the list with the counters where somebody has not paid yet.</summary>
    public int Counter_FillPendingCustomer(List<QVPfCounterBase>? outList)
    {
        if (outList is null) return 0;
        // Emptied first, so that a list can be used again and the returned count covers this call
        // alone.
        outList.Clear();
        foreach (var counter in _counterCaches.Values)
            if (counter.IsAlive() && counter.PendingCustomer is { DidPaymentComplete: false } customer && customer.IsAlive())
                outList.Add(counter);
        return outList.Count;
    }

    /// <summary>None when everybody has paid.</summary>
    public List<QVPfCounterBase>? Counter_GetCountersForCustomerPending()
    {
        List<QVPfCounterBase> counters = [];
        return Counter_FillPendingCustomer(counters) > 0 ? counters : null;
    }

    public Dictionary<ulong, QVPfServingStationBase> ServingStation_GetAll() => _servingStationCache;

    /// <summary>
    /// A null list does nothing; otherwise each id is refreshed in the order of the list.
    /// </summary>
    public void ServingStation_RefreshVisualByPantryIDs(List<ulong>? pantryIDs) => pantryIDs?.ForEach(ServingStation_RefreshVisual);

    public QVPfInstallableArea? InstallAreaGetNearestFrom(Vector3 pos)
    {
        var nearest = new Nearest<QVPfInstallableArea>(pos);
        foreach (var area in _installAreas)
            if (area.IsAlive()) nearest.Offer(area, area.Object.Position);
        return nearest.Best;
    }

    /// <summary>
    /// Gives -1 when the table is not alive; otherwise the table itself chooses the chair.
    /// </summary>
    public int FindChairToClean(ulong tableID, QVPfNPCStaffAgent? requester = null) =>
        Table_Get(tableID) is var table && table.IsAlive() ? table.GetChairIndexToClean(requester) : -1;

    public QVPfInteractableObjectBase? _GetInteractableItemOf(ulong id) => _interactables.GetValueOrDefault(id);
    public QVPfFarmSiloBase? FarmSilo_Get(ulong siloID) => _farmSiloCache.GetValueOrDefault(siloID);
    public Dictionary<ulong, QVPfFarmSiloBase> FarmSilo_GetAll() => _farmSiloCache;
}
