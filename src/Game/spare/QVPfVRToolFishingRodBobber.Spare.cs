namespace Game;

public sealed partial class QVPfVRToolFishingRodBobber
{
    public void AnimCurrentFish_Idle() => _fish?.Anim_Idle();
    public void AnimCurrentFish_Stop() => _fish?.Anim_Stop();
}
