/*
 * Reports the open state and the guide path's target, which is the board itself if no marker is
 * found.
 */
using Engine;

namespace Game;

public sealed partial class QVPfSignBoardOpen
{
    public bool GetOpened() => _isOpened;
    public SceneObject GetGuidePathTargetPoint() => Object.FindOwn("_posGuideLinePathTarget") ?? Object;
}
