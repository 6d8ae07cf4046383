/*
 * Gives access to the remaining fertilizer time and to produce by its ID, and destroys produce
 * that lies in the basket.
 */
namespace Game;

public partial class QVPfFarmFieldBase
{
    /// <summary>Seconds of the player's clock.</summary>
    public float Fertilizer_GetCurrentRemainedSecondsInWorldTime() => _currentFertilizerRemainedSecondsInWorldTime;
    public QVPfFarmProduceBase? FarmProduce_Get(ulong farmProduceID) => _farmProduces.GetValueOrDefault(farmProduceID);

    /// <summary>
    /// Frees the point in the basket before the produce destroys itself. True means that both
    /// existed, even if no point was freed.
    /// </summary>
    public virtual bool FarmProduceBasket_TryToDestroy(QVPfFarmProduceBase? farmProduce)
    {
        if (farmProduce is null || _farmProduceBasket is null) return false;
        _farmProduceBasket.Util_TryToUnoccupyPoint(farmProduce, Object);
        farmProduce.DestroySelf();
        return true;
    }

    public virtual void Visual_SetTransparent(bool transparent) { }
}
