namespace Game;

public sealed class QVStaffRole_ServerBrain : QVStaffRoleBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Server;
}
