using Engine;

namespace Game;

/// <summary>The tools that somebody of the staff can hold; at most one of them shows.</summary>
public sealed class QVPfStaffToolObjectManager : Component
{
    QVPfStaffToolObjectBase? _currentTool;

    QVPfStaffToolObjectBase[] _AllTools => field ??= [.. Object.Children.Select(static child => child.Get<QVPfStaffToolObjectBase>()).OfType<QVPfStaffToolObjectBase>()];

    /// <summary>False when there is no such tool. Hiding one that does not show changes nothing.</summary>
    public bool ShowTool(QVStaffToolType toolType, bool show)
    {
        if (toolType == QVStaffToolType.None)
        {
            HideAllTools();
            return true;
        }
        if (GetToolOf(toolType) is not { } tool) return false;
        if (show == (tool == _currentTool)) return true;
        HideAllTools();
        if (!show) return true;
        _currentTool = tool;
        tool.ShowObject(true);
        return true;
    }

    public void HideAllTools()
    {
        _currentTool?.CleanupVisual();
        _currentTool?.ShowObject(false);
        _currentTool = null;
    }

    public QVPfStaffToolObjectBase? GetToolOf(QVStaffToolType toolType) => Array.Find(_AllTools, tool => tool.ToolType == toolType);
    public QVPfStaffToolObjectBase? GetCurrentTool() => _currentTool;
    public bool IsToolVisible(QVStaffToolType toolType) => _currentTool?.ToolType == toolType;
}
