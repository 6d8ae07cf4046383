namespace Game;

/// <summary>Feeding and emptying machines, whoever does it. Each record that this touches is written once.</summary>
public sealed partial class ArchiveCityWrapper
{
    /// <summary>
    /// Into the serving station or the silo first, and only then out of the machine: what the store refuses stays. A dish that had to make way in the
    /// station lies in the machine instead.
    /// </summary>
    /// <param name="collected">What it was.</param>
    /// <param name="spare">What lies there instead, or none.</param>
    public bool Machine_TryCollect(ulong machineID, ulong itemID, QVWorkedByType workedBy, out QVEntityTypeContainer collected, out QVMenuType.QVType spare)
    {
        (collected, spare) = (default, QVMenuType.QVType.None);
        if (ProcessingData.Util_GetAllCompletedData(machineID).Find(item => item.EntityID == itemID) is not { } item) return false;
        collected = item.EntityType;
        bool isMenu = collected.Category == QVEntityTypeContainer.QVEntityTypeContainerCategory.MenuType;
        if (!(isMenu ? Pantry_TryPutOut(collected.MenuType, out spare) : Silo_AddItem(collected, 1, true))) return false;
        if (spare == QVMenuType.QVType.None) ProcessingData.Util_CollectCompletedDataByID(machineID, itemID, true);
        else ProcessingData.ExchangeCompleted(machineID, itemID, Saves.ID.GetNextCommonID(), spare);
        if (!isMenu) Saves.Achievements.Util_TryToUpdate_FarmProduceAdded(workedBy, collected, true, 1, true, true);
        Saves.Statictics.ProcessingUnit_Collect_AddCount(collected, 1, true);
        if (isMenu) Messages.NewCompletedMenuAdded.Send(collected.MenuType, 1);
        return true;
    }

    /// <summary>It is in a machine already, or the silo has all that it takes.</summary>
    bool _CanMake(QVMenuType.QVType menu)
    {
        if (ProcessingData.CountOf(menu) > 0) return true;
        if (Design.Util_AllIngredientFor(menu) is not { } recipe) return false;
        for (int i = 0; i < recipe.Count; i++)
            if (Silo_Lacks(recipe[i])) return false;
        return true;
    }

    public bool Machine_HasRoom(ulong machineID) =>
        ProcessingData.Util_GetQueueItemCount(machineID) < StockEtcInCity.GetProcessingQueueCount(machineID);

    /// <summary>Takes the ingredients out of the silo. False, with nothing changed, when one is missing or the queue is full.</summary>
    public bool Machine_TryQueue(ulong machineID, QVEntityTypeContainer machineType, QVEntityTypeContainer target)
    {
        if (!Machine_HasRoom(machineID) || Design.Util_AllIngredientFor(target) is not { Count: > 0 } ingredients
            || !Silo_ConsumeIngredients(ingredients, true)) return false;
        ProcessingData.Util_AddQueueItem(machineID, machineType, Saves.ID.GetNextCommonID(), target, Design.Util_GetProcessingDurationFor(target), true);
        return true;
    }
}
