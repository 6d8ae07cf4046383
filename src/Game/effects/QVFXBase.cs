namespace Game;

/// <summary>A short effect of an interface element; a button plays all that are on its object.</summary>
public abstract partial class QVFXBase : BehaviourProperty
{
    public float _duration = 0.1f;

    /// <summary>Returns how long it takes.</summary>
    public abstract float StartFX();
    public abstract void StopFX();
}
