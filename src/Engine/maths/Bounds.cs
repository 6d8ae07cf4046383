using System.Numerics;

namespace Engine;

/// <summary>A box whose sides run along the axes of the world.</summary>
public readonly record struct Bounds(Vector3 Low, Vector3 High)
{
    public Vector3 Centre => (Low + High) / 2;
    public Vector3 Size => High - Low;
    public Vector3 HalfSize => (High - Low) / 2;

    public static Bounds Around(Vector3 centre, Vector3 halfSize) => new(centre - halfSize, centre + halfSize);

    public Bounds With(Bounds other) => new(Vector3.Min(Low, other.Low), Vector3.Max(High, other.High));
}
