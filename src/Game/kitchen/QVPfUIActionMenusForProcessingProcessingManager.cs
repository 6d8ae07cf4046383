using System.Numerics;
using Engine;

namespace Game;

/// <summary>The queue of a machine; the item in the first slot is being made.</summary>
public sealed class QVPfUIActionMenusForProcessingProcessingManager : Component
{
    public QVPfUIActionMenusForProcessingQueueItem[] _itemSlots = [];

    public Action<QVPfUIActionMenusForProcessingQueueItem>? OnButtonClickRemoveQueueItem { get; set; }
    public Action<QVPfUIActionMenusForProcessingQueueItem>? OnButtonClickBuyProcessingSlot { get; set; }
    /// <summary>What is finished, and place and size of its picture.</summary>
    public Action<ulong, QVEntityTypeContainer, Vector3, Vector2>? OnWorkingItemCompletedVisual { get; set; }

    public float ShiftDuration => 0.5f;

    public int GetTotalSlotCount() => _itemSlots.Length;
    public QVPfUIActionMenusForProcessingQueueItem? GetSlotAt(int slotIndex) => null;
    /// <summary>The first slot never counts: there it works.</summary>
    public QVPfUIActionMenusForProcessingQueueItem? GetFirstEmptySlot() => null;
    public void SetAvailableQueueCount(int purchasedQueueCount, QVPriceCondition? priceCondition) { }
    public void SetCanShowTrashButton(bool canShow) { }
    public void ApplySnapshot(
        List<QVPfUIActionMenusForProcessing.QVProcessingQueueSlotViewData> slots, float speedMultiplier, double boosterRemainingSeconds,
        QVEntityTypeContainer entityTypeOfUnit)
    {
    }

    public void Cleanup() { }
}
