/*
 * Passes taps on a thing from its input handler to _OnTapObject, which derived classes override,
 * and switches the handler together with the interactable state.
 */
using Engine;

namespace Game;

/// <summary>Is tapped in the world.</summary>
public abstract class QVPfInteractableTappableObject : QVPfInteractableObjectBase
{
    QVInputHandler3DClick? _inputHandler3DClick;

    protected override void _SetUp()
    {
        _inputHandler3DClick = Object.Get<QVInputHandler3DClick>();
        _inputHandler3DClick?.OnClickObject = _OnClickObject;
        base._SetUp();
    }

    void _OnClickObject(Collider tapped)
    {
        // Taps on another collider than the interactable one are dropped.
        if (tapped == GetInteractableCollider()) _OnTapObject();
    }

    protected virtual void _OnTapObject() { }

    public override void TryToSetInteractable(bool interactable)
    {
        base.TryToSetInteractable(interactable);
        _inputHandler3DClick?.SetEnabled(interactable);
    }
}
