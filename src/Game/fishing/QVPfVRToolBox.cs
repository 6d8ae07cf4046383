using Engine;

namespace Game;

/// <summary>The tools in the player's hand, of which one is out at most.</summary>
public sealed partial class QVPfVRToolBox : Component
{
    public enum QVVRToolType { None = 0, ContainerBox = 1, Pickax = 2, FishingRod = 3, FishingNet = 4 }

    public (QVVRToolType ToolType, QVPfVRToolBase ToolObject)[] _toolInfo = [];

    QVVRToolType _currentActiveTool;

    public QVPfVRToolBase? GetCurrentTool() => _ToolOf(_currentActiveTool);
    public bool IsAnyToolActive() => _currentActiveTool != QVVRToolType.None;

    QVPfVRToolBase? _ToolOf(QVVRToolType toolType)
    {
        foreach (var (type, tool) in _toolInfo)
            if (type == toolType) return tool;
        return null;
    }

    /// <summary>One that it lacks leaves the hand empty.</summary>
    public void SetCurrentTool(QVVRToolType toolType)
    {
        if (toolType == _currentActiveTool) return;
        GetCurrentTool()?.HideTool();
        _currentActiveTool = _ToolOf(toolType) is null ? QVVRToolType.None : toolType;
        GetCurrentTool()?.ShowTool();
    }
}
