using System.Numerics;

namespace Engine;

/// <summary>What the ground of a place is; where several overlap, the later one counts.</summary>
public enum GroundKind { Open, Private, Occupied, Furniture, Fence, Wall }

/// <summary>
/// What a metre costs on each kind of ground beside the open, which costs 1. A kind that costs 0 is closed; walls always
/// are.
/// </summary>
public readonly record struct GroundUse(float FurnitureAndFences = 0, bool IsStranger = false)
{
    /// <summary>Keeps off furniture and fences.</summary>
    public static GroundUse People => default;
    /// <summary>Has no business on private ground and goes round it.</summary>
    public static GroundUse Strangers => new(IsStranger: true);
    /// <summary>May end under a table or behind a fence, but goes round them where it can: through a row of machines nobody gets.</summary>
    public static GroundUse Anywhere => new(40);

    internal float CostOf(GroundKind kind) => kind switch
    {
        GroundKind.Open => 1,
        GroundKind.Private when !IsStranger => 1,
        // One may step on it, but goes round if the way is not much longer.
        GroundKind.Occupied => 6,
        // Only where there is hardly another way.
        GroundKind.Private => 30,
        GroundKind.Furniture or GroundKind.Fence => FurnitureAndFences,
        _ => 0,
    };
}

/// <summary>A rectangle on the ground around its object, which may be turned.</summary>
public abstract class GroundPatch : Component, IPoseFollower
{
    bool isStale;

    /// <summary>Width along the object's x and depth along its z, in metres.</summary>
    public Vector2 Size { get; set { field = value; Refresh(); } } = Vector2.One;

    /// <summary>Where it was when the ground was cut last.</summary>
    internal Footprint Footprint { get; private set; }

    protected internal override void OnEnable()
    {
        Object.Follow(this);
        Navigation.Patches.Add(this);
        Refresh();
    }

    protected internal override void OnDisable()
    {
        Object.Unfollow(this);
        Navigation.Patches.Remove(this);
        Navigation.Recut(Footprint);
        Footprint = default;
    }

    void IPoseFollower.PoseChanged() => Refresh();

    internal void Refresh()
    {
        if (isStale || !IsRunning) return;
        isStale = true;
        Navigation.Stale.Add(this);
    }

    private protected virtual bool IsInUse => true;

    internal void Settle()
    {
        isStale = false;
        if (!IsRunning) return;
        Navigation.Recut(Footprint);
        var (place, right, scale) = (Object.Position, Object.Right, Object.WorldScale);
        Footprint = default;
        if (!IsInUse) return;
        Footprint = new(new(place.X, place.Z), Vector2.Normalize(new(right.X, right.Z)), Size * Vector2.Abs(new(scale.X, scale.Z)) / 2, place.Y);
        Navigation.Recut(Footprint);
    }
}

/// <summary>Ground to walk on. It counts while a root above it is in use.</summary>
public sealed class WalkGround : GroundPatch
{
    private protected override bool IsInUse => Navigation.IsInUse(Object);
}

/// <summary>Something that stands on the ground. People keep their own width away from it.</summary>
public sealed class WalkObstacle : GroundPatch
{
    public GroundKind Kind { get; set { field = value; Refresh(); } } = GroundKind.Furniture;
}

/// <summary>A turned rectangle as seen from above.</summary>
readonly record struct Footprint(Vector2 Centre, Vector2 Right, Vector2 HalfSize, float Height)
{
    /// <summary>Turned by quarters only.</summary>
    public bool IsStraight => MathF.Abs(Right.X * Right.Y) < 0.0001f;
    public bool IsEmpty => HalfSize.X <= 0 || HalfSize.Y <= 0;

    /// <summary>Half the width of the upright box around it, made larger on all sides.</summary>
    public Vector2 Reach(float margin) => new(
        MathF.Abs(Right.X) * (HalfSize.X + margin) + MathF.Abs(Right.Y) * (HalfSize.Y + margin),
        MathF.Abs(Right.Y) * (HalfSize.X + margin) + MathF.Abs(Right.X) * (HalfSize.Y + margin));

    public bool Holds(Vector2 point, float margin)
    {
        var to = point - Centre;
        return MathF.Abs(Vector2.Dot(to, Right)) < HalfSize.X + margin && MathF.Abs(to.X * -Right.Y + to.Y * Right.X) < HalfSize.Y + margin;
    }
}
