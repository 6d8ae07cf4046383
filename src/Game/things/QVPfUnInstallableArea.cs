using Engine;

namespace Game;

/// <summary>Room that a thing needs around itself, where nothing else may be placed.</summary>
public sealed class QVPfUnInstallableArea : Component;
