using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Where the staff stand while there is nothing to do: one person at each point. A point belongs to one trade, or to all (None).
/// Also places that guests only pass.
/// </summary>
public sealed partial class QVStaffReadyPoints : Component
{
    public QVStaffReadyPointRoleInfo[] _initialReadyPointInfoByRole = [];

    readonly Dictionary<QVStaffType.QVKind, List<SceneObject>> _allPointsByRole = [];
    readonly Dictionary<SceneObject, SceneObject> _occupiedPoints = [], _occupiedPointsReverse = [];
    readonly List<SceneObject> _leftInRound = [];
    bool _awakeVerified;

    protected override void OnCreate() => _VerifyAwake();

    void _VerifyAwake()
    {
        if (_awakeVerified) return;
        _awakeVerified = true;
        foreach (var (role, group) in _initialReadyPointInfoByRole) AddReadyPoints(role, group.GetAllPoints());
    }

    /// <summary>To read only.</summary>
    public List<SceneObject> GetAllPoints(QVStaffType.QVKind kind)
    {
        _VerifyAwake();
        if (!_allPointsByRole.TryGetValue(kind, out var points)) _allPointsByRole[kind] = points = [];
        return points;
    }

    /// <summary>A point that some trade has already stays with it.</summary>
    public void AddReadyPoints(QVStaffType.QVKind kind, IEnumerable<SceneObject> points)
    {
        var own = GetAllPoints(kind);
        foreach (var point in points)
            if (!_allPointsByRole.Values.Any(known => known.Contains(point))) own.Add(point);
    }

    public void AddReadyPointsFrom(QVStaffReadyPoints? other)
    {
        if (other is null || other == this) return;
        other._VerifyAwake();
        foreach (var (kind, points) in other._allPointsByRole) AddReadyPoints(kind, points);
    }

    /// <summary>One for all after the other, in a new order each round, so that people spread over them; its own place when there are none.</summary>
    public SceneObject GetRandomPointWithMinimalOverlap()
    {
        if (_leftInRound.Count == 0) _leftInRound.AddRange(GetAllPoints(QVStaffType.QVKind.None));
        if (_leftInRound.Count == 0) return Object;
        int index = RandomGenerator.Instance.GetRange(0, _leftInRound.Count);
        var next = _leftInRound[index];
        _leftInRound.RemoveAt(index);
        return next;
    }

    /// <summary>The one that he has already, else the nearest that is free; none when all are taken.</summary>
    public SceneObject? OccupyNearestPoint(QVStaffType.QVKind kind, SceneObject occupyingObject, Vector3 position)
    {
        if (GetOccupyingPoint(occupyingObject) is { } own) return own;
        var nearest = new Nearest<SceneObject>(position);
        foreach (var point in GetAllPoints(kind))
            if (!_occupiedPoints.ContainsKey(point)) nearest.Offer(point, point.Position);
        return _Occupy(nearest.Best, occupyingObject);
    }

    SceneObject? _Occupy(SceneObject? free, SceneObject occupyingObject)
    {
        if (free is not null) (_occupiedPoints[free], _occupiedPointsReverse[occupyingObject]) = (occupyingObject, free);
        return free;
    }

    public void TryToUnoccupytPoint(SceneObject occupyingObject)
    {
        if (_occupiedPointsReverse.Remove(occupyingObject, out var point)) _occupiedPoints.Remove(point);
    }

    public SceneObject? GetOccupyingPoint(SceneObject occupyingObject) => _occupiedPointsReverse.GetValueOrDefault(occupyingObject);
}
