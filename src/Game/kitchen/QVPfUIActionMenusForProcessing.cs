using System.Numerics;
using Engine;

namespace Game;

using QueueItem = QVArchiveTypeProcessingData.QVArchiveTypeProcessingDataQueueItem;

/// <summary>
/// The workbench of an oven or a machine: what it can make, its queue, and what is finished. It keeps nothing by itself: each
/// frame it works the machine's record up to now and lets its three rows show the difference.
/// </summary>
public sealed partial class QVPfUIActionMenusForProcessing : Component
{
    public enum QVProcessingQueueSlotStatus { Empty = 0, Processing = 1, Pending = 2 }

    /// <summary>What one slot of the queue shows. Only the first one works; its seconds are those at normal speed.</summary>
    public readonly record struct QVProcessingQueueSlotViewData(
        QVPfUIActionMenusForProcessingQueueItem.QVSlotPurchaseState PurchaseState, int UnlockBusinessLevel, QVProcessingQueueSlotStatus State,
        ulong EntityID, QVEntityTypeContainer EntityType, float TotalBaseSeconds, float RemainingBaseSeconds);

    // On wider windows it stays at the left.
    const float _widest = 1532;

    static readonly List<QueueItem> _nothing = [];

    public SceneObject? _pivot, _bench;
    public QVLocalizeWithParam? _textTitle, _textWorkingTitle;
    public Image? _imgUnit, _imgStore;
    public QVPfUIActionMenusForProcessingTargetManager? _processingTargetManager;
    public QVPfUIActionMenusForProcessingProcessingManager? _processingManager;
    public QVPfUIActionMenusForProcessingCompleteManager? _completeManager;
    public QVPfUIActionMenusForProcessingDragItem? _itemToDrag;
    public QVPfUIProcessingUnitBoostByRV? _uiRVButton;
    public QVPfUIProcessingUnitFillQueueByRV? _uiFillQueueByRV;
    public QVDropRelay[] _dropReceiver = [];
    /// <summary>Lights up while something is dragged: there it goes.</summary>
    public Image? _dropGlow;

    readonly List<QVProcessingQueueSlotViewData> _slots = [];
    ulong _entityIDOfUnit;
    QVEntityTypeContainer _entityTypeOfUnit;

    /// <summary>The machine, and what was put into its queue or taken out of it.</summary>
    public Action<QVEntityTypeContainer, QVEntityTypeContainer>? OnEvent_ItemAddedInQueue { get; set; }
    public Action<QVEntityTypeContainer, QVEntityTypeContainer>? OnEvent_ItemCollected { get; set; }
    /// <summary>Everything that the current task wanted from this machine is done.</summary>
    public Action? OnEvent_NeedTutorialHandOnExitButton { get; set; }
    public Action<QVPriceCondition>? OnShowGuideNotAffordablePrice { get; set; }

    static ArchiveCityProcessingData Queues => CityRecord.ProcessingData;

    bool IsCooker => QVInteractableType.IsTypeCooker(_entityTypeOfUnit.InteractableType);
    bool IsAtWork => _entityIDOfUnit != 0 && _pivot!.IsActive;
    int SlotCount => _processingManager!.GetTotalSlotCount();
    int PurchasedCount => Math.Clamp(CityRecord.StockEtcInCity.GetProcessingQueueCount(_entityIDOfUnit), 0, SlotCount);

    protected override void OnCreate()
    {
        _pivot!.SetActive(false);
        _processingManager!.OnButtonClickRemoveQueueItem = _OnButtonClickRemoveQueueItem;
        _processingManager.OnButtonClickBuyProcessingSlot = _TryToBuyProcessingQueueSlot;
        _processingManager.OnWorkingItemCompletedVisual = _OnWorkingItemCompletedVisual;
        _completeManager!.OnCollectByEntityID = _OnCollectCompletedByEntityID;
        _completeManager.OnCollectBlockedByStorageFull = _OnCollectBlockedByStorageFull;
        _completeManager.OnButtonRemoveCompletedItem = _OnButtonRemoveCompletedItem;
        _completeManager.OnCompletedItemArrivedAtSlot = _ => TryToShowTutorialForCurrentTask();
        _completeManager.OnCollectDragSessionFinalized = TryToShowTutorialForCurrentTask;
        _processingTargetManager!.OnItemDragBegin = _OnTargetItemDragBegin;
        _processingTargetManager.OnItemDrag = (_, place) => _itemToDrag!.SetAnchoredPosition(place);
        _processingTargetManager.OnItemDragEnd = _OnTargetItemDragEnd;
        _processingTargetManager.OnItemClicked = _OnTargetItemClicked;
        foreach (var receiver in _dropReceiver) receiver.OnItemDropped = _OnItemDroppedToReceiver;
        _uiRVButton!.OnButtonApplyProcessingUnitByRV = _OnButtonClickApplyProcessingUnitByRV;
        _uiFillQueueByRV!.OnButtonFillProcessingUnitByRV = _OnButtonClickFillProcessingUnitByRV;
    }

    protected override void OnRectangleResized()
    {
        var bench = _bench!.Rectangle!;
        float room = Screen.Width - Screens.WorkbenchLeft - Screens.WorkbenchRight;
        bench.SizeDelta = bench.SizeDelta with { X = MathF.Min(room, _widest) };
    }

    protected override void OnFrame()
    {
        if (IsAtWork) RecalculateProcessingQueue();
    }

    // Whatever was finished in the meantime lies there: it does not fly in, and no finger holds anything.
    protected override void OnApplicationPause(bool paused)
    {
        if (!paused && IsAtWork) ResetForStart(_entityIDOfUnit, _entityTypeOfUnit);
    }

