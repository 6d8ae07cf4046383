/*
 * Forwards the visual hooks to _visualFishingRod, and does nothing where that is not set.
 */
namespace Game;

/// <summary>The same rod as the player's.</summary>
public sealed partial class QVPfStaffToolObject_FishingRod : QVPfStaffToolObjectBase
{
    public QVPfVRToolFishingRod? _visualFishingRod;

    /// <summary>
    /// Showing hangs on activation, which ShowObject brings about; the counterpart is
    /// CleanupVisual, which the tool manager calls before it deactivates the object.
    /// </summary>
    protected override void OnEnable() => _visualFishingRod?.ShowTool();

    public override void RunVisual(QVPfVRToolBase.QVShowVisualType visualType, List<QVFarmProduceType.QVType>? fish, QVWorkedByType workedBy) =>
        _visualFishingRod?.ShowVisual_Run(visualType, fish, workedBy);
    public override void BindFishingPoint(QVPfFishingPointBase? point) => _visualFishingRod?.SetActiveFishingPointRef(point);
    public override void ApplyFishingVisualTiming(QVPfVRToolFishingTimingData timing) => _visualFishingRod?.ApplyFishingVisualTiming(timing);
    public override void CleanupVisual() => _visualFishingRod?.HideTool();
}
