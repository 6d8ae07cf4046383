using Engine;

namespace Game;

/// <summary>
/// The store's clock from one run to the next, and the arithmetic of working hours: durations such as a hire count
/// only while the store is open.
/// </summary>
public sealed class ArchiveGlobalDayAndNight : FileArchiveBase
{
    const int Signature = 0x00127C32;

    QVGameTimeData _currentGameTime = new(1, 0);
    double _totalPlayedWorldSeconds;

    public bool HasCurrentGameTime() => _currentGameTime.HasValue();

    public QVGameTimeData GetCurrentGameTime() => _currentGameTime;

    public void SetCurrentGameTime(QVGameTimeData gameTime, bool upgradeArchive)
    {
        bool isNewDay = gameTime.Day != _currentGameTime.Day;
        _currentGameTime = gameTime;
        SaveIf(upgradeArchive);
        // What a day has earned must survive a power cut.
        if (isNewDay && upgradeArchive) Storage.Flush();
    }

    /// <summary>World seconds in which a city ran, the closed hours too: the clock by which crops grow.</summary>
    public double GetTotalPlayedWorldSeconds() => _totalPlayedWorldSeconds;

    public void SetTotalPlayedWorldSeconds(double val, bool upgradeArchive)
    {
        _totalPlayedWorldSeconds = Math.Max(val, 0);
        SaveIf(upgradeArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        (_currentGameTime, _totalPlayedWorldSeconds) = (new(1, 0), 0);
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        _currentGameTime._OnLoad(reader);
        _totalPlayedWorldSeconds = Math.Max(reader.ReadDouble(), 0);
        return true;
    }

    protected override bool _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        _currentGameTime._OnSave(writer);
        writer.Write(_totalPlayedWorldSeconds);
        writer.WriteReserved(3);
        return true;
    }
}
