using Engine;

namespace Game;

/// <summary>A colour and where it begins, from 0 to 1.</summary>
public readonly record struct QVGradientColorItem(float offsetFrom, Colour gradientColor);

/// <summary>Paints bands of colour into an image; neighbours melt into each other over a short way.</summary>
public sealed class QVTextureGradientMakerUIImage : Component
{
    const int Length = 256;

    public Image? _image;
    public float _spread = 0.05f;

    Sprite? _spriteOriginal;
    Colour _colorOrigianl = Colour.White;

    protected override void OnCreate()
    {
        if (_image is not null) (_spriteOriginal, _colorOrigianl) = (_image.Sprite, _image.Colour);
    }

    public void ApplyGradient(IReadOnlyList<QVGradientColorItem> colorInfo, bool bVertical)
    {
        if (_image is null) return;
        using var pen = bVertical ? new Pen(1, Length) : new Pen(Length, 1);
        for (int i = 0; i < Length; i++)
        {
            // Pictures begin at the top, bars at the bottom.
            var colour = ColourAt(colorInfo, i / (float)Length);
            pen.Fill(bVertical ? Outline.Board(0, Length - 1 - i, 1, 1, 0) : Outline.Board(i, 0, 1, 1, 0), colour: colour);
        }
        (_image.Sprite, _image.Colour, _image.KeepsShape) = (new("Gradient", pen.ToPicture("Gradient")), Colour.White, false);
    }

    /// <summary>Solid from each stop to the next, blended half a spread before and after it.</summary>
    Colour ColourAt(IReadOnlyList<QVGradientColorItem> stops, float at)
    {
        if (stops.Count == 0 || stops.Count > 1 && at < stops[0].offsetFrom) return Colour.White;
        var colour = stops[0].gradientColor;
        for (int i = 1; i < stops.Count; i++)
        {
            float part = _spread > 0 ? Math.Clamp((at - stops[i].offsetFrom) / _spread + 0.5f, 0, 1) : at >= stops[i].offsetFrom ? 1 : 0;
            colour = Colour.Blend(colour, stops[i].gradientColor, part);
        }
        return colour;
    }

    public void Revert()
    {
        if (_image is not null) (_image.Sprite, _image.Colour) = (_spriteOriginal, _colorOrigianl);
    }
}
