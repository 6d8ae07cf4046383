/*
 * Carries out the work on a field: filling up, fertilising, harvesting, digging up and sowing. The
 * stored record decides whether a deed succeeds, and the objects in the scene are brought in line
 * with it, so both hold the same plants under the same ids. Where a deed takes several steps in
 * the record, these get false as their last argument and one Save closes the batch. Achievements
 * and goals are told only after the record has accepted the work. Sow hands each item to
 * _TryToPlant, which makes the plant and sends it flying from the box to its place.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What player and staff do on a field. Each deed changes field and saves together, and counts for goals and achievements.</summary>
public partial class QVPfFarmFieldBase
{
    // Seconds from one seedling to the next, and how long each flies.
    const float _sowingDelay = 0.2f, _sowingSeconds = 0.5f;

    /// <summary>Fills up its water or feed. False when nothing is missing.</summary>
    public bool FillUp(QVWorkedByType workedBy, SceneObject worker, QVTaskMyGameMain? goals)
    {
        var (farm, feed) = (CityRecord.StockFarmProduce, QVFeedType.FeedTypeForFeedBin(Feed_GetFeedBinType()));
        // The gap is measured from the record, not from the amount on show: with a maximum of 10
        // and 7 stored, 3 are added.
        float missing = _MaxFeedAmount - farm.FarmField_GetResourceCurrentAmount(EntityID);
        // Adding to the record comes last in this condition, so a field without a feed type, or
        // one already full, is left untouched.
        if (feed == QVFeedType.QVType.None || missing <= 0 || !farm.FarmField_SafelyAddResourceAmount(EntityID, missing, true)) return false;
        Feed_SetCurrentAmount(_MaxFeedAmount, true, workedBy);
        TellStatus();
        ShowVisual_Feeding(worker.Position, worker.Rotation, workedBy);
        Saves.Achievements.Util_TryToUpdate_FarmFieldWaterOrFeed(workedBy, feed, true, 1, true, true);
        goals?.UserTask_ProcessComplete(QVTaskType.QVType.Task_Feed, EntityType, feed);
        return true;
    }

    /// <summary>Lets everything grow faster for a while, and fills the field up. Uses one fertiliser; false when there is none.</summary>
    public bool Fertilise(QVFertilizerType.QVType type, QVWorkedByType workedBy)
    {
        var (farm, design) = (CityRecord.StockFarmProduce, Design.FarmFertilizer);
        float seconds = design.GetFertilizingDurationSecondsInWorldTime(new(type)), missing = _MaxFeedAmount - farm.FarmField_GetResourceCurrentAmount(EntityID);
        // Stock is checked before anything changes, but the fertiliser is taken only further down,
        // once the record has accepted the boost. A refused boost therefore costs none.
        if (seconds <= 0 || Wallet.GetFertilizerCount(type) <= 0) return false;
        // A full field skips this step and can still be fertilised, unlike in FillUp, where
        // nothing missing means failure.
        if (missing > 0 && !farm.FarmField_SafelyAddResourceAmount(EntityID, missing, false)) return false;
        if (!farm.FarmField_ApplyGrowthBoost(EntityID, seconds, design.GetGrowthSpeedMultiplier(new(type)), false)) return false;
        Wallet.ConsumeFertilizer(type, 1, true);
        farm.Save();
        // Amount and remaining time are read back from the record, so the field shows what was
        // really stored.
        Feed_SetCurrentAmount(farm.FarmField_GetResourceCurrentAmount(EntityID), true, workedBy);
        Fertilizer_SetCurrentRemainedSecondsInWorldTime(farm.FarmField_GetGrowthBoostWorldSeconds(EntityID));
        return true;
    }

    /// <summary>Lays down what all ripe plants bear. False when there is none.</summary>
    public bool Harvest(QVWorkedByType workedBy, QVTaskMyGameMain? goals)
    {
        var farm = CityRecord.StockFarmProduce;
        // The ids are gathered during the loop, and the record is changed for all of them in one
        // go afterwards.
        List<ulong> regrowing = [], spent = [];
        Dictionary<QVEntityTypeContainer, int> counts = [];
        foreach (var source in FarmSources_GetFullyGrown() ?? [])
        {
            ulong id = source.EntityID;
            // Spawning stands last because it really lays produce down: a withered plant is passed
            // over before anything appears. A plant that bears nothing is skipped too, and its
            // harvest count stays as it was.
            if (id == 0 || CityRecord.Util_IsFarmSourceWithered(EntityID, id) || Util_SpawnFarmProduceFromFarmSource(id, withEffect: true) is not { Count: > 0 } harvest) continue;
            foreach (var produce in harvest)
            {
                farm.FarmProduce_Add(EntityID, produce.EntityID, produce.EntityType.FarmProduceType, produce.GetCurrentTransformValue() with { OriginalScale = default }, false);
                counts[produce.EntityType] = counts.GetValueOrDefault(produce.EntityType) + 1;
            }
            var type = source.EntityType;
            bool growsAgain = !QVFarmSourceType.IsTypeAnimal(type.FarmSourceType);
            if (growsAgain) regrowing.Add(id);
            int most = farm.FarmSource_GetMaxHarvestCount(EntityID, id);
            // A limit below 1 means no limit. With a limit of 3, a plant harvested once stays (1 +
            // 1 < 3), and one harvested twice is used up (2 + 1 is not below 3). Kinds that can
            // wither at their limit stay in any case, and the record says when they wither.
            if (Design.EntityWrapper.Util_CanBeWitheredOnMaxHarvest(type) || most < 1 || farm.FarmSource_GetCurrentHarvestedCount(EntityID, id) + 1 < most)
            {
                farm.FarmSource_AddCurrentHarvestedCount(EntityID, id, 1, out _, out bool isWithered, false);
                if (growsAgain) source.SetGrowingProcessInSeconds(0);
                if (isWithered) source.SetFarmSourceStatus(QVFarmSourceStatus.QVType.Common_Withered);
            }
            else
            {
                spent.Add(id);
                FarmSource_TryToDestroy(id);
            }
            goals?.UserTask_ProcessComplete(QVTaskType.QVType.Task_Harvest, EntityType, type);
        }
        // A used-up plant that is no animal is in both lists, so growth is set back before the
        // removal, while its id is still in the record.
        farm.FarmSource_SetSafelyGrowthSecondsMany(EntityID, regrowing, 0, false);
        farm.FarmSource_SafelyRemoveMany(EntityID, spent, false);
        if (counts.Count == 0) return false;
        farm.Save();
        TellStatus();
        // One call for each kind of produce, with its total: six of one and two of another make
        // two calls. The goal above counts plants instead.
        foreach (var (produce, count) in counts) Saves.Achievements.Util_TryToUpdate_FarmProduceAdded(workedBy, produce, true, count, true, true);
        return true;
    }

    /// <summary>Takes plants out for good. Only withered ones count as work.</summary>
    public bool DigUp(List<ulong> sources, bool areWithered, QVWorkedByType workedBy, QVTaskMyGameMain? goals)
    {
        foreach (ulong source in sources) FarmSource_TryToDestroy(source);
        // The number the record removed decides the result, not how many objects vanished from the
        // scene.
        int removed = CityRecord.StockFarmProduce.FarmSource_SafelyRemoveMany(EntityID, sources, true);
        if (removed == 0) return false;
        TellStatus();
        // The caller vouches that the plants are withered; it is not checked here. For four plants
        // staff are credited with 4 and the player with 1, while the goal advances once either
        // way.
        if (areWithered)
        {
            // To the player a bed is one piece of work.
            Saves.Achievements.Util_TryToUpdate_DigUpWitheredCrop(workedBy, true, workedBy == QVWorkedByType.ByStaff ? removed : 1, true, true);
            goals?.UserTask_ProcessComplete(QVTaskType.QVType.Task_DigUpWithered);
        }
        _StartEffect(QVObjectPoolItemType.QVPfEffectDigUpWitheredCrop, GetFarmFieldBounds().Centre with { Y = GetFarmFieldFloorHeight() });
        return true;
    }

    /// <summary>Puts so many seeds, saplings or animals out of a box into the field, and says how many found a place.</summary>
    public int Sow(QVPfContainerBoxBase box, int count, QVTaskMyGameMain? goals)
    {
        var (farm, boxes, type) = (CityRecord.StockFarmProduce, CityRecord.StockContainerBox, box.PeekItemTypeInBox());
        // An empty field takes whatever comes.
        bool isNewKind = farm.DesignatedFarmSource_Get(EntityID) != type.FarmSourceType;
        int sown = 0;
        for (int i = 0; i < count; i++)
        {
            var item = box.TryToPopupBoxItem();
            if (!item.IsEntityValid()) continue;
            // The delay follows the turn of the loop: the third item (i = 2) sets off after 0.4
            // seconds. An invalid item uses up its turn, so fewer than count may be sown even with
            // room left.
            if (!_TryToPlant(box, item, i * _sowingDelay, isNewKind))
            {
                box.TryToPushBoxItem(item);
                break;
            }
            // What the record refuses would be gone after a restart.
            if (!farm.FarmSource_SafelyAdd(EntityID, item.EntityID, type.FarmSourceType, false))
            {
                FarmSource_TryToDestroy(item.EntityID);
                box.TryToPushBoxItem(item);
                break;
            }
            // The box's record lets go of the item only now that the field's record has it, so a
            // refused item is still listed in its box.
            boxes.PopupStockID(box.EntityID, item, false);
            if (QVFarmSourceType.IsTypeAnimal(type.FarmSourceType))
                farm.FarmSource_UpdateStatus(EntityID, item.EntityID, QVFarmSourceStatus.QVType.Common_Growing, false);
            sown++;
        }
        // When nothing was sown, the field keeps its former designation and nothing is saved.
        if (sown == 0) return 0;
        if (isNewKind)
        {
            DesignatedFarmSource_Set(type);
            farm.DesignatedFarmSource_Set(EntityID, type.FarmSourceType, false);
        }
        // Each item moved from one store to the other, so both are saved together.
        boxes.Save();
        farm.Save();
        TellStatus();
        for (int i = 0; i < sown; i++) goals?.UserTask_ProcessComplete(QVTaskType.QVType.Task_PlaceFarmSource, EntityType, type);
        return sown;
    }

    /// <summary>A thing out of the box keeps its id as a plant.</summary>
    bool _TryToPlant(QVPfContainerBoxBase box, QVEntityIdentifier item, float delay, bool isNewKind)
    {
        if (QVPfFarmSourceBase.Popup(item.EntityID, item.EntityType, Object) is not { } source) return false;
        // The pose and scale it had in the box must be set before FarmSource_TryToAdd, since the
        // flight to its place starts from them.
        source.Object.SetPose(box.GetBoxItemPosition(), box.GetBoxItemRotation());
        source.TryToSetInteractable(true);
        source.SetLocalScale(new(source.ScaleInContainerBox));
        source.SetFarmSourceStatus(QVFarmSourceStatus.QVType.Common_Growing);
        if (!FarmSource_TryToAdd(source, delay, _sowingSeconds, isNewKind, restoreFarmSourceScale: true))
        {
            source.DestroySelf();
            return false;
        }
        // The effect waits for the landing: for the third seed 0.4 + 0.5 = 0.9 seconds. The
        // position is read only then, when the plant has arrived.
        if (!QVFarmSourceType.IsTypeAnimal(item.EntityType.FarmSourceType))
            Tweens.Later(Object, delay + _sowingSeconds, () => _StartEffect(QVObjectPoolItemType.QVPfEffectDigUpWitheredCrop, source.Position));
        return true;
    }

    protected static void _StartEffect(QVObjectPoolItemType type, Vector3 place)
    {
        if (Pool.PopupObject<QVPfEffectParticleAutoDestroy>(type, null) is not { } effect) return;
        effect.Position = place;
        effect.StartEffect();
    }
}
