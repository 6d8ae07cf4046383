using static Game.QVRewardElement;

namespace Game;

/// <summary>Gets the postcards of the game from <see cref="AdsManager"/>, which loads them by itself.</summary>
public sealed partial class ADManagerVTL : ADManagerBase
{
    static AdsManager Ads => VTManager.Build().adsManager!;

    // The first request only says that there may be some.
    protected override bool _InitializeAdvertizing()
    {
        Ads.ShowInterstitial(null, -1, ignoreDelay: false);
        return true;
    }

    protected override bool _IsIntestitialLoaded() => Ads.IsInterstitialAdReady(ignoreDelay: false);
    protected override bool _ShowInterstitial() => Ads.ShowInterstitial(null, -1, ignoreDelay: false);
    protected override bool _IsRewardLoaded()
    {
        Ads.Spots.Gift = (_rewardRVType, _rewardValue);
        return Ads.IsRewardedAdReady();
    }

    public override float SecondsUntilReward(QVRewardADType gift) => Ads.Spots.SecondsUntilReady(gift);

    protected override bool _ShowReward(string placeName) => Ads.ShowRewarded(isEarned => _OnBaseRewardAdClosed(isEarned, isEarned));
}
