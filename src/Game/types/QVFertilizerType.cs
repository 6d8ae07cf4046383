namespace Game;

/// <summary>What makes plants and animals grow faster for a while.</summary>
public static class QVFertilizerType
{
    public enum QVType { None = 0, SpecialFertilizer = 101, SpecialFeed = 201 }
}
