/*
 * Hands banners to Ads and checks interstitials with level index -1, whatever the caller passes.
 */
namespace Game;

public sealed partial class ADManagerVTL
{
    public override bool ShowBanner(bool show) => Ads.ShowBanner(show);

    public override bool IsInterstitialADReady(int currentLevelIndex) => base.IsInterstitialADReady(-1);
}
