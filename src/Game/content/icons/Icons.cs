using Engine;
using SkiaSharp;

namespace Game;

/// <summary>The small signs of the interface itself, drawn with a thick round pen.</summary>
static class Icons
{
    public static readonly Sprite Cross = Drawn("Cross", static (canvas, pen) =>
    {
        canvas.DrawLine(32, 32, 64, 64, pen);
        canvas.DrawLine(64, 32, 32, 64, pen);
    });

    /// <summary>Draws white lines on a square of 96 units.</summary>
    static Sprite Drawn(string name, Action<SKCanvas, SKPaint> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(96, 96, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var pen = new SKPaint { IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.Stroke, StrokeWidth = 14, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        canvas.Clear();
        draw(canvas, pen);
        canvas.Flush();
        return new(name, new Picture(name, 96, 96, bitmap.GetPixelSpan().ToArray()));
    }
}
