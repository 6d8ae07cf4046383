using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hand that taps on its target.</summary>
public sealed class QVPfUITutorialTap : QVTutorialBase
{
    public SceneObject? _moveObject;

    public bool IsTargetInWorld { get; set; } = true;

    /// <summary>Shows the hand and counts it, unless the player has seen it that often; the hand when it shows.</summary>
    public static QVPfUITutorialTap? TryToShowOnce(
        QVTutorialID.TutorialID id, int limit, SceneObject? target, bool isInWorld, bool endsByTouch) => null;

    public void SetTapTarget(SceneObject? target) { }
    public void SetTapTarget(Vector3 point) { }
    public void SetInitialInvisibleTime(float seconds) { }
    public void SetHorizontalFlip(bool flip) { }
    public void SetVerticalFlip(bool flip) { }
    public void SetCanvasSortOrder(int order) { }
}
