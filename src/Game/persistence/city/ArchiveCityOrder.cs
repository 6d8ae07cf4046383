using Engine;

namespace Game;

/// <summary>The supplies that are on their way, one order after the other, and how many of each thing were ever ordered.</summary>
public sealed partial class ArchiveCityOrder : FileArchiveBase
{
    const int Signature = 0x011AA1B4;

    // The first one is being delivered.
    readonly List<QVDataTypeOrderInfo> _pendingOrder = [];
    readonly Dictionary<QVEntityTypeContainer, int> _logOrderedFurniture = [];

    public int GetPendingOrderCount() => _pendingOrder.Count;

    public QVDataTypeOrderInfo? GetFirstDeliveryOrder() => _pendingOrder.Count > 0 ? _pendingOrder[0] : null;

    public QVDataTypeOrderInfo? OrderOf(ulong orderID) => _pendingOrder.Find(order => order.OrderID == orderID);

    public bool HasPendingOrder(QVEntityTypeContainer type) => type.HasValue() && _pendingOrder.Exists(order => order.OrderItems.Contains(type));

    /// <summary>The boxes that are still on their way.</summary>
    public int GetPendingCountOf(QVEntityTypeContainer type) => _pendingOrder.Sum(order => order.OrderItems.Skip(order.OrderProcessedCount).Count(item => item == type));

    public int LogOrderCount_Get(QVEntityTypeContainer type) => _logOrderedFurniture.GetValueOrDefault(type);

    public void LogOrderCount_Add(QVEntityTypeContainer type, int count, bool updateArchive)
    {
        _logOrderedFurniture[type] = LogOrderCount_Get(type) + count;
        SaveIf(updateArchive);
    }

    public bool AddNewOrder(QVDataTypeOrderInfo order, bool updateArchive)
    {
        if (OrderOf(order.OrderID) is not null) return false;
        _pendingOrder.Add(order);
        foreach (var item in order.OrderItems) LogOrderCount_Add(item, 1, false);
        SaveIf(updateArchive);
        return true;
    }

    /// <summary>A new order's own time begins when all others have run theirs.</summary>
    public DateTime GetNewOrderDeliveryBaseTime()
    {
        float seconds = 0;
        foreach (var order in _pendingOrder) seconds += order.DeliveryDuration;
        return Time.UtcNow.AddSeconds(seconds);
    }

    /// <summary>The first order when it is due, else 0.</summary>
    public ulong PeekFirstOrderToDelivery() => GetFirstDeliveryOrder() is { } first && Time.UtcNow >= first.GetDeliveryTime() ? first.OrderID : 0;

    /// <summary>Counts delivered boxes of the first order. The rest of it is due at once; after the last box the next order begins.</summary>
    public bool ProcessCurrentOrder(int processCount, bool updateArchive)
    {
        if (GetFirstDeliveryOrder() is not { } first) return false;
        first.DeliveryBaseTime = Time.UtcNow.AddSeconds(-first.DeliveryDuration);
        first.OrderProcessedCount += processCount;
        if (first.OrderProcessedCount >= first.OrderItems.Count)
        {
            _pendingOrder.RemoveAt(0);
            _BeginNext(Time.UtcNow);
        }
        SaveIf(updateArchive);
        return true;
    }

    // The first order begins now unless it has begun already; the others follow without a gap.
    void _BeginNext(DateTime utcNow)
    {
        if (GetFirstDeliveryOrder() is not { } first) return;
        var start = first.DeliveryBaseTime < utcNow ? first.DeliveryBaseTime : utcNow;
        float seconds = 0;
        foreach (var order in _pendingOrder)
        {
            order.DeliveryBaseTime = start.AddSeconds(seconds);
            seconds += order.DeliveryDuration;
        }
    }

    /// <summary>The device's clock was set back; the deliveries go on from its new time.</summary>
    internal void PullBackTo(DateTime utcNow)
    {
        if (GetFirstDeliveryOrder()?.DeliveryBaseTime > utcNow) _BeginNext(utcNow);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _pendingOrder.Clear();
        _logOrderedFurniture.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadAll(_pendingOrder, QVDataTypeOrderInfo._OnLoad);
        reader.ReadMap(_logOrderedFurniture);
        PullBackTo(Time.UtcNow);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteAll(_pendingOrder, QVDataTypeOrderInfo._OnSave);
        writer.WriteMap(_logOrderedFurniture);
        writer.WriteReserved(5);
    }
}
