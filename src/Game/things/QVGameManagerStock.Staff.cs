/*
 * Picks work for the staff: a chair to clean, a box of seeds or animals with a field for it, and
 * the nearest trash can. Cleaning takes the first table that fits, while the box search compares
 * every allowed pair of box and field and reserves the winning box at the end. Trash cans must be
 * registered in one of two sets before FindNearestTrashCan can find them, and its flags choose
 * which sets are searched.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the staff ask: what to clean, what to plant, where to throw things.</summary>
public sealed partial class QVGameManagerStock
{
    /// <summary>
    /// Sets, so registering the same can again changes nothing.
    /// </summary>
    readonly HashSet<QVPfTrashCanBase> _trashCanForPlayer = [], _trashCanIndoor = [];

    public bool FindTableToClean(QVPfNPCStaffAgent? requester, out QVPfTableBase? table, out int chairIndex)
    {
        foreach (var candidate in _tableCache.Values)
        {
            if (!candidate.IsAlive() || candidate.IsRelocating) continue;
            chairIndex = candidate.GetChairIndexToClean(requester);
            // A negative index means the table has nothing for this requester, and it must be
            // ruled out before the chair is asked about.
            if (chairIndex < 0 || !candidate.Staff_CanOccupy(chairIndex)) continue;
            table = candidate;
            return true;
        }
        (table, chairIndex) = (null, -1);
        return false;
    }

    /// <summary>A box of seeds or animals, which is then reserved, and the field for it: for the oldest order that lacks them, then by the way.</summary>
    public bool TryFindNearestFarmSourceBoxForStaff(QVPfNPCStaffAgent? requester, out QVPfContainerBoxBase? selectedBox,
        out QVPfFarmFieldBase? targetField, Func<QVPfContainerBoxBase, bool> mayTake, Func<QVPfFarmFieldBase, QVPfNPCStaffAgent, bool> mayUse)
    {
        (selectedBox, targetField) = (null, null);
        if (!requester.IsAlive()) return false;
        // Tuples compare by Order first and by Way only when the orders are equal. A pair whose
        // order equals the starting value can still win, because its way is below float.MaxValue.
        var least = (Order: ArchiveCityWrapper.NobodyWaits, Way: float.MaxValue);
        foreach (var box in _containerBoxCaches.Values)
        {
            var source = box.IsAlive() ? box.PeekItemTypeInBox() : default;
            if (!QVStaffType.CanStaffPickUpFarmSourceBox(requester.StaffRole, source.FarmSourceType) || box.IsFlying || !box.CanPickUp(false)
                || !mayTake(box)) continue;
            // Depends on the contents alone, so it is worked out once for each box and not for
            // each field.
            ulong order = CityRecord.Needs_WhoWaitsFor(Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source));
            foreach (var field in _farmFieldRefCache.Values)
            {
                if (!field.IsAlive() || !CityRecord.Util_CanStaffPlaceFarmSourceNow(requester.StaffRole, box, field) || !mayUse(field, requester)) continue;
                // The sum of the squared legs from staff to box and from box to field, not the
                // length of the walk. Legs of 3 and 4 give 25 and beat legs of 5 and 1, which give
                // 26.
                var turn = (order, Vector3.DistanceSquared(requester.Position, box.Position) + Vector3.DistanceSquared(box.Position, field.Position));
                // Strictly less, so on a tie the pair found first stays.
                if (turn.CompareTo(least) < 0) (selectedBox, targetField, least) = (box, field, turn);
            }
        }
        // Reserved only after the search, so boxes that were merely compared stay untouched. If
        // the reservation fails, both results are cleared and no second choice is tried.
        if (selectedBox?.TryReserveForStaff(requester) == true) return true;
        (selectedBox, targetField) = (null, null);
        return false;
    }

    public void RegisterTrashCanForPlayer(List<QVPfTrashCan>? traschCans)
    {
        foreach (var can in traschCans ?? [])
            if (can.IsAlive()) _trashCanForPlayer.Add(can);
    }

    public void RegisterIndoorTrashCan(QVPfTrashCanBase? trashCan)
    {
        if (trashCan.IsAlive()) _trashCanIndoor.Add(trashCan);
    }

    public QVPfTrashCanBase? FindNearestTrashCan(Vector3 posFrom, bool includeForPlayer, bool includeForCustomer)
    {
        var nearest = new Nearest<QVPfTrashCanBase>(posFrom);
        // Both sets feed the same Nearest, so with both flags the closest can of either wins; with
        // neither the result is null.
        if (includeForPlayer) Look(_trashCanForPlayer);
        if (includeForCustomer) Look(_trashCanIndoor);
        return nearest.Best;

        void Look(HashSet<QVPfTrashCanBase> cans)
        {
            // Each size of the store has a can of its own, and only one of them is there.
            foreach (var can in cans)
                if (can.IsAlive() && can.Object.IsActive) nearest.Offer(can, can.Position);
        }
    }
}
