using System.Numerics;
using Engine;

namespace Game;

/// <summary>Hands out the places below it and those that were added one after another, in a new order each round, so that people spread over them.</summary>
public sealed class QVRandomPoints : Component
{
    const int Swaps = 5;

    readonly List<SceneObject> _points = [];

    List<SceneObject> _originalPoints => field ??= [.. Object.Children];

    /// <summary>None when there are no places at all.</summary>
    public SceneObject? GetNextRandomPoint()
    {
        _Refill();
        if (_points is not [var next, ..]) return null;
        _points.RemoveAt(0);
        return next;
    }

    /// <summary>Of those that are left in this round.</summary>
    public SceneObject? GetPointAt(int index)
    {
        _Refill();
        return index >= 0 && index < _points.Count ? _points[index] : null;
    }

    void _Refill()
    {
        if (_points.Count > 0) return;
        _points.AddRange(_originalPoints);
        UtilShuffler.ShuffleList(_points, Swaps);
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

    public SceneObject? GetNearestPointFrom(Vector3 pos)
    {
        var nearest = new Nearest<SceneObject>(pos);
        foreach (var point in _originalPoints) nearest.Offer(point, point.Position);
        return nearest.Best;
    }
}
