using System.Numerics;
using Engine;

namespace Game;

/// <summary>A plot of the farm, the quay or the terrace: wild until it is bought.</summary>
public class QVPfZoneBase : QVPfInteractableObjectBase
{
    readonly List<QVPfInstallableArea> _allInstallableAreas = [];
    SceneObject? _rootVisualLocked, _rootVisualPurchased, _taskGuidePathDestinationPoint;
    bool _isPurchased;

    /// <summary>Land is one all over.</summary>
    public override bool IsSeenAlong(Vector3 from, Vector3 direction) => true;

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

    public SceneObject? Sign => Object.Find("_zoneSign");

    /// <summary>The board stands only where one can buy next: many of them would make a graveyard.</summary>
    public void ShowSign(bool show) => Sign?.SetActive(show);

    // The saves know it before the plot does.
    protected virtual bool _IsPurchasedInSaves(ArchiveCityGlobalItems bought) => bought.FarmZone_IsPurchased(EntityType.InteractableType);
    /// <summary>What one can do with a plot that is bought.</summary>
    protected virtual QVActionMenuType.QVType _ActionWhenPurchased => QVActionMenuType.QVType.Farm_Choose_FarmFieldToInstall;

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox)
    {
        if (VRToolBox?.IsAnyToolActive() == true) return null;
        bool isPurchased = _IsPurchasedInSaves(CityRecord.GlobalItems);
        // Whoever tries to sow or to house an animal here hears what that takes.
        if (holdingBox is not null)
            return isPurchased && holdingBox.IsBoxOpened() && holdingBox.PeekItemTypeInBox().FarmSourceType != 0
                ? [(QVActionMenuType.QVType.Farm_Place_FarmSource, new(EntityType))] : null;
        var action = isPurchased ? _ActionWhenPurchased : QVActionMenuType.QVType.Farm_Buy_Zone;
        return action == QVActionMenuType.QVType.None ? null : [(action, new(EntityType))];
    }
}
