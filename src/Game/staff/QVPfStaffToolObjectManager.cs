using Engine;

namespace Game;

/// <summary>The tools that somebody of the staff can hold; at most one of them shows.</summary>
public sealed class QVPfStaffToolObjectManager : Component
{
    public SceneObject? _rootTool;

    /// <summary>False when there is no such tool.</summary>
    public bool ShowTool(QVStaffToolType toolType, bool show) => false;
    public void HideAllTools() { }
    public QVPfStaffToolObjectBase? GetToolOf(QVStaffToolType toolType) => null;
    public QVPfStaffToolObjectBase? GetCurrentTool() => null;
    public bool HasTool(QVStaffToolType toolType) => false;
    public bool IsToolVisible(QVStaffToolType toolType) => false;
}
