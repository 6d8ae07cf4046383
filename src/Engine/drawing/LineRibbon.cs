using System.Numerics;

namespace Engine;

/// <summary>A line through points of the world, with a texture that repeats along it.</summary>
public sealed class LineRibbon : FaceRenderer
{
    Vector3[] points = [];

    public int Count { get; private set; }
    public float Width { get; set; } = 0.1f;
    public Colour StartColour { get; set; } = Colour.White;
    public Colour EndColour { get; set; } = Colour.White;
    /// <summary>Lies on the ground instead of turning its flat side to the eye.</summary>
    public bool LiesFlat { get; set; }
    /// <summary>Metres after which the texture begins again.</summary>
    public float TileLength { get; set; } = 1;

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
        if (Count < 2) return;
        float length = 0;
        int before = -1;
        for (int i = 0; i < Count; i++)
        {
            if (i > 0) length += Vector3.Distance(points[i - 1], points[i]);
            Vector3 into = i > 0 ? Maths.Normalised(points[i] - points[i - 1]) : default, on = i < Count - 1 ? Maths.Normalised(points[i + 1] - points[i]) : default;
            var along = Maths.Normalised(into + on);
            var side = Maths.Normalised(Vector3.Cross(LiesFlat ? Vector3.UnitY : view.Eye - points[i], along));
            // Round a bend the edge is farther out, or the line would get thin there.
            float bend = i == 0 || i == Count - 1 ? 1 : 1 / MathF.Max(Vector3.Dot(along, on), 0.5f);
            var colour = Colour.Blend(StartColour, EndColour, (float)i / (Count - 1)).Packed;
            float at = length / TileLength;
            int left = faces.Add(points[i] - side * (Width / 2 * bend), colour, new(at, 0));
            int right = faces.Add(points[i] + side * (Width / 2 * bend), colour, new(at, 1));
            if (before >= 0) faces.Fill(before, left, right, before + 1);
            before = left;
        }
    }
}
