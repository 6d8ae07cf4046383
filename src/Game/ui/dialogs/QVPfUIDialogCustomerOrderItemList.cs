using Engine;

namespace Game;

/// <summary>A row of orders.</summary>
public sealed class QVPfUIDialogCustomerOrderItemList : Component
{
    public QVPfUIMenuServeTableAppItem[] _itemList = [];
    /// <summary>Each covers a whole card.</summary>
    public QVPfUISimpleButton[] _buttons = [];

    public Action<ulong>? OnOrderPressed { get; set; }

    protected override void OnCreate()
    {
        for (int i = 0; i < _buttons.Length; i++)
        {
            var card = _itemList[i];
            _buttons[i].OnButtonClicked = _ => OnOrderPressed?.Invoke(card.OrderID);
        }
    }

    /// <summary>Without an order the card's place stays free. They are served at the pickup table, not here.</summary>
    public void SetCustomerOrderAt(int index, ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData? order)
    {
        var card = _itemList[index];
        var menus = MyHelper.ListToDictionaryCount(order?.OrderedMenu);
        card.ShowItem(menus is not null);
        if (menus is not null) card.SetOrderedMenuType(order!.OrderID, menus);
    }
}
