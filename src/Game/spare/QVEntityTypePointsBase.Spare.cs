using System.Numerics;

namespace Game;

public abstract partial class QVEntityTypePointsBase
{
    /// <summary>A list of its own, so that things may leave while one goes through it; none when there are none.</summary>
    public Dictionary<int, HashSet<QVPfEntityBase>>? GetAllOccupyingObjects() =>
        IsEmpty() ? null : _occupiedPointIndexCache.ToDictionary(static one => one.Key, static one => one.Value.ToHashSet());
    public abstract Vector3 GetPositionOfIndex(int index, QVEntityTypeContainer entityType);
    public abstract Quaternion GetRotationOfIndex(int index, QVEntityTypeContainer entityType);
}
