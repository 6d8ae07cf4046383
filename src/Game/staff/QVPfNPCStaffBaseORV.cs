using System.Diagnostics.CodeAnalysis;
using Engine;

namespace Game;

/// <summary>Somebody of the staff who is led by his trade: the job in hand and the place of work that he holds.</summary>
public abstract class QVPfNPCStaffBaseORV : QVPfNPCStaffBase
{
    public QVStaffWorkState WorkState { get; private set; }
    public QVStaffTask? CurrentTask { get; protected set; }

    /// <summary>Changes it at once, without the pause between two states.</summary>
    public void TransitWorkState(QVStaffWorkState state) => WorkState = state;

    /// <summary>Measured along the ground.</summary>
    public bool IsNearTarget(SceneObject? target, float distance) => false;
    public bool BeginMoveToTarget(
        SceneObject? destination, bool lookForwardOnArrival, SceneObject? overrideLookAtTarget, float overrideStoppingDistance) => false;

    public bool TryOccupyTarget(QVIWorkTarget? target, QVStaffPointType pointType) => false;
    public virtual void UnoccupyAll() { }

    public bool TryOccupyReadyPoint([NotNullWhen(true)] out SceneObject? point)
    {
        point = null;
        return false;
    }

    public SceneObject? GetOccupiedReadyPoint() => ReadyPointsRef?.GetOccupyingPoint(Object);
    public void ReleaseReadyPointOccupancy() => ReadyPointsRef?.TryToUnoccupytPoint(Object);

    /// <summary>His paid hours are over: he goes home and is gone from the store.</summary>
    public void BeginRetireAfterTermination() { }
}
