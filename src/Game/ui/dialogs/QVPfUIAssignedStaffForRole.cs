/*
 * Fills a fixed set of places with the staff of a team. Places from maxStaffCount on are hidden,
 * and people are seated in the order in which the dictionary yields them. With five places, a
 * maximum of 3 and two people, places 0 and 1 are taken, 2 is free, 3 and 4 are hidden.
 */
using Engine;

namespace Game;

/// <summary>The places in a team, and who has them.</summary>
public sealed class QVPfUIAssignedStaffForRole : Component
{
    public QVPfUIAssignStaffItem[] _assignedStaffInfo = [];

    public void SetAssignedStaffInfo(int maxStaffCount, Dictionary<ulong, ArchiveGlobalStaff.QVStaffInfoData> assignedStaff)
    {
        var people = assignedStaff.Values.ToList();
        for (int i = 0; i < _assignedStaffInfo.Length; i++)
        {
            var place = _assignedStaffInfo[i];
            place.ShowObject(i < maxStaffCount);
            var person = people.ElementAtOrDefault(i);
            place.SetAssignedMode(person is null ? DescriptorElement.QVAssignedMode.NotAssigned : DescriptorElement.QVAssignedMode.Assigned);
            place.SetHiredStatus(person?.HiringStatus ?? QVStaffType.QVHiringStatus.None);
            place.SetStaffIcon(person is null ? null : Design.StaffInfo.IconOfStaff(person.StaffRole));
            // A free place gets 0, so Welcome can't find whoever sat there before.
            place.SetStaffID(person?.StaffID ?? 0);
        }
    }

    /// <summary>Whoever is new says hello from his place.</summary>
    public void Welcome(ulong staffID) => Array.Find(_assignedStaffInfo, place => place.StaffID == staffID)?.Wave();
}
