/*
 * Keeps the state of who uses an entity: one player for the whole of it, and a slot for each kind
 * of staff place that has a point object below it. The slots are made once by _VerifyAwake, at
 * creation or at the first call that needs them. A player and a member of staff at the Working
 * place shut each other out, while staff at other places don't hinder the player from coming.
 * Changes run in a fixed order: check, tell the entity through its hook, then write the state.
 * Cleanup skips the hooks.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Who uses the entity beside it: one player, or for each kind of place one of the staff, who may reserve it before he comes.
/// </summary>
public sealed partial class QVPfEntityOccupier : Component
{
    const float GroundSearchHeight = 0.2f;
    const int RestingPriority = 1;

    /// <summary>Who has a place, now and soon. Somebody who left with his scene has none any more.</summary>
    sealed class Slot(SceneObject point)
    {
        public SceneObject Point { get; } = point;
        /// <summary>
        /// Checked at each read, so a place whose agent is gone becomes free without anyone
        /// clearing it.
        /// </summary>
        public QVPfNPCStaffAgent? ReservedBy { get => field.IsAlive() ? field : null; set; }
        public QVPfNPCStaffAgent? OccupiedBy { get => field.IsAlive() ? field : null; set; }

        public void Clear() => ReservedBy = OccupiedBy = null;

        /// <summary>
        /// A reservation held by somebody other than the one leaving survives.
        /// </summary>
        public void Release(QVPfNPCStaffAgent staff)
        {
            OccupiedBy = null;
            if (ReservedBy == staff) ReservedBy = null;
        }
    }

    /// <summary>
    /// Indexed by the number of the QVStaffPointType; null where the thing has no such place.
    /// </summary>
    readonly Slot?[] _slots = new Slot?[3];
    QVPfEntityBase? _entity;
    VirtualCamera? _viewCameraForPlayer;
    SceneObject? _raycastDistanceTargetForCamera;
    bool _awakeVerified;

    QVPfCharacterPlayer? _OccupiedPlayer { get => field.IsAlive() ? field : null; set; }

    protected override void OnCreate() => _VerifyAwake();

    void _VerifyAwake()
    {
        if (_awakeVerified) return;
        _awakeVerified = true;
        _viewCameraForPlayer = Object.FindOwn("_viewCameraForPlayer")?.Get<VirtualCamera>();
        _raycastDistanceTargetForCamera = Object.FindOwn("_raycastDistanceTargetForCamera");
        _entity = Object.Get<QVPfEntityBase>();
        // Without an entity no slots are made, so staff can't occupy anything here.
        if (_entity is null) return;
        // The object's name is built from the enum's name, as in "_staffPoints_Working"; renaming
        // either one alone loses the place.
        for (int i = 0; i < _slots.Length; i++)
            if (Object.FindOwn($"_staffPoints_{(QVStaffPointType)i}") is { } point) _slots[i] = new(point);
    }

    /// <summary>None for a kind of place that the thing does not have.</summary>
    Slot? _SlotOf(QVStaffPointType pointType)
    {
        _VerifyAwake();
        // As uint a negative value becomes huge (-1 gives 4294967295), so one comparison refuses
        // both ends.
        return (uint)pointType < _slots.Length ? _slots[(int)pointType] : null;
    }

    /// <summary>Forgets everybody without telling anyone.</summary>
    public void Cleanup()
    {
        _VerifyAwake();
        _viewCameraForPlayer?.Priority = RestingPriority;
        _OccupiedPlayer = null;
        foreach (var slot in _slots) slot?.Clear();
    }

    /// <summary>The view that the player takes here.</summary>
    public VirtualCamera? GetVirtualCameraForPlayer()
    {
        _VerifyAwake();
        return _viewCameraForPlayer;
    }

    /// <summary>
    /// Measured to this object itself where no target is set.
    /// </summary>
    public float GetRaycastDistanceForCamera() => GetVirtualCameraForPlayer() is { } view
        ? Vector3.Distance(view.Object.Position, (_raycastDistanceTargetForCamera ?? Object).Position) : 1;

    public bool IsOccupiedByPlayer() => _OccupiedPlayer is not null;
    public bool IsOccupiedByStaff(QVStaffPointType pointType) => GetOccupyingStaff(pointType) is not null;
    public QVPfNPCStaffAgent? GetOccupyingStaff(QVStaffPointType pointType) => _SlotOf(pointType)?.OccupiedBy;
    /// <summary>
    /// A player makes every kind of place count as occupied, even one that the thing lacks.
    /// </summary>
    public bool IsOccupied(QVStaffPointType pointType) => IsOccupiedByPlayer() || IsOccupiedByStaff(pointType);

    /// <summary>
    /// Each ?? puts the asker in for nobody, so a place passes when it is empty or already his:
    /// reserved by B, it refuses A but takes B.
    /// </summary>
    public bool CanStaffOccupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff) =>
        staff is not null && !IsOccupiedByPlayer() && _SlotOf(pointType) is { } slot
        && (slot.OccupiedBy ?? staff) == staff && (slot.ReservedBy ?? staff) == staff;

    /// <summary>Whoever of the staff has reserved the place of work loses it, and finds out when he arrives.</summary>
    public bool Occupy(QVPfCharacterPlayer? player)
    {
        if (player is null || IsOccupiedByStaff(QVStaffPointType.Working)) return false;
        // The same player coming again gets true without a second hook; another player gets false.
        if (_OccupiedPlayer is { } present) return present == player;
        // Comes before the field is set, so the hook still finds no player here.
        _entity?.Occupier_OnOccupyingByPlayer(player);
        _OccupiedPlayer = player;
        // The place was found unoccupied above, so this is there to drop a reservation.
        _SlotOf(QVStaffPointType.Working)?.Clear();
        return true;
    }

    public bool Occupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff)
    {
        if (staff is null || !CanStaffOccupy(pointType, staff)) return false;
        var slot = _SlotOf(pointType)!;
        // Coming again succeeds without calling the hook twice.
        if (slot.OccupiedBy == staff) return true;
        if (pointType == QVStaffPointType.Working) _entity?.Occupier_OnOccupyingByStaff(staff);
        (slot.OccupiedBy, slot.ReservedBy) = (staff, null);
        return true;
    }

    public bool Unoccupy(QVPfCharacterPlayer? player)
    {
        if (player is null || _OccupiedPlayer != player) return false;
        _entity?.Occupier_OnUnoccupyingByPlayer(player);
        _OccupiedPlayer = null;
        return true;
    }

    public bool Unoccupy(QVStaffPointType pointType, QVPfNPCStaffAgent? staff)
    {
        // Somebody who has merely reserved the place gets false and keeps his reservation.
        if (staff is null || _SlotOf(pointType) is not { } slot || slot.OccupiedBy != staff) return false;
        if (pointType == QVStaffPointType.Working) _entity?.Occupier_OnUnoccupyingByStaff(staff);
        slot.Release(staff);
        return true;
    }

    /// <summary>Throws out who works here. For the player he steps back at once.</summary>
    public void UnoccupyCurrentStaff(QVStaffPointType pointType, bool yieldToPlayer)
    {
        // Occupy refuses a player while the Working place is staffed, so it has to be emptied, as
        // here, before he can take over.
        if (_SlotOf(pointType) is not { OccupiedBy: { } staff } slot) return;
        _entity?.Occupier_OnUnoccupyingByStaff(staff);
        slot.Release(staff);
        // Last, so that the place is already free when the agent reacts.
        if (yieldToPlayer) staff.YieldToPlayer();
    }

    /// <summary>
    /// The ray starts 0.2 above the point, so a point sunk 0.1 into the ground still finds it from
    /// above. Only the height changes, and it stays as it was where no tagged ground is met.
    /// </summary>
    public Vector3 GetStaffPosition(QVStaffPointType pointType, bool findGroundPosition)
    {
        if (GetStaffPoint(pointType) is not { } point) return default;
        var place = point.Position;
        if (findGroundPosition && Physics.Ray(place + Vector3.UnitY * GroundSearchHeight, -Vector3.UnitY, float.MaxValue, out var ground,
            triggers: false, where: static it => it.Object.Tag == TagName.TagGround)) place.Y = ground.Point.Y;
        return place;
    }

    public SceneObject? GetStaffPoint(QVStaffPointType pointType) => _SlotOf(pointType)?.Point;
}
