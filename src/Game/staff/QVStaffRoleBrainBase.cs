using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Leads from finding a job over the walk and the work to its end, the same way for all trades.</summary>
public abstract class QVStaffRoleBrainBase : QVIStaffRoleBrain
{
    public abstract QVStaffType.QVKind RoleType { get; }

    public virtual void Tick(QVPfNPCStaffAgent agent, QVStaffContext context, float dt) { }
    public virtual bool CanInterruptCurrentTask(QVPfNPCStaffAgent agent, QVStaffContext context) => true;
    public virtual void ResetRuntimeState(QVPfNPCStaffAgent agent) { }

    public virtual bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        task = null;
        return false;
    }
}
