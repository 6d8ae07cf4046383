/*
 * Stores the store's section level, the counters and serve tables that are open, the default
 * markers that are installed and the starting stock already given, and derives customer limits
 * from them. The changes to the three sets go through _SetMember, which saves only when the set
 * really changed. The limits are computed anew on each call from the level, the number of open
 * counters, the business day and Design.StoreOption, so nothing has to be refreshed after a
 * change. _OnLoad and _OnSave must keep the same field order.
 */
namespace Game;

/// <summary>What the player has opened in the city, and how many customers that brings.</summary>
public sealed partial class ArchiveCityGlobal : FileArchiveBase
{
    const int Signature = 0x20AA11;

    readonly Dictionary<QVEntityTypeContainer, int> _defaultStockBoxCount = [];
    readonly HashSet<string> _installedDefaultMarkerIDs = [];
    readonly HashSet<QVEntityTypeContainer> _openedCounter = [], _openedMenuServeTable = [];
    int _currentStoreSectionLevel;
    bool _isStoreOpened;

    public int GetCurrentStoreSectionLevel() => _currentStoreSectionLevel;

    public void SetCurrentStoreSectionLevel(int level, bool updateArchive)
    {
        // The level never falls below 0, which IsSectionOwned and the customer limits build on;
        // _OnLoad applies the same bound.
        _currentStoreSectionLevel = Math.Max(level, 0);
        SaveIf(updateArchive);
    }

    /// <summary>
    /// Sections are owned cumulatively: at level 2, sections 0, 1 and 2 are owned and 3 is not.
    /// Section 0 is owned from the start.
    /// </summary>
    public bool IsSectionOwned(int sectionLevel) => _currentStoreSectionLevel >= sectionLevel;

    /// <summary>The store's hours alone decide; the flag only stays in the file.</summary>
    public bool IsStoreOpened() => true;

    /// <summary>How many boxes of this stock the game has given for the start.</summary>
    public int GetProvidedDefaultStockCount(QVEntityTypeContainer type) => _defaultStockBoxCount.GetValueOrDefault(type);

    public void AddProvidedDefaultStockCount(QVEntityTypeContainer type, int count, bool updateArchive)
    {
        // A count of 0 or less is ignored, so this method can only raise the number; going back is
        // left to ForgetProvidedDefaultStock, which drops all of them.
        if (count <= 0 || !type.HasValue()) return;
        _defaultStockBoxCount[type] = GetProvidedDefaultStockCount(type) + count;
        SaveIf(updateArchive);
    }

    /// <summary>The list of boxes was lost, and the first seeds with it.</summary>
    internal void ForgetProvidedDefaultStock(bool updateArchive)
    {
        // Must be taken before Clear, as afterwards the count is 0 and the loss would not be
        // saved.
        bool isChanged = _defaultStockBoxCount.Count > 0;
        _defaultStockBoxCount.Clear();
        SaveIf(isChanged && updateArchive);
    }

    public bool DefaultMarker_IsInstalled(string markerID) => _installedDefaultMarkerIDs.Contains(markerID);

    public void DefaultMarker_SetInstalled(string markerID, bool installed, bool updateArchive)
    {
        // An empty ID names no marker and is ignored.
        if (markerID != "") _SetMember(_installedDefaultMarkerIDs, markerID, installed, updateArchive);
    }

    /// <summary>The list of what stands in the city was lost: what every store begins with comes back.</summary>
    internal void DefaultMarker_ForgetAll(bool updateArchive)
    {
        bool isChanged = _installedDefaultMarkerIDs.Count > 0;
        _installedDefaultMarkerIDs.Clear();
        SaveIf(isChanged && updateArchive);
    }

    public int DefaultMarker_GetInstalledCount() => _installedDefaultMarkerIDs.Count;

    public bool Counter_IsOpened(QVEntityTypeContainer type) => _openedCounter.Contains(type);

    public void Counter_SetOpened(QVEntityTypeContainer type, bool opened, bool updateArchive)
    {
        // Other types are ignored without notice, because the size of this set is the number of
        // counters in Util_GetMaximumCustomerCountToWaitMenu.
        if (QVInteractableType.IsTypeCounter(type.InteractableType)) _SetMember(_openedCounter, type, opened, updateArchive);
    }

    public int Counter_GetOpenedCount() => _openedCounter.Count;

    public bool MenuServeTable_IsOpened(QVEntityTypeContainer type) => _openedMenuServeTable.Contains(type);

    public void MenuServeTable_SetOpened(QVEntityTypeContainer type, bool opened, bool updateArchive)
    {
        if (QVInteractableType.IsTypeMenuServeTable(type.InteractableType)) _SetMember(_openedMenuServeTable, type, opened, updateArchive);
    }

    /// <summary>How many customers may wait for their food at once: as many as the store has room for, but few on the first days.</summary>
    public int Util_GetMaximumCustomerCountToWaitMenu(bool includeBySectionUpgrade)
    {
        var option = Design.StoreOption;
        // With no counter open the limits are those of one counter, so they do not drop to 0 for
        // that reason.
        int counters = Math.Max(_openedCounter.Count, 1);
        int byRoom = counters * option.CustomerMaxCountToWaitMenuByStoreSectionUpgrade;
        // The extra for the section level is added once for the whole store, not once per counter.
        if (includeBySectionUpgrade) byRoom += _currentStoreSectionLevel * option.ExtraCustomerCountPerStoreSectionLevel;
        // Integer division raises the limit by one per counter every second day: days 1 and 2 give
        // 3, days 3 and 4 give 4, day 5 gives (5 - 1) / 2 + 3 = 5. Two counters on day 5 thus
        // allow 10. A day below 1 counts as day 1.
        int byDay = counters * ((Math.Max(ArchiveManager.CurrentBusinessDay, 1) - 1) / 2 + 3);
        return Math.Min(byRoom, byDay);
    }

    /// <summary>
    /// Depends on the section level alone; unlike the limit for waiting customers, neither open
    /// counters nor the day play a part.
    /// </summary>
    public int Util_GetMaximumCustomerToVisitStore() =>
        Design.StoreOption.MaximumCustomerToVisitStore + _currentStoreSectionLevel * Design.StoreOption.ExtraCustomerCountPerSectionLevel;

    void _SetMember<T>(HashSet<T> set, T member, bool isIn, bool updateArchive)
    {
        // Add and Remove return whether the set changed, so opening what is already open costs no
        // save.
        bool isChanged = isIn ? set.Add(member) : set.Remove(member);
        SaveIf(isChanged && updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        (_currentStoreSectionLevel, _isStoreOpened) = (0, false);
        _defaultStockBoxCount.Clear();
        _installedDefaultMarkerIDs.Clear();
        _openedCounter.Clear();
        _openedMenuServeTable.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        _currentStoreSectionLevel = Math.Max(reader.ReadInt32(), 0);
        // IsStoreOpened does not use this value, but it has to be read, since everything after it
        // in the file would shift otherwise.
        _isStoreOpened = reader.ReadBoolean();
        reader.ReadMap(_defaultStockBoxCount);
        reader.ReadAll(_installedDefaultMarkerIDs, static reader => reader.ReadString());
        reader.ReadAll(_openedCounter);
        reader.ReadAll(_openedMenuServeTable);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.Write(_currentStoreSectionLevel);
        writer.Write(_isStoreOpened);
        writer.WriteMap(_defaultStockBoxCount);
        writer.WriteAll(_installedDefaultMarkerIDs, static (writer, id) => writer.Write(id));
        writer.WriteAll(_openedCounter);
        writer.WriteAll(_openedMenuServeTable);
        writer.WriteReserved(5);
    }
}
