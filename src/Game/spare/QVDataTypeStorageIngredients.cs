/*
 * Tracks the stock of each ingredient and the part of it on a tray, along with the storage's level
 * and purchase. Going onto the tray does not lower the stock; the free amount is stock minus tray.
 * To take pieces on the tray out for good, both counts must be lowered, each by its own method,
 * while resetting the tray makes them free again.
 */
namespace Game;

using Ingredient = QVInteractableType.QVType;

/// <summary>What a storage holds of one ingredient, with those that stand on a tray.</summary>
public sealed class QVDataTypeStorageIngredientsItem
{
    public int IngredientCount, IngredientCountOnMovingTray;

    /// <summary>
    /// The initialiser reads in the order written, stock before tray, as _OnSave puts them down.
    /// </summary>
    internal static QVDataTypeStorageIngredientsItem _OnLoad(BinaryReader reader)
    {
        var item = new QVDataTypeStorageIngredientsItem { IngredientCount = reader.ReadInt32(), IngredientCountOnMovingTray = reader.ReadInt32() };
        reader.ReadReserved(3);
        return item;
    }

    internal static void _OnSave(BinaryWriter writer, QVDataTypeStorageIngredientsItem item)
    {
        writer.Write(item.IngredientCount);
        writer.Write(item.IngredientCountOnMovingTray);
        writer.WriteReserved(3);
    }
}

/// <summary>A storage of ingredients that can be bought and raised. What stands on a tray is still in it, but no longer counts as free.</summary>
public sealed class QVDataTypeStorageIngredients
{
    /// <summary>
    /// An entry is made by the first addition and stays when its count falls to 0, so a key alone
    /// does not mean stock.
    /// </summary>
    readonly Dictionary<Ingredient, QVDataTypeStorageIngredientsItem> _stockIngredients = [];
    int _ingredientStorageLevel = 1;
    bool _isPurchased;

    public int GetIngredientStorageLevel() => _ingredientStorageLevel;
    /// <summary>
    /// Levels below 1 are raised to 1.
    /// </summary>
    public void SetIngredientStorageLevel(int level) => _ingredientStorageLevel = Math.Max(level, 1);
    public bool GetIsPurchased() => _isPurchased;
    public void SetIsPurchased(bool isPurchased) => _isPurchased = isPurchased;

    public QVDataTypeStorageIngredientsItem? GetStorageIngredientItem(Ingredient type) => _stockIngredients.GetValueOrDefault(type);

    /// <summary>Without those on the tray.</summary>
    public int GetIngredientCount(Ingredient type) =>
        GetStorageIngredientItem(type) is { } item ? Math.Max(item.IngredientCount - item.IngredientCountOnMovingTray, 0) : 0;

    public int GetMovingIngredientCount(Ingredient type) => GetStorageIngredientItem(type)?.IngredientCountOnMovingTray ?? 0;

    /// <summary>What is free to take; none when there is nothing.</summary>
    public Dictionary<Ingredient, int>? GetAllStorageIngredients()
    {
        // Goes by the free amount, so an ingredient with 5 in stock and 5 on the tray is left out.
        var free = _stockIngredients.Keys.Where(type => GetIngredientCount(type) > 0).ToDictionary(static type => type, GetIngredientCount);
        return free.Count > 0 ? free : null;
    }

    public bool AddIngredientCount(Ingredient type, int addCount)
    {
        if (type == Ingredient.None || addCount <= 0) return false;
        // Reached only by valid requests, so a refused one leaves no empty entry.
        if (!_stockIngredients.TryGetValue(type, out var item)) _stockIngredients[type] = item = new();
        item.IngredientCount += addCount;
        return true;
    }

    /// <summary>Only what is free can go onto the tray.</summary>
    public bool AddMovingIngredientCount(Ingredient type, int addCount)
    {
        // With 5 in stock and 3 on the tray 2 are free, so a request for 3 is refused whole. An
        // unknown ingredient has 0 free and ends here too, which is why the lookup below finds its
        // entry.
        if (addCount <= 0 || GetIngredientCount(type) < addCount) return false;
        _stockIngredients[type].IngredientCountOnMovingTray += addCount;
        return true;
    }

    /// <summary>
    /// Measured against the whole stock, and the tray count is left alone. A caller that removes
    /// pieces from the tray lowers that one separately.
    /// </summary>
    public bool RemoveIngredientCount(Ingredient type, int removeCount) =>
        GetStorageIngredientItem(type) is { } item && _Take(ref item.IngredientCount, removeCount);

    public bool RemoveMovingIngredientCount(Ingredient type, int removeCount) =>
        GetStorageIngredientItem(type) is { } item && _Take(ref item.IngredientCountOnMovingTray, removeCount);

    /// <summary>
    /// All or nothing: 4 from 3 changes nothing and gives false. The reference lets both counts
    /// share one rule.
    /// </summary>
    static bool _Take(ref int held, int count)
    {
        if (count <= 0 || held < count) return false;
        held -= count;
        return true;
    }

    /// <summary>The tray is put back. False when nothing stood on it.</summary>
    public bool ResetIngredientOnMovingTray()
    {
        bool isChanged = false;
        foreach (var item in _stockIngredients.Values)
        {
            // Gathers over all entries, so one filled tray is enough whatever follows.
            isChanged |= item.IngredientCountOnMovingTray != 0;
            item.IngredientCountOnMovingTray = 0;
        }
        return isChanged;
    }

    /// <summary>
    /// Returns to the state of a new object: level 1, not purchased, no entries.
    /// </summary>
    public void Clear()
    {
        (_ingredientStorageLevel, _isPurchased) = (1, false);
        _stockIngredients.Clear();
    }

    public void _OnLoad(BinaryReader reader)
    {
        (_ingredientStorageLevel, _isPurchased) = (reader.ReadInt32(), reader.ReadBoolean());
        // Each value is read by the item's own loader, which also consumes the reserved space
        // inside the entry.
        reader.ReadMap(_stockIngredients, QVDataTypeStorageIngredientsItem._OnLoad);
        reader.ReadReserved(3);
    }

    public void _OnSave(BinaryWriter writer)
    {
        writer.Write(_ingredientStorageLevel);
        writer.Write(_isPurchased);
        writer.WriteMap(_stockIngredients, QVDataTypeStorageIngredientsItem._OnSave);
        writer.WriteReserved(3);
    }
}
