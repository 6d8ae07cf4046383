using Engine;
using static Game.QVTaskType.QVType;
using Goal = Game.QVStaticDataTaskInfo.QVStaticTaskInfoData;

namespace Game;

/// <summary>The chain of goals that leads a new player through the game. Whoever does something reports it here.</summary>
public sealed partial class QVTaskMyGameMain
{
    static ArchivePlayerTask _Chain => Saves.PlayerTask;

    static Goal? _CurrentGoal => Design.TaskInfo.TaskOf(_Chain.GetCurrentWorkingTaskIndex());

    /// <summary>Counts for the current goal if it is of the type and its targets match.</summary>
    public void UserTask_ProcessComplete(QVTaskType.QVType type, QVEntityTypeContainer param1 = default,
        QVEntityTypeContainer param2 = default, QVStaffType.QVKind param3 = QVStaffType.QVKind.None, int? param4 = null)
    {
        int index = _Chain.GetCurrentWorkingTaskIndex();
        bool isCompleted = _Chain.AddTaskClearCount(out bool isShownAnew, type, QVEntityTypeContainer.ConvertedTypeOf(param1),
            QVEntityTypeContainer.ConvertedTypeOf(param2), param3, param4, false);
        if (isCompleted)
        {
            _Chain.Save();
            _Hud?.UINextTask?.ShowTaskCompleteEffect();
            _OnUserTaskComplete(index);
            _TryToSkipCompletedTask();
            _ShowCurrentTask();
        }
        else if (isShownAnew)
        {
            // A harvest reports each of its plants: that is saved and shown once, at the end of the frame.
            _Chain.SetDirty();
            _isProgressShown = false;
            _RefreshGuide();
        }
        else if (_IsLearntOnce(type) && _Chain.AddAhead(type, QVEntityTypeContainer.ConvertedTypeOf(param1), QVEntityTypeContainer.ConvertedTypeOf(param2)))
            _Chain.SetDirty();
    }

    /// <summary>Whoever was quicker than the goals need not do it again.</summary>
    static bool _IsLearntOnce(QVTaskType.QVType type) =>
        type is Task_Harvest or Task_CollectFarmProduce or Task_StoreIn or Task_TrashEmptyContainerBox or Task_ProcessProcessingUnit;

    /// <summary>In the morning and after a restart: what has been reached meanwhile is passed over.</summary>
    void _BeginUserTasks()
    {
        _FindPlaceInChain();
        _TryToSkipCompletedTask();
        _ShowCurrentTask(mayTurnView: false);
    }

    /// <summary>Whoever began with other goals goes on behind the last day, section or level of these that he has reached.</summary>
    static void _FindPlaceInChain()
    {
        int reached = 0, index = _Chain.GetCurrentWorkingTaskIndex();
        bool isAhead = false;
        for (int i = 0; i < index; i++)
        {
            var goal = Design.TaskInfo.TaskOf(i);
            if (goal?.TaskType is not (null or Task_CompleteBusinessDay or Task_ExpandStore or Task_UpgradeStoreLevel)) continue;
            isAhead = goal is null || !_IsCurrentTaskComplete(i, goal);
            if (!isAhead) reached = i + 1;
        }
        if (isAhead) _Chain.GoBackTo(reached, true);
    }

    /// <summary>While the phone is up, the goal stands above that.</summary>
    void _ShowGoalOnStreet() => _Hud?.UINextTask?.ShowObject(!_Chain.IsAllTaskCleared() && _uiOrderApp is not { IsShowing: true });

    void _ShowCurrentTask(bool mayTurnView = true)
    {
        _ShowGoalOnStreet();
        if (_Chain.IsAllTaskCleared())
        {
            _ClearGuide();
            return;
        }
        GameState.IsWayAsked = false;
        int index = _Chain.GetCurrentWorkingTaskIndex();
        _OnUserTaskStart(index);
        _Hud?.UINextTask?.SetCurrentTaskIndex(index, withEffect: true);
        _uiOrderApp?.NotifyGoalChanged();
        _RefreshGuide(mayTurnView);
    }

