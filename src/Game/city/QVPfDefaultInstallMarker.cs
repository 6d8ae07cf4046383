using System.Numerics;
using Engine;

namespace Game;

/// <summary>A thing that stands here from the first day on. It lies below the install area that it belongs to.</summary>
public sealed class QVPfDefaultInstallMarker : Component
{
    /// <summary>By this name the save knows that it was put up; the player may have moved or sold it since.</summary>
    public string _markerID = "";
    public QVEntityTypeContainer _installEntityType;
    public QVDirectionType.QVRotation _rotationType = QVDirectionType.QVRotation.Rotation0;
    public bool _isEnabledByDefault = true;

    /// <summary>Beside its area, or in one that takes no such thing, it puts nothing up: the player could never have placed it there.</summary>
    public bool IsOnItsGround() => Object.GetAbove<QVPfInstallableArea>() is { } area && area.CanInteractableTypeBeInstalled(_installEntityType.InteractableType)
        && Vector3.Distance(area.SnapWorldPoint(Object.Position, true), area.SnapWorldPoint(Object.Position, false)) < 0.001f;
}
