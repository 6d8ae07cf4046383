/*
 * Wires the video button of a gift card and writes the amount on it. A press hands over this
 * component, from which the page reads RewardType.
 */
using System.Globalization;
using Engine;
using static Game.QVRewardElement;

namespace Game;

/// <summary>The button by which a gift of the bank is taken.</summary>
public sealed class QVPfUIStoreADItemButton : Component
{
    public QVRewardADType _rewardType = QVRewardADType.None;
    public Label? _textFreeAmount;
    public QVPfUISimpleButton? _btnAD;

    public QVRewardADType RewardType => _rewardType;
    public Action<QVPfUIStoreADItemButton>? OnButtonClicked { get; set; }

    protected override void OnCreate()
    {
        _btnAD!.OnButtonClicked = _ => OnButtonClicked?.Invoke(this);
        // Any type but FreeMoneyInBank gets the energy amount, even None, so the type must be set
        // before this runs.
        float amount = _rewardType == QVRewardADType.FreeMoneyInBank ? Define.RV_FreeCashInBank : Define.RV_FreeEnergyInBank;
        _textFreeAmount!.Text = string.Create(CultureInfo.InvariantCulture, $"+{amount}");
    }

    public void SetEnabled(bool enabled) => _btnAD!.SetEnabled(enabled);
}
