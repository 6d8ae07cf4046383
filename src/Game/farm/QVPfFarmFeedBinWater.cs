namespace Game;

/// <summary>A number, gone when the field is dry.</summary>
public sealed class QVPfFarmFeedBinWater : QVPfFarmFeedBinBase;
