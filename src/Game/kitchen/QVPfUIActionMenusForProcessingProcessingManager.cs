/*
 * Draws a machine's queue from snapshots and finds out by itself what has changed between two of
 * them. ApplySnapshot compares the new entity ids with those in _prevSlots, notes where the old
 * pictures are, fills the slots, lets the pictures glide and at last reports what has left the
 * first slot. _prevSlots and _itemSlots run in parallel, so a snapshot must hold exactly one entry
 * for each slot. Clicks on the slots are passed on to the owner's callbacks.
 */
using System.Numerics;
using Engine;

namespace Game;

using SlotData = QVPfUIActionMenusForProcessing.QVProcessingQueueSlotViewData;
using Status = QVPfUIActionMenusForProcessing.QVProcessingQueueSlotStatus;

/// <summary>The queue of a machine; the item in the first slot is being made.</summary>
public sealed class QVPfUIActionMenusForProcessingProcessingManager : Component
{
    public QVPfUIActionMenusForProcessingQueueItem[] _itemSlots = [];
    public QVPfUIProcessingUnitBoosterWorking? _uiBoosterWorking;

    /// <summary>
    /// The last snapshot drawn; empty before the first one and after Cleanup, and then nothing
    /// glides and nothing is reported as completed.
    /// </summary>
    readonly List<SlotData> _prevSlots = [];
    readonly SlotMoves _moves = new();

    public Action<QVPfUIActionMenusForProcessingQueueItem>? OnButtonClickRemoveQueueItem { get; set; }
    public Action<QVPfUIActionMenusForProcessingQueueItem>? OnButtonClickBuyProcessingSlot { get; set; }
    /// <summary>What has left the first slot, and place and size of its picture there.</summary>
    public Action<ulong, Vector3, Vector2>? OnWorkingItemCompletedVisual { get; set; }

    /// <summary>Seconds in which the pictures move up.</summary>
    public float ShiftDuration => 0.5f;

    protected override void OnCreate()
    {
        for (int i = 0; i < _itemSlots.Length; i++)
        {
            // GetFirstEmptySlot goes by this index: at -1, before this has run, no slot counts as
            // empty.
            _itemSlots[i].ItemIndex = i;
            _itemSlots[i].OnButtonClickRemoveItem = slot => OnButtonClickRemoveQueueItem?.Invoke(slot);
            _itemSlots[i].OnButtonClickBuy = slot => OnButtonClickBuyProcessingSlot?.Invoke(slot);
        }
    }

    public int GetTotalSlotCount() => _itemSlots.Length;
    public QVPfUIActionMenusForProcessingQueueItem? GetSlotAt(int slotIndex) =>
        slotIndex >= 0 && slotIndex < _itemSlots.Length ? _itemSlots[slotIndex] : null;

    /// <summary>The first slot never counts: there it works.</summary>
    public QVPfUIActionMenusForProcessingQueueItem? GetFirstEmptySlot() =>
        Array.Find(_itemSlots, static slot => slot.ItemIndex > 0 && slot.IsPurchased() && !slot.HasProcessingItem());

    /// <summary>Each slot that is not bought yet offers one more.</summary>
    public void SetAvailableQueueCount(int purchasedQueueCount, QVPriceCondition? priceCondition)
    {
        // With 3 bought of 6 slots, those at 3 to 5 get the price; a count below 0 starts at 0. It
        // only writes the price, while the look of a slot comes with the snapshot.
        for (int i = Math.Max(purchasedQueueCount, 0); i < _itemSlots.Length; i++) _itemSlots[i].SetPriceToBuy(priceCondition);
    }

    public void SetCanShowTrashButton(bool canShow)
    {
        foreach (var slot in _itemSlots) slot.SetCanShowTrashButton(canShow);
    }

    /// <summary>Shows the queue as it is now. What has moved up since the last time glides to its new slot.</summary>
    public void ApplySnapshot(List<SlotData> slots, float speedMultiplier, double boosterRemainingSeconds, QVEntityTypeContainer entityTypeOfUnit)
    {
        bool hasMoved = _HasMoved(slots);
        if (hasMoved)
        {
            _moves.Clear();
            // Must come before Show, while each picture still stands for its old id.
            for (int i = 0; i < _prevSlots.Count; i++) _moves.Note(_prevSlots[i].EntityID, _itemSlots[i]._picture!);
        }
        // Only a first slot that was really processing can complete; otherwise the id stays 0 and
        // nothing is reported below.
        var working = _prevSlots.Count > 0 && _prevSlots[0].State == Status.Processing ? _prevSlots[0] : default;
        // Read now, because the same picture soon shows the next item. A change in the first slot
        // always makes hasMoved true, so a report never carries the default place.
        var (place, size) = hasMoved ? (_itemSlots[0]._picture!.Position, _itemSlots[0]._picture!.Size) : default;

        for (int i = 0; i < _itemSlots.Length; i++)
        {
            // The slot divides the remaining time by the speed, so a speed of 0 is lifted to a
            // tiny one.
            _itemSlots[i].Show(slots[i], MathF.Max(speedMultiplier, 0.0001f));
            if (hasMoved) _moves.Glide(i, slots[i].EntityID, _itemSlots[i]._picture!, ShiftDuration);
        }
        _uiBoosterWorking?.ShowRemainingTime(boosterRemainingSeconds, entityTypeOfUnit);
        _prevSlots.Clear();
        // A copy, so the caller may fill the same list anew for the next call.
        _prevSlots.AddRange(slots);
        // Queue 7, 8, 0 becoming 8, 0, 0 reports 7. Only the missing id is tested, not the reason
        // why it went. It comes last, so a handler finds the new queue already drawn.
        if (working.EntityID != 0 && working.EntityID != slots[0].EntityID) OnWorkingItemCompletedVisual?.Invoke(working.EntityID, place, size);
    }

    bool _HasMoved(List<SlotData> slots)
    {
        // Only ids count: a running time or another price starts no glide, but an item put into an
        // empty slot does.
        for (int i = 0; i < _prevSlots.Count; i++)
            if (_prevSlots[i].EntityID != slots[i].EntityID) return true;
        return false;
    }

    public void Cleanup()
    {
        foreach (var slot in _itemSlots) slot.Cleanup();
        _prevSlots.Clear();
        _uiBoosterWorking?.ShowRemainingTime(0, default);
    }
}
