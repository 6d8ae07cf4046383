using Engine;

namespace Game;

/// <summary>Shows advertisements. This program has none, so every video answers that it can't be shown.</summary>
public class ADManagerBase : Component, IGameManager
{
    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;

    /// <summary>False when no video started; the callback gets success, watched to the end, the kind and the value.</summary>
    public bool ShowRewardVideo(string placeName, QVRewardElement.QVRewardADType rvType, object? rewardValue, Action<bool, bool, QVRewardElement.QVRewardADType, object?>? onComplete)
    {
        if (rvType == QVRewardElement.QVRewardADType.None || onComplete is null) return false;
        onComplete(false, false, rvType, rewardValue);
        return false;
    }

    public bool IsRewardLoaded() => false;
    /// <summary>0 when there is one now.</summary>
    public virtual float SecondsUntilReward => 0;

    /// <summary>True when it is settled, shown or not; a negative level asks for no level.</summary>
    public bool ShowInterstitial(int currentLevelIndex) => true;
    public virtual bool IsInterstitialADReady(int currentLevelIndex) => false;

    public bool ShowBanner(bool show) => true;
}
