using Engine;

namespace Game;

/// <summary>A small gift beside a balance.</summary>
public sealed class QVPfUIStoreADItemButton : Component
{
    public QVRewardElement.QVRewardADType _rewardType = QVRewardElement.QVRewardADType.None;
    public Label? _textTitle, _textFreeAmount;
    public QVPfUISimpleButton? _btnAD;

    public QVRewardElement.QVRewardADType RewardType => _rewardType;
    public Action<QVPfUIStoreADItemButton>? OnButtonClicked { get; set; }

    public void SetEnabled(bool enabled) => _btnAD?.SetEnabled(enabled);
}
