using Engine;

namespace Game;

/// <summary>A row of orders.</summary>
public sealed class QVPfUIDialogCustomerOrderItemList : Component
{
    public QVPfUIMenuServeTableAppItem[] _itemList = [];

    /// <summary>Without an order the card's place stays free. They are served at the pickup table, not here.</summary>
    public void SetCustomerOrderAt(int index, ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData? order)
    {
        var card = _itemList[index];
        var menus = MyHelper.ListToDictionaryCount(order?.OrderedMenu);
        card.ShowItem(menus is not null);
        if (menus is not null) card.SetOrderedMenuType(order!.OrderID, menus);
    }
}
