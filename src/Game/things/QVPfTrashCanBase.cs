namespace Game;

public abstract class QVPfTrashCanBase : QVPfInteractableObjectBase
{
    /// <summary>Closes again after so many seconds; with 0 it stays open.</summary>
    public virtual void OpenTrashCan(bool withEffect, float autoClose) { }
    public virtual void CloseTrashCan(bool withEffect) { }
}
