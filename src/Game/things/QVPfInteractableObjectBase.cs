using Engine;

namespace Game;

/// <summary>A thing that stands in the city and is used by people.</summary>
public abstract partial class QVPfInteractableObjectBase : QVPfEntityBase
{
    bool _isFacilityOpened;

    public virtual QVCustomerWaitLine? WaitLine => null;

    public virtual bool IsFacilityOpened() => _isFacilityOpened;
    public virtual void SetFacilityOpened(bool opened) => _isFacilityOpened = opened;

    /// <summary>Where the arrow of a task points, and from which side.</summary>
    public virtual SceneObject GetIndicatorPoint() => Object;
    public virtual QVDirectionType.QVDirection GetIndicatorDirection() => QVDirectionType.QVDirection.Down;
    public virtual SceneObject GetCenterPoint() => Object;
    public virtual void TryToShowTutorialHandForClick() { }
}
