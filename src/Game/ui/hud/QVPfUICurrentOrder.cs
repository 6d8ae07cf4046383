/*
 * Polls the first delivery order while enabled and shows the goods that come next, the time left
 * and the energy price of having it at once. The panel slides in when there is an order and out
 * when there is none. Neither button relies on what was last drawn: each looks up the order and
 * its price when pressed. One pays with energy, the other with a video.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>The delivery under way, and how to have it now.</summary>
public sealed class QVPfUICurrentOrder : BehaviourProperty
{
    const float FirstLook = 1, Interval = 0.1f;

    public SlideIn? _slide;
    public QVPfUISimpleButton? _btnSpeedUp, _btnSpeedUpByAD;
    public Label? _textRemainedTime;
    /// <summary>Shows what comes next.</summary>
    public Image? _iconBox;

    QVEntityTypeContainer _shownGoods;
    /// <summary>
    /// Seconds never fall below 0, so -1 makes the first refresh write the time.
    /// </summary>
    int _shownSeconds = -1, _shownPrice = -1;
    QVPfUITutorialTap? _hand;

    public Action<QVErrorReasonType.QVNotEnoughEnergyType>? OnShowGuideForNotEnoughEnergy { get; set; }

    static QVGameManagerOrder Orders => Hub.Order;

    /// <summary>None while deliveries rest.</summary>
    static QVDataTypeOrderInfo? UnderWay => Orders.IsOrderProcessingPaused() ? null : CityRecord.Order.GetFirstDeliveryOrder();

    protected override void OnCreate()
    {
        _btnSpeedUp!.OnButtonClicked = _ => _OnButtonSpeedUp();
        _btnSpeedUpByAD!.OnButtonClicked = _ => _OnButtonSpeedUpByAD();
    }

    protected override void OnEnable() => StartRoutine(_RoutineRefresh());

    IEnumerator<Wait> _RoutineRefresh()
    {
        yield return Wait.Seconds(FirstLook);
        while (true)
        {
            // During a pause the panel stays as it stands instead of sliding away, because
            // UnderWay would give _Refresh no order.
            if (!Orders.IsOrderProcessingPaused()) _Refresh();
            yield return Wait.Seconds(Interval);
        }
    }

    void _Refresh()
    {
        var order = UnderWay;
        _slide!.Show(order is not null, withEffect: true);
        if (order is null) return;
        double remained = _GetRemainedTime(order);
        // Rounded up: 0.2 seconds left shows as 1, and 0 appears only when the delivery is due.
        int seconds = (int)Math.Ceiling(remained), price = _PriceOf(order);
        // The count of processed items is the index of the next one, held at the last: with 3
        // items, counts 0, 1, 2 and 3 give 0, 1, 2 and 2. The order must have at least one item.
        var goods = order.OrderItems[Math.Min(order.OrderProcessedCount, order.OrderItems.Count - 1)];
        if (goods != _shownGoods) _iconBox!.Sprite = Icons.Of(_shownGoods = goods);
        if (seconds != _shownSeconds) _textRemainedTime!.Text = AfxGlobal.TimeToString(_shownSeconds = seconds, false, true);
        if (price != _shownPrice) _btnSpeedUp!.MainTitle = (_shownPrice = price).ToString(CultureInfo.InvariantCulture);
    }

    static double _GetRemainedTime(QVDataTypeOrderInfo order) => Math.Max((order.GetDeliveryTime() - Time.UtcNow).TotalSeconds, 0);
    static int _PriceOf(QVDataTypeOrderInfo order) => Design.EnergyPriceInfo.EnergyPriceForSpeedUp(_GetRemainedTime(order));

    void _OnButtonSpeedUp()
    {
        // A touch ends the hint, a key does not.
        if (_hand.IsAlive()) _hand.DestroySelf();
        if (UnderWay is not { } order) return;
        int price = _PriceOf(order);
        // Energy is taken only after the order was handled, so a refused one costs nothing.
        if (Wallet.Energy < price) OnShowGuideForNotEnoughEnergy?.Invoke(QVErrorReasonType.QVNotEnoughEnergyType.SpeedUpOrder);
        else if (Orders.HandleOrderRightNow(order.OrderID) && price > 0) Wallet.ChangeEnergy(-price);
    }

    void _OnButtonSpeedUpByAD()
    {
        if (UnderWay is not { } order) return;
        // What costs nothing any more is delivered without a video.
        if (_PriceOf(order) == 0)
        {
            Orders.HandleOrderRightNow(order.OrderID);
            return;
        }
        // It may have come meanwhile; then the next one does.
        Managers.Instance!.UtilWatchVideo(QVRewardElement.QVRewardADType.SpeedUpDelivery, static () =>
        {
            // Asks the record and not UnderWay, so a pause that began meanwhile does not stop this
            // call.
            if (CityRecord.Order.GetFirstDeliveryOrder() is { } first) Orders.HandleOrderRightNow(first.OrderID);
        });
    }

    /// <summary>Once ever.</summary>
    public void TryToShowTutorialHandClick() => _hand = QVPfUITutorialTap.TryToShowOnce(
        QVTutorialID.TutorialID.CurrentOrder_SpeedUpButton, 1, _btnSpeedUp!.GetCenterPoint(), isInWorld: false, endsByTouch: true);
}
