/*
 * Sets whether the store is open, saving on request, and reads out markers and opened tables.
 */
namespace Game;

public sealed partial class ArchiveCityGlobal
{
    public void SetStoreOpened(bool opened, bool updateArchive)
    {
        _isStoreOpened = opened;
        SaveIf(updateArchive);
    }

    /// <summary>
    /// The live set, not a copy.
    /// </summary>
    public IReadOnlySet<string> DefaultMarker_GetInstalledIDs() => _installedDefaultMarkerIDs;

    public int MenuServeTable_GetOpenedCount() => _openedMenuServeTable.Count;
}
