namespace Game;

using Menu = QVMenuType.QVType;

/// <summary>
/// The finished portions in the serving stations, eight slots each. Totals by menu are kept, so that the question whether
/// an order can be served needs no search.
/// </summary>
public sealed partial class ArchiveCityPantryStorage : FileArchiveBase
{
    const int Signature = 0x10EEEEB0;
    const int Slots = Define.ServingStationSlotCount;

    // Searched by rising station id, so that portions always go to and come from the same place.
    readonly SortedDictionary<ulong, QVEntityIdentifier[]> _pantryById = [];
    readonly Dictionary<Menu, int> _totalByMenuCache = [];

    /// <summary>How many portions all stations hold.</summary>
    public int PlaceCount => _pantryById.Count * Slots;

    public IEnumerable<ulong> GetAllPantryIDs() => _pantryById.Keys;

    /// <summary>Gives the station its slots when it has none.</summary>
    public bool EnsurePantry(ulong pantryID, bool updateArchive)
    {
        if (pantryID == 0) return false;
        if (!_pantryById.TryAdd(pantryID, new QVEntityIdentifier[Slots])) return true;
        return _Changed(updateArchive);
    }

    /// <summary>The station is gone, with what stood in it.</summary>
    public bool RemovePantry(ulong pantryID, bool updateArchive)
    {
        if (!_pantryById.Remove(pantryID)) return false;
        _RebuildTotals();
        return _Changed(updateArchive);
    }

    public QVEntityTypeContainer PeekPortionIn(ulong pantryID) =>
        _pantryById.TryGetValue(pantryID, out var slots) ? Array.Find(slots, static portion => portion != QVEntityIdentifier.None).EntityType : default;

    /// <summary>Fills the list with what is in the slots, empty ones too; with all of them for a count of 0.</summary>
    public bool GetAndFillMenusInPantry(ulong pantryID, List<QVEntityIdentifier> menus, int maxFillCount)
    {
        if (pantryID == 0) return false;
        menus.Clear();
        if (_pantryById.TryGetValue(pantryID, out var slots)) menus.AddRange(maxFillCount > 0 ? slots.AsSpan(0, Math.Min(maxFillCount, Slots)) : slots);
        return true;
    }

    public bool TryGetMenuEntityAtSlot(ulong pantryID, int pointIndex, out QVEntityIdentifier outEntity)
    {
        outEntity = _pantryById.TryGetValue(pantryID, out var slots) && pointIndex is >= 0 and < Slots ? slots[pointIndex] : QVEntityIdentifier.None;
        return outEntity != QVEntityIdentifier.None;
    }

    public int GetMenuQuantityTotal(Menu menuType) => _totalByMenuCache.GetValueOrDefault(menuType);

    /// <summary>Of each dish that is there.</summary>
    internal Dictionary<Menu, int> Totals => _totalByMenuCache;

    public int GetMenuQuantityTotal()
    {
        int total = 0;
        foreach (int count in _totalByMenuCache.Values) total += count;
        return total;
    }

    public bool AddMenuToPantry(ulong pantryID, Menu menuType, int count, bool updateArchive)
    {
        if (pantryID == 0 || menuType == Menu.None || count <= 0) return false;
        if (!_pantryById.TryGetValue(pantryID, out var slots)) _pantryById[pantryID] = slots = new QVEntityIdentifier[Slots];
        if (_CountIn(pantryID, Menu.None) < count || Managers.Instance is not { Archive.ID: { } ids }) return false;
        for (int i = 0, left = count; left > 0; i++)
        {
            if (slots[i] != QVEntityIdentifier.None) continue;
            // One write of the counter serves all portions.
            left--;
            slots[i] = new(ids._GetNextID(ArchiveID._QVIDType.Common, saveArchive: left == 0), new(menuType));
        }
        _totalByMenuCache[menuType] = GetMenuQuantityTotal(menuType) + count;
        return _Changed(updateArchive);
    }

    public bool ConsumeMenuFromPantry(ulong pantryID, Menu menuType, int count, bool updateArchive)
    {
        if (menuType == Menu.None || count <= 0 || _CountIn(pantryID, menuType) < count) return false;
        var slots = _pantryById[pantryID];
        for (int i = 0, left = count; left > 0; i++)
        {
            if (slots[i].EntityType.MenuType != menuType) continue;
            slots[i] = QVEntityIdentifier.None;
            left--;
        }
        _TakeFromTotal(menuType, count);
        return _Changed(updateArchive);
    }

