namespace Game;

public sealed partial class ArchiveGlobalDayAndNight
{
    /// <summary>The moment after so many seconds of open store. What ends exactly at closing stays on its day.</summary>
    public static QVGameTimeData AddWorkingSeconds(QVGameTimeData fromTime, float addSeconds)
    {
        if (!fromTime.HasValue()) return QVGameTimeData.None;
        var start = fromTime;
        start.ElapsedSecond = ClampElapsedSecondsToWorkingHour(fromTime.ElapsedSecond);
        // A store that never opens has no room for working seconds.
        if (!(addSeconds > 0) || GetWorkingSecondsPerDay() <= 0) return start;
        var reached = start;
        float opening = GetOpeningSeconds(), closing = GetClosingSeconds();
        if (reached.ElapsedSecond >= closing) NextDay();
        while (addSeconds > closing - reached.ElapsedSecond)
        {
            float left = addSeconds - (closing - reached.ElapsedSecond);
            // So many that a day more or less does not show: no moment is that far away.
            if (left == addSeconds) return start;
            addSeconds = left;
            NextDay();
        }
        reached.ElapsedSecond += addSeconds;
        return reached;

        void NextDay() => (reached.Day, reached.ElapsedSecond) = (reached.Day + 1, opening);
    }

    public bool HasCurrentGameTime() => _currentGameTime.HasValue();
}
