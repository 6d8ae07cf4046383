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
        if (_points.Count == 0)
        {
            _points.AddRange(Object.Children);
            UtilShuffler.ShuffleList(_points, Swaps);
        }
        if (_points is not [.., var next]) return null;
        _points.RemoveAt(_points.Count - 1);
        return next;
    }
}
