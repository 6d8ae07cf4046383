namespace Game;

/// <summary>A row of dishes with their prices.</summary>
public sealed class QVPfUIOrderAppPageManageMenuPriceItemList : AppCardRow<QVPfUIOrderAppPageManageMenuPriceItem>;
