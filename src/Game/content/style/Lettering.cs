using System.Numerics;
using Engine;

namespace Game;

/// <summary>Letters for signs, cut from a board in the typeface of the game.</summary>
static class Lettering
{
    // The height of a capital letter, in parts of the text's size.
    const float Capital = 0.705f;

    /// <summary>Writes on an upright plane that is seen from -z, centred at x, standing on y. The depth is in parts of the height.</summary>
    public static MeshBuilder Write(this MeshBuilder m, string text, float x, float y, float z, float height, float depth = 0.075f)
    {
        float size = height / Capital, half = height * depth, left = x - Fonts.Shape(text).Width * size / 2;
        foreach (var (drawn, start) in Fonts.Letters(text, 1))
        {
            var letter = drawn.Corners(bend: 0.006f);
            foreach (var outline in letter)
                for (int i = 0; i < outline.Length; i++)
                {
                    var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
                    m.Face(At(a, -half), At(b, -half), At(b, half), At(a, half));
                }
            Front(letter, (a, b, c, d) => m.Face(At(d, -half), At(c, -half), At(b, -half), At(a, -half)));

            // Letters are drawn with y down.
            Vector3 At(Vector2 p, float back) => new(left + (start + p.X) * size, y - p.Y * size, z + back);
        }
        return m;
    }

    /// <summary>Cuts a letter into level strips, one from each bend of its outlines to the next; in a strip every second gap is board.</summary>
    static void Front(List<Vector2[]> letter, Action<Vector2, Vector2, Vector2, Vector2> strip)
    {
        float[] heights = [.. letter.SelectMany(static outline => outline).Select(static p => p.Y).Order()];
        var cuts = new List<(float Low, float High)>();
        for (int i = 1, from = 0; i < heights.Length; i++)
        {
            float low = heights[from], high = heights[i], middle = (low + high) / 2;
            // Nobody sees thinner ones.
            if (high - low < 0.008f && i < heights.Length - 1) continue;
            from = i;
            cuts.Clear();
            foreach (var outline in letter)
                for (int k = 0; k < outline.Length; k++)
                {
                    var (a, b) = (outline[k], outline[(k + 1) % outline.Length]);
                    if (a.Y > middle == b.Y > middle) continue;
                    cuts.Add((Cut(low), Cut(high)));

                    float Cut(float at) => a.X + (b.X - a.X) * Math.Clamp((at - a.Y) / (b.Y - a.Y), 0, 1);
                }
            cuts.Sort(static (p, q) => (p.Low + p.High).CompareTo(q.Low + q.High));
            for (int k = 0; k + 1 < cuts.Count; k += 2)
                strip(new(cuts[k].Low, low), new(cuts[k].High, high), new(cuts[k + 1].High, high), new(cuts[k + 1].Low, low));
        }
    }
}
