using Engine;

namespace Game;

public sealed class QVAnimationVRToolFishingRod : Component
{
    public void Anim_Idle() { }
    public void Anim_Casting() { }
    public void Anim_FishHit() { }
    public void Anim_Reeling() { }
}
