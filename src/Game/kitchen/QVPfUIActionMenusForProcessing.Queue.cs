/*
 * Turns drags, clicks and button presses on the bench into changes of the machine's queue. A drop
 * and a click both go through _TryToAddProcessingTargetInQueue, which checks, pays with
 * ingredients and hands over to _OnAddedInQueue; filling by an offer joins there, too. That method
 * plays the effects, redraws and tells the listeners. Before queued pieces are counted or removed,
 * the queue is worked up to now, so that a piece finished meanwhile is not taken for a waiting
 * one.
 */
using System.Numerics;
using Engine;

namespace Game;

using Category = QVEntityTypeContainer.QVEntityTypeContainerCategory;

/// <summary>Filling the queue, making it longer, and throwing things away.</summary>
public sealed partial class QVPfUIActionMenusForProcessing
{
    void _OnTargetItemDragBegin(QVPfUIActionMenusForProcessingTargetItem item, Vector2 place)
    {
        _itemToDrag!.SetAnchoredPosition(place);
        _itemToDrag.SetEntity(item.EntityType, item.GetIconImage()!.Object.Rectangle!.Size);
        _dropGlow!.Enabled = true;
        // The hand must not move about while the player drags; _OnTargetItemDragEnd shows it again
        // if it is still needed.
        _ClearTutorialHand();
    }

    // If it was dropped on the queue, that is told right afterwards.
    void _OnTargetItemDragEnd(QVPfUIActionMenusForProcessingTargetItem item)
    {
        _itemToDrag!.FloatBackTo(item.GetIconImage()!.Object.Rectangle!.Centre);
        _dropGlow!.Enabled = false;
        TryToShowTutorialForCurrentTask();
    }

    void _OnItemDroppedToReceiver(SceneObject dragged, SceneObject droppedOn, Finger finger)
    {
        // Anything else that is dropped here is passed over without a sound.
        if (dragged.Get<QVPfUIActionMenusForProcessingTargetItem>() is not { } item) return;
        // The picture is already floating back by now: success hides it, a refusal lets it fly
        // home.
        if (_TryToAddProcessingTargetInQueue(item.EntityType)) _itemToDrag!.ShowObject(false);
        else Audio.PlaySfxDropRefused();
    }

    void _OnTargetItemClicked(QVPfUIActionMenusForProcessingTargetItem item)
    {
        if (!_TryToAddProcessingTargetInQueue(item.EntityType)) Audio.PlaySfxDropRefused();
    }

    /// <summary>
    /// Returns false so that a check can give its message and leave in one statement.
    /// </summary>
    static bool _Refuse(string key)
    {
        Managers.Instance!.UtilShowInformMessageWithLocalizedKey(key, 1);
        return false;
    }

    /// <summary>Takes the ingredients out of the silo and puts the thing into the queue; otherwise says why not.</summary>
    bool _TryToAddProcessingTargetInQueue(QVEntityTypeContainer entityType)
    {
        // A cooker takes only dishes that the player has acquired; other machines skip this check.
        if (IsCooker && (entityType.Category != Category.MenuType || !Saves.MenuPrice.IsMenuAcquired(entityType.MenuType)))
            return _Refuse(QVLocaleHandler.TextAcquireMenuFirstToCook);
        Queues.Util_CatchUpProcessingItems(_entityIDOfUnit, _entityTypeOfUnit, updateArchive: false);
        // No message here: the caller's sound is the only answer.
        if (Design.Util_AllIngredientFor(entityType) is not { Count: > 0 } ingredients) return false;
        // Checked before the room in the queue, so a player who lacks both hears of the
        // ingredients first.
        if (!CityRecord.Silo_HasAllIngredient(ingredients))
        {
            _TryToShowProcessingUnitFillQueueByRV(true, entityType);
            var texts = QVLocaleHandler.Instance;
            var missing = ingredients.Where(CityRecord.Silo_Lacks).Select(part => texts.NameOfEntityType(part.EntityType));
            Managers.Instance!.UtilShowInformMessage(texts.NamedValue(QVLocaleHandler.TextNoIngredientInSilo, texts.Listed(missing)));
            return false;
        }
        // The number of waiting pieces is also the index of the next free slot: with 2 waiting,
        // the new one goes to slot 2, the third.
        int purchased = PurchasedCount, slot = Queues.Util_GetQueueItemCount(_entityIDOfUnit);
        // With 2 of 4 slots bought and both taken, the player is told to buy one; with all 4
        // bought, only that there is no space.
        if (slot >= purchased) return _Refuse(purchased < SlotCount ? QVLocaleHandler.TextNoSpaceInQueueBuy : QVLocaleHandler.TextNoSpaceInQueue);
        // No ingredient has been taken up to here, so every refusal above leaves the silo as it
        // was.
        if (!CityRecord.Machine_TryQueue(_entityIDOfUnit, _entityTypeOfUnit, entityType)) return false;

        _OnAddedInQueue(entityType, slot, 1);
        _HideProcessingUnitFillQueueByRVIfQueueIsFull();
        return true;
    }

