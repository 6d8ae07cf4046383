namespace Engine;

/// <summary>The solid world.</summary>
public static class Physics
{
    /// <summary>Scaled seconds of one step.</summary>
    public const float StepSeconds = 0.02f;
    // More than a frame of the program ever asks for; a test may still step through an hour at once.
    static double waiting;

    internal static void Advance(float seconds)
    {
        waiting += seconds;
        while (waiting >= StepSeconds - 1e-6)
        {
            waiting -= StepSeconds;
            HookLists.RunPhysics();
        }
    }

    internal static void Reset() => waiting = 0;
}
