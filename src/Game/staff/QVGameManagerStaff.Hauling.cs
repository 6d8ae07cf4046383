/*
 * Maps each work target to the hauler who reserved it. A reservation counts only while its holder
 * is alive, so an entry left by one who is gone blocks nobody and is overwritten by the next
 * TryReserve.
 */
using Engine;

namespace Game;

/// <summary>Which hauler collects where, so that no two go to the same place.</summary>
public sealed partial class QVGameManagerStaff
{
    readonly Dictionary<QVStaffHaulerWorkTargetKey, QVPfNPCStaffAgent> _haulerReservedWorkTargets = [];

    /// <summary>True also for who holds it already.</summary>
    public bool HaulerWorkTarget_TryReserve(QVStaffHaulerWorkTargetKey key, QVPfNPCStaffAgent? owner)
    {
        if (!key.IsValid || !owner.IsAlive() || HaulerWorkTarget_IsReservedByOther(key, owner)) return false;
        _haulerReservedWorkTargets[key] = owner;
        return true;
    }

    public bool HaulerWorkTarget_IsReservedByOther(QVStaffHaulerWorkTargetKey key, QVPfNPCStaffAgent? owner) =>
        _haulerReservedWorkTargets.TryGetValue(key, out var holder) && holder.IsAlive() && holder != owner;

    public void HaulerWorkTarget_Release(QVStaffHaulerWorkTargetKey key, QVPfNPCStaffAgent? owner)
    {
        // Without an owner the place is freed whoever holds it; with one, a living other holder
        // keeps it.
        if (owner is null || !HaulerWorkTarget_IsReservedByOther(key, owner)) _haulerReservedWorkTargets.Remove(key);
    }

    public void HaulerWorkTarget_ReleaseAllByOwner(QVPfNPCStaffAgent? owner)
    {
        // A Dictionary allows Remove during its own enumeration, so no copy of the keys is needed.
        foreach (var (key, holder) in _haulerReservedWorkTargets)
            if (holder == owner) _haulerReservedWorkTargets.Remove(key);
    }
}
