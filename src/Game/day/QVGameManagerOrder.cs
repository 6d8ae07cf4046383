namespace Game;

/// <summary>Brings what the player has ordered: one box a second, as soon as an order is due.</summary>
public sealed class QVGameManagerOrder : QVGameManagerBase
{
    /// <summary>Delivers at most so many boxes of the order.</summary>
    public Action<QVDataTypeOrderInfo, int>? OnHandleOrder;

    public bool AddNewOrder(List<QVEntityTypeContainer>? orderItems, bool overrideDeliveryDuration = false,
        float deliveryDuration = 0) => false;
    public bool AddNewOrder(QVEntityTypeContainer inventoryType, int count, bool overrideDeliveryDuration = false,
        float deliveryDuration = 0) => false;
    /// <summary>Delivers a box of the first order at once.</summary>
    public bool HandleOrderRightNow(ulong orderID) => false;

    public void PauseOrderProcessing() { }
    public void ResumeOrderProcessing() { }
    public bool IsOrderProcessingPaused() => true;
}
