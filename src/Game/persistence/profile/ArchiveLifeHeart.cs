using Engine;

namespace Game;

/// <summary>A stock of lives that refills by itself in real time, and a time for which lives are free.</summary>
public sealed class ArchiveLifeHeart : FileArchiveBase
{
    public const int MAX_HEART_COUNT = 30;
    public const float REFILL_PERIOD = 360;

    const int Signature = 0x00AB00AB;

    int _remainedHeart;
    DateTime _lastHeartRefilled = Time.UtcNow, _unlimitedHeartTimeTo;

    public int GetRemainedHeartCount(bool forceRecalculate)
    {
        if (forceRecalculate) _Recalculate();
        return _remainedHeart;
    }

    public bool IsHeartFull(bool forceRecalculate) => IsUnlimitedMode() || GetRemainedHeartCount(forceRecalculate) >= MAX_HEART_COUNT;

    public float GetRemainedSecondsToNextRefill(bool forceRecalculate)
    {
        if (forceRecalculate) _Recalculate();
        return MathF.Max(REFILL_PERIOD - (float)(Time.UtcNow - _lastHeartRefilled).TotalSeconds, 0);
    }

    public bool IsUnlimitedMode() => Time.UtcNow <= _unlimitedHeartTimeTo;

    public double GetRemainedUnlimitedSeconds() => Math.Max((_unlimitedHeartTimeTo - Time.UtcNow).TotalSeconds, 0);

    public bool CanUseHeart(int count)
    {
        if (IsUnlimitedMode()) return true;
        _Recalculate();
        return _remainedHeart >= count;
    }

    public bool ConsumeHeart(int count)
    {
        if (count < 0) return false;
        if (IsUnlimitedMode()) return true;
        if (!CanUseHeart(count)) return false;
        // A full stock does not refill: the period begins with the first heart that is missing.
        if (_remainedHeart >= MAX_HEART_COUNT) _lastHeartRefilled = Time.UtcNow;
        _remainedHeart -= count;
        Save();
        return true;
    }

    /// <summary>Gifts may go beyond the full stock.</summary>
    public void AddRemainedHeart(int count, bool updateLastRefillTime)
    {
        if (count <= 0) return;
        _remainedHeart += count;
        if (updateLastRefillTime) _lastHeartRefilled = Time.UtcNow;
        Save();
    }

    /// <summary>The device's clock was set back; the hearts refill by its new time.</summary>
    internal void PullBackTo(DateTime utcNow)
    {
        if (_lastHeartRefilled > utcNow) _lastHeartRefilled = utcNow;
    }

    void _Recalculate()
    {
        var now = Time.UtcNow;
        if (_remainedHeart < MAX_HEART_COUNT)
        {
            double periods = Math.Floor((now - _lastHeartRefilled).TotalSeconds / REFILL_PERIOD);
            if (periods < 1) return;
            if (_remainedHeart + periods < MAX_HEART_COUNT)
            {
                _remainedHeart += (int)periods;
                _lastHeartRefilled = _lastHeartRefilled.AddSeconds(periods * REFILL_PERIOD);
                Save();
                return;
            }
            _remainedHeart = MAX_HEART_COUNT;
        }
        _lastHeartRefilled = now;
        Save();
    }

    protected override void _OnClear()
    {
        base._OnClear();
        (_remainedHeart, _lastHeartRefilled, _unlimitedHeartTimeTo) = (0, Time.UtcNow, DateTime.MinValue);
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        _remainedHeart = reader.ReadInt32();
        (_lastHeartRefilled, _unlimitedHeartTimeTo) = (reader.ReadDate(), reader.ReadDate());
        PullBackTo(Time.UtcNow);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.Write(_remainedHeart);
        writer.WriteDate(_lastHeartRefilled);
        writer.WriteDate(_unlimitedHeartTimeTo);
        writer.WriteReserved(3);
    }
}
