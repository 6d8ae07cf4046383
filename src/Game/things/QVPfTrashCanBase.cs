using Engine;

namespace Game;

public abstract class QVPfTrashCanBase : QVPfInteractableObjectBase
{
    /// <summary>Where it goes what is thrown in.</summary>
    protected SceneObject _TrashThrowPoint => field ??= Object.FindOwn("_trashThrowPoint") ?? Object;

    /// <summary>Closes again after so many seconds; with 0 it stays open.</summary>
    public virtual void OpenTrashCan(bool withEffect, float autoClose) { }
    public virtual void CloseTrashCan(bool withEffect) { }

    public override void OnEnterRaycastTarget() => OpenTrashCan(true, 0);
    public override void OnExitRaycastTarget() => CloseTrashCan(true);
}
