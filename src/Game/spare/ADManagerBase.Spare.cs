/*
 * Adds retries, readiness checks and banner defaults to the ad manager's base. A subclass reports
 * the outcome of a load: success resets the counter of that kind, failure has _TryAgain schedule
 * the same load through Managers. Interstitials and rewards count separately, so trouble with one
 * does not lengthen the pauses of the other.
 */
namespace Game;

public partial class ADManagerBase
{
    const int _longestPause = 6;
    int _attemptInterstitial, _attemptReward;

    public virtual bool IsInterstitialADReady(int currentLevelIndex) => _MayInterrupt(currentLevelIndex) && _IsIntestitialLoaded();
    public void SetMinimumPlayTimeSinceInstallForInterstitialAD(float seconds) => _minimumPlayTimeSinceInstallFromAppInstall = seconds;

    public virtual bool IsInitialized() => _bInitialized;
    protected virtual bool _IsBannerLoaded() => false;
    public bool IsBannerLoaded() => _IsBannerLoaded();
    public bool IsInterstitalLoaded() => _IsIntestitialLoaded();

    public virtual bool ShowBanner(bool show) => true;

    protected void _OnBaseInterstitalLoaded() => _attemptInterstitial = 0;
    protected void _OnBaseRewardLoaded() => _attemptReward = 0;
    protected void _OnBaseInterstitalLoadFailed() => _TryAgain(ref _attemptInterstitial, _LoadIntestitial);
    protected void _OnBaseRewardLoadFailed() => _TryAgain(ref _attemptReward, _LoadReward);

    /// <summary>After 2 seconds, then 4, 8 and so on up to 64.</summary>
    static void _TryAgain(ref int attempts, Action load)
    {
        // Counting first makes the first shift 1 << 1, and the cap holds it at 1 << 6 however far
        // the counter runs. Without a Managers instance no retry is scheduled.
        attempts++;
        Managers.Instance?.InvokeDelayFunction(1 << Math.Min(attempts, _longestPause), load);
    }

    protected void _OnBaseInterstitialClosed()
    {
        // Reset on closing, so whatever ran up while the interstitial was open does not count.
        _elapsedFromInterstitialShown = 0;
        _LoadIntestitial();
    }
}
