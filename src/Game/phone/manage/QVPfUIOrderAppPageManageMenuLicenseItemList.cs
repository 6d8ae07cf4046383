namespace Game;

/// <summary>A row of recipes.</summary>
public sealed class QVPfUIOrderAppPageManageMenuLicenseItemList : AppCardRow<QVPfUIOrderAppPageManageMenuLicenseItem>;
