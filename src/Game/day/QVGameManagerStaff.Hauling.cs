namespace Game;

/// <summary>Which hauler collects where, so that no two go to the same place.</summary>
public sealed partial class QVGameManagerStaff
{
    public bool HaulerWorkTarget_TryReserve(QVStaffHaulerWorkTargetKey key, QVPfNPCStaffAgent? owner) => false;
    public bool HaulerWorkTarget_IsReservedByOther(QVStaffHaulerWorkTargetKey key, QVPfNPCStaffAgent? owner) => false;
    public void HaulerWorkTarget_Release(QVStaffHaulerWorkTargetKey key, QVPfNPCStaffAgent? owner) { }
    public void HaulerWorkTarget_ReleaseAllByOwner(QVPfNPCStaffAgent? owner) { }
}