    void _TryToSkipCompletedTask()
    {
        while (_CurrentGoal is { } goal && _IsCurrentTaskComplete(_Chain.GetCurrentWorkingTaskIndex(), goal))
        {
            int index = _Chain.GetCurrentWorkingTaskIndex();
            _LevelLog_LeaveStart(index);
            _OnUserTaskComplete(index);
            // The record tells what was passed over half done from what was never begun.
            _Chain.SetTaskClearedCountAtLeastAsProgress(index, _CountDone(index, goal), false);
            _Chain.SetCurrentTaskComplete(true);
        }
    }

    /// <summary>The player has it already, or knows how it is done.</summary>
    static bool _IsCurrentTaskComplete(int index, Goal goal)
    {
        var zones = CityRecord.GlobalItems;
        return goal.TaskType switch
        {
            Task_Buy_FarmZone => Reaches(zones.FarmZone_GetPurchasedCount()),
            Task_Buy_TableZone => Reaches(zones.TableZone_GetPurchasedCount()),
            Task_Buy_FishingZone => Reaches(zones.FishingZone_GetPurchasedCount()),
            Task_ContainerBox_PickUp => _HasSeen(QVTutorialID.TutorialID.PickUpContainerBox),
            Task_ContainerBox_Open => _HasSeen(QVTutorialID.TutorialID.OpenContainerBox),
            Task_CleanTable => _HasSeen(QVTutorialID.TutorialID.TrashCleanUpTable),
            Task_OrderInventory when goal.TargetEntityType1.FarmSourceType != 0 => _IsGrownOrBought(goal.TargetEntityType1),
            Task_PlaceFarmSource => _CountGrown(goal.TargetEntityType2) >= goal.TotalCountToComplete,
            Task_InstallFacility or Task_OrderInventory => _IsBoughtAhead(index, goal),
            Task_WaitOrderOrUseEnergy => CityRecord.Order.GetPendingOrderCount() == 0,
            Task_AcquireLicence => Saves.MenuPrice.IsMenuAcquired(goal.TargetEntityType1.MenuType),
            Task_ExpandStore => CityRecord.GlobalData.IsSectionOwned(goal.TargetInt),
            Task_Feed => _IsFed(goal),
            Task_UpgradeStoreLevel => Reaches(Saves.Status.BusinessLevel_GetCurrentLevel()),
            Task_CompleteBusinessDay => Reaches(Saves.DayAndNight.GetCurrentGameTime().Day),
            Task_UpgradeStaff => Reaches(Saves.Staff.GetStaffLevel(goal.TargetStaffRole)),
            _ => _Chain.IsTaskCleared(index) || _CountDone(index, goal) >= goal.TotalCountToComplete,
        };

        bool Reaches(int number) => QVTaskType.IsTargetIntSatisfied(number, goal.TargetInt, goal.TargetInt_CompareOperator);
    }

    /// <summary>Who has put the pan up already must not buy a second one.</summary>
    static bool _IsBoughtAhead(int index, Goal goal)
    {
        var type = goal.TargetEntityType1;
        if (!QVInteractableType.CanInstallInteractableTypeAtPlace(type)) return false;
        int wanted = (Hub.City?.CountOfFirstThings(type) ?? 0) + Design.TaskInfo.GetWantedCountUpTo(index);
        int owned = CityRecord.Util_GetInstalledCountOf(type);
        if (goal.TaskType == Task_OrderInventory) owned += CityRecord.StockContainerBox.GetTotalCountOf(type) + CityRecord.Order.GetPendingCountOf(type);
        return owned >= wanted;
    }

    /// <summary>Whoever was quicker than the goals has no empty bed for the same seeds once more.</summary>
    static bool _IsGrownOrBought(QVEntityTypeContainer source) =>
        _CountGrown(source) > 0 || CityRecord.Order.HasPendingOrder(source) || CityRecord.StockContainerBox.GetAllBoxes().Values.Any(box => box.StockType == source);

    static int _CountGrown(QVEntityTypeContainer source) =>
        CityRecord.StockFarmProduce.FarmField_GetAll().Values.Where(field => field.DesignatedFarmSource == source).Sum(static field => field.FarmSource_GetCurrentCount());

