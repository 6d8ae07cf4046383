/*
 * Holds the farm fields by ID, each with its sources, produce and baskets, and passes most calls
 * on to the field object. Calls that alter something report what changed, and a save is asked for
 * only when something did and updateArchive is true. An unknown field counts as nothing changed,
 * or reads as null, zero or none. Beside the map stands a set with the IDs of boosted fields, so
 * that the timer need not visit all of them. Applying a boost and loading fill that set; running
 * out, removal and clearing empty it, so whoever changes one of the two must keep the other in
 * step.
 */
namespace Game;

using ProduceType = QVFarmProduceType.QVType;
using Source = QVFarmSourceType.QVType;

/// <summary>Everything on the city's farm fields. Growth changes it all the time, so that alone only marks the record.</summary>
public sealed partial class ArchiveCityStockFarmProduce : FileArchiveBase
{
    const int Signature = 0x01FABD3A;

    readonly Dictionary<ulong, QVArchiveTypeFarmField> _farmFields = [];
    // Only these have a boost that runs out.
    readonly HashSet<ulong> _activeSpecialFeedFieldIDs = [];

    /// <summary>
    /// This is the live map, not a copy: adding a field while walking through it makes the walk
    /// throw.
    /// </summary>
    public IReadOnlyDictionary<ulong, QVArchiveTypeFarmField> FarmField_GetAll() => _farmFields;

    public QVArchiveTypeFarmField? FarmField_Get(ulong id) => _farmFields.GetValueOrDefault(id);

    public bool FarmField_IsExist(ulong id) => _farmFields.ContainsKey(id);

    /// <summary>A new field, or a known one in its new place with all that grows in it.</summary>
    public bool FarmField_AddOrUpdate(QVEntityTypeContainer parentZoneType, ulong idFarmField, QVInteractableType.QVType farmFieldType,
        QVTransformValue tValue, QVDirectionType.QVRotation rotationType, bool updateArchive)
    {
        // ID 0 is refused, and so is a parent zone that is no farm or a type that is no farm
        // field. This comes before the lookup, so a refused call leaves no empty field in the map.
        if (idFarmField == 0 || !QVInteractableType.IsTypeZoneFarm(parentZoneType.InteractableType) || !QVInteractableType.IsTypeFarmField(farmFieldType)) return false;
        // A known field keeps its object, and with it the sources, the produce and any running
        // boost. Only its identity, zone, place and rotation are written anew below.
        if (!_farmFields.TryGetValue(idFarmField, out var field)) _farmFields[idFarmField] = field = new();
        field.EntityIdentifier = new(idFarmField, new(farmFieldType));
        (field.ParentZoneType, field.TransformValue, field.RotationType) = (parentZoneType, tValue, rotationType);
        SaveIf(updateArchive);
        return true;
    }

    public void FarmField_Remove(ulong id, bool updateArchive)
    {
        if (!_farmFields.Remove(id)) return;
        // Without this the ID would stay in the set for good, since the timer skips IDs that have
        // no field before it gets to removing them.
        _activeSpecialFeedFieldIDs.Remove(id);
        SaveIf(updateArchive);
    }

    public QVFarmFieldStatus.QVType FarmField_GetStatus(ulong id) => FarmField_Get(id)?.Util_GetCurrentFarmFieldStatus() ?? QVFarmFieldStatus.QVType.None;

    public QVEntityTypeContainer FarmField_GetParentZoneType(ulong id) => FarmField_Get(id)?.ParentZoneType ?? QVEntityTypeContainer.None;

    public float FarmField_GetResourceCurrentAmount(ulong id) => FarmField_Get(id)?.GetCurrentResourceAmount() ?? 0;

    public float FarmField_GetGrowthBoostWorldSeconds(ulong id) => FarmField_Get(id)?.GetGrowthBoostRemainingWorldSeconds() ?? 0;

    public bool FarmField_SafelyAddResourceAmount(ulong id, float amountToAdd, bool updateArchive) =>
        _Saved(FarmField_Get(id)?.SafelyAddResourceAmount(amountToAdd) ?? false, updateArchive);

    public bool FarmField_ApplyGrowthBoost(ulong id, float growthBoostSeconds, float growthSpeedMultiply, bool updateArchive)
    {
        if (FarmField_Get(id) is not { } field) return false;
        field.ApplyGrowthBoost(growthBoostSeconds, growthSpeedMultiply);
        // This must follow ApplyGrowthBoost, because it looks at the seconds left. An unmarked
        // field is not visited by the timer, and its boost would not count down.
        _MarkIfBoosted(id, field);
        return _Saved(true, updateArchive);
    }

