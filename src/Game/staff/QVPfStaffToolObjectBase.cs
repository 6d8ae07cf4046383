using Engine;

namespace Game;

public abstract class QVPfStaffToolObjectBase : BehaviourProperty
{
    public QVStaffToolType _toolType;
    public ParticleSystem[] _particles = [];

    public QVStaffToolType ToolType => _toolType;

    public virtual void CleanupVisual() { }
}
