namespace Game;

/// <summary>A rod or a net, and the place where it is used.</summary>
public abstract class QVPfVRToolFishingBase : QVPfVRToolBase
{
    protected QVPfFishingPointBase? _activeFishingPointRef;
    protected QVPfVRToolFishingTimingData _timingData = QVPfVRToolFishingTimingData.Default;

    public void SetActiveFishingPointRef(QVPfFishingPointBase? point) => _activeFishingPointRef = point;
    public void ClearActiveFishingPointRef() => _activeFishingPointRef = null;
    public void ApplyFishingVisualTiming(QVPfVRToolFishingTimingData timing) => _timingData = timing;
    public override void OnCleanup() => ClearActiveFishingPointRef();
}
