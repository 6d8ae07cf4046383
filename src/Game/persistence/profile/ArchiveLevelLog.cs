/*
 * Counts starts and endings per virtual level in separate maps, where a level without an entry
 * counts as 0. The Add methods change memory only and do not save; _OnSave and _OnLoad carry the
 * maps in the same order.
 */
namespace Game;

/// <summary>How often each level was begun and ended, so that each start and completion is reported once per profile.</summary>
public sealed partial class ArchiveLevelLog : FileArchiveBase
{
    const int Signature = 0x327A30BA;

    readonly Dictionary<int, int> _levelLogStart = [], _levelLogCompleteSuccess = [], _levelLogCompleteFail = [];

    public int GetLevelStartLogCount(int virtualLevel) => _levelLogStart.GetValueOrDefault(virtualLevel);
    public int GetLevelCompleteSuccessLogCount(int virtualLevel) => _levelLogCompleteSuccess.GetValueOrDefault(virtualLevel);

    /// <summary>
    /// Adds to the old count rather than replacing it: a level at 1 with a count of 2 goes to 3.
    /// </summary>
    public void AddLevelStartLog(int virtualLevel, int count) => _levelLogStart[virtualLevel] = GetLevelStartLogCount(virtualLevel) + count;
    public void AddLevelCompleteSuccessLog(int virtualLevel, int count) => _levelLogCompleteSuccess[virtualLevel] = GetLevelCompleteSuccessLogCount(virtualLevel) + count;

    protected override void _OnClear()
    {
        base._OnClear();
        _levelLogStart.Clear();
        _levelLogCompleteSuccess.Clear();
        _levelLogCompleteFail.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        // All three maps have the same type, so a changed order would load without complaint and
        // turn starts into completions.
        reader.ReadMap(_levelLogStart);
        reader.ReadMap(_levelLogCompleteSuccess);
        reader.ReadMap(_levelLogCompleteFail);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_levelLogStart);
        writer.WriteMap(_levelLogCompleteSuccess);
        writer.WriteMap(_levelLogCompleteFail);
        writer.WriteReserved(3);
    }
}
