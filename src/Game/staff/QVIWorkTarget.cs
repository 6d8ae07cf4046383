using Engine;

namespace Game;

/// <summary>A place of work that one of the staff at a time can take. One object stands for one place, for ever.</summary>
public interface QVIWorkTarget
{
    bool CanStaffOccupy(QVStaffPointType pointType, QVPfNPCStaffAgent agent);
    /// <summary>True when the place is held afterwards.</summary>
    bool TryOccupyByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent agent);
    void UnoccupyByStaff(QVStaffPointType pointType, QVPfNPCStaffAgent agent);
    /// <summary>Also true when the thing is gone.</summary>
    bool IsOccupiedByPlayer();
    SceneObject? GetStaffPoint(QVStaffPointType pointType, QVPfNPCStaffAgent agent);
}
