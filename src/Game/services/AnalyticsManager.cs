/*
 * Measures play frame by frame and gathers it in one Record. _BeginSession opens a session and
 * zeroes its clocks, OnFrame adds seconds to them, and the game reports starts, ends and events in
 * between. The clocks stay in float seconds until _Summary converts them into the session and
 * serialises it, for a file or for sending. Minimising or quitting ends the session, and calls
 * that report play are ignored while there is none. It relies on the VTManager on the same object
 * and the managers that one holds.
 */
using System.Runtime.InteropServices;
using System.Text.Json;
using Engine;

namespace Game;

/// <summary>
/// Keeps the play record: how long each goal took, how smoothly the game ran, what was watched. A record runs while the
/// window is open; it is written to a file when a script asks for it, and sent only when an address is set.
/// </summary>
public sealed partial class AnalyticsManager : Component
{
    /// <summary>The first frames tell how long the start took.</summary>
    const int TIME_LOAD_NB = 10;

    static readonly JsonSerializerOptions _written = new() { WriteIndented = true };

    /// <summary>
    /// _gameD is the very entry in session.games and is dropped with its session. _levelData
    /// outlives the session, so that a level under way can be taken up in the next one.
    /// </summary>
    GameData? _gameD, _levelData;
    float _gamePlaytime, _levelPlaytime, _sessionPlaytime, _timeLoad, _fpsNoAdsTime, _fpsAdsTime;
    int _timeNb, _fpsNoAdsNb, _fpsAdsNb;
    /// <summary>
    /// Makes OnFrame throw away one whole frame, whose length may contain the interruption.
    /// </summary>
    bool _skipPlaytimeDelta;

    public AppData Record { get; } = new();

    VTManager Publisher => Object.Get<VTManager>()!;

    protected override void OnCreate() => _BeginSession();

    protected override void OnFirstFrame()
    {
        Record.device_os_version = RuntimeInformation.OSDescription;
        // Shifting by 20 bits divides by 1,048,576: 8,589,934,592 bytes become 8192.
        Record.device_memory_size = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        Record.device_processor_count = Environment.ProcessorCount;
        Record.device_processor_type = RuntimeInformation.ProcessArchitecture.ToString();
        Record.game_key = Publisher.Config.gameVtId;
        Record.game_version = typeof(AnalyticsManager).Assembly.GetName().Version?.ToString(3) ?? "";
        // Asking also draws and stores the sample if the player has none yet.
        Record.game_ab_testing = Publisher.abTestingManager!.GetPlayerSample();
        Script.Commands["record"] = words => Write(words[0]);
    }

    // The engine pauses for a mere glance at another window, too: that must not cut the record in two.
    protected override void OnApplicationPause(bool paused)
    {
        if (paused && Input.IsMinimised) _EndSession();
        else if (!paused && Record.session is null)
        {
            _BeginSession();
            _skipPlaytimeDelta = true;
        }
    }

    void _BeginSession()
    {
        Record.session = new() { key = Guid.NewGuid().ToString() };
        (_sessionPlaytime, _timeLoad, _fpsNoAdsTime, _fpsAdsTime) = (0, 0, 0, 0);
        (_timeNb, _fpsNoAdsNb, _fpsAdsNb) = (0, 0, 0);
        // A level still open is logged as resumed, and its clock restarts: after a PAUSE entry
        // with 40000 ms in the old record, the new one counts from 0.
        if (_levelData is not { } level) return;
        _levelPlaytime = 0;
        Record.session.levelsData.levels.Add(new() { level = level.level, status = nameof(LevelStatus.UNPAUSE) });
        Record.session.levelsData.nb_unpause++;
    }

    protected override void OnFrame()
    {
        // Unscaled, so slowing or stopping the game's time does not distort the measure.
        float seconds = Time.UnscaledDelta;
        if (_skipPlaytimeDelta)
        {
            _skipPlaytimeDelta = false;
            return;
        }
        bool isSpotShown = Publisher.adsManager!.IsInterstitialOrRewardedVisible();
        if (!isSpotShown)
        {
            _sessionPlaytime += seconds;
            if (_gameD is not null) _gamePlaytime += seconds;
            if (_levelData is not null) _levelPlaytime += seconds;
        }
        // The first ten frames count as loading and stay out of the frame rates, though they still
        // add to the play time above.
        if (_timeNb < TIME_LOAD_NB) (_timeLoad, _timeNb) = (_timeLoad + seconds, _timeNb + 1);
        else if (isSpotShown) (_fpsAdsTime, _fpsAdsNb) = (_fpsAdsTime + seconds, _fpsAdsNb + 1);
        else (_fpsNoAdsTime, _fpsNoAdsNb) = (_fpsNoAdsTime + seconds, _fpsNoAdsNb + 1);
    }

