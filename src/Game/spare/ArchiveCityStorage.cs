/*
 * Offers the inherited ingredient quantities under silo names. Consuming is adding a negative
 * quantity once enough is known to be held, and the inherited _Consume hook takes the same path
 * without saving.
 */
namespace Game;

/// <summary>A second storage beside the silo, in the same form. Who changes it also saves it: it never counts as changed.</summary>
public sealed class ArchiveCityStorage : ArchiveCityIngredientStorage
{
    public Dictionary<QVEntityTypeContainer, int> GetAllSiloIngredients() => GetAllIngredients();
    public int GetAllSiloIngredientTypeCount() => GetAllIngredientTypeCount();
    public int GetSiloIngredientQuantity(QVEntityTypeContainer ingredientType) => GetIngredientQuantity(ingredientType);

    public bool AddSiloIngredient(QVEntityTypeContainer ingredientType, int quantityToAdd, bool updateArchive)
    {
        // Only the type is checked here. The quantity may be negative, which ConsumeSiloIngredient
        // relies on.
        if (!ingredientType.HasValue()) return false;
        GetAllIngredients()[ingredientType] = GetIngredientQuantity(ingredientType) + quantityToAdd;
        SaveIf(updateArchive);
        return true;
    }

    /// <summary>
    /// Holding 5, consuming 5 leaves the key at 0, while consuming 6 returns false and changes
    /// nothing.
    /// </summary>
    public bool ConsumeSiloIngredient(QVEntityTypeContainer ingredientType, int quantityToConsume, bool updateArchive) =>
        GetAllIngredients().TryGetValue(ingredientType, out int held) && held >= quantityToConsume && AddSiloIngredient(ingredientType, -quantityToConsume, updateArchive);

    protected override void _Consume(QVEntityTypeContainer ingredientType, int quantity) => ConsumeSiloIngredient(ingredientType, quantity, false);
}
