using System.Numerics;

namespace Game;

/// <summary>Texture coordinates as if each triangle was pressed against the side of a box that it faces.</summary>
public static class UVCalculator
{
    public enum Facing { Up, Forward, Right }

    /// <summary>Three corners a triangle. Corners left over at the end get (0, 1).</summary>
    public static Vector2[] CalculateUVs(IReadOnlyList<Vector3> v, float scale)
    {
        var coordinates = new Vector2[v.Count];
        Array.Fill(coordinates, Vector2.UnitY);
        for (int first = 0; first + 2 < v.Count; first += 3)
        {
            var facing = FacingDirection(Vector3.Cross(v[first + 1] - v[first], v[first + 2] - v[first]));
            for (int i = first; i < first + 3; i++)
                coordinates[i] = facing switch
                {
                    Facing.Up => ScaledUV(v[i].X, v[i].Z, scale),
                    Facing.Forward => ScaledUV(v[i].X, v[i].Y, scale),
                    _ => ScaledUV(v[i].Y, v[i].Z, scale),
                };
        }
        return coordinates;
    }

    /// <summary>The longest axis; of equal ones the first of x, z and y.</summary>
    public static Facing FacingDirection(Vector3 n)
    {
        var way = Vector3.Abs(n);
        return way.Y > MathF.Max(way.X, way.Z) ? Facing.Up : way.Z > way.X ? Facing.Forward : Facing.Right;
    }

    public static Vector2 ScaledUV(float uv1, float uv2, float scale) => new(uv1 / scale, uv2 / scale);
}
