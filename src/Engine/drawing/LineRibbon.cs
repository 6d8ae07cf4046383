using System.Numerics;

namespace Engine;

/// <summary>A line through points of the world, with a texture that repeats along it.</summary>
public sealed class LineRibbon : FaceRenderer
{
    const int StepsInBend = 6;
    static readonly List<Vector3> trace = [];

    Vector3[] points = [];

    public int Count { get; private set; }
    public float Width { get; set; } = 0.1f;
    public Colour StartColour { get; set; } = Colour.White;
    public Colour EndColour { get; set; } = Colour.White;
    /// <summary>Lies on the ground instead of turning its flat side to the eye.</summary>
    public bool LiesFlat { get; set; }
    /// <summary>Metres after which the texture begins again.</summary>
    public float TileLength { get; set; } = 1;

    /// <summary>Metres before and after a corner over which the line bends; 0 leaves it sharp.</summary>
    public float Rounding { get; set; }
    /// <summary>Metres at its beginning that are not drawn.</summary>
    public float StartsAfter { get; set; }

    public ReadOnlySpan<Vector3> Points => points.AsSpan(0, Count);

    public void SetPoints(ReadOnlySpan<Vector3> to)
    {
        if (to.Length > points.Length) points = new Vector3[Math.Max(to.Length, points.Length * 2)];
        to.CopyTo(points);
        Count = to.Length;
    }

    public void Clear() => Count = 0;

    internal override Vector3 Middle => Count == 0 ? Object.Position : points[Count / 2];

    internal override void Paint(Faces faces, in ViewPoint view)
    {
        float total = Trace(), length = total;
        if (trace.Count < 2) return;
        int before = -1;
        for (int i = 0; i < trace.Count; i++)
        {
            if (i > 0) length -= Vector3.Distance(trace[i - 1], trace[i]);
            Vector3 into = i > 0 ? Maths.Normalised(trace[i] - trace[i - 1]) : default, on = i < trace.Count - 1 ? Maths.Normalised(trace[i + 1] - trace[i]) : default;
            var along = Maths.Normalised(into + on);
            var side = Maths.Normalised(Vector3.Cross(LiesFlat ? Vector3.UnitY : view.Eye - trace[i], along));
            // Round a bend the edge is farther out, or the line would get thin there.
            float bend = i == 0 || i == trace.Count - 1 ? 1 : 1 / MathF.Max(Vector3.Dot(along, on), 0.5f);
            var colour = Colour.Blend(StartColour, EndColour, 1 - length / total).Packed;
            // Counted from the end: who walks along the line does not push its texture before him.
            float at = -length / TileLength;
            int left = faces.Add(trace[i] - side * (Width / 2 * bend), colour, new(at, 0));
            int right = faces.Add(trace[i] + side * (Width / 2 * bend), colour, new(at, 1));
            if (before >= 0) faces.Fill(before, left, right, before + 1);
            before = left;
        }
    }

    /// <summary>Lays the line that is drawn through the points; answers its length.</summary>
    float Trace()
    {
        trace.Clear();
        float skip = StartsAfter, length = 0;
        for (int i = 0; i < Count; i++)
        {
            var corner = points[i];
            if (i == 0 || i == Count - 1 || Rounding <= 0)
            {
                Add(corner);
                continue;
            }
            Vector3 back = points[i - 1] - corner, on = points[i + 1] - corner;
            float reach = MathF.Min(Rounding, MathF.Min(back.Length(), on.Length()) / 2);
            Vector3 from = corner + Maths.Normalised(back) * reach, to = corner + Maths.Normalised(on) * reach;
            for (int step = 0; step <= StepsInBend; step++)
            {
                float part = (float)step / StepsInBend;
                Add(Vector3.Lerp(Vector3.Lerp(from, corner, part), Vector3.Lerp(corner, to, part), part));
            }
        }
        return length;

        void Add(Vector3 point)
        {
            if (trace.Count == 0)
            {
                trace.Add(point);
                return;
            }
            var last = trace[^1];
            float way = Vector3.Distance(last, point);
            if (way < 0.001f) return;
            if (skip > 0)
            {
                // Still before its start, which moves on.
                trace[0] = Vector3.Lerp(last, point, MathF.Min(skip / way, 1));
                skip -= way;
                if (skip >= 0) return;
                way = -skip;
            }
            trace.Add(point);
            length += way;
        }
    }
}