    /// <summary>Counts the running boosts down. How many changed: then the record needs to be marked.</summary>
    public int Util_TickSpecialFeedTimerForAll(float deltaTime)
    {
        int changed = 0;
        foreach (ulong id in _activeSpecialFeedFieldIDs)
        {
            // An ID without a field is passed over and not counted.
            if (FarmField_Get(id) is not { } field) continue;
            if (field.SpecialFeed_TickRemainedWorldSeconds(deltaTime)) changed++;
            // HashSet allows Remove during its own foreach in current .NET, while an Add here
            // would throw. A field whose boost has just run out was already counted above: if two
            // fields change and one of them ends, the result is 2 and one ID stays.
            if (field.GetGrowthBoostRemainingWorldSeconds() <= 0) _activeSpecialFeedFieldIDs.Remove(id);
        }
        return changed;
    }

    /// <summary>
    /// Only adds, and adding the same ID twice does nothing in a set. A boost of zero seconds
    /// leaves the set as it was.
    /// </summary>
    void _MarkIfBoosted(ulong id, QVArchiveTypeFarmField field)
    {
        if (field.GetGrowthBoostRemainingWorldSeconds() > 0) _activeSpecialFeedFieldIDs.Add(id);
    }

    public Source DesignatedFarmSource_Get(ulong id) => FarmField_Get(id)?.DesignatedFarmSource ?? Source.None;

    public void DesignatedFarmSource_Set(ulong id, Source farmSourceType, bool updateArchive)
    {
        if (FarmField_Get(id) is not { } field) return;
        field.DesignatedFarmSource = farmSourceType;
        SaveIf(updateArchive);
    }

    /// <summary>
    /// Null means that there is no such field.
    /// </summary>
    public IReadOnlyDictionary<ulong, QVArchiveTypeFarmSource>? FarmSource_GetAll(ulong idFarmField) => FarmField_Get(idFarmField)?.FarmSource_GetAll();

    public QVArchiveTypeFarmSource? FarmSource_Get(ulong idFarmField, ulong idFarmSource) => FarmField_Get(idFarmField)?.FarmSource_TryToGet(idFarmSource);

    public int FarmSource_GetCurrentCount(ulong idFarmField) => FarmField_Get(idFarmField)?.FarmSource_GetCurrentCount() ?? 0;

    public int FarmSource_GetCurrentHarvestedCount(ulong idFarmField, ulong idFarmSource) => FarmSource_Get(idFarmField, idFarmSource)?.CurrentHarvestedCount ?? 0;

    public int FarmSource_GetMaxHarvestCount(ulong idFarmField, ulong idFarmSource) => FarmSource_Get(idFarmField, idFarmSource)?.MaximumHarvestCount ?? 0;

    public bool FarmSource_SafelyAdd(ulong idFarmField, ulong idFarmSource, Source farmSourceType, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmSource_SafelyAdd(idFarmSource, farmSourceType) ?? false, updateArchive);

    public bool FarmSource_UpdateStatus(ulong idFarmField, ulong idFarmSource, QVFarmSourceStatus.QVType status, bool updateArchive)
    {
        if (FarmSource_Get(idFarmField, idFarmSource) is not { } source) return false;
        // The status is taken as given, without a look at the harvest count, and setting the same
        // one again still returns true.
        source.FarmSourceStatus = status;
        return _Saved(true, updateArchive);
    }

    /// <summary>False only when there is no such field.</summary>
    public bool FarmSource_SafelyRemove(ulong idFarmField, ulong idFarmSource, bool updateArchive)
    {
        if (FarmField_Get(idFarmField) is not { } field) return false;
        // Whether the source was there is not looked at, so an unknown source in a known field
        // still returns true and asks for a save.
        field.FarmSource_SafelyRemove(idFarmSource);
        return _Saved(true, updateArchive);
    }

    /// <summary>
    /// The number comes from the field itself; 0, also given for an unknown field, leads to no
    /// save.
    /// </summary>
    public int FarmSource_SafelyRemoveMany(ulong idFarmField, IReadOnlyCollection<ulong> idFarmSources, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmSource_SafelyRemoveMany(idFarmSources) ?? 0, updateArchive);

    public int FarmSource_SafelyRemoveAll(ulong idFarmField, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmSource_SafelyRemoveAll() ?? 0, updateArchive);

    public int FarmSource_SetSafelyGrowthSecondsMany(ulong idFarmField, IReadOnlyCollection<ulong> idFarmSources, float growthSeconds, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmSource_SetSafelyGrowthSecondsMany(idFarmSources, growthSeconds) ?? 0, updateArchive);

