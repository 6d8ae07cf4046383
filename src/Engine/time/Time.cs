namespace Engine;

/// <summary>The clocks of a run. Each frame moves them on before anything else happens.</summary>
public static class Time
{
    /// <summary>Seconds of this frame as the game sees them: 0 while play is paused.</summary>
    public static float Delta { get; private set; }
    public static float UnscaledDelta { get; private set; }
    /// <summary>Scaled seconds since the run began.</summary>
    public static double Seconds { get; private set; }
    public static double UnscaledSeconds { get; private set; }
    public static long Frame { get; private set; }

    /// <summary>How fast the game runs. Use <see cref="Pause"/> to stop it, so that several can do so at once.</summary>
    public static float Scale { get => Pause.IsHeld ? 0 : scale; set => scale = MathF.Max(value, 0); }
    static float scale = 1;

    /// <summary>The moment of the device's clock; tests and scripts put their own in its place.</summary>
    public static Func<DateTime> UtcClock { get; set; } = () => DateTime.UtcNow;
    public static DateTime UtcNow => UtcClock();

    internal static void Advance(float seconds)
    {
        (UnscaledDelta, Delta) = (seconds, seconds * Scale);
        Seconds += Delta;
        UnscaledSeconds += UnscaledDelta;
        Frame++;
    }

    internal static void Idle(float seconds)
    {
        (UnscaledDelta, Delta) = (0, 0);
        UnscaledSeconds += seconds;
    }

    internal static void Reset()
    {
        (Delta, UnscaledDelta, Seconds, UnscaledSeconds, Frame, scale) = (0, 0, 0, 0, 0, 1);
        Pause.Clear();
        UtcClock = () => DateTime.UtcNow;
    }
}
