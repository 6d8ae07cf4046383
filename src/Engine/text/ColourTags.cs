namespace Engine;

/// <summary>Finds the colour tags in a text.</summary>
public static class ColourTags
{
    const string End = "</color>";

    /// <summary>The text in stretches of one colour; none is the colour of the whole.</summary>
    public static IEnumerable<(string Text, Colour? Colour)> Split(string text, Colour? colour = null)
    {
        int start = 0;
        for (int i = text.IndexOf('<'); i >= 0; i = text.IndexOf('<', i + 1))
        {
            int close = text.IndexOf('>', i);
            if (close < 0) break;
            Colour? next = colour;
            var tag = text.AsSpan(i + 1, close - i - 1);
            if (text.AsSpan(i).StartsWith(End)) next = null;
            else if (Colour.TryParse(tag.StartsWith("color=") ? tag[6..] : tag.StartsWith("#") ? tag : "", out var found)) next = found;
            else continue;
            if (i > start) yield return (text[start..i], colour);
            (colour, start, i) = (next, close + 1, close);
        }
        yield return (text[start..], colour);
    }
}
