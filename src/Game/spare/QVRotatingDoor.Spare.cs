namespace Game;

public sealed partial class QVRotatingDoor
{
    public override void CancelOpenClose() => (_flagRotate, _elapsed, _onComplete) = (false, 0, null);
}
