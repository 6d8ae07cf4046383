using Engine;

namespace Game;

/// <summary>Stands before a level that waits to be played. The city starts by itself, so it is empty.</summary>
public sealed class QVPfUIMenuMain : Component
{
    public ControllerGame? _controller;
    public VirtualLevels.LevelType _levelType;
}
