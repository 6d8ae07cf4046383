namespace Game;

public sealed partial class QVArchiveTypeProcessingData
{
    /// <summary>The first ones, also that which is being worked on.</summary>
    public void RemoveQueueItems(int count) => _waitingItems.RemoveRange(0, Math.Clamp(count, 0, _waitingItems.Count));
}
