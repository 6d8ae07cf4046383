namespace Game;

/// <summary>A row of sections.</summary>
public sealed class QVPfUIOrderAppPageManageGrowthItemList : AppCardRow<QVPfUIOrderAppPageManageGrowthItem>;
