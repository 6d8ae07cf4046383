namespace Engine;

public static partial class Navigation
{
    // A crowd that sets off at once is served over a few frames.
    const int WaysInAFrame = 20;

    internal static List<WalkAgent> Agents { get; } = [];
    internal static Queue<WalkAgent> Requests { get; } = new();

    internal static void MoveAgents(float seconds)
    {
        Settle();
        for (int i = 0; i < WaysInAFrame && Requests.TryDequeue(out var agent); i++) agent.FindWay();
        foreach (var agent in Agents) agent.Walk(seconds);
    }
}
