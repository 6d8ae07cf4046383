namespace Game;

/// <summary>A row of goods.</summary>
public sealed class QVPfUIOrderAppStoreInventoryItemList : AppCardRow<QVPfUIOrderAppStoreInventoryItem>;
