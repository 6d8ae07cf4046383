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

    /// <summary>Each closed line by the points at which it bends, for forms that are cut from a board. Holes are lines of their own.</summary>
    /// <param name="bend">How far the line between two points may leave the outline.</param>
    public List<Vector2[]> Corners(float bend)
    {
        var lines = new List<Vector2[]>();
        if (Path.IsEmpty) return lines;
        using var measure = new SKPathMeasure(Path, forceClosed: true, resScale: 40);
        do
        {
            // Followed in small steps; a point stays where the way since the last one is no longer straight.
            var points = new Vector2[(int)(measure.Length / (bend * 1.6f))];
            for (int i = 0; i < points.Length; i++)
                if (measure.GetPosition(measure.Length * i / points.Length, out var at)) points[i] = new(at.X, at.Y);
            var kept = new List<Vector2>();
            for (int from = 0, to; from < points.Length; from = to)
            {
                kept.Add(points[from]);
                to = from + 1;
                while (to < points.Length && IsStraight(points, from, to + 1, bend)) to++;
            }
            lines.Add([.. kept]);
        }
        while (measure.NextContour());
        return lines;
    }

    static bool IsStraight(Vector2[] points, int from, int to, float bend)
    {
        var along = Vector2.Normalize(points[to % points.Length] - points[from]);
        for (int i = from + 1; i < to; i++)
            if (MathF.Abs(Vector2.Cross(along, points[i] - points[from])) > bend) return false;
        return true;
    }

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
