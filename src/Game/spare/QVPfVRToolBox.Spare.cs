namespace Game;

public sealed partial class QVPfVRToolBox
{
    public QVVRToolType GetCurrentToolType() => _currentActiveTool;
}
