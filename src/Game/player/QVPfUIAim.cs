using System.Numerics;
using Engine;

namespace Game;

/// <summary>The reticle in the middle of the screen, and what lies under it within reach.</summary>
public sealed partial class QVPfUIAim : Component
{
    /// <summary>All that can be aimed at answers to rays; the ground and what is never touched lie on other layers.</summary>
    public const int EverythingAimable = 0xFFFFFF & Physics.DefaultLayers;

    public SceneObject? _pivot;
    public Image? _imgAim;
    public QVPfUIProgressBarEx? _progressHolding;
    public int _layerMaskForInteractable = EverythingAimable;
    public int _layerMaskForPlaceFurture = TagName.GetLayerMaskForFurnitureInstallable();

    static readonly int _solidThings = TagName.GetLayerMaskForObstacle() | 1 << TagName.LayerOf(TagName.LayerInteractable);

    // Metres: along a wall or a fence runs a strip that takes nothing; who aims there means the ground beside it.
    const float _groundSlack = 0.5f;

    readonly List<Hit> _hits = [];
    readonly List<Collider> _ground = [];

    public void ShowAimUI(bool bShow) => _pivot?.SetActive(bShow);
    public void ProgressHoldingShow(bool bShow) => _progressHolding?.ShowObject(bShow);
    /// <summary>From 0 to 1.</summary>
    public void ProgressHoldingSetValue(float value) => _progressHolding?.SetValue(value, false);

    /// <summary>Without types to choose from, anything that can be used.</summary>
    public QVPfEntityBase? GetInteractableObject(Dictionary<QVInteractableType.QVType, bool>? aimableTypes) =>
        _imgAim?.Object.Rectangle is { Centre: var at } ? FindAt(new(at.X, at.Y), _layerMaskForInteractable, _hits, aimableTypes) : null;

    public static QVPfNPCStaffBase? FindStaffAt(Vector2 place) =>
        Camera.Main?.RayAt(place) is var (eye, direction) && Physics.Ray(eye, direction, Define.MaxAimDistance, out var hit)
            ? UtilComponentFinder.FindComponent<QVPfNPCStaffBase>(hit.Collider.Object) : null;

    /// <summary>
    /// What is seen under a place of the screen: the kind that the design prefers, among equals the nearest. Where that is only
    /// ground, the air about a thing is the thing too. Nothing is reached through a wall or from behind a solid thing, but what
    /// lies on a shelf is within it.
    /// </summary>
    public static QVPfEntityBase? FindAt(Vector2 place, int layers, List<Hit> hits, Dictionary<QVInteractableType.QVType, bool>? types = null)
    {
        if (Camera.Main?.RayAt(place) is not { } ray) return null;
        Physics.RayAll(ray.From, ray.Direction, Define.MaxAimDistance, hits, layers);
        float reach = _ReachOf(ray, Define.MaxAimDistance);
        QVPfEntityBase? seen = null, about = null;
        Collider? solid = null;
        foreach (var hit in hits)
        {
            if (hit.Distance > reach || solid is not null && !_IsWithin(hit.Point, solid.Bounds)) break;
            if (UtilComponentFinder.FindComponent<QVPfEntityBase>(hit.Collider.Object) is not { IgnoreInteractableTarget: false } found
                || found.GetInteractableCollider() is { Enabled: false }) continue;
            // Who stands behind a sign means what grows before it.
            if (found is QVPfFarmFieldSourceSign && Vector3.Dot(ray.Direction, found.Object.Forward) < 0) continue;
            var type = found.EntityType.InteractableType;
            bool isSeen = found.IsSeenAlong(ray.From, ray.Direction);
            // A field is ground: one walks on it, but does not see through. Over a chair one sees the table.
            if (isSeen && hit.Collider == found.GetInteractableCollider() && (!hit.Collider.IsTrigger || QVInteractableType.IsTypeFarmField(type)))
                solid ??= hit.Collider;
            if (types?.ContainsKey(type) == false) continue;
            ref var best = ref isSeen ? ref seen : ref about;
            if (best is null || Design.RaycastPriority.ComparePriority(type, best.EntityType.InteractableType) > 0) best = found;
        }
        return seen is null or QVPfZoneBase or QVPfFarmFieldAnimal ? about ?? seen : seen;
    }

    static bool _IsWithin(Vector3 point, Bounds bounds)
    {
        const float Slack = 0.02f;
        var way = Vector3.Abs(point - bounds.Centre) - bounds.HalfSize;
        return way.X < Slack && way.Y < Slack && way.Z < Slack;
    }

