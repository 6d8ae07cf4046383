/*
 * Removes every pending order with the given ID, and saves only if something was removed.
 */
namespace Game;

public sealed partial class ArchiveCityOrder
{
    public bool RemoveOrder(ulong orderID, bool updateArchive)
    {
        bool isRemoved = _pendingOrder.RemoveAll(order => order.OrderID == orderID) > 0;
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }
}
