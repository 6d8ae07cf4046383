/*
 * Builds the sentence that tells the player what a goal asks for. It fetches a text with
 * placeholders, then the kind of goal decides which names, counts or amounts fill them. Counts of
 * bought zones are read at the time of the call, so a text on show must be asked for again to
 * follow them.
 */
namespace Game;

public static partial class QVTaskType
{
    /// <summary>The goal as the player reads it. A text that lacks a placeholder which its kind needs is shown as it is.</summary>
    public static string DescriptionOfTask(QVStaticDataTaskInfo.QVStaticTaskInfoData? taskData)
    {
        // Without a goal, or while either singleton is missing, the answer is an empty text and
        // not null.
        if (taskData is null || !QVLocaleHandler.HasInstance() || !Managers.HasInstance()) return "";
        var texts = QVLocaleHandler.Instance;
        // An override is a key to look up, not a finished sentence.
        string format = taskData.OverrideDescription != "" ? texts.GetLocalizedString(taskData.OverrideDescription) : texts.DescriptionOfTask(taskData);
        if (!format.Contains("{0}", StringComparison.Ordinal)) return format.Trim();

        // All fish count as one kind, so the goal asks for "fish".
        var first = QVEntityTypeContainer.ConvertedTypeOf(taskData.TargetEntityType1);
        var second = QVEntityTypeContainer.ConvertedTypeOf(taskData.TargetEntityType2);
        var zones = CityRecord.GlobalItems;
        switch (taskData.TaskType)
        {
            // With 3 zones bought and a target of 5, {0} becomes 3 and {1} becomes 5.
            case QVType.Task_Buy_FarmZone: return FillBoth(zones.FarmZone_GetPurchasedCount(), taskData.TargetInt);
            case QVType.Task_Buy_TableZone: return FillBoth(zones.TableZone_GetPurchasedCount(), taskData.TargetInt);
            case QVType.Task_Buy_FishingZone: return FillBoth(zones.FishingZone_GetPurchasedCount(), taskData.TargetInt);
            case QVType.Task_SetPriceOfMenuInApp or QVType.Task_SetPriceOfMenuInStore or QVType.Task_AcquireLicence:
                return GameTexts.Fill(format, texts.NameOfMenu(first.MenuType));
            // The menu is the second target here and may be left open; the guard keeps a zero menu
            // type from being looked up as a name.
            case QVType.Task_CheckoutCustomer when second.MenuType != 0: return GameTexts.Fill(format, texts.NameOfMenu(second.MenuType));
            case QVType.Task_ContainerBox_PickUp or QVType.Task_ContainerBox_Open or QVType.Task_InstallFacility or QVType.Task_OrderInventory or
                QVType.Task_Feed or QVType.Task_CollectFarmProduce or QVType.Task_Slaughter or QVType.Task_Fishing or QVType.Task_EnterMachine:
                return GameTexts.Fill(format, texts.NameOfEntityType(first));
            case QVType.Task_PlaceFarmSource or QVType.Task_Harvest or QVType.Task_StoreIn or
                QVType.Task_ProcessProcessingUnit or QVType.Task_CollectProcessingUnit:
                return FillBoth(texts.NameOfEntityType(first), texts.NameOfEntityType(second));
            case QVType.Task_ExpandStore or QVType.Task_UpgradeStoreLevel or QVType.Task_CompleteBusinessDay: return GameTexts.Fill(format, taskData.TargetInt);
            case QVType.Task_HireStaff: return GameTexts.Fill(format, texts.StaffRoleOf(taskData.TargetStaffRole));
            case QVType.Task_UpgradeStaff: return FillBoth(texts.StaffRoleOf(taskData.TargetStaffRole), taskData.TargetInt);
            default: return format;
        }

        // {0} was checked above, so only {1} is left to test before two values go in.
        string FillBoth(object a, object b) => format.Contains("{1}", StringComparison.Ordinal) ? GameTexts.Fill(format, a, b) : format;
    }
}
