namespace Game;

/// <summary>A terrace.</summary>
public sealed class QVPfZoneTable : QVPfZoneBase;