    /// <summary>Some field of the kind has water or feed, or there is none that takes it.</summary>
    static bool _IsFed(Goal goal)
    {
        bool isAnyHungry = false;
        foreach (var field in Stock.FarmField_GetAll().Values)
        {
            if (!field.IsAlive() || field.IsRelocating || !field.IsFacilityOpened() || field.EntityType != goal.TargetEntityType1
                || !field.Feed_CanReceive(goal.TargetEntityType2.FeedType))
                continue;
            if (CityRecord.StockFarmProduce.FarmField_GetResourceCurrentAmount(field.EntityID) > 0) return true;
            isAnyHungry = true;
        }
        return !isAnyHungry;
    }

    /// <summary>How often he has done it ever, where that is written down.</summary>
    static int _CountDone(int index, Goal goal) => goal.TaskType switch
    {
        Task_CollectProcessingUnit => Saves.Statictics.ProcessingUnit_Collect_GetCount(QVEntityTypeContainer.ConvertedTypeOf(goal.TargetEntityType2)),
        // Who waits for it has paid.
        Task_CheckoutCustomer => Saves.Achievements.CountSold(goal.TargetEntityType2.MenuType) + _WaitingMenu.CountWaitingFor(goal.TargetEntityType2.MenuType),
        // Whoever came for a time has shown how it is done; "another one" is for good.
        Task_HireStaff => goal.TotalCountToComplete - Design.TaskInfo.GetWantedCountUpTo(index)
            + Math.Max(Saves.Staff.Util_GetAllStaffKindCount(goal.TargetStaffRole, true, true), Math.Min(Saves.Staff.GetTemporaryHireTotalCount(goal.TargetStaffRole), 1)),
        _ => 0,
    };

    void _OnUserTaskStart(int index)
    {
        if (Design.TaskInfo.TaskOf(index) is not { } goal) return;
        _LevelLog_LeaveStart(index);
        _Chain.SetTaskClearedCountAtLeastAsProgress(index, _CountDone(index, goal), true);
        if (goal.TaskType == Task_UpgradeStoreLevel) StartRoutine(_RoutineTryToShowRateMyAppIfNeeded());
        if (goal is { TaskType: Task_WaitOrderOrUseEnergy, ShowUITutorialHand: true }) _Hud?.UICurrentOrder?.TryToShowTutorialHandClick();
        if (!_mainCharacter.IsAlive()) return;
        var button = goal.ShowUITutorialHand ? _GetTutorialExplorerActionMenu(goal) : QVActionMenuType.QVType.None;
        _mainCharacter.SetPendingTutorialForExplorerActionMenu(button);
        if (goal.TaskType is Task_TutorialRotate or Task_TutorialMove)
            StartRoutine(_mainCharacter.TryToStartTutorialForTask(goal.TaskType));
        _mainCharacter.NotifyUserTaskStart(index, goal);
    }

    void _OnUserTaskComplete(int index)
    {
        _LevelLog_LeaveComplete(index);
        if (Design.TaskInfo.TaskOf(index) is not { } goal || !_mainCharacter.IsAlive()) return;
        _mainCharacter.ClearPendingTutorialForExplorerActionMenu();
        _mainCharacter.NotifyUserTaskComplete(index, goal);
    }

