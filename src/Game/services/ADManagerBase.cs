using Engine;
using static Game.QVRewardElement;

namespace Game;

/// <summary>
/// Decides when a spot may interrupt the game, and lets watched ones pay. A back-end shows them; without one there are none.
/// Times are scaled seconds.
/// </summary>
public partial class ADManagerBase : Component, IGameManager
{
    const float _minimumAdRequestPeriod = 5;

    public float _minimumPlayTimeSinceInstallFromAppInstall, _minimumInterstitalPeriod = 30;
    public int _minimumLevelIndexForShowingInterstitial = -1;
    public bool _resetElapsedTimeFroInterstitialOnRV = true, _showMessageOnRVNotReady = true, _showInterstitalAutomatically;

    Action<bool, bool, QVRewardADType, object?>? _onRewardVideoComplete;
    float _elapsedFromInterstitialShown, _elapsedAfterRewardADRequest, _elapsedAfterInterstitialADRequest;
    bool _bInitialized;

    public ManagerStatus status { get; private set; }
    /// <summary>What the current postcard pays for.</summary>
    protected QVRewardADType _rewardRVType { get; private set; } = QVRewardADType.None;
    protected object? _rewardValue { get; private set; }

    public void Initialize()
    {
        if (!_bInitialized && _InitializeAdvertizing())
        {
            _bInitialized = true;
            _LoadIntestitial();
            _LoadReward();
        }
        status = ManagerStatus.Started;
    }

    protected override void OnFrame()
    {
        _elapsedAfterInterstitialADRequest += Time.Delta;
        _elapsedAfterRewardADRequest += Time.Delta;
        _elapsedFromInterstitialShown += Time.Delta;
        if (_showInterstitalAutomatically && _elapsedFromInterstitialShown >= _minimumInterstitalPeriod && ShowInterstitial(-1)) _elapsedFromInterstitialShown = 0;
    }

    // The back-end
    protected virtual bool _InitializeAdvertizing() => true;
    protected virtual bool _IsIntestitialLoaded() => false;
    protected virtual bool _IsRewardLoaded() => false;
    protected virtual void _LoadIntestitial() { }
    protected virtual void _LoadReward() { }
    protected virtual bool _ShowInterstitial() => false;
    /// <summary>True when it has begun; its end is told by <see cref="_OnBaseRewardAdClosed"/>.</summary>
    protected virtual bool _ShowReward(string placeName) => false;
    /// <summary>0 when there is a postcard for such a gift now.</summary>
    public virtual float SecondsUntilReward(QVRewardADType gift) => 0;

    public bool IsRewardLoaded() => _IsRewardLoaded();

    /// <summary>False when no postcard came; the callback gets success, whether it was read, the kind and the value, always once.</summary>
    public bool ShowRewardVideo(
        string placeName, QVRewardADType rvType, object? rewardValue, Action<bool, bool, QVRewardADType, object?>? onComplete)
    {
        if (rvType == QVRewardADType.None || onComplete is null) return false;
        // Somebody waits for the one that is shown already: he keeps his place.
        if (_onRewardVideoComplete is not null)
        {
            onComplete(false, false, rvType, rewardValue);
            return false;
        }
        (_onRewardVideoComplete, _rewardRVType, _rewardValue) = (onComplete, rvType, rewardValue);
        if (_IsRewardLoaded())
        {
            if (_ShowReward(placeName)) return true;
        }
        else
        {
            if (_showMessageOnRVNotReady) Managers.Instance?.UtilShowInformMessage_RVNotPrepared();
            if (_elapsedAfterRewardADRequest > _minimumAdRequestPeriod)
            {
                _elapsedAfterRewardADRequest = 0;
                _LoadReward();
            }
        }
        _InvokeCompleteRewardAD(false, false);
        return false;
    }

    void _InvokeCompleteRewardAD(bool success, bool complete)
    {
        if (_onRewardVideoComplete is not { } tell) return;
        // The caller may ask for the next one at once.
        var (type, value) = (_rewardRVType, _rewardValue);
        (_onRewardVideoComplete, _rewardRVType, _rewardValue) = (null, QVRewardADType.None, null);
        if (success && complete) AnalyticsWrapper.Instance?.AddLogEventADRewardVideo(type, value);
        tell(success, complete, type, value);
    }

    /// <summary>True when it is settled, shown or not; a negative level asks for no level.</summary>
    public bool ShowInterstitial(int currentLevelIndex)
    {
        if (!_MayInterrupt(currentLevelIndex)) return true;
        if (!_IsIntestitialLoaded())
        {
            if (_elapsedAfterInterstitialADRequest <= _minimumAdRequestPeriod) return false;
            _elapsedAfterInterstitialADRequest = 0;
            _LoadIntestitial();
            return false;
        }
        if (!_ShowInterstitial()) return false;
        _elapsedFromInterstitialShown = 0;
        AnalyticsWrapper.Instance?.AddLogEventADInterstitial();
        return true;
    }

    bool _MayInterrupt(int levelIndex) => CheckInterstitialCondition()
        && (levelIndex < 0 || levelIndex >= _minimumLevelIndexForShowingInterstitial)
        && _elapsedFromInterstitialShown >= _minimumInterstitalPeriod;

    /// <summary>Nobody is interrupted on his first day.</summary>
    public bool CheckInterstitialCondition() => QVGameManager.Instance?.DayAndNight.CanShowInterstitial() != false
        && (_minimumPlayTimeSinceInstallFromAppInstall <= 0 || Managers.HasInstance()
            && Saves.AppInfo.TotalSecondsSinceAppInstall >= _minimumPlayTimeSinceInstallFromAppInstall);

    public void SetInterstialADTimer(float timerValue) => _minimumInterstitalPeriod = timerValue > 0 ? timerValue : 60;

    protected void _OnBaseRewardAdClosed(bool bSuccess, bool bComplete)
    {
        if (bSuccess && _resetElapsedTimeFroInterstitialOnRV) _elapsedFromInterstitialShown = 0;
        _LoadReward();
        _InvokeCompleteRewardAD(bSuccess, bComplete);
    }
}
