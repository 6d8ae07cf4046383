using Engine;

namespace Game;

/// <summary>A plot of the farm, the quay or the terrace: wild until it is bought.</summary>
public class QVPfZoneBase : QVPfInteractableObjectBase
{
    SceneObject? _rootVisualLocked, _rootVisualPurchased;
    bool _isPurchased;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_rootVisualLocked, _rootVisualPurchased) = (Object.Part("_rootVisualLocked"), Object.Part("_rootVisualPurchased"));
        _RefreshVisual();
    }

    public bool IsPurchased() => _isPurchased;

    public void SetPurchased(bool isPurchased)
    {
        if (_isPurchased == isPurchased) return;
        _isPurchased = isPurchased;
        _RefreshVisual();
    }

    void _RefreshVisual()
    {
        _rootVisualLocked?.SetActive(!_isPurchased);
        _rootVisualPurchased?.SetActive(_isPurchased);
    }
}
