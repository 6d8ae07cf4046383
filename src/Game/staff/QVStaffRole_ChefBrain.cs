namespace Game;

public sealed class QVStaffRole_ChefBrain : QVStaffRole_ProcessingWorkerBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Chef;
}
