namespace Game;

/// <summary>Gets the videos of the game from <see cref="AdsManager"/>.</summary>
public sealed class ADManagerVTL : ADManagerBase;
