/*
 * Holds a quantity for each ingredient, changes it through AddIngredient, which ConsumeIngredient
 * also uses with a negated amount, and loads and saves the map behind a header.
 */
namespace Game;

/// <summary>How much of each ingredient the silo holds.</summary>
public partial class ArchiveCityIngredientStorage : FileArchiveBase
{
    const int Signature = 0x10EEEED2;

    readonly Dictionary<QVEntityTypeContainer, int> _allIngredients = [];

    /// <summary>Those that were used up stay with 0.</summary>
    public Dictionary<QVEntityTypeContainer, int> GetAllIngredients() => _allIngredients;

    public int GetIngredientQuantity(QVEntityTypeContainer ingredientType) => _allIngredients.GetValueOrDefault(ingredientType);

    /// <summary>
    /// Sets no lower bound, so a negative quantity is subtracted as it is; ConsumeIngredient checks
    /// the stock first.
    /// </summary>
    public bool AddIngredient(QVEntityTypeContainer ingredientType, int quantityToAdd, bool updateArchive)
    {
        if (!ingredientType.HasValue()) return false;
        _allIngredients[ingredientType] = GetIngredientQuantity(ingredientType) + quantityToAdd;
        SetDirty();
        SaveIf(updateArchive);
        return true;
    }

    /// <summary>
    /// All or nothing: with 5 held, taking 3 leaves 2, taking 5 leaves an entry of 0, and taking 6
    /// returns false and changes nothing. An ingredient without an entry fails as well.
    /// </summary>
    public bool ConsumeIngredient(QVEntityTypeContainer ingredientType, int quantityToConsume, bool updateArchive) =>
        _allIngredients.TryGetValue(ingredientType, out int held) && held >= quantityToConsume && AddIngredient(ingredientType, -quantityToConsume, updateArchive);

    protected override void _OnClear()
    {
        base._OnClear();
        _allIngredients.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_allIngredients);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_allIngredients);
        writer.WriteReserved(5);
    }
}
