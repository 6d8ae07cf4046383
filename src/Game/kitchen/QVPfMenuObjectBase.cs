namespace Game;

/// <summary>A dish.</summary>
public class QVPfMenuObjectBase : QVPfEntityBase
{
    /// <summary>Where it stands ready, and on which place; none and -1 elsewhere.</summary>
    public QVPfServingStationBase? ParentServingStationRef;
    public int IndexInServingStation = -1;
}
