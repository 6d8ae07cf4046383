using System.Numerics;
using Engine;

namespace Game;

/// <summary>A piece of ground that takes some kinds of things, on a grid of 0.2 m along its own axes.</summary>
public sealed class QVPfInstallableArea : Component
{
    public bool _activateOnAwake;
    public Vector3 _snapOffsetInLocal;
    public List<QVInteractableType.QVKind> _acceptableKinds = [];
    public List<QVInteractableType.QVType> _accetableTypes = [];
    /// <summary>The zone that it belongs to; the zone sets it.</summary>
    public QVPfZoneBase? ParentZoneRef;

    public bool IsAreaActivated() => false;
    public void SetAreaActivated(bool activated) { }
    public bool CanInteractableTypeBeInstalled(QVInteractableType.QVType type) => false;
    public void ShowGuide(bool show) { }

    /// <summary>Remembers the place that the player aims at.</summary>
    public void SetInstallableSpot(Vector3 pos, bool inWorld) { }
    public Vector3 GetInstallablePointInWorld(bool snapToGrid) => Object.Position;
    public Quaternion GetInstallableRotationWith(QVDirectionType.QVRotation rotationType) =>
        QVDirectionType.RotationOf(Object.Rotation, rotationType);

    public Vector3 SnapLocalPoint(Vector3 localPoint, bool clampToArea) => localPoint;
    public Vector3 SnapWorldPoint(Vector3 worldPoint, bool clampToArea) => worldPoint;
    public Vector3 ClampLocalPointToArea(Vector3 localPoint) => localPoint;
    public Bounds GetWorldBounds() => default;
    public Bounds GetLocalBounds() => default;

    public bool TryGetLocalXZRange(out float minX, out float maxX, out float minZ, out float maxZ)
    {
        minX = maxX = minZ = maxZ = 0;
        return false;
    }
}
