namespace Engine;

/// <summary>The small shapes that particles and shines are made of.</summary>
public static class Dots
{
    const int Size = 64;

    /// <summary>Fades from the middle to the edge.</summary>
    public static Picture Soft { get; } = Draw("Soft dot", static (x, y) =>
    {
        float rest = MathF.Max(1 - MathF.Sqrt(x * x + y * y), 0);
        return rest * rest * (3 - 2 * rest);
    });

    public static Picture Round { get; } = Draw("Round dot", static (x, y) => Edge(1 - MathF.Sqrt(x * x + y * y)));

    public static Picture Ring { get; } = Draw("Ring", static (x, y) => Edge(0.16f - MathF.Abs(MathF.Sqrt(x * x + y * y) - 0.8f)));

    public static Picture Star { get; } = Draw("Star", static (x, y) =>
    {
        // The edge runs straight from each of the five points to the hollow beside it.
        const float Point = 0.96f, Hollow = 0.52f, Half = MathF.PI / 5;
        float beside = MathF.Abs(Maths.Repeat(MathF.Atan2(x, y) + Half, 2 * Half) - Half);
        return Edge(Point * Hollow * MathF.Sin(Half) / (Point * MathF.Sin(beside) + Hollow * MathF.Sin(Half - beside)) - MathF.Sqrt(x * x + y * y));
    });

    /// <summary>A snippet of paper.</summary>
    public static Picture Paper { get; } = Draw("Paper", static (x, y) => Edge(MathF.Min(0.96f - MathF.Abs(x), 0.6f - MathF.Abs(y))));

    /// <summary>A falling drop: round below, pointed above.</summary>
    public static Picture Drop { get; } = Draw("Drop", static (x, y) =>
    {
        float width = y < -0.2f ? MathF.Sqrt(MathF.Max(0.42f - (y + 0.25f) * (y + 0.25f), 0)) : 0.65f * (1 - y) / 1.2f;
        return Edge(width - MathF.Abs(x)) * Edge(1 - MathF.Abs(y));
    });

    static float Edge(float inside) => Math.Clamp(inside * Size / 4, 0, 1);

    static Picture Draw(string name, Func<float, float, float> cover)
    {
        var picture = new Picture(name, Size, Size);
        for (int row = 0, at = 0; row < Size; row++)
            for (int column = 0; column < Size; column++, at += 4)
                picture.Pixels.AsSpan(at, 4).Fill((byte)(255 * Math.Clamp(cover((column + 0.5f) / Size * 2 - 1, 1 - (row + 0.5f) / Size * 2), 0, 1)));
        return picture;
    }
}
