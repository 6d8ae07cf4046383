/*
 * Turns level and postcard events into calls on the VTManager of the same object. Levels go to its
 * game start and finish, postcards to its analyticsManager as custom events with the value 1.
 */
using Engine;

namespace Game;

/// <summary>Takes down for the play record how levels and postcards go.</summary>
public sealed partial class AnalyticsWrapper : Component
{
    public static AnalyticsWrapper? Instance { get; private set; }

    VTManager Publisher => Object.Get<VTManager>()!;

    /// <summary>
    /// The first one created keeps the place; a later one leaves it as it is.
    /// </summary>
    protected override void OnCreate() => Instance ??= this;

    protected override void OnDestroy()
    {
        // Only the holder clears the place, so the end of another one leaves Instance intact.
        if (Instance == this) Instance = null;
    }

    public void AddLogEventLevelStart(QVLogLevelType levelType, int level, float value, string customString) => Publisher.OnGameStarted(level);
    public void AddLogEventLevelComplete(QVLogLevelType levelType, int level, float value, string customString) => Publisher.OnGameFinished(true);
    public void AddLogEventADInterstitial() => Publisher.analyticsManager!.AddCustomEvent("interstitial", 1);
    public void AddLogEventADRewardVideo(QVRewardElement.QVRewardADType rvType, object? rewardValue) =>
        Publisher.analyticsManager!.AddCustomEvent(rvType.ToString(), 1);
}
