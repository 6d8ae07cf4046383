using System.Numerics;
using Engine;

namespace Game;

using QueueItem = QVArchiveTypeProcessingData.QVArchiveTypeProcessingDataQueueItem;

/// <summary>
/// What a machine has finished; the player sweeps it into the store. While he sweeps, nothing changes its slot under his finger; when he lets go, the gaps
/// close.
/// </summary>
public sealed class QVPfUIActionMenusForProcessingCompleteManager : Component
{
    const float _compactShiftDuration = 0.25f, _storageFullToastCooldownSec = 1;

    public QVPfUIActionMenusForProcessingCompleteItem[] _completedItems = [];
    /// <summary>Where collected pictures fly to.</summary>
    public SceneObject? VisualTargetForCollectedItem;

    readonly SlotMoves _moves = new();
    int? _sweepingFinger;
    int _lastSwept, _collectedInSweep;
    double _nextStorageFullToast;

    /// <summary>Answers whether the store took it.</summary>
    public Func<ulong, bool>? OnCollectByEntityID { get; set; }
    public Action<QVEntityTypeContainer>? OnCollectBlockedByStorageFull { get; set; }
    public Action<QVPfUIActionMenusForProcessingCompleteItem>? OnButtonRemoveCompletedItem { get; set; }
    public Action<ulong>? OnCompletedItemArrivedAtSlot { get; set; }
    public Action? OnCollectDragSessionFinalized { get; set; }

    protected override void OnCreate()
    {
        for (int i = 0; i < _completedItems.Length; i++)
        {
            var slot = _completedItems[i];
            slot.ItemIndex = i;
            slot.OnButtonRemoveCompletedItem = it => OnButtonRemoveCompletedItem?.Invoke(it);
            (slot.OnPointDownEvent, slot.OnPointEnterEvent, slot.OnPointUpEvent) = (_OnPointDown, _OnPointEnter, _OnPointUp);
        }
    }

    protected override void OnDisable() => _sweepingFinger = null;

    /// <summary>Shows what is finished, in the order of the record.</summary>
    public void ApplyCompletedSnapshot(IReadOnlyList<QueueItem> completedItems)
    {
        if (_sweepingFinger is not null) _UpdateInPlace(completedItems);
        else if (!_IsInOrder(completedItems)) _PutInOrder(completedItems);
    }

    bool _IsInOrder(IReadOnlyList<QueueItem> completedItems)
    {
        for (int i = 0; i < _completedItems.Length; i++)
            if (_completedItems[i].EntityID != (i < completedItems.Count ? completedItems[i].EntityID : 0)) return false;
        return true;
    }

    void _PutInOrder(IReadOnlyList<QueueItem> completedItems)
    {
        _moves.Clear();
        foreach (var slot in _completedItems) _moves.Note(slot.EntityID, slot._picture!);
        for (int i = 0; i < _completedItems.Length; i++)
        {
            var (id, type) = i < completedItems.Count ? (completedItems[i].EntityID, completedItems[i].EntityType) : default;
            if (_completedItems[i].EntityID == id) continue;
            _completedItems[i].Show(id, type);
            _moves.Glide(i, id, _completedItems[i]._picture!, _compactShiftDuration);
        }
    }

    /// <summary>Under the finger only gaps change: what was taken leaves one, and what is new fills the first.</summary>
    void _UpdateInPlace(IReadOnlyList<QueueItem> completedItems)
    {
        foreach (var slot in _completedItems)
            if (slot.EntityID != 0 && !_Has(completedItems, slot.EntityID)) slot.Show(0, default);
        for (int i = 0; i < completedItems.Count; i++)
            if (_SlotOf(completedItems[i].EntityID) is null) _SlotOf(0)?.Show(completedItems[i].EntityID, completedItems[i].EntityType);
    }

    static bool _Has(IReadOnlyList<QueueItem> items, ulong id)
    {
        for (int i = 0; i < items.Count; i++)
            if (items[i].EntityID == id) return true;
        return false;
    }

    /// <summary>The slot that holds it; the first empty one for 0.</summary>
    QVPfUIActionMenusForProcessingCompleteItem? _SlotOf(ulong id)
    {
        foreach (var slot in _completedItems)
            if (slot.EntityID == id) return slot;
        return null;
    }

    /// <summary>Lets the picture come from where it was made. False for what is not among the finished things.</summary>
    public bool PlayIncomingFromWorking(ulong completedEntityID, Vector3 fromWorldPos, Vector2 iconSize, float duration)
    {
        if (_SlotOf(completedEntityID) is not { } slot) return false;
        slot.Arrive(fromWorldPos, iconSize, duration, OnCompletedItemArrivedAtSlot);
        return true;
    }

    void _OnPointDown(QVPfUIActionMenusForProcessingCompleteItem slot, Finger finger)
    {
        (_sweepingFinger, _lastSwept, _collectedInSweep) = (finger.Index, slot.ItemIndex, 0);
        _TryToCollect(slot);
    }

    /// <summary>A fast finger jumps over slots: all on its way are meant.</summary>
    void _OnPointEnter(QVPfUIActionMenusForProcessingCompleteItem slot, Finger finger)
    {
        if (_sweepingFinger != finger.Index) return;
        int step = Math.Sign(slot.ItemIndex - _lastSwept);
        for (int i = _lastSwept; i != slot.ItemIndex;) _TryToCollect(_completedItems[i += step]);
        _lastSwept = slot.ItemIndex;
    }

    void _OnPointUp(Finger finger)
    {
        if (_sweepingFinger != finger.Index) return;
        _sweepingFinger = null;
        OnCollectDragSessionFinalized?.Invoke();
    }

    void _TryToCollect(QVPfUIActionMenusForProcessingCompleteItem slot)
    {
        if (!slot.HasItem()) return;
        var type = slot.EntityType;
        if (!Stock.HasRoomFor(type) || OnCollectByEntityID?.Invoke(slot.EntityID) != true)
        {
            if (Time.UnscaledSeconds < _nextStorageFullToast) return;
            _nextStorageFullToast = Time.UnscaledSeconds + _storageFullToastCooldownSec;
            OnCollectBlockedByStorageFull?.Invoke(type);
            return;
        }
        _ShowCollected(slot._picture!);
        slot.Show(0, default);
    }

    /// <summary>The store swallows it with a small jump. Each piece of a sweep sounds one note higher.</summary>
    void _ShowCollected(QVPfUIActionMenusForProcessingGhostForAnimation picture)
    {
        Audio.PlaySfxProcessingObjectCollected(_collectedInSweep++);
        Managers.Instance!.Haptic.PlayShort();
        if (VisualTargetForCollectedItem is not { Rectangle: { } store } target) return;
        Pool.PopupObject<QVPfUIEffectEntityCollectedBend>(QVObjectPoolItemType.QVPfUIEffectEntityCollectedBend, null)
            ?.ShowEffect(picture._itemImage!, picture.Position, store.Centre, () => target.Jump(1.12f));
    }

    public void SetCanShowTrashButton(bool canShow)
    {
        foreach (var slot in _completedItems) slot.SetCanShowTrashButton(canShow);
    }

    public QVPfUIActionMenusForProcessingCompleteItem? GetItemAt(int index) => index >= 0 && index < _completedItems.Length ? _completedItems[index] : null;

    public void Cleanup()
    {
        (_sweepingFinger, _nextStorageFullToast) = (null, 0);
        foreach (var slot in _completedItems) slot.Show(0, default);
    }
}
