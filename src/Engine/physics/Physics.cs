using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// The solid world: steps of 0.02 scaled seconds in which bodies fall and triggers meet, and queries that see every
/// collider where it is at that moment.
/// </summary>
public static partial class Physics
{
    /// <summary>Scaled seconds of one step.</summary>
    public const float StepSeconds = 0.02f;

    static World? world;
    static double waiting;

    internal static World World => world ??= new World
    {
        SubstepCount = 2,
        // The faster way goes by where things lie in memory, and a pile of boxes would fall otherwise in each run.
        SolveMode = SolveMode.Deterministic,
        Gravity = new(0, -9.81f, 0),
        BroadPhaseFilter = new SolidPairs(),
        NarrowPhaseFilter = new FirmContacts(),
        DynamicTree = { Filter = CanMeet },
    };
    /// <summary>Colliders whose object has moved or changed since anybody looked.</summary>
    internal static Queue<Collider> Stale { get; } = new();
    /// <summary>Bodies that are free to move.</summary>
    internal static List<Body> Bodies { get; } = [];

    /// <summary>Things side by side of which one can move: each costs time in each step.</summary>
    internal static int PairCount => World.DynamicTree.HashSetInfo.Count;

    internal static void Advance(float seconds)
    {
        waiting += seconds;
        while (waiting >= StepSeconds - 1e-6)
        {
            waiting -= StepSeconds;
            HookLists.RunPhysics();
            Settle();
            // One thread: with several, two runs would not end alike.
            World.Step(StepSeconds, false);
            foreach (var body in Bodies) body.NoteStep();
            TellTouches();
        }
        if (seconds <= 0) return;
        // What the game has moved or caught since the last step no longer goes on its way.
        Settle();
        float part = (float)Math.Clamp(waiting / StepSeconds, 0, 1);
        for (int i = 0; i < Bodies.Count; i++) Bodies[i].Draw(part);
    }

    /// <summary>Lets the solid world catch up with what the game has moved and switched.</summary>
    internal static void Settle()
    {
        // One by one: who is told that somebody left may ask, or move things, meanwhile.
        while (Stale.TryDequeue(out var collider)) collider.Settle();
    }

    internal static void Reset()
    {
        world?.Dispose();
        (world, waiting) = (null, 0);
        Stale.Clear();
        Bodies.Clear();
        Moved.Clear();
    }

    /// <summary>Two things that stand still never do: in a heap of a thousand they would be half a million pairs.</summary>
    static bool CanMeet(IDynamicTreeProxy a, IDynamicTreeProxy b) =>
        a is RigidBodyShape { RigidBody: { } first } && b is RigidBodyShape { RigidBody: { } second } && first != second
        && (first.MotionType != MotionType.Static || second.MotionType != MotionType.Static);

    /// <summary>Triggers stop nothing, and what hangs on a body does not push it.</summary>
    sealed class SolidPairs : IBroadPhaseFilter
    {
        public bool Filter(IDynamicTreeProxy a, IDynamicTreeProxy b) =>
            ColliderOf(a) is { IsTrigger: false } first && ColliderOf(b) is { IsTrigger: false } second && !HangsOn(first, second) && !HangsOn(second, first);

        public static bool HangsOn(Collider part, Collider body)
        {
            for (var thing = part.Object; thing is not null; thing = thing.Parent)
                if (thing == body.Object) return true;
            return false;
        }
    }

    /// <summary>The library lets things sink a centimetre into each other, which shows; this leaves two millimetres.</summary>
    sealed class FirmContacts : INarrowPhaseFilter
    {
        public bool Filter(RigidBodyShape a, RigidBodyShape b, ref JVector onA, ref JVector onB, ref JVector normal, ref float depth)
        {
            if (depth > 0) onA += normal * 0.008f;
            return true;
        }
    }

    static Collider? ColliderOf(IDynamicTreeProxy proxy) => (proxy as RigidBodyShape)?.RigidBody?.Tag as Collider;
}
