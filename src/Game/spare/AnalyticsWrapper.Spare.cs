/*
 * Passes failed levels and free texts on to the publisher's services.
 */
using Engine;

namespace Game;

public sealed partial class AnalyticsWrapper
{
    public static bool HasInstance() => Instance.IsAlive();
    /// <summary>
    /// Counts as a lost game; none of the arguments are passed on.
    /// </summary>
    public void AddLogEventLevelFail(QVLogLevelType levelType, int level, int task, int failCount, float value, string customString) => Publisher.OnGameFinished(false);
    public void AddLogCustomLog(string text) => Publisher.analyticsManager!.AddCustomEvent(text, 0);
}