    static float _ReachOf((Vector3 From, Vector3 Direction) ray, float farthest) =>
        Physics.Ray(ray.From, ray.Direction, farthest, out var wall, TagName.GetLayerMaskForObstacle()) ? wall.Distance : farthest;

    /// <summary>The ground that takes such a thing where the player aims, or close beside; its spot is set to where the thing would stand.</summary>
    public QVPfInstallableArea? GetInstallableAreaToPlace(QVInteractableType.QVType type, Vector3 halfSize, float farthest = Define.MaxAimDistance)
    {
        if (_imgAim is null) return null;
        var (eye, place) = (GetRay().From, GetPlaceToStand(halfSize, farthest));
        Physics.OverlapBox(place, new(_groundSlack), Quaternion.Identity, _ground, _layerMaskForPlaceFurture);
        QVPfInstallableArea? nearest = null;
        float least = _groundSlack;
        foreach (var ground in _ground)
        {
            if (_GroundFor(type, ground) is not { } area) continue;
            var edge = Vector3.Clamp(place, ground.Bounds.Low, ground.Bounds.High);
            float apart = Vector3.Distance(edge, place), way = Vector3.Distance(edge, eye);
            // Not on the other side of a wall.
            if (apart < least && _ReachOf((eye, edge - eye), way) >= way) (nearest, least) = (area, apart);
        }
        nearest?.SetInstallableSpot(nearest.SnapWorldPoint(place, clampToArea: true), inWorld: true);
        return nearest;
    }

    static QVPfInstallableArea? _GroundFor(QVInteractableType.QVType type, Collider ground) =>
        UtilComponentFinder.FindComponent<QVPfInstallableArea>(ground.Object) is { } area
            && area.IsAreaActivated() && area.CanInteractableTypeBeInstalled(type) ? area : null;

    /// <summary>Where something so large would stand: on the ground, before what hides it, or as far away as the player reaches.</summary>
    public Vector3 GetPlaceToStand(Vector3 halfSize, float farthest)
    {
        var ray = GetRay();
        float toGround = ray.Direction.Y < 0 ? ray.From.Y / -ray.Direction.Y : farthest;
        return _StopBefore(ray, MathF.Min(toGround, farthest), halfSize) with { Y = 0 };
    }

    /// <summary>The end of the way, or how near something so large can stand before the wall or the thing that ends it.</summary>
    static Vector3 _StopBefore((Vector3 From, Vector3 Direction) ray, float farthest, Vector3 halfSize)
    {
        if (!Physics.Ray(ray.From, ray.Direction, farthest, out var hit, _solidThings, triggers: false)) return ray.From + ray.Direction * farthest;
        var (place, thing) = (hit.Point, hit.Collider.Bounds);
        // Who looks down on it means the side that he sees.
        var (low, high) = (thing.Low - halfSize, thing.High + halfSize);
        var side = MathF.Abs(hit.Normal.Y) < 0.5f ? hit.Normal : ray.From - Vector3.Clamp(ray.From, thing.Low, thing.High);
        if (MathF.Abs(side.X) > MathF.Abs(side.Z)) place.X = side.X > 0 ? high.X : low.X;
        else place.Z = side.Z > 0 ? high.Z : low.Z;
        var room = Vector3.Abs(place - ray.From) - halfSize;
        if (thing.High.Y > ray.From.Y || MathF.Max(room.X, room.Z) >= QVPfCharacterPlayer.RoomForPlayer) return place;
        // On that side he stands himself: he looks over it.
        return LeaveBox(new(low, high), ray.From + ray.Direction * _ReachOf(ray, farthest), ray.Direction);
    }

    /// <summary>Goes on along the ground until the place no longer lies in the box.</summary>
    public static Vector3 LeaveBox(Bounds box, Vector3 place, Vector3 way)
    {
        return place + way * MathF.Max(MathF.Min(Left(place.X, way.X, box.Low.X, box.High.X), Left(place.Z, way.Z, box.Low.Z, box.High.Z)), 0);

        static float Left(float at, float way, float low, float high) => way == 0 ? float.MaxValue : ((way > 0 ? high : low) - at) / way;
    }

    public (Vector3 From, Vector3 Direction) GetRay()
    {
        if (Camera.Main is not { } eye || _imgAim?.Object.Rectangle is not { } area) return default;
        var at = area.Centre;
        return eye.RayAt(new(at.X, at.Y));
    }
}
