using System.Numerics;
using Engine;

namespace Game;

/// <summary>The reticle in the middle of the screen, and what lies under it within reach.</summary>
public sealed class QVPfUIAim : Component
{
    /// <summary>All that can be aimed at answers to rays; the ground and what is never touched lie on other layers.</summary>
    public const int EverythingAimable = 0xFFFFFF & Physics.DefaultLayers;

    public SceneObject? _pivot;
    public Image? _imgAim;
    public QVPfUIProgressBarEx? _progressHolding;
    public int _layerMaskForInteractable = EverythingAimable;
    public int _layerMaskForPlaceFurture = TagName.GetLayerMaskForFurnitureInstallable();

    // Units of the screen. What is missed by a finger's breadth is mostly meant all the same.
    static readonly Vector2[] _beside = [new(0, -40), new(-40, 0), new(40, 0), new(0, 40)];

    // Metres on the ground.
    const float _besideBox = 0.5f, _besideBed = 0.2f, _besideAngler = 1.2f, _floor = 0.1f;

    static readonly List<Collider> _lying = [];

    static readonly int _solidThings = TagName.GetLayerMaskForObstacle() | 1 << TagName.LayerOf(TagName.LayerInteractable);

    static readonly int _fences = 1 << TagName.LayerOf("LayerFence");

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

    public QVPfNPCStaffBase? GetInteractableStaff() => _imgAim?.Object.Rectangle is { Centre: var at } ? FindStaffAt(new(at.X, at.Y)) : null;

    public static QVPfNPCStaffBase? FindStaffAt(Vector2 place) =>
        Camera.Main?.RayAt(place) is var (eye, direction) && Physics.Ray(eye, direction, Define.MaxAimDistance, out var hit)
            ? UtilComponentFinder.FindComponent<QVPfNPCStaffBase>(hit.Collider.Object) : null;

    /// <summary>What lies under a place of the screen, or a small thing, a bed or a counter close beside it.</summary>
    public static QVPfEntityBase? FindAt(Vector2 place, int layers, List<Hit> hits, Dictionary<QVInteractableType.QVType, bool>? types = null)
    {
        if (Camera.Main is not { } eye) return null;
        var ray = eye.RayAt(place);
        // Land and the floor of a pen are what lies around the things on them.
        if (At(default) is var meant && meant is not (null or QVPfZoneBase or QVPfFarmFieldAnimal)) return meant;
        foreach (var beside in _beside)
            if (At(beside) is { } near && !_IsOnlyLost(near) && (_IsEasilyMissed(near) || meant is null && near is not QVPfZoneBase)
                && !(meant is QVPfZoneFarm && near is QVPfFarmFieldCropAndFruitsBase)) return near;
        // On bare soil he builds, unless he just misses a bed.
        if (meant is QVPfZoneFarm) return _FindOnGround<QVPfFarmFieldCropAndFruitsBase>(ray, _besideBed, layers, types) ?? meant;
        if (meant is not null) return meant;
        // The air about a pot or between the sails of a mill is it too.
        foreach (var beside in _beside)
            if (At(2 * beside) is QVPfFarmProcessUnitBase machine) return machine;
        // Whoever stands on a pier wants to fish there, wherever he looks.
        return _FindOnGround<QVPfContainerBoxBase>(ray, _besideBox, layers, types) as QVPfEntityBase ?? _FindOnGround<QVPfFishingPointBase>(ray, _besideAngler, layers, types);

        QVPfEntityBase? At(Vector2 beside) => Find(eye.RayAt(place + beside), layers, hits, types);
    }

    /// <summary>Where nothing else is meant, the box, bed or fishing spot that lies nearest to the place on the ground.</summary>
    static T? _FindOnGround<T>((Vector3 From, Vector3 Direction) ray, float beside, int layers, Dictionary<QVInteractableType.QVType, bool>? types)
        where T : QVPfEntityBase
    {
        float way = ray.Direction.Y < 0 ? ray.From.Y / -ray.Direction.Y : float.PositiveInfinity;
        // What lies behind a hen house is not beside it.
        if (way > Define.MaxAimDistance || Physics.Ray(ray.From, ray.Direction, way, out var before, _solidThings | _fences, triggers: false)
            && before.Point.Y > _floor) return null;
        var place = ray.From + ray.Direction * way;
        Physics.OverlapSphere(place, beside, _lying, layers);
        T? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var thing in _lying)
        {
            if (UtilComponentFinder.FindComponent<T>(thing.Object) is not { IgnoreInteractableTarget: false } found
                || types?.ContainsKey(found.EntityType.InteractableType) == false) continue;
            var toThing = thing.Bounds.Centre - ray.From;
            float apart = Vector3.DistanceSquared(Vector3.Clamp(place, thing.Bounds.Low, thing.Bounds.High), place);
            if (apart < least && _ReachOf((ray.From, toThing), toThing.Length()) >= toThing.Length()) (nearest, least) = (found, apart);
        }
        return nearest;
    }

    /// <summary>All that can be done with it is to throw it away, or to slaughter it too early: who wants that takes aim.</summary>
    static bool _IsOnlyLost(QVPfEntityBase thing) => thing is QVPfMenuObjectBase
        || thing is QVPfFarmSourceAnimalBase animal and not QVPfFarmSourceAnimalCow && !animal.GivesNothingMore();

    static bool _IsEasilyMissed(QVPfEntityBase thing) => thing is QVPfContainerBoxBase or QVPfCustomerTrayTrash or QVPfTrashCanBase
        or QVPfFarmFieldCropAndFruitsBase or QVPfCounterBase or QVPfMenuServeTable or QVPfFarmSourceAnimalBase or QVPfFarmProduceAnimalBase;

    /// <summary>
    /// What the reticle or a finger means: the kind that the design prefers, among equals the nearest. Nothing is reached
    /// through a wall or from behind a solid thing, but what lies on a shelf is within it.
    /// </summary>
    public static QVPfEntityBase? Find((Vector3 From, Vector3 Direction) ray, int layers, List<Hit> hits,
        Dictionary<QVInteractableType.QVType, bool>? types = null)
    {
        Physics.RayAll(ray.From, ray.Direction, Define.MaxAimDistance, hits, layers);
        float reach = _ReachOf(ray, Define.MaxAimDistance);
        QVPfEntityBase? best = null;
        Collider? solid = null;
        foreach (var hit in hits)
        {
            if (hit.Distance > reach || solid is not null && !_IsWithin(hit.Point, solid.Bounds)) break;
            if (UtilComponentFinder.FindComponent<QVPfEntityBase>(hit.Collider.Object) is not { IgnoreInteractableTarget: false } found
                || found.GetInteractableCollider() is { Enabled: false }) continue;
            // Who stands behind a sign means what grows before it.
            if (found is QVPfFarmFieldSourceSign && Vector3.Dot(ray.Direction, found.Object.Forward) < 0) continue;
            var type = found.EntityType.InteractableType;
            if (!found.IsSeenAlong(ray.From, ray.Direction)) continue;
            // A field is ground: one walks on it, but does not see through.
            if (!hit.Collider.IsTrigger || QVInteractableType.IsTypeFarmField(type)) solid ??= hit.Collider;
            if (types?.ContainsKey(type) == false) continue;
            if (best is null || Design.RaycastPriority.ComparePriority(type, best.EntityType.InteractableType) > 0) best = found;
        }
        return best;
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
