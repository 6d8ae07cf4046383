namespace Engine;

/// <summary>What a step routine waits for when it yields.</summary>
public readonly struct Wait
{
    internal enum Kind { Frame, EndOfFrame, Seconds, Condition, Routine, Steps }

    internal Kind For { get; private init; }
    internal float Length { get; private init; }
    internal object? Subject { get; private init; }

    public static Wait Frame => default;
    public static Wait EndOfFrame => new() { For = Kind.EndOfFrame };

    /// <summary>Scaled seconds; 0 still costs one frame, also while play is paused.</summary>
    public static Wait Seconds(float seconds) => new() { For = Kind.Seconds, Length = seconds };

    /// <summary>Asked once a frame, from the next one on.</summary>
    public static Wait Until(Func<bool> condition) => new() { For = Kind.Condition, Subject = condition };

    /// <summary>Goes on in the frame in which the other routine ends or is stopped; at once when it has ended already.</summary>
    public static Wait Until(Routine routine) => new() { For = Kind.Routine, Subject = routine };

    /// <summary>Carries out the steps as part of the waiting routine.</summary>
    public static Wait Until(IEnumerator<Wait> steps) => new() { For = Kind.Steps, Subject = steps };
}
