using System.Numerics;

namespace Engine;

/// <summary>A picture in the world that always turns to the eye.</summary>
public sealed class Billboard : FaceRenderer
{
    /// <summary>Metres, before the object's own scale.</summary>
    public Vector2 Size { get; set; } = Vector2.One;
    public Colour Colour { get; set; } = Colour.White;
    /// <summary>Turns only about the upright axis, as a tree or a flame does.</summary>
    public bool StaysUpright { get; set; }

    internal override void Paint(Faces faces, in ViewPoint view)
    {
        var half = Size * Maths.LongestAxis(Object.World) / 2;
        faces.AddSquare(Object.Position, view.Right * half.X, (StaysUpright ? Vector3.UnitY : view.Up) * half.Y, Colour.Packed, new(0, 0, 1, 1));
    }
}
