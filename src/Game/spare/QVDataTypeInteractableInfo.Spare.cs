/*
 * Keeps child ids as a stack, and further storages of the same type by index. The methods with an
 * index find such a storage and forward to its own child methods, so each level looks after its
 * own list.
 */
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
    /// <summary>
    /// A result of 0 means either an empty storage or none at that index.
    /// </summary>
    public ulong PopupStorageStockItemID(int index) => GetStorageData(index)?.PopupChildID() ?? 0;

    public int childCount => _childIDs.Count;

    /// <summary>
    /// Out of range gives 0. PopupChildID relies on it: for an empty list it asks for index -1.
    /// </summary>
    public ulong ChildIDOf(int index) => index >= 0 && index < _childIDs.Count ? _childIDs[index] : 0;

    public void PushChildID(ulong id) => _childIDs.Add(id);

    /// <summary>Takes the top child out; 0 when there is none.</summary>
    public ulong PopupChildID()
    {
        ulong top = ChildIDOf(_childIDs.Count - 1);
        if (_childIDs.Count > 0) _childIDs.RemoveAt(_childIDs.Count - 1);
        return top;
    }

    public int GetStorageCount() => _storageData.Count;

    public QVDataTypeInteractableInfo? GetStorageData(int index) => _storageData.GetValueOrDefault(index);

    /// <summary>
    /// False when the index is taken; the storage already there stays.
    /// </summary>
    public bool AddNewStorageItemInfo(int index, QVDataTypeInteractableInfo info) => _storageData.TryAdd(index, info);
}
