namespace Engine;

/// <summary>Where a line of text may end.</summary>
static class LineBreaks
{
    // What closes a word, and what goes on with its last sound: a line that begins with either looks torn off.
    const string Closing = "!),.:;?]}%»”’…！），．：；？］｝％、。〉》」』】〕・،؛؟", GoingOn = "ー～々ゝゞヽヾぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";
    // Invisible: long names without spaces have it between their words.
    const char Seam = '\u200b';
    // Where a long word may go on in the next line; only there it shows.
    const char SoftHyphen = '\u00ad';
    const string NeverLast = "([{«¿¡“‘（［｛〈《「『【〔";

    /// <summary>The end of the line that begins at the start: what stays of the text, or less when that does not fit.</summary>
    /// <param name="cutsWord">True when even the first word is too long, and ends in the middle.</param>
    public static int EndOfLine(string text, int start, float width, out bool cutsWord)
    {
        cutsWord = false;
        if (Fits(text, start, text.Length, width)) return text.Length;
        int end = start, endOfWord = start;
        for (int next = start; next < text.Length;)
        {
            next = NextBreak(text, next);
            if (!Fits(text, start, next, width)) break;
            end = next;
            if (IsBetweenWords(text, next)) endOfWord = next;
        }
        // Rather a shorter line than half a word, but not one that is nearly empty.
        if (endOfWord - start > (end - start) / 4) return endOfWord;
        if (end > start) return end;

        cutsWord = true;
        // At least one letter, or the text would never end.
        for (int next = NextLetter(text, start); end == start || Fits(text, start, next, width); next = NextLetter(text, next)) end = next;
        return end;
    }

    /// <summary>The narrowest width at which the text takes no more lines than at the given one, and no word is torn.</summary>
    public static float EvenWidth(string text, float width)
    {
        const int Steps = 16;
        int lines = CountLines(text, width, out _);
        if (lines < 2) return width;
        // Only the space at the end of each line takes no room, and none is as wide as a line is high.
        float least = WidthOf(text, 0, text.Length) / lines - 1;
        for (float part = 0.5f; part < 1; part += 0.5f / Steps)
            if (width * part > least && CountLines(text, width * part, out bool tearsWord) == lines && !tearsWord) return width * part;
        return width;
    }

    static int CountLines(string text, float width, out bool tearsWord)
    {
        int lines = 0;
        tearsWord = false;
        for (int start = 0; start < text.Length; lines++)
        {
            start = EndOfLine(text, start, width, out bool cutsWord);
            tearsWord |= cutsWord || start < text.Length && !IsBetweenWords(text, start);
        }
        return lines;
    }

    /// <summary>Without spaces a word mostly begins where simple letters end, or after a sign.</summary>
    public static bool IsBetweenWords(string text, int at)
    {
        char before = text[at - 1];
        if (before == SoftHyphen) return false;
        if (!IsUnspaced(before) || Closing.Contains(before)) return true;
        return IsPolite(text, at) || IsHiragana(before) && !IsHiragana(text[at]) && !IsPolite(text, at - 1);
    }

    /// <summary>A simple letter that honours the word after it, and belongs to it.</summary>
    static bool IsPolite(string text, int at) => text[at] is 'お' or 'ご' && at + 1 < text.Length && !IsHiragana(text[at + 1]) && IsUnspaced(text[at + 1]) && !IsNeverFirst(text[at + 1]);

    static bool IsNeverFirst(char letter) => Closing.Contains(letter) || GoingOn.Contains(letter);

    static bool IsHiragana(char letter) => letter is >= '\u3041' and <= '\u309f';

    static bool Fits(string text, int start, int end, float width) => WidthOf(text, start, end) <= width + 0.001f;

    static float WidthOf(string text, int start, int end) => Fonts.Shape(Written(text[start..end].TrimEnd(' '))).Width;

    /// <summary>A line as it is read: the hyphen at its end shows.</summary>
    public static string Written(string line) => line.EndsWith(SoftHyphen) ? line[..^1] + '-' : line;

    static int NextBreak(string text, int from)
    {
        int at = NextLetter(text, from);
        while (at < text.Length && !MayBreak(text, at)) at = NextLetter(text, at);
        return at;
    }

    static int NextLetter(string text, int from)
    {
        int next = from + 1;
        return next < text.Length && char.IsSurrogatePair(text[from], text[next]) ? next + 1 : Math.Min(next, text.Length);
    }

    static bool MayBreak(string text, int at)
    {
        var (before, after) = (text[at - 1], text[at]);
        if (after == ' ' || IsNeverFirst(after) || NeverLast.Contains(before)) return false;
        return before is ' ' or Seam or SoftHyphen || before == '-' && IsWord(text, at) || IsUnspaced(before);
    }

    /// <summary>What is as short as "-y" or "-en" stays with its verb.</summary>
    static bool IsWord(string text, int at) => at + 2 < text.Length && char.IsLetter(text[at]) && char.IsLetter(text[at + 1]) && char.IsLetter(text[at + 2]);

    /// <summary>Scripts that are written without spaces.</summary>
    static bool IsUnspaced(char letter) => letter is >= '\u3001' and <= '\u30ff' or >= '\u4e00' and <= '\u9fff' or >= '\uff01' and <= '\uff60';
}
