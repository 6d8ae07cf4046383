using System.Numerics;
using Engine;

namespace Game;

/// <summary>Arrows on the ground that lead along the way from the player to the target of a task.</summary>
public sealed class QVPfGuideLineToTarget : QVObjectPoolItemBase
{
    /// <summary>Metres that an end may move before the way is looked for anew.</summary>
    const float _recalculateDistance = 0.01f;
    const float _speedMaterialOffsetFlow = 0.5f, DefaultRadius = 0.3f;

    public LineRibbon? _lineForeground;
    public float _lineHeight = 0.15f;

    readonly List<Vector3> _corners = [];
    SceneObject? _baseObject, _targetObject;
    Vector3 _lastBasePosition, _lastTargetPosition;
    float _radius = DefaultRadius, _flow;

    /// <summary>The radius is how far from the target walkable ground may begin. False without a way.</summary>
    public bool SetLine(SceneObject? baseObject, SceneObject? target, float radius)
    {
        if (baseObject is null) return false;
        (_baseObject, _targetObject, _flow) = (baseObject, target, 0);
        if (!_RefreshPathLine(radius)) return false;
        _radius = radius;
        return true;
    }

    bool _RefreshPathLine(float radius)
    {
        if (!_baseObject.IsAlive() || !_targetObject.IsAlive()) return false;
        var (from, to) = (_baseObject.Position, _targetObject.Position);
        // What is aimed at may hang in the air; one walks below it.
        if (!Navigation.Nearest(to with { Y = MathF.Min(to.Y, 0) }, radius, out var end, GroundUse.Anywhere) || !Navigation.FindPath(from, end, _corners, GroundUse.Anywhere))
        {
            _lineForeground!.Clear();
            return false;
        }
        _JoinCloseCorners(_lineForeground!.Width * 1.5f);
        var points = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_corners);
        foreach (ref var point in points) point.Y += _lineHeight;
        _lineForeground.SetPoints(points);
        (_lastBasePosition, _lastTargetPosition) = (from, to);
        return true;
    }

    /// <summary>The arrows would be crumpled between corners that lie closer together than they are long.</summary>
    void _JoinCloseCorners(float distance)
    {
        for (int i = _corners.Count - 1; i > 0 && _corners.Count > 2; i--)
        {
            if (Vector3.Distance(_corners[i - 1], _corners[i]) >= distance) continue;
            // Both ends stay where they are.
            if (i > 1 && i < _corners.Count - 1) _corners[i - 1] = (_corners[i - 1] + _corners[i]) / 2;
            _corners.RemoveAt(i == _corners.Count - 1 ? i - 1 : i);
        }
    }

    protected override void OnFrame()
    {
        if (_baseObject.IsAlive() && _targetObject.IsAlive() && (_HasMoved(_baseObject, _lastBasePosition) || _HasMoved(_targetObject, _lastTargetPosition))) _RefreshPathLine(_radius);
        _flow = Maths.Repeat(_flow - _speedMaterialOffsetFlow * Time.Delta, 1);
        _lineForeground!.Material?.SetOffset(Material.BaseMap, new(_flow, 0));
    }

    static bool _HasMoved(SceneObject end, Vector3 last) => Vector3.Distance(end.Position, last) >= _recalculateDistance;

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        _lineForeground!.Clear();
        (_baseObject, _targetObject, _radius) = (null, null, DefaultRadius);
        (_lastBasePosition, _lastTargetPosition) = (Vector3.Zero, Vector3.Zero);
    }
}
