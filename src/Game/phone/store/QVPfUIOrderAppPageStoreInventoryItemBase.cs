using Engine;

namespace Game;

/// <summary>One list of goods of the shop.</summary>
public sealed class QVPfUIOrderAppPageStoreInventoryItemBase : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listViewInventory;
    public QVPfUISimpleButton? _btnFilter;

    public Action<QVEntityTypeContainer>? OnClickAddToCart { get; set; }
}
