/*
 * Decides which things a piece of ground takes and where on it they come to lie.
 * SetInstallableSpot stores the aimed place in the area's own space; GetInstallablePointInWorld
 * then adds the offset, snaps, clamps to the collider's extent and turns the result back into
 * world space. The extent comes from the collider, which is fetched at first use. Whether the area
 * is activated is just a flag for callers to ask: neither the type check nor the placing looks at
 * it.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A piece of ground that takes some kinds of things, on a grid of 0.2 m along its own axes.</summary>
public sealed partial class QVPfInstallableArea : Component
{
    public const float SnapStep = 0.2f;

    /// <summary>
    /// Below this a scale counts as flat, and the step isn't divided by it.
    /// </summary>
    const float Flattest = 0.0001f;

    public bool _activateOnAwake;
    public Vector3 _snapOffsetInLocal;
    public List<QVInteractableType.QVKind> _acceptableKinds = [];
    public List<QVInteractableType.QVType> _accetableTypes = [];
    /// <summary>The zone that it belongs to; the zone sets it.</summary>
    public QVPfZoneBase? ParentZoneRef;

    SceneObject? _rootGuide;
    Collider? _areaCollier;
    /// <summary>
    /// Kept in local space, so the spot moves along with the area.
    /// </summary>
    Vector3 _installableSpotInLocal;
    bool _isAreaActivated;

    Collider? _Collider => _areaCollier ??= Object.Get<Collider>();

    protected override void OnCreate()
    {
        _rootGuide = Object.Find("_rootGuide");
        ShowGuide(false);
        // Sets the flag but doesn't clear it, so an activation made before this holds.
        if (_activateOnAwake) _isAreaActivated = true;
    }

    public bool IsAreaActivated() => _isAreaActivated;
    public void SetAreaActivated(bool activated) => _isAreaActivated = activated;

    /// <summary>
    /// One list is enough: a type named outright passes whatever its kind, while the kind None
    /// matches nothing even if it is listed.
    /// </summary>
    public bool CanInteractableTypeBeInstalled(QVInteractableType.QVType type)
    {
        if (_Collider is null || type == QVInteractableType.QVType.None) return false;
        var kind = QVInteractableType.KindOf(type);
        return _accetableTypes.Contains(type) || kind != QVInteractableType.QVKind.None && _acceptableKinds.Contains(kind);
    }

    public void ShowGuide(bool show) => _rootGuide?.SetActive(show);

    /// <summary>Remembers the place that the player aims at.</summary>
    public void SetInstallableSpot(Vector3 pos, bool inWorld) => _installableSpotInLocal = inWorld ? Object.ToLocal(pos) : pos;

    /// <summary>
    /// Without snapping the spot comes back as stored, with neither offset nor clamping.
    /// </summary>
    public Vector3 GetInstallablePointInWorld(bool snapToGrid) =>
        Object.ToWorld(snapToGrid ? SnapLocalPoint(_installableSpotInLocal + _snapOffsetInLocal, true) : _installableSpotInLocal);

    public Quaternion GetInstallableRotationWith(QVDirectionType.QVRotation rotationType) =>
        QVDirectionType.RotationOf(Object.Rotation, rotationType);

    /// <summary>At the rim of the area it may lie beside the grid.</summary>
    public Vector3 SnapLocalPoint(Vector3 localPoint, bool clampToArea)
    {
        var scale = Object.WorldScale;
        Vector3 snapped = new(Snap(localPoint.X, scale.X), localPoint.Y, Snap(localPoint.Z, scale.Z));
        return clampToArea ? ClampLocalPointToArea(snapped) : snapped;

        static float Snap(float value, float scale)
        {
            // Dividing by the scale keeps the step at 0.2 m in the world. At scale 2 it is 0.1
            // locally, so 0.37 snaps to 0.4, which is 0.8 m.
            float step = MathF.Abs(scale) < Flattest ? SnapStep : SnapStep / MathF.Abs(scale);
            return Maths.Round(value / step) * step;
        }
    }

    public Vector3 SnapWorldPoint(Vector3 worldPoint, bool clampToArea) =>
        Object.ToWorld(SnapLocalPoint(Object.ToLocal(worldPoint), clampToArea));

    /// <summary>Where the middle of something so large must be, at least, to lie within the area.</summary>
    public Vector3 MoveInside(Vector3 middle, Vector3 halfSize)
    {
        // Works along the world's axes, unlike the snapping.
        var bounds = GetWorldBounds();
        return new(Along(middle.X, bounds.Low.X + halfSize.X, bounds.High.X - halfSize.X), middle.Y,
            Along(middle.Z, bounds.Low.Z + halfSize.Z, bounds.High.Z - halfSize.Z));

        // With a half size of 1, an extent from 0 to 10 allows 1 to 9. With 6 the limits cross (6
        // and 4), where Math.Clamp would throw, so the coordinate stays as it is.
        static float Along(float at, float low, float high) => high < low ? at : Math.Clamp(at, low, high);
    }

    public Vector3 ClampLocalPointToArea(Vector3 localPoint) =>
        TryGetLocalXZRange(out float minX, out float maxX, out float minZ, out float maxZ)
            ? new(Math.Clamp(localPoint.X, minX, maxX), localPoint.Y, Math.Clamp(localPoint.Z, minZ, maxZ)) : localPoint;

    public Bounds GetWorldBounds() => _Collider is BoxCollider ? GetLocalBounds().Under(Object) : _Collider?.Bounds ?? default;

    /// <summary>
    /// A box is read in its own space, so turning the area doesn't swell it; other shapes offer
    /// world bounds, which are brought back through ToLocal.
    /// </summary>
    public Bounds GetLocalBounds() => _Collider switch
    {
        null => default,
        BoxCollider box => Bounds.Around(box.Centre, box.Size / 2),
        var other => other.Bounds.Seen(Object.ToLocal),
    };

    /// <summary>False for an area without a shape.</summary>
    public bool TryGetLocalXZRange(out float minX, out float maxX, out float minZ, out float maxZ)
    {
        var bounds = GetLocalBounds();
        (minX, maxX, minZ, maxZ) = (bounds.Low.X, bounds.High.X, bounds.Low.Z, bounds.High.Z);
        // Without a collider the bounds are empty and the four values are zero; clamping to them
        // would pull each point to the origin, so heed the result first.
        return bounds.Size != Vector3.Zero;
    }
}
