using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Lets people walk round each other. Only who walks steps aside; who queues, waits or works keeps his place, and so does
/// everybody on the last steps to his own. But staff without work leave theirs to whoever needs it.
/// </summary>
public sealed class StepsAside : Component
{
    // Metres to another walker, to somebody who stands, and to the player: a face that fills the view frightens.
    const float FromWalkers = 0.9f, FromStanding = 0.5f, FromPlayerOutside = 2, FromPlayerInStore = 0.6f;
    const float LastSteps = 1.2f, Dampening = 4;
    // Whoever gets no further in so many seconds squeezes past everybody for a while.
    const float Patience = 2.5f, Squeezing = 2, Headway = 0.5f;

    // Where somebody looks for room who finds others in his place.
    const float Elbowroom = 0.9f, FarthestStep = 3, StepLength = 0.5f;
    const int Directions = 12;

    static readonly List<StepsAside> everybody = [];

    WalkAgent? _agent;
    Vector3 _lastHeadway;
    double _headwayAt, _squeezesUntil;

    static StepsAside() => Run.OnEnd(everybody.Clear);

    /// <summary>Of two walkers the one with the higher number goes round, among equals the one who came later.</summary>
    public int Priority { get; set; }

    bool IsWalking => _agent is { IsRunning: true, HasPath: true };

    protected override void OnCreate() => _agent = Object.Get<WalkAgent>();

    protected override void OnEnable() => everybody.Add(this);

    protected override void OnDisable() => everybody.Remove(this);

    protected override void OnFrame()
    {
        var place = Object.Position;
        bool isWalking = IsWalking;
        if (!isWalking || Vector3.DistanceSquared(place, _lastHeadway) > Headway * Headway) (_lastHeadway, _headwayAt) = (place, Time.Seconds);
        else if (Time.Seconds - _headwayAt > Patience) (_headwayAt, _squeezesUntil) = (Time.Seconds, Time.Seconds + Squeezing);
        if (!isWalking || _agent!.RemainingDistance < LastSteps || Time.Seconds < _squeezesUntil) return;
        bool isEarlier = true;
        foreach (var other in everybody)
        {
            if (other == this)
            {
                isEarlier = false;
                continue;
            }
            var apart = place - other.Object.Position;
            // Most are far away.
            if (MathF.Abs(apart.X) >= FromWalkers || MathF.Abs(apart.Z) >= FromWalkers) continue;
            bool walks = other.IsWalking;
            if (!walks || other.Priority < Priority || (isEarlier && other.Priority == Priority))
                _MakeRoom(other.Object.Position, walks ? FromWalkers : FromStanding, evenOccupied: true);
        }
        if (!GameState.IsGamePlaying || AfxGlobal.GetControllerGame()?.MainPlayerRef is not { } player || !player.IsAlive()
            || player.IsOccupyingSomething()) return;
        float room = player.GetPosition().Z > 0 ? FromPlayerInStore : FromPlayerOutside;
        // Whose way ends beside the player has to get there.
        if (_agent.RemainingDistance > LastSteps + room) _MakeRoom(player.GetPosition(), room);
    }

    /// <summary>Asked on his last steps to where anybody may stand: leads him beside who came first.</summary>
    public bool TryToGoBeside(ref Vector3 destination)
    {
        if (_agent is null || _agent.IsPending || _agent.RemainingDistance >= LastSteps + _agent.StoppingDistance || !IsTaken(destination)) return false;
        var room = RoomNear(destination, this);
        if (room == destination || !_agent.SetDestination(room)) return false;
        destination = room;
        return true;
    }

    /// <summary>Asked while he only waits: leads him beside who has come to work or to eat where he stands.</summary>
    public bool TryToMakeRoom(out Vector3 room)
    {
        room = Object.Position;
        foreach (var other in everybody)
        {
            if (other == this || !_IsWithin(FromStanding, other, room) || other.IsWalking && other._agent!.RemainingDistance > FromStanding) continue;
            room = RoomNear(room, this);
            return room != Object.Position && _agent?.SetDestination(room) == true;
        }
        return false;
    }

    /// <summary>Somebody else stands there. Of two who have arrived at once, one was there first.</summary>
    bool IsTaken(Vector3 place)
    {
        foreach (var other in everybody)
            if (other == this)
            {
                if (!_agent!.HasPath) return false;
            }
            else if (!other.IsWalking && _IsWithin(FromStanding, other, place)) return true;
        return false;
    }

    /// <summary>The nearest place that can be reached in a straight line and where no other is; the old one if there is none.</summary>
    public static Vector3 RoomNear(Vector3 place, StepsAside? who = null)
    {
        if (_HasRoom(place, who)) return place;
        for (float step = StepLength; step <= FarthestStep; step += StepLength)
            for (int direction = 0; direction < Directions; direction++)
            {
                var (sin, cos) = MathF.SinCos(direction * MathF.Tau / Directions);
                var aside = place + new Vector3(sin, 0, cos) * step;
                if (_HasRoom(aside, who) && Navigation.IsOpen(place, aside, evenOccupied: true)) return aside;
            }
        return place;
    }

    static bool _HasRoom(Vector3 place, StepsAside? who)
    {
        foreach (var other in everybody)
            if (other != who && _IsWithin(Elbowroom, other, place)) return false;
        return true;
    }

    static bool _IsWithin(float distance, StepsAside who, Vector3 place) =>
        ((who.Object.Position - place) with { Y = 0 }).LengthSquared() < distance * distance;

    /// <summary>Past the right of who is there, or past his left along a wall, as far as the ground is open.</summary>
    void _MakeRoom(Vector3 who, float room, bool evenOccupied = false)
    {
        var place = Object.Position;
        var apart = (place - who) with { Y = 0 };
        float distance = apart.Length();
        if (distance >= room) return;
        float side = Navigation.IsOpen(who, who + Object.Right * room, evenOccupied: true) ? 0.25f : -0.25f;
        // Two who have set off from one place at once come apart too.
        var aside = who + Vector3.Normalize(apart + Object.Right * (side * MathF.Max(distance, 0.01f))) * room;
        aside = Vector3.Lerp(place, aside with { Y = place.Y }, Maths.Damp(Dampening, Time.Delta));
        // From there he walks on in a straight line, which must not lead through a house.
        if (Navigation.IsOpen(place, aside, evenOccupied) && Navigation.IsOpen(aside, _agent!.NextCorner, evenOccupied: true)) Object.Position = aside;
    }
}
