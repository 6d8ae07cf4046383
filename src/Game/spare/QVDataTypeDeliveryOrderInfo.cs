/*
 * Holds one delivery order and moves it to and from a binary stream. _OnLoad and _OnSave must keep
 * the same fields in the same order, or everything read afterwards is shifted.
 */
namespace Game;

/// <summary>Dishes that somebody ordered for delivery, as the delivery app lists them.</summary>
public sealed class QVDataTypeDeliveryOrderInfo
{
    public ulong OrderID { get; set; }
    public int OrderNumber { get; set; }
    public QVGameTimeData OrderTimeInGameTime { get; set; } = new(1, 0);
    public List<QVMenuType.QVType> OrderedDessertMenus { get; } = [];
    public List<QVMenuType.QVType> OrderedFrontMenus { get; } = [];
    public float DeliveryFee { get; set; }
    public float AllRecipePrice { get; set; }

    /// <summary>
    /// One dish in either list is enough.
    /// </summary>
    public bool HasValidRecipe() => OrderedDessertMenus.Count + OrderedFrontMenus.Count > 0;

    public void _OnLoad(BinaryReader reader)
    {
        (OrderID, OrderNumber) = (reader.ReadUInt64(), reader.ReadInt32());
        // Filled as a local and then assigned, so the property receives the finished time.
        var time = QVGameTimeData.None;
        time._OnLoad(reader);
        OrderTimeInGameTime = time;
        reader.ReadAll(OrderedDessertMenus);
        reader.ReadAll(OrderedFrontMenus);
        (DeliveryFee, AllRecipePrice) = (reader.ReadSingle(), reader.ReadSingle());
        // Has to match the number that _OnSave reserves, even though nothing is taken from it
        // here.
        reader.ReadReserved(5);
    }

    public void _OnSave(BinaryWriter writer)
    {
        writer.Write(OrderID);
        writer.Write(OrderNumber);
        OrderTimeInGameTime._OnSave(writer);
        writer.WriteAll(OrderedDessertMenus);
        writer.WriteAll(OrderedFrontMenus);
        writer.Write(DeliveryFee);
        writer.Write(AllRecipePrice);
        writer.WriteReserved(5);
    }
}
