namespace Engine;

/// <summary>
/// While somebody looks around, the mouse is held in the middle and turns the view, unless somebody else needs it free:
/// a dialog, a panel.
/// </summary>
public static class Cursor
{
    static readonly List<object> lookers = [], holders = [];

    public static bool IsFree => lookers.Count == 0 || holders.Count > 0;

    /// <summary>Begins or ends to turn the view with the mouse.</summary>
    public static void Look(object looker, bool looks)
    {
        lookers.Remove(looker);
        if (looks) lookers.Add(looker);
    }

    /// <summary>Needs the cursor until <see cref="Release"/>.</summary>
    public static void Free(object holder)
    {
        if (!holders.Contains(holder)) holders.Add(holder);
    }

    public static void Release(object holder) => holders.Remove(holder);

    internal static void Reset()
    {
        lookers.Clear();
        holders.Clear();
    }
}
