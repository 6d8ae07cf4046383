namespace Game;

public sealed class QVStaffRole_FarmerBrain : QVStaffRole_FarmFieldWorkerBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Farmer;
}
