using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game.Tests;

/// <summary>Mill, cookers and the way from the field to the dish.</summary>
sealed partial class Newcomer
{
    QVPfEntityBase? at;
    // Somebody or something stood before them; until then he does other things.
    readonly Dictionary<ulong, double> outOfReachUntil = [];

    static QVPfUIActionMenusForProcessing Bench => Player._uiActionMenusModeHandler!.Processing!;

    /// <summary>Steps up to a place; it has his view until he leaves.</summary>
    bool GoTo(QVPfEntityBase? place, Act deed)
    {
        if (place is null) return false;
        if (at == place && Player.IsOccupyingSomething()) return true;
        if (Held is not null && FreeHands()) return false;
        at = place;
        if (!Use(place, deed) || !WaitUntil(Player.IsOccupyingSomething, 2))
        {
            outOfReachUntil[place.EntityID] = Seconds + BetweenLooksRound;
            return false;
        }
        Wait(0.5f);
        return true;
    }

    void Leave()
    {
        for (int tries = 0; tries < 3 && Player.IsOccupyingSomething(); tries++)
        {
            Key("Escape");
            WaitUntil(static () => !Player.IsOccupyingSomething(), 1);
        }
    }

    /// <summary>For the guests who wait, the oldest first.</summary>
    bool Cook()
    {
        List<(QVMenuType.QVType Menu, ulong OrderID)> missing = [];
        CityRecord.CustomerWaitingMenu.FillMissing(missing, CityRecord.CustomerWaitingMenu.CountRoom(), static menu => CanMake(menu));
        // The way to the machine is the longest part: one more is soon ordered again.
        int spare = Room - CityRecord.Pantry_GetAllMenuQuantityTotal() - missing.Count > Room / 4 ? 1 : 0;
        return missing.CountBy(static dish => dish.Menu).Any(dish => Provide(dish.Key, dish.Value + spare));
    }

    /// <summary>Gets what the silo lacks for the guests who wait.</summary>
    bool GetIngredients(bool isFish) => Orders.SelectMany(static order => order.OrderedMenu).Distinct().Where(static menu => !CanMake(menu))
        .SelectMany(static menu => Design.Util_AllIngredientFor(menu)!)
        .Any(part => QVFarmProduceType.IsTypeFish(part.EntityType.FarmProduceType) == isFish && CityRecord.Silo_Lacks(part) && Provide(part.EntityType));

    /// <summary>All that it takes is in the silo, or can be made of what is there.</summary>
    static bool CanMake(QVEntityTypeContainer goods) => MachinesFor(goods).Any(machine => Finished(machine).Exists(item => item.EntityType == goods))
        || Design.Util_AllIngredientFor(goods)?.All(static part => !CityRecord.Silo_Lacks(part) || CanMake(part.EntityType)) == true;

    /// <summary>One step towards it: takes out what is finished, puts in what is there, or gets what is missing.</summary>
    bool Provide(QVEntityTypeContainer goods, int count = 4)
    {
        if (Design.Util_AllIngredientFor(goods) is not { } recipe) return Collect(goods);
        if (Machines.FirstOrDefault(machine => CanReach(machine) && Finished(machine).Exists(item => item.EntityType == goods)) is { } ready)
        {
            if (GoTo(ready, Act.Farm_FarmProcessUnit_Occupy)) TakeOut();
            return true;
        }
        if (MachinesFor(goods).Any(machine => CityRecord.ProcessingData.GetProcessingDataOf(machine.EntityID)?.GetAllWaitingItems().Any(item => item.EntityType == goods) == true)) return false;
        if (Make(goods, count)) return true;
        foreach (var part in recipe)
            if (CityRecord.Silo_Lacks(part) && Provide(part.EntityType)) return true;
        return false;
    }

    static IEnumerable<QVPfFarmProcessUnitBase> Machines => Stock.ProcessingUnit_GetAllCookers().Values.Concat(Stock.ProcessingUnit_GetAllFarmProcessUnits().Values);

    static IEnumerable<QVPfFarmProcessUnitBase> MachinesFor(QVEntityTypeContainer goods) =>
        Machines.Where(machine => machine.EntityType == Design.Util_GetMachineFor(goods));

    static List<QVArchiveTypeProcessingData.QVArchiveTypeProcessingDataQueueItem> Finished(QVPfFarmProcessUnitBase machine)
    {
        CityRecord.ProcessingData.Util_CatchUpProcessingItems(machine.EntityID, machine.EntityType, true);
        return CityRecord.ProcessingData.Util_GetAllCompletedData(machine.EntityID) ?? [];
    }

    bool CanReach(QVPfEntityBase machine) => Seconds >= outOfReachUntil.GetValueOrDefault(machine.EntityID);

    /// <summary>Puts so many into the queue, or as many as it takes.</summary>
    bool Make(QVEntityTypeContainer goods, int count)
    {
        if (MachinesFor(goods).FirstOrDefault(CanTake) is not { } free) return false;
        if (!GoTo(free, Act.Farm_FarmProcessUnit_Occupy)) return true;
        for (int i = 0; i < Bench._processingTargetManager!.GetItemCount(); i++)
            if (Bench._processingTargetManager.GetItemAt(i) is { } dish && dish.EntityType == goods)
                for (int times = 0; times < count && CanTake(free); times++)
                    Drag(dish.GetIconImage()!.Object, Bench._processingManager!.GetSlotAt(1)!.Object);
        Wait(0.5f);
        return true;

        bool CanTake(QVPfFarmProcessUnitBase machine) => CanReach(machine) && CityRecord.Silo_HasAllIngredient(Design.Util_AllIngredientFor(goods)!)
            && CityRecord.ProcessingData.Util_GetQueueItemCount(machine.EntityID) < CityRecord.StockEtcInCity.GetProcessingQueueCount(machine.EntityID);
    }

    /// <summary>Wipes over all that is finished.</summary>
    void TakeOut()
    {
        var ready = Bench._completeManager!._completedItems.Where(static slot => slot.HasItem()).ToList();
        if (ready.Count > 0) Drag(ready[0].Object, ready[^1].Object);
        Wait(0.5f);
    }
}
