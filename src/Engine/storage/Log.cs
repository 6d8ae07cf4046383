namespace Engine;

/// <summary>What went wrong without stopping the game. The program writes it to a file; tests read it.</summary>
public static class Log
{
    const int Kept = 200;
    static readonly Queue<string> lines = new();

    /// <summary>Where each line goes besides the list; the program sets it.</summary>
    public static Action<string>? Sink { get; set; }

    /// <summary>Tests set this: an error that a hook, routine, tween or listener throws then stops the test.</summary>
    public static bool Throws { get; set; }

    public static IReadOnlyCollection<string> Lines => lines;

    public static void Write(string line)
    {
        // Workers have something to say too.
        lock (lines)
        {
            if (lines.Count == Kept) lines.Dequeue();
            lines.Enqueue(line);
            Sink?.Invoke(line);
        }
    }

    /// <summary>Notes an error that ended only the hook or routine it came from.</summary>
    public static void Caught(Exception error, string where)
    {
        if (Throws) throw new InvalidOperationException($"{where}: {error.Message}", error);
        Write($"{where}: {error}");
    }

    internal static void Reset()
    {
        lines.Clear();
        (Sink, Throws) = (null, false);
    }
}
