namespace Game;

/// <summary>The board on a plot that can be bought.</summary>
public sealed class QVPfZoneSignBase : BehaviourProperty;
