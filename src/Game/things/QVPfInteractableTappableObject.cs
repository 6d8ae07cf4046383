namespace Game;

/// <summary>Is tapped in the world.</summary>
public abstract class QVPfInteractableTappableObject : QVPfInteractableObjectBase
{
    protected virtual void _OnTapObject() { }
}
