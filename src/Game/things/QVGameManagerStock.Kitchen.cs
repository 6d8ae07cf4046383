/*
 * Keeps machines and serving stations looking like their saved queues and pantries, and answers
 * how much room is left for goods. A changed queue is reported through NotifyProcessingDirty;
 * _UpdateForProcessingUnits redraws the reported machines on its next run and goes over all
 * machines at each poll. Both ways end in _RefreshProcessingUnitVisual, which catches the queue up
 * before it reads it. Serving stations are redrawn only when ServingStation_RefreshVisual is
 * called with their id.
 */
using Engine;

namespace Game;

/// <summary>Machines and serving stations: they show what the saves say of them.</summary>
public sealed partial class QVGameManagerStock
{
    // The queues of all machines are worked so often, also when nobody looks.
    const float _processingPollIntervalSec = 1.5f;

    /// <summary>
    /// Keyed by entity id. Cookers are kept apart from the other processing units, and _MachinesOf
    /// chooses the map by type.
    /// </summary>
    readonly Dictionary<ulong, QVPfFarmProcessUnitBase> _farmProcessUnits = [], _cookers = [];
    readonly Dictionary<ulong, QVPfServingStationBase> _servingStationCache = [];
    /// <summary>
    /// A set, so a machine reported several times between two updates is redrawn once.
    /// </summary>
    readonly HashSet<ulong> _processingUnitDirtyQueue = [];
    /// <summary>
    /// Refilled for each station that is refreshed, so its contents hold only until the next
    /// refresh.
    /// </summary>
    readonly List<QVEntityIdentifier> _servingStationVisibleMenusScratchCache = [];
    float _processingPollElapsedSec;

    public Dictionary<ulong, QVPfFarmProcessUnitBase> ProcessingUnit_GetAllCookers() => _cookers;
    public Dictionary<ulong, QVPfFarmProcessUnitBase> ProcessingUnit_GetAllFarmProcessUnits() => _farmProcessUnits;

    Dictionary<ulong, QVPfFarmProcessUnitBase> _MachinesOf(QVEntityTypeContainer type) =>
        QVInteractableType.IsTypeCooker(type.InteractableType) ? _cookers : _farmProcessUnits;

    /// <summary>The queue of a machine has changed, so it will look different.</summary>
    public void NotifyProcessingDirty(ulong processingUnitEntityID)
    {
        // Zero stands for no machine and is ignored.
        if (processingUnitEntityID != 0) _processingUnitDirtyQueue.Add(processingUnitEntityID);
    }

    void _UpdateForProcessingUnits(float deltaTime)
    {
        if (_processingUnitDirtyQueue.Count > 0)
        {
            // An id is looked up in both maps; one that is in neither is simply dropped when the
            // set is cleared.
            foreach (ulong id in _processingUnitDirtyQueue)
                if (_cookers.TryGetValue(id, out var machine) || _farmProcessUnits.TryGetValue(id, out machine))
                    _RefreshProcessingUnitVisual(machine);
            _processingUnitDirtyQueue.Clear();
        }
        _processingPollElapsedSec += deltaTime;
        // Reported machines have been handled above by now, so this wait delays only the general
        // round.
        if (_processingPollElapsedSec < _processingPollIntervalSec) return;
        // Starts again from zero and drops the excess: with steps of 0.4 the round comes at 1.6,
        // and the next one counts from 0, not from 0.1.
        _processingPollElapsedSec = 0;
        _RefreshAllProcessingUnits();
    }

    void _RefreshAllProcessingUnits()
    {
        foreach (var machine in _farmProcessUnits.Values) _RefreshProcessingUnitVisual(machine);
        foreach (var machine in _cookers.Values) _RefreshProcessingUnitVisual(machine);
    }

    static void _RefreshProcessingUnitVisual(QVPfFarmProcessUnitBase machine)
    {
        if (!machine.IsAlive()) return;
        var queues = CityRecord.ProcessingData;
        // Must come before the reads below, or the machine would show a state from before the time
        // that has passed.
        queues.Util_CatchUpProcessingItems(machine.EntityID, machine.EntityType, true);
        // A machine runs only with a queue that is not blocked and holds at least one item. No
        // queue at all also stops it.
        if (queues.GetProcessingDataOf(machine.EntityID) is { IsBlocked: false } queue && queue.GetQueueItemCount() > 0) machine.StartProcessing();
        else machine.StopProcessing();
        // Set apart from running, so a stopped or blocked machine can still show that something is
        // finished.
        machine.SetHasCompletedItemVisual(queues.Util_GetCompletedItemCount(machine.EntityID) > 0);
    }

    public QVPfServingStationBase? ServingStation_Get(ulong servingStationID) => _servingStationCache.GetValueOrDefault(servingStationID);

    public void ServingStation_RefreshVisual(ulong servingStationID)
    {
        if (ServingStation_Get(servingStationID) is not { } station || !station.IsAlive()) return;
        // The station's own space is passed as the limit for the list, which is then shown as it
        // is.
        CityRecord.Pantry_GetAndFillMenusInPantry(servingStationID, _servingStationVisibleMenusScratchCache, station.GetMaxSpaceCount());
        station.SetVisibleMenus(_servingStationVisibleMenusScratchCache);
    }

    /// <summary>How much there is room for; without an end it is the largest number.</summary>
    public int FarmSilo_Util_GetMaxCountForItemInAllSilo(QVEntityTypeContainer itemType) =>
        (int)Math.Min((long)Design.IngredientStorage.GetMaxCountFor(itemType) * _farmSiloCache.Count, int.MaxValue);

    public int ServingStation_Util_GetMaxCountForAllServingStation()
    {
        int count = 0;
        // A negative space counts as zero, so one station cannot lower the total of the others.
        foreach (var station in _servingStationCache.Values)
            if (station.IsAlive()) count += Math.Max(station.GetMaxSpaceCount(), 0);
        return count;
    }

    /// <summary>In the serving stations for a dish, in the silos for everything else. What is ordered takes the place of what is not.</summary>
    public bool HasRoomFor(QVEntityTypeContainer type) => type.MenuType == 0 ? QVPfFarmSiloBase.HasRoomFor(type)
        : !ServingStation_IsFull || CityRecord.CustomerWaitingMenu.FindSpareFor(type.MenuType) != 0;

    /// <summary>
    /// Compares all dishes together with the space of all stations together. Without a living
    /// station the space is 0, so even an empty pantry counts as full.
    /// </summary>
    public bool ServingStation_IsFull => CityRecord.Pantry_GetAllMenuQuantityTotal() >= ServingStation_Util_GetMaxCountForAllServingStation();

    public void NotifyMenuPriceChanged(QVMenuType.QVType menu) { }
}
