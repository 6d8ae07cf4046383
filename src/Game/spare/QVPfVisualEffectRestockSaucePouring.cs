using System.Numerics;
using Engine;

namespace Game;

/// <summary>A bottle that hops to its place, opens, tips over and pours.</summary>
public sealed class QVPfVisualEffectRestockSaucePouring : QVPfVisualEffectRestockBase
{
    const float _move = 0.8f, _half = 0.5f, _rest = 0.1f;
    static readonly Vector3 _down = new(90, 0, 0);

    /// <summary>Degrees.</summary>
    public Vector3 _pouringStartLocalAngle, _pouringEndLocalAngle = new(0, 0, 120), _lidClosedLocalAngle, _lidOpenLocalAngle;
    public SceneObject? _lid, _pouringLiquidRoot;
    public Vector3 _liquidScaleFrom = new(1, 1, 0), _liquidScaleTo = Vector3.One;

    public override void StartVisualEffect(Vector3 from, Vector3 to, float duration) => Begin(_Pour(from, to, duration));

    IEnumerator<Wait> _Pour(Vector3 from, Vector3 to, float duration)
    {
        var angle = LocalEuler;
        yield return Wait.Until(Hop(from, to, _move * duration, part => LocalEuler = Vector3.Lerp(angle, _pouringStartLocalAngle, part)));
        yield return Wait.Until(Over(_half * duration, part =>
        {
            LocalEuler = Vector3.Lerp(_pouringStartLocalAngle, _pouringEndLocalAngle, part);
            _OpenLid(part);
        }));
        yield return Wait.Until(Over(_half * duration, part =>
        {
            _ShowLiquid(part);
            _pouringLiquidRoot?.Euler = _down;
        }));
        yield return Wait.Seconds(_rest);
    }

    void _OpenLid(float part) => _lid?.LocalEuler = Vector3.Lerp(_lidClosedLocalAngle, _lidOpenLocalAngle, part);
    void _ShowLiquid(float part) => _pouringLiquidRoot?.LocalScale = Vector3.Lerp(_liquidScaleFrom, _liquidScaleTo, part);

    protected override void Reset()
    {
        base.Reset();
        LocalEuler = _pouringStartLocalAngle;
        _OpenLid(0);
        _ShowLiquid(0);
    }
}
