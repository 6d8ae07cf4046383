using Engine;

namespace Game;

/// <summary>The clocks of the running city: the time of its business day, and the played seconds by which crops grow.</summary>
public sealed class QVGameManagerDayAndNight : Component
{
    public QVGameTimeData _runtimeGameTime = QVGameTimeData.None;
    public double _runtimeTotalPlayedWorldSeconds;

    public QVGameTimeData GetCurrentGameTime() => _runtimeGameTime;

    // Before the first field is asked: a clock that begins at 0 would let every crop grow by the whole play time.
    protected override void OnCreate()
    {
        if (Managers.Instance?.Archive.DayAndNight is not { } saved) return;
        (_runtimeGameTime, _runtimeTotalPlayedWorldSeconds) = (saved.GetCurrentGameTime(), saved.GetTotalPlayedWorldSeconds());
    }

    protected override void OnFrame()
    {
        _runtimeTotalPlayedWorldSeconds += Time.UnscaledDelta;
        if (Managers.Instance?.Archive.CurrentCityData() is not { } city) return;
        if (city.StockFarmProduce.Util_TickSpecialFeedTimerForAll(Time.Delta) > 0) city.StockFarmProduce.SetDirty();
        if (city.ProcessingData.Util_TickProcessingUnitBoosterWorldSeconds(Time.UnscaledDelta, false)) city.ProcessingData.SetDirty();
    }
}
