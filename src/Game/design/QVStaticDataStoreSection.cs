/*
 * Finds the store's sections by level and lists the levels in order. The dictionary and the sorted
 * list are built together in _SectionOf on the first query, so whatever needs either of them has
 * to go through that method first.
 */
namespace Game;

/// <summary>The parts by which the store grows.</summary>
public sealed partial class QVStaticDataStoreSection : QVStaticDataBase
{
    public sealed partial class _QVStoreSectionInfo
    {
        public int SectionLevel { get; set; } = 1;
        public QVUnlockCondition? UnlockCondition { get; set; }
        public QVPriceCondition? PriceCondition { get; set; }
        /// <summary>The counter that opens with it.</summary>
        public QVInteractableType.QVType UnlockCashierDesk { get; set; }
    }

    Dictionary<int, _QVStoreSectionInfo>? _storeSectionsMapCache;
    List<int> _storeSectionsListCache = [];

    public List<_QVStoreSectionInfo?> _storeSections { get; set; } = [];

    _QVStoreSectionInfo? _SectionOf(int sectionLevel)
    {
        if (_storeSectionsMapCache is null)
        {
            _storeSectionsMapCache = _storeSections.By(KeyedBy.Last, section => section.SectionLevel);
            // A dictionary promises no order of its keys, hence the sorting.
            _storeSectionsListCache = [.. _storeSectionsMapCache.Keys.Order()];
        }
        return _storeSectionsMapCache.GetValueOrDefault(sectionLevel);
    }

    /// <summary>
    /// Needs no section data. Levels outside 0 to 5 take the nearest icon, so level 7 shows that of
    /// 5.
    /// </summary>
    public static Engine.Sprite? SectionIconOf(int sectionLevel) => Icons.Of(Icons.Sign.Store0 + Math.Clamp(sectionLevel, 0, 5));
    public QVUnlockCondition? UnlockConditionOf(int sectionLevel) => _SectionOf(sectionLevel)?.UnlockCondition;
    public QVPriceCondition? PriceConditionOf(int sectionLevel) => _SectionOf(sectionLevel)?.PriceCondition;
    public QVInteractableType.QVType GetUnlockCashierDeskOf(int sectionLevel) => _SectionOf(sectionLevel)?.UnlockCashierDesk ?? 0;

    /// <summary>All levels, ascending.</summary>
    public List<int> GetAllStoreSections()
    {
        // Called only to fill the caches; level 0 need not exist, and the result is dropped.
        _SectionOf(0);
        // This is the cached list itself, so a caller that changes it changes later answers too.
        return _storeSectionsListCache;
    }
}
