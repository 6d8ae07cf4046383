using Engine;

namespace Game;

/// <summary>A row of the older cards for recipes.</summary>
public sealed class QVPfUIManagingAppLicenseItemList : AppCardRow<QVPfUIManagingAppLicenseItemListItem>
{
    public SceneObject GetCenterPointOfButtonAt(int index) => _itemList.ElementAtOrDefault(index)?.GetCenterPointOfButton() ?? Object;
}
