namespace Game;

public sealed class QVStaffRole_FisherBrain : QVStaffRoleBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Fisher;
}
