namespace Game;

/// <summary>The float, on which the caught fish hangs.</summary>
public sealed class QVPfVRToolFishingRodBobber : BehaviourProperty
{
    public void AddFish(QVFarmProduceType.QVType fishType) { }
    public void RemoveCurrentFish() { }
    public void AnimCurrentFish_Flopping() { }
    public void AnimCurrentFish_Stop() { }
}
