using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>One large texture that takes in small pictures, row by row.</summary>
sealed unsafe class Sheet
{
    const int Side = 4096;

    readonly GL gl;
    readonly bool isColoured;
    // Smaller versions mix neighbours: coloured pictures keep more distance.
    readonly int space;
    int x, y, rowHeight;
    bool hasNews;
    byte[] nothing = [];

    public uint Texture { get; }
    /// <summary>Grows when the sheet was full and began again: every spot on it is lost.</summary>
    public int Generation { get; private set; }

    public Sheet(GL gl, bool isColoured)
    {
        (this.gl, this.isColoured) = (gl, isColoured);
        x = y = space = isColoured ? 8 : 2;
        Texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Texture);
        // A sheet for letters needs one byte a pixel and no smaller versions: letters are made in their exact size.
        gl.TexImage2D(TextureTarget.Texture2D, 0, isColoured ? InternalFormat.Rgba8 : InternalFormat.R8, Side, Side, 0, isColoured ? PixelFormat.Rgba : PixelFormat.Red, PixelType.UnsignedByte, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)(isColoured ? GLEnum.LinearMipmapLinear : GLEnum.Linear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        if (isColoured) gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, 4);
    }

    /// <summary>Where the picture lies on the sheet: left, top, right and bottom in parts of its side.</summary>
    public Vector4 Add(int width, int height, ReadOnlySpan<byte> pixels)
    {
        if (x + width + space > Side) (x, y, rowHeight) = (space, y + rowHeight + space, 0);
        if (y + height + space > Side)
        {
            (x, y, rowHeight) = (space, space, 0);
            Generation++;
        }
        gl.BindTexture(TextureTarget.Texture2D, Texture);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        var order = isColoured ? PixelFormat.Rgba : PixelFormat.Red;
        // Video memory begins with anything, and what lies round a picture shows wherever its size is not exact.
        var (wide, high) = (width + space * 2, height + space * 2);
        int bytes = wide * high * (isColoured ? 4 : 1);
        if (nothing.Length < bytes) nothing = new byte[bytes];
        gl.TexSubImage2D<byte>(TextureTarget.Texture2D, 0, x - space, y - space, (uint)wide, (uint)high, order, PixelType.UnsignedByte, nothing);
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, order, PixelType.UnsignedByte, pixels);
        var spot = new Vector4(x, y, x + width, y + height) / Side;
        (x, rowHeight, hasNews) = (x + width + space, Math.Max(rowHeight, height), true);
        return spot;
    }

    public void Finish()
    {
        if (!isColoured || !hasNews) return;
        hasNews = false;
        gl.BindTexture(TextureTarget.Texture2D, Texture);
        gl.GenerateMipmap(TextureTarget.Texture2D);
    }
}
