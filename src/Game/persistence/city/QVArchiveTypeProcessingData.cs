namespace Game;

/// <summary>
/// The queue of one machine. It works on the device's clock, also while the game is closed: <see cref="Catchup"/> works
/// out what was finished since the last progress.
/// </summary>
public sealed partial class QVArchiveTypeProcessingData
{
    /// <summary>The work left under which an item counts as done.</summary>
    internal const float LeastSeconds = 1e-4f;

    public sealed class QVArchiveTypeProcessingDataQueueItem
    {
        public ulong EntityID { get; init; }
        public QVEntityTypeContainer EntityType { get; init; }
        /// <summary>Seconds of work at normal speed.</summary>
        public float TotalBaseSeconds { get; init; }
        public float RemainingBaseSeconds { get; internal set; }

        public bool IsCompleted() => RemainingBaseSeconds <= LeastSeconds;
    }

    // A change of speed at a moment that an older file may name; its speed itself counts no more.
    readonly record struct QVTimeSpeedBoostData(float Multiplier, DateTime EndTimeInUtc);

    readonly List<QVArchiveTypeProcessingDataQueueItem> _waitingItems = [], _completedItems = [];
    readonly List<QVTimeSpeedBoostData> _timeSpeedBoosts = [];
    // The smallest date while nothing waits.
    DateTime _lastProgressTimeInUtc;

    /// <summary>The first one is being worked on.</summary>
    public List<QVArchiveTypeProcessingDataQueueItem> GetAllWaitingItems() => _waitingItems;
    /// <summary>Finished and not collected yet, the oldest first.</summary>
    public List<QVArchiveTypeProcessingDataQueueItem> GetAllCompletedItems() => _completedItems;
    public QVArchiveTypeProcessingDataQueueItem? GetCurrentItem() => _waitingItems.Count > 0 ? _waitingItems[0] : null;
    public int GetQueueItemCount() => _waitingItems.Count;
    public int GetCompletedItemCount() => _completedItems.Count;

    /// <summary>The machine's own pace, to which its booster comes.</summary>
    public float RuntimeSpeedMultiplier => 1;

    /// <summary>A full machine stands still until somebody collects; that time is lost.</summary>
    public bool IsBlocked => _completedItems.Count >= Define.ProcessingUnit_MaxCompletedCapacity && _waitingItems.Count > 0;

    /// <summary>Works up to now and gives what was finished, or none.</summary>
    /// <param name="speed">How fast the machine works until its booster ends; 1 is normal.</param>
    public List<QVArchiveTypeProcessingDataQueueItem>? Catchup(DateTime utcNow, float speed, DateTime speedEndUtc)
    {
        if (_waitingItems.Count == 0 || IsBlocked || _lastProgressTimeInUtc == DateTime.MinValue)
        {
            _lastProgressTimeInUtc = utcNow;
            return null;
        }
        List<QVArchiveTypeProcessingDataQueueItem>? finished = null;
        while (_waitingItems.Count > 0 && _lastProgressTimeInUtc < utcNow)
        {
            if (IsBlocked)
            {
                _lastProgressTimeInUtc = utcNow;
                break;
            }
            var item = _waitingItems[0];
            float pace = RuntimeSpeedMultiplier * (speedEndUtc > _lastProgressTimeInUtc ? MathF.Max(speed, 1) : 1);
            var boundary = _GetNextBoundaryUtc(_lastProgressTimeInUtc, utcNow, speedEndUtc);
            float work = (float)((boundary - _lastProgressTimeInUtc).TotalSeconds * pace);
            if (!item.IsCompleted() && item.RemainingBaseSeconds > work + LeastSeconds)
            {
                item.RemainingBaseSeconds = MathF.Max(item.RemainingBaseSeconds - work, 0);
                _lastProgressTimeInUtc = boundary;
                continue;
            }
            // The next item starts where this one ended.
            if (!item.IsCompleted()) _lastProgressTimeInUtc += _WholeMilliseconds(item.RemainingBaseSeconds / pace);
            item.RemainingBaseSeconds = 0;
            _waitingItems.RemoveAt(0);
            _completedItems.Add(item);
            (finished ??= []).Add(item);
        }
        if (_waitingItems.Count == 0) _lastProgressTimeInUtc = DateTime.MinValue;
        return finished;
    }

