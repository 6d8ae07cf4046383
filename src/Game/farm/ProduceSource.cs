using Engine;

namespace Game;

/// <summary>Where produce is taken from: what lies on a field, or what a field or a pier has in its basket.</summary>
public readonly record struct ProduceSource(QVPfFarmFieldBase? Field, QVPfFarmProduceBasketBase? Basket, QVPfZoneFishing? Pier)
{
    // From one piece to the next, and how long each flies.
    const float Between = 0.05f, Seconds = 0.5f;

    public QVEntityTypeContainer Next =>
        Pier?.FishBasket_PeekType() ?? (Basket is null ? Field?.FarmProduce_PeekType() : Field?.FarmProduceBasket_PeekType()) ?? default;

    /// <summary>Puts up to so many pieces into the box, saves both and says how many.</summary>
    public int CollectInto(QVPfContainerBoxBase box, int most, SceneObject carrier, QVTaskMyGameMain? goals)
    {
        var boxes = CityRecord.StockContainerBox;
        if (boxes.BoxOf(box.EntityID) is not { } record) return 0;
        int count = 0;
        for (; count < most && box.Accepts(Next) && _Take(carrier) is { } produce; count++)
        {
            var item = new QVEntityIdentifier(produce.EntityID, produce.EntityType);
            box.TryToPushBoxItem(item, Between * count, Seconds, true, produce.Position, produce.Rotation);
            produce.DestroySelf();
            _Forget(item.EntityID);
            record.PushStock(item);
            goals?.UserTask_ProcessComplete(QVTaskType.QVType.Task_CollectFarmProduce, QVEntityTypeContainer.ConvertedTypeOf(item.EntityType));
        }
        if (count == 0) return 0;
        // First where it is now: after a crash a thing may be there twice, but it is never lost.
        boxes.AddOrUpdateBox(record, true);
        if (Pier is null) CityRecord.StockFarmProduce.Save();
        else CityRecord.StockFishProduce.Save();
        Field?.TellStatus();
        return count;
    }

    QVPfFarmProduceBase? _Take(SceneObject carrier) =>
        Pier is not null ? Pier.FishBasket_TryToPopup() : Basket is null ? Field!.FarmProduce_TryToPopup(carrier) : Field!.FarmProduceBasket_TryToPopup();

    void _Forget(ulong id)
    {
        var farm = CityRecord.StockFarmProduce;
        if (Pier is not null) CityRecord.StockFishProduce.FishingBasket_Remove(Pier.EntityType, id, false);
        else if (Basket is not null) farm.FarmProduceBasket_Remove(Field!.EntityID, Basket.EntityType, id, false);
        else farm.FarmProduce_Remove(Field!.EntityID, id, false);
    }
}
