namespace Game;

/// <summary>The silo. Recipes ask for "fish", whatever swims: goods count by their converted type.</summary>
public sealed partial class ArchiveCityWrapper
{
    readonly ArchiveCityIngredientStorage _silo = new();
    // Asked whenever a recipe is looked at: reused instead of made anew.
    readonly Dictionary<QVEntityTypeContainer, int> _totals = [], _taken = [];
    readonly List<QVEntityTypeContainer> _candidates = [];

    public bool SaveSilo() => _silo.Save();

    /// <summary>Menus don't belong there.</summary>
    public bool Silo_AddItem(QVEntityTypeContainer entityToPush, int count, bool updateArchive)
    {
        if (count <= 0 || entityToPush.Category == QVEntityTypeContainer.QVEntityTypeContainerCategory.MenuType
            || !_silo.AddIngredient(entityToPush, count, updateArchive)) return false;
        Messages.SiloChanged.Send();
        return true;
    }

    /// <summary>Of a fish: the number of all fish.</summary>
    public int Silo_GetIngredientQuantity(QVEntityTypeContainer entity)
    {
        if (!entity.HasValue()) return 0;
        var converted = QVEntityTypeContainer.ConvertedTypeOf(entity);
        int total = 0;
        foreach (var (type, quantity) in _silo.GetAllIngredients())
            if (quantity > 0 && QVEntityTypeContainer.ConvertedTypeOf(type) == converted) total += quantity;
        return total;
    }

    /// <summary>All has been there once. Guests order nothing else.</summary>
    public bool Silo_HasHadAllFor(QVMenuType.QVType menu) => Design.Util_AllIngredientFor(menu)?.All(part => Silo_HasHad(part.EntityType)) == true;

    /// <summary>The silo remembers what was used up.</summary>
    public bool Silo_HasHad(QVEntityTypeContainer goods)
    {
        goods = QVEntityTypeContainer.ConvertedTypeOf(goods);
        foreach (var known in _silo.GetAllIngredients().Keys)
            if (QVEntityTypeContainer.ConvertedTypeOf(known) == goods) return true;
        return false;
    }

    public bool Silo_Lacks(QVDataTypeIngredientType part) => Silo_GetIngredientQuantity(part.EntityType) < part.EntityCount;

    /// <summary>Fills the map with the totals by converted type.</summary>
    /// <param name="withUsedUp">Also 0 of what was there once.</param>
    public void Silo_GetAndFillIngredientsForQuery(Dictionary<QVEntityTypeContainer, int> outIngredients, bool withUsedUp = false)
    {
        outIngredients.Clear();
        foreach (var (type, quantity) in _silo.GetAllIngredients())
            if ((quantity > 0 || withUsedUp) && QVEntityTypeContainer.ConvertedTypeOf(type) is var converted)
                outIngredients[converted] = outIngredients.GetValueOrDefault(converted) + quantity;
    }

    public bool Silo_HasAllIngredient(IReadOnlyList<QVDataTypeIngredientType> ingredients)
    {
        Silo_GetAndFillIngredientsForQuery(_totals);
        for (int i = 0; i < ingredients.Count; i++)
            if (!ingredients[i].HasValue() || _totals.GetValueOrDefault(QVEntityTypeContainer.ConvertedTypeOf(ingredients[i].EntityType)) < ingredients[i].EntityCount) return false;
        return ingredients.Count > 0;
    }

    /// <summary>Takes the whole recipe or nothing.</summary>
    public bool Silo_ConsumeIngredients(IReadOnlyList<QVDataTypeIngredientType> ingredientsToConsume, bool updateArchive)
    {
        _taken.Clear();
        for (int i = 0; i < ingredientsToConsume.Count; i++)
        {
            if (ingredientsToConsume[i].HasValue() && _Silo_Take(ingredientsToConsume[i].EntityType, ingredientsToConsume[i].EntityCount)) continue;
            foreach (var (type, quantity) in _taken) _silo.AddIngredient(type, quantity, false);
            return false;
        }
        if (ingredientsToConsume.Count == 0) return false;
        if (updateArchive) SaveSilo();
        Messages.SiloChanged.Send();
        return true;
    }

    // Of several kinds the one with the lowest number goes first. What was taken is noted, also when it was not enough.
    bool _Silo_Take(QVEntityTypeContainer ingredient, int count)
    {
        var converted = QVEntityTypeContainer.ConvertedTypeOf(ingredient);
        _candidates.Clear();
        foreach (var (type, quantity) in _silo.GetAllIngredients())
            if (quantity > 0 && QVEntityTypeContainer.ConvertedTypeOf(type) == converted) _candidates.Add(type);
        _candidates.Sort(static (a, b) => a < b ? -1 : a > b ? 1 : 0);
        foreach (var type in _candidates)
        {
            int part = Math.Min(count, _silo.GetIngredientQuantity(type));
            _silo.ConsumeIngredient(type, part, false);
            _taken[type] = _taken.GetValueOrDefault(type) + part;
            count -= part;
            if (count == 0) return true;
        }
        return false;
    }
}
