/*
 * Shows and hides one tool, and gives it empty visual hooks that a tool with effects overrides, so
 * callers need not know which tool is held.
 */
using Engine;

namespace Game;

/// <summary>A tool in the hand of the staff. Its particles come and go with it.</summary>
public abstract partial class QVPfStaffToolObjectBase : BehaviourProperty
{
    const float PopUpSeconds = 0.15f;

    public QVStaffToolType _toolType;

    public QVStaffToolType ToolType => _toolType;

    public override void ShowObject(bool bShow, bool withEffect = false)
    {
        Object.SetActive(bShow);
        // Only showing is animated, growing from nothing to full size; hiding takes effect at
        // once.
        if (bShow) Object.ScaleTo(1, PopUpSeconds).From(0).With(Ease.OutBack);
    }

    public virtual void RunVisual(QVPfVRToolBase.QVShowVisualType visualType, List<QVFarmProduceType.QVType>? fish, QVWorkedByType workedBy) { }
    public virtual void BindFishingPoint(QVPfFishingPointBase? point) { }
    public virtual void ApplyFishingVisualTiming(QVPfVRToolFishingTimingData timing) { }
    public virtual void CleanupVisual() { }
}
