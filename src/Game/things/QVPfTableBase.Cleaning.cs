using Engine;

namespace Game;

/// <summary>Who of the staff cleans which chair.</summary>
public partial class QVPfTableBase
{
    public bool TryReserveTableToClean(int chairIndex, QVPfNPCStaffAgent? staff) => false;
    public bool ReleaseServedTableToClean(int chairIndex, QVPfNPCStaffAgent? staff) => false;
    public bool IsReservedTableToCleanByOther(int chairIndex, QVPfNPCStaffAgent? staff) => false;
    /// <summary>The one that the requester has reserved comes first; -1 for none.</summary>
    public int GetChairIndexToClean(QVPfNPCStaffAgent? requester = null) => -1;
    public SceneObject? GetChairCleaningPoint(int chairIndex) => null;

    public bool Staff_CanOccupy(int chairIndex) => false;
    public bool Staff_Occupy(QVPfNPCStaffBase? staff, int chairIndex) => false;
    public bool Staff_Unoccupy(QVPfNPCStaffBase? staff) => false;
    public bool Staff_IsOccupying() => false;
}
