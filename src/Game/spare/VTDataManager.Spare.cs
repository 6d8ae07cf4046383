namespace Game;

public sealed partial class VTDataManager
{
    /// <summary>Seconds since the first launch.</summary>
    public int GetDiffTimestamp() => GetTimestamp() - ADataManager.GetInt(_firstLaunch, GetTimestamp());
}
