namespace Game;

public sealed class QVStaffRole_HaulerBrain : QVStaffRoleBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Hauler;
}
