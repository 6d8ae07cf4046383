using Engine;

namespace Game;

public sealed partial class QVRandomPoints
{
    /// <summary>Of those that are left in this round.</summary>
    public SceneObject? GetPointAt(int index)
    {
        _Refill();
        return index >= 0 && index < _points.Count ? _points[index] : null;
    }

    public IReadOnlyList<SceneObject> GetAllPoints() => _originalPoints;

    /// <summary>They come last in this round; one that it has already stays as it is.</summary>
    public void AddPoints(IEnumerable<SceneObject> points)
    {
        _Refill();
        foreach (var point in points)
        {
            if (_originalPoints.Contains(point)) continue;
            _originalPoints.Add(point);
            _points.Add(point);
        }
    }
}
