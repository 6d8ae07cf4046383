namespace Game;

/// <summary>And for how long.</summary>
public sealed class QVPfFarmFeedSpecialQuantityFertilizer : QVPfFarmFeedSpecialQuantityBase;
