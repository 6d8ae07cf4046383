namespace Game;

/// <summary>What is given, how much of it, and what it costs in a shop that changes daily.</summary>
public record struct QVRewardDataInfo(QVRewardType.QVReward RewardType, int RewardCount, int PieceType = 0)
{
    public QVPurchaseMethodType.QVType DailyShopPurchaseMethod;
    public int DailyShopPrice, DailyShopPurchasedCount, Reserved1, Reserved2;

    public void _OnLoad(BinaryReader r)
    {
        (RewardType, RewardCount, PieceType) = ((QVRewardType.QVReward)r.ReadInt32(), r.ReadInt32(), r.ReadInt32());
        DailyShopPurchaseMethod = (QVPurchaseMethodType.QVType)r.ReadInt32();
        (DailyShopPrice, DailyShopPurchasedCount, Reserved1, Reserved2) = (r.ReadInt32(), r.ReadInt32(), r.ReadInt32(), r.ReadInt32());
    }

    public readonly void _OnSave(BinaryWriter w)
    {
        int[] fields =
        [
            (int)RewardType, RewardCount, PieceType, (int)DailyShopPurchaseMethod, DailyShopPrice, DailyShopPurchasedCount, Reserved1, Reserved2,
        ];
        foreach (int field in fields) w.Write(field);
    }
}
