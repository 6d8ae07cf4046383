using Engine;

namespace Game;

/// <summary>A place of a serving station: a dish, or an empty plate.</summary>
public sealed class QVPfServingStationPoint : Component
{
    // Set by the station.
    public int PointIndex = -1;
    public QVPfServingStationBase? ParentServingStationRef;

    public void SetMenuInfo(QVEntityIdentifier menu) { }
    public void Cleanup() { }
}