    // The speed may change there.
    DateTime _GetNextBoundaryUtc(DateTime cursorUtc, DateTime nowUtc, DateTime speedEndUtc)
    {
        var boundary = speedEndUtc > cursorUtc && speedEndUtc < nowUtc ? speedEndUtc : nowUtc;
        foreach (var boost in _timeSpeedBoosts)
            if (boost.EndTimeInUtc > cursorUtc && boost.EndTimeInUtc < boundary) boundary = boost.EndTimeInUtc;
        return boundary;
    }

    static TimeSpan _WholeMilliseconds(float seconds) => TimeSpan.FromMilliseconds(Math.Round(seconds * 1000.0, MidpointRounding.AwayFromZero));

    public void AddQueueItem(ulong id, QVEntityTypeContainer entityType, float baseSeconds, DateTime utcNow, float speed, DateTime speedEndUtc)
    {
        Catchup(utcNow, speed, speedEndUtc);
        if (_waitingItems.Count == 0) _lastProgressTimeInUtc = utcNow;
        baseSeconds = MathF.Max(baseSeconds, 0);
        _waitingItems.Add(new() { EntityID = id, EntityType = entityType, TotalBaseSeconds = baseSeconds, RemainingBaseSeconds = baseSeconds });
    }

    /// <summary>Takes a finished item out; a machine that was full goes on from now.</summary>
    public QVArchiveTypeProcessingDataQueueItem? CollectCompletedItemByID(ulong completedEntityID, DateTime utcNow)
    {
        int index = completedEntityID == 0 ? -1 : _completedItems.FindIndex(item => item.EntityID == completedEntityID);
        if (index < 0) return null;
        var collected = _completedItems[index];
        bool wasBlocked = IsBlocked;
        _completedItems.RemoveAt(index);
        if (wasBlocked && !IsBlocked) _lastProgressTimeInUtc = utcNow;
        return collected;
    }

    /// <summary>The device's clock was set back: progress that lies in the future would stop the machine until then.</summary>
    internal void PullBackTo(DateTime utcNow)
    {
        if (_lastProgressTimeInUtc > utcNow) _lastProgressTimeInUtc = utcNow;
    }

    internal static QVArchiveTypeProcessingData _OnLoad(BinaryReader reader)
    {
        var queue = new QVArchiveTypeProcessingData { _lastProgressTimeInUtc = reader.ReadDate() };
        reader.ReadAll(queue._waitingItems, ReadItem);
        reader.ReadAll(queue._completedItems, ReadItem);
        reader.ReadAll(queue._timeSpeedBoosts, static reader =>
        {
            var boost = new QVTimeSpeedBoostData(reader.ReadSingle(), reader.ReadDate());
            reader.ReadReserved(3);
            return boost;
        });
        reader.ReadReserved(3);
        return queue;

        static QVArchiveTypeProcessingDataQueueItem ReadItem(BinaryReader reader)
        {
            var item = new QVArchiveTypeProcessingDataQueueItem
            {
                EntityID = reader.ReadUInt64(),
                EntityType = reader.ReadPlain<QVEntityTypeContainer>(),
                TotalBaseSeconds = reader.ReadSingle(),
                RemainingBaseSeconds = reader.ReadSingle(),
            };
            reader.ReadReserved(3);
            return item;
        }
    }

    internal static void _OnSave(BinaryWriter writer, QVArchiveTypeProcessingData queue)
    {
        writer.WriteDate(queue._lastProgressTimeInUtc);
        writer.WriteAll(queue._waitingItems, WriteItem);
        writer.WriteAll(queue._completedItems, WriteItem);
        writer.WriteAll(queue._timeSpeedBoosts, static (writer, boost) =>
        {
            writer.Write(boost.Multiplier);
            writer.WriteDate(boost.EndTimeInUtc);
            writer.WriteReserved(3);
        });
        writer.WriteReserved(3);

        static void WriteItem(BinaryWriter writer, QVArchiveTypeProcessingDataQueueItem item)
        {
            writer.Write(item.EntityID);
            writer.WritePlain(item.EntityType);
            writer.Write(item.TotalBaseSeconds);
            writer.Write(item.RemainingBaseSeconds);
            writer.WriteReserved(3);
        }
    }
}
