using Engine;

namespace Game;

/// <summary>Takes down for the play record how levels and videos go.</summary>
public sealed class AnalyticsWrapper : Component
{
    public static AnalyticsWrapper? Instance { get; private set; }
    public static bool HasInstance() => Instance.IsAlive();

    protected override void OnCreate() => Instance ??= this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    public void AddLogEventLevelStart(QVLogLevelType levelType, int level, float value, string customString) { }
    public void AddLogEventLevelComplete(QVLogLevelType levelType, int level, float value, string customString) { }
    public void AddLogEventLevelFail(QVLogLevelType levelType, int level, int task, int failCount, float value, string customString) { }
    public void AddLogCustomLog(string text) { }
    public void AddLogEventADInterstitial() { }
    public void AddLogEventADRewardVideo(QVRewardElement.QVRewardADType rvType, object? rewardValue) { }
}
