namespace Game;

using Menu = QVMenuType.QVType;

/// <summary>The serving stations.</summary>
public sealed partial class ArchiveCityWrapper
{
    readonly ArchiveCityPantryStorage _pantries = new();
    readonly Dictionary<ulong, int> _touched = [];

    /// <summary>Called with the id of a station whose portions changed, so that it shows them at once.</summary>
    public Action<ulong>? PantryChanged { get; set; }

    public bool SavePantry() => _pantries.Save();

    public bool Pantry_Ensure(ulong pantryID, bool updateArchive) => _Refreshed(pantryID, _pantries.EnsurePantry(pantryID, updateArchive));

    /// <summary>When the list of things was lost, portions wait for their station: a new one with this id has them. 0 when there are none.</summary>
    public ulong Pantry_FindWithoutStation() => _pantries.GetAllPantryIDs().FirstOrDefault(id => !StockEtcInCity.HasStockItem(id));

    public bool Pantry_Remove(ulong pantryID, bool updateArchive) => _Refreshed(pantryID, _pantries.RemovePantry(pantryID, updateArchive));

    public bool Pantry_ConsumeMenuFromPantry(ulong pantryID, int pointIndex, ulong expectedMenuEntityID, bool updateArchive) =>
        _Refreshed(pantryID, _pantries.ConsumeMenuFromPantry(pantryID, pointIndex, expectedMenuEntityID, updateArchive));

    /// <summary>Puts portions into free slots of any stations: all of them or none.</summary>
    public bool Pantry_AddMenuAuto(Menu menuType, int count, bool updateArchive) => _Refreshed(_touched, _pantries.AddMenuAuto(menuType, count, _touched, updateArchive));

    /// <summary>Into a free place, or else in exchange for a dish that nobody waits for, if somebody waits for this one.</summary>
    /// <param name="spare">What made way; none when there was a place.</param>
    public bool Pantry_TryPutOut(Menu menuType, out Menu spare)
    {
        spare = Menu.None;
        if (Pantry_AddMenuAuto(menuType, 1, true)) return true;
        spare = CustomerWaitingMenu.FindSpareFor(menuType);
        return Pantry_ConsumeMenuAuto(spare, 1, false) && Pantry_AddMenuAuto(menuType, 1, true);
    }

    /// <summary>Takes portions out of any stations: all of them or none.</summary>
    public bool Pantry_ConsumeMenuAuto(Menu menuType, int count, bool updateArchive) => _Refreshed(_touched, _pantries.ConsumeMenuAuto(menuType, count, _touched, updateArchive));

    public int Pantry_GetMenuQuantityTotal(Menu menuType) => _pantries.GetMenuQuantityTotal(menuType);

    public int Pantry_GetAllMenuQuantityTotal() => _pantries.GetMenuQuantityTotal();

    /// <summary>Fills the list with what is in the slots, empty ones too; with all of them for a count of 0.</summary>
    public bool Pantry_GetAndFillMenusInPantry(ulong pantryID, List<QVEntityIdentifier> menus, int maxFillCount) => _pantries.GetAndFillMenusInPantry(pantryID, menus, maxFillCount);

    bool _Refreshed(ulong pantryID, bool isChanged)
    {
        if (isChanged) PantryChanged?.Invoke(pantryID);
        return isChanged;
    }

    bool _Refreshed(Dictionary<ulong, int> touched, bool isChanged)
    {
        if (isChanged)
            foreach (ulong pantryID in touched.Keys) _Refreshed(pantryID, true);
        return isChanged;
    }
}
