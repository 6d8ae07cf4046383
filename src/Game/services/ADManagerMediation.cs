namespace Game;

/// <summary>Gets its videos by itself; a load may fail and is tried again later.</summary>
public sealed class ADManagerMediation : ADManagerBase;
