namespace Game;

public sealed partial class QVPfNPCBodyPointManager
{
    /// <summary>Counts what was put there until it is taken away, even when it has vanished meanwhile.</summary>
    public bool IsBodyFull(QVBodyPointType bodyType) => _occupied.ContainsKey(bodyType);
}
