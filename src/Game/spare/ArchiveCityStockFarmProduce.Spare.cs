namespace Game;

/// <summary>All fields at once.</summary>
public sealed partial class ArchiveCityStockFarmProduce
{
    /// <summary>Brings all fields up to the clock. Gives the ids of those on which something grew, or none.</summary>
    /// <param name="farmFieldWhoseStatusChanged">Filled with those where everything is ripe now.</param>
    public HashSet<ulong>? Util_UpdateFeedingForAll(HashSet<ulong>? farmFieldWhoseStatusChanged)
    {
        farmFieldWhoseStatusChanged?.Clear();
        HashSet<ulong> grown = [];
        foreach (ulong id in _farmFields.Keys)
        {
            if (Util_UpdateFeeding(id, out bool isChanged) is null) continue;
            grown.Add(id);
            if (isChanged) farmFieldWhoseStatusChanged?.Add(id);
        }
        return grown.Count > 0 ? grown : null;
    }
}
