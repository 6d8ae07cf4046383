/*
 * Reads and raises counts per ingredient; one not yet listed counts as 0.
 */
namespace Game;

public sealed partial class QVDataIngredientInfo
{
    public int GetIngredientCount(QVInteractableType.QVType type) => _ingredients.GetValueOrDefault(type);

    public void AddIngredientCount(QVInteractableType.QVType type, int count) => _ingredients[type] = GetIngredientCount(type) + count;
}
