using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>A piece of text in one colour on one line: where it begins, and its glyphs.</summary>
public readonly record struct TextPiece(Vector2 At, ShapedLine Line, Colour? Colour);

/// <summary>
/// A text broken into lines, with its colour tags taken out: <c>&lt;#rrggbb&gt;</c> or <c>&lt;color=#rrggbbaa&gt;</c>
/// up to <c>&lt;/color&gt;</c>. Places and sizes are in units of the canvas; y grows downwards from the first line's top.
/// </summary>
public sealed class TextBlock
{
    const float LineHeight = 1.22f;

    readonly List<TextPiece> pieces = [];

    public IReadOnlyList<TextPiece> Pieces => pieces;
    internal List<TextPiece> PieceList => pieces;
    public Vector2 Size { get; private set; }
    public float FontSize { get; }
    public int Lines { get; private set; }

    /// <summary>Breaks lines at the width; 0 leaves them as long as they are. Side 0 is the start, 0.5 the middle, 1 the end.</summary>
    public TextBlock(string text, float fontSize, float width, float side, float lineSpacing = 1)
    {
        FontSize = fontSize;
        float height = fontSize * LineHeight * lineSpacing, widest = 0, y = 0;
        // Texts that run to the left begin at the right.
        bool isBackwards = Fonts.IsBackwards(text);
        if (isBackwards) side = 1 - side;
        var lines = new List<(float Y, float Width, List<(ShapedLine Line, Colour? Colour)> Parts)>();
        Colour? colour = null;
        foreach (var paragraph in text.Split('\n'))
        {
            var parts = new List<(ShapedLine, Colour?)>();
            float filled = 0;
            foreach (var (words, wordsColour) in ColourTags.Split(paragraph, colour))
            {
                colour = wordsColour;
                string rest = words;
                while (rest != "")
                {
                    string fitting = width <= 0 ? rest : Fitting(rest, (width - filled) / fontSize, isLineEmpty: parts.Count == 0);
                    if (fitting != "")
                    {
                        var line = Fonts.Shape(fitting);
                        parts.Add((line, colour));
                        filled += line.Width * fontSize;
                        rest = rest[fitting.Length..];
                    }
                    if (rest == "") break;
                    EndLine();
                    rest = rest.TrimStart(' ');
                }
            }
            EndLine();

            void EndLine()
            {
                lines.Add((y, filled, parts));
                widest = MathF.Max(widest, filled);
                (parts, filled) = ([], 0);
                y += height;
            }
        }

        Lines = lines.Count;
        Size = new(widest, y - height + fontSize * LineHeight);
        foreach (var (top, filled, parts) in lines)
        {
            float x = ((width > 0 ? width : widest) - filled) * side;
            if (isBackwards) parts.Reverse();
            foreach (var (line, partColour) in parts)
            {
                pieces.Add(new(new(x, top + fontSize * Fonts.Ascent), line, partColour));
                x += line.Width * fontSize;
            }
        }
    }

    /// <summary>As much of the text as fits; at least one letter on an empty line.</summary>
    static string Fitting(string text, float width, bool isLineEmpty)
    {
        const float Tolerance = 0.001f;
        if (Fonts.Shape(text).Width <= width + Tolerance) return text;
        int end = 0, lastBreak = 0;
        foreach (var rune in text.EnumerateRunes())
        {
            int next = end + rune.Utf16SequenceLength;
            if (Fonts.Shape(text[..next].TrimEnd(' ')).Width > width + Tolerance && (end > 0 || !isLineEmpty)) break;
            end = next;
            if (rune.Value is ' ' or '-' || BreaksAnywhere(rune)) lastBreak = end;
        }
        // A sign that ends a sentence stays with its word.
        if (lastBreak > 0) return text[..lastBreak];
        return isLineEmpty ? text[..end] : "";
    }

    /// <summary>Scripts that are written without spaces.</summary>
    static bool BreaksAnywhere(Rune rune) => rune.Value is >= 0x3040 and <= 0x30ff or >= 0x4e00 and <= 0x9fff or 0x3001 or 0x3002 or 0xff01 or 0xff1f;
}
