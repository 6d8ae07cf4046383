namespace Game;

/// <summary>The business level of the first zone to buy and how many levels lie between two.</summary>
public sealed class QVStaticDataUnlockZone : QVStaticDataBase
{
    public int FarmZoneBaseLevel { get; set; } = 3;
    public int FarmZoneLevelGap { get; set; } = 2;
    public int FishingZoneBaseLevel { get; set; } = 10;
    public int FishingZoneLevelGap { get; set; } = 3;
    public int TableZoneBaseLevel { get; set; } = 5;
    public int TableZoneLevelGap { get; set; } = 5;
}
