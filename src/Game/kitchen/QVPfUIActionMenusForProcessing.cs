using Engine;

namespace Game;

/// <summary>The workbench of an oven or a machine: what it can make, its queue, and what is finished.</summary>
public sealed class QVPfUIActionMenusForProcessing : Component
{
    public enum QVProcessingQueueSlotStatus { Empty = 0, Processing = 1, Pending = 2 }

    /// <summary>What one slot of the queue shows.</summary>
    public sealed class QVProcessingQueueSlotViewData
    {
        public int slotIndex, UnlockBusinessLevel;
        public QVPfUIActionMenusForProcessingQueueItem.QVSlotPurchaseState PurchaseState;
        public QVProcessingQueueSlotStatus State;
        public ulong EntityID;
        public QVEntityTypeContainer EntityType;
        /// <summary>Seconds of work at normal speed; only the first slot works.</summary>
        public float TotalBaseSeconds, RemainingBaseSeconds;
    }

    public SceneObject? _pivot;
    public QVPfUIActionMenusForProcessingTargetManager? _processingTargetManager;
    public QVPfUIActionMenusForProcessingProcessingManager? _processingManager;
    public QVPfUIActionMenusForProcessingCompleteManager? _completeManager;
    public QVPfUIActionMenusForProcessingDragItem? _itemToDrag;
    public QVPfUIProcessingUnitBoostByRV? _uiRVButton;
    public QVPfUIProcessingUnitFillQueueByRV? _uiFillQueueByRV;
    public QVDropRelay[] _dropReceiver = [];

    /// <summary>The machine, and what was put into its queue or taken out of it.</summary>
    public Action<QVEntityTypeContainer, QVEntityTypeContainer>? OnEvent_ItemAddedInQueue { get; set; }
    public Action<QVEntityTypeContainer, QVEntityTypeContainer>? OnEvent_ItemCollected { get; set; }
    public Action? OnEvent_NeedTutorialHandOnExitButton { get; set; }
    public Action<QVPriceCondition>? OnShowGuideNotAffordablePrice { get; set; }

    public void ResetForStart(ulong targetEntityID, QVEntityTypeContainer entityTypeOfUnit) { }
    public void ShowUI(bool bShow) => _pivot?.SetActive(bShow);
    public void TryToShowTutorialForCurrentTask() { }
    public void RecalculateProcessingQueue() { }
    public void Cleanup() { }
}
