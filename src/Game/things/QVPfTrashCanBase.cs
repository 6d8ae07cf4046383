using Engine;

namespace Game;

public abstract class QVPfTrashCanBase : QVPfInteractableObjectBase
{
    const float ThrowSeconds = 0.5f;

    /// <summary>Where it goes what is thrown in.</summary>
    SceneObject _TrashThrowPoint => field ??= Object.FindOwn("_trashThrowPoint") ?? Object;

    /// <summary>Closes again after so many seconds; with 0 it stays open.</summary>
    public virtual void OpenTrashCan(bool withEffect, float autoClose) { }
    public virtual void CloseTrashCan(bool withEffect) { }

    public override void OnEnterRaycastTarget() => OpenTrashCan(true, 0);
    public override void OnExitRaycastTarget() => CloseTrashCan(true);

    /// <summary>Shrinks into the can and goes back to the pool.</summary>
    public void ThrowEntity(QVPfEntityBase? trash)
    {
        if (trash is null) return;
        OpenTrashCan(true, ThrowSeconds);
        trash.SetObjectParent(_TrashThrowPoint);
        trash.DO_LocalFadeOut(0, ThrowSeconds, destroyAtFadeOut: true);
    }
}
