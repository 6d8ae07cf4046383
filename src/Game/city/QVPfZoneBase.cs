using Engine;

namespace Game;

/// <summary>A plot of the farm, the quay or the terrace: wild until it is bought.</summary>
public class QVPfZoneBase : QVPfInteractableObjectBase
{
    readonly List<QVPfInstallableArea> _allInstallableAreas = [];
    SceneObject? _rootVisualLocked, _rootVisualPurchased, _taskGuidePathDestinationPoint;
    bool _isPurchased;

    protected override void _SetUp()
    {
        base._SetUp();
        (_rootVisualLocked, _rootVisualPurchased) = (Object.Part("_rootVisualLocked"), Object.Part("_rootVisualPurchased"));
        _taskGuidePathDestinationPoint = Object.Part("_taskGuidePathDestinationPoint");
        Object.Part("_rootInstallableAreaForZone")?.GetAllBelow(_allInstallableAreas, inactive: true);
        foreach (var area in _allInstallableAreas) area.ParentZoneRef = this;
        _RefreshVisual();
    }

    public virtual bool IsPurchased() => _isPurchased;

    public virtual void SetPurchased(bool isPurchased)
    {
        _VerifyAwake();
        if (_isPurchased == isPurchased) return;
        _isPurchased = isPurchased;
        foreach (var area in _allInstallableAreas) area.SetAreaActivated(isPurchased);
        _RefreshVisual();
    }

    // Open and bought are the same for a plot.
    public override bool IsFacilityOpened() => IsPurchased();
    public override void SetFacilityOpened(bool opened) => SetPurchased(opened);

    public List<QVPfInstallableArea> GetAllInstallableAreas()
    {
        _VerifyAwake();
        return _allInstallableAreas;
    }

    public SceneObject GetTaskGuidePathPoint()
    {
        _VerifyAwake();
        return _taskGuidePathDestinationPoint ?? Object;
    }

    void _RefreshVisual()
    {
        _rootVisualLocked?.SetActive(!_isPurchased);
        _rootVisualPurchased?.SetActive(_isPurchased);
    }
}
