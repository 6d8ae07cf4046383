using Engine;

namespace Game;

/// <summary>Something that can be ordered, by the box.</summary>
public sealed class QVPfUIOrderAppStoreInventoryItem : Component
{
    public Action<QVEntityTypeContainer>? OnButtonAddToCartClicked { get; set; }

    public void SetItemType(QVEntityTypeContainer type) { }
    public void ShowItem(bool bShow) { }
}
