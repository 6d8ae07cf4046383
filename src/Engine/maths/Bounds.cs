using System.Numerics;

namespace Engine;

/// <summary>A box whose sides run along the axes of the world.</summary>
public readonly record struct Bounds(Vector3 Low, Vector3 High)
{
    public Vector3 Centre => (Low + High) / 2;
    public Vector3 Size => High - Low;
    public Vector3 HalfSize => (High - Low) / 2;

    public static Bounds Around(Vector3 centre, Vector3 halfSize) => new(centre - halfSize, centre + halfSize);

    /// <summary>The box around what the object's space makes of this one, which is given in that space.</summary>
    public Bounds Under(SceneObject thing)
    {
        var (middle, half) = (Centre, HalfSize);
        var centre = thing.ToWorld(middle);
        return Around(centre, Reach(half with { Y = 0, Z = 0 }) + Reach(half with { X = 0, Z = 0 }) + Reach(half with { X = 0, Y = 0 }));

        Vector3 Reach(Vector3 side) => Vector3.Abs(thing.ToWorld(middle + side) - centre);
    }

    /// <summary>The box around its corners as somebody else counts them.</summary>
    public Bounds Seen(Func<Vector3, Vector3> from)
    {
        var first = from(Low);
        var seen = new Bounds(first, first);
        for (int corner = 1; corner < 8; corner++)
        {
            var at = from(new((corner & 1) == 0 ? Low.X : High.X, (corner & 2) == 0 ? Low.Y : High.Y, (corner & 4) == 0 ? Low.Z : High.Z));
            seen = seen.With(new(at, at));
        }
        return seen;
    }

    public Bounds With(Bounds other) => new(Vector3.Min(Low, other.Low), Vector3.Max(High, other.High));
}
