/*
 * Looks once a second whether a full-screen ad is ready, then shows a panel that counts down and
 * asks for the ad. OnFrame drives two states that share one clock, _elapsedTime, which starts
 * again from zero at each change. The static reference keeps a single instance: a later one
 * destroys its own object in OnCreate.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>Announces a break with a spot and counts down to it. There is one at a time.</summary>
public sealed class QVPfUIAutomaticADDisplay : Component
{
    enum _DisplayStatus { CheckToShowAD, WaitingToShowAD }

    const float _checkIntervalForShowAD = 1;

    static QVPfUIAutomaticADDisplay? _instance;

    /// <summary>
    /// Clears the static reference when the run ends, so that it does not outlast the object it
    /// points to.
    /// </summary>
    static QVPfUIAutomaticADDisplay() => Run.OnEnd(static () => _instance = null);

    public SceneObject? _pivot;
    public Label? _textRemainedTime;
    public float _countdownDuration = 5;
    public bool _useUnscaledTime = true;

    _DisplayStatus _currentStatus;
    float _elapsedTime;
    int _shown = -1;

    /// <summary>Called as soon as the break was asked for, whether there was one or not.</summary>
    public Action? OnInterstitialAdClosed { get; set; }

    public static bool HasInstance() => _instance.IsAlive();

    protected override void OnCreate()
    {
        if (HasInstance())
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        _pivot?.SetActive(false);
    }

    protected override void OnFrame()
    {
        _elapsedTime += _useUnscaledTime ? Time.UnscaledDelta : Time.Delta;
        if (_currentStatus == _DisplayStatus.WaitingToShowAD)
        {
            if (_elapsedTime < _countdownDuration) _ShowSeconds();
            else _TakeBreak();
        }
        else if (_elapsedTime >= _checkIntervalForShowAD)
        {
            _elapsedTime = 0;
            // Missing managers count as not ready, and the next look follows a full interval
            // later.
            if (Managers.Instance?.AD.IsInterstitialADReady(-1) != true) return;
            _currentStatus = _DisplayStatus.WaitingToShowAD;
            _pivot?.SetActive(true);
            _ShowSeconds();
        }
    }

    void _ShowSeconds()
    {
        // Adding 0.99 before the cut rounds up: with a duration of 5, 0 elapsed gives 5.99 and
        // shows 5, 1.5 elapsed gives 4.49 and shows 4. The label is written only when this number
        // changes.
        int seconds = (int)(_countdownDuration - _elapsedTime + 0.99f);
        if (seconds == _shown) return;
        _shown = seconds;
        _textRemainedTime?.Text = string.Create(CultureInfo.InvariantCulture, $"Ad break in {seconds} seconds");
    }

    void _TakeBreak()
    {
        _pivot?.SetActive(false);
        (_elapsedTime, _currentStatus) = (0, _DisplayStatus.CheckToShowAD);
        // The state is already back to checking here, so without managers the ad and the callback
        // are skipped and the checks go on.
        if (!Managers.HasInstance()) return;
        Managers.Instance!.AD.ShowInterstitial(-1);
        OnInterstitialAdClosed?.Invoke();
    }
}
