/*
 * Tries out physics and path finding in front of the store. Build takes the city as its ground,
 * then adds a thrower of boxes, a table that slides after a delay, and a walker whose line the
 * table enters. Pacer and Thrower run by themselves from then on.
 */
using Engine;

namespace Game;

/// <summary>Before the store: boxes that are thrown on a heap, and somebody who walks round a table that is pushed in the way.</summary>
static class MotionGallery
{
    public const string Scene = "gallery_motion";

    public static void Build()
    {
        CityGallery.Build();
        var yard = new SceneObject("Yard");
        yard.Add<Thrower>();

        var table = Exhibit.Of(QVObjectPoolItemType.QVPfTableTableAnd2Chair_1, yard);
        table.Position = new(-0.6f, 0, -4);
        // The walker's line is z -6.6, so the table ends right on it. It slides from 1.5 to 2.5
        // seconds, while the walker needs about 2 seconds for the 3 units to that spot.
        table.MoveTo(new(-0.6f, 0, -6.6f), 1).After(1.5f);
        var walker = Exhibit.Of(QVObjectPoolItemType.QVPfNPCCustomer1, yard);
        walker.SetPose(new(-3.6f, 0, -6.6f), Maths.Euler(0, 90, 0));
        walker.Add<WalkAgent>(agent => agent.Speed = 1.5f);
        walker.Add<Pacer>();
    }

    /// <summary>Goes to and fro.</summary>
    sealed class Pacer : Component
    {
        float side = 1;

        protected override void OnFrame()
        {
            var agent = Object.Get<WalkAgent>()!;
            // Both tests are needed: a path still being worked out is not there yet, and without
            // IsPending the goal would flip again in the next frame.
            if (agent.HasPath || agent.IsPending) return;
            agent.SetDestination(new(3.2f * side, 0, -6.6f));
            side = -side;
            Object.Get<Animator>()!.SetInteger("AnimValue", 2);
        }
    }

    sealed class Thrower : Component
    {
        const int Most = 30;

        static readonly QVInteractableType.QVType[] boxes = [.. Enum.GetValues<QVInteractableType.QVType>().Where(Goods.IsBox)];

        protected override void OnFirstFrame() => StartRoutine(Throw());

        IEnumerator<Wait> Throw()
        {
            for (int i = 0; i < Most; i++)
            {
                // The cast needs the two enums to agree in their numbers. The remainder starts the
                // list of boxes again when it runs out.
                var box = Exhibit.Of(ObjectPoolManager.KeyOf((QVEntityTypeContainer)boxes[i % boxes.Length]), Object);
                box.SetPose(new(0.4f, 0.8f, -4.6f), Maths.Euler(0, i * 37, 0));
                var body = box.Get<Body>()!;
                body.IsKinematic = false;
                (body.Velocity, body.AngularVelocity) = (new(2 + i % 3 * 0.12f, 5.5f, i % 4 * 0.1f), new(0.5f, i % 5 - 2, -1));
                yield return Wait.Seconds(0.5f);
            }
        }
    }
}
