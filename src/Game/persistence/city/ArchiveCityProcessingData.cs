using Engine;

namespace Game;

using QueueItem = QVArchiveTypeProcessingData.QVArchiveTypeProcessingDataQueueItem;

/// <summary>
/// The queues of all machines, and the two boosters that double the speed of processing units and of cookers. Boosters
/// run out only while the game runs.
/// </summary>
/// <param name="installed">Says of what kind a machine is.</param>
public sealed partial class ArchiveCityProcessingData(ArchiveCityStocksEtc installed) : FileArchiveBase
{
    // The silo's file begins with the same number.
    const int Signature = 0x10EEEED2;

    static readonly List<QueueItem> _nothing = [];

    readonly Dictionary<ulong, QVArchiveTypeProcessingData> _allProcesingData = [];
    float _farmProcessingUnitBoosterRemainingWorldSeconds, _cookerBoosterRemainingWorldSeconds;

    public QVArchiveTypeProcessingData? GetProcessingDataOf(ulong entityID) => _allProcesingData.GetValueOrDefault(entityID);

    public IReadOnlyDictionary<ulong, QVArchiveTypeProcessingData> GetAllProcessingData() => _allProcesingData;

    /// <summary>To read only.</summary>
    public List<QueueItem> Util_GetAllCompletedData(ulong entityID) => GetProcessingDataOf(entityID)?.GetAllCompletedItems() ?? _nothing;

    public int Util_GetCompletedItemCount(ulong entityID) => GetProcessingDataOf(entityID)?.GetCompletedItemCount() ?? 0;

    public int Util_GetQueueItemCount(ulong entityID) => GetProcessingDataOf(entityID)?.GetQueueItemCount() ?? 0;

    public bool IsInQueue(ulong entityID, QVEntityTypeContainer goods)
    {
        foreach (var item in GetProcessingDataOf(entityID)?.GetAllWaitingItems() ?? _nothing)
            if (item.EntityType == goods) return true;
        return false;
    }

    /// <summary>How many of it the machines hold, finished or not.</summary>
    public int CountOf(QVEntityTypeContainer what)
    {
        int count = 0;
        foreach (var queue in _allProcesingData.Values)
        {
            foreach (var item in queue.GetAllWaitingItems()) count += item.EntityType == what ? 1 : 0;
            foreach (var item in queue.GetAllCompletedItems()) count += item.EntityType == what ? 1 : 0;
        }
        return count;
    }

    /// <summary>The same of all things, each in its map.</summary>
    public void FillCounts(Dictionary<QVEntityTypeContainer, int> unfinished, Dictionary<QVEntityTypeContainer, int> finished)
    {
        unfinished.Clear();
        finished.Clear();
        foreach (var queue in _allProcesingData.Values)
        {
            foreach (var item in queue.GetAllWaitingItems()) unfinished[item.EntityType] = unfinished.GetValueOrDefault(item.EntityType) + 1;
            foreach (var item in queue.GetAllCompletedItems()) finished[item.EntityType] = finished.GetValueOrDefault(item.EntityType) + 1;
        }
    }

    /// <summary>Works the machine's queue up to now and gives what was finished, or none.</summary>
    public List<QueueItem>? Util_CatchUpProcessingItems(ulong entityID, QVEntityTypeContainer entityTypeOfUnit, bool updateArchive)
    {
        if (GetProcessingDataOf(entityID) is not { } queue) return null;
        var finished = _CatchUp(queue, entityTypeOfUnit, Time.UtcNow);
        SaveIf(finished is not null && updateArchive);
        return finished;
    }

    /// <summary>Who calls has taken the ingredients and knows that a slot is free.</summary>
    public void Util_AddQueueItem(ulong entityID, QVEntityTypeContainer entityTypeOfUnit, ulong processingTargetID, QVEntityTypeContainer processingTargetType, float baseSeconds, bool updateArchive)
    {
        if (!_allProcesingData.TryGetValue(entityID, out var queue)) _allProcesingData[entityID] = queue = new();
        var now = Time.UtcNow;
        queue.AddQueueItem(processingTargetID, processingTargetType, baseSeconds, now, Util_GetBoosterMultiplier(entityTypeOfUnit), _BoosterEnd(entityTypeOfUnit, now));
        Saves.Statictics.ProcessingUnit_Queue_AddCount(processingTargetType, 1, updateArchive);
        SaveIf(updateArchive);
    }

    public QueueItem? Util_CollectCompletedDataByID(ulong entityID, ulong completedEntityID, bool updateArchive)
    {
        var collected = GetProcessingDataOf(entityID)?.CollectCompletedItemByID(completedEntityID, Time.UtcNow);
        SaveIf(collected is not null && updateArchive);
        return collected;
    }

    /// <summary>Something else lies in its place from now on.</summary>
    public void ExchangeCompleted(ulong entityID, ulong completedEntityID, ulong newID, QVEntityTypeContainer newType)
    {
        var finished = Util_GetAllCompletedData(entityID);
        finished[finished.FindIndex(item => item.EntityID == completedEntityID)] = new() { EntityID = newID, EntityType = newType };
        Save();
    }

