using Engine;

namespace Game;

/// <summary>A row of dishes with their prices.</summary>
public sealed class QVPfUIOrderAppPageManageMenuPriceItemList : Component
{
    public QVPfUIOrderAppPageManageMenuPriceItem[] _itemList = [];

    public Action<QVPfUIOrderAppPageManageMenuPriceItem>? OnButtonConfirmMenuPrice { get; set; }
}
