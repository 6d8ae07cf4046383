using Engine;

namespace Game;

/// <summary>Shows the panel of buttons for what the player is doing.</summary>
public sealed class QVActionMenuModeHandler : Component;
