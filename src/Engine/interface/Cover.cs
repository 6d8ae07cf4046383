using System.Numerics;

namespace Engine;

/// <summary>Covers its area except a rounded hole, through which the player sees and touches one thing.</summary>
public sealed class Cover : Graphic
{
    /// <summary>The middle and the size of the hole in the element's own space.</summary>
    public Vector2 HoleCentre { get; set; }
    public Vector2 HoleSize { get; set; }
    public float Radius { get; set; }
    public float Softness { get; set; } = 2;

    internal override void Draw(InterfaceDrawing drawing, Rectangle area) => drawing.Add(new()
    {
        Kind = DrawnKind.Cover, Centre = (area.Low + area.High) / 2, Half = area.Size / 2, Radius = MathF.Min(Radius, MathF.Min(HoleSize.X, HoleSize.Y) / 2), Softness = Softness,
        Part = new(HoleCentre - (area.Low + area.High) / 2, HoleSize.X / 2, HoleSize.Y / 2),
    }, Colour, Colour);

    internal bool IsHoleAt(Vector2 point)
    {
        var away = Vector2.Abs(point - HoleCentre) * 2;
        return away.X < HoleSize.X && away.Y < HoleSize.Y;
    }
}
