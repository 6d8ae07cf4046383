namespace Game;

/// <summary>A trough.</summary>
public sealed class QVPfFarmFeedBinFeed : QVPfFarmFeedBinBase;
