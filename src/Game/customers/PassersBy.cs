using System.Numerics;
using Engine;

namespace Game;

/// <summary>People who are out for a walk: they come from an alley, look at this and that, and leave by another one.</summary>
public sealed class PassersBy : Component
{
    const int Count = 14;
    // Metres that people keep between each other, and from the player: a face that fills the view frightens.
    const float Room = 0.9f, PlayersRoom = 2f;

    sealed class Walker(WalkAgent agent, Animator body, PersonBody clothes, bool staysNear)
    {
        public readonly WalkAgent Agent = agent;
        public readonly Animator Body = body;
        public readonly PersonBody Clothes = clothes;
        /// <summary>Its sights lie where the player begins, so that the square is never empty.</summary>
        public readonly bool StaysNear = staysNear;
        // Sights before it leaves, and seconds that it still stands.
        public int Sights;
        public float Rest;
        public bool Walks;
    }

    readonly List<Walker> _walkers = [];

    protected override void OnFirstFrame()
    {
        for (int i = 0; i < Count; i++)
        {
            int kind = i % People.Customers.Length;
            var body = SceneObject.Build("PasserBy", Object, root =>
            {
                PersonTemplates.BuildCustomer(root, kind);
                root.Add<WalkAgent>(agent => agent.Speed = 1.2f + 0.12f * kind);
            });
            var walker = new Walker(body.Get<WalkAgent>()!, body.Get<Animator>()!, body.GetBelow<PersonBody>()!, staysNear: i % 2 == 0);
            _walkers.Add(walker);
            // When the player opens the eyes the street is already full of life.
            walker.Agent.Warp(_Sight(walker));
            (walker.Sights, walker.Rest) = (RandomGenerator.Instance.GetRange(0, 3), RandomGenerator.Instance.GetRange(0f, 2));
        }
    }

    protected override void OnFrame()
    {
        var player = GameState.IsGamePlaying ? AfxGlobal.GetControllerGame()?.MainPlayerRef : null;
        foreach (var walker in _walkers)
        {
            if (player.IsAlive()) _MakeRoom(walker, player.GetPosition(), PlayersRoom);
            if (walker.Walks)
                foreach (var other in _walkers)
                    if (other != walker) _MakeRoom(walker, other.Agent.Object.Position, Room);
            bool walks = walker.Agent.HasPath || walker.Agent.IsPending;
            if (walks != walker.Walks) _Arrive(walker, walks);
            if (!walks && (walker.Rest -= Time.Delta) <= 0) _GoOn(walker);
        }
    }

    /// <summary>Steps aside, past the right of who stands there.</summary>
    static void _MakeRoom(Walker walker, Vector3 who, float room)
    {
        var place = walker.Agent.Object.Position;
        var apart = (place - who) with { Y = 0 };
        float distance = apart.Length();
        if (distance < 0.01f || distance >= room) return;
        // Who rests there goes on.
        if (!walker.Walks) walker.Rest = 0;
        var aside = who + Vector3.Normalize(apart + walker.Agent.Object.Right * (0.25f * distance)) * room;
        aside = Vector3.Lerp(place, aside with { Y = place.Y }, Maths.Damp(4, Time.Delta));
        if (Navigation.IsOpen(place, aside)) walker.Agent.Object.Position = aside;
    }

    static void _Arrive(Walker walker, bool walks)
    {
        walker.Walks = walks;
        // Stands still, looks round, or walks.
        walker.Body.SetInteger("AnimValue", walks ? 2 : RandomGenerator.Instance.CheckPossibility(0.5f) ? 1 : 31);
        if (walks) return;
        walker.Rest = RandomGenerator.Instance.GetRange(2f, 7);
        if (walker.Sights >= 0) return;
        // Round the corner it is somebody else who comes back.
        walker.Clothes.Dress();
        walker.Agent.Warp(CityPlan.Spawn(RandomGenerator.Instance.GetRange(0, CityPlan.Alleys)));
        walker.Sights = RandomGenerator.Instance.GetRange(1, 4);
    }

    static void _GoOn(Walker walker)
    {
        var goal = --walker.Sights < 0 ? CityPlan.Exit(RandomGenerator.Instance.GetRange(0, CityPlan.Alleys)) : _Sight(walker);
        if (!walker.Agent.SetDestination(goal)) walker.Rest = 1;
    }

    /// <summary>Somewhere to stand: neither on the road nor in the way of the store's guests.</summary>
    static Vector3 _Sight(Walker walker)
    {
        var random = RandomGenerator.Instance;
        Vector3 place;
        if (walker.StaysNear)
        {
            var (sin, cos) = MathF.SinCos(random.GetRange(-1.3f, 1.3f));
            place = CityPlan.Start + new Vector3(sin, 0, cos) * random.GetRange(6f, 14);
            place.Z = MathF.Min(place.Z, -2);
        }
        else
        {
            var (west, east, south, north) = CityPlan.OpenGround[random.GetRange(0, CityPlan.OpenGround.Length)];
            place = new(random.GetRange(west + 1, east - 1), 0, random.GetRange(south + 1, north - 1));
            if (place.Z is > -18.3f and < -13) place.Z = place.Z < -15.7f ? -18.9f : -12.6f;
        }
        // Nobody stands between the player and his door.
        if (place is { X: > -4 and < 4, Z: > -12.5f and < 0 }) place.X += place.X < 0 ? -5 : 5;
        return Navigation.Nearest(place, 2, out var open) ? open : place;
    }
}