    /// <summary>Counts harvests of a source.</summary>
    /// <param name="maxReached">That was the last one.</param>
    /// <param name="changedToWithered">The source withered with it.</param>
    public bool FarmSource_AddCurrentHarvestedCount(ulong idFarmField, ulong idFarmSource, int countToAdd, out bool maxReached, out bool changedToWithered, bool updateArchive)
    {
        (maxReached, changedToWithered) = (false, false);
        // Zero and negative counts are refused, so the harvest count can only grow here. Both out
        // values are then false.
        if (countToAdd <= 0 || FarmSource_Get(idFarmField, idFarmSource) is not { } source) return false;
        source.CurrentHarvestedCount += countToAdd;
        // Read after the addition, so that the harvests just counted are included.
        maxReached = source.IsExhausted;
        // Only the step into the withered state is reported. For a source that already had this
        // status changedToWithered stays false, even when maxReached is true.
        if (source.FarmSourceStatus != QVFarmSourceStatus.QVType.Common_Withered && QVArchiveTypeFarmField.IsWithered(source))
        {
            source.FarmSourceStatus = QVFarmSourceStatus.QVType.Common_Withered;
            changedToWithered = true;
        }
        return _Saved(true, updateArchive);
    }

    public bool FarmProduce_Add(ulong idFarmField, ulong idFarmProduce, ProduceType farmProduceType, QVTransformValue tValue, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmProduce_Add(idFarmProduce, farmProduceType, tValue) ?? false, updateArchive);

    public bool FarmProduce_Remove(ulong idFarmField, ulong idFarmProduce, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmProduce_Remove(idFarmProduce) ?? false, updateArchive);

    public int FarmProduce_RemoveAll(ulong idFarmField, bool updateArchive) => _Saved(FarmField_Get(idFarmField)?.FarmProduce_RemoveAll() ?? 0, updateArchive);

    public IReadOnlyDictionary<ulong, QVArchiveTypeFarmProduce>? FarmProduceBasket_GetAllFor(ulong idFarmField, QVEntityTypeContainer basketType) =>
        FarmField_Get(idFarmField)?.FarmProduceBasket_GetAllFor(basketType);

    /// <summary>
    /// Gives 0 both for an unknown field and when the field has no such basket.
    /// </summary>
    public int FarmProduceBasket_GetCurrentCount(ulong idFarmField, QVEntityTypeContainer basketType) => FarmProduceBasket_GetAllFor(idFarmField, basketType)?.Count ?? 0;

    public bool FarmProduceBasket_Add(ulong idFarmField, QVEntityTypeContainer basketType, ulong idFarmProduce, ProduceType farmProduceType, QVTransformValue tValue, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmProduceBasket_Add(basketType, idFarmProduce, farmProduceType, tValue) ?? false, updateArchive);

    public bool FarmProduceBasket_Remove(ulong idFarmField, QVEntityTypeContainer basketType, ulong idFarmProduce, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmProduceBasket_Remove(basketType, idFarmProduce) ?? false, updateArchive);

    public int FarmProduceBasket_RemoveAll(ulong idFarmField, bool updateArchive) =>
        _Saved(FarmField_Get(idFarmField)?.FarmProduceBasket_RemoveAll() ?? 0, updateArchive);

    // Passes on what an operation did and writes the file when that was anything.
    bool _Saved(bool isChanged, bool updateArchive)
    {
        // The operation ran while the arguments were worked out, so the field is already changed
        // when the save is asked for.
        SaveIf(isChanged && updateArchive);
        return isChanged;
    }

    /// <summary>
    /// For operations that report a number: 4 removed things return 4 and may save, 0 returns 0 and
    /// does not.
    /// </summary>
    int _Saved(int changed, bool updateArchive)
    {
        SaveIf(changed > 0 && updateArchive);
        return changed;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _farmFields.Clear();
        // The set goes together with the map, or IDs of the old city would remain in it.
        _activeSpecialFeedFieldIDs.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_farmFields, static reader =>
        {
            var field = new QVArchiveTypeFarmField();
            field.OnLoad(reader);
            return field;
        });
        // Key 0 is dropped, as FarmField_AddOrUpdate does not accept it either.
        _farmFields.Remove(0);
        reader.ReadReserved(5);
        // The file has no list of boosted fields; it is found again from the seconds left in each.
        // Without this, a boost that was loaded would stand still until it is applied anew. It
        // must come after the map is read.
        foreach (var (id, field) in _farmFields) _MarkIfBoosted(id, field);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        // Header, map and reserve are read back by _OnLoad in just this order and with the same
        // count, so both must be changed together.
        writer.WriteHeader(Signature);
        writer.WriteMap(_farmFields, static (writer, field) => field.OnSave(writer));
        writer.WriteReserved(5);
    }
}
