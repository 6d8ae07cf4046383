using System.Numerics;
using Engine;

namespace Game;

/// <summary>The places for what a field, a basket or a net holds. It knows who is where; the holder moves the things there.</summary>
public abstract class QVEntityTypePointsBase : Component
{
    /// <summary>Below 0 there is no end.</summary>
    public int _maxCapacity = -1;

    public abstract void Cleanup();
    public abstract bool IsEmpty();
    public abstract bool IsFull();
    /// <summary>The place, or -1.</summary>
    public abstract int TryToOccupyPoint(QVPfEntityBase? occupyingObject, bool occupyRandomly, bool allowDuplicatePoints);
    public abstract int TryToUnoccupyPoint(QVPfEntityBase? occupyingObject, SceneObject? parentTo);
    public abstract QVPfEntityBase? TryToUnoccupyPoint(int occupyingPointIndex, SceneObject? parentTo);
    public abstract int GetOccupyedPointIndex(QVPfEntityBase? occupyingObject);
    public abstract int GetTotalPointCount();
    public abstract HashSet<QVPfEntityBase>? PeekOccupyingObjectAt(int index);
    public abstract HashSet<QVPfEntityBase>? PeekOccupyingObject();
    public abstract int PeekOccupyingObjectIndex();
    public abstract Dictionary<int, HashSet<QVPfEntityBase>>? GetAllOccupyingObjects();
    public abstract int GetOccupyingObjectCount();
    public abstract Vector3 GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType);
    public abstract Quaternion GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType);
    public abstract Vector3 GetPositionOfIndex(int index, QVEntityTypeContainer entityType);
    public abstract Quaternion GetRotationOfIndex(int index, QVEntityTypeContainer entityType);
}
