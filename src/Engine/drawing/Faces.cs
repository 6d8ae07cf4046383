using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>From where the world is looked at.</summary>
readonly record struct ViewPoint(Vector3 Eye, Vector3 Right, Vector3 Up, Vector3 Forward);

/// <summary>Flat see-through shapes that are made anew for each picture: lines, particles, signs that turn to the eye.</summary>
sealed class Faces
{
    readonly List<CardCorner> corners = [];
    readonly List<int> indices = [];

    public ReadOnlySpan<CardCorner> Corners => CollectionsMarshal.AsSpan(corners);
    public ReadOnlySpan<int> Indices => CollectionsMarshal.AsSpan(indices);

    public void Clear()
    {
        corners.Clear();
        indices.Clear();
    }

    public int Add(Vector3 position, uint colour, Vector2 coordinate)
    {
        corners.Add(new CardCorner { Position = position, Colour = colour, Coordinate = coordinate, Normal = CardCorner.Pack(Vector3.UnitY) });
        return corners.Count - 1;
    }

    /// <summary>Four corners in turning order.</summary>
    public void Fill(int a, int b, int c, int d)
    {
        indices.Add(a);
        indices.Add(b);
        indices.Add(c);
        indices.Add(a);
        indices.Add(c);
        indices.Add(d);
    }

    /// <summary>A square round a place; right and up reach from its middle to its edges. The picture stands upright in it.</summary>
    public void AddSquare(Vector3 middle, Vector3 right, Vector3 up, uint colour, Vector4 part)
    {
        int first = Add(middle - right + up, colour, new(part.X, part.Y));
        Add(middle + right + up, colour, new(part.Z, part.Y));
        Add(middle + right - up, colour, new(part.Z, part.W));
        Add(middle - right - up, colour, new(part.X, part.W));
        Fill(first, first + 1, first + 2, first + 3);
    }
}

/// <summary>A component that draws flat see-through shapes.</summary>
public abstract class FaceRenderer : Component
{
    static readonly List<FaceRenderer> all = [];

    static FaceRenderer() => Run.OnEnd(all.Clear);

    internal static List<FaceRenderer> All => all;

    public Material Material { get; set; } = Plain;

    static readonly Material Plain = new("Plain", MaterialKind.Flat);

    protected internal override void OnEnable() => all.Add(this);
    protected internal override void OnDisable() => all.Remove(this);

    /// <summary>Where it stands among the other see-through things.</summary>
    internal virtual Vector3 Middle => Object.Position;

    internal abstract void Paint(Faces faces, in ViewPoint view);
}
