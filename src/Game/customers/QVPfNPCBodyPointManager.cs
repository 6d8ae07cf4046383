using Engine;

namespace Game;

/// <summary>What somebody carries: one thing in each hand and one at the waist.</summary>
public sealed partial class QVPfNPCBodyPointManager : Component
{
    public enum QVBodyPointType { None = 0, LeftHand = 1, RightHand = 2, Waist = 3 }

    const float EasingDuration = 0.5f;

    readonly Dictionary<QVBodyPointType, QVPfTweenObjectBase> _occupied = [];

    // Found before anything is carried: what is carried may have parts of the same names.
    Dictionary<QVBodyPointType, SceneObject> _AllBodyPoint => field ??= _FindPoints();

    Dictionary<QVBodyPointType, SceneObject> _FindPoints()
    {
        var points = new Dictionary<QVBodyPointType, SceneObject>();
        foreach (var type in (ReadOnlySpan<QVBodyPointType>)[QVBodyPointType.LeftHand, QVBodyPointType.RightHand, QVBodyPointType.Waist])
            if (Object.FindOwn(type switch { QVBodyPointType.LeftHand => "_leftHand", QVBodyPointType.RightHand => "_rightHand", _ => "_waist" })
                is { } point) points[type] = point;
        return points;
    }

    protected override void OnCreate() => _ = _AllBodyPoint;

    public SceneObject? GetBodyPoint(QVBodyPointType bodyType) => _AllBodyPoint.GetValueOrDefault(bodyType);

    /// <summary>False when something is there already, or when the body has no such place.</summary>
    public bool PushObject(QVBodyPointType bodyType, QVPfTweenObjectBase obj, bool withEffect)
    {
        if (PeekObject(bodyType) is not null || GetBodyPoint(bodyType) is not { } point) return false;
        _occupied[bodyType] = obj;
        obj.SetObjectParent(point);
        if (withEffect) obj.DO_LocalReset(null, 0, EasingDuration, move: true, rotate: true, scale: false);
        else obj.ResetLocalTransform(false);
        return true;
    }

    public QVPfTweenObjectBase? PopupObject(QVBodyPointType bodyType, SceneObject? parent)
    {
        if (PeekObject(bodyType) is not { } held) return null;
        _occupied.Remove(bodyType);
        held.SetObjectParent(parent);
        return held;
    }

    public QVPfTweenObjectBase? PeekObject(QVBodyPointType bodyType) =>
        _occupied.GetValueOrDefault(bodyType) is { } held && held.IsAlive() ? held : null;

    /// <summary>What is carried goes back to the pool.</summary>
    public void Cleanup()
    {
        foreach (var held in _occupied.Values)
            if (held.IsAlive()) held.DestroySelf();
        _occupied.Clear();
    }
}
