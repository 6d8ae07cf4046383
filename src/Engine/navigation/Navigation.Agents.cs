namespace Engine;

public static partial class Navigation
{
    // A crowd that sets off at once is served over a few frames, and so are those whose goal is cut off: they look at all the ground there is.
    const int AreasInAFrame = 1000;

    internal static List<WalkAgent> Agents { get; } = [];
    internal static Queue<WalkAgent> Requests { get; } = new();

    /// <summary>Enough ways were searched in this frame.</summary>
    internal static bool IsBusy => areasSeen >= AreasInAFrame;

    /// <summary>Whoever stands where the obstacle was put finds himself on the nearest ground beside it and walks on from there.</summary>
    public static void MakeRoomFor(WalkObstacle obstacle)
    {
        const float Widest = 10;
        Settle();
        foreach (var agent in Agents)
        {
            var place = agent.Object.Position;
            if (obstacle.Footprint.Holds(new(place.X, place.Z), 0) && Nearest(place, Widest, out var beside, agent.Use)) agent.Object.Position = beside;
        }
    }

    internal static void MoveAgents(float seconds)
    {
        Settle();
        areasSeen = 0;
        while (!IsBusy && Requests.TryDequeue(out var agent)) agent.FindWay();
        foreach (var agent in Agents) agent.Walk(seconds);
    }
}
