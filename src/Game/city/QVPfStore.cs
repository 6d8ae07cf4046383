using Engine;

namespace Game;

/// <summary>The store building. It shows the section of its level, which holds the whole building.</summary>
public sealed partial class QVPfStore : Component
{
    /// <summary>So many customers wait for their food at most.</summary>
    public int _customerMenuWaitingMaxCount = 10;

    int _currentSection = -1;

    // Asked for before the city has woken: its parts are found as they are needed.
    QVPfStoreSection[] _Sections => field ??= [.. Object.Parts("_sectionData").Select(static section => section.Get<QVPfStoreSection>()!)];

    protected override void OnCreate() => _ShowOnly(_SectionAt(Math.Max(_currentSection, 0)));

    /// <summary>
    /// A level beyond the last section shows the last one. The first call says how large the store is; after that it grows
    /// before everybody's eyes.
    /// </summary>
    public void SetSection(int sectionLevel)
    {
        int last = _currentSection;
        _currentSection = Math.Max(sectionLevel, 0);
        if (last == _currentSection) return;
        var section = _SectionAt(_currentSection);
        _ShowOnly(section);
        if (last >= 0 && last < _currentSection) section.GrowFrom(_SectionAt(last));
        GetSectionOf(_currentSection + 1)?.Prepare();
    }

    QVPfStoreSection _SectionAt(int level) => _Sections[Math.Min(level, _Sections.Length - 1)];

    void _ShowOnly(QVPfStoreSection shown)
    {
        foreach (var section in _Sections) section.ShowSection(section == shown);
        // One floor for all, so that large things also fit where the wall was.
        foreach (var floor in _FirstFloor) floor.Object.SetActive(shown.GetAllInstallableAreas().Count == 0);
    }

    /// <summary>None for a level that has no section.</summary>
    public QVPfStoreSection? GetSectionOf(int level) => _Sections.ElementAtOrDefault(level);
    public QVPfStoreSection GetCurrentStoreSection() => _SectionAt(Math.Max(_currentSection, 0));
    public QVPfTrashCanBase? GetIndoorTrashCanOfSection(int level) => GetSectionOf(level)?.IndoorTrashCan;
}
