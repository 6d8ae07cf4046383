using Engine;

namespace Game;

/// <summary>A colour and where it begins, from 0 to 1.</summary>
public readonly record struct QVGradientColorItem(float offsetFrom, Colour gradientColor);

/// <summary>Paints bands of colour onto something; neighbours melt into each other over a short way.</summary>
public abstract class QVTextureGradientMakerBase : Component
{
    const int Length = 256;

    public float _spread = 0.05f;

    public void ApplyGradient(IReadOnlyList<QVGradientColorItem> colorInfo, bool bVertical)
    {
        using var pen = bVertical ? new Pen(1, Length) : new Pen(Length, 1);
        for (int i = 0; i < Length; i++)
            // Pictures begin at the top, bars at the bottom.
            pen.Fill(bVertical ? Outline.Board(0, Length - 1 - i, 1, 1, 0) : Outline.Board(i, 0, 1, 1, 0), colour: _ColourAt(colorInfo, i / (float)Length));
        _ApplyGradientTexture(pen.ToPicture("Gradient"));
    }

    protected abstract void _ApplyGradientTexture(Picture texture);

    /// <summary>Solid from each stop to the next, blended half a spread before and after it.</summary>
    protected virtual Colour _ColourAt(IReadOnlyList<QVGradientColorItem> stops, float at)
    {
        // Of one or two that melt into each other, the first reaches back to the beginning.
        if (stops.Count == 0 || at < stops[0].offsetFrom && (_spread <= 0 || stops.Count > 2)) return Colour.White;
        var colour = stops[0].gradientColor;
        for (int i = 1; i < stops.Count; i++)
        {
            float part = _spread > 0 ? Math.Clamp((at - stops[i].offsetFrom) / _spread + 0.5f, 0, 1) : at >= stops[i].offsetFrom ? 1 : 0;
            colour = Colour.Blend(colour, stops[i].gradientColor, part);
        }
        return colour;
    }
}
