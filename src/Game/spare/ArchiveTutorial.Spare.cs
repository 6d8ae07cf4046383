/*
 * Counts tutorial hints by level, by level and hint ID, and by ingredient, for picking up and for
 * placing separately. Each getter gives 0 for a key without an entry, and each adder goes through
 * _Add with its own dictionary, so the four counts stay independent.
 */
namespace Game;

public sealed partial class ArchiveTutorial
{
    public int GetTutorialLevelShownCount(int realLevelIndex) => _tutorialLevelShownCount.GetValueOrDefault(realLevelIndex);

    public void AddTutorialLevelShownCount(int realLevelIndex, int count, bool updateArchive) =>
        _Add(_tutorialLevelShownCount, realLevelIndex, count, updateArchive);

    public int GetTutorialShowCountForTutorialID(int realLevelIndex, int id) => _tutorialCTAShownCount.GetValueOrDefault(_ToKeyForTwoInt(realLevelIndex, id));

    public void AddTutorialShowCountForTutorialID(int realLevelIndex, int id, int newCount, bool updateArchive) =>
        _Add(_tutorialCTAShownCount, _ToKeyForTwoInt(realLevelIndex, id), newCount, updateArchive);

    public int GetTutorialCountForPickUpFromIngredientStorage(QVEntityTypeContainer ingredientType) =>
        _tutorialPickUpFromIngredientStorageCount.GetValueOrDefault(ingredientType);

    public void AddTutorialCountForPickUpFromIngredientStorage(QVEntityTypeContainer ingredientType, int count, bool updateArchive) =>
        _Add(_tutorialPickUpFromIngredientStorageCount, ingredientType, count, updateArchive);

    public int GetTutorialCountForPlaceIngredient(QVEntityTypeContainer ingredientType) => _tutorialPlaceIngredientCount.GetValueOrDefault(ingredientType);

    public void AddTutorialCountForPlaceIngredient(QVEntityTypeContainer ingredientType, int count, bool updateArchive) =>
        _Add(_tutorialPlaceIngredientCount, ingredientType, count, updateArchive);

    /// <summary>
    /// The dash keeps pairs apart: 1 and 23 give 1-23, while 12 and 3 give 12-3. The invariant
    /// culture makes the same key on every device. A new format would no longer find counts stored
    /// under the old one.
    /// </summary>
    static string _ToKeyForTwoInt(int a, int b) => FormattableString.Invariant($"{a}-{b}");
}
