using Engine;

namespace Game;

/// <summary>Root component of every pooled object. Its holder gives it back with <see cref="DestroySelf"/> and forgets it.</summary>
public abstract class QVObjectPoolItemBase : BehaviourProperty
{
    /// <summary>The key of its template; the template carries it too, for copies that the pool did not make.</summary>
    public QVObjectPoolItemType _objectItemType;

    /// <summary>Runs at every hand-out.</summary>
    public abstract void InitializeObjectPool();

    /// <summary>Runs at every return.</summary>
    public abstract void CleanupObjectPool();

    public virtual void DestroySelf(float delay = 0, float durationEffect = 0)
    {
        if (Managers.HasInstance()) Managers.Instance!.ObjectPool.ReturnObject(this);
        else Object.Destroy();
    }

    public virtual bool IsObjectPooled() => this.IsAlive() && !Object.IsSwitchedOn;

    public void SetObjectActive(bool bActive)
    {
        if (this.IsAlive()) Object.SetActive(bActive);
    }

    public void SetObjectParent(SceneObject? parent)
    {
        if (this.IsAlive()) Object.SetParent(parent);
    }
}
