using SkiaSharp;

namespace Engine;

/// <summary>Draws outlines into a picture, smooth and with round ends. Places are in pixels from the upper left corner.</summary>
public sealed class Pen : IDisposable
{
    readonly SKBitmap bitmap;
    readonly SKCanvas canvas;
    readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    public Pen(int width, int height)
    {
        bitmap = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        canvas = new(bitmap);
        canvas.Clear();
    }

    /// <summary>White: an image may tint it.</summary>
    public void Line(Outline along, float width) => Draw(along, SKPaintStyle.Stroke, width, null);

    /// <param name="round">Rounds the corners; the form grows by half of it on all sides.</param>
    public void Fill(Outline form, float round = 0, Colour? colour = null) =>
        Draw(form, round > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill, round, colour);

    /// <summary>From one colour at the upper rim to another at the lower one.</summary>
    public void Fill(Outline form, Colour high, Colour low)
    {
        var bounds = form.Path.Bounds;
        using var shader = SKShader.CreateLinearGradient(new(0, bounds.Top), new(0, bounds.Bottom), [Of(high), Of(low)], SKShaderTileMode.Clamp);
        paint.Shader = shader;
        Fill(form);
        paint.Shader = null;
    }

    /// <summary>Takes away what was drawn there.</summary>
    public void Cut(Outline form)
    {
        paint.BlendMode = SKBlendMode.Clear;
        Fill(form);
        paint.BlendMode = SKBlendMode.SrcOver;
    }

    public Picture ToPicture(string name)
    {
        canvas.Flush();
        return new(name, bitmap.Width, bitmap.Height, bitmap.GetPixelSpan().ToArray());
    }

    public void Dispose()
    {
        paint.Dispose();
        canvas.Dispose();
        bitmap.Dispose();
    }

    void Draw(Outline outline, SKPaintStyle style, float width, Colour? colour)
    {
        (paint.Style, paint.StrokeWidth, paint.Color) = (style, width, Of(colour ?? Colour.White));
        canvas.DrawPath(outline.Path, paint);
    }

    static SKColor Of(Colour colour)
    {
        uint bytes = colour.Packed;
        return new((byte)bytes, (byte)(bytes >> 8), (byte)(bytes >> 16), (byte)(bytes >> 24));
    }
}
