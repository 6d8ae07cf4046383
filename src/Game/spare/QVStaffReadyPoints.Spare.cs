using Engine;

namespace Game;

/// <summary>Points by chance.</summary>
public sealed partial class QVStaffReadyPoints
{
    /// <summary>The one that he has already, else any that is free; none when all are taken.</summary>
    public SceneObject? OccupyRandomPoint(QVStaffType.QVKind kind, SceneObject occupyingObject) => GetOccupyingPoint(occupyingObject)
        ?? _Occupy(_AnyOf(GetAllPoints(kind).FindAll(point => !_occupiedPoints.ContainsKey(point))), occupyingObject);

    /// <summary>Any of them, taken or not; none without points.</summary>
    public SceneObject? PeekRandomPoint(QVStaffType.QVKind kind = QVStaffType.QVKind.None) => _AnyOf(GetAllPoints(kind));

    static SceneObject? _AnyOf(List<SceneObject> points) => points.Count > 0 ? points[RandomGenerator.Instance.GetRange(0, points.Count)] : null;
}
