using System.Numerics;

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
    /// <summary>A word is longer than a line and goes on in the next one.</summary>
    public bool CutsWord { get; private set; }
    /// <summary>A line of a script without spaces ends in the middle of a word.</summary>
    public bool TearsWord { get; private set; }

    /// <summary>Breaks lines at the width; 0 leaves them as long as they are. Side 0 is the start, 0.5 the middle, 1 the end.</summary>
    /// <param name="isEven">The lines share the text evenly, so that no single word is left for the last one.</param>
    public TextBlock(string text, float fontSize, float width, float side, float lineSpacing = 1, bool isEven = false)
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
            var stretches = ColourTags.Split(paragraph, colour).ToList();
            colour = stretches[^1].Colour;
            string words = string.Concat(stretches.Select(static stretch => stretch.Text));
            int start = 0;
            float room = isEven && width > 0 ? LineBreaks.EvenWidth(words, width / fontSize) : width / fontSize;
            do
            {
                int end = words.Length;
                if (width > 0)
                {
                    end = LineBreaks.EndOfLine(words, start, room, out bool cutsWord);
                    CutsWord |= cutsWord;
                    TearsWord |= end < words.Length && !LineBreaks.IsBetweenWords(words, end);
                }
                // The space at which a line ends takes no room.
                int seen = end == words.Length ? end : start + words.AsSpan(start, end - start).TrimEnd(' ').Length;
                AddLine(stretches, start, seen);
                start = end;
            } while (start < words.Length);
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

        void AddLine(List<(string Text, Colour? Colour)> stretches, int start, int end)
        {
            var parts = new List<(ShapedLine, Colour?)>();
            float filled = 0;
            int at = 0;
            foreach (var (words, wordsColour) in stretches)
            {
                int from = Math.Max(start - at, 0), to = Math.Min(end - at, words.Length);
                at += words.Length;
                if (from >= to) continue;
                var line = Fonts.Shape(LineBreaks.Written(words[from..to]), isBackwards);
                parts.Add((line, wordsColour));
                filled += line.Width * fontSize;
            }
            lines.Add((y, filled, parts));
            widest = MathF.Max(widest, filled);
            y += height;
        }
    }
}
