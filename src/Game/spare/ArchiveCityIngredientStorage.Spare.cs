namespace Game;

/// <summary>Whole recipes out of one storage, each kind by itself. The city's recipes ask for "fish", whatever swims.</summary>
public partial class ArchiveCityIngredientStorage
{
    public int GetAllIngredientTypeCount() => _allIngredients.Count;

    /// <summary>An ingredient that is asked for twice counts with its sum.</summary>
    public bool Util_HasAllIngredient(IEnumerable<QVDataTypeIngredientType> ingredients) => ingredients.Where(static one => one.HasValue())
        .GroupBy(static one => one.EntityType, static one => one.EntityCount).All(wanted => GetIngredientQuantity(wanted.Key) >= wanted.Sum());

    /// <summary>Takes all of them or nothing.</summary>
    public bool Util_ConsumeIngredients(IReadOnlyCollection<QVDataTypeIngredientType> ingredients, bool updateArchive)
    {
        if (!Util_HasAllIngredient(ingredients)) return false;
        foreach (var one in ingredients)
            if (one.HasValue()) _Consume(one.EntityType, one.EntityCount);
        SaveIf(updateArchive && ingredients.Count > 0);
        return true;
    }

    protected virtual void _Consume(QVEntityTypeContainer ingredientType, int quantity) => ConsumeIngredient(ingredientType, quantity, false);
}
