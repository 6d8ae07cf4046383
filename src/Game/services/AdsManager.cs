using Engine;

namespace Game;

/// <summary>Shows spots, one at a time, and holds the game meanwhile.</summary>
public sealed class AdsManager : Component
{
    /// <summary>A negative delay leaves the set one.</summary>
    public bool ShowInterstitial(Action? action, float delay, bool ignoreDelay) => false;
    public bool IsInterstitialAdReady(bool ignoreDelay) => false;
    public void ResetInterstitialDelay() { }

    /// <summary>Tells at the end whether it was earned.</summary>
    public bool ShowRewarded(Action<bool>? action) => false;
    public bool IsRewardedAdReady() => false;
    public bool IsInterstitialOrRewardedVisible() => false;
}
