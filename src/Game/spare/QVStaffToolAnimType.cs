namespace Game;

/// <summary>What a tool can be asked to act.</summary>
public enum QVStaffToolAnimType
{
    None = 0, FishingRod_Cast = 1001, FishingRod_CastIdle = 1002, FishingRod_Reel = 1003, FishingRod_ReelIdle = 1004,
}
