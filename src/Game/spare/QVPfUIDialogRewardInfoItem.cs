/*
 * Shows one reward as an icon and a coloured text. The icon follows the type, and Written chooses
 * between a chance and an amount.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>What a reward is and how much of it, or how probable it is.</summary>
public sealed class QVPfUIDialogRewardInfoItem : Component
{
    public Image? _imgIcon;
    public Label? _textValue;

    public void SetRewardInfo(QVDialogRewardDataInfo rewardData)
    {
        // Money, energy and gems borrow the icons of the matching ways to pay; other types pass
        // null.
        _imgIcon?.Show(rewardData.RewardType switch
        {
            QVRewardType.QVReward.Money => Icons.Of(QVPurchaseMethodType.QVType.ByMoney),
            QVRewardType.QVReward.Energy => Icons.Of(QVPurchaseMethodType.QVType.ByEnergy),
            QVRewardType.QVReward.Gem => Icons.Of(QVPurchaseMethodType.QVType.ByGem),
            _ => null,
        });
        _textValue?.Text = Written(rewardData);
    }

    /// <summary>
    /// The arms are tried in order, so a chance below 1 hides the amount: 0.125 gives 12.5%. At 1
    /// or more, 50 to 50 gives 50, and 50 to 100 gives 50+.
    /// </summary>
    public static string Written(QVDialogRewardDataInfo reward) => reward switch
    {
        { RewardPercentage: < 1 } => string.Create(CultureInfo.InvariantCulture, $"<#00ff00>{reward.RewardPercentage * 100:0.#}%</color>"),
        _ when reward.RewardMinCount == reward.RewardMaxCount => string.Create(CultureInfo.InvariantCulture, $"<#ffff00>{reward.RewardMinCount}</color>"),
        _ => string.Create(CultureInfo.InvariantCulture, $"<#ffff00>{reward.RewardMinCount}+</color>"),
    };
}
