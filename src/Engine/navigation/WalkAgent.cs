using System.Numerics;

namespace Engine;

/// <summary>
/// Walks its object along the ground to where the game sends it, and turns it along its way. Without a path it leaves
/// the object alone. Agents pass through each other.
/// </summary>
public sealed class WalkAgent : Component
{
    // How far a goal may lie off the ground, and how far an agent may stand off it to find back on foot.
    const float Reach = 1.5f;
    // It looks this far ahead, so that it turns into a corner and not after it.
    const float Glance = 0.35f, TurnRate = 12;

    readonly List<Vector3> corners = [];
    Vector3 goal;
    int next, seenVersion;
    float pace;

    /// <summary>Metres a second.</summary>
    public float Speed { get; set; } = 3.5f;
    public float Acceleration { get; set; } = 8;
    /// <summary>Has arrived this many metres before its goal.</summary>
    public float StoppingDistance { get; set; }
    /// <summary>The kinds of ground it may walk on beside the open.</summary>
    public GroundUse Use { get; set; }

    /// <summary>The way is still being found: some frames have more requests than others.</summary>
    public bool IsPending { get; private set; }
    public bool HasPath => next < corners.Count;

    /// <summary>Where its way bends next; it walks there in a straight line.</summary>
    public Vector3 NextCorner => HasPath ? corners[next] : Object.Position;

    /// <summary>Metres to go; 0 without a path.</summary>
    public float RemainingDistance
    {
        get
        {
            if (!HasPath) return 0;
            float length = Vector3.Distance(Object.Position, corners[next]);
            for (int i = next + 1; i < corners.Count; i++) length += Vector3.Distance(corners[i - 1], corners[i]);
            return length;
        }
    }

    /// <summary>There is ground for it where it stands, or a step or two away.</summary>
    public bool IsOnSurface => Navigation.Nearest(Object.Position, Reach, out _, Use);

    /// <summary>Sends it to the walkable point nearest to the place. False when there is none near, or none near the agent.</summary>
    public bool SetDestination(Vector3 place)
    {
        if (!IsRunning || !IsOnSurface || !Navigation.Nearest(place, Reach, out var near, Use)) return false;
        goal = near;
        if (!IsPending) Navigation.Requests.Enqueue(this);
        IsPending = true;
        return true;
    }

    public void ClearPath()
    {
        corners.Clear();
        (next, pace, IsPending) = (0, 0, false);
    }

    /// <summary>Puts it somewhere without walking; also while it is switched off.</summary>
    public void Warp(Vector3 place)
    {
        ClearPath();
        Object.Position = place;
    }

    protected internal override void OnEnable() => Navigation.Agents.Add(this);

    protected internal override void OnDisable()
    {
        Navigation.Agents.Remove(this);
        ClearPath();
    }

    internal void FindWay()
    {
        if (!IsPending) return;
        IsPending = false;
        seenVersion = Navigation.Version;
        next = 0;
        Navigation.FindPath(Object.Position, goal, corners, Use, Reach);
        // The first corner is where it stands, unless it has to find back to the ground.
        if (corners.Count > 1 && Vector3.DistanceSquared(corners[0], Object.Position) < 0.0001f) next = 1;
    }

    internal void Walk(float seconds)
    {
        if (!HasPath || seconds <= 0) return;
        if (seenVersion != Navigation.Version)
        {
            // Not through the new table: it stands until there is time to look round it.
            if (Navigation.IsBusy) return;
            LookAgain();
        }
        var place = Object.Position;
        float rest = RemainingDistance - StoppingDistance, off = Turn(seconds);
        // Who looks elsewhere turns first and walks then; and everybody slows down in time to stand at the goal.
        float top = off > 45 ? Speed * (225 - off) / 180 : Speed;
        pace = MathF.Min(MathF.Min(pace + Acceleration * seconds, top), MathF.Sqrt(2 * Acceleration * MathF.Max(rest, 0)) + 0.05f);
        float step = MathF.Max(MathF.Min(pace * seconds, rest), 0);
        while (HasPath)
        {
            float length = Vector3.Distance(place, corners[next]);
            if (step < length)
            {
                place += (corners[next] - place) * (step / length);
                break;
            }
            step -= length;
            place = corners[next++];
        }
        Object.Position = place;
        if (rest <= pace * seconds) ClearPath();
    }

    /// <summary>The ground was cut anew: a way that is blocked now leads round.</summary>
    void LookAgain()
    {
        seenVersion = Navigation.Version;
        var from = Object.Position;
        for (int i = next; i < corners.Count; i++)
        {
            if (!Navigation.IsOpen(from, corners[i]))
            {
                IsPending = true;
                FindWay();
                return;
            }
            from = corners[i];
        }
    }

    /// <summary>Turns towards its way; answers by how many degrees it still looks past it.</summary>
    float Turn(float seconds)
    {
        var ahead = Object.Position;
        float glance = Glance;
        for (int i = next; i < corners.Count && glance > 0; i++)
        {
            float length = Vector3.Distance(ahead, corners[i]);
            ahead = length > glance ? ahead + (corners[i] - ahead) * (glance / length) : corners[i];
            glance -= length;
        }
        var way = (ahead - Object.Position) with { Y = 0 };
        if (way.LengthSquared() < 0.0001f) return 0;
        float heading = Object.Euler.Y, off = Maths.DeltaAngle(heading, Maths.Heading(way)), turn = off * Maths.Damp(TurnRate, seconds);
        Object.Rotation = Maths.Euler(0, heading + turn, 0);
        return MathF.Abs(off - turn);
    }
}
