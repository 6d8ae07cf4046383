using Engine;

namespace Game;

/// <summary>The tools in the player's hand.</summary>
public sealed class QVPfVRToolBox : Component;
