/*
 * Looks over the running city every two seconds and notes work that stays undone while somebody of
 * the right trade waits at his ready point. OnFrame gathers the idle roles and calls the search
 * for each of them; the searches describe what they find to See. There since keeps when a thing
 * was first noticed, and seen keeps what this look found, so that what is gone can be forgotten.
 * What lasts longer than Longest ends up in LeftUndone for the test to read.
 */
using System.Numerics;
using Engine;
using static Game.Shortcuts;
using Role = Game.QVStaffType.QVKind;

namespace Game.Tests;

/// <summary>Watches whether work lies about while somebody whose trade it is has nothing to do.</summary>
sealed class IdleHands : Component
{
    // Seconds; two hours of the store.
    const float BetweenLooks = 2, Longest = 120;

    /// <summary>
    /// The key is the whole description, so a changed text starts a new wait: a box that goes from
    /// 3 items to 2 counts as another thing.
    /// </summary>
    readonly Dictionary<string, double> since = [];
    readonly HashSet<string> seen = [];
    readonly List<Role> idle = [];
    double nextLook;

    /// <summary>
    /// Nothing in this class takes an entry out again, even if the work is done later.
    /// </summary>
    public HashSet<string> LeftUndone { get; } = [];

    protected override void OnFrame()
    {
        if (!GameState.IsGamePlaying || Clock.IsTimeStoreClosed() || Time.Seconds < nextLook) return;
        nextLook = Time.Seconds + BetweenLooks;
        // A role may be in the list twice; only Contains is asked of it.
        idle.Clear();
        foreach (var who in QVGameManager.Instance!.Object.GetAllBelow<QVPfNPCStaffAgent>())
            if (who.IsWorkStarted() && who.CurrentTask?.TaskType == QVStaffTaskType.WaitAtReadyPoint) idle.Add(who.StaffRole);
        seen.Clear();
        if (idle.Contains(Role.Hauler)) LookForHaulers();
        if (idle.Contains(Role.FoodProcessingWorker)) LookForMillers();
        if (idle.Contains(Role.Chef)) LookForCooks();
        if (idle.Contains(Role.Farmer)) LookForFarmers();
        if (idle.Contains(Role.Cleaner) && Stock.FindTableToClean(null, out var table, out int chair)) See($"a tray on chair {chair} of {table!.EntityID}");
        // Whatever this look did not find loses its start time. That also happens when the last
        // idle worker of a trade gets busy, as nobody then searches for him. ToList finishes
        // reading the keys before any is removed.
        foreach (string gone in since.Keys.Except(seen).ToList()) since.Remove(gone);
    }

    /// <summary>
    /// The first sight only stores the time. Noticed at second 10, a thing is reported by the first
    /// look after second 130, if every look between found it.
    /// </summary>
    void See(string what)
    {
        seen.Add(what);
        if (!since.TryGetValue(what, out double begun)) since[what] = Time.Seconds;
        else if (Time.Seconds - begun > Longest) LeftUndone.Add(what);
    }

    static bool HasRoomFor(QVEntityTypeContainer goods) => QVPfFarmSiloBase.RoomFor(goods) > 0;

    void LookForHaulers()
    {
        // An empty box counts however full the silos are; a full one only if it holds farm produce
        // that still has room.
        foreach (var (id, box) in Stock.ContainerBox_GetAll())
            if (!box.IsHeld && box.BoxShelfStorageRef is null && (box.IsBoxEmpty() || box.PeekItemTypeInBox() is { FarmProduceType: not 0 } goods && HasRoomFor(goods)))
                See($"box {id} with {box.GetItemCountInBox()} {box.PeekItemTypeInBox()} at {box.Position:0}, {box.ClaimState}");
        foreach (var (id, field) in Stock.FarmField_GetAll())
        {
            if (field.FarmProduce_Peek() is { } produce && HasRoomFor(produce.EntityType)) See($"{produce.EntityType} {produce.EntityID} on field {id}");
            if (HasRoomFor(field.FarmProduceBasket_PeekType())) See($"{field.FarmProduceBasket_PeekType()} in the basket of {id}");
        }
    }

    void LookForMillers()
    {
        // Finished goods without room in a silo are no fault of the worker and are passed over.
        foreach (var (id, machine) in Stock.ProcessingUnit_GetAllFarmProcessUnits())
            foreach (var item in CityRecord.ProcessingData.Util_GetAllCompletedData(id))
                if (HasRoomFor(item.EntityType)) See($"{item.EntityType} {item.EntityID} in {machine.EntityType}");
    }

    void LookForCooks()
    {
        // No orders at all may come as null, which counts as an empty list.
        var ordered = (CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(true) ?? []).SelectMany(static order => order.OrderedMenu).ToHashSet();
        foreach (var (id, cooker) in Stock.ProcessingUnit_GetAllCookers())
            foreach (var item in CityRecord.ProcessingData.Util_GetAllCompletedData(id))
                if (ordered.Contains(item.EntityType.MenuType) && CityRecord.Pantry_GetMenuQuantityTotal(item.EntityType.MenuType) == 0)
                    See($"{item.EntityType} {item.EntityID} in {cooker.EntityType}");
    }

    void LookForFarmers()
    {
        foreach (var (id, field) in Stock.FarmField_GetAll())
            if (CityRecord.StockFarmProduce.FarmField_GetStatus(id) == QVFarmFieldStatus.QVType.Crop_ReadyToHarvest || CityRecord.Util_HasWitheredFarmSource(id))
                See($"work on {field.EntityType} {id}");
        // Each box is tried against each field, so one box that suits two fields gives two
        // entries.
        foreach (var (id, box) in Stock.ContainerBox_GetAll())
            foreach (var field in Stock.FarmField_GetAll().Values)
                if (!box.IsHeld && CityRecord.Util_CanStaffPlaceFarmSourceNow(Role.Farmer, box, field))
                    See($"{box.PeekItemTypeInBox()} of box {id} beside {field.EntityType} {field.EntityID}, which is for {field.DesignatedFarmSource_Get()}");
    }
}
