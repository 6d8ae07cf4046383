/*
 * Takes finished things out of the machine and lets a moving hand show a new player the next step.
 * A collect goes through CityRecord first; only if it succeeds are the stock, the hand and the
 * listeners dealt with. TryToShowTutorialForCurrentTask clears the old hand, asks _CurrentTask
 * what is wanted, and points to a finished piece or else to the queue. _handDrag holds the one
 * hand that is shown.
 */
using System.Numerics;
using Engine;

namespace Game;

using Category = QVEntityTypeContainer.QVEntityTypeContainerCategory;
using TaskType = QVTaskType.QVType;

/// <summary>Taking out what is finished, and the hand that shows a new player how.</summary>
public sealed partial class QVPfUIActionMenusForProcessing
{
    const float _dragLength = 1, _sweepOverOne = 120;

    QVPfUITutorialDrag? _handDrag;

    bool _OnCollectCompletedByEntityID(ulong entityID)
    {
        if (!CityRecord.Machine_TryCollect(_entityIDOfUnit, entityID, QVWorkedByType.ByPlayer, out var type, out var spare)) return false;
        var texts = QVLocaleHandler.Instance;
        if (spare != QVMenuType.QVType.None)
            Managers.Instance!.UtilShowInformMessage(texts.GetLocalizedString(QVLocaleHandler.TextSpareGoesBack, texts.NameOfMenu(spare)));
        Stock?.NotifyProcessingDirty(_entityIDOfUnit);

        _ClearTutorialHand();
        // Read before the listeners run, as they may count this piece and so end the task.
        var task = _CurrentTask(TaskType.Task_CollectProcessingUnit);
        OnEvent_ItemCollected?.Invoke(_entityTypeOfUnit, type);
        // With 2 of 3 pieces done the task is found above; once the third is counted, this lookup
        // gives null and the player is led to the exit. If the next task also collects here, the
        // lookup finds that one and he stays.
        if (task is { ShowUITutorialHand: true } && _CurrentTask(TaskType.Task_CollectProcessingUnit) is null) OnEvent_NeedTutorialHandOnExitButton?.Invoke();
        return true;
    }

    static void _OnCollectBlockedByStorageFull(QVEntityTypeContainer entityType)
    {
        // Dishes need room in the serving station, all else in the silo, so the message names the
        // store that is full.
        if (entityType.Category == Category.MenuType) _Refuse(QVLocaleHandler.TextNotEnoughSpaceInServingStation);
        else Managers.Instance!.UtilShowInformMessage_SiloIsFull(entityType);
    }

    /// <summary>The task that the player is at, if it is of the type and wants something of this machine.</summary>
    QVStaticDataTaskInfo.QVStaticTaskInfoData? _CurrentTask(TaskType type)
    {
        int index = Saves.PlayerTask.GetCurrentWorkingTaskIndex();
        // A total of 0 is taken as 1, so such a task stays open until it has been cleared once.
        return Design.TaskInfo.TaskOf(index) is { } task && task.TaskType == type && _entityTypeOfUnit.HasValue()
            && QVEntityTypeContainer.ConvertedTypeOf(task.TargetEntityType1) == QVEntityTypeContainer.ConvertedTypeOf(_entityTypeOfUnit)
            && Saves.PlayerTask.GetTaskClearedCount(index) < Math.Max(task.TotalCountToComplete, 1) ? task : null;
    }

    public void TryToShowTutorialForCurrentTask()
    {
        _ClearTutorialHand();
        if (!IsAtWork) return;
        if ((_CurrentTask(TaskType.Task_ProcessProcessingUnit) ?? _CurrentTask(TaskType.Task_CollectProcessingUnit)) is not { } task) return;
        var wanted = QVEntityTypeContainer.ConvertedTypeOf(task.TargetEntityType2);
        // Collecting goes first even if the task is to make something: while a wanted piece lies
        // finished, the hand points there.
        if (!_ShowHowToCollect(wanted) && task.TaskType == TaskType.Task_ProcessProcessingUnit) _ShowHowToMake(wanted);
    }

    /// <summary>From the dish to the first free slot, once all that it takes is there.</summary>
    void _ShowHowToMake(QVEntityTypeContainer wanted)
    {
        if (Design.Util_AllIngredientFor(wanted) is not { } ingredients || !CityRecord.Silo_HasAllIngredient(ingredients)) return;
        if (_processingManager!.GetFirstEmptySlot() is null || _processingManager.GetSlotAt(1)?._picture is not { } slot) return;
        for (int i = 0; i < _processingTargetManager!.GetItemCount(); i++)
        {
            var target = _processingTargetManager.GetItemAt(i)!;
            if (QVEntityTypeContainer.ConvertedTypeOf(target.EntityType) != wanted) continue;
            _ShowHand()?.SetDragTarget(target.Object, slot.Object);
            _handDrag?.StartTutorial(0);
            return;
        }
    }

    /// <summary>Over two of the finished pieces, or a little aside from the only one. False when there is none.</summary>
    bool _ShowHowToCollect(QVEntityTypeContainer wanted)
    {
        Vector3? first = null, second = null;
        // Ends at the first index without a slot, or as soon as two places are found.
        for (int i = 0; _completeManager!.GetItemAt(i) is { } slot && second is null; i++)
        {
            if (!slot.HasItem() || QVEntityTypeContainer.ConvertedTypeOf(slot.EntityType) != wanted) continue;
            var place = slot.Object.Rectangle!.Centre;
            if (first is null) first = place;
            else second = place;
        }
        if (first is not { } from) return false;
        // With one piece at x = 300 the hand sweeps to 420 at the same height; with two it goes
        // from the first to the second.
        _ShowHand()?.SetDragTarget(from, second ?? from + new Vector3(_sweepOverOne, 0, 0));
        _handDrag?.StartTutorial(0);
        return true;
    }

    QVPfUITutorialDrag? _ShowHand()
    {
        _handDrag = Pool.PopupObject<QVPfUITutorialDrag>(QVObjectPoolItemType.QVPfUITutorialDrag, null);
        _handDrag?.IsTargetInWorld = false;
        _handDrag?.SetDuration(_dragLength);
        return _handDrag;
    }

    void _ClearTutorialHand()
    {
        // The hand may be gone already, so only a living one is destroyed; the reference is
        // dropped in both cases.
        if (_handDrag.IsAlive()) _handDrag.DestroySelf();
        _handDrag = null;
    }
}
