using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Lines and curves for a <see cref="Pen"/>. A text becomes one as in vector files: "M20 40 L32 40 Z", where M moves, L draws,
/// Q and A bend and Z closes.
/// </summary>
public sealed class Outline
{
    internal readonly SKPath Path;

    internal Outline(SKPath path) => Path = path;

    public static implicit operator Outline(string path) => new(SKPath.ParseSvgPathData(path) ?? throw new FormatException($"no outline: {path}"));

    public static Outline Oval(float x, float y, float halfWidth, float halfHeight) =>
        Built(builder => builder.AddOval(new(x - halfWidth, y - halfHeight, x + halfWidth, y + halfHeight)));

    public static Outline Circle(float x, float y, float radius) => Oval(x, y, radius, radius);

    /// <summary>A rectangle with round corners.</summary>
    public static Outline Board(float x, float y, float width, float height, float corner) =>
        Built(builder => builder.AddRoundRect(new SKRoundRect(new(x, y, x + width, y + height), corner)));

    /// <summary>All of them as one.</summary>
    public static Outline Of(IEnumerable<Outline> parts) => Built(builder =>
    {
        foreach (var part in parts) builder.AddPath(part.Path);
    });

    public Outline Moved(float x, float y) => Changed(SKMatrix.CreateTranslation(x, y));
    public Outline Turned(float degrees, Vector2 about = default) => Changed(SKMatrix.CreateRotationDegrees(degrees, about.X, about.Y));

    /// <summary>What of it lies outside the other one.</summary>
    public Outline Without(Outline other) => new(Path.Op(other.Path, SKPathOp.Difference));

    Outline Changed(SKMatrix matrix)
    {
        var path = new SKPath(Path);
        path.Transform(matrix);
        return new(path);
    }

    static Outline Built(Action<SKPathBuilder> build)
    {
        using var builder = new SKPathBuilder();
        build(builder);
        return new(builder.Detach());
    }
}
