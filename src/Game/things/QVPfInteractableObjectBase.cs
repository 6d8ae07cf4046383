namespace Game;

/// <summary>A thing that stands in the city and is used by people.</summary>
public abstract class QVPfInteractableObjectBase : QVPfEntityBase
{
    public bool _isFacilityOpened;
    /// <summary>The player carries it to another place.</summary>
    public bool _isRelocating;

    public bool IsFacilityOpened() => _isFacilityOpened;
}
