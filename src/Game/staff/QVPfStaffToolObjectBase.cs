using Engine;

namespace Game;

public abstract class QVPfStaffToolObjectBase : BehaviourProperty
{
    public QVStaffToolType _toolType;
    public ParticleSystem[] _particles = [];

    public QVStaffToolType ToolType => _toolType;

    public virtual void RunVisual(QVPfVRToolBase.QVShowVisualType visualType, List<QVFarmProduceType.QVType>? fish, QVWorkedByType workedBy) { }
    public virtual void BindFishingPoint(QVPfFishingPointBase? point) { }
    public virtual void ClearFishingPointBinding() { }
    public virtual void ApplyFishingVisualTiming(QVPfVRToolFishingTimingData timing) { }
    public virtual void CleanupVisual() { }
}
