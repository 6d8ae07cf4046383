namespace Game;

/// <summary>What a level may pay, how much of it and how probably.</summary>
public readonly record struct QVDialogRewardDataInfo(
    QVRewardType.QVReward RewardType, QVRarityType.QVRarity Rarity, int RewardMinCount, int RewardMaxCount, float RewardPercentage);
