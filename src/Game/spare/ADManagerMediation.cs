/*
 * Runs the ad cycle of ADManagerBase on the Spots component of the same object. Loading only asks
 * Spots whether a kind is ready and reports the answer to the base, which retries after a failure.
 * Showing clears the loaded flag, and the Closed callback leads back into the base.
 */
using Kind = Game.Spots.Kind;

namespace Game;

/// <summary>Gets its postcards by itself. One that is not there yet is asked for again, after growing pauses.</summary>
public sealed class ADManagerMediation : ADManagerBase
{
    bool _isInterstitialLoaded, _isRewardLoaded, _rewardSuccess;

    Spots Spots => Object.Get<Spots>()!;

    protected override bool _InitializeAdvertizing()
    {
        // Earning only sets a flag; the base hears of it when the spot closes, so a reward closed
        // early arrives as false.
        Spots.Earned = _ => _rewardSuccess = true;
        Spots.Closed = kind =>
        {
            if (kind == Kind.Rewarded) _OnBaseRewardAdClosed(_rewardSuccess, _rewardSuccess);
            else _OnBaseInterstitialClosed();
        };
        return true;
    }

    protected override bool _IsIntestitialLoaded() => _isInterstitialLoaded;
    protected override bool _IsRewardLoaded() => _isRewardLoaded;

    protected override void _LoadIntestitial()
    {
        _isInterstitialLoaded = Spots.IsReady(Kind.Interstitial);
        if (_isInterstitialLoaded) _OnBaseInterstitalLoaded();
        else _OnBaseInterstitalLoadFailed();
    }

    protected override void _LoadReward()
    {
        _isRewardLoaded = Spots.IsReady(Kind.Rewarded);
        if (_isRewardLoaded) _OnBaseRewardLoaded();
        else _OnBaseRewardLoadFailed();
    }

    protected override bool _ShowInterstitial()
    {
        _isInterstitialLoaded = false;
        Spots.Show(Kind.Interstitial);
        return true;
    }

    /// <summary>
    /// The flags and the gift are set before Show. Otherwise a success left from the previous
    /// reward could count for this one.
    /// </summary>
    protected override bool _ShowReward(string placeName)
    {
        (_isRewardLoaded, _rewardSuccess, Spots.Gift) = (false, false, (_rewardRVType, _rewardValue));
        Spots.Show(Kind.Rewarded);
        return true;
    }
}
