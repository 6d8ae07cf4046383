using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hand that drags from one place to another.</summary>
public sealed class QVPfUITutorialDrag : QVTutorialBase
{
    public SceneObject? _moveObject;

    public bool IsTargetInWorld { get; set; } = true;

    public void SetDragTarget(SceneObject? begin, SceneObject? end) { }
    public void SetDragTarget(Vector3 begin, Vector3 end) { }
    /// <summary>Seconds of one drag.</summary>
    public void SetDuration(float seconds) { }
    public void SetInitialInvisibleTime(float seconds) { }
}
