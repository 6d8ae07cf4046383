using Engine;

namespace Game;

/// <summary>
/// The clock of the business day, from the opening to the closing hour, and the played seconds by which crops grow.
/// Late in the day it takes the light away.
/// </summary>
public sealed partial class QVGameManagerDayAndNight : QVGameManagerBase
{
    const float SecondsPerHour = 3600, SecondsBetweenSaves = 10, NoInterstitialUntilAfterOpening = 1800, LongAgo = 999999;
    static readonly Colour _colAmbientBright = new(0.74f, 0.74f, 0.74f), _colAmbientDark = new(0.377f, 0.377f, 0.377f);

    public int LightDarkingStartHour = 16, LightDarkingEndHour = 19;
    public float _lightIntensityBright = 1, _lightIntensityDark;

    public QVGameTimeData _runtimeGameTime = QVGameTimeData.None;
    public double _runtimeTotalPlayedWorldSeconds;

    Action? _onStoreClosing;
    float _elapsedFromLastSave;
    bool _pause = true, _isStoreClosingTime;

    /// <summary>The clock begins paused; the play level lets it go when everything is in its place.</summary>
    public void Pause() => _pause = true;
    public void Resume() => _pause = false;

    public QVGameTimeData GetCurrentGameTime() => _runtimeGameTime;
    public bool IsTimeStoreClosed() => _isStoreClosingTime;

    /// <summary>There is one listener; who comes after closing time is told at once.</summary>
    public void RegisterEvent_StoreClosing(Action? callback)
    {
        _onStoreClosing = callback;
        if (_isStoreClosingTime) callback?.Invoke();
    }

    public void UnrgisterEvent_StoreClosing(Action? callback) => _onStoreClosing = null;

    // Before the first field is asked: a clock that begins at 0 would let every crop grow by the whole play time.
    protected override void _MyAwake()
    {
        ResetGameTimeToStartingTime();
        LoadTotalPlayedWorldSeconds();
    }

    public void ResetGameTimeToStartingTime() => ResetGameTimeWith(Saves.DayAndNight.GetCurrentGameTime());

    /// <summary>A moment outside the opening hours moves to the nearer end of its day.</summary>
    public void ResetGameTimeWith(QVGameTimeData gameTime)
    {
        float opening = ArchiveGlobalDayAndNight.GetOpeningSeconds(), closing = ArchiveGlobalDayAndNight.GetClosingSeconds();
        _runtimeGameTime = gameTime.HasValue() ? new(gameTime.Day, MathF.Min(MathF.Max(gameTime.ElapsedSecond, opening), closing))
            : new(1, opening);
        _isStoreClosingTime = _runtimeGameTime.ElapsedSecond >= closing;
        _UpdateForLight();
    }

    public void LoadTotalPlayedWorldSeconds() =>
        _runtimeTotalPlayedWorldSeconds = Math.Max(Saves.DayAndNight.GetTotalPlayedWorldSeconds(), 0);

    public void MoveToNextDay(bool updateArchive)
    {
        _runtimeGameTime = new(_runtimeGameTime.HasValue() ? _runtimeGameTime.Day + 1 : 1, ArchiveGlobalDayAndNight.GetOpeningSeconds());
        Saves.DayAndNight.SetCurrentGameTime(_runtimeGameTime, updateArchive);
        Saves.DailyReport.ResetData(updateArchive);
        _isStoreClosingTime = false;
        _UpdateForLight();
    }

    /// <summary>Seconds of open store since then; more than any duration when that moment is unknown.</summary>
    public float ElapsedSecondsForWorkingHour(QVGameTimeData fromTime) =>
        fromTime.HasValue() ? ArchiveGlobalDayAndNight.GetElapsedWorkingSeconds(fromTime, _runtimeGameTime) : LongAgo;

    /// <summary>
    /// New players see no advertisement that they did not ask for: none on the first day and in the second day's
    /// first half hour.
    /// </summary>
    public bool CanShowInterstitial() => _runtimeGameTime.HasValue() && (_runtimeGameTime.Day > 2
        || _runtimeGameTime.Day == 2
            && _runtimeGameTime.ElapsedSecond >= ArchiveGlobalDayAndNight.GetOpeningSeconds() + NoInterstitialUntilAfterOpening);

