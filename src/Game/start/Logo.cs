using System.Numerics;
using Engine;
using SkiaSharp;

namespace Game;

/// <summary>The game's name in big friendly letters, a picture for each word.</summary>
static class Logo
{
    /// <summary>A word, and where its middle stands on the logo in units of the screen.</summary>
    public readonly record struct Word(Sprite Sprite, Vector2 Place, Vector2 Size);

    // Drawn finer than shown, so that it stays crisp on large screens.
    const float Fineness = 2;
    const int Margin = 46;

    static readonly Lazy<Word[]> words = new(static () =>
    [
        Draw("Farm", 250, new(-140, 120), 0xa4e05c, 0x4fae45, bend: 5, lean: -4),
        Draw("to", 130, new(260, 105), 0xff9a7e, 0xe8463f, bend: 0, lean: 8),
        Draw("Table", 290, new(55, -115), 0xffd257, 0xf4702e, bend: 5, lean: -4),
    ]);

    public static Word[] Words => words.Value;

    /// <summary>Letters that dance a little on a bow, with a white rim, a dark edge below and a gleam above.</summary>
    static Word Draw(string text, float height, Vector2 place, uint high, uint low, float bend, float lean)
    {
        var line = Fonts.Shape(text);
        float size = height * Fineness, width = line.Width * size;
        int pixelWidth = (int)(width + 2 * Margin * Fineness), pixelHeight = (int)(size + 2 * Margin * Fineness);
        using var builder = new SKPathBuilder();
        foreach (var glyph in line.Glyphs)
        {
            using var outline = Fonts.OutlineOf(glyph.Font, glyph.Id, size);
            if (outline is null) continue;
            float x = glyph.At.X * size, part = (x + size * 0.25f) / width * 2 - 1;
            // Highest in the middle, the ends turned outwards.
            outline.Transform(SKMatrix.CreateRotationDegrees(part * bend));
            outline.Transform(SKMatrix.CreateTranslation(x + Margin * Fineness, size * 0.82f + Margin * Fineness + part * part * bend * size * 0.012f));
            builder.AddPath(outline);
        }
        using var letters = builder.Detach();
        letters.Transform(SKMatrix.CreateRotationDegrees(lean * 0.5f, pixelWidth / 2f, pixelHeight / 2f));

        using var bitmap = new SKBitmap(new SKImageInfo(pixelWidth, pixelHeight, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        float unit = size / 100;
        using var pen = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        Stroke(22, new(0x6b, 0x3f, 0x2a), drop: 6);
        Stroke(22, new(0x8a, 0x52, 0x33), drop: 0);
        Stroke(11, SKColors.White, drop: 0);
        pen.Style = SKPaintStyle.Fill;
        var bounds = letters.Bounds;
        using (pen.Shader = SKShader.CreateLinearGradient(new(0, bounds.Top), new(0, bounds.Bottom), [Colour(high), Colour(low)], SKShaderTileMode.Clamp)) canvas.DrawPath(letters, pen);
        pen.Shader = null;
        canvas.ClipPath(letters, antialias: true);
        // The gleam: the upper rim of each letter.
        using var gleam = new SKPath(letters);
        gleam.Transform(SKMatrix.CreateTranslation(0, 3.5f * unit));
        canvas.ClipPath(gleam, SKClipOperation.Difference, antialias: true);
        pen.Color = SKColors.White.WithAlpha(150);
        canvas.DrawPaint(pen);
        canvas.Flush();
        var picture = new Picture(text, pixelWidth, pixelHeight, bitmap.GetPixelSpan().ToArray());
        return new(new Sprite(text, picture), place, new Vector2(pixelWidth, pixelHeight) / Fineness);

        void Stroke(float thickness, SKColor colour, float drop)
        {
            (pen.Style, pen.StrokeWidth, pen.Color) = (SKPaintStyle.StrokeAndFill, thickness * unit, colour);
            canvas.Save();
            canvas.Translate(0, drop * unit);
            canvas.DrawPath(letters, pen);
            canvas.Restore();
        }

        static SKColor Colour(uint rgb) => new(0xff000000 | rgb);
    }

    /// <summary>Hangs the words into an area of the screen.</summary>
    public static Image[] Hang(SceneObject parent, Vector2 place, Vector2 offset, float scale = 1)
    {
        var logo = parent.Area("Logo", place, offset, new(900, 560));
        logo.LocalScale = new(scale);
        return Array.ConvertAll(Words, word => logo.Area(word.Sprite.Name, Look.Middle, word.Place, word.Size).Add<Image>(image => image.Sprite = word.Sprite));
    }
}
