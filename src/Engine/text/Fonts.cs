using System.Globalization;
using System.Numerics;
using System.Text;
using SkiaSharp;
using SkiaSharp.HarfBuzz;
using Buffer = HarfBuzzSharp.Buffer;
using TextDirection = HarfBuzzSharp.Direction;

namespace Engine;

/// <summary>A letter of a shaped line. Its place is in parts of the text's size.</summary>
public readonly record struct Glyph(byte Font, ushort Id, Vector2 At);

/// <summary>One line of text as it is drawn; its width is in parts of the text's size.</summary>
public sealed record ShapedLine(Glyph[] Glyphs, float Width);

/// <summary>
/// The typefaces of the game in the order in which a letter is looked for. Joins and kerns letters and puts scripts that
/// run from right to left in order.
/// </summary>
public static class Fonts
{
    const float Nominal = 100;

    static readonly List<SKFont> fonts = [];
    static readonly List<SKShaper> shapers = [];
    // Also the lock for all of these: workers cut signs while the game writes its texts.
    static readonly Dictionary<(string Text, bool IsBackwards), ShapedLine> lines = [];

    /// <summary>How far a line reaches above the letters' foot, in parts of the text's size.</summary>
    public const float Ascent = 0.95f;

    /// <summary>Adds a typeface after those that are there. Fonts stay loaded for all runs of the program.</summary>
    public static void Add(string path)
    {
        var face = SKTypeface.FromFile(path) ?? throw new FileNotFoundException($"there is no font {path}");
        fonts.Add(new SKFont(face, Nominal) { LinearMetrics = true, Hinting = SKFontHinting.None });
        shapers.Add(new SKShaper(face));
        lines.Clear();
    }

    public static int Count => fonts.Count;

    /// <summary>Whether any font can draw the letter.</summary>
    public static bool Has(Rune letter) => fonts.Exists(font => font.ContainsGlyph(letter.Value));

    /// <summary>The letters of a line as they are drawn at a size, each standing on 0 at its own start, and where that is.</summary>
    public static List<(Outline Letter, float X)> Letters(string text, float size)
    {
        var letters = new List<(Outline, float)>();
        foreach (var glyph in Shape(text).Glyphs)
            if (OutlineOf(glyph.Font, glyph.Id, size) is { } path) letters.Add((new(path), glyph.At.X * size));
        return letters;
    }

    /// <summary>The outline of a glyph at a size, for the renderer.</summary>
    internal static SKPath? OutlineOf(int font, ushort glyph, float size)
    {
        SKPath? path;
        lock (lines) path = fonts[font].GetGlyphPath(glyph);
        path?.Transform(SKMatrix.CreateScale(size / Nominal, size / Nominal));
        return path;
    }

    public static ShapedLine Shape(string text) => Shape(text, IsBackwards(text));

    /// <summary>A part of a text runs the way of the whole.</summary>
    internal static ShapedLine Shape(string text, bool isBackwards)
    {
        lock (lines)
        {
            if (lines.TryGetValue((text, isBackwards), out var line)) return line;
            if (lines.Count > 4000) lines.Clear();
            return lines[(text, isBackwards)] = ShapeNew(text, isBackwards);
        }
    }

    readonly record struct Run(int Start, int End, int Font, int Level);

    static ShapedLine ShapeNew(string text, bool isBackwards)
    {
        // A test may measure texts without fonts: every letter is then half as wide as high.
        if (fonts.Count == 0) return new([], text.Length * 0.5f);
        var glyphs = new List<Glyph>();
        float pen = 0;
        foreach (var run in InDrawingOrder(Runs(text, isBackwards)))
        {
            using var buffer = new Buffer();
            buffer.AddUtf16(text, run.Start, run.End - run.Start);
            buffer.GuessSegmentProperties();
            buffer.Direction = run.Level % 2 == 1 ? TextDirection.RightToLeft : TextDirection.LeftToRight;
            var shaped = shapers[run.Font].Shape(buffer, fonts[run.Font]);
            for (int i = 0; i < shaped.Codepoints.Length; i++)
                glyphs.Add(new((byte)run.Font, (ushort)shaped.Codepoints[i], new Vector2(pen + shaped.Points[i].X, -shaped.Points[i].Y) / Nominal));
            pen += shaped.Width;
        }
        return new([.. glyphs], pen / Nominal);
    }