    public void OnGameStarted(int level)
    {
        if (Record.session is not { } session) return;
        // A game left unfinished gets its time now, because the clocks are zeroed next; its status
        // remains START.
        _gameD?.playtime = _Milliseconds(_gamePlaytime);
        (_gamePlaytime, _levelPlaytime) = (0, 0);
        _gameD = new() { level = level };
        _levelData = new() { level = level };
        session.games.Add(_gameD);
        session.nb_start++;
        session.levelsData.levels.Add(_levelData);
        session.levelsData.nb_start++;
    }

    public void OnGameFinished(bool win, string data)
    {
        if (Record.session is not { } session) return;
        string status = win ? nameof(LevelStatus.WIN) : nameof(LevelStatus.LOSE);
        // Absent when the record was cut during the level; then only the level log below learns of
        // the end.
        if (_gameD is { } game)
        {
            (game.data, game.playtime, game.status) = (data, _Milliseconds(_gamePlaytime), status);
            session.nb_start--;
            if (win) session.nb_win++;
            else session.nb_lose++;
            _gameD = null;
        }
        if (_levelData is not { } level) return;
        // Added as a new entry; the START entry stays as it was, with playtime 0.
        session.levelsData.levels.Add(new() { level = level.level, data = data, playtime = _Milliseconds(_levelPlaytime), status = status });
        if (win) session.levelsData.nb_win++;
        else session.levelsData.nb_lose++;
        _levelData = null;
    }

    public void AddEvent(string key, int amount)
    {
        if (Record.session is { } session) session.events[key] = session.events.GetValueOrDefault(key) + amount;
    }

    public void AddCustomEvent(string key, int amount) => Record.session?.customEvents.Add(new(key, amount));

    /// <summary>The time that a spot took does not count as play.</summary>
    public void FullscreenAdClosed() => _skipPlaytimeDelta = true;

    protected override void OnApplicationQuit() => _EndSession();

    void _EndSession()
    {
        // The pause must be logged before the summary is made, or the record that is sent would
        // lack it.
        if (Record.session is { } session && _levelData is { } level)
        {
            session.levelsData.levels.Add(new() { level = level.level, playtime = _Milliseconds(_levelPlaytime), status = nameof(LevelStatus.PAUSE) });
            session.levelsData.nb_pause++;
        }
        if (Publisher.Config.AnalyticsAddress is { Length: > 0 } address) Publisher.requestManager!.SendPost(address, _Summary());
        Record.session = null;
        // Its entry belongs to the session just dropped, so a later end must not write to it.
        _gameD = null;
    }

    /// <summary>Writes the running record as if it ended now; it goes on.</summary>
    public void Write(string path) => File.WriteAllText(path, _Summary());

    /// <summary>
    /// Copies the clocks into the live session without resetting them, so it can be called again
    /// while the record runs.
    /// </summary>
    string _Summary()
    {
        if (Record.session is { } session)
        {
            session.is_first = Publisher.IsFirstTimeAppLaunched();
            session.playtime = _Milliseconds(_sessionPlaytime);
            (session.time_load, session.time_ads, session.time_no_ads) = (_Whole(_timeLoad), _Whole(_fpsAdsTime), _Whole(_fpsNoAdsTime));
            // Weighted by time: 300 frames in 10 s with spots and 3000 in 50 s without give 3300 /
            // 60 = 55, not the mean of 30 and 60.
            session.fps = _PerSecond(_fpsAdsNb + _fpsNoAdsNb, _fpsAdsTime + _fpsNoAdsTime);
            (session.fps_ads, session.fps_no_ads) = (_PerSecond(_fpsAdsNb, _fpsAdsTime), _PerSecond(_fpsNoAdsNb, _fpsNoAdsTime));
            _gameD?.playtime = _Milliseconds(_gamePlaytime);
        }
        return JsonSerializer.Serialize(Record, _written);
    }

    /// <summary>
    /// Cuts off the fraction, whereas _Whole rounds, with halves going to the even number: 2.5
    /// becomes 2.
    /// </summary>
    static int _Milliseconds(float seconds) => (int)(seconds * 1000);
    static int _Whole(float number) => (int)MathF.Round(number);
    /// <summary>
    /// No time measured gives 0 instead of a division by zero.
    /// </summary>
    static int _PerSecond(int frames, float seconds) => seconds > 0 ? _Whole(frames / seconds) : 0;
}
