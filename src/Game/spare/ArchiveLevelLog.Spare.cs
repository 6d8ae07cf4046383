/*
 * Keeps a running count per virtual level; one without an entry counts as 0, and adding starts
 * from there.
 */
namespace Game;

public sealed partial class ArchiveLevelLog
{
    public int GetLevelCompleteFailLogCount(int virtualLevel) => _levelLogCompleteFail.GetValueOrDefault(virtualLevel);
    public void AddLevelCompleteFailLog(int virtualLevel, int count) => _levelLogCompleteFail[virtualLevel] = GetLevelCompleteFailLogCount(virtualLevel) + count;
}