    /// <summary>Shows what has come into the queue, and tells everybody of each piece.</summary>
    void _OnAddedInQueue(QVEntityTypeContainer entityType, int firstSlot, int count)
    {
        Audio.PlaySfxProcessingObjectAdded();
        for (int i = 0; i < count; i++) _TryToShowVisualEffectForAddingTargetInQueue(entityType, firstSlot + i);
        RecalculateProcessingQueue();
        Stock?.NotifyProcessingDirty(_entityIDOfUnit);
        // The rows are redrawn before the listeners run, and the hand is chosen after them, as
        // they may move the current task on.
        for (int i = 0; i < count; i++) OnEvent_ItemAddedInQueue?.Invoke(_entityTypeOfUnit, entityType);
        TryToShowTutorialForCurrentTask();
    }

    /// <summary>The ingredients tumble into the slot.</summary>
    void _TryToShowVisualEffectForAddingTargetInQueue(QVEntityTypeContainer entityType, int slotIndex)
    {
        List<Sprite> icons = [];
        // Each icon comes as often as its ingredient is needed: 2 of one and 1 of another make 3
        // sprites. An ingredient without an icon is left out.
        foreach (var ingredient in Design.Util_AllIngredientFor(entityType) ?? [])
            if (Design.Util_IconOf(ingredient.EntityType) is { } icon) icons.AddRange(Enumerable.Repeat(icon, ingredient.EntityCount));
        // Without icons or a slot only the effect is skipped; the piece is in the queue already.
        if (icons.Count == 0 || _processingManager!.GetSlotAt(slotIndex) is not { } slot) return;
        var drop = Pool.PopupObject<QVPfUIEffectProcessingObjectAdded>(QVObjectPoolItemType.QVPfUIEffectProcessingObjectAdded, null);
        drop?.SetPositionInCanvas(slot.GetEffectPoint().Rectangle!.Centre);
        drop?.ShowEffect(icons, true, null);
        slot.Object.Jump(1.06f);
    }

    /// <summary>
    /// Slots are counted from 1 here: with 3 bought, this is the price of the fourth. Null means
    /// that there is none, and the purchase ends quietly.
    /// </summary>
    QVPriceCondition? _PriceOfNextSlot => Design.EntityWrapper.Util_PriceToBuyMoreProcessingSlot(_entityTypeOfUnit, PurchasedCount + 1);

    void _RefreshProcessingQueueCount() => _processingManager!.SetAvailableQueueCount(PurchasedCount, _PriceOfNextSlot);

    void _TryToBuyProcessingQueueSlot(QVPfUIActionMenusForProcessingQueueItem slot)
    {
        // Whichever slot was pressed, the next one in order is bought.
        int purchased = PurchasedCount;
        if (purchased >= SlotCount) return;
        int targetLevel = AfxNumberBalancing.UnlockLevelToBuyNewSlotInProcessingUnit(purchased + 1);
        if (Saves.Status.BusinessLevel_GetCurrentLevel() < targetLevel)
        {
            Managers.Instance!.UtilShowInformMessage_RaiseStoreLevel(targetLevel);
            return;
        }
        if (_PriceOfNextSlot is not { } price) return;
        if (!price.Util_IsAffordable(_entityTypeOfUnit, 1))
        {
            // A guide, if one is set, takes the place of the plain message.
            if (OnShowGuideNotAffordablePrice is { } guide) guide(price);
            else _Refuse(QVLocaleHandler.TextNotEnoughMoney);
            return;
        }
        // The price is paid before the slot is added, so a failed payment gives nothing.
        if (!price.Util_Consume(_entityTypeOfUnit, 1)) return;
        CityRecord.StockEtcInCity.AddProcessingQueueCount(_entityIDOfUnit, 1, true);
        // Still the count from before the purchase, and so the index of the new slot: with 3
        // bought until now, index 3 is the fourth.
        Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(_processingManager!.GetSlotAt(purchased)!.Object.Rectangle!.Centre, true, true);
        _RefreshProcessingQueueCount();
    }

    // The slot may show something else by now, or nothing: what the player saw is thrown away, or nothing is.
    void _OnButtonClickRemoveQueueItem(QVPfUIActionMenusForProcessingQueueItem slot)
    {
        ulong shown = slot.EntityID;
        // If the piece is finished in this step, its ID is no longer in the queue, and the removal
        // below fails without effects.
        Queues.Util_CatchUpProcessingItems(_entityIDOfUnit, _entityTypeOfUnit, updateArchive: false);
        if (_CanShowTrashButton() && Queues.Util_RemoveQueueItemByID(_entityIDOfUnit, shown, true)) _ShowRemoved(slot.Object);
    }

    void _OnButtonRemoveCompletedItem(QVPfUIActionMenusForProcessingCompleteItem slot)
    {
        // Uses the collecting call but drops what it returns: OnEvent_ItemCollected is not raised,
        // unlike in _OnCollectCompletedByEntityID.
        if (_CanShowTrashButton() && Queues.Util_CollectCompletedDataByID(_entityIDOfUnit, slot.EntityID, true) is not null) _ShowRemoved(slot.Object);
    }

    void _ShowRemoved(SceneObject slot)
    {
        Audio.PlaySfxProcessingItemRemoved();
        Managers.Instance!.Haptic.PlayShort();
        var dust = Pool.PopupObject<QVPfUIEffectUIParticleAutoDestroy>(QVObjectPoolItemType.QVPfUIEffectItemRemoved, null);
        // The dust is placed before the redraw, while the slot is still as the player pressed it.
        dust?.SetPositionInCanvas(slot.Rectangle!.Centre);
        dust?.StartEffect();
        RecalculateProcessingQueue();
        Stock?.NotifyProcessingDirty(_entityIDOfUnit);
    }
}
