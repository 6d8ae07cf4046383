using System.Numerics;
using Engine;

namespace Game;

/// <summary>Hands out the places below it and those that were added one after another, in a new order each round, so that people spread over them.</summary>
public sealed partial class QVRandomPoints : Component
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

    void _Refill()
    {
        if (_points.Count > 0) return;
        _points.AddRange(_originalPoints);
        UtilShuffler.ShuffleList(_points, Swaps);
    }

    public SceneObject? GetNearestPointFrom(Vector3 pos)
    {
        var nearest = new Nearest<SceneObject>(pos);
        foreach (var point in _originalPoints) nearest.Offer(point, point.Position);
        return nearest.Best;
    }
}
