using System.Numerics;

namespace Game;

public sealed partial class QVPfEntityOccupier
{
    /// <summary>Somebody stands here who serves.</summary>
    public bool IsServiceAvailableForCustomer() => IsOccupied(QVStaffPointType.Working);

    public bool IsOccupyingReserved(QVStaffPointType pointType) => _SlotOf(pointType)?.ReservedBy is not null;

    public bool TryReserveByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff)
    {
        if (!CanStaffOccupy(pointType, staff)) return false;
        _SlotOf(pointType)!.ReservedBy = staff;
        return true;
    }

    public void ReleaseReserveByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff)
    {
        if (_SlotOf(pointType) is { } slot && slot.ReservedBy == staff) slot.ReservedBy = null;
    }

    /// <summary>Also true for a kind of place that the thing does not have, so that nobody plans to go there.</summary>
    public bool IsReservedByOtherStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) =>
        _SlotOf(pointType) is not { } slot || slot.ReservedBy is { } other && other != staff;

    public Vector3 GetStaffDirection(QVStaffPointType pointType) => GetStaffPoint(pointType)?.Forward ?? default;
}
