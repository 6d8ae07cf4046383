namespace Game;

public sealed class QVStaffRole_CleanerBrain : QVStaffRoleBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Cleaner;
}
