/*
 * Hands out places to objects and remembers who has which. OccupyPoint looks for the caller's
 * present place, then for a new one through _Find, and records it until TryToUnoccupyPoint or
 * Cleanup. Objects that wait are only counted, apart from the places. An index of -1 stands for no
 * place throughout, and GetPointAt turns it into null.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Places that may each take several things, beginning behind the last one that is taken.</summary>
public sealed class QVOccupiablePoints : Component
{
    public SceneObject[] _allPoints = [];

    /// <summary>
    /// From occupant to the index of its place; several occupants may have the same index when
    /// sharing is allowed.
    /// </summary>
    readonly Dictionary<SceneObject, int> _occupiedPointCache = [];
    readonly HashSet<SceneObject> _waitingObject = [];
    readonly List<int> _remainedPointIndexForRandomPeek = [];

    /// <summary>None when all are taken, unless they may be shared. What has a place already keeps it.</summary>
    public SceneObject? OccupyPoint(SceneObject? occupyingObject, bool occupyRandomly, bool allowDuplicatePoints)
    {
        if (IsFull() && !allowDuplicatePoints) return null;
        if (GetPointAt(GetOccupyedPointIndex(occupyingObject)) is { } own) return own;
        int index = _Find(occupyRandomly, allowDuplicatePoints);
        // Without an occupant the place is returned but not recorded, so it stays free.
        if (index >= 0 && occupyingObject is not null) _occupiedPointCache[occupyingObject] = index;
        return GetPointAt(index);
    }

    /// <summary>The place that a newcomer might get.</summary>
    public SceneObject? PeekPoint() => GetPointAt(_Find(true, false));

    /// <summary>Goes through all places in a mixed order, taken or not.</summary>
    public SceneObject PeekRandomPoint() =>
        GetPointAt(QVEntityTypePointsByPoint.Draw(_remainedPointIndexForRandomPeek, _allPoints.Length)) ?? Object;

    int _Find(bool occupyRandomly, bool allowDuplicatePoints) =>
        QVEntityTypePointsByPoint.FindTail(_allPoints.Length, _IsFree, occupyRandomly, allowDuplicatePoints);

    bool _IsFree(int index) => !_occupiedPointCache.ContainsValue(index);

    public void TryToUnoccupyPoint(SceneObject? occupyingObject)
    {
        if (occupyingObject is not null) _occupiedPointCache.Remove(occupyingObject);
    }

    /// <summary>
    /// Shared places count once: occupants at 0, 0 and 1 fill two of three places. With no places
    /// at all it is full from the start.
    /// </summary>
    public bool IsFull() => _occupiedPointCache.Values.Distinct().Count() >= _allPoints.Length;
    public int GetOccupyedPointIndex(SceneObject? occupyingObject) =>
        occupyingObject is not null && _occupiedPointCache.TryGetValue(occupyingObject, out int index) ? index : -1;
    public int GetPointCount() => _allPoints.Length;
    public SceneObject? GetPointAt(int index) => _allPoints.ElementAtOrDefault(index);
    /// <summary>
    /// Counts occupants, so two that share a place make 2.
    /// </summary>
    public int GetCurrentOccuypingPointCount() => _occupiedPointCache.Count;
    public int GetEmptyPointInFrontOf(int index) => index > 0 && _IsFree(index - 1) ? index - 1 : -1;

    /// <summary>
    /// With no places MinBy finds null, and the result is -1.
    /// </summary>
    public int GetNearestPointIndex(Vector3 posFrom) =>
        Array.IndexOf(_allPoints, _allPoints.MinBy(point => Vector3.DistanceSquared(point.Position, posFrom)));

    public void WaitingObject_Register(SceneObject obj) => _waitingObject.Add(obj);
    public void WaitingObject_Unregister(SceneObject obj) => _waitingObject.Remove(obj);
    public int WaitingObject_GetCount() => _waitingObject.Count;

    public void Cleanup()
    {
        _occupiedPointCache.Clear();
        _waitingObject.Clear();
    }
}
