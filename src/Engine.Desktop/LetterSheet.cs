using System.Numerics;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Engine.Desktop;

/// <summary>The letters that are shown, each in its exact size in pixels; made when first needed.</summary>
sealed class LetterSheet(GL gl)
{
    public readonly record struct Spot(Vector2 Offset, Vector2 Size, Vector4 Part);
    readonly record struct Key(byte Font, ushort Glyph, ushort Size, byte Shift, byte Outline);

    readonly Sheet sheet = new(gl, isColoured: false);
    readonly Dictionary<Key, Spot> spots = [];
    int generation;

    public uint Texture => sheet.Texture;

    /// <summary>Shift is the quarter of a pixel by which the letter stands to the right; outline widens it by pixels.</summary>
    public Spot Find(in Glyph letter, int size, int shift, int outline)
    {
        var key = new Key(letter.Font, letter.Id, (ushort)size, (byte)shift, (byte)outline);
        if (!spots.TryGetValue(key, out var spot)) spot = spots[key] = Draw(key);
        return spot;
    }

    Spot Draw(in Key key)
    {
        using var path = Fonts.OutlineOf(key.Font, key.Glyph, key.Size);
        if (path is null || path.IsEmpty) return default;
        path.Transform(SKMatrix.CreateTranslation(key.Shift / 4f, 0));
        var bounds = path.Bounds;
        int left = (int)MathF.Floor(bounds.Left) - 1 - key.Outline, top = (int)MathF.Floor(bounds.Top) - 1 - key.Outline;
        int width = (int)MathF.Ceiling(bounds.Right) + 1 + key.Outline - left, height = (int)MathF.Ceiling(bounds.Bottom) + 1 + key.Outline - top;

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = SKColors.White, StrokeWidth = key.Outline * 2, StrokeJoin = SKStrokeJoin.Round,
            Style = key.Outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
        };
        canvas.Clear();
        canvas.Translate(-left, -top);
        canvas.DrawPath(path, paint);
        canvas.Flush();

        var pixels = new byte[width * height];
        for (int row = 0; row < height; row++) bitmap.GetPixelSpan().Slice(row * bitmap.RowBytes, width).CopyTo(pixels.AsSpan(row * width));
        var part = sheet.Add(width, height, pixels);
        // Full: what is still shown is drawn anew within a frame.
        if (generation != sheet.Generation) spots.Clear();
        generation = sheet.Generation;
        return new Spot(new(left, -top - height), new(width, height), part);
    }
}
