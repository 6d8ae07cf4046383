using System.Numerics;
using Engine;

namespace Game;

/// <summary>The reticle in the middle of the screen, and what lies under it within reach.</summary>
public sealed class QVPfUIAim : Component
{
    public SceneObject? _reticle;
    public QVPfUIProgressBarEx? _progressHolding;

    public void ShowAimUI(bool bShow) => _reticle?.SetActive(bShow);
    public void ProgressHoldingShow(bool bShow) { }
    /// <summary>From 0 to 1.</summary>
    public void ProgressHoldingSetValue(float value) { }

    /// <summary>Without types to choose from, anything that can be used.</summary>
    public QVPfEntityBase? GetInteractableObject(Dictionary<QVInteractableType.QVType, bool>? aimableTypes) => null;
    /// <summary>Sets the spot in the area to where the thing would stand.</summary>
    public QVPfInstallableArea? GetInstallableAreaToPlace(QVInteractableType.QVType type) => null;

    /// <summary>Passes over the object and everything below it.</summary>
    public bool GetRaycastHitExclude(SceneObject exclude, out Hit hit, int layerMask)
    {
        hit = default;
        return false;
    }

    public (Vector3 From, Vector3 Direction) GetRay() => default;
}
