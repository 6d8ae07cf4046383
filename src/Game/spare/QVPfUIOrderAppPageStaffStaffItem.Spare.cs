namespace Game;

public sealed partial class QVPfUIOrderAppPageStaffStaffItem
{
    /// <summary>Where the next comma or blank is, or else the last letter.</summary>
    public static int _FindNextSplitIndex(string text, int start) => text.IndexOfAny([',', ' '], start) is >= 0 and var found ? found : text.Length - 1;

    /// <summary>A text in two lines, the first with so many letters at most unless its first word is longer.</summary>
    public static (string First, string Second) _SplitStrings(string text, int budget)
    {
        int end = 0;
        while (end < text.Length && _FindNextSplitIndex(text, end) + 1 is var next && (end == 0 || next <= budget)) end = next;
        return (text[..end].Trim(), text[end..].Trim());
    }
}
