using System.Numerics;
using Engine;

namespace Game;

/// <summary>The places for what a field, a basket or a net holds. It knows who is where; the holder moves the things there.</summary>
public abstract partial class QVEntityTypePointsBase : Component
{
    /// <summary>Below 0 there is no end.</summary>
    public int _maxCapacity = -1;

    readonly Dictionary<QVPfEntityBase, int> _occupiedPointCache = [];
    // An index is in it only while something is there.
    readonly Dictionary<int, HashSet<QVPfEntityBase>> _occupiedPointIndexCache = [];
    int _lastOccupiedPointIndex = -1;

    /// <summary>Forgets everything; the things are the holder's.</summary>
    public void Cleanup()
    {
        _occupiedPointCache.Clear();
        _occupiedPointIndexCache.Clear();
        _lastOccupiedPointIndex = -1;
    }

    public bool IsEmpty() => _occupiedPointCache.Count == 0;
    public virtual bool IsFull() => _maxCapacity >= 0 && _occupiedPointCache.Count >= _maxCapacity;
    public abstract int GetTotalPointCount();
    public int GetOccupyingObjectCount() => _occupiedPointCache.Count;

    public int GetOccupyedPointIndex(QVPfEntityBase? occupyingObject) =>
        occupyingObject is not null && _occupiedPointCache.TryGetValue(occupyingObject, out int index) ? index : -1;

    /// <summary>The place, or -1. What has one already keeps it.</summary>
    public int TryToOccupyPoint(QVPfEntityBase? occupyingObject, bool occupyRandomly, bool allowDuplicatePoints)
    {
        if (occupyingObject is null) return -1;
        if (GetOccupyedPointIndex(occupyingObject) is >= 0 and var own) return own;
        int index = _FindPoint(occupyRandomly, allowDuplicatePoints);
        if (index < 0) return -1;
        _Record(occupyingObject, index);
        _TakeIn(occupyingObject, index);
        return index;
    }

    protected abstract int _FindPoint(bool occupyRandomly, bool allowDuplicatePoints);
    /// <summary>Hangs a thing where it belongs, in the pose that it has in the world.</summary>
    protected abstract void _TakeIn(QVPfEntityBase thing, int index);
    /// <summary>Its place is free already.</summary>
    protected abstract void _LetGo(QVPfEntityBase thing, int index, SceneObject? parentTo);

    public int TryToUnoccupyPoint(QVPfEntityBase? occupyingObject, SceneObject? parentTo)
    {
        int index = GetOccupyedPointIndex(occupyingObject);
        if (index < 0) return -1;
        _Forget(occupyingObject!, index);
        _LetGo(occupyingObject!, index, parentTo);
        return index;
    }

    /// <summary>Takes one of the things that are there.</summary>
    public QVPfEntityBase? TryToUnoccupyPoint(int occupyingPointIndex, SceneObject? parentTo)
    {
        var thing = PeekOccupyingObjectAt(occupyingPointIndex)?.First();
        TryToUnoccupyPoint(thing, parentTo);
        return thing;
    }

    protected void _Record(QVPfEntityBase thing, int index)
    {
        _occupiedPointCache[thing] = index;
        if (PeekOccupyingObjectAt(index) is { } others) others.Add(thing);
        else _occupiedPointIndexCache[index] = [thing];
        _lastOccupiedPointIndex = Math.Max(_lastOccupiedPointIndex, index);
    }

    protected void _Forget(QVPfEntityBase thing, int index)
    {
        _occupiedPointCache.Remove(thing);
        var there = _occupiedPointIndexCache[index];
        there.Remove(thing);
        if (there.Count > 0) return;
        _occupiedPointIndexCache.Remove(index);
        if (index != _lastOccupiedPointIndex) return;
        _lastOccupiedPointIndex = -1;
        foreach (int other in _occupiedPointIndexCache.Keys) _lastOccupiedPointIndex = Math.Max(_lastOccupiedPointIndex, other);
    }

    protected bool _IsFree(int index) => !_occupiedPointIndexCache.ContainsKey(index);

    /// <summary>The sets are the registry's own: for reading.</summary>
    public HashSet<QVPfEntityBase>? PeekOccupyingObjectAt(int index) => _occupiedPointIndexCache.GetValueOrDefault(index);
    /// <summary>What lies at the last place that is taken.</summary>
    public HashSet<QVPfEntityBase>? PeekOccupyingObject() => PeekOccupyingObjectAt(_lastOccupiedPointIndex);
    public int PeekOccupyingObjectIndex() => _lastOccupiedPointIndex;

    public abstract Vector3 GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType);
    public abstract Quaternion GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType);
}
