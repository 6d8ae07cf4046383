/*
 * Takes progress, design and video events through static calls and does nothing with them: each
 * body is empty, so a call returns at once whatever its arguments.
 */
namespace Game;

/// <summary>Puts progress, events and videos into the play record.</summary>
public static class AnalyticsProgression
{
    public enum Status { Start, Complete, Fail }

    public static void AddNewProgressionEvent(
        Status status, string progression01, string? progression02 = null, string? progression03 = null, int? score = null)
    {
    }

    public static void AddNewDesignEvent(string eventName, float eventValue) { }
    public static void AddNewADEventReward(QVRewardElement.QVRewardADType rewardType) { }
    public static void AddNewADEventInterstitial() { }
}
