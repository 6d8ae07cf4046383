using Engine;

namespace Game;

/// <summary>A row of orders.</summary>
public sealed class QVPfUIDialogCustomerOrderItemList : Component
{
    public QVPfUIMenuServeTableAppItem[] _itemList = [];
}
