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

    /// <summary>The ids of the fields of a zone; none when there are none.</summary>
    public HashSet<ulong>? FarmField_GetAllIn(QVEntityTypeContainer parentZoneType)
    {
        HashSet<ulong> found = [];
        foreach (var (id, field) in _farmFields)
            if (field.ParentZoneType == parentZoneType) found.Add(id);
        return found.Count > 0 ? found : null;
    }

    /// <summary>Brings one field up to the clock; see <see cref="QVArchiveTypeFarmField.Util_UpdateFeeding"/>. Who calls marks the record.</summary>
    public HashSet<ulong>? Util_UpdateFeeding(ulong idFarmField, out bool isFarmFieldStatusChanged)
    {
        isFarmFieldStatusChanged = false;
        return FarmField_Get(idFarmField)?.Util_UpdateFeeding(out isFarmFieldStatusChanged);
    }

    public bool FarmSource_SetSafelyGrowthSeconds(ulong idFarmField, ulong idFarmSource, float growthSeconds, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmSource_SetSafelyGrowthSeconds(idFarmSource, growthSeconds) ?? false, updateArchive);

    /// <summary>Of all sources of the field.</summary>
    public bool FarmSource_UpdateStatus(ulong idFarmField, QVFarmSourceStatus.QVType status, bool updateArchive)
    {
        if (FarmSource_GetAll(idFarmField) is not { } sources) return false;
        foreach (var source in sources.Values) source.FarmSourceStatus = status;
        return _Saved(true, updateArchive);
    }

    public QVArchiveTypeFarmProduce? FramProduce_Get(ulong idFarmField, ulong idFarmProduce) => FarmProduce_GetAll(idFarmField)?.GetValueOrDefault(idFarmProduce);

    public QVArchiveTypeFarmProduce? FramProduceBasket_Get(ulong idFarmField, QVEntityTypeContainer basketType, ulong idFarmProduce) =>
        FarmProduceBasket_GetAllFor(idFarmField, basketType)?.GetValueOrDefault(idFarmProduce);

    public IReadOnlyDictionary<ulong, QVArchiveTypeFarmProduce>? FarmProduce_GetAll(ulong idFarmField) => FarmField_Get(idFarmField)?.FarmProduce_GetAll();

    public IReadOnlyDictionary<QVEntityTypeContainer, Dictionary<ulong, QVArchiveTypeFarmProduce>>? FarmProduceBasket_GetAll(ulong idFarmField) =>
        FarmField_Get(idFarmField)?.FarmProduceBasket_GetAll();
}
