namespace Game;

/// <summary>A machine that makes dishes.</summary>
public sealed class QVPfCookerBase : QVPfFarmProcessUnitBase;
