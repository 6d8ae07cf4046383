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

    public void StaffTool_RunVisual(QVPfVRToolBase.QVShowVisualType visualType, List<QVFarmProduceType.QVType>? fish,
        QVWorkedByType workedBy) =>
        _staffToolManager?.GetCurrentTool()?.RunVisual(visualType, fish, workedBy);
    public void StaffTool_Fishing_BindPoint(QVPfFishingPointBase? point) => _staffToolManager?.GetCurrentTool()?.BindFishingPoint(point);
    public void StaffTool_Fishing_ClearPointBinding() => _staffToolManager?.GetCurrentTool()?.ClearFishingPointBinding();
    public void StaffTool_Fishing_ApplyTiming(QVPfVRToolFishingTimingData timing) =>
        _staffToolManager?.GetCurrentTool()?.ApplyFishingVisualTiming(timing);
}
