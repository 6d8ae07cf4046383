using Engine;

namespace Game;

/// <summary>What the player is about to order.</summary>
public sealed class QVPfUIOrderAppCart : Component
{
    /// <summary>So many boxes of one kind.</summary>
    public readonly record struct QVCartItemData(QVEntityTypeContainer InventoryItemType, int ItemCount);

    public RecyclingList? _listCart;
    public Label? _textTotalUnitCount, _textTotalPrice;
    public QVPfUISimpleButton? _btnBuy, _btnRemoveAll;

    public Action<QVPfUIOrderAppCart>? OnCartChanged { get; set; }
    /// <summary>The delivery is under way, the cart still full; with the price of all.</summary>
    public Action<QVPfUIOrderAppCart, float>? OnEventInventoryPurchased { get; set; }
    public Action<QVPfUIOrderAppCart>? OnEventInventoryPurchasedComplete { get; set; }
    public Action? OnEventNotEnoughMoney { get; set; }

    public void AddCartItem(QVEntityTypeContainer type) { }
    public bool HasItemInCart(QVEntityTypeContainer type) => GetTotalCountInCart(type) > 0;
    public int GetTotalCountInCart(QVEntityTypeContainer type) => 0;
}
