namespace Game;

using Kind = QVInteractableType.QVKind;

/// <summary>Selling installed things, with everything that is kept for them.</summary>
public sealed partial class ArchiveCityWrapper
{
    /// <summary>Half of what the thing and all in it would cost, one amount for each way of paying; none when that is nothing.</summary>
    public List<QVPurchaseMethodAmount>? Util_GetTotalSellingPriceForFurniture(QVPfEntityBase? objectToSell)
    {
        if (objectToSell is not { EntityID: not 0 } || objectToSell.EntityType.InteractableType == QVInteractableType.QVType.None) return null;
        Dictionary<QVPurchaseMethodType.QVType, float> prices = [];
        switch (QVInteractableType.KindOf(objectToSell.EntityType.InteractableType))
        {
            case Kind.FarmField:
                foreach (var source in StockFarmProduce.FarmSource_GetAll(objectToSell.EntityID)?.Values ?? []) Add(source.EntityType, 1);
                break;
            case Kind.InventoryBoxShelf:
                foreach (ulong boxID in BoxShelf.GetAllBoxesInShelf(objectToSell.EntityID)?.Values ?? [])
                    Add(StockContainerBox.GetStockType(boxID), StockContainerBox.GetStockCount(boxID));
                break;
        }
        Add(objectToSell.EntityType, 1);
        return prices.Count > 0 ? [.. prices.Select(static price => new QVPurchaseMethodAmount(price.Key, price.Value * Define.SellBackRate))] : null;

        void Add(QVEntityTypeContainer type, int count)
        {
            if (count > 0) Design.EntityWrapper.PriceConditionOf(type)?.Util_AccumulatePrice(prices, count);
        }
    }

    /// <summary>What lies ready in a thing, or is being made there, and would be gone with it; none when it is empty.</summary>
    public QVEntityTypeContainer Util_PeekGoodsIn(ulong id)
    {
        var queue = ProcessingData.GetProcessingDataOf(id);
        if ((queue?.GetAllCompletedItems().FirstOrDefault() ?? queue?.GetCurrentItem()) is { } item) return item.EntityType;
        if (StockFarmProduce.FarmField_Get(id) is not { } field) return _pantries.PeekPortionIn(id);
        var inBaskets = field.FarmProduceBasket_GetAll().Values.SelectMany(static basket => basket.Values);
        return field.FarmProduce_GetAll().Values.Concat(inBaskets).FirstOrDefault()?.FarmProduceType ?? default;
    }

    /// <summary>Removes a sold thing and all that is kept for it. False when it is not known; then nothing changes.</summary>
    public bool Util_RemoveInstallingObject(QVPfEntityBase? objectToSell, bool updateArchive)
    {
        if (objectToSell is not { EntityID: var id and not 0, EntityType.InteractableType: var type } || !QVInteractableType.IsResellable(type)) return false;
        List<FileArchiveBase> changed = [];
        if (QVInteractableType.IsTypeFarmField(type))
        {
            StockFarmProduce.FarmField_Remove(id, false);
            changed.Add(StockFarmProduce);
        }
        else
        {
            if (!StockEtcInCity.HasStockItem(id)) return false;
            _RemoveWhatBelongsTo(id, type, changed);
            StockEtcInCity.RemoveStockItem(id, false);
            changed.Add(StockEtcInCity);
        }
        if (updateArchive)
            foreach (var record in changed) record.Save();
        return true;
    }

    // There may be nothing: an empty shelf has no boxes and a clean table no trash.
    void _RemoveWhatBelongsTo(ulong id, QVInteractableType.QVType type, List<FileArchiveBase> changed)
    {
        switch (QVInteractableType.KindOf(type))
        {
            case Kind.InventoryTable:
                if (TrashInTable.RemoveTrashesOfTable(id, false)) changed.Add(TrashInTable);
                break;
            case Kind.InventoryBoxShelf:
                if (BoxShelf.GetAllBoxesInShelf(id) is not { } boxes) break;
                foreach (ulong boxID in boxes.Values) StockContainerBox.RemoveBox(boxID, false);
                BoxShelf.RemoveBoxShelf(id, false);
                changed.AddRange([StockContainerBox, BoxShelf]);
                break;
            case Kind.InventoryFarmProcessUnit or Kind.InventoryCooker:
                if (ProcessingData.Util_RemoveProcessingData(id, false)) changed.Add(ProcessingData);
                break;
            case Kind.InventoryServingStation:
                if (Pantry_Remove(id, false)) changed.Add(_pantries);
                break;
        }
    }
}
