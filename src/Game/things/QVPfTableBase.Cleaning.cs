/*
 * Shares out the cleaning of chairs among the staff and takes the dishes off. GetChairIndexToClean
 * picks a chair and GetPlaceToClean gives its work target; occupying that sets two marks on the
 * seat, ReservedBy for the leftovers and Worker for the chair. Clear takes the dishes, pays the
 * tip and counts the task, and UnoccupyByStaff gives the marks back. Marks of staff who are no
 * longer alive do not keep others away.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Who of the staff cleans which chair.</summary>
public partial class QVPfTableBase
{
    /// <summary>A chair at which somebody cleans up; there is nothing else to do for the staff.</summary>
    sealed class ChairToClean(QVPfTableBase table, int chairIndex) : QVIWorkTarget
    {
        bool QVIWorkTarget.CanStaffOccupy(QVStaffPointType pointType, QVPfNPCStaffAgent agent) => pointType == QVStaffPointType.Working
            && table.IsOpenToStaff && table.HasTrayTrash(chairIndex) && !table.IsChairOccupiedByCustomer(chairIndex)
            && !table.IsReservedTableToCleanByOther(chairIndex, agent);

        bool QVIWorkTarget.TryOccupyByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent agent) =>
            table.TryReserveTableToClean(chairIndex, agent) && table.Staff_Occupy(agent, chairIndex);

        void QVIWorkTarget.UnoccupyByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent agent)
        {
            // After Clear the reservation is already gone with the dishes, but Seat.Clear leaves
            // the worker alone, so he is taken off separately.
            table.ReleaseServedTableToClean(chairIndex, agent);
            table.Staff_Unoccupy(agent);
        }

        /// <summary>
        /// Turns true once the table is gone, so the place then reads as taken.
        /// </summary>
        bool QVIWorkTarget.IsOccupiedByPlayer() => !table.IsAlive();
        SceneObject? QVIWorkTarget.GetStaffPoint(QVStaffPointType pointType, QVPfNPCStaffAgent agent) => table.GetChairCleaningPoint(chairIndex);
    }

    /// <summary>Takes the dishes off a place, for whoever carries them away. The tip beside them is the store's. None when nothing lies there.</summary>
    public QVPfCustomerTrayTrash? Clear(int chairIndex, QVWorkedByType workedBy, QVTaskMyGameMain? goals, out float tip)
    {
        var dishes = CityRecord.TrashInTable;
        // Read before the record is removed below; without a record the tip is 0. It is set even
        // when null is returned, but paid only when there were dishes.
        tip = dishes.TrashDataOfChair(EntityID, chairIndex)?.CashTip ?? 0;
        if (PopupTrayTrash(chairIndex) is not { } trash) return null;
        dishes.RemoveTrashOfChair(EntityID, chairIndex, true);
        if (tip > 0) Wallet.ChangeMoney(tip);
        // The tip is in the wallet now and must not travel on with the dishes.
        trash.SetCashTip(0);
        goals?.UserTask_ProcessComplete(QVTaskType.QVType.Task_CleanTable);
        Saves.Achievements.TryToUpdateValue(workedBy, QVAchievementType.QVType.CleanTables, true, 1, null, true, true);
        return trash;
    }

    /// <summary>The nearest that nobody of the staff has taken on.</summary>
    public QVPfCustomerTrayTrash? FindTrash(Vector3 from)
    {
        QVPfCustomerTrayTrash? nearest = null;
        foreach (var seat in _seats)
            if (seat.Trash.IsAlive() && !seat.ReservedBy.IsAlive()
                && (nearest is null || Vector3.DistanceSquared(seat.Trash.Position, from) < Vector3.DistanceSquared(nearest.Position, from))) nearest = seat.Trash;
        return nearest;
    }

    /// <summary>
    /// Made at the first request and kept, so a chair has one target. The index is not checked
    /// here: ask only for chairs that exist.
    /// </summary>
    public QVIWorkTarget GetPlaceToClean(int chairIndex) => _seats[chairIndex].PlaceToClean ??= new ChairToClean(this, chairIndex);

    public bool TryReserveTableToClean(int chairIndex, QVPfNPCStaffAgent? staff)
    {
        if (staff is null || !HasTrayTrash(chairIndex) || IsReservedTableToCleanByOther(chairIndex, staff)) return false;
        _seats[chairIndex].ReservedBy = staff;
        return true;
    }

    public bool ReleaseServedTableToClean(int chairIndex, QVPfNPCStaffAgent? staff)
    {
        // Null as staff releases the place whoever has reserved it; a named one can't release what
        // another living cleaner holds.
        if (_SeatAt(chairIndex) is not { IsCovered: true } seat || staff is not null && IsReservedTableToCleanByOther(chairIndex, staff)) return false;
        seat.ReservedBy = null;
        return true;
    }

    public bool IsReservedTableToCleanByOther(int chairIndex, QVPfNPCStaffAgent? staff) => _SeatAt(chairIndex)?.ReservedBy is { } cleaner && cleaner.IsAlive() && cleaner != staff;

    /// <summary>The one that the requester has reserved comes first; -1 for none.</summary>
    public int GetChairIndexToClean(QVPfNPCStaffAgent? requester)
    {
        // The first unreserved chair is only remembered, because the requester's own may come
        // later. With leftovers on 0 and 2, and 2 reserved by the requester, he gets 2 and another
        // gets 0.
        int free = -1;
        for (int i = 0; i < _seats.Count; i++)
        {
            if (!_seats[i].Trash.IsAlive()) continue;
            if (requester is not null && _seats[i].ReservedBy == requester) return i;
            if (free < 0 && !_seats[i].ReservedBy.IsAlive()) free = i;
        }
        return free;
    }

    public SceneObject? GetChairCleaningPoint(int chairIndex) => GetChairAt(chairIndex)?.GetCleaningPoint();

    public bool Staff_CanOccupy(int chairIndex) => _SeatAt(chairIndex) is { } seat && !seat.Worker.IsAlive();

    /// <summary>Who works at one chair stays there, whichever he asks for.</summary>
    public bool Staff_Occupy(QVPfNPCStaffBase? staff, int chairIndex)
    {
        if (staff is null || _SeatAt(chairIndex) is not { } asked) return false;
        // Asked before Staff_CanOccupy, which would turn him away from his own chair. One who
        // works at 2 and asks for 0 gets true, and 0 stays without him.
        if (_seats.Exists(seat => seat.Worker == staff)) return true;
        if (!Staff_CanOccupy(chairIndex)) return false;
        asked.Worker = staff;
        return true;
    }

    public bool Staff_Unoccupy(QVPfNPCStaffBase? staff)
    {
        if (staff is null || _seats.Find(seat => seat.Worker == staff) is not { } left) return false;
        left.Worker = null;
        return true;
    }

    public bool Staff_IsOccupying() => _seats.Exists(static seat => seat.Worker.IsAlive());
}
