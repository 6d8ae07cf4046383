using System.Numerics;
using Engine;

namespace Game;

/// <summary>A rod or a net, and the place where it is used.</summary>
public abstract class QVPfVRToolFishingBase : QVPfVRToolBase
{
    /// <summary>How something moves along its three axes, from the beginning (0) to the end (1). An axis without a curve rests.</summary>
    public readonly record struct Motion(Curve? X = null, Curve? Y = null, Curve? Z = null)
    {
        public Vector3 At(float part) => new(X?.At(part) ?? 0, Y?.At(part) ?? 0, Z?.At(part) ?? 0);
    }

    /// <summary>Metres and degrees.</summary>
    public Motion _castingOffset, _castingAngle, _reelingOffset, _reelingAngle;
    public QVPfFishingRopeVisualBase? _fishingRope;
    /// <summary>Where the line begins.</summary>
    public SceneObject? _fishingRopeStartPoint;

    protected QVPfFishingPointBase? _activeFishingPointRef;
    protected QVPfVRToolFishingTimingData _timingData = QVPfVRToolFishingTimingData.Default;

    public void SetActiveFishingPointRef(QVPfFishingPointBase? point) => _activeFishingPointRef = point;
    public void ClearActiveFishingPointRef() => _activeFishingPointRef = null;
    public void ApplyFishingVisualTiming(QVPfVRToolFishingTimingData timing) => _timingData = timing;
    public override void OnCleanup() => ClearActiveFishingPointRef();
}
