using Engine;

namespace Game;

/// <summary>Ordered supplies: the boxes come one by one, and the next one is due at a moment that does not wait for the game.</summary>
public sealed class QVDataTypeOrderInfo
{
    const float LongestDelivery = 30 * 86400;

    public ulong OrderID { get; init; }
    /// <summary>One entry for each box.</summary>
    public List<QVEntityTypeContainer> OrderItems { get; init; } = [];
    public int OrderProcessedCount { get; internal set; }
    public DateTime OrderTime { get; init; } = Time.UtcNow;
    /// <summary>The duration runs from here.</summary>
    public DateTime DeliveryBaseTime { get; set; } = Time.UtcNow;
    /// <summary>Seconds.</summary>
    public float DeliveryDuration { get; init; }

    public DateTime GetDeliveryTime() => DeliveryBaseTime.AddSeconds(DeliveryDuration);

    internal static QVDataTypeOrderInfo _OnLoad(BinaryReader reader)
    {
        ulong id = reader.ReadUInt64();
        List<QVEntityTypeContainer> items = [];
        reader.ReadAll(items);
        var order = new QVDataTypeOrderInfo
        {
            OrderID = id,
            OrderItems = items,
            // A damaged number must not hold up this order, and all others behind it.
            OrderProcessedCount = Math.Clamp(reader.ReadInt32(), 0, items.Count),
            OrderTime = reader.ReadDate(),
            DeliveryBaseTime = reader.ReadDate(),
            // A damaged number must not reach beyond the calendar.
            DeliveryDuration = Math.Clamp(reader.ReadSingle(), 0, LongestDelivery),
        };
        reader.ReadReserved(3);
        return order;
    }

    internal static void _OnSave(BinaryWriter writer, QVDataTypeOrderInfo order)
    {
        writer.Write(order.OrderID);
        writer.WriteAll(order.OrderItems);
        writer.Write(order.OrderProcessedCount);
        writer.WriteDate(order.OrderTime);
        writer.WriteDate(order.DeliveryBaseTime);
        writer.Write(order.DeliveryDuration);
        writer.WriteReserved(3);
    }
}
