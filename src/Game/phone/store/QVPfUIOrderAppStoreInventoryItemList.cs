using Engine;

namespace Game;

/// <summary>A row of goods.</summary>
public sealed class QVPfUIOrderAppStoreInventoryItemList : Component
{
    public QVPfUIOrderAppStoreInventoryItem[] _itemList = [];

    public Action<QVEntityTypeContainer>? OnButtonAddToCartClicked { get; set; }
}
