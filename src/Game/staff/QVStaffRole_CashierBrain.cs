namespace Game;

public sealed class QVStaffRole_CashierBrain : QVStaffRoleBrainBase
{
    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Cashier;
}
