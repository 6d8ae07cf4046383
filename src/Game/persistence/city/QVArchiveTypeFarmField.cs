/*
 * Keeps the produce of a field in two places, loose on the field and in one basket per basket
 * type, and reads and writes the whole field, with the sources, feed and boost that the growth
 * code works on. Produce is keyed by its id within each place, and adding refuses an id that the
 * same place already holds. Baskets come into being with the first thing put in, and empty ones
 * are dropped around loading and saving. OnLoad and OnSave mirror each other value by value.
 */
namespace Game;

using Produce = Dictionary<ulong, QVArchiveTypeFarmProduce>;

/// <summary>A crop bed, an orchard or a cage: what grows in it, what lies on it and what is in its baskets.</summary>
public sealed partial class QVArchiveTypeFarmField : QVArchiveTypeObjectDataBase
{
    readonly Produce _farmProduces = [];
    readonly Dictionary<QVEntityTypeContainer, Produce> _farmProduceBaskets = [];

    /// <summary>The one kind of source that the field is for now; None for any.</summary>
    public QVFarmSourceType.QVType DesignatedFarmSource { get; set; }

    public IReadOnlyDictionary<ulong, QVArchiveTypeFarmProduce> FarmProduce_GetAll() => _farmProduces;

    /// <summary>
    /// False for id 0, for no type, and for an id that already lies here; the produce already there
    /// then stays as it was.
    /// </summary>
    public bool FarmProduce_Add(ulong idFarmProduce, QVFarmProduceType.QVType farmProduceType, QVTransformValue tValue) =>
        idFarmProduce != 0 && farmProduceType != QVFarmProduceType.QVType.None && _farmProduces.TryAdd(idFarmProduce, new(farmProduceType, tValue));

    /// <summary>
    /// Id 0 stands for nothing, so removing it counts as done; an unknown id gives false.
    /// </summary>
    public bool FarmProduce_Remove(ulong id) => id == 0 || _farmProduces.Remove(id);

    public int FarmProduce_RemoveAll()
    {
        int count = _farmProduces.Count;
        _farmProduces.Clear();
        return count;
    }

    /// <summary>By kind of basket.</summary>
    public IReadOnlyDictionary<QVEntityTypeContainer, Produce> FarmProduceBasket_GetAll() => _farmProduceBaskets;

    public IReadOnlyDictionary<ulong, QVArchiveTypeFarmProduce>? FarmProduceBasket_GetAllFor(QVEntityTypeContainer basketType) =>
        _farmProduceBaskets.GetValueOrDefault(basketType);

    public bool FarmProduceBasket_Add(QVEntityTypeContainer basketType, ulong idFarmProduce, QVFarmProduceType.QVType farmProduceType, QVTransformValue tValue)
    {
        if (idFarmProduce == 0 || farmProduceType == QVFarmProduceType.QVType.None || !basketType.HasValue()) return false;
        // Checked after the arguments, so a refused call leaves no empty basket behind. Ids are
        // compared within this basket only, not with other baskets or the loose produce.
        if (!_farmProduceBaskets.TryGetValue(basketType, out var basket)) _farmProduceBaskets[basketType] = basket = [];
        return basket.TryAdd(idFarmProduce, new(farmProduceType, tValue));
    }

    public bool FarmProduceBasket_Remove(QVEntityTypeContainer basketType, ulong id) =>
        _farmProduceBaskets.TryGetValue(basketType, out var basket) && basket.Remove(id);

    public int FarmProduceBasket_RemoveAll()
    {
        // Counts the produce, not the baskets, and must come before the clearing: baskets with 3
        // and 2 things give 5.
        int count = _farmProduceBaskets.Values.Sum(static basket => basket.Count);
        _farmProduceBaskets.Clear();
        return count;
    }

    internal override void OnLoad(BinaryReader reader)
    {
        base.OnLoad(reader);
        DesignatedFarmSource = reader.ReadPlain<QVFarmSourceType.QVType>();
        _specialFeedRemainingWorldSeconds = reader.ReadSingle();
        _specialFeedBoostMultiplier = reader.ReadSingle();
        _resource_CurrentAmount = reader.ReadSingle();
        // A negative time means never updated: the first growth update then counts no elapsed time
        // and only sets the clock.
        _resourceLastUpdatePlayedWorldSeconds = reader.ReadDouble();
        reader.ReadMap(_farmSources, QVArchiveTypeFarmSource._OnLoad);
        reader.ReadMap(_farmProduces, QVArchiveTypeFarmProduce._OnLoad);
        // Nothing has the id 0.
        _farmSources.Remove(0);
        _farmProduces.Remove(0);
        reader.ReadMap(_farmProduceBaskets, static reader =>
        {
            Produce basket = [];
            reader.ReadMap(basket, QVArchiveTypeFarmProduce._OnLoad);
            return basket;
        });
        // Empty baskets may still be in the data read; without this they would show up in
        // FarmProduceBasket_GetAll.
        _RemoveEmptyBaskets();
        reader.ReadReserved(5);
    }

    internal override void OnSave(BinaryWriter writer)
    {
        // Removing single things leaves their basket in place, so the emptied ones go here, before
        // the map is written. Saving thus changes the field in memory too.
        _RemoveEmptyBaskets();
        base.OnSave(writer);
        writer.WritePlain(DesignatedFarmSource);
        writer.Write(_specialFeedRemainingWorldSeconds);
        writer.Write(_specialFeedBoostMultiplier);
        writer.Write(_resource_CurrentAmount);
        writer.Write(_resourceLastUpdatePlayedWorldSeconds);
        writer.WriteMap(_farmSources, QVArchiveTypeFarmSource._OnSave);
        writer.WriteMap(_farmProduces, QVArchiveTypeFarmProduce._OnSave);
        writer.WriteMap(_farmProduceBaskets, static (writer, basket) => writer.WriteMap(basket, QVArchiveTypeFarmProduce._OnSave));
        writer.WriteReserved(5);
    }

    void _RemoveEmptyBaskets()
    {
        // Dictionary.Remove does not invalidate a running enumeration in modern .NET, so no copy
        // of the keys is needed; adding an entry here would.
        foreach (var (type, basket) in _farmProduceBaskets)
            if (basket.Count == 0) _farmProduceBaskets.Remove(type);
    }
}
