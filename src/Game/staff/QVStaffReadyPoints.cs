using System.Numerics;
using Engine;

namespace Game;

/// <summary>Where the staff stand while there is nothing to do: one person at each point. A point belongs to one trade, or to all (None).</summary>
public sealed class QVStaffReadyPoints : Component
{
    public QVStaffReadyPointRoleInfo[] _initialReadyPointInfoByRole = [];
    public QVStaffReadyPointInfo[] _initialReadyPointInfo = [];

    public List<SceneObject> GetAllPoints(QVStaffType.QVKind kind) => [];
    public void AddReadyPoint(QVStaffType.QVKind kind, SceneObject? point) { }
    public void AddReadyPoints(QVStaffType.QVKind kind, IEnumerable<SceneObject> points) { }
    public void AddReadyPointsFrom(QVStaffReadyPoints? other) { }

    /// <summary>When all are taken, any of them, without holding it.</summary>
    public SceneObject? OccupyNearestPoint(QVStaffType.QVKind kind, SceneObject? occupyingObject, Vector3 position) => null;
    public SceneObject? OccupyRandomPoint(QVStaffType.QVKind kind, SceneObject? occupyingObject) => null;
    public void TryToUnoccupytPoint(SceneObject? occupyingObject) { }
    public SceneObject? GetOccupyingPoint(SceneObject? occupyingObject) => null;

    public SceneObject? PeekRandomPoint(QVStaffType.QVKind kind = QVStaffType.QVKind.None) => null;
    /// <summary>Another one each time until all had their turn; without points its own object.</summary>
    public SceneObject GetRandomPointWithMinimalOverlap() => Object;
    public void CleanupPoints() { }
}
