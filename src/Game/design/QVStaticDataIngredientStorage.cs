/*
 * Answers how many of a type fit into one silo, from an entry of its own or else from a global
 * limit. The entries are turned into a dictionary on the first query that has a value.
 */
namespace Game;

/// <summary>How much of each ingredient one silo holds.</summary>
public sealed class QVStaticDataIngredientStorage : QVStaticDataBase
{
    public sealed class _QVStorageData
    {
        public QVEntityTypeContainer EntityType { get; set; }
        public int MaxCount { get; set; }
    }

    Dictionary<QVEntityTypeContainer, _QVStorageData>? _storageDataMap;

    /// <summary>For everything without an entry; less than 0 is without limit.</summary>
    public int _globalMaxCountInSiloPerType { get; set; } = 12;
    public List<_QVStorageData?> _siloDataInfo { get; set; } = [];

    public int GetMaxCountFor(QVEntityTypeContainer pair)
    {
        if (!pair.HasValue()) return 0;
        // An entry with 0 or less is dropped, so its type falls through to the rules below.
        _storageDataMap ??= _siloDataInfo.Where(entry => entry?.MaxCount > 0).By(KeyedBy.First, entry => entry.EntityType);
        if (_storageDataMap.TryGetValue(pair, out var entry)) return entry.MaxCount;
        if (pair.MenuType != 0) return 0;
        return _globalMaxCountInSiloPerType < 0 ? int.MaxValue : _globalMaxCountInSiloPerType;
    }
}
