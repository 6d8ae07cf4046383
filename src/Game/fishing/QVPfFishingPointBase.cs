using Engine;

namespace Game;

/// <summary>Where somebody stands to fish, and where rod and net go from there.</summary>
public class QVPfFishingPointBase : QVPfEntityBase
{
    public QVPfZoneFishing? ParentFisingZoneRef;
    public SceneObject GetCastingPoint_FishingRod() => Object;
    public SceneObject GetReelingPoint_FishingRod() => Object;
    public SceneObject GetCastingPoint_FishingNet() => Object;
    public SceneObject GetIndicatorPoint() => Object;
    public QVDirectionType.QVDirection GetIndicatorDirection() => QVDirectionType.QVDirection.Down;
}
