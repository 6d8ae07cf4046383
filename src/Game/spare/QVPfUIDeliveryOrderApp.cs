/*
 * Shows a page of delivery orders that slides up, and passes the accept and decline presses of its
 * rows to its owner. OnCreate builds the list, so it must have run before ShowDialog or
 * RefreshOrderList. ShowDialog fills the list and slides the page in, HideDialog slides it out and
 * then removes it, and _isShowing makes repeated calls harmless.
 */
using Engine;

namespace Game;

/// <summary>Lists what people want brought to their homes. Whoever opens it decides what taking or refusing an order does.</summary>
public sealed class QVPfUIDeliveryOrderApp : QVPfUIOrderAppPageBase
{
    const float _durationShowUp = 0.4f;

    public QVPfUISimpleButton? _btnExit;
    public SceneObject? _rootErrorMessage;
    public Label? _textErrorMessage;
    public RecyclingList? _listView;
    /// <summary>The template of a row with one order, and its height.</summary>
    public string _rowTemplate = "";
    public float _rowHeight = 200;

    AppCardList<QVPfUIDeliveryOrderAppOrderItem, QVDataTypeDeliveryOrderInfo>? _orders;
    Action<QVPfUIDeliveryOrderApp>? _onExit;
    bool _isShowing;

    // It comes up like the phone.
    public QVPfUIDeliveryOrderApp() => _hideLocalPos = new(0, -1080, 0);

    public Action<QVDataTypeDeliveryOrderInfo>? OnButtonAcceptOrder { get; set; }
    public Action<QVDataTypeDeliveryOrderInfo>? OnButtonDeclineOrder { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnExit!.OnButtonClicked = _ => HideDialog();
        // This runs when a row is given an order. The row's handlers look up the page's callbacks
        // at the time of the press, so the owner may set or change them later.
        _orders = new(_listView!, new(_rowTemplate, 1, _rowHeight), (row, order) =>
        {
            row.OnButtonAcceptOrder = accepted => OnButtonAcceptOrder?.Invoke(accepted.CurrentOrder!);
            row.OnButtonDeclineOrder = declined => OnButtonDeclineOrder?.Invoke(declined.CurrentOrder!);
            row.SetOrder(order);
        });
        ShowErrorMessage(false);
        SetErrorMessage("");
    }

    public void ShowDialog(IReadOnlyList<QVDataTypeDeliveryOrderInfo> orders, Action<QVPfUIDeliveryOrderApp>? onExit)
    {
        // A second call while open is ignored whole, its orders and callback included;
        // RefreshOrderList is the way to change the list.
        if (_isShowing) return;
        (_isShowing, _onExit) = (true, onExit);
        _pivotShow!.SetActive(true);
        RefreshOrderList(orders);
        // Put fully away first, so that the slide from 1 to 0 covers the whole way.
        _PutAside(1);
        _SlideTo(0, _durationShowUp, Ease.OutBack);
    }

    public void HideDialog()
    {
        if (!_isShowing) return;
        _isShowing = false;
        _SlideTo(1, _durationShowUp, Ease.InBack, () =>
        {
            _pivotShow!.SetActive(false);
            DestroySelf();
        });
        // The owner is told as the slide out begins, not when it ends, so the page still exists
        // during this call.
        _onExit?.Invoke(this);
    }

    public void RefreshOrderList(IReadOnlyList<QVDataTypeDeliveryOrderInfo> orders) => _orders!.Show(orders);

    public void ShowErrorMessage(bool show) => _rootErrorMessage!.SetActive(show);
    public void SetErrorMessage(string msg) => _textErrorMessage!.Text = msg;

    public override void CleanupObjectPool()
    {
        (_isShowing, _onExit) = (false, null);
        ShowErrorMessage(false);
    }
}
