using System.Numerics;
using Engine;

namespace Game;

/// <summary>The jar beside a counter. The saves hold the money; it shows how much there is.</summary>
public sealed partial class QVPfTipBox : QVPfInteractableObjectBase
{
    // The tip at which it looks full, and how far the money of an empty one lies below its place, in metres.
    const float _maxTip = 30, _fillAmountMin = -0.17f;
    const float FlightDuration = 0.75f, BumpDuration = 0.2f, BumpSize = 1.1f;
    static readonly Curve _patternMonveMove = Curve.Through((0, 0), (0.5f, 0.25f), (1, 0));

    SceneObject? _rootScale, _moneyMoveArrive, _rendererMoney;
    float _currentTip;

    public QVPfCounterBase? ConnectedCounterRef { get; set; }
    public QVEntityTypeContainer ConnectedCounterRefType => ConnectedCounterRef?.EntityType ?? QVEntityTypeContainer.None;

    protected override void _SetUp()
    {
        base._SetUp();
        (_rootScale, _moneyMoveArrive, _rendererMoney) = (Object.FindOwn("_rootScale"), Object.FindOwn("_moneyMoveArrive"), Object.FindOwn("_rendererMoney"));
        _RefreshFill();
    }

    /// <summary>It is small, and the counter lies all around: its sign and the air about the glass are it too.</summary>
    public override bool IsSeenAlong(Vector3 from, Vector3 direction) => true;

    public void SetCurrentTip(float tip)
    {
        _VerifyAwake();
        _currentTip = tip;
        _RefreshFill();
    }

    public void AddTip(float tip, SceneObject? source, bool byPlayer)
    {
        SetCurrentTip(_currentTip + tip);
        if (source is null || _moneyMoveArrive is null) return;
        if (Pool.PopupObject<QVPfEffectMoneyForTipBox>(QVObjectPoolItemType.QVPfEffectMoneyForTipBox, Object) is not { } money) return;
        money.Object.SetPose(source.Position, source.Rotation);
        money.DOMoveTo(_moneyMoveArrive, _patternMonveMove, FlightDuration, () =>
        {
            money.DestroySelf();
            if (byPlayer) Audio.PlaySfxCashCentButtonClick();
            ShowScaleEffect();
        });
    }

    public void ShowScaleEffect()
    {
        if (_rootScale is null) return;
        Tweens.StopOf(_rootScale);
        _rootScale.LocalScale = Vector3.One;
        _rootScale.ScaleTo(BumpSize, BumpDuration).With(Ease.InOutSine).Repeat(2, swing: true);
    }

    /// <summary>What is not in the box yet lies below it, in the counter.</summary>
    void _RefreshFill() => _rendererMoney?.LocalPosition = new(0, _fillAmountMin * (1 - Math.Clamp(_currentTip / _maxTip, 0, 1)), 0);

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        QVActionMenuType.WithFreeHands(QVActionMenuType.QVType.TipBox_Collect, VRToolBox, holdingBox);

    public override void Cleanup()
    {
        base.Cleanup();
        SetCurrentTip(0);
    }
}
