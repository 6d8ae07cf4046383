namespace Game;

/// <summary>The same with gems.</summary>
public sealed class QVPfUIEffectGemCollected : QVPfUIEffectCoinCollected;
