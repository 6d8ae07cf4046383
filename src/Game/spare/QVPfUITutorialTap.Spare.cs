using System.Numerics;

namespace Game;

public sealed partial class QVPfUITutorialTap
{
    public void SetTapTarget(Vector3 point)
    {
        (_tapTarget, _tapTargetPoint) = (null, point);
        _Place(part: 1);
    }

    public void SetHorizontalFlip(bool flip) => _isFlipHorizontal = flip;
    public void SetVerticalFlip(bool flip) => _isFlipVertical = flip;
}
