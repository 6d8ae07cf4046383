/*
 * Lets a role decide whether an agent's current task may be interrupted.
 */
namespace Game;

public partial interface QVIStaffRoleBrain
{
    bool CanInterruptCurrentTask(QVPfNPCStaffAgent agent, QVStaffContext context);
}
