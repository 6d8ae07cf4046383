/*
 * Answers questions about staff by ID or by role, and dismisses the temporary staff together.
 * Questions by ID read _retainedStaffs, while those by role count through
 * Util_GetAllStaffKindCount, with one flag for permanent and one for temporary hires.
 */
namespace Game;

using Kind = QVStaffType.QVKind;
using Status = QVStaffType.QVHiringStatus;

/// <summary>More questions about the hired staff, and the end of all hires for some hours.</summary>
public sealed partial class ArchiveGlobalStaff
{
    public bool TryGetStaffInfo(ulong staffID, out QVStaffInfoData? info) => _retainedStaffs.TryGetValue(staffID, out info);
    public Kind GetStaffRoleOf(ulong staffID) => _retainedStaffs.GetValueOrDefault(staffID)?.StaffRole ?? Kind.None;
    public bool IsStaffHiredPermanantly(ulong staffID) => GetStaffHiredStatus(staffID) == Status.HiredPermanantly;
    public bool IsStaffHiredTemporarily(ulong staffID) => GetStaffHiredStatus(staffID) == Status.HiredTemporarily;
    /// <summary>
    /// An unknown ID gives None, so it is hired neither permanently nor temporarily.
    /// </summary>
    public Status GetStaffHiredStatus(ulong staffID) => _retainedStaffs.GetValueOrDefault(staffID)?.HiringStatus ?? Status.None;
    public bool HasStaffHiredPermanantly(Kind staffRole) => Util_GetAllStaffKindCount(staffRole, true, false) > 0;
    public bool HasStaffHiredTemporarily(Kind staffRole) => Util_GetAllStaffKindCount(staffRole, false, true) > 0;

    public void FireAllTemporaryStaff(bool updateArchive)
    {
        List<ulong> leaving = [];
        // The IDs are gathered before anyone is removed, and with nobody to dismiss nothing is
        // saved.
        if (FillTemporaryHiredStaffIDs(leaving) == 0) return;
        foreach (ulong id in leaving) _retainedStaffs.Remove(id);
        SaveIf(updateArchive);
    }
}