    /// <summary>True for texts that begin with a script that runs from right to left, whatever colour tags stand before it.</summary>
    public static bool IsBackwards(string text)
    {
        bool isTag = false;
        foreach (var rune in text.EnumerateRunes())
            if (rune.Value is '<' or '>') isTag = rune.Value == '<';
            else if (!isTag && DirectionOf(rune) is var direction and (Left or Right)) return direction == Right;
        return false;
    }

    /// <summary>
    /// Runs of one font and one level of direction: 0 and 2 run to the right, 1 to the left. This is the part of the
    /// rules for mixed scripts that the texts of a game need.
    /// </summary>
    static List<Run> Runs(string text, bool isBackwards)
    {
        Rune[] runes = [.. text.EnumerateRunes()];
        int basis = isBackwards ? 1 : 0;
        var levels = new int[runes.Length];
        for (int i = 0; i < runes.Length; i++)
            levels[i] = DirectionOf(runes[i]) switch { Right => 1, Left or Digit => basis == 1 ? 2 : 0, _ => LeadsNumber(runes, i) ? 2 * basis : -1 };
        // Signs and spaces go with their neighbours where those agree.
        for (int i = 0; i < runes.Length; i++)
        {
            if (levels[i] >= 0) continue;
            int end = i;
            while (end < runes.Length && levels[end] < 0) end++;
            int before = i > 0 ? levels[i - 1] : basis, after = end < runes.Length ? levels[end] : basis;
            // In a text that runs to the left a number and a word beside it are two things: "24 (Open)" is read in that order.
            bool isOne = before == after && (before != 2 || DirectionOf(runes[i - 1]) == DirectionOf(runes[end]));
            Array.Fill(levels, isOne ? before : basis, i, end - i);
            i = end;
        }

        var runs = new List<Run>();
        for (int i = 0, at = 0, font = 0; i < runes.Length; at += runes[i++].Utf16SequenceLength)
        {
            bool stays = DirectionOf(runes[i]) == Neutral && !LeadsNumber(runes, i) && fonts[font].ContainsGlyph(runes[i].Value);
            if (!stays) font = Math.Max(0, fonts.FindIndex(known => known.ContainsGlyph(runes[i].Value)));
            int end = at + runes[i].Utf16SequenceLength;
            if (runs.Count > 0 && runs[^1].Level == levels[i] && runs[^1].Font == font) runs[^1] = runs[^1] with { End = end };
            else runs.Add(new(at, end, font, levels[i]));
        }
        return runs;
    }

    /// <summary>A sign that belongs to the number behind it: #12, +5, -3.</summary>
    static bool LeadsNumber(Rune[] runes, int at) =>
        runes[at].Value is '#' or '+' or '-' or '−' && at + 1 < runes.Length && DirectionOf(runes[at + 1]) == Digit && (at == 0 || DirectionOf(runes[at - 1]) == Neutral);

    const int Neutral = 0, Left = 1, Right = 2, Digit = 3;

    static int DirectionOf(Rune rune) =>
        Rune.IsDigit(rune) || rune.Value == '%' || Rune.GetUnicodeCategory(rune) == UnicodeCategory.CurrencySymbol ? Digit
        : rune.Value is >= 0x590 and <= 0x8ff or >= 0xfb1d and <= 0xfdff or >= 0xfe70 and <= 0xfeff ? Right
        : Rune.IsLetter(rune) ? Left : Neutral;

    /// <summary>Reverses every stretch at or above each level, from the highest down.</summary>
    static List<Run> InDrawingOrder(List<Run> runs)
    {
        for (int level = 2; level >= 1; level--)
            for (int i = 0; i < runs.Count; i++)
            {
                int end = i;
                while (end < runs.Count && runs[end].Level >= level) end++;
                if (end > i) runs.Reverse(i, end - i);
                i = end;
            }
        return runs;
    }
}
