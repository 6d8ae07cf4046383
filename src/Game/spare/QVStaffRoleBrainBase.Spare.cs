namespace Game;

public abstract partial class QVStaffRoleBrainBase
{
    public virtual bool CanInterruptCurrentTask(QVPfNPCStaffAgent agent, QVStaffContext context) => true;
}
