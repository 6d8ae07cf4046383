using Engine;

namespace Game;

/// <summary>A list for the staff of a branch. Nobody is in it yet.</summary>
public sealed class QVPfUIOrderAppStaff_StaffRole : Component
{
    public RecyclingList? _listScrollView;

    public int BranchType { get; private set; }
    public void SetBranchType(int branchType) => BranchType = branchType;
}
