using System.Numerics;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// A shape that rays, bodies and triggers meet. It follows its object's pose and scale; one that is thinner than a
/// millimetre counts as off.
/// </summary>
public abstract class Collider : Component, IPoseFollower
{
    const float Thinnest = 0.001f;
    // Where the solid world has it, as long as it works.
    RigidBody? solid;
    bool isStale;

    /// <summary>The shape's middle in the object's own space.</summary>
    public Vector3 Centre { get; set => Set(ref field, value); }

    /// <summary>Things pass through; both sides are told when one comes in and when it leaves.</summary>
    public bool IsTrigger
    {
        get;
        set
        {
            if (field == value) return;
            PartFromAll();
            Set(ref field, value);
        }
    }

    /// <summary>The space that it takes up in the world, also while it is switched off.</summary>
    public Bounds Bounds
    {
        get
        {
            FitShapes(Size);
            var bounds = new Bounds(Middle, Middle);
            for (int i = 0; i < Shapes.Length; i++)
            {
                Shapes[i].CalculateBoundingBox(Object.Rotation, Middle, out var box);
                bounds = i == 0 ? new(box.Min, box.Max) : bounds.With(new(box.Min, box.Max));
            }
            return bounds;
        }
    }

    /// <summary>The shapes of the solid world; most colliders have one.</summary>
    internal RigidBodyShape[] Shapes { get; private protected set; } = [];
    internal bool IsInWorld => solid is not null;
    /// <summary>Whom it touches now, as triggers and bodies are told.</summary>
    internal List<Collider> Touching { get; } = [];
    internal RigidBody? Solid => solid;
    /// <summary>The body that it moves; the first solid collider on a body's object does so.</summary>
    internal Body? Moves { get; private set; }
    internal bool HasMoved { get; set; }

    internal Vector3 Middle => Object.ToWorld(Centre);
    Vector3 Size => Vector3.Abs(Object.WorldScale);

    /// <summary>Gives the shapes their size in the world; answers the thinnest measure.</summary>
    private protected abstract float FitShapes(Vector3 scale);

    protected internal override void OnEnable()
    {
        Object.Follow(this);
        Refresh();
    }

    protected internal override void OnDisable()
    {
        Object.Unfollow(this);
        Leave();
    }

    void IPoseFollower.PoseChanged()
    {
        if (Moves is not { IsBeingDrawn: true }) Refresh();
    }

    /// <summary>Notes that pose, size or kind have changed; the next query or step sees the new ones.</summary>
    internal void Refresh()
    {
        if (isStale || !IsRunning) return;
        isStale = true;
        Physics.Stale.Enqueue(this);
    }

    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        Refresh();
    }

    /// <summary>Brings the solid world in line with the object.</summary>
    internal void Settle()
    {
        isStale = false;
        if (!IsRunning) return;
        // Read first, whatever follows: only then the next change is told.
        JVector place = Middle;
        JQuaternion turn = Object.Rotation;
        if (FitShapes(Size) < Thinnest || Shapes.Length == 0)
        {
            Leave();
            return;
        }
        bool isNew = solid is null;
        if (solid is null)
        {
            solid = Physics.World.CreateRigidBody();
            (solid.Tag, solid.MotionType) = (this, MotionType.Static);
        }
        if (solid.Shapes.Count != Shapes.Length || solid.Shapes[0] != Shapes[0])
        {
            solid.ClearShapes(MassInertiaUpdateMode.Preserve);
            solid.AddShapes(Shapes, MassInertiaUpdateMode.Preserve);
        }
        if (isNew || solid.Position != place) solid.Position = place;
        if (isNew || solid.Orientation != turn) solid.Orientation = turn;
        var body = IsTrigger || this is MeshCollider ? null : Object.Get<Body>();
        bool moves = body is { IsFree: true } && (body.Carrier is null || body.Carrier == this);
        if (moves) body!.TakeUp(this);
        else if (Moves is not null) Moves.LetGo();
        Moves = moves ? body : null;
        if (HasMoved) return;
        HasMoved = true;
        Physics.Moved.Add(this);
    }

    void Leave()
    {
        PartFromAll();
        if (solid is null) return;
        // Whatever leans on it must find out that it is gone.
        foreach (var neighbour in solid.Connections) neighbour.SetActivationState(true);
        Moves?.LetGo();
        Moves = null;
        Physics.World.Remove(solid);
        solid = null;
    }

    void PartFromAll()
    {
        while (Touching.Count > 0) Physics.Part(this, Touching[^1]);
    }

    internal bool Overlaps(Collider other)
    {
        foreach (var shape in Shapes)
            foreach (var with in other.Shapes)
                if (NarrowPhase.Overlap(shape, with, solid!.Orientation, other.solid!.Orientation, solid.Position, other.solid.Position)) return true;
        return false;
    }
}

public sealed class BoxCollider : Collider
{
    readonly BoxShape shape = new(1);
    public BoxCollider() => Shapes = [shape];

    public Vector3 Size { get; set => Set(ref field, value); } = Vector3.One;

    private protected override float FitShapes(Vector3 scale)
    {
        var size = Size * scale;
        float thinnest = MathF.Min(size.X, MathF.Min(size.Y, size.Z));
        if (thinnest > 0 && shape.Size != (JVector)size) shape.Size = size;
        return thinnest;
    }
}

public sealed class SphereCollider : Collider
{
    readonly SphereShape shape = new(1);
    public SphereCollider() => Shapes = [shape];

    public float Radius { get; set => Set(ref field, value); } = 0.5f;

    private protected override float FitShapes(Vector3 scale)
    {
        float radius = Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        if (radius > 0 && shape.Radius != radius) shape.Radius = radius;
        return radius;
    }
}

/// <summary>Stands upright in its object's space.</summary>
public class CapsuleCollider : Collider
{
    readonly CapsuleShape shape = new(1, 1);
    public CapsuleCollider() => Shapes = [shape];

    public float Radius { get; set => Set(ref field, value); } = 0.3f;
    /// <summary>From end to end, both round caps included.</summary>
    public float Height { get; set => Set(ref field, value); } = 1.75f;

    private protected override float FitShapes(Vector3 scale)
    {
        float radius = Radius * MathF.Max(scale.X, scale.Z), length = MathF.Max(Height * scale.Y - 2 * radius, 0.0001f);
        if (radius <= 0) return 0;
        if (shape.Radius != radius) shape.Radius = radius;
        if (shape.Length != length) shape.Length = length;
        return MathF.Min(radius, Height * scale.Y);
    }
}

/// <summary>The triangles of a mesh, for ground and buildings that no box fits. They stop things from the front only and never fall.</summary>
public sealed class MeshCollider : Collider
{
    (Mesh?, int, Vector3) built;

    public Mesh? Mesh { get; set => Set(ref field, value); }

    private protected override float FitShapes(Vector3 scale)
    {
        if (Mesh is null) Shapes = [];
        else if (built != (Mesh, Mesh.Version, scale))
        {
            var corners = Mesh.Corners.ConvertAll(corner => (JVector)(corner * scale));
            int[] triangles = [.. Mesh.Parts.SelectMany(part => part)];
            Shapes = TriangleShape.CreateAllShapes(new TriangleMesh([.. corners], triangles, true)).ToArray<RigidBodyShape>();
            built = (Mesh, Mesh.Version, scale);
        }
        return float.MaxValue;
    }
}
