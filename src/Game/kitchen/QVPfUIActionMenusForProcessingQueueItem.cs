/*
 * Draws one queue slot from the data given to Show: its face, its item with the remove button, and
 * its progress. Show keeps that data in _shown and redraws face and item only where it differs
 * from before, so _shown must match what is on the screen. Cleanup sets both back together, and
 * OnCreate calls it to get that match from the start. OnFrame only turns the picture while the
 * slot is processing.
 */
using Engine;

namespace Game;

using SlotData = QVPfUIActionMenusForProcessing.QVProcessingQueueSlotViewData;
using Status = QVPfUIActionMenusForProcessing.QVProcessingQueueSlotStatus;

/// <summary>One slot of a machine's queue: bought, for sale, or locked until the store has grown.</summary>
public sealed partial class QVPfUIActionMenusForProcessingQueueItem : Component
{
    /// <summary>
    /// Locked has to stay 0: a cleared slot holds default data and so shows the locked face.
    /// </summary>
    public enum QVSlotPurchaseState { Locked = 0, UnlockedPurchased = 1, UnlockedNotPurchased = 2 }

    // The picture trembles while it is made: degrees, and how often a second.
    const float _tremble = 2.5f, _trembleSpeed = 5;

    public SceneObject? _rootPurchased, _rootNotPurchased, _rootLocked, _pntEffect;
    public QVPfUIActionMenusForProcessingGhostForAnimation? _picture;
    public QVPfUISimpleButton? _btnRemove, _btnBuy;
    public QVLocalizeWithParam? _textUnlockCondition;
    /// <summary>Only the first slot works.</summary>
    public QVPfUIProgressBarEx? _progress;
    /// <summary>There it says what to do, too, while nothing is made.</summary>
    public SceneObject? _rootEmpty;

    SlotData _shown;
    /// <summary>
    /// The whole seconds last written as text; -1 matches no remaining time, so the next one is
    /// written.
    /// </summary>
    int _shownSeconds = -1;
    bool _canShowTrashButton;

    public int ItemIndex { get; set; } = -1;
    public Action<QVPfUIActionMenusForProcessingQueueItem>? OnButtonClickRemoveItem { get; set; }
    public Action<QVPfUIActionMenusForProcessingQueueItem>? OnButtonClickBuy { get; set; }

    public ulong EntityID => _shown.EntityID;

    protected override void OnCreate()
    {
        _btnRemove?.OnButtonClicked = _ => OnButtonClickRemoveItem?.Invoke(this);
        _btnBuy?.OnButtonClicked = _ => OnButtonClickBuy?.Invoke(this);
        Cleanup();
    }

    public bool HasProcessingItem() => _shown.EntityID != 0;
    public bool IsPurchased() => _shown.PurchaseState == QVSlotPurchaseState.UnlockedPurchased;
    public SceneObject GetEffectPoint() => _pntEffect ?? Object;

    /// <summary>Draws what has changed since the last time.</summary>
    /// <param name="speedMultiplier">How fast the machine works now; the bar is golden when that is faster than usual.</param>
    public void Show(in SlotData slot, float speedMultiplier)
    {
        var before = _shown;
        // Stored before anything is drawn, because the drawing methods read _shown and not the
        // argument.
        _shown = slot;
        if (slot.PurchaseState != before.PurchaseState) _ShowFace();
        if (slot.UnlockBusinessLevel != before.UnlockBusinessLevel) _textUnlockCondition?.SetParamString(slot.UnlockBusinessLevel);
        if (slot.EntityID != before.EntityID || slot.EntityType != before.EntityType) _ShowItem();
        // Runs at each call, since the time goes on while the id stays the same.
        _ShowProgress(speedMultiplier);
    }

    void _ShowFace()
    {
        _rootPurchased?.SetActive(_shown.PurchaseState == QVSlotPurchaseState.UnlockedPurchased);
        _rootNotPurchased?.SetActive(_shown.PurchaseState == QVSlotPurchaseState.UnlockedNotPurchased);
        _rootLocked?.SetActive(_shown.PurchaseState == QVSlotPurchaseState.Locked);
    }

    void _ShowItem()
    {
        _picture?.SetEntity(HasProcessingItem() ? _shown.EntityType : default);
        _btnRemove?.ShowObject(_canShowTrashButton && HasProcessingItem());
        _rootEmpty?.SetActive(!HasProcessingItem());
    }

    void _ShowProgress(float speedMultiplier)
    {
        if (_progress is null) return;
        _progress.ShowObject(HasProcessingItem());
        if (!HasProcessingItem()) return;
        float total = _shown.TotalBaseSeconds;
        // With 40 seconds in total and 10 left the bar stands at 0.75. A total of 0 gives a full
        // bar instead of a division by zero.
        _progress.SetValue(total > 0 ? 1 - _shown.RemainingBaseSeconds / total : 1, progressively: false);
        _progress.SetColorFiller(speedMultiplier > 1 ? Look.Gold : _progress.GetOriginalColorOfFiller());
        // Base seconds are those at speed 1: 30 of them at speed 2 take 15. The speed must be
        // above 0, which the queue's manager ensures.
        float remaining = _shown.RemainingBaseSeconds / speedMultiplier;
        // As the text rounds it.
        int seconds = (int)(remaining + 0.99f);
        // 4.2 seconds left give 5 and exactly 4 give 4, so the text is written anew about once a
        // second and not at each call.
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _progress.SetCustomText(AfxGlobal.TimeToString(remaining, false, true));
    }

    protected override void OnFrame()
    {
        if (_progress is null || _picture is null) return;
        // The remainder of 1 is taken in double, so the angle stays exact however long the game
        // runs. At 100.05 seconds, 500.25 leaves 0.25, a quarter turn, and the picture leans the
        // full 2.5 degrees. Any other state gives 0 and sets it upright.
        float turn = _shown.State == Status.Processing ? _tremble * MathF.Sin((float)(Time.Seconds * _trembleSpeed % 1) * MathF.Tau) : 0;
        _picture.Object.LocalEuler = new(0, 0, turn);
    }

    public void SetPriceToBuy(QVPriceCondition? priceCondition) => _btnBuy?.MainTitle = priceCondition?.GetLocalizedPrice(1) ?? "$0.0";

    public void SetCanShowTrashButton(bool canShow)
    {
        if (_canShowTrashButton == canShow) return;
        // Kept for later items too: _ShowItem asks for it again whenever the item changes.
        _canShowTrashButton = canShow;
        _ShowItem();
    }

    public void Cleanup()
    {
        (_shown, _shownSeconds) = (default, -1);
        _picture?.Cleanup();
        // Drawn without comparing, as the objects may still look different from the default data,
        // for example at the first call.
        _ShowFace();
        _ShowItem();
        // _ShowProgress runs only from Show, so the bar has to be hidden here.
        _progress?.ShowObject(false);
    }
}