    /// <summary>Goes to work at a machine.</summary>
    public void ResetForStart(ulong targetEntityID, QVEntityTypeContainer entityTypeOfUnit)
    {
        Cleanup();
        if (targetEntityID == 0 || !entityTypeOfUnit.HasValue()) return;
        (_entityIDOfUnit, _entityTypeOfUnit) = (targetEntityID, entityTypeOfUnit);
        Queues.Util_RemoveUnknownItems(targetEntityID);
        _textTitle!.Term = QVLocaleHandler.KeyOfEntityType(entityTypeOfUnit);
        _imgUnit!.Sprite = Design.Util_IconOf(entityTypeOfUnit);
        _imgStore!.Sprite = Icons.Of(IsCooker ? QVInteractableType.QVType.ServingStation_ServingStation : QVInteractableType.QVType.FarmSilo_Silo);
        _processingTargetManager!.SetTargetItems(
            (IsCooker ? Design.MenuInfo.Util_GetPossibleMenusForCooker(entityTypeOfUnit) : Design.EntityWrapper.Util_GetPossibleProcessedFor(entityTypeOfUnit)) ?? []);
        _RefreshProcessingQueueCount();
        RecalculateProcessingQueue();
        _TryToShowProcessingUnitBoostByRV();
        TryToShowTutorialForCurrentTask();
    }

    public void ShowUI(bool bShow)
    {
        if (!bShow) _ClearTutorialHand();
        _pivot!.SetActive(bShow);
    }

    public void Cleanup()
    {
        _processingTargetManager!.Cleanup();
        _processingManager!.Cleanup();
        _completeManager!.Cleanup();
        (_entityIDOfUnit, _entityTypeOfUnit) = (0, default);
        _itemToDrag!.ShowObject(false);
        _dropGlow!.Enabled = false;
        _ClearTutorialHand();
        _HideOffers();
    }

    /// <summary>Works the machine's queue up to now and shows it.</summary>
    public void RecalculateProcessingQueue()
    {
        if (_entityIDOfUnit == 0) return;
        Queues.Util_CatchUpProcessingItems(_entityIDOfUnit, _entityTypeOfUnit, updateArchive: false);
        bool canDiscard = _CanShowTrashButton();
        _completeManager!.SetCanShowTrashButton(canDiscard);
        _processingManager!.SetCanShowTrashButton(canDiscard);
        // First what is finished: it takes the picture that leaves the queue.
        _completeManager.ApplyCompletedSnapshot(Queues.Util_GetAllCompletedData(_entityIDOfUnit));
        _RebuildSlots();
        float speed = Queues.Util_GetBoosterMultiplier(_entityTypeOfUnit) * (Queues.GetProcessingDataOf(_entityIDOfUnit)?.RuntimeSpeedMultiplier ?? 1);
        _processingManager.ApplySnapshot(_slots, speed, Queues.Util_GetBoosterRemainingSeconds(_entityTypeOfUnit), _entityTypeOfUnit);
    }

    /// <summary>Who has not seen the phone yet can't order anew what he throws away.</summary>
    static bool _CanShowTrashButton() => Saves.Tutorial.HasShownPhone;

    void _RebuildSlots()
    {
        var queue = Queues.GetProcessingDataOf(_entityIDOfUnit);
        bool isBlocked = queue is { IsBlocked: true };
        string title = isBlocked ? "Machine_Full" : IsCooker ? QVLocaleHandler.TextCooking : QVLocaleHandler.TextProcessing;
        if (_textWorkingTitle!.Term != title) _textWorkingTitle.Term = title;
        int purchased = PurchasedCount, unlockLevel = AfxNumberBalancing.UnlockLevelToBuyNewSlotInProcessingUnit(purchased + 1);
        var notPurchased = Saves.Status.BusinessLevel_GetCurrentLevel() >= unlockLevel
            ? QVPfUIActionMenusForProcessingQueueItem.QVSlotPurchaseState.UnlockedNotPurchased
            : QVPfUIActionMenusForProcessingQueueItem.QVSlotPurchaseState.Locked;
        var waiting = queue?.GetAllWaitingItems() ?? _nothing;
        _slots.Clear();
        for (int i = 0; i < SlotCount; i++)
        {
            var state = i < purchased ? QVPfUIActionMenusForProcessingQueueItem.QVSlotPurchaseState.UnlockedPurchased : notPurchased;
            var slot = new QVProcessingQueueSlotViewData(state, unlockLevel, QVProcessingQueueSlotStatus.Empty, 0, default, 0, 0);
            if (i < purchased && i < waiting.Count) slot = slot with { EntityID = waiting[i].EntityID, EntityType = waiting[i].EntityType, State = QVProcessingQueueSlotStatus.Pending };
            if (i == 0 && slot.EntityID != 0)
                slot = slot with
                {
                    State = isBlocked ? QVProcessingQueueSlotStatus.Pending : QVProcessingQueueSlotStatus.Processing,
                    TotalBaseSeconds = waiting[0].TotalBaseSeconds,
                    RemainingBaseSeconds = waiting[0].RemainingBaseSeconds,
                };
            _slots.Add(slot);
        }
    }

    /// <summary>What was thrown away has left the queue, too: only what lies among the finished things flies there.</summary>
    void _OnWorkingItemCompletedVisual(ulong entityID, Vector3 fromWorldPos, Vector2 iconSize)
    {
        if (!_completeManager!.PlayIncomingFromWorking(entityID, fromWorldPos, iconSize, _processingManager!.ShiftDuration)) return;
        Audio.PlaySfxProcessingComplete();
        Stock.NotifyProcessingDirty(_entityIDOfUnit);
    }
}
