/*
 * Forgets empty stations, compares the cached totals with the slots, and answers questions about
 * quantities. The slot arrays in _pantryById are what the check counts from, while
 * _totalByMenuCache must hold one key for each menu that stands somewhere and none for Menu.None.
 */
namespace Game;

using Menu = QVMenuType.QVType;

/// <summary>Tidying and checking the stations.</summary>
public sealed partial class ArchiveCityPantryStorage
{
    /// <summary>Forgets the stations in which nothing stands.</summary>
    public void CleanupEmptyPantries(bool updateArchive)
    {
        // A free slot counts as Menu.None, so a station is empty when that count equals Slots.
        // ToList ends the search before the loop removes keys.
        var empty = _pantryById.Keys.Where(pantryID => _CountIn(pantryID, Menu.None) == Slots).ToList();
        foreach (ulong pantryID in empty) _pantryById.Remove(pantryID);
        if (empty.Count > 0) _Changed(updateArchive);
    }

    /// <summary>False, with the reason, when the totals are not what stands in the slots.</summary>
    public bool ValidateConsistency(out string reason)
    {
        // Slots with A, A and None give A = 2. A cache that also kept some menu at 0 would fail on
        // the key count.
        var found = _pantryById.Values.SelectMany(static slots => slots).CountBy(static portion => portion.EntityType.MenuType)
            .Where(static menu => menu.Key != Menu.None).ToDictionary();
        reason = "";
        if (_pantryById.ContainsKey(0)) reason = "Invalid pantry id";
        else if (found.Count != _totalByMenuCache.Count) reason = "Total cache key count mismatch";
        // Only the first mismatch is kept, because a reason once set stops the comparison for the
        // menus that follow.
        foreach (var (menu, count) in found)
            if (reason == "" && GetMenuQuantityTotal(menu) != count) reason = $"{(_totalByMenuCache.ContainsKey(menu) ? "Total cache value mismatch" : "Missing key in total cache")}: {menu}";
        return reason == "";
    }

    public bool HasPantry(ulong pantryID) => _pantryById.ContainsKey(pantryID);

    /// <summary>By station: its slots.</summary>
    public IReadOnlyDictionary<ulong, QVEntityIdentifier[]> GetAllPantryData() => _pantryById;

    public bool TryGetPantryData(ulong pantryID, out QVEntityIdentifier[]? slots) => _pantryById.TryGetValue(pantryID, out slots);

    /// <summary>Takes whatever stands in the slot.</summary>
    public bool ConsumeMenuFromPantry(ulong pantryID, int pointIndex, bool updateArchive) =>
        TryGetMenuEntityAtSlot(pantryID, pointIndex, out var portion) && ConsumeMenuFromPantry(pantryID, pointIndex, portion.EntityID, updateArchive);

    /// <summary>
    /// None gives 0 here, not the number of free slots.
    /// </summary>
    public int GetMenuQuantityInPantry(ulong pantryID, Menu menuType) => menuType == Menu.None ? 0 : _CountIn(pantryID, menuType);

    public bool HasMenu(Menu menuType, int count) => count > 0 && GetMenuQuantityTotal(menuType) >= count;

    public bool HasAllMenus(Dictionary<Menu, int> menus)
    {
        // Each menu is held against the total on its own, and an empty request gives false.
        foreach (var (menu, count) in menus)
            if (!HasMenu(menu, count)) return false;
        return menus.Count > 0;
    }
}
