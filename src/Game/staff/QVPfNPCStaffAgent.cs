namespace Game;

/// <summary>A hired person at work.</summary>
public sealed class QVPfNPCStaffAgent : QVPfNPCStaffBaseORV
{
    public QVPfStaffToolObjectManager? _staffToolManager;

    public QVIStaffRoleBrain? Brain { get; private set; }
    public QVStaffContext Context { get; } = new();

    public void ResetBrainRuntimeState() => Brain?.ResetRuntimeState(this);

    public void StaffTool_SetVisible(QVStaffToolType toolType, bool visible) => _staffToolManager?.ShowTool(toolType, visible);
    public bool StaffTool_IsToolVisible(QVStaffToolType toolType) => _staffToolManager?.IsToolVisible(toolType) ?? false;
}
