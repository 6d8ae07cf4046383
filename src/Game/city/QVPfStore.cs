using Engine;

namespace Game;

/// <summary>The store building. It shows the section of its level, which holds the whole building.</summary>
public sealed partial class QVPfStore : Component
{
    /// <summary>So many customers wait for their food at most.</summary>
    public int _customerMenuWaitingMaxCount = 10;

    List<SceneObject> _sections = [];

    protected override void OnCreate()
    {
        _sections = Object.Parts("_sectionData");
        SetSection(0);
    }

    /// <summary>A level beyond the last section shows the last one.</summary>
    public void SetSection(int sectionLevel)
    {
        int shown = Math.Clamp(sectionLevel, 0, _sections.Count - 1);
        for (int level = 0; level < _sections.Count; level++) _sections[level].Part("_rootShow")?.SetActive(level == shown);
    }

    public QVPfStoreSection? GetSectionOf(int level) => null;
    public QVPfStoreSection? GetCurrentStoreSection() => null;
    public QVPfTrashCanBase? GetIndoorTrashCanOfSection(int level) => null;

    public void ShowStore(bool bShow, float durationShowUp) { }
    public bool IsStoreVisible() => Object.IsSwitchedOn;
}
