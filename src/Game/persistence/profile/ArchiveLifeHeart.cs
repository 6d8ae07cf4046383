using Engine;

namespace Game;

/// <summary>A stock of lives that refills by itself in real time, and a time for which lives are free.</summary>
public sealed partial class ArchiveLifeHeart : FileArchiveBase
{
    public const int MAX_HEART_COUNT = 30;

    const int Signature = 0x00AB00AB;

    int _remainedHeart;
    DateTime _lastHeartRefilled = Time.UtcNow, _unlimitedHeartTimeTo;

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
