namespace Game;

/// <summary>A pier, with its place to fish and its basket.</summary>
public sealed class QVPfZoneFishing : QVPfZoneBase
{
    public QVPfFishingPointBase? FishingPoint => null;
    public QVPfFarmProduceBasketBase? FishBasket_Get() => null;
    public bool FishBasket_IsFull() => false;
    public QVEntityTypeContainer FishBasket_PeekType() => QVEntityTypeContainer.None;
    public bool FishBasket_TryToAdd(QVPfFarmProduceFishBase? fish, float delay, float duration) => false;
    public QVPfFarmProduceFishBase? FishBasket_TryToPopup() => null;
    public bool FishBasket_TryToDestroy(QVPfFarmProduceFishBase? fish) => false;
}
