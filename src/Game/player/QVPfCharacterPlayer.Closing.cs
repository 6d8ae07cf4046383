using Engine;

namespace Game;

/// <summary>When the store's day is over, the player is asked to close it, and may take the time for a last round.</summary>
public sealed partial class QVPfCharacterPlayer
{
    QVPfUIQueryCloseStore? _uiCloseStore;

    /// <summary>The day that the player lives in.</summary>
    public QVTaskMyGameMain? ParentTask { get; set; }

    // The button is owed. It comes at closing time, or, when one was there already, once that has gone and the store is empty.
    bool _waitForShowingCloseStore;

    void _OnStoreClosingTime()
    {
        _waitForShowingCloseStore = true;
        // Nobody begins to work now, and the button needs the place.
        HireStaffByRV_TryToDisable();
        _TryToShowUICloseStore();
        ParentTask?.GameTip_SetCurrentTip(QVGameTipType.QVTipType.CloseStoreAndReview);
        ParentTask?.UI_NextTask_Refresh();
    }

    void _UpdateForWaitForClosingStore()
    {
        if (_waitForShowingCloseStore && Hub.Customer.GetCustomerCountToVisitStore() <= 0) _TryToShowUICloseStore();
    }

    void _TryToShowUICloseStore()
    {
        if (_uiCloseStore.IsAlive() || Pool.PopupObject<QVPfUIQueryCloseStore>(QVObjectPoolItemType.QVPfUIQueryCloseStore, null) is not { } query) return;
        (_uiCloseStore, _waitForShowingCloseStore) = (query, false);
        query.OnButtonCloseStore = _OnButtonCloseStore;
        query.ShowDialogBox();
    }

    void _OnButtonCloseStore()
    {
        if (ParentTask is not { } task) return;
        if (!task.TryGetPendingCustomerRefundInfo(out int count, out float refund, out float loan)
            || Pool.PopupObject<QVPfUIQueryCloseStoreWithRefund>(QVObjectPoolItemType.QVPfUIQueryCloseStoreWithRefund, null) is not { } question)
        {
            _CloseDay();
            return;
        }
        question.ShowDialogBox(count, refund, loan, true, yes =>
        {
            if (yes) _CloseDay();
        });
        question.EverySecond(() =>
        {
            task.TryGetPendingCustomerRefundInfo(out int rest, out float money, out float lent);
            question.ShowAmounts(rest, money, lent);
        });
    }

    void _CloseDay()
    {
        if (ParentTask?.TryToCloseCurrentCityAndShowDailyReport() == true) _uiCloseStore?.HideCloseButton(true);
    }

    void _TryToClearUICloseStore()
    {
        if (_uiCloseStore.IsAlive()) _uiCloseStore.DestroySelf();
        _uiCloseStore = null;
    }
}
