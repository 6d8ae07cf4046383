namespace Game;

public sealed partial class QVStaffTask
{
    public string DebugName = "";
    public int Priority;
}
