using Engine;

namespace Game;

/// <summary>The line from the rod to its float, or from the hand to the net.</summary>
public sealed class QVPfFishingRopeVisualBase : Component
{
    public enum QVRopeVisualState { None = 0, Casting = 1, CastingIdle = 2, Reeling = 3, ReelIdle = 4, FishHit = 5 }

    public void SetStartEnd(SceneObject? start, SceneObject? end) { }
    public void SetVisualState(QVRopeVisualState state) { }
}
