using Engine;

namespace Game;

/// <summary>Shows that a field grows faster.</summary>
public abstract class QVPfFarmFeedSpecialQuantityBase : BehaviourProperty
{
    /// <summary>Its particles begin anew whenever it appears.</summary>
    public SceneObject? _pivot;

    public virtual void SetRemainedSecondsInWorldTime(float seconds) { }
    public override void ShowObject(bool bShow, bool withEffect = false) => _pivot?.SetActive(bShow);
}
