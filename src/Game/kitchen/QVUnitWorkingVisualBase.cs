using Engine;

namespace Game;

/// <summary>A part of a machine that moves when work begins and ends.</summary>
public abstract class QVUnitWorkingVisualBase : Component
{
    public abstract void StartVisual();
    public abstract void StopVisual();
}