    /// <summary>Takes one portion, if it is still the expected one.</summary>
    public bool ConsumeMenuFromPantry(ulong pantryID, int pointIndex, ulong expectedMenuEntityID, bool updateArchive)
    {
        if (!TryGetMenuEntityAtSlot(pantryID, pointIndex, out var portion) || portion.EntityID != expectedMenuEntityID) return false;
        _pantryById[pantryID][pointIndex] = QVEntityIdentifier.None;
        _TakeFromTotal(portion.EntityType.MenuType, 1);
        return _Changed(updateArchive);
    }

    /// <summary>Puts portions into free slots of any stations: all of them or none.</summary>
    /// <param name="outAddedByPantryCache">How many went into which station.</param>
    public bool AddMenuAuto(Menu menuType, int count, Dictionary<ulong, int> outAddedByPantryCache, bool updateArchive) =>
        _Spread(Menu.None, count, outAddedByPantryCache, (pantryID, portions) => AddMenuToPantry(pantryID, menuType, portions, false)) && _Changed(updateArchive);

    /// <summary>Takes portions out of any stations: all of them or none.</summary>
    public bool ConsumeMenuAuto(Menu menuType, int count, Dictionary<ulong, int> outConsumedByPantryCache, bool updateArchive) =>
        menuType != Menu.None && _Spread(menuType, count, outConsumedByPantryCache, (pantryID, portions) => ConsumeMenuFromPantry(pantryID, menuType, portions, false))
        && _Changed(updateArchive);

    // Deals the count out over the slots that hold the menu (None: that are empty).
    bool _Spread(Menu held, int count, Dictionary<ulong, int> dealt, Func<ulong, int, bool> deal)
    {
        dealt.Clear();
        int left = count;
        foreach (ulong pantryID in _pantryById.Keys)
            if (left > 0 && Math.Min(left, _CountIn(pantryID, held)) is > 0 and var portions)
            {
                dealt[pantryID] = portions;
                left -= portions;
            }
        if (count > 0 && left == 0 && dealt.All(part => deal(part.Key, part.Value))) return true;
        dealt.Clear();
        return false;
    }

    // None counts the empty slots.
    int _CountIn(ulong pantryID, Menu menuType)
    {
        if (!_pantryById.TryGetValue(pantryID, out var slots)) return 0;
        int count = 0;
        foreach (var portion in slots)
            if (portion.EntityType.MenuType == menuType) count++;
        return count;
    }

    void _TakeFromTotal(Menu menuType, int count)
    {
        int left = GetMenuQuantityTotal(menuType) - count;
        if (left > 0) _totalByMenuCache[menuType] = left;
        else _totalByMenuCache.Remove(menuType);
    }

    void _RebuildTotals()
    {
        _totalByMenuCache.Clear();
        foreach (var slots in _pantryById.Values)
            foreach (var portion in slots)
                if (portion.EntityType.MenuType is var menu && menu != Menu.None) _totalByMenuCache[menu] = GetMenuQuantityTotal(menu) + 1;
    }

    bool _Changed(bool updateArchive)
    {
        SetDirty();
        SaveIf(updateArchive);
        return true;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _pantryById.Clear();
        _totalByMenuCache.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            ulong pantryID = reader.ReadUInt64();
            List<QVEntityIdentifier> portions = [];
            reader.ReadAll(portions, QVEntityIdentifier._OnLoad);
            reader.ReadReserved(1);
            if (pantryID == 0) continue;
            var slots = _pantryById[pantryID] = new QVEntityIdentifier[Slots];
            for (int i = 0; i < Math.Min(portions.Count, Slots); i++)
                if (portions[i].EntityID != 0 && portions[i].EntityType.MenuType != Menu.None) slots[i] = portions[i];
            // Not at the end: a damaged file may break off before.
            _RebuildTotals();
        }
        reader.ReadReserved(5);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.Write(_pantryById.Count);
        foreach (var (pantryID, slots) in _pantryById)
        {
            writer.Write(pantryID);
            writer.WriteAll(slots, QVEntityIdentifier._OnSave);
            writer.WriteReserved(1);
        }
        writer.WriteReserved(5);
    }
}
