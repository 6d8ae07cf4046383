using Engine;

namespace Game;

/// <summary>What lies on the field after the harvest, and what is in its basket.</summary>
public partial class QVPfFarmFieldBase
{
    public virtual bool FarmProduce_TryToAdd(QVPfFarmProduceBase? farmProduce, float delay, float duration) => false;
    public virtual QVPfFarmProduceBase? FarmProduce_Peek() => null;
    public virtual QVEntityTypeContainer FarmProduce_PeekType() => QVEntityTypeContainer.None;
    public QVPfFarmProduceBase? FarmProduce_Get(ulong farmProduceID) => null;
    public QVPfFarmProduceBase? FarmProduce_TryToPopup(SceneObject? parent) => null;
    public virtual bool FarmProduce_TryToDestroy(QVPfFarmProduceBase? farmProduce) => false;
    /// <summary>The harvest of one source; the caller saves it.</summary>
    public virtual List<QVPfFarmProduceBase>? Util_SpawnFarmProduceFromFarmSource(ulong idFarmSource, bool withEffect) => null;

    public QVPfFarmProduceBasketBase? FarmProduceBasket_Get() => null;
    public bool FarmProduceBasket_IsFull() => false;
    public virtual QVEntityTypeContainer FarmProduceBasket_PeekType() => QVEntityTypeContainer.None;
    public virtual bool FarmProduceBasket_TryToAdd(QVPfFarmProduceBase? farmProduce, float delay, float duration) => false;
    public QVPfFarmProduceBase? FarmProduceBasket_TryToPopup() => null;
    public virtual bool FarmProduceBasket_TryToDestroy(QVPfFarmProduceBase? farmProduce) => false;
}