    /// <summary>Throws something out of the queue. False when it is not there any more.</summary>
    public bool Util_RemoveQueueItemByID(ulong entityID, ulong queueItemID, bool updateArchive)
    {
        bool isRemoved = queueItemID != 0 && GetProcessingDataOf(entityID)?.GetAllWaitingItems().RemoveAll(item => item.EntityID == queueItemID) > 0;
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    /// <summary>After damage to the file there may be things that the game does not know. They would block the machine for good.</summary>
    public void Util_RemoveUnknownItems(ulong entityID)
    {
        if (GetProcessingDataOf(entityID) is not { } queue) return;
        int removed = queue.GetAllWaitingItems().RemoveAll(IsUnknown) + queue.GetAllCompletedItems().RemoveAll(IsUnknown);
        SaveIf(removed > 0);

        static bool IsUnknown(QueueItem item)
        {
            if (Design.Util_AllIngredientFor(item.EntityType) is not null) return false;
            Engine.Log.Write($"a machine held {item.EntityType}, which does not exist");
            return true;
        }
    }

    public bool Util_RemoveProcessingData(ulong entityID, bool updateArchive)
    {
        bool isRemoved = _allProcesingData.Remove(entityID);
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    /// <summary>1 or, while the booster of that kind of machine has time left, 2.</summary>
    public float Util_GetBoosterMultiplier(QVEntityTypeContainer entityTypeOfUnit) =>
        Util_GetBoosterRemainingSeconds(entityTypeOfUnit) <= QVArchiveTypeProcessingData.LeastSeconds ? 1
        : QVInteractableType.IsTypeCooker(entityTypeOfUnit.InteractableType) ? Define.RV_CookerBoosterMultiplier : Define.RV_FarmProcessingUnitBoosterMultiplier;

    public float Util_GetBoosterRemainingSeconds(QVEntityTypeContainer entityTypeOfUnit) => entityTypeOfUnit.InteractableType switch
    {
        var type when QVInteractableType.IsTypeCooker(type) => _cookerBoosterRemainingWorldSeconds,
        var type when QVInteractableType.IsTypeFarmProcessUnit(type) => _farmProcessingUnitBoosterRemainingWorldSeconds,
        _ => 0,
    };

    public void Util_ApplyFarmProcessingAndCookerBooster(bool updateArchive) => _ApplyBoosters(farmProcessingUnits: true, cookers: true, updateArchive);

    void _ApplyBoosters(bool farmProcessingUnits, bool cookers, bool updateArchive)
    {
        // The time up to now was worked at the old speed.
        foreach (var (id, queue) in _allProcesingData)
            if (installed.StockOf(id)?.SelfType is { } type) _CatchUp(queue, type, Time.UtcNow);
        if (farmProcessingUnits) _farmProcessingUnitBoosterRemainingWorldSeconds += Define.RV_FarmProcessingUnitBoosterDuration;
        if (cookers) _cookerBoosterRemainingWorldSeconds += Define.RV_CookerBoosterDuration;
        SaveIf(updateArchive);
    }

    /// <summary>True when the shown time of a booster changed.</summary>
    public bool Util_TickProcessingUnitBoosterWorldSeconds(float deltaTime, bool updateArchive)
    {
        if (deltaTime <= 0) return false;
        bool isChanged = Tick(ref _farmProcessingUnitBoosterRemainingWorldSeconds) | Tick(ref _cookerBoosterRemainingWorldSeconds);
        SaveIf(isChanged && updateArchive);
        return isChanged;

        bool Tick(ref float seconds)
        {
            if (seconds <= 0) return false;
            float before = seconds;
            seconds = before - deltaTime <= QVArchiveTypeProcessingData.LeastSeconds ? 0 : before - deltaTime;
            return !AfxGlobal.IsNumberAlmostSame(before, seconds);
        }
    }

    /// <summary>The device's clock was set back; the machines go on from its new time.</summary>
    internal void PullBackTo(DateTime utcNow)
    {
        foreach (var queue in _allProcesingData.Values) queue.PullBackTo(utcNow);
    }

    List<QueueItem>? _CatchUp(QVArchiveTypeProcessingData queue, QVEntityTypeContainer unitType, DateTime utcNow) =>
        queue.Catchup(utcNow, Util_GetBoosterMultiplier(unitType), _BoosterEnd(unitType, utcNow));

    DateTime _BoosterEnd(QVEntityTypeContainer unitType, DateTime utcNow) =>
        Util_GetBoosterRemainingSeconds(unitType) is > 0 and var seconds ? utcNow.AddSeconds(seconds) : DateTime.MinValue;

    protected override void _OnClear()
    {
        base._OnClear();
        _allProcesingData.Clear();
        (_farmProcessingUnitBoosterRemainingWorldSeconds, _cookerBoosterRemainingWorldSeconds) = (0, 0);
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_allProcesingData, QVArchiveTypeProcessingData._OnLoad);
        bool hasBoosters = reader.ReadInt32() != 0;
        if (hasBoosters) (_farmProcessingUnitBoosterRemainingWorldSeconds, _cookerBoosterRemainingWorldSeconds) = (ReadSeconds(), ReadSeconds());
        reader.ReadReserved(4);
        PullBackTo(Time.UtcNow);
        return true;

        // A day is more than anybody can gather; a damaged number must not reach beyond the calendar.
        float ReadSeconds() => Math.Clamp(reader.ReadSingle(), 0, 86400);
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_allProcesingData, QVArchiveTypeProcessingData._OnSave);
        writer.Write(1);
        writer.Write(_farmProcessingUnitBoosterRemainingWorldSeconds);
        writer.Write(_cookerBoosterRemainingWorldSeconds);
        writer.WriteReserved(4);
    }
}
