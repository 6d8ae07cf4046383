/*
 * Works out hearts from the clock instead of a running timer: _Recalculate turns the time since
 * _lastHeartRefilled into hearts when a caller asks. Unlimited mode, which lasts until
 * _unlimitedHeartTimeTo, comes before the stock, so no heart is spent during it.
 */
using Engine;

namespace Game;

public sealed partial class ArchiveLifeHeart
{
    public const float REFILL_PERIOD = 360;

    public int GetRemainedHeartCount(bool forceRecalculate)
    {
        if (forceRecalculate) _Recalculate();
        return _remainedHeart;
    }

    public bool IsHeartFull(bool forceRecalculate) => IsUnlimitedMode() || GetRemainedHeartCount(forceRecalculate) >= MAX_HEART_COUNT;

    public float GetRemainedSecondsToNextRefill(bool forceRecalculate)
    {
        // With a full stock this moves the stamp to now, so the answer is then about 360, not 0.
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
        // A negative count would add hearts below.
        if (count < 0) return false;
        if (IsUnlimitedMode()) return true;
        if (!CanUseHeart(count)) return false;
        // A full stock does not refill: the period begins with the first heart that is missing.
        if (_remainedHeart >= MAX_HEART_COUNT) _lastHeartRefilled = Time.UtcNow;
        // CanUseHeart has just compared count with the recalculated stock, so this does not go
        // below zero.
        _remainedHeart -= count;
        Save();
        return true;
    }

    void _Recalculate()
    {
        var now = Time.UtcNow;
        if (_remainedHeart < MAX_HEART_COUNT)
        {
            double periods = Math.Floor((now - _lastHeartRefilled).TotalSeconds / REFILL_PERIOD);
            // Also leaves everything as it is when the clock was set back and the time is
            // negative.
            if (periods < 1) return;
            if (_remainedHeart + periods < MAX_HEART_COUNT)
            {
                _remainedHeart += (int)periods;
                // After 800 seconds with room left, 2 hearts are added and the stamp moves by 720,
                // so the other 80 count towards the next heart.
                _lastHeartRefilled = _lastHeartRefilled.AddSeconds(periods * REFILL_PERIOD);
                Save();
                return;
            }
            _remainedHeart = MAX_HEART_COUNT;
        }
        _lastHeartRefilled = now;
        Save();
    }
}
