using System.Numerics;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>What a ray or a sweep met. The normal points away from the thing.</summary>
public readonly record struct Hit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);

/// <summary>
/// Questions to the solid world, answered at once. They report triggers, too, unless told otherwise; a layer mask
/// has a bit for each layer.
/// </summary>
public static partial class Physics
{
    public const int AllLayers = -1;
    /// <summary>All but layer 2, which holds what rays shall not notice.</summary>
    public const int DefaultLayers = ~(1 << 2);
    const float Farthest = 10_000;

    // Made once, so that a ray does not allocate. A ray that starts inside a shape passes it.
    static readonly Comparison<IDynamicTreeProxy> byAge = static (a, b) => ((RigidBodyShape)a).ShapeId.CompareTo(((RigidBodyShape)b).ShapeId);
    static readonly DynamicTree.RayCastFilterPre isAsked = static proxy => IsAsked(proxy);
    static readonly DynamicTree.RayCastFilterPost isOutside = static result => result.Lambda > 0 || result.Normal != JVector.Zero;
    static (int Layers, bool Triggers, Predicate<Collider>? Where) question;

    /// <summary>The nearest thing along the way.</summary>
    public static bool Ray(Vector3 from, Vector3 way, float reach, out Hit hit, int layers = DefaultLayers, bool triggers = true, Predicate<Collider>? where = null)
    {
        Ask(layers, triggers, where);
        way = Maths.Normalised(way);
        hit = default;
        if (way == Vector3.Zero || !World.DynamicTree.RayCast(from, way, MathF.Min(reach, Farthest), isAsked, isOutside, out var proxy, out var normal, out float distance)) return false;
        hit = new(ColliderOf(proxy!)!, from + way * distance, normal, distance);
        return true;
    }

    /// <summary>Everything along the way, nearest first, each collider once.</summary>
    public static void RayAll(Vector3 from, Vector3 way, float reach, List<Hit> hits, int layers = DefaultLayers)
    {
        hits.Clear();
        Ask(layers);
        way = Maths.Normalised(way);
        if (way == Vector3.Zero) return;
        near.Clear();
        World.DynamicTree.Query(near, from, way);
        foreach (var proxy in near)
            if (IsAsked(proxy) && ((RigidBodyShape)proxy).RayCast(from, way, out var normal, out float distance) && distance <= reach && normal != JVector.Zero)
                Insert(hits, new(ColliderOf(proxy)!, from + way * distance, normal, distance));
    }

    /// <summary>Everything that a ball meets on its way, nearest first; what it touches at the start has distance 0.</summary>
    public static void SweepSphere(Vector3 from, float radius, Vector3 way, float reach, List<Hit> hits, int layers = DefaultLayers)
    {
        hits.Clear();
        Ask(layers);
        way = Maths.Normalised(way);
        reach = MathF.Min(reach, Farthest);
        var ball = SupportPrimitives.CreateSphere(radius);
        FindNear(Bounds.Around(from, new(radius)).With(Bounds.Around(from + way * reach, new(radius))));
        foreach (var proxy in near)
            if (IsAsked(proxy) && ((RigidBodyShape)proxy).Sweep(ball, JQuaternion.Identity, from, way, out _, out var point, out var normal, out float distance) && distance <= reach)
                Insert(hits, distance > 0 ? new(ColliderOf(proxy)!, point, -(Vector3)normal, distance) : new(ColliderOf(proxy)!, from, -way, 0));
    }

    /// <summary>Everything within the ball.</summary>
    public static void OverlapSphere(Vector3 centre, float radius, List<Collider> found, int layers = AllLayers, bool triggers = true)
    {
        found.Clear();
        Ask(layers, triggers);
        FindNear(Bounds.Around(centre, new(radius)));
        foreach (var proxy in near)
            if (IsAsked(proxy) && Overlaps(SupportPrimitives.CreateSphere(radius), centre, Quaternion.Identity, (RigidBodyShape)proxy)) Insert(found, ColliderOf(proxy)!);
    }

    /// <summary>Everything within the turned box.</summary>
    public static void OverlapBox(Vector3 centre, Vector3 halfSize, Quaternion turn, List<Collider> found, int layers = AllLayers)
    {
        found.Clear();
        Ask(layers);
        FindNear(Bounds.Around(centre, new(halfSize.Length())));
        foreach (var proxy in near)
            if (IsAsked(proxy) && Overlaps(SupportPrimitives.CreateBox(halfSize), centre, turn, (RigidBodyShape)proxy)) Insert(found, ColliderOf(proxy)!);
    }

    /// <summary>Lets a ball fall from above the feet of a walker; what it is in already does not hold it.</summary>
    internal static bool Drop(CharacterController walker, Vector3 from, float radius, float reach, out Hit ground, out float fall)
    {
        (ground, fall) = (default, reach);
        var ball = SupportPrimitives.CreateSphere(radius);
        FindNear(new(from - new Vector3(radius, radius + reach, radius), from + new Vector3(radius)));
        foreach (var proxy in near)
            if (Stops(walker, proxy) && ((RigidBodyShape)proxy).Sweep(ball, JQuaternion.Identity, from, -JVector.UnitY, out _, out var point, out var normal, out float distance)
                && distance > 0 && distance < fall) (ground, fall) = (new(ColliderOf(proxy)!, point, -(Vector3)normal, distance), distance);
        return ground.Collider is not null;
    }

    internal static void FindSolids(CharacterController walker, Bounds bounds, List<RigidBodyShape> found)
    {
        found.Clear();
        FindNear(bounds);
        foreach (var proxy in near)
            if (Stops(walker, proxy)) found.Add((RigidBodyShape)proxy);
    }

    static bool Stops(CharacterController walker, IDynamicTreeProxy proxy) =>
        ColliderOf(proxy) is { IsTrigger: false } other && other != walker && (walker.Walls & 1 << other.Object.Layer) != 0 && !SolidPairs.HangsOn(other, walker);

    static bool Overlaps<T>(in T shape, JVector centre, JQuaternion turn, RigidBodyShape other) where T : ISupportMappable =>
        NarrowPhase.Overlap(shape, other, turn, other.RigidBody!.Orientation, centre, other.RigidBody.Position);

    static void Ask(int layers, bool triggers = true, Predicate<Collider>? where = null)
    {
        Settle();
        question = (layers, triggers, where);
    }

    static bool IsAsked(IDynamicTreeProxy proxy) =>
        ColliderOf(proxy) is { } collider && (question.Layers & 1 << collider.Object.Layer) != 0 && (question.Triggers || !collider.IsTrigger) && question.Where?.Invoke(collider) != false;

    static void FindNear(Bounds bounds)
    {
        near.Clear();
        World.DynamicTree.Query(near, new JBoundingBox(bounds.Low, bounds.High));
        // The tree has them in an order of its own, by which a push of several walls would end a hair's breadth apart in each run.
        near.Sort(byAge);
    }

    /// <summary>Keeps the order by distance and the nearest hit of each collider.</summary>
    static void Insert(List<Hit> hits, Hit hit)
    {
        for (int i = 0; i < hits.Count; i++)
        {
            if (hits[i].Collider != hit.Collider) continue;
            if (hits[i].Distance <= hit.Distance) return;
            hits.RemoveAt(i);
            break;
        }
        int place = hits.Count;
        while (place > 0 && hits[place - 1].Distance > hit.Distance) place--;
        hits.Insert(place, hit);
    }

    static void Insert(List<Collider> found, Collider collider)
    {
        if (!found.Contains(collider)) found.Add(collider);
    }
}
