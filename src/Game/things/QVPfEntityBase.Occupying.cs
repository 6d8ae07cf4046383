/*
 * Forwards the questions and orders about who uses an entity to the QVPfEntityOccupier beside it.
 * Without one, the yes-or-no calls answer false, the lookups of agents and views give null, and
 * position and staff point fall back to the entity itself. Staff agents come in through
 * QVIWorkTarget, whose members also weigh whether the entity is alive and open. The occupier calls
 * back into the Occupier_On... hooks, which subclasses override to react to people coming and
 * going.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Who works at it. Without an occupier nobody can.</summary>
public abstract partial class QVPfEntityBase : QVIWorkTarget
{
    QVPfEntityOccupier? _entityOccupier;

    /// <summary>
    /// _SetUp fills the field, so these members read it through here, after _VerifyAwake, and not
    /// directly.
    /// </summary>
    QVPfEntityOccupier? _Occupier
    {
        get
        {
            _VerifyAwake();
            return _entityOccupier;
        }
    }

    // Told before anything changes.
    public virtual void Occupier_OnOccupyingByPlayer(QVPfCharacterPlayer player) { }
    /// <summary>
    /// Occupy reaches this for the Working place alone; staff taking another kind of place pass
    /// without a call.
    /// </summary>
    public virtual void Occupier_OnOccupyingByStaff(QVPfNPCStaffBase staff) { }
    public virtual void Occupier_OnUnoccupyingByPlayer(QVPfCharacterPlayer player) { }
    /// <summary>
    /// UnoccupyCurrentStaff calls this for whichever kind of place it empties, so an override can't
    /// take it that Working was left.
    /// </summary>
    public virtual void Occupier_OnUnoccupyingByStaff(QVPfNPCStaffBase staff) { }

    public VirtualCamera? Occupier_GetVirtualCameraForPlayer() => _Occupier?.GetVirtualCameraForPlayer();
    public float Occupier_GetRaycastDistanceForCamera() => _Occupier?.GetRaycastDistanceForCamera() ?? 1;

    /// <summary>
    /// Position stands in only where there is no occupier; an occupier that lacks this kind of
    /// place gives the zero vector.
    /// </summary>
    public virtual Vector3 Occupier_GetStaffPosition(QVStaffPointType pointType, bool findGroundPosition) =>
        _Occupier?.GetStaffPosition(pointType, findGroundPosition) ?? Position;
    public virtual SceneObject? Occupier_GetStaffPoint(QVStaffPointType pointType) =>
        _Occupier is { } occupier ? occupier.GetStaffPoint(pointType) : Object;

    public bool Occupier_CanStaffOccupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) =>
        _Occupier?.CanStaffOccupy(pointType, staff) ?? false;
    public bool Occupier_IsOccupiedByPlayer() => _Occupier?.IsOccupiedByPlayer() ?? false;
    public bool Occupier_IsOccupiedByStaff(QVStaffPointType pointType) => _Occupier?.IsOccupiedByStaff(pointType) ?? false;
    public QVPfNPCStaffAgent? Occupier_GetOccupyingStaff(QVStaffPointType pointType) => _Occupier?.GetOccupyingStaff(pointType);
    public bool Occupier_IsOccupied(QVStaffPointType pointType) => _Occupier?.IsOccupied(pointType) ?? false;
    public bool Occupier_Occupy(QVPfCharacterPlayer? player) => _Occupier?.Occupy(player) ?? false;
    public bool Occupier_Occupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) => _Occupier?.Occupy(pointType, staff) ?? false;
    public bool Occupier_Unoccupy(QVPfCharacterPlayer? player) => _Occupier?.Unoccupy(player) ?? false;
    public bool Occupier_Unoccupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) => _Occupier?.Unoccupy(pointType, staff) ?? false;
    public void Occupier_UnoccupyCurrentStaff(QVStaffPointType pointType, bool yieldToPlayer) =>
        _Occupier?.UnoccupyCurrentStaff(pointType, yieldToPlayer);

    /// <summary>Nobody of the staff works at what is closed, carried about or in the pool.</summary>
    public virtual bool IsOpenToStaff => this.IsAlive() && Object.IsActive;

    bool QVIWorkTarget.CanStaffOccupy(QVStaffPointType pointType, QVPfNPCStaffAgent agent) => IsOpenToStaff && Occupier_CanStaffOccupy(pointType, agent);
    /// <summary>
    /// Doesn't ask IsOpenToStaff again; that belongs to CanStaffOccupy.
    /// </summary>
    bool QVIWorkTarget.TryOccupyByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent agent) => Occupier_Occupy(pointType, agent);
    void QVIWorkTarget.UnoccupyByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent agent) => Occupier_Unoccupy(pointType, agent);
    /// <summary>
    /// An entity that is gone counts as held by the player, and that is checked first so that its
    /// occupier isn't asked any more.
    /// </summary>
    bool QVIWorkTarget.IsOccupiedByPlayer() => !this.IsAlive() || Occupier_IsOccupiedByPlayer();
    SceneObject? QVIWorkTarget.GetStaffPoint(QVStaffPointType pointType, QVPfNPCStaffAgent agent) => Occupier_GetStaffPoint(pointType);
}
