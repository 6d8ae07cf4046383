namespace Game;

/// <summary>Takes the line off the pier while the rod stays in the hand.</summary>
public sealed partial class QVPfNPCStaffAgent
{
    public void StaffTool_Fishing_ClearPointBinding() => _staffToolManager?.GetCurrentTool()?.ClearFishingPointBinding();
}
