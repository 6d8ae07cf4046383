namespace Game;

public sealed partial class QVInputHandler3DClick
{
    public bool GetEnabled() => _enabled;
}
