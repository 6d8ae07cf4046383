using System.Numerics;
using Engine;

namespace Game;

/// <summary>Who uses the entity beside it: one player, or for each kind of place one of the staff, who may reserve it before he comes.</summary>
public sealed class QVPfEntityOccupier : Component
{
    public void Cleanup() { }
    /// <summary>The view that the player takes here.</summary>
    public VirtualCamera? GetVirtualCameraForPlayer() => null;
    public float GetRaycastDistanceForCamera() => 1;

    /// <summary>Somebody stands here who serves.</summary>
    public bool IsServiceAvailableForCustomer() => false;

    public bool IsOccupyingReserved(QVStaffPointType pointType) => false;
    public bool TryReserveByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) => false;
    public void ReleaseReserveByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) { }
    public bool IsReservedByOtherStaff(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) => false;

    public bool IsOccupiedByPlayer() => false;
    public bool IsOccupiedByStaff(QVStaffPointType pointType) => false;
    public QVPfNPCStaffAgent? GetOccupyingStaff(QVStaffPointType pointType) => null;
    public bool IsOccupied(QVStaffPointType pointType) => false;
    public bool CanStaffOccupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) => false;
    public bool Occupy(QVPfCharacterPlayer? player) => false;
    public bool Occupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) => false;
    public bool Unoccupy(QVPfCharacterPlayer? player) => false;
    public bool Unoccupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) => false;
    public void UnoccupyCurrentStaff(QVStaffPointType pointType, bool yieldToPlayer) { }

    public Vector3 GetStaffPosition(QVStaffPointType pointType, bool findGroundPosition) => default;
    public Vector3 GetStaffDirection(QVStaffPointType pointType) => default;
    public SceneObject? GetStaffPoint(QVStaffPointType pointType) => null;
}
