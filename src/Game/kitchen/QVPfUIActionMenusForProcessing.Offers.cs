/*
 * Shows the two offers and carries them out. A click hides the offer and calls
 * ShowRewardADWrapper; the reward is given in the callback, which may come after the player has
 * left, so IsAtWork is checked before the bench is touched. The boost is offered after a short
 * delay, the filling when the ingredients for a chosen thing are missing. Both are judged anew
 * after a callback that gave nothing.
 */
using Engine;

namespace Game;

using Reward = QVRewardElement.QVRewardADType;

/// <summary>What a postcard can do for a machine: double its speed for a while, or fill its queue without ingredients.</summary>
public sealed partial class QVPfUIActionMenusForProcessing
{
    const float _offerDelay = 0.5f;

    Routine? _pendingOffer;

    bool IsBoosted => Queues.Util_GetBoosterRemainingSeconds(_entityTypeOfUnit) > 0;

    void _HideOffers()
    {
        // A waiting offer would otherwise still refresh the button, perhaps in the middle of the
        // next machine's own delay.
        _pendingOffer?.Stop();
        _uiRVButton!.Show(false, withEffect: false);
        _uiFillQueueByRV!.Hide(withEffect: false);
    }

    void _TryToShowProcessingUnitBoostByRV()
    {
        // Only the latest call counts: the delay starts over.
        _pendingOffer?.Stop();
        _pendingOffer = StartRoutine(Offer());

        IEnumerator<Wait> Offer()
        {
            yield return Wait.Seconds(_offerDelay);
            _RefreshProcessingUnitBoostByRVButton(withEffect: true);
        }
    }

    void _RefreshProcessingUnitBoostByRVButton(bool withEffect)
    {
        bool isOffered = _entityIDOfUnit != 0 && Clock.GetCurrentGameTime().Day >= Define.RV_MinDayToShowProcessingUnitBoostByRV && !IsBoosted;
        // The effect belongs to appearing; an offer that no longer holds goes without one.
        _uiRVButton!.Show(isOffered, withEffect && isOffered);
    }

    void _OnButtonClickApplyProcessingUnitByRV()
    {
        _uiRVButton!.Show(false, withEffect: true);
        if (IsBoosted) return;
        Managers.Instance!.ShowRewardADWrapper(Reward.FarmProcessingBooster, null, (success, completed, type, _) =>
        {
            // It was promised for every machine, so it counts wherever the player is now.
            if (success && completed && type == Reward.FarmProcessingBooster) Queues.Util_ApplyFarmProcessingAndCookerBooster(true);
            if (!IsAtWork) return;
            RecalculateProcessingQueue();
            // Brings the button back if no boost came of it; while one runs, IsBoosted keeps it
            // hidden.
            _RefreshProcessingUnitBoostByRVButton(withEffect: true);
            Stock?.NotifyProcessingDirty(_entityIDOfUnit);
        });
    }

    int _GetEmptyPurchasedQueueSlotCount()
    {
        // A machine of another type counts as having no free slot, and so never gets the offer to
        // fill its queue.
        if (!QVInteractableType.IsTypeFarmProcessUnit(_entityTypeOfUnit.InteractableType)) return 0;
        Queues.Util_CatchUpProcessingItems(_entityIDOfUnit, _entityTypeOfUnit, updateArchive: false);
        // With 4 slots bought and 3 pieces waiting, 1 is free. The catch-up comes first so that
        // finished pieces no longer take up room.
        return Math.Max(PurchasedCount - Queues.Util_GetQueueItemCount(_entityIDOfUnit), 0);
    }

    void _TryToShowProcessingUnitFillQueueByRV(bool withEffect, QVEntityTypeContainer target)
    {
        // Only missing ingredients bring this offer; a thing without a recipe, or with an empty
        // one, gets none.
        bool isOffered = target.HasValue() && Clock.GetCurrentGameTime().Day >= Define.RV_MinDayToShowProcessingUnitFillQueueByRV
            && _GetEmptyPurchasedQueueSlotCount() > 0
            && Design.Util_AllIngredientFor(target) is { Count: > 0 } ingredients && !CityRecord.Silo_HasAllIngredient(ingredients);
        if (isOffered) _uiFillQueueByRV!.Show(target, withEffect);
        else _uiFillQueueByRV!.Hide(withEffect: false);
    }

    void _HideProcessingUnitFillQueueByRVIfQueueIsFull()
    {
        if (_GetEmptyPurchasedQueueSlotCount() == 0) _uiFillQueueByRV!.Hide(withEffect: true);
    }

    void _OnButtonClickFillProcessingUnitByRV(QVEntityTypeContainer target)
    {
        _uiFillQueueByRV!.Hide(withEffect: true);
        Managers.Instance!.ShowRewardADWrapper(Reward.FarmProcessingFillQueue, target, (success, completed, type, _) =>
        {
            if (!IsAtWork) return;
            // If nothing was added, the offer is judged again below and returns if it still holds.
            if (success && completed && type == Reward.FarmProcessingFillQueue && _TryToFillAllEmptyProcessingQueueSlotsByRV(target) > 0) return;
            _TryToShowProcessingUnitFillQueueByRV(true, target);
        });
    }

    /// <summary>Says how many were added.</summary>
    int _TryToFillAllEmptyProcessingQueueSlotsByRV(QVEntityTypeContainer target)
    {
        // The count catches the queue up before first is read, so the new pieces take the slots
        // first to first + count - 1.
        int count = _GetEmptyPurchasedQueueSlotCount(), first = Queues.Util_GetQueueItemCount(_entityIDOfUnit);
        float seconds = Design.Util_GetProcessingDurationFor(target);
        // Without a free slot or a positive duration nothing is added, and the 0 tells the caller
        // so.
        if (count == 0 || seconds <= 0) return 0;
        // Each piece gets its own ID, and only the last one passes true: for 3 pieces false,
        // false, true.
        for (int i = 0; i < count; i++) Queues.Util_AddQueueItem(_entityIDOfUnit, _entityTypeOfUnit, Saves.ID.GetNextCommonID(), target, seconds, i == count - 1);
        _OnAddedInQueue(target, first, count);
        return count;
    }
}
