/*
 * Forwards silo and station calls. Changes to stations hand their result to _Refreshed together
 * with the stations concerned, either one ID or the dictionary of counts by station that _pantries
 * was given as well. Queries go straight to _pantries and refresh nothing.
 */
namespace Game;

using Menu = QVMenuType.QVType;

/// <summary>A single ingredient.</summary>
public sealed partial class ArchiveCityWrapper
{
    /// <summary>
    /// Passed on as a list of one, so it follows the same rules as several ingredients.
    /// </summary>
    public bool Silo_ConsumeIngredient(QVDataTypeIngredientType ingredientType, bool updateArchive) => Silo_ConsumeIngredients([ingredientType], updateArchive);

    /// <summary>
    /// The inner call is evaluated first, so _Refreshed runs after the pantry was asked to change,
    /// and it runs with false as well.
    /// </summary>
    public bool Pantry_AddMenuToPantry(ulong pantryID, Menu menuType, int count, bool updateArchive) =>
        _Refreshed(pantryID, _pantries.AddMenuToPantry(pantryID, menuType, count, updateArchive));

    public bool Pantry_ConsumeMenuFromPantry(ulong pantryID, Menu menuType, int count, bool updateArchive) =>
        _Refreshed(pantryID, _pantries.ConsumeMenuFromPantry(pantryID, menuType, count, updateArchive));

    /// <param name="outAddedByPantryCache">How many went into which station.</param>
    public bool Pantry_AddMenuAuto(Menu menuType, int count, Dictionary<ulong, int> outAddedByPantryCache, bool updateArchive) =>
        _Refreshed(outAddedByPantryCache, _pantries.AddMenuAuto(menuType, count, outAddedByPantryCache, updateArchive));

    /// <param name="outConsumedByPantryCache">How many came out of which station.</param>
    public bool Pantry_ConsumeMenuAuto(Menu menuType, int count, Dictionary<ulong, int> outConsumedByPantryCache, bool updateArchive) =>
        _Refreshed(outConsumedByPantryCache, _pantries.ConsumeMenuAuto(menuType, count, outConsumedByPantryCache, updateArchive));

    /// <summary>
    /// Counts this station alone, whereas Pantry_HasMenu goes by the total.
    /// </summary>
    public int Pantry_GetMenuQuantityInPantry(ulong pantryID, Menu menuType) => _pantries.GetMenuQuantityInPantry(pantryID, menuType);

    /// <summary>
    /// A count of zero or less gives false.
    /// </summary>
    public bool Pantry_HasMenu(Menu menuType, int count) => _pantries.HasMenu(menuType, count);

    public bool Pantry_HasAllMenus(Dictionary<Menu, int> menus) => _pantries.HasAllMenus(menus);

    public bool Pantry_TryGetMenuEntityAtSlot(ulong pantryID, int pointIndex, out QVEntityIdentifier outEntity) => _pantries.TryGetMenuEntityAtSlot(pantryID, pointIndex, out outEntity);
}
