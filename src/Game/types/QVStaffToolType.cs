namespace Game;

/// <summary>What the staff hold in their hands while they work.</summary>
public enum QVStaffToolType { None = 0, FishingRod = 1001, WateringCan = 2001, Shovel = 2002, FeedingSack = 3001 }
