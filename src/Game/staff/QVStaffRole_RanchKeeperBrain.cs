namespace Game;

public sealed class QVStaffRole_RanchKeeperBrain : QVStaffRole_FarmFieldWorkerBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.RanchKeeper;
}
