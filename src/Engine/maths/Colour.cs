using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>A screen colour with its cover, each part from 0 to 1.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    /// <summary>From 0xRRGGBB.</summary>
    public static Colour Of(uint rgb, float cover = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, cover);

    /// <summary>From "#rrggbb" or "#rrggbbaa", with or without the sign; false leaves white.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Colour colour)
    {
        colour = White;
        if (text.StartsWith("#")) text = text[1..];
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value)) return false;
        colour = text.Length == 6 ? Of(value) : Of(value >> 8, (value & 255) / 255f);
        return true;
    }

    public Colour WithCover(float cover) => this with { A = cover };
    public Vector4 Vector => new(R, G, B, A);
    public static Colour From(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
    public static Colour Blend(Colour from, Colour to, float part) => From(Vector4.Lerp(from.Vector, to.Vector, Math.Clamp(part, 0, 1)));

    /// <summary>The four parts as bytes, red in the lowest.</summary>
    public uint Packed => Byte(R) | Byte(G) << 8 | Byte(B) << 16 | Byte(A) << 24;

    static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
