using System.Numerics;

namespace Engine;

/// <summary>A texture that may repeat: the part is counted in whole pictures, so that (0, 0, 3, 1) shows it three times.</summary>
public sealed class RawImage : Graphic
{
    public Picture? Texture { get; set; }
    public Vector4 Part { get; set; } = new(0, 0, 1, 1);

    internal override void Draw(InterfaceDrawing drawing, Rectangle area)
    {
        if (Texture is null) return;
        drawing.Add(new() { Kind = DrawnKind.Texture, Texture = Texture, Centre = (area.Low + area.High) / 2, Half = area.Size / 2, Part = Part }, Colour, Colour);
    }
}
