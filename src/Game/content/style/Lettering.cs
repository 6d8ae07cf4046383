using System.Numerics;
using Engine;

namespace Game;

/// <summary>Letters for signs, cut from a board in the typeface of the game.</summary>
static class Lettering
{
    // The height of a capital letter, in parts of the text's size.
    const float Capital = 0.705f;

    /// <summary>Writes on an upright plane that is seen from -z, centred at x, standing on y.</summary>
    public static MeshBuilder Write(this MeshBuilder m, string text, float x, float y, float z, float height, float thickness = 0.075f)
    {
        float size = height / Capital, deep = height * thickness;
        var contours = Fonts.Contours(text, out float width);
        float left = x - width * size / 2;
        Vector3 At(Vector2 p, float back) => new(left + p.X * size, y + p.Y * size, z + back);
        foreach (var contour in contours)
            for (int i = 0; i < contour.Length; i++)
            {
                var (a, b) = (contour[i], contour[(i + 1) % contour.Length]);
                m.Face(At(a, -deep), At(b, -deep), At(b, deep), At(a, deep));
            }
        // The front: between two heights at which an outline bends, every second gap is filled.
        float[] heights = [.. contours.SelectMany(static c => c).Select(static p => MathF.Round(p.Y, 3)).Distinct().Order()];
        var cuts = new List<(float Low, float High)>();
        for (int i = 1; i < heights.Length; i++)
        {
            float low = heights[i - 1], high = heights[i], middle = (low + high) / 2;
            cuts.Clear();
            foreach (var contour in contours)
                for (int k = 0; k < contour.Length; k++)
                {
                    var (a, b) = (contour[k], contour[(k + 1) % contour.Length]);
                    if (a.Y > middle == b.Y > middle) continue;
                    float Cut(float at) => a.X + (b.X - a.X) * Math.Clamp((at - a.Y) / (b.Y - a.Y), 0, 1);
                    cuts.Add((Cut(low), Cut(high)));
                }
            cuts.Sort(static (p, q) => (p.Low + p.High).CompareTo(q.Low + q.High));
            for (int k = 0; k + 1 < cuts.Count; k += 2)
                m.Face(At(new(cuts[k].Low, low), -deep), At(new(cuts[k].High, high), -deep), At(new(cuts[k + 1].High, high), -deep), At(new(cuts[k + 1].Low, low), -deep));
        }
        return m;
    }
}
