/*
 * Answers questions about price, unlocking, delivery, growing and processing for a thing given as
 * a type container. QVStaticData calls _Initialize first, which merges the records of all families
 * into one dictionary; until then only zones get an answer other than the fallback. Price, unlock
 * condition and icon try _ZoneOf first and then the record, while the other lookups read the
 * record alone. A thing without record gives null, 0, false or an empty type, so callers need no
 * check beforehand.
 */
using Engine;
using static Game.QVEntityTypeContainer;
using static Game.QVStaticDataEntityType;

namespace Game;

/// <summary>
/// The one place that knows the design of any thing. Zones have no record: their price and level follow from how many
/// the player has already.
/// </summary>
public sealed class QVStaticDataEntityTypeWrapper : Component
{
    readonly Dictionary<QVEntityTypeContainer, QVEntityDataInfo> _allEntitiesCache = [];
    // Shared by all zones and written anew by each question; who keeps an answer copies it.
    readonly QVPriceCondition _tempPriceConditionForZone = new();
    /// <summary>
    /// Filled only by UnlockConditionOf, apart from the price object, so a zone's price and its
    /// level can be held side by side.
    /// </summary>
    readonly QVUnlockCondition _tempUnlockConditionForZone = new();

    /// <summary>Takes in all families; of two records for one thing the later counts.</summary>
    public void _Initialize(IEnumerable<QVStaticDataEntityType?> assets)
    {
        // Emptied first, so that a second call replaces the old records and does not mix with
        // them.
        _allEntitiesCache.Clear();
        foreach (var asset in assets)
            foreach (var record in asset?._allEntityInfo ?? [])
                if (record is not null) _allEntitiesCache[record.EntityType] = record;
    }

    public IEnumerable<QVEntityDataInfo> All => _allEntitiesCache.Values;

    /// <summary>
    /// A record whose own type is empty may sit in the dictionary, but an empty question is turned
    /// away here and never reaches it.
    /// </summary>
    public QVEntityDataInfo? EntityInfoItemOf(QVEntityTypeContainer pair) => pair.HasValue() ? _allEntitiesCache.GetValueOrDefault(pair) : null;

    public QVPriceCondition? PriceConditionOf(QVEntityTypeContainer pair)
    {
        // The zone test comes first, so for a zone the count decides even if the design data
        // should hold a record for it.
        if (_ZoneOf(pair) is not { } zone) return EntityInfoItemOf(pair)?.PriceCondition;
        // Only the amount is written; the purchase method stays as the object was created. Asking
        // for a farm zone and then a table zone leaves both callers with the same object, showing
        // the table zone's price.
        _tempPriceConditionForZone.Price_RawAmount = zone.Price;
        return _tempPriceConditionForZone;
    }

    public QVUnlockCondition? UnlockConditionOf(QVEntityTypeContainer pair)
    {
        if (_ZoneOf(pair) is not { } zone) return EntityInfoItemOf(pair)?.UnlockCondition;
        _tempUnlockConditionForZone.UnlockBusinessLevel = zone.Level;
        return _tempUnlockConditionForZone;
    }

    /// <summary>
    /// Gives price and level of the next zone of the same kind, or null for what is no zone. The
    /// count is read anew on each call, so the answer changes with the next purchase and must not
    /// be cached.
    /// </summary>
    static (float Price, int Level)? _ZoneOf(QVEntityTypeContainer pair)
    {
        var bought = CityRecord.GlobalItems;
        switch (QVInteractableType.KindOf(pair.InteractableType))
        {
            case QVInteractableType.QVKind.FarmZone:
                int count = bought.FarmZone_GetPurchasedCount();
                return (AfxNumberBalancing.FarmZone_PriceWith(count), AfxNumberBalancing.FarmZone_UnlockLevelWith(count));
            case QVInteractableType.QVKind.FishingZone:
                count = bought.FishingZone_GetPurchasedCount();
                return (AfxNumberBalancing.FishingZone_PriceWith(count), AfxNumberBalancing.FishingZone_UnlockLevelWith(count));
            case QVInteractableType.QVKind.TableZone:
                count = bought.TableZone_GetPurchasedCount();
                return (AfxNumberBalancing.TableZone_PriceWith(count), AfxNumberBalancing.TableZone_UnlockLevelWith(count));
            default: return null;
        }
    }

    /// <summary>None for what has no design.</summary>
    public Sprite? IconOf(QVEntityTypeContainer pair) => _ZoneOf(pair) is not null || EntityInfoItemOf(pair) is not null ? Icons.Of(pair) : null;

