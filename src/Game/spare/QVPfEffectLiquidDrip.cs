using Engine;

namespace Game;

/// <summary>A stream of liquid that swells, flows and dries up. It hangs down however its vessel is tilted.</summary>
public sealed class QVPfEffectLiquidDrip : QVObjectPoolItemBase
{
    enum _Status { None, StartFlow, StopFlow }

    public SceneObject? _pivot;
    public MeshRenderer? _rendererLiquid;
    public float _flowAmountEmpty = 0.001f, _flowAmountFull = 0.99f;
    /// <summary>Where the liquid is: still in the vessel, all the way down, or all past.</summary>
    public float _liquidBegin, _liquidFull = 0.5f, _liquidEnd = 1;
    public Curve? _curveFlowAmoutFulling, _curveFlowAmoutEmptying, _curveFillFulling, _curveFillEmptying;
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
        _ShowFlow(_flowAmountEmpty, _liquidBegin);
        _pivot?.SetActive(false);
    }

    public void StartLiquidFlow()
    {
        _pivot?.SetActive(true);
        (_dripStatus, _flagDrip, _elapsed) = (_Status.StartFlow, true, 0);
    }

    public void StopLiquidFlow() => (_dripStatus, _flagDrip, _elapsed) = (_Status.StopFlow, true, 0);

    // As wide as much flows, and as long as it has come.
    void _ShowFlow(float amount, float liquid)
    {
        float length = MathF.Min((liquid - _liquidBegin) / (_liquidFull - _liquidBegin), (_liquidEnd - liquid) / (_liquidEnd - _liquidFull));
        _rendererLiquid?.Object.LocalScale = new(amount, length, amount);
    }

    protected override void OnFrame()
    {
        if (_flagDrip) _Change();
        if (_useLookingAtFloor && _dripStatus != _Status.None) _pivot?.LocalEuler = new(-Euler.X, 0, 0);
    }

    void _Change()
    {
        _elapsed += Time.Delta;
        float part = Math.Clamp(_elapsed / _durationDrip, 0, 1);
        if (IsDripping()) _ShowFlow(Along(_curveFlowAmoutFulling, _flowAmountEmpty, _flowAmountFull), Along(_curveFillFulling, _liquidBegin, _liquidFull));
        else _ShowFlow(Along(_curveFlowAmoutEmptying, _flowAmountFull, _flowAmountEmpty), Along(_curveFillEmptying, _liquidFull, _liquidEnd));
        if (part < 1) return;
        _flagDrip = false;
        if (!IsDripping()) _pivot?.SetActive(false);

        float Along(Curve? curve, float from, float to) => float.Lerp(from, to, Math.Clamp(curve?.At(part) ?? part, 0, 1));
    }
}
