/*
 * Reports played time, tells whether a duration has passed since a start, which is never so for a
 * start without a value, and refreshes time and light on demand.
 */
namespace Game;

public sealed partial class QVGameManagerDayAndNight
{
    public double GetTotalPlayedWorldSeconds() => _runtimeTotalPlayedWorldSeconds;

    public bool IsGameTimePassed(QVGameTimeData startTime, float duration) =>
        startTime.HasValue() && duration <= ElapsedSecondsForWorkingHour(startTime);

    public void ForceUpdateTime()
    {
        _UpdateForDayAndNight(0, 0);
        _UpdateForLight();
    }
}
