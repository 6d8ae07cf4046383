using Engine;

namespace Game;

/// <summary>What the services count over all runs.</summary>
public sealed class VTDataManager : Component
{
    public void IncrementInterstitialsNb() { }
    public void IncrementRewardedsNb() { }
    public void IncrementLevelPlayed(int level, bool win) { }

    /// <summary>Seconds since 1970.</summary>
    public int GetTimestamp() => 0;
    /// <summary>Seconds since the first launch.</summary>
    public int GetDiffTimestamp() => 0;
}
