/*
 * Serves the player's dealings with the store: tips are taken, used trays cleared, dishes thrown
 * away, the price screen opened and closed counters bought. The action handlers that need a target
 * take it from _playerInteractables and return quietly when it is of another kind or lacks its
 * links. Where a dialog comes between, its callback makes the change, working from the records as
 * they stand at the answer. Collecting, clearing and discarding then drop the aimed target, so
 * that he does not go on aiming at something that has changed.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Small work in the store: tips, leftovers, dishes, prices, and another counter.</summary>
public sealed partial class QVPfCharacterPlayer
{
    void _HandleActionMenu_TipBox_Collect()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfTipBox { ConnectedCounterRef: not null } box) return;
        var till = box.ConnectedCounterRefType;
        // This amount serves only to turn him away when there is nothing and to fill the dialog;
        // what is paid is read again in _ProcessCollectingTipBox.
        float tips = CityRecord.TipBox.GetTip(till);
        if (tips <= 0)
        {
            _Tell(QVLocaleHandler.MessageNoTips);
            return;
        }
        Pool.PopupObject<QVPfUIQueryCollectTipBox>(QVObjectPoolItemType.QVPfUIQueryCollectTipBox, null)
            ?.ShowDialogBox(tips, Design.TipBox.MaxTipBoxAmountOf(till.InteractableType), box, true, (isCollected, paidBox) =>
        {
            if (isCollected) _ProcessCollectingTipBox(paidBox);
        });
    }

    /// <summary>
    /// Pays what the record holds when the dialog is answered, whatever the dialog showed. The
    /// amount has to be read before ResetTipAsCollected and kept, because the money effect needs it
    /// afterwards.
    /// </summary>
    void _ProcessCollectingTipBox(QVPfTipBox tipBox)
    {
        var till = tipBox.ConnectedCounterRefType;
        float amount = CityRecord.TipBox.GetTip(till);
        Wallet.ChangeMoney(amount);
        CityRecord.TipBox.ResetTipAsCollected(till, true, Clock.GetCurrentGameTime(), true);
        tipBox.SetCurrentTip(0);
        Audio.PlaySfxUpgraded();
        ParentTask?.ShowMoneyCollectedEffectAt(tipBox.Position, amount);
        // He still looks at it: now it is empty.
        _playerInteractables.CurrentAimingTarget_Set(null);
    }

    void _HandleActionMenu_Trash_CleanUpTable()
    {
        // Both the table and a chair index are needed, since Clear works by chair; chair 0 counts,
        // a negative index ends here.
        if (_playerInteractables.CurrentAimingTarget is not QVPfCustomerTrayTrash
            {
                ParentTable: { } table,
                ParentChairIndex: >= 0 and var chair
            } trash) return;
        Audio.PlaySfxTapTrayTrash();
        trash.TryToClearTutorialHandForClick();
        _playerInteractables.CurrentAimingTarget_Set(null);
        // Kept now because the effect is shown only after Clear has run and what it hands back has
        // been destroyed.
        var place = trash.Position;
        table.Clear(chair, QVWorkedByType.ByPlayer, ParentTask, out float tip)?.DestroySelf();
        if (tip > 0)
        {
            ParentTask?.ShowMoneyCollectedEffectAt(place, tip);
            Audio.PlaySfxCashCollected();
        }
        _NoteHint(QVTutorialID.TutorialID.TrashCleanUpTable);
    }

    void _HandleActionMenu_ServingStation_DiscardMenu()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfMenuObjectBase { ParentServingStationRef: not null } dish) return;
        _AskYesNo(QVLocaleHandler.DiscardMenuConfirmTitle, QVLocaleHandler.DiscardMenuConfirmMessage, QVLocaleHandler.TextDiscard,
            () =>
        {
            // The next look at the station tells what is in the way now.
            if (_ProcessDiscardMenu(dish)) _playerInteractables.CurrentAimingTarget_Set(null);
        }, QVLocaleHandler.Instance.NameOfEntityType(dish.EntityType));
    }

    /// <summary>False when the dish has been served meanwhile.</summary>
    static bool _ProcessDiscardMenu(QVPfMenuObjectBase dish)
    {
        // Slot, id and station are read after the answer, not when the dialog opened. Slot 0 is a
        // valid place, but an id of 0 means there is nothing to discard.
        if (dish is not
            {
                IndexInServingStation: >= 0 and var slot, EntityID: not 0 and var id,
                ParentServingStationRef.EntityID: not 0 and var pantry
            }) return false;
        // Taken before the dish is consumed, because the message below still needs it; if the
        // pantry refuses, neither message nor sound follows.
        var menu = dish.EntityType.MenuType;
        if (!CityRecord.Pantry_ConsumeMenuFromPantry(pantry, slot, id, true)) return false;
        Messages.CompletedMenuConsumed.Send(menu, 1);
        Audio.PlaySfxTrashBox();
        return true;
    }

    void _HandleActionMenu_MenuTag_SetPrice()
    {
        // Opening the screen is enough for the goal below: its own values are handed back to it,
        // so it completes without a price being changed.
        ParentTask?.LaunchOrderApp(QVTabMenuItemType.Play_Manage, QVTabMenuItemType.Play_Manage_MenuPrice);
        // Whatever dish the goal names: now he sees its price.
        if (Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex()) is { TaskType: QVTaskType.QVType.Task_SetPriceOfMenuInStore } goal)
            ParentTask?.UserTask_ProcessComplete(goal.TaskType, goal.TargetEntityType1, goal.TargetEntityType2, goal.TargetStaffRole, goal.TargetInt);
    }

    /// <summary>A counter that is closed is for sale.</summary>
    void _Handle_Purchase_Counter(QVPfCounterBase counterToOpen)
    {
        var type = counterToOpen.EntityType;
        // The record decides, not the object: if the counter is already open there, the object
        // only catches up, and no dialog asks for money.
        if (CityRecord.GlobalData.Counter_IsOpened(type))
        {
            counterToOpen.SetFacilityOpened(true);
            RefreshActionMenusForExplorer();
            return;
        }
        Pool.PopupObject<QVPfUIQueryBuyCounter>(QVObjectPoolItemType.QVPfUIQueryBuyCounter, null)?.ShowDialogBox(type, true,
            (isBought, isMoneyShort, _) =>
        {
            // When neither flag is set, nothing happens and the counter stays closed.
            if (isBought) _OpenCounter(counterToOpen, type);
            else if (isMoneyShort) _ShowNotAffordableAndGuide(type, Design.EntityWrapper.PriceConditionOf(type));
        });
    }

    void _OpenCounter(QVPfCounterBase counter, QVEntityTypeContainer type)
    {
        // The record comes first, so the counter stays open in it even if its object is gone by
        // now; what follows needs the living object.
        if (!CityRecord.GlobalData.Counter_IsOpened(type)) CityRecord.GlobalData.Counter_SetOpened(type, true, true);
        if (!counter.IsAlive()) return;
        Audio.PlaySfxUpgraded();
        Managers.Instance!.Haptic.PlayShort();
        _ShowEffect(QVObjectPoolItemType.QVPfEffectPurchaseSuccess, counter.Position + Vector3.UnitY);
        counter.SetFacilityOpened(true);
        QVTaskMyGameMain.RefreshTipBoxes();
        _Report(QVTaskType.QVType.Task_InstallFacility, type);
        RefreshActionMenusForExplorer();
    }
}
