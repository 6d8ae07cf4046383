namespace Game;

public sealed partial class QVPfDeliveryBag
{
    /// <summary>Out of sight, until the bag goes back.</summary>
    public void AddFood(QVObjectPoolItemBase food)
    {
        food.SetObjectParent(Object);
        food.SetObjectActive(false);
        _foods.Add(food);
    }
}
