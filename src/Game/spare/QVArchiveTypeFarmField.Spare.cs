namespace Game;

/// <summary>A single plant or animal.</summary>
public sealed partial class QVArchiveTypeFarmField
{
    public bool FarmSource_SetSafelyGrowthSeconds(ulong idFarmSource, float growthSeconds) => FarmSource_SetSafelyGrowthSecondsMany([idFarmSource], growthSeconds) > 0;
}
