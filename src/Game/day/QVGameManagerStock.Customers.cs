namespace Game;

/// <summary>What customers ask: what to order, where to queue and where to sit.</summary>
public sealed partial class QVGameManagerStock
{
    /// <summary>None when nothing can be cooked.</summary>
    public List<QVMenuType.QVType>? GetNextCustomerMenuToOrder(QVMenuType.QVType requiredMenuType) => null;

    public bool HasEmptyTableChairForCustomer(bool includeTrashChair) => false;
    public int GetEmptyTableChairCountForCustomer(bool includeTrashChair) => 0;

    public bool TryOccupyTableByCustomer(QVPfNPCCustomer? customer, out QVPfTableBase? table, out int tableChairIndex)
    {
        (table, tableChairIndex) = (null, -1);
        return false;
    }

    public void UnoccupyCustomerFromTable(QVPfTableBase? table, int chairIndex, QVPfNPCCustomer? customer) { }

    public int Counter_GetCustomerCountWaitInCounter() => 0;
    /// <summary>Fills the list with the counters where somebody has not paid yet.</summary>
    public int Counter_FillPendingCustomer(List<QVPfCounterBase>? outList) => 0;
}
