using Engine;

namespace Game;

/// <summary>The tools in the player's hand, of which one is out at most.</summary>
public sealed class QVPfVRToolBox : Component
{
    public enum QVVRToolType { None = 0, ContainerBox = 1, Pickax = 2, FishingRod = 3, FishingNet = 4 }

    public QVVRToolType GetCurrentToolType() => QVVRToolType.None;
    public QVPfVRToolBase? GetCurrentTool() => null;
    public bool IsAnyToolActive() => GetCurrentToolType() != QVVRToolType.None;
    public void SetCurrentTool(QVVRToolType toolType) { }
}
