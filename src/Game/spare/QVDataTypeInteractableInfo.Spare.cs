namespace Game;

/// <summary>What lies in the storages of an installed object. A storage that is not there holds nothing and takes nothing.</summary>
public sealed partial class QVDataTypeInteractableInfo
{
    public QVEntityTypeContainer GetStorageSelfType(int index) => GetStorageData(index)?.SelfType ?? QVEntityTypeContainer.None;
    public QVInteractableType.QVType GetStorageStockType(int index) => GetStorageData(index)?.StockInStorage ?? default;
    public void SetStorageStockType(int index, QVInteractableType.QVType type) => GetStorageData(index)?.StockInStorage = type;
    public int GetStorageStockItemCount(int index) => GetStorageData(index)?.childCount ?? 0;
    public ulong GetStorageStockItemIDOf(int index, int itemIndex) => GetStorageData(index)?.ChildIDOf(itemIndex) ?? 0;
    public void PushStorageStockItemID(int index, ulong id) => GetStorageData(index)?.PushChildID(id);
    public ulong PopupStorageStockItemID(int index) => GetStorageData(index)?.PopupChildID() ?? 0;
}
