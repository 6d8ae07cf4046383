using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>What somebody of the staff knows of his trade: it finds the next job and leads him through it.</summary>
public partial interface QVIStaffRoleBrain
{
    QVStaffType.QVKind RoleType { get; }
    void Tick(QVPfNPCStaffAgent agent, QVStaffContext context, float dt);
    void ResetRuntimeState(QVPfNPCStaffAgent agent);
    bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task);
}
