namespace Game;

public sealed partial class QVPfUIInputHandlerSimulator
{
    public void StartMonitorTap() => _monitorTap = true;
    public void StopMonitorTap() => _monitorTap = false;
}
