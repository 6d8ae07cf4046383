/*
 * Passes each call on to _vlmMain and returns its answer unchanged. The level type doesn't take
 * part in the choice: a query gives the same number for whichever type is asked.
 */
namespace Game;

public sealed partial class LevelManager
{
    public void Cleanup() => _vlmMain.Cleanup();
    public void CleanupForEaseUserData() => _vlmMain.CleanupForEaseUserData();
    public int GetCurrentPlayingLevelIndexInOrder(QVVirtualLevelType type) => _vlmMain.GetCurrentPlayingLevelIndexInOrder();
    public int GetCurrentVirtualLevelIndexOfNormal(QVVirtualLevelType type) => _vlmMain.GetCurrentVirtualLevelIndexOfNormal();
    public int GetCurrentVirtualLevelIndexOfBonus(QVVirtualLevelType type) => _vlmMain.GetCurrentVirtualLevelIndexOfBonus();
    public int GetLastClearedVirtualLevelIndex(QVVirtualLevelType type) => _vlmMain.GetLastClearedVirtualLevelIndex();
    public int GetLastClearedRealLevelIndex(QVVirtualLevelType type) => _vlmMain.GetLastClearedRealLevelIndex();
}
