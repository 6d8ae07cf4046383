namespace Game;

/// <summary>Shows that a field grows faster.</summary>
public abstract class QVPfFarmFeedSpecialQuantityBase : BehaviourProperty
{
    public virtual void SetRemainedSecondsInWorldTime(float seconds) { }
}
