namespace Engine;

/// <summary>Play stands still while anybody holds it: a dialog over a dialog must not start the game when it closes.</summary>
public static class Pause
{
    static readonly List<object> holders = [];

    public static bool IsHeld => holders.Count > 0;

    public static void Hold(object holder)
    {
        if (!holders.Contains(holder)) holders.Add(holder);
    }

    public static void Release(object holder) => holders.Remove(holder);

    public static void Clear() => holders.Clear();
}