    /// <summary>The button at which a hand points while this is the goal.</summary>
    static QVActionMenuType.QVType _GetTutorialExplorerActionMenu(Goal goal) => goal.TaskType switch
    {
        Task_Buy_FarmZone or Task_Buy_TableZone or Task_Buy_FishingZone => QVActionMenuType.QVType.Farm_Buy_Zone,
        Task_ContainerBox_PickUp => QVActionMenuType.QVType.CommonPickUp,
        Task_ContainerBox_Open => QVActionMenuType.QVType.BoxOpen,
        Task_TrashEmptyContainerBox => QVActionMenuType.QVType.BoxThrowAway,
        Task_CheckoutCustomer => QVActionMenuType.QVType.Counter_Occupy,
        Task_InstallFacility => QVInteractableType.IsTypeFarmField(goal.TargetEntityType1.InteractableType)
            ? QVActionMenuType.QVType.Farm_Choose_FarmFieldToInstall : QVActionMenuType.QVType.PlaceFurniture_Place,
        Task_PlaceFarmSource => QVActionMenuType.QVType.Farm_Place_FarmSource,
        Task_Feed => QVInteractableType.IsTypeFarmFieldAnimal(goal.TargetEntityType1.InteractableType)
            ? QVActionMenuType.QVType.Farm_Animal_Feed : QVActionMenuType.QVType.Farm_Crop_Watering,
        Task_Harvest => QVActionMenuType.QVType.Farm_Harvest_CropOrFruit,
        Task_CollectFarmProduce => QVActionMenuType.QVType.Farm_Collect_FarmProduce,
        Task_Milking => QVActionMenuType.QVType.Farm_Animal_Cow_Milking,
        Task_Slaughter => QVActionMenuType.QVType.Farm_Animal_Slaughter,
        Task_Fishing => QVActionMenuType.QVType.Farm_FishingPoint_Occupy,
        Task_DigUpWithered => QVActionMenuType.QVType.Farm_DigUp_CropOrFruits,
        Task_StoreIn => QVActionMenuType.QVType.BoxPlaceItem,
        // Cookers offer the same button as all other machines.
        Task_EnterMachine or Task_ProcessProcessingUnit or Task_CollectProcessingUnit =>
            QVActionMenuType.QVType.Farm_FarmProcessUnit_Occupy,
        Task_ServeCustomer => QVActionMenuType.QVType.MenuServeTable_Occupy,
        _ => QVActionMenuType.QVType.None,
    };

    // The play record tells how long each goal took: it hears once of each beginning and each end.
    static void _LevelLog_LeaveStart(int index)
    {
        int number = index + 1;
        if (AnalyticsWrapper.Instance is not { } record || Saves.LevelLog.GetLevelStartLogCount(number) > 0) return;
        Saves.LevelLog.AddLevelStartLog(number, 1);
        Saves.LevelLog.Save();
        record.AddLogEventLevelStart(QVLogLevelType.Regular, number, 0, "");
    }

    static void _LevelLog_LeaveComplete(int index)
    {
        int number = index + 1;
        if (AnalyticsWrapper.Instance is not { } record || Saves.LevelLog.GetLevelCompleteSuccessLogCount(number) > 0) return;
        Saves.LevelLog.AddLevelCompleteSuccessLog(number, 1);
        Saves.LevelLog.Save();
        record.AddLogEventLevelComplete(QVLogLevelType.Regular, number, 0, "");
    }

    public bool TryToProcessCheckoutTask(QVEntityTypeContainer counterType, List<QVMenuType.QVType>? orderedMenus)
    {
        if (!counterType.HasValue() || !CanUseInCheckoutTask(orderedMenus, out var menu)) return false;
        // Wherever it was paid, it is sold.
        UserTask_ProcessComplete(Task_CheckoutCustomer, menu.HasValue() ? _CurrentGoal!.TargetEntityType1 : counterType, menu);
        return true;
    }

    /// <summary>False when the goal waits for a dish that is not among them.</summary>
    public bool CanUseInCheckoutTask(List<QVMenuType.QVType>? menus, out QVEntityTypeContainer menuTypeToUse)
    {
        menuTypeToUse = default;
        if (menus is not { Count: > 0 } || !TryGetRequiredMenuForCurrentCheckoutTask(out var required)) return true;
        if (!menus.Contains(required)) return false;
        menuTypeToUse = required;
        return true;
    }

    /// <summary>The dish that the current goal wants to be sold: the next customer orders it.</summary>
    public bool TryGetRequiredMenuForCurrentCheckoutTask(out QVMenuType.QVType requiredMenuType)
    {
        requiredMenuType = _CurrentGoal is { TaskType: Task_CheckoutCustomer } goal ? goal.TargetEntityType2.MenuType
            : QVMenuType.QVType.None;
        return requiredMenuType != QVMenuType.QVType.None;
    }
}
