/*
 * Counts how often hints were shown, in five maps with different kinds of keys, and stores them in
 * one signed record. The methods here read and raise only the counts by tutorial ID; the limits
 * are not known here, so the caller compares. HasShownPhone is worked out from those counts and
 * not stored, so clearing the record makes it false again.
 */
namespace Game;

/// <summary>How often each one-time hint has been shown. Its owner shows it while the count is below its limit.</summary>
public sealed partial class ArchiveTutorial : FileArchiveBase
{
    const int Signature = 0x3210EF21;

    readonly Dictionary<int, int> _tutorialLevelShownCount = [];
    readonly Dictionary<string, int> _tutorialCTAShownCount = [];
    readonly Dictionary<QVTutorialID.TutorialID, int> _tutorialIDShownCount = [];
    readonly Dictionary<QVEntityTypeContainer, int> _tutorialPickUpFromIngredientStorageCount = [];
    readonly Dictionary<QVEntityTypeContainer, int> _tutorialPlaceIngredientCount = [];

    /// <summary>The player has been shown the phone: he can order goods, so from now on guests come in.</summary>
    public bool HasShownPhone => GetTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuButton_OrderApp) > 0;

    /// <summary>
    /// An ID that was never counted gives 0.
    /// </summary>
    public int GetTutorialShowCountForTutorialID(QVTutorialID.TutorialID id) => _tutorialIDShownCount.GetValueOrDefault(id);

    /// <summary>
    /// Despite its name, newCount is added to the stored count: with 2 stored, passing 1 gives 3.
    /// </summary>
    public void AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID id, int newCount, bool updateArchive) =>
        _Add(_tutorialIDShownCount, id, newCount, updateArchive);

    void _Add<TKey>(Dictionary<TKey, int> counts, TKey key, int count, bool updateArchive) where TKey : notnull
    {
        counts[key] = counts.GetValueOrDefault(key) + count;
        SaveIf(updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _tutorialLevelShownCount.Clear();
        _tutorialCTAShownCount.Clear();
        _tutorialIDShownCount.Clear();
        _tutorialPickUpFromIngredientStorageCount.Clear();
        _tutorialPlaceIngredientCount.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        // The five maps follow each other without names, so their order here must be that of
        // _OnSave.
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_tutorialLevelShownCount);
        // The text keys are read by hand: a number of entries, then a key and a count for each. A
        // number of 0 or less reads none, and a repeated key keeps its last count.
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            string key = reader.ReadString();
            _tutorialCTAShownCount[key] = reader.ReadInt32();
        }
        reader.ReadMap(_tutorialIDShownCount);
        reader.ReadMap(_tutorialPickUpFromIngredientStorageCount);
        reader.ReadMap(_tutorialPlaceIngredientCount);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_tutorialLevelShownCount);
        // The number of entries goes first, because the loop in _OnLoad needs it to know where
        // this map ends.
        writer.Write(_tutorialCTAShownCount.Count);
        foreach (var (key, count) in _tutorialCTAShownCount)
        {
            writer.Write(key);
            writer.Write(count);
        }
        writer.WriteMap(_tutorialIDShownCount);
        writer.WriteMap(_tutorialPickUpFromIngredientStorageCount);
        writer.WriteMap(_tutorialPlaceIngredientCount);
        // Stands at the very end, so _OnLoad can stop before it without upsetting what it has
        // read.
        writer.WriteReserved(5);
    }
}
