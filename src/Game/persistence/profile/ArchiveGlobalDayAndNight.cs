using Engine;

namespace Game;

/// <summary>
/// The store's clock from one run to the next, and the arithmetic of working hours: durations such as a hire count
/// only while the store is open.
/// </summary>
public sealed partial class ArchiveGlobalDayAndNight : FileArchiveBase
{
    const int Signature = 0x00127C32;
    const float SecondsPerHour = 3600;

    QVGameTimeData _currentGameTime = new(1, 0);
    double _totalPlayedWorldSeconds;

    public static float GetOpeningSeconds() => Design.StoreOption.OpeningHour * SecondsPerHour;
    public static float GetClosingSeconds() => Design.StoreOption.ClosingHour * SecondsPerHour;

    public static float ClampElapsedSecondsToWorkingHour(float elapsedSeconds) =>
        MathF.Min(MathF.Max(elapsedSeconds, GetOpeningSeconds()), GetClosingSeconds());

    public static float GetWorkingSecondsPerDay() => MathF.Max(GetClosingSeconds() - GetOpeningSeconds(), 0);

    /// <summary>Seconds of open store from one moment to a later one.</summary>
    public static float GetElapsedWorkingSeconds(QVGameTimeData fromTime, QVGameTimeData toTime)
    {
        if (!fromTime.HasValue() || !toTime.HasValue() || fromTime >= toTime) return 0;
        float from = ClampElapsedSecondsToWorkingHour(fromTime.ElapsedSecond), to = ClampElapsedSecondsToWorkingHour(toTime.ElapsedSecond);
        if (fromTime.Day == toTime.Day) return MathF.Max(to - from, 0);
        // Counted wide: a damaged day may lie at the other end of all numbers.
        float daysBetween = (long)toTime.Day - fromTime.Day - 1;
        return MathF.Max(GetClosingSeconds() - from, 0) + daysBetween * GetWorkingSecondsPerDay() + MathF.Max(to - GetOpeningSeconds(), 0);
    }

    public QVGameTimeData GetCurrentGameTime() => _currentGameTime;

    public void SetCurrentGameTime(QVGameTimeData gameTime, bool upgradeArchive)
    {
        bool isNewDay = gameTime.Day != _currentGameTime.Day;
        _currentGameTime = gameTime;
        SaveIf(upgradeArchive);
        // What a day has earned must survive a power cut.
        if (isNewDay && upgradeArchive) Storage.FlushSoon();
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

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        _currentGameTime._OnSave(writer);
        writer.Write(_totalPlayedWorldSeconds);
        writer.WriteReserved(3);
    }
}
