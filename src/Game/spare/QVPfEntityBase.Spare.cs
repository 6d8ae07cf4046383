/*
 * Passes questions about staff places on to the occupier, and answers itself when there is none:
 * reserving fails, no place counts as reserved, and the direction is the entity's own forward.
 */
using System.Numerics;

namespace Game;

public abstract partial class QVPfEntityBase
{
    public bool HasOccupier() => _Occupier is not null;

    public virtual Vector3 Occupier_GetStaffDirection(QVStaffPointType pointType) =>
        _Occupier?.GetStaffDirection(pointType) ?? Object.Forward;

    public bool Occupier_TryReserveByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) =>
        _Occupier?.TryReserveByStaff(pointType, staff) ?? false;

    public void Occupier_ReleaseReserveByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) =>
        _Occupier?.ReleaseReserveByStaff(pointType, staff);

    /// <summary>
    /// Without an occupier this is false, whereas an occupier that lacks the kind of place answers
    /// true.
    /// </summary>
    public bool Occupier_IsReservedByOtherStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) =>
        _Occupier?.IsReservedByOtherStaff(pointType, staff) ?? false;
    public bool Occupier_IsOccupyingReserved(QVStaffPointType pointType) => _Occupier?.IsOccupyingReserved(pointType) ?? false;

    /// <summary>What a hand that holds this may aim at; none for everything.</summary>
    public virtual Dictionary<QVInteractableType.QVType, bool>? GetAvailableAimingTypesOnHolding() => null;
}
