using Engine;

namespace Game;

/// <summary>Places where people wait. Place 0 is the front; with an order, who comes new stands behind the last one.</summary>
public sealed partial class QVCustomerWaitLine : Component
{
    const int Swaps = 5;

    public bool _waitPointHasOrder = true;

    readonly Dictionary<SceneObject, int> _occupiedPointCache = [];
    readonly Dictionary<int, SceneObject> _occupiedPointIndexCache = [];
    readonly HashSet<SceneObject> _waitingObject = [];

    SceneObject[] _WaitPoints => field ??= Object.FindOwnRow("_waitPoints");

    /// <summary>None when the line is full.</summary>
    public SceneObject? OccupyPoint(SceneObject? occupyingObject)
    {
        if (occupyingObject is null) return PeekPoint();
        if (GetWaitPointAt(GetOccupyedPointIndex(occupyingObject)) is { } own) return own;
        int index = _FindFreePoint();
        if (index >= 0) (_occupiedPointCache[occupyingObject], _occupiedPointIndexCache[index]) = (index, occupyingObject);
        return GetWaitPointAt(index);
    }

    public SceneObject? OccupyTail(SceneObject? occupyingObject) => OccupyPoint(occupyingObject);

    /// <summary>The place that a newcomer would get.</summary>
    public SceneObject? PeekPoint() => GetWaitPointAt(_FindFreePoint());

    int _FindFreePoint()
    {
        if (IsFull()) return -1;
        if (!_waitPointHasOrder)
        {
            var free = Enumerable.Range(0, GetWaitPointCount()).Where(index => !_occupiedPointIndexCache.ContainsKey(index)).ToList();
            UtilShuffler.ShuffleList(free, Swaps);
            return free.Count > 0 ? free[0] : -1;
        }
        // Behind the last person; a gap in front of people belongs to them.
        int behind = GetWaitPointCount();
        while (behind > 0 && !_occupiedPointIndexCache.ContainsKey(behind - 1)) behind--;
        return behind < GetWaitPointCount() ? behind : -1;
    }

    public void UnoccupyPoint(SceneObject? occupyingObject)
    {
        if (occupyingObject is null || !_occupiedPointCache.Remove(occupyingObject, out int index)) return;
        // Somebody may have moved up onto it already.
        if (_occupiedPointIndexCache.GetValueOrDefault(index) == occupyingObject) _occupiedPointIndexCache.Remove(index);
    }

    /// <summary>The caller has made sure that the place is free.</summary>
    public void ChangeOccupyingPoint(SceneObject obj, int newWaitPointIndex)
    {
        UnoccupyPoint(obj);
        (_occupiedPointCache[obj], _occupiedPointIndexCache[newWaitPointIndex]) = (newWaitPointIndex, obj);
    }

    public int GetOccupyedPointIndex(SceneObject? occupyingObject) =>
        occupyingObject is not null && _occupiedPointCache.TryGetValue(occupyingObject, out int index) ? index : -1;

    public int GetWaitPointCount() => _WaitPoints.Length;
    public SceneObject? GetWaitPointAt(int index) => (uint)index < _WaitPoints.Length ? _WaitPoints[index] : null;
    public int GetCurrentOccuypingPointCount() => _occupiedPointCache.Count;
    /// <summary>-1 while somebody stands there.</summary>
    public int GetEmptyPointInFrontOf(int index) => index > 0 && !_occupiedPointIndexCache.ContainsKey(index - 1) ? index - 1 : -1;
    public bool IsFull() => _occupiedPointCache.Count >= GetWaitPointCount();

    public void Cleanup()
    {
        _occupiedPointCache.Clear();
        _occupiedPointIndexCache.Clear();
        _waitingObject.Clear();
    }
}
