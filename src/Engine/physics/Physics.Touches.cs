using Jitter2.Collision;

namespace Engine;

/// <summary>Who is told that somebody comes in, leaves or bumps.</summary>
public static partial class Physics
{
    static readonly List<IDynamicTreeProxy> near = [];
    static readonly List<Collider> touched = [];

    /// <summary>Colliders that may have met or left somebody since the last step.</summary>
    internal static List<Collider> Moved { get; } = [];

    static void TellTouches()
    {
        foreach (var body in Bodies)
            if (body is { IsAsleep: false, Carrier: { HasMoved: false } carrier })
            {
                carrier.HasMoved = true;
                Moved.Add(carrier);
            }
        // Whoever a listener moves meanwhile has its turn after the next step.
        int count = Moved.Count;
        for (int i = 0; i < count; i++)
        {
            Moved[i].HasMoved = false;
            if (Moved[i].IsInWorld) Compare(Moved[i]);
        }
        Moved.RemoveRange(0, count);
    }

    static void Compare(Collider mover)
    {
        touched.Clear();
        FindTriggers(mover);
        FindBumps(mover);
        for (int i = mover.Touching.Count - 1; i >= 0; i--)
            if (i < mover.Touching.Count && !touched.Contains(mover.Touching[i])) Part(mover, mover.Touching[i]);
        foreach (var other in touched)
            if (mover.IsInWorld && other.IsInWorld && !mover.Touching.Contains(other)) Meet(mover, other);
    }

    static void FindTriggers(Collider mover)
    {
        bool listens = Listens(mover);
        near.Clear();
        foreach (var shape in mover.Shapes) World.DynamicTree.Query(near, shape.WorldBoundingBox);
        foreach (var proxy in near)
            if (ColliderOf(proxy) is { } other && other.Object != mover.Object && (mover.IsTrigger || other.IsTrigger) && (listens || Listens(other))
                && !touched.Contains(other) && mover.Overlaps(other)) touched.Add(other);
    }

    static void FindBumps(Collider mover)
    {
        if (mover.Solid is not { Contacts.Count: > 0 } solid) return;
        bool listens = Listens(mover);
        foreach (var contact in solid.Contacts)
            if ((contact.Body1 == solid ? contact.Body2 : contact.Body1).Tag is Collider other && (listens || Listens(other)) && !touched.Contains(other)) touched.Add(other);
    }

    static bool Listens(Collider collider)
    {
        var components = collider.Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i].Overrides(Hooks.Touch)) return true;
        return false;
    }

    static void Meet(Collider a, Collider b)
    {
        a.Touching.Add(b);
        b.Touching.Add(a);
        Tell(a, b, enters: true);
        // The first listener may have ended it already.
        if (b.Touching.Contains(a)) Tell(b, a, enters: true);
    }

    internal static void Part(Collider a, Collider b)
    {
        a.Touching.Remove(b);
        b.Touching.Remove(a);
        Tell(a, b, enters: false);
        Tell(b, a, enters: false);
    }

    static void Tell(Collider collider, Collider other, bool enters) => Tell(collider.Object, other, collider.IsTrigger || other.IsTrigger, enters);

    /// <summary>
    /// Calls the hooks of an object as if it had met or left the other one itself. Components that are switched off hear of
    /// it too: who leaves by being switched off is told.
    /// </summary>
    public static void Tell(SceneObject thing, Collider other, bool isTrigger, bool enters)
    {
        var components = thing.Components;
        for (int i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsCreated || !component.Overrides(Hooks.Touch)) continue;
            try
            {
                if (isTrigger && enters) component.OnTriggerEnter(other);
                else if (isTrigger) component.OnTriggerExit(other);
                else if (enters) component.OnCollisionEnter(other);
                else component.OnCollisionExit(other);
            }
            catch (Exception error) { component.Report(error, Hooks.Touch); }
        }
    }
}
