using Engine;

namespace Game;

/// <summary>A row of sections.</summary>
public sealed class QVPfUIOrderAppPageManageGrowthItemList : Component
{
    public QVPfUIOrderAppPageManageGrowthItem[] _itemList = [];

    public Action<QVPfUIOrderAppPageManageGrowthItem>? OnButtonPurchaseSection { get; set; }
}
