namespace Game;

/// <summary>For whoever wants to dig.</summary>
public sealed class QVPfVRToolPickax : QVPfVRToolBase;
