using System.Numerics;
using Engine;

namespace Game;

static partial class Widgets
{
    /// <summary>A groove that fills from the left.</summary>
    public static QVPfUIProgressBarEx Bar(this SceneObject parent, string name, Shade shade, Vector2 place, Vector2 offset, Vector2 size, float border = 5)
    {
        var root = parent.Area(name, place, offset, size);
        float radius = size.Y / 2;
        root.Over("Groove").Plate(Look.Well, radius, 3);
        var fill = root.Over("Fill", border, border, border, border).Plate(shade, radius - border);
        return root.Add<QVPfUIProgressBarEx>(bar => (bar._pivot, bar._imageFill) = (root, fill));
    }
}
