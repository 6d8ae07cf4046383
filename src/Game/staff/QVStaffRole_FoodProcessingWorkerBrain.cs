namespace Game;

public sealed class QVStaffRole_FoodProcessingWorkerBrain : QVStaffRole_ProcessingWorkerBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.FoodProcessingWorker;
}
