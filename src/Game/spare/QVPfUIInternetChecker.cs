/*
 * Looks at intervals whether there is a network and shows _pivot while there is none. OnCreate
 * keeps one living instance and loads the stored play time; OnFrame waits until both delays have
 * passed, then counts towards the next check. Timer and button share _Check, which restarts that
 * count. Pausing or quitting the application stores the play time, which carries the first delay
 * across runs.
 */
using System.Globalization;
using System.Net.NetworkInformation;
using Engine;

namespace Game;

/// <summary>Covers the game while there is no network. Whoever has just begun to play is left alone.</summary>
public sealed class QVPfUIInternetChecker : Component
{
    const string _PlayTimePrefKey = "_rq_in_con_tot_ptime";

    static QVPfUIInternetChecker? _instance;

    static QVPfUIInternetChecker() => Run.OnEnd(static () => _instance = null);

    public SceneObject? _pivot;
    public QVPfUISimpleButton? _btnTryAgain;
    /// <summary>Seconds of play before the first look: since the installation, and in this run.</summary>
    public float _delaySinceGameInstall = 480, _delaySinceGameLaunch = 30;
    public float _checkPeriodWhenConnected = 10, _checkPeriodWhenNotConnected = 1;
    public bool _startCheckAtStart = true;

    float _totalPlayTimeSinceInstall, _elapsed;
    bool _isStarted, _isInternetConnected = true;

    /// <summary>How the network is looked for.</summary>
    public Func<bool> IsReachable { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>
    /// The loaded figure stays unchanged during a run, so saving twice does not count the same time
    /// twice.
    /// </summary>
    float _TotalPlayTime => _totalPlayTimeSinceInstall + (float)Time.Seconds;

    protected override void OnCreate()
    {
        if (_instance.IsAlive())
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        Object.Keep();
        _pivot?.SetActive(false);
        _btnTryAgain?.OnButtonClicked = _ => _Check();
        // A missing or unreadable figure counts as 0.
        _ = float.TryParse(Preferences.Get(_PlayTimePrefKey), CultureInfo.InvariantCulture, out _totalPlayTimeSinceInstall);
    }

    protected override void OnFirstFrame()
    {
        if (_startCheckAtStart) StartInternetCheck();
    }

    public void StartInternetCheck() => _isStarted = true;
    public void PauseInternetCheck() => (_isStarted, _elapsed) = (false, 0);
    public static void DeletePlayTimePlayerPref() => Preferences.Remove(_PlayTimePrefKey);

    protected override void OnFrame()
    {
        // With 400 s stored, counting begins 80 s into this run; with 470 s stored, the 30 s of
        // this run decide.
        if (!_isStarted || _TotalPlayTime < _delaySinceGameInstall || Time.Seconds < _delaySinceGameLaunch) return;
        _elapsed += Time.Delta;
        // By default it looks every second while disconnected instead of every ten, so the cover
        // goes soon after the network is back.
        if (_elapsed >= (_isInternetConnected ? _checkPeriodWhenConnected : _checkPeriodWhenNotConnected)) _Check();
    }

    void _Check()
    {
        (_elapsed, _isInternetConnected) = (0, IsReachable());
        if (_isStarted) _pivot?.SetActive(!_isInternetConnected);
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) _Save();
    }

    protected override void OnApplicationQuit() => _Save();

    void _Save() => Preferences.Set(_PlayTimePrefKey, _TotalPlayTime.ToString(CultureInfo.InvariantCulture));
}
