using System.Numerics;

namespace Engine;

/// <summary>A text. It is shaped again only when it or its room has changed, and its size can be read at once.</summary>
public sealed class Label : Graphic
{
    string text = "";
    float fontSize = 32, fittedFrom, lineSpacing = 1;
    Vector2 side = new(0, 0.5f);
    bool wraps;
    TextBlock? block;
    (float Width, float Height, bool IsMirrored) shapedFor;

    public string Text { get => text; set => Set(ref text, value ?? ""); }
    public float FontSize { get => fontSize; set => Set(ref fontSize, value); }
    /// <summary>Above 0 the text gets smaller, down to this, until it fits its area.</summary>
    public float SmallestSize { get => fittedFrom; set => Set(ref fittedFrom, value); }
    /// <summary>Long lines go on below; without it they stay one.</summary>
    public bool Wraps { get => wraps; set => Set(ref wraps, value); }
    /// <summary>Where the text stands in its area: 0 at the start and top, 0.5 in the middle, 1 at the end and bottom.</summary>
    public Vector2 Side { get => side; set => Set(ref side, value); }
    public float LineSpacing { get => lineSpacing; set => Set(ref lineSpacing, value); }

    public float Outline { get; set; }
    public Colour OutlineColour { get; set; } = Colour.Black;

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        block = null;
        // Only who follows its content cares about the new size.
        if (Object?.Get<FitContent>() is not null || Object?.Parent?.Get<Layout>() is not null) Object.Rectangle?.Refresh();
    }

    /// <summary>The size of the text in its area.</summary>
    public Vector2 TextSize => Object.Rectangle is { } area ? Shaped(area.Size).Size : new TextBlock(text, fontSize, 0, 0).Size;

    /// <summary>The size in which its letters are drawn.</summary>
    public float FittedSize => Object.Rectangle is { } area ? Shaped(area.Size).FontSize : fontSize;

    internal override Vector2? Needed(float width)
    {
        var size = new TextBlock(text, fontSize, wraps ? width : 0, 0, lineSpacing).Size;
        return new(MathF.Ceiling(size.X), MathF.Ceiling(size.Y));
    }

    // In a mirrored area numbers and foreign words stand where its own texts begin.
    float Start => Object.Rectangle is { IsMirrored: true } && !Fonts.IsBackwards(text) ? 1 - side.X : side.X;

    TextBlock Shaped(Vector2 room)
    {
        var shape = (room.X, room.Y, Object.Rectangle!.IsMirrored);
        if (block is not null && shapedFor == shape) return block;
        shapedFor = shape;
        float size = fontSize, start = Start;
        block = new TextBlock(text, size, wraps ? room.X : 0, start, lineSpacing);
        // A little smaller is better than a torn word, much smaller is not.
        while (fittedFrom > 0 && size > fittedFrom && (block.CutsWord || block.TearsWord && size > 0.8f * fontSize || block.Size.X > room.X + 0.5f || block.Size.Y > room.Y + 0.5f))
        {
            // Towards the size at which the longer side fits; wrapped texts need a few steps.
            size = MathF.Max(fittedFrom, MathF.Min(size * 0.96f, wraps ? size : size * MathF.Min(room.X / block.Size.X, room.Y / block.Size.Y)));
            block = new TextBlock(text, size, wraps ? room.X : 0, start, lineSpacing);
        }
        if (wraps && start == 0.5f && block.Lines > 1) block = new TextBlock(text, size, room.X, start, lineSpacing, isEven: true);
        return block;
    }

    internal override void Draw(InterfaceDrawing drawing, Rectangle area)
    {
        if (text == "") return;
        var (low, size) = (area.Low, area.Size);
        var shaped = Shaped(size);
        float startSide = Fonts.IsBackwards(text) ? 1 - Start : Start;
        // A wrapped block is as wide as its area and has its lines in place.
        float left = low.X + (wraps ? 0 : (size.X - shaped.Size.X) * startSide), top = low.Y + size.Y - (size.Y - shaped.Size.Y) * side.Y;
        // Letters reach a little over their lines.
        var spare = new Vector2(shaped.FontSize / 2 + Outline);
        if (!drawing.CanShow(new Vector2(left, top - shaped.Size.Y) - spare, new Vector2(left + MathF.Max(shaped.Size.X, size.X), top) + spare)) return;
        if (Outline > 0) DrawLetters(drawing, shaped, left, top, Outline);
        DrawLetters(drawing, shaped, left, top, 0);
    }

    void DrawLetters(InterfaceDrawing drawing, TextBlock shaped, float left, float top, float outline)
    {
        foreach (var piece in shaped.PieceList)
        {
            var colour = outline > 0 ? OutlineColour.WithCover(OutlineColour.A * Colour.A) : piece.Colour is { } own ? own.WithCover(own.A * Colour.A) : Colour;
            foreach (var letter in piece.Line.Glyphs)
                drawing.Add(new()
                {
                    Kind = DrawnKind.Glyph, Letter = letter, FontSize = shaped.FontSize, Outline = outline,
                    Centre = new Vector2(left + piece.At.X, top - piece.At.Y) + letter.At * shaped.FontSize,
                }, colour, colour);
        }
    }

    public override string ToString() => $"Label \"{text}\"";
}
