namespace Engine;

/// <summary>
/// The mouse is held in the middle and turns the view, unless somebody needs it free: a dialog, a panel, a machine
/// in use.
/// </summary>
public static class Cursor
{
    static readonly List<object> holders = [];

    public static bool IsFree => holders.Count > 0;

    public static void Free(object holder)
    {
        if (!holders.Contains(holder)) holders.Add(holder);
    }

    public static void Release(object holder) => holders.Remove(holder);

    internal static void Reset() => holders.Clear();
}
