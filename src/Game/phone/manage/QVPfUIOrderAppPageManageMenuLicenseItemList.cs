using Engine;

namespace Game;

/// <summary>A row of recipes.</summary>
public sealed class QVPfUIOrderAppPageManageMenuLicenseItemList : Component
{
    public QVPfUIOrderAppPageManageMenuLicenseItem[] _itemList = [];

    public Action<QVPfUIOrderAppPageManageMenuLicenseItem>? OnButtonAcquireMenuLicense { get; set; }
}