    protected override void _MyUpadate()
    {
        _UpdateForDayAndNight(Time.Delta, Time.UnscaledDelta);
        _UpdateForLight();
    }

    void _UpdateForDayAndNight(float deltaTime, float unscaledDeltaTime)
    {
        if (!_gameStarted) return;
        _runtimeTotalPlayedWorldSeconds += unscaledDeltaTime;
        var city = CityRecord;
        if (city.StockFarmProduce.Util_TickSpecialFeedTimerForAll(deltaTime) > 0) city.StockFarmProduce.SetDirty();
        if (city.ProcessingData.Util_TickProcessingUnitBoosterWorldSeconds(unscaledDeltaTime, false)) city.ProcessingData.SetDirty();
        _elapsedFromLastSave += unscaledDeltaTime;
        bool isSaveDue = _elapsedFromLastSave >= SecondsBetweenSaves;
        if (isSaveDue)
        {
            _elapsedFromLastSave = 0;
            // Neither a crash nor a power cut may cost more than that.
            Saves.SaveMarked();
            Storage.FlushSoon();
        }
        if (_pause)
        {
            Saves.DayAndNight.SetTotalPlayedWorldSeconds(_runtimeTotalPlayedWorldSeconds, isSaveDue);
            return;
        }
        _runtimeGameTime.ElapsedSecond += Design.StoreOption.TimeSpeedForStore * deltaTime;
        float closing = ArchiveGlobalDayAndNight.GetClosingSeconds();
        if (_runtimeGameTime.ElapsedSecond >= closing)
        {
            _runtimeGameTime.ElapsedSecond = closing;
            _TryToSaveRuntimeGameTime(true);
            _isStoreClosingTime = true;
            QVGameManager.Instance?.City?.Store?.OpenSign?.SetOpened(false, true);
            // Whatever the listener does, the clock stands: else it would be told again in every frame.
            try { _onStoreClosing?.Invoke(); }
            finally { _pause = true; }
        }
        _TryToSaveRuntimeGameTime(isSaveDue);
    }

    /// <summary>The saved clock never goes back.</summary>
    void _TryToSaveRuntimeGameTime(bool updateArchive)
    {
        var saved = Saves.DayAndNight;
        if (_runtimeGameTime < saved.GetCurrentGameTime()) return;
        saved.SetTotalPlayedWorldSeconds(_runtimeTotalPlayedWorldSeconds, false);
        saved.SetCurrentGameTime(_runtimeGameTime, updateArchive);
    }

    // Fields remember when they were watered last: a clock that is seconds behind them would stop their growth.
    protected override void OnApplicationPause(bool paused)
    {
        if (paused && _gameStarted) _TryToSaveRuntimeGameTime(true);
    }

    protected override void OnApplicationQuit() => OnApplicationPause(true);

    protected override void _OnStopGame() => _TryToSaveRuntimeGameTime(true);

    void _UpdateForLight()
    {
        if (!_gameStarted) return;
        float start = LightDarkingStartHour * SecondsPerHour, end = LightDarkingEndHour * SecondsPerHour;
        float evening = end > start ? Math.Clamp((_runtimeGameTime.ElapsedSecond - start) / (end - start), 0, 1)
            : _runtimeGameTime.ElapsedSecond >= end ? 1 : 0;
        Daylight.SunStrength = float.Lerp(_lightIntensityBright, _lightIntensityDark, evening);
        Daylight.Ambient = Colour.Blend(_colAmbientBright, _colAmbientDark, evening);
        // The morning shines as golden as the early evening.
        Daylight.Evening = Math.Max(evening, 0.3f * Math.Clamp(1 - (_runtimeGameTime.ElapsedSecond / SecondsPerHour - 8) / 2, 0, 1));
    }

    public override void Cleanup()
    {
        _onStoreClosing = null;
        _runtimeGameTime.ElapsedSecond = ArchiveGlobalDayAndNight.GetOpeningSeconds();
        (_elapsedFromLastSave, _pause, _isStoreClosingTime) = (0, true, false);
    }
}
