namespace Game;

public sealed partial class QVStoreDoor
{
    public bool IsOpened => _isOpened;
}
