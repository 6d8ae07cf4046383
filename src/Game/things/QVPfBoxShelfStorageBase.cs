using Engine;

namespace Game;

/// <summary>A place on a shelf, with a label that tells what is in its box.</summary>
public class QVPfBoxShelfStorageBase : QVPfInteractableObjectBase
{
    // Set by the shelf.
    public QVPfBoxShelf? BoxShelfRef;
    public int BoxShelfStorageIndex = -1;

    public override QVCustomerWaitLine? WaitLine => BoxShelfRef?.WaitLine;

    public bool IsFull() => false;
    public bool AddBox(bool isByPlayer, QVPfContainerBoxBase box, bool withEffect) => false;
    public QVPfContainerBoxBase? PeekBox() => null;
    /// <summary>The caller clears the box's own reference to this place.</summary>
    public QVPfContainerBoxBase? PopupBox(SceneObject? parent) => null;
}
