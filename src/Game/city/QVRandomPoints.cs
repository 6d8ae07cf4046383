using System.Numerics;
using Engine;

namespace Game;

/// <summary>Hands out the places below it one after another, in a new order each round, so that people spread over them.</summary>
public sealed class QVRandomPoints : Component
{
    const int Swaps = 5;

    readonly List<SceneObject> _points = [];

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
        _points.AddRange(Object.Children);
        UtilShuffler.ShuffleList(_points, Swaps);
    }

    public IReadOnlyList<SceneObject> GetAllPoints() => Object.Children;

    public SceneObject? GetNearestPointFrom(Vector3 pos)
    {
        var nearest = new Nearest<SceneObject>(pos);
        for (int i = 0; i < Object.Children.Count; i++) nearest.Offer(Object.Children[i], Object.Children[i].Position);
        return nearest.Best;
    }
}
