using System.Numerics;
using Engine;

namespace Game;

/// <summary>A stream of liquid that swells, flows and dries up. It hangs down however its vessel is tilted.</summary>
public sealed class QVPfEffectLiquidDrip : QVObjectPoolItemBase
{
    enum _Status { None, StartFlow, StopFlow }

    public SceneObject? _pivot;
    public MeshRenderer? _rendererLiquid;
    public float _flowAmountEmpty = 0.001f, _flowAmountFull = 0.99f;
    public Curve? _curveFlowAmoutFulling, _curveFlowAmoutEmptying;
    /// <summary>Seconds until it flows, and until it has stopped.</summary>
    public float _durationDrip = 0.2f;
    public bool _useLookingAtFloor = true;

    _Status _dripStatus;
    bool _flagDrip;
    float _elapsed;

    public bool IsDripping() => _dripStatus == _Status.StartFlow;
    public void SetLiquidDripColor(Colour colour) => _rendererLiquid?.Tint = colour;

    protected override void OnCreate() => CleanupObjectPool();

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        (_dripStatus, _flagDrip) = (_Status.None, false);
        _ShowFlow(_flowAmountEmpty);
        _pivot?.SetActive(false);
    }

    public void StartLiquidFlow()
    {
        _pivot?.SetActive(true);
        (_dripStatus, _flagDrip, _elapsed) = (_Status.StartFlow, true, 0);
    }

    public void StopLiquidFlow() => (_dripStatus, _flagDrip, _elapsed) = (_Status.StopFlow, true, 0);

    // As wide as much flows.
    void _ShowFlow(float amount) => _rendererLiquid?.Object.LocalScale = new(amount, 1, amount);

    protected override void OnFrame()
    {
        if (_flagDrip) _Change();
        if (_useLookingAtFloor && _dripStatus != _Status.None) _pivot?.LocalEuler = new(-Euler.X, 0, 0);
    }

    void _Change()
    {
        _elapsed += Time.Delta;
        float part = Math.Clamp(_elapsed / _durationDrip, 0, 1);
        var curve = IsDripping() ? _curveFlowAmoutFulling : _curveFlowAmoutEmptying;
        float change = Math.Clamp(curve?.At(part) ?? part, 0, 1);
        _ShowFlow(_flowAmountEmpty + (_flowAmountFull - _flowAmountEmpty) * (IsDripping() ? change : 1 - change));
        if (part < 1) return;
        _flagDrip = false;
        if (!IsDripping()) _pivot?.SetActive(false);
    }
}