    /// <summary>
    /// Reads the level out of the shared zone object at once, so the number stays right after later
    /// questions. No record or no condition gives 0.
    /// </summary>
    public int UnlockLevelOf(QVEntityTypeContainer pair) => UnlockConditionOf(pair)?.UnlockBusinessLevel ?? 0;
    public float DeliveryDurationOf(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.DeliveryDuration ?? 0;

    /// <summary>Produce without a box of its own comes in the open crate.</summary>
    public QVInteractableType.QVType DeliveryBoxTypeOf(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.DeliveryBoxType switch
    {
        null => QVInteractableType.QVType.None,
        QVInteractableType.QVType.None when pair.Category == QVEntityTypeContainerCategory.FarmProduceType => QVInteractableType.QVType.ContainerBox_FarmProduce,
        var box => box.Value,
    };

    /// <summary>
    /// A thing without record gives 0 too, the same number that stands for no limit in a record.
    /// </summary>
    public int MaximumCountInCity(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.MaximumCountInCity ?? 0;
    public bool IsRotatable(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.IsRotatable ?? false;
    public QVEntityTypeContainer CanBeAcceptedIn(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.CanBeAcceptedIn ?? None;
    /// <summary>
    /// Without a record the left side is null, which equals no storage, so the answer is false.
    /// </summary>
    public bool CanPlaceInStorage(QVEntityTypeContainer typeToPlace, QVEntityTypeContainer typeStorage) => EntityInfoItemOf(typeToPlace)?.CanBeAcceptedIn == typeStorage;
    public bool Util_IsResellable(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.IsResellable ?? false;

    /// <summary>What goes into something else can be bought once that can be had.</summary>
    public bool Util_CheckConditionToPurchase(QVEntityTypeContainer typeToPurchase)
    {
        // Without a record nothing can be bought through this check.
        if (EntityInfoItemOf(typeToPurchase) is not { } record) return false;
        // Only the condition of the accepting thing is tested, not that of the thing itself. It
        // goes through UnlockConditionOf and so works for a zone as well; no accepting thing, or
        // one without condition, lets the purchase pass.
        return !record.CanBeAcceptedIn.HasValue() || UnlockConditionOf(record.CanBeAcceptedIn) is not { } condition
            || condition.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel());
    }

    /// <summary>All things that the target takes in, or only those of one category; none when there are none.</summary>
    public List<QVEntityTypeContainer>? Util_GetAllEntitiesWithCanBeAccepted(QVEntityTypeContainer target, QVEntityTypeContainerCategory filter)
    {
        var found = new List<QVEntityTypeContainer>();
        foreach (var (pair, record) in _allEntitiesCache)
            if (pair.HasValue() && record.CanBeAcceptedIn == target && (filter == 0 || pair.Category == filter)) found.Add(pair);
        // Null and not an empty list when nothing fits, unlike Util_GetPossibleProcessedFor.
        return found.Count > 0 ? found : null;
    }

    /// <summary>What a processing unit can make.</summary>
    public List<QVEntityTypeContainer>? Util_GetPossibleProcessedFor(QVEntityTypeContainer pair)
    {
        // Null means no data or an empty question; a unit that makes nothing gets an empty list.
        if (_allEntitiesCache.Count == 0 || !pair.HasValue()) return null;
        var found = new List<QVEntityTypeContainer>();
        foreach (var (made, record) in _allEntitiesCache)
            if (made.HasValue() && record.ProcessingWorkAt == pair) found.Add(made);
        return found;
    }

    /// <summary>Each bought slot costs one step more than the one before.</summary>
    public QVPriceCondition? Util_PriceToBuyMoreProcessingSlot(QVEntityTypeContainer pair, int totalQueueCountAfterPurchase)
    {
        // The total counts the slot about to be bought. Null comes back for a thing without record
        // or without a slot price, and for a total of 0 or less.
        if (EntityInfoItemOf(pair) is not { ProcessingQueuePricePerOne: { } step } record || totalQueueCountAfterPurchase <= 0) return null;
        // With 2 slots at the start and a step price of 50, a total of 3 costs 50 and a total of 4
        // costs 100. A total of 2 leaves 0 bought slots and so no price.
        int bought = totalQueueCountAfterPurchase - record.DefaultProcessingQueueCount;
        // A new object each time, so the price in the record stays untouched and the caller may
        // keep the answer.
        return bought > 0 ? new QVPriceCondition(step.PurchaseMethod, step.Price_RawAmount * bought) : null;
    }

    public float Util_GetGrowingDurationInWorldTime(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.GrowingDurationInWorldTime ?? 0;
    public float Util_GetFeedConsumptionRateInWorldTime(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.FeedConsumptionRateInWorldTime ?? 0;
    public float Util_GetMaxFeedAmountSpace(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.MaxFeedAmountSpace ?? 0;
    public QVFarmProduceType.QVType Util_GetFarmProduceTypeOnHarvest(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.FarmProduceTypeOnHarvest ?? 0;
    /// <summary>
    /// A record that names no count gives 1, a thing without record 0.
    /// </summary>
    public int Util_GetFarmProduceCountOnHarvest(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.FarmProduceCountOnHarvest ?? 0;
    public int Util_GetMaximumHarvestCount(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.MaximumHarvestCount ?? 0;
    public bool Util_CanBeWitheredOnMaxHarvest(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.CanBeWitheredOnMaxHarvest ?? false;
    public QVFarmProduceType.QVType Util_GetFarmProduceTypeOnSlaughter(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.FarmProduceTypeOnSlaughter ?? 0;
    public int Util_GetFarmProduceCountOnSlaughter(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.FarmProduceCountOnSlaughter ?? 0;
    public QVFertilizerType.QVType Util_GetPossibleFertilizer(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.AcceptableFetilizerType ?? 0;
    /// <summary>
    /// Without a record this is 0, which means no slots, while a negative number from a record
    /// means no limit.
    /// </summary>
    public int Util_GetDefaultProcessingQueueCount(QVEntityTypeContainer pair) => EntityInfoItemOf(pair)?.DefaultProcessingQueueCount ?? 0;
    public float Util_GetProcessingDurationOf(QVEntityTypeContainer pair) => _ProcessedGood(pair)?.ProcessingDuration ?? 0;
    public IReadOnlyList<QVDataTypeIngredientType>? Util_GetProcessingIngredientOf(QVEntityTypeContainer pair) => _ProcessedGood(pair)?.ProcessingIngredients;

    /// <summary>
    /// Every record carries a duration of 10 and an empty recipe unless it sets its own. The test
    /// of the category keeps these defaults from being reported for things that are not processed
    /// goods; they get 0 and null.
    /// </summary>
    QVEntityDataInfo? _ProcessedGood(QVEntityTypeContainer pair) => pair.Category == QVEntityTypeContainerCategory.FarmProcessedType ? EntityInfoItemOf(pair) : null;
}
