using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>One large texture that takes in small pictures, row by row.</summary>
sealed unsafe class Sheet
{
    const int Width = 4096, Height = 2048;

    readonly GL gl;
    readonly bool isColoured;
    // How often the sheet is halved, for pictures that are shown small. Letters are made in their exact size.
    readonly int halvings;
    // Smaller versions mix neighbours: coloured pictures keep more distance.
    readonly int space;
    int x, y, rowHeight;
    byte[] block = [];

    /// <summary>None before the first picture comes: so much memory takes time, and the first screens need little of it.</summary>
    public uint Texture { get; private set; }
    /// <summary>Grows when the sheet was full and began again: every spot on it is lost.</summary>
    public int Generation { get; private set; }

    public Sheet(GL gl, bool isColoured)
    {
        (this.gl, this.isColoured) = (gl, isColoured);
        (halvings, space) = isColoured ? (4, 8) : (0, 1);
    }

    void Create()
    {
        Texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Texture);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)(isColoured ? GLEnum.LinearMipmapLinear : GLEnum.Linear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, halvings);
        // A sheet for letters needs one byte a pixel.
        for (int level = 0; level <= halvings; level++)
            gl.TexImage2D(TextureTarget.Texture2D, level, isColoured ? InternalFormat.Rgba8 : InternalFormat.R8, (uint)Width >> level, (uint)Height >> level, 0,
                Order, PixelType.UnsignedByte, null);
    }

    PixelFormat Order => isColoured ? PixelFormat.Rgba : PixelFormat.Red;

    /// <summary>Where the picture lies on the sheet: left, top, right and bottom in parts of the whole.</summary>
    public Vector4 Add(int width, int height, ReadOnlySpan<byte> pixels)
    {
        if (Texture == 0) Create();
        int wide = WithSpace(width), high = WithSpace(height);
        if (x + wide > Width) (x, y, rowHeight) = (0, y + rowHeight, 0);
        if (y + high > Height)
        {
            (x, y, rowHeight) = (0, 0, 0);
            Generation++;
        }
        gl.BindTexture(TextureTarget.Texture2D, Texture);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        Send(wide, high, width, height, pixels);
        var spot = new Vector4(x + space, y + space, x + space + width, y + space + height) / new Vector4(Width, Height, Width, Height);
        (x, rowHeight) = (x + wide, Math.Max(rowHeight, high));
        return spot;
    }

    /// <summary>With the space round it a picture fills whole pixels of the smallest version too.</summary>
    int WithSpace(int length) => (length + space * 2 + (1 << halvings) - 1) >> halvings << halvings;

    /// <summary>Video memory begins with anything, and what lies round a picture shows wherever its size is not exact.</summary>
    void Send(int wide, int high, int width, int height, ReadOnlySpan<byte> pixels)
    {
        int size = isColoured ? 4 : 1;
        if (block.Length < wide * high * size) block = new byte[wide * high * size];
        Array.Clear(block, 0, wide * high * size);
        for (int row = 0; row < height; row++)
            pixels.Slice(row * width * size, width * size).CopyTo(block.AsSpan(((row + space) * wide + space) * size));
        for (int level = 0; ; level++)
        {
            gl.TexSubImage2D<byte>(TextureTarget.Texture2D, level, x >> level, y >> level, (uint)wide, (uint)high, Order, PixelType.UnsignedByte, block);
            if (level == halvings) return;
            (wide, high) = (wide / 2, high / 2);
            var smaller = MemoryMarshal.Cast<byte, uint>(block.AsSpan());
            Halve(smaller, wide * 2, smaller, wide, high);
        }
    }

    /// <summary>
    /// Gives the bound texture a picture with all its smaller versions. A driver that draws with the processor would compile programs to make them,
    /// while the player waits for the logo.
    /// </summary>
    public static void SendWhole(GL gl, int width, int height, ReadOnlySpan<byte> pixels)
    {
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        var larger = MemoryMarshal.Cast<byte, uint>(pixels);
        Span<uint> smaller = new uint[width / 2 * (height / 2)];
        int level = 0;
        for (; width > 1 && height > 1; larger = smaller)
        {
            int from = width;
            (width, height) = (width / 2, height / 2);
            Halve(larger, from, smaller, width, height);
            gl.TexImage2D<uint>(TextureTarget.Texture2D, ++level, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, smaller);
        }
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, level);
    }

    /// <summary>Makes one pixel of four; both may lie in the same place.</summary>
    static void Halve(ReadOnlySpan<uint> from, int fromWidth, Span<uint> to, int width, int height)
    {
        for (int row = 0; row < height; row++)
        {
            var upper = from.Slice(row * 2 * fromWidth, width * 2);
            var lower = from.Slice((row * 2 + 1) * fromWidth, width * 2);
            var line = to.Slice(row * width, width);
            for (int column = 0; column < line.Length; column++)
            {
                var (a, b, c, d) = (upper[column * 2], upper[column * 2 + 1], lower[column * 2], lower[column * 2 + 1]);
                line[column] = Mean(a, b, c, d) | Mean(a >> 8, b >> 8, c >> 8, d >> 8) << 8;
            }
        }
    }

    // Every other byte, so that sums have room.
    static uint Mean(uint a, uint b, uint c, uint d) => (a & 0xff00ff) + (b & 0xff00ff) + (c & 0xff00ff) + (d & 0xff00ff) + 0x20002 >> 2 & 0xff00ff;
}
