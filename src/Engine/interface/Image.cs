using System.Numerics;

namespace Engine;

public enum FillDirection { Right, Up, Round }

/// <summary>A sprite, or without one a rounded panel with gradient, border and soft edge.</summary>
public sealed class Image : Graphic
{
    /// <summary>Pixels: wider pictures would fill the sheet that all the others share.</summary>
    const int WidestInSheet = 256;

    public Sprite? Sprite { get; set; }
    /// <summary>Keeps the shape of the sprite inside the area.</summary>
    public bool KeepsShape { get; set; } = true;

    /// <summary>The colour at the lower edge; none is the same as above.</summary>
    public Colour? LowColour { get; set; }
    public float Radius { get; set; }
    public float Border { get; set; }
    public Colour BorderColour { get; set; } = Colour.White;
    /// <summary>Width of a blurred edge, for shadows and glows.</summary>
    public float Softness { get; set; }

    /// <summary>How much of it shows, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;
    public FillDirection FillDirection { get; set; }
    /// <summary>Points where the reading goes: an arrow to the next page.</summary>
    public bool PointsOn { get; set; }
    /// <summary>Drawn without colour, for what can't be had yet.</summary>
    public bool IsGrey { get; set; }
    /// <summary>How much lighter its colours are drawn, whatever they are.</summary>
    internal float Shine { get; set; }

    Colour High => Lit(Colour);
    Colour Low => Lit(LowColour ?? Colour);

    // Mostly stronger and only a little paler, or it would look washed out.
    Colour Lit(Colour c) => Shine == 0 ? c : new(c.R * (1 + Shine) + Shine / 4, c.G * (1 + Shine) + Shine / 4, c.B * (1 + Shine) + Shine / 4, c.A);

    internal override void Draw(InterfaceDrawing drawing, Rectangle area)
    {
        float fill = Math.Clamp(Fill, 0, 1);
        if (fill <= 0) return;
        var (low, size) = (area.Low, area.Size);
        var kind = Sprite is null ? DrawnKind.Panel : Sprite.Picture.Width > WidestInSheet ? DrawnKind.Texture : DrawnKind.Sprite;
        var element = new DrawnElement { Kind = kind, Sprite = Sprite, Texture = Sprite?.Picture, Radius = Radius, Border = Border, Softness = Softness, Part = new(0, 0, 1, 1), Round = 1 };
        if (Sprite is not null && KeepsShape && Sprite.Border == 0)
        {
            var fitted = Sprite.Size * MathF.Min(size.X / Sprite.Size.X, size.Y / Sprite.Size.Y);
            (low, size) = (low + (size - fitted) / 2, fitted);
        }
        switch (FillDirection)
        {
            case FillDirection.Right:
                if (area.IsMirrored) low.X += size.X * (1 - fill);
                size.X *= fill;
                element.Part.Z = fill;
                break;
            case FillDirection.Up:
                size.Y *= fill;
                element.Part.Y = 1 - fill;
                break;
            default: element.Round = fill; break;
        }
        if (PointsOn && area.IsMirrored) (element.Part.X, element.Part.Z) = (element.Part.Z, element.Part.X);
        // A panel is never narrower than its round ends.
        element.Radius = MathF.Min(Radius, MathF.Min(size.X, size.Y) / 2);
        (element.Centre, element.Half) = (low + size / 2, size / 2);
        if (IsGrey) element.Softness = -1;
        if (Sprite is { Border: > 0 } sliced) Slice(drawing, element, sliced);
        else drawing.Add(element, High, Low, BorderColour.WithCover(BorderColour.A * Colour.A));
    }

    /// <summary>Nine pieces: corners keep their size, edges stretch one way.</summary>
    void Slice(InterfaceDrawing drawing, DrawnElement whole, Sprite sprite)
    {
        var size = whole.Half * 2;
        var border = Vector2.Min(new(sprite.Border), whole.Half);
        var part = new Vector2(sprite.Border) / sprite.Size;
        var low = whole.Centre - whole.Half;
        Span<float> x = [0, border.X, size.X - border.X, size.X], y = [0, border.Y, size.Y - border.Y, size.Y];
        Span<float> u = [0, part.X, 1 - part.X, 1], v = [1, 1 - part.Y, part.Y, 0];
        for (int i = 0; i < 9; i++)
        {
            int c = i % 3, r = i / 3;
            var half = new Vector2(x[c + 1] - x[c], y[r + 1] - y[r]) / 2;
            if (half.X <= 0 || half.Y <= 0) continue;
            drawing.Add(whole with { Centre = low + new Vector2(x[c], y[r]) + half, Half = half, Part = new(u[c], v[r + 1], u[c + 1], v[r]) }, High, Low);
        }
    }

    public override string ToString() => Sprite is null ? "Image" : $"Image {Sprite.Name}";
}
