namespace Game;

/// <summary>A row of trades.</summary>
public sealed class QVPfUIOrderAppPageStaffStaffItemList : AppCardRow<QVPfUIOrderAppPageStaffStaffItem>;
