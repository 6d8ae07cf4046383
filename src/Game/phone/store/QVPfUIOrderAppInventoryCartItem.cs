using Engine;

namespace Game;

/// <summary>A line of the cart.</summary>
public sealed class QVPfUIOrderAppInventoryCartItem : Component
{
    public Action<QVEntityTypeContainer>? OnButtonMinus { get; set; }
    public Action<QVEntityTypeContainer>? OnButtonPlus { get; set; }
    public Action<QVEntityTypeContainer>? OnButtonDelete { get; set; }

    public void SetCartItemData(QVEntityTypeContainer type, int itemCount) { }
}
