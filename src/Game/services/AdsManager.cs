using Engine;
using Kind = Game.Spots.Kind;

namespace Game;

/// <summary>Shows spots, one at a time, and holds the game meanwhile.</summary>
public sealed partial class AdsManager : Component
{
    Action? _aInterstitial;
    Action<bool>? _aRewarded;
    Kind? _visible;
    bool _finishRewarded, _canDisplayInterstitial;
    float _delayInterstitial;

    public Spots Spots { get; set; } = null!;

    /// <summary>What counts instead of the configuration, where it is set.</summary>
    public float? delayInterstitialOverride, customFirstInterDelayOverride;
    public bool? rewardedResetDelayOverride, useCustomFirstInterDelayOverride;

    /// <summary>Seconds from one break to the next.</summary>
    public float InterstitialInterval => delayInterstitialOverride ?? Config.InterstitialInterval;
    float _FirstDelay => customFirstInterDelayOverride ?? Config.firstInterstitialDelay;

    VTManager Publisher => Object.Get<VTManager>()!;
    VTConfig Config => Publisher.Config;

    protected override void OnCreate()
    {
        (Spots.Shown, Spots.Earned, Spots.Closed) = (_OnShown, _ => _finishRewarded = true, _OnClosed);
        ResetInterstitialDelay();
    }

    protected override void OnFrame()
    {
        if (_delayInterstitial > 0) _delayInterstitial -= Time.UnscaledDelta;
    }

    void _OnShown(Kind kind)
    {
        _visible = kind;
        if (Config.PauseGameDuringAd) Pause.Hold(this);
        Publisher.analyticsManager!.AddEvent(kind == Kind.Rewarded ? "rewarded_show" : "interstitial_show", 1);
        if (kind == Kind.Rewarded) Publisher.dataManager!.IncrementRewardedsNb();
        else Publisher.dataManager!.IncrementInterstitialsNb();
    }

    // Everything is as before when the caller hears of it: he opens dialogs and lets things fly.
    void _OnClosed(Kind kind)
    {
        _visible = null;
        Publisher.analyticsManager!.FullscreenAdClosed();
        Pause.Release(this);
        if (kind == Kind.Interstitial || (rewardedResetDelayOverride ?? Config.rewardedResetDelay) && !_IsFirstDelay) ResetInterstitialDelay();
        if (kind == Kind.Rewarded) _aRewarded?.Invoke(_finishRewarded);
        else _aInterstitial?.Invoke();
    }

    bool _IsFirstDelay => (useCustomFirstInterDelayOverride ?? Config.useCustomFirstInterDelay)
        && (customFirstInterDelayOverride is not null || _FirstDelay > 0)
        && Publisher.dataManager is { LaunchCount: <= 1, InterstitialsNb: 0 };

    public void ResetInterstitialDelay() =>
        _delayInterstitial = _IsFirstDelay ? _FirstDelay : InterstitialInterval;

    /// <summary>The first request is always refused: it only says that there may be some from now on.</summary>
    public bool ShowInterstitial(Action? action, float delay, bool ignoreDelay)
    {
        if (!IsInterstitialAdReady(ignoreDelay))
        {
            _canDisplayInterstitial = true;
            action?.Invoke();
            return false;
        }
        _aInterstitial = action;
        if (delay > 0) Tweens.Later(Object, delay, () => Spots.Show(Kind.Interstitial));
        else Spots.Show(Kind.Interstitial);
        return true;
    }

    public bool IsInterstitialAdReady(bool ignoreDelay) =>
        _canDisplayInterstitial && Config.InterstitialId != "" && _visible is null && (_delayInterstitial <= 0 || ignoreDelay)
            && Spots.IsReady(Kind.Interstitial);

    /// <summary>Tells at the end whether it was earned. One that is shown already keeps its own caller.</summary>
    public bool ShowRewarded(Action<bool>? action)
    {
        if (!IsRewardedAdReady())
        {
            action?.Invoke(false);
            return false;
        }
        (_aRewarded, _finishRewarded) = (action, false);
        Spots.Show(Kind.Rewarded);
        return true;
    }

    public bool IsRewardedAdReady() => Config.RewardedId != "" && _visible is null && Spots.IsReady(Kind.Rewarded);
    public bool IsInterstitialOrRewardedVisible() => _visible is not null;
}
