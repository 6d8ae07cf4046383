using Engine;

namespace Game;

/// <summary>The places in a team, and who has them.</summary>
public sealed class QVPfUIAssignedStaffForRole : Component
{
    public QVPfUIAssignStaffItem[] _assignedStaffInfo = [];

    public void SetAssignedStaffInfo(int maxStaffCount, Dictionary<ulong, ArchiveGlobalStaff.QVStaffInfoData> assignedStaff) { }
}
