namespace Game;

public sealed partial class QVStaticDataStoreSection
{
    public sealed partial class _QVStoreSectionInfo
    {
        public int NewIndoorTrashCanCount { get; set; }
    }

    public int GetNewIndoorTrashCount(int sectionLevel) => _SectionOf(sectionLevel)?.NewIndoorTrashCanCount ?? 0;
    public bool IsSectionExist(int sectionLevel) => _SectionOf(sectionLevel) is not null;

    public int GetLastStoreSection() => GetAllStoreSections() is { Count: > 0 } levels ? levels[^1] : 0;
}
