using Engine;

namespace Game;

/// <summary>Brings what the player has ordered: one box a second, as soon as an order is due.</summary>
public sealed class QVGameManagerOrder : QVGameManagerBase
{
    const float _minimumDeliveryInterval = 1;

    bool _isPaused = true;
    float _elapsedFromHandleLastOrder;

    /// <summary>Delivers the next box of the order. False when it can't: the box stays on its way.</summary>
    public Func<QVDataTypeOrderInfo, bool>? OnHandleOrder;

    /// <summary>Things that come together come sooner. A new order sets off when all others have arrived.</summary>
    public bool AddNewOrder(List<QVEntityTypeContainer>? orderItems, bool overrideDeliveryDuration = false, float deliveryDuration = 0)
    {
        if (orderItems is not { Count: > 0 }) return false;
        if (overrideDeliveryDuration) return _AddNewOrder(orderItems, deliveryDuration);
        float oneByOne = 0;
        foreach (var item in orderItems) oneByOne += QVEntityTypeContainerUtility.GetDeliveryDuration(item);
        return _AddNewOrder(orderItems, AfxNumberBalancing.CalculateDeliveryDuration(oneByOne, orderItems));
    }

    public bool AddNewOrder(QVEntityTypeContainer inventoryType, int count, bool overrideDeliveryDuration = false,
        float deliveryDuration = 0) =>
        count > 0 && _AddNewOrder([.. Enumerable.Repeat(inventoryType, count)],
            overrideDeliveryDuration ? deliveryDuration : QVEntityTypeContainerUtility.GetDeliveryDuration(inventoryType));

    static bool _AddNewOrder(List<QVEntityTypeContainer> items, float duration)
    {
        Goods.PrepareDelivery([.. items]);
        return CityRecord.Order.AddNewOrder(new()
        {
            OrderID = Saves.ID.GetNextCommonID(),
            OrderItems = [.. items],
            DeliveryBaseTime = CityRecord.Order.GetNewOrderDeliveryBaseTime(),
            DeliveryDuration = duration,
        }, true);
    }

    /// <summary>Delivers a box of the first order at once. False for any other one: only the first is on its way.</summary>
    public bool HandleOrderRightNow(ulong orderID) => _HandleOrder(orderID);

    public void PauseOrderProcessing() => _isPaused = true;
    public void ResumeOrderProcessing() => _isPaused = false;
    public bool IsOrderProcessingPaused() => _isPaused;

    protected override void _MyUpadate()
    {
        if (!_gameStarted || _isPaused) return;
        _elapsedFromHandleLastOrder += Time.Delta;
        if (_elapsedFromHandleLastOrder < _minimumDeliveryInterval || CityRecord.Order.PeekFirstOrderToDelivery() is not (> 0 and var due))
            return;
        _HandleOrder(due);
        _elapsedFromHandleLastOrder = 0;
    }

    bool _HandleOrder(ulong orderID)
    {
        if (CityRecord.Order.GetFirstDeliveryOrder() is not { } first || first.OrderID != orderID || OnHandleOrder?.Invoke(first) != true)
            return false;
        return CityRecord.Order.ProcessCurrentOrder(1, true);
    }

    protected override void _OnStopGame() => (OnHandleOrder, _elapsedFromHandleLastOrder) = (null, 0);
}
