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
            Halve(MemoryMarshal.Cast<byte, uint>(block.AsSpan()), wide, high);
        }
    }

    /// <summary>Makes one pixel of four, in place.</summary>
    static void Halve(Span<uint> pixels, int width, int height)
    {
        for (int row = 0; row < height; row++)
            for (int column = 0; column < width; column++)
            {
                int from = row * width * 4 + column * 2;
                var (a, b, c, d) = (pixels[from], pixels[from + 1], pixels[from + width * 2], pixels[from + width * 2 + 1]);
                pixels[row * width + column] = Mean(a, b, c, d) | Mean(a >> 8, b >> 8, c >> 8, d >> 8) << 8;
            }
    }

    // Every other byte, so that sums have room.
    static uint Mean(uint a, uint b, uint c, uint d) => (a & 0xff00ff) + (b & 0xff00ff) + (c & 0xff00ff) + (d & 0xff00ff) + 0x20002 >> 2 & 0xff00ff;
}
