using System.Numerics;
using Engine;

namespace Game;

/// <summary>Several stretches of road as one smooth way.</summary>
public sealed class QVRoadPath
{
    /// <summary>Degrees by which the way may bend at a point.</summary>
    const float _mostBend = 0.3f;
    const int _mostHalvings = 10;

    public IReadOnlyList<Vector3> Points { get; private set; } = [];

    /// <summary>Each stretch begins where the one before it ends. They are measured from the object, if there is one.</summary>
    public bool BuildPath(IReadOnlyList<IReadOnlyList<Vector3>> paths, SceneObject? transformOfPath = null)
    {
        if (paths.Count == 0) return false;
        List<Vector3> corners = [.. paths[0], .. paths.Skip(1).SelectMany(static path => path.Skip(1))];
        List<Vector3> points = [.. corners.Take(1)];
        for (int i = 0; i + 1 < corners.Count; i++)
        {
            var (from, to) = (corners[i], corners[i + 1]);
            // The slope at a corner is that between its neighbours.
            var (leaving, coming) = ((to - corners[Math.Max(i - 1, 0)]) / 2, (corners[Math.Min(i + 2, corners.Count - 1)] - from) / 2);
            _Cut(points, part => _At(from, to, leaving, coming, part), 0, 1, from, to, 0);
        }
        Points = transformOfPath is null ? points : [.. points.Select(transformOfPath.ToWorld)];
        return true;
    }

    public void Clear() => Points = [];

    static void _Cut(List<Vector3> points, Func<float, Vector3> curve, float begin, float end, Vector3 from, Vector3 to, int depth)
    {
        float middle = (begin + end) / 2;
        var between = curve(middle);
        var (first, second) = (Vector3.Normalize(between - from), Vector3.Normalize(to - between));
        // The sine: so near to a straight line the cosine has no digits left.
        if (depth < _mostHalvings && Vector3.Cross(first, second).Length() > MathF.Sin(_mostBend * MathF.PI / 180))
        {
            _Cut(points, curve, begin, middle, from, between, depth + 1);
            _Cut(points, curve, middle, end, between, to, depth + 1);
        }
        else points.Add(to);
    }

    static Vector3 _At(Vector3 from, Vector3 to, Vector3 leaving, Vector3 coming, float t) =>
        (2 * t * t * t - 3 * t * t + 1) * from + (t * t * t - 2 * t * t + t) * leaving + (3 * t * t - 2 * t * t * t) * to + (t * t * t - t * t) * coming;
}
