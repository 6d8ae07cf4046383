using SkiaSharp;

namespace Engine.Desktop;

/// <summary>The game's picture in the forms that other programs read.</summary>
static class ProgramIcon
{
    /// <summary>Colours that are not multiplied by their cover.</summary>
    public static byte[] PixelsOf(Picture icon)
    {
        using var bitmap = BitmapOf(icon);
        return bitmap.Bytes;
    }

    /// <summary>As the file that Windows shows for a program: a short head, then the picture.</summary>
    public static void Save(Picture icon, string path)
    {
        using var bitmap = BitmapOf(icon);
        using var packed = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using var file = new BinaryWriter(File.Create(path));
        const short Icon = 1, Pictures = 1, Planes = 1, Bits = 32;
        const int Head = 22;
        foreach (short number in (ReadOnlySpan<short>)[0, Icon, Pictures]) file.Write(number);
        // A side of 256 pixels is written as 0; no palette.
        foreach (int number in (ReadOnlySpan<int>)[icon.Width, icon.Height, 0, 0]) file.Write((byte)number);
        file.Write(Planes);
        file.Write(Bits);
        file.Write((int)packed.Size);
        file.Write(Head);
        packed.SaveTo(file.BaseStream);
    }

    static SKBitmap BitmapOf(Picture icon)
    {
        using var image = SKImage.FromPixelCopy(new SKImageInfo(icon.Width, icon.Height, SKColorType.Rgba8888, SKAlphaType.Premul), icon.Pixels);
        var bitmap = new SKBitmap(new SKImageInfo(icon.Width, icon.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        image.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
        return bitmap;
    }
}
