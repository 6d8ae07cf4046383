using Engine;

namespace Game;

public abstract partial class BehaviourProperty
{
    /// <summary>Shows or hides later; forgotten when the object goes inactive before that.</summary>
    public void ShowObject(float delay, bool bShow, bool withEffect)
    {
        if (delay <= 0) ShowObject(bShow, withEffect);
        else StartRoutine(_ShowObjectLater(delay, bShow, withEffect));
    }

    IEnumerator<Wait> _ShowObjectLater(float delay, bool bShow, bool withEffect)
    {
        yield return Wait.Seconds(delay);
        ShowObject(bShow, withEffect);
    }

    public virtual bool IsVisibleInHierarchy() => Object.IsActive;
}
