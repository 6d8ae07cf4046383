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

    public bool HasValidRecipe() => OrderedDessertMenus.Count + OrderedFrontMenus.Count > 0;
}
