using Engine;

namespace Game;

/// <summary>Being put up, carried to another place and judged on the way.</summary>
public abstract partial class QVPfInteractableObjectBase
{
    public enum QVRendererVisualMode { Normal = 0, IsInstallable = 1, IsNotInstallable = 2, IsRangeTarget = 3 }

    bool _isRelocating;

    public QVDirectionType.QVRotation RotationType { get; set; } = QVDirectionType.QVRotation.Rotation0;

    /// <summary>The player carries it to another place. Writing it always runs all its steps, also with the same value.</summary>
    public bool IsRelocating
    {
        get => _isRelocating;
        set
        {
            _isRelocating = value;
            _TurnOnAllNavMeshObstacles(!value);
            TryToSetInteractable(!value);
            if (value) OnRelocatingStart();
            else OnRelocatingComplete();
        }
    }

    public virtual void OnRelocatingStart() { }
    public virtual void OnRelocatingComplete() { }
    protected virtual void _TurnOnAllNavMeshObstacles(bool turnOn) { }

    public void RotateRotateType() => RotationType = QVDirectionType.RotateTypeRotate(RotationType);
    public void RotateRotateInverseType() => RotationType = QVDirectionType.RotateTypeInverseRotate(RotationType);

    public virtual void SetRenderVisualMode(QVRendererVisualMode mode) { }
    public QVRendererVisualMode GetRenderVisualMode() => QVRendererVisualMode.Normal;

    public virtual List<SceneObject>? GetRaycastEdgeForInstall() => null;
    public virtual Bounds GetInstallAreaBounds() => default;
    /// <summary>One of its own areas where nothing else may be placed.</summary>
    public virtual bool IsUninstallableAreaOf(QVPfUnInstallableArea? uninstallableArea) => false;
    /// <summary>Whether the other thing may be placed onto this one.</summary>
    public virtual bool CanPlaceObject(QVPfInteractableObjectBase objectToPlace) => false;
    public virtual void ShowAllStorages(bool bShow) { }
}
