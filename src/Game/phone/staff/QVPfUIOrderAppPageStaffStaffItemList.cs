using Engine;

namespace Game;

/// <summary>A row of trades.</summary>
public sealed class QVPfUIOrderAppPageStaffStaffItemList : Component
{
    public QVPfUIOrderAppPageStaffStaffItem[] _itemList = [];

    public Action<QVPfUIOrderAppPageStaffStaffItem>? OnButtonStaffRole { get; set; }
}
