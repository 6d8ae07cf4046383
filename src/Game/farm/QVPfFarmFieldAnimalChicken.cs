/*
 * Lets each grown chicken lay an egg whenever its own interval has run out. OnFrame counts the
 * time and gathers the eggs of one frame, while _TryToLayEgg puts a single egg both into the
 * visible basket and into the record, or into neither. Saving, status and achievements follow once
 * per frame, and only if an egg was laid.
 */
using Engine;

namespace Game;

/// <summary>Its grown chickens lay eggs into the basket.</summary>
public sealed class QVPfFarmFieldAnimalChicken : QVPfFarmFieldAnimal
{
    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsRelocating) return;
        int eggs = 0;
        foreach (var source in FarmSource_GetAll())
        {
            if (source is not QVPfFarmSourceAnimalChicken chicken || !chicken.IsFullyGrown()) continue;
            chicken._elapsedFromLastEggLaid += Time.Delta;
            if (chicken._elapsedFromLastEggLaid < chicken._layEggInterval) continue;
            // Reset before the attempt, so a chicken that finds the basket full waits a whole
            // interval before it tries again.
            chicken._elapsedFromLastEggLaid = 0;
            if (_TryToLayEgg(chicken)) eggs++;
        }
        if (eggs == 0) return;
        // Once for all that were laid together.
        CityRecord.StockFarmProduce.Save();
        TellStatus();
        Saves.Achievements.Util_TryToUpdate_FarmProduceAdded(QVWorkedByType.ByPlayer, QVFarmProduceType.QVType.Dairy_Egg, true, eggs, true, true);
    }

    bool _TryToLayEgg(QVPfFarmSourceAnimalChicken chicken)
    {
        if (EntityID == 0 || chicken.EntityID == 0 || FarmProduceBasket_Get() is not { } basket || basket.Util_IsFull()) return false;
        var (farm, kind) = (CityRecord.StockFarmProduce, basket.EntityType);
        // The limits are checked before an egg is taken from the pool, so a refusal here leaves
        // nothing to undo.
        if (CityRecord.Util_IsFarmSourceMaxHarvestReached(EntityID, chicken.EntityID)) return false;
        if (farm.FarmProduceBasket_GetCurrentCount(EntityID, kind) >= basket.Util_GetTotalPointCount()) return false;
        if (Pool.PopupEntity<QVPfFarmProduceBase>(QVFarmProduceType.QVType.Dairy_Egg, Object) is not { } egg) return false;
        egg.EntityID = Saves.ID.GetNextCommonID();
        egg.Object.SetPose(chicken.Position, chicken.Rotation);
        if (FarmProduceBasket_TryToAdd(egg, 0, 0.5f))
        {
            // Basket, record and harvest count must agree. If the record refuses, the egg only
            // gives up its point; if the count refuses, it is taken out of the record first.
            // Either way it is destroyed below.
            bool isAdded = farm.FarmProduceBasket_Add(EntityID, kind, egg.EntityID, QVFarmProduceType.QVType.Dairy_Egg, default, false);
            if (isAdded && farm.FarmSource_AddCurrentHarvestedCount(EntityID, chicken.EntityID, 1, out _, out _, false))
            {
                chicken.RefreshSlaughterIndicator();
                return true;
            }
            if (isAdded) farm.FarmProduceBasket_Remove(EntityID, kind, egg.EntityID, false);
            basket.Util_TryToUnoccupyPoint(egg, Object);
        }
        egg.DestroySelf();
        return false;
    }
}
