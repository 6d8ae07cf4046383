using Engine;

namespace Game;

/// <summary>A thing of the city that has a kind and an id, by which the saves know it.</summary>
public abstract class QVPfEntityBase : Component
{
    public QVEntityTypeContainer _entityType;
    public ulong _entityID;
    /// <summary>Aims and touches go through it.</summary>
    public bool _ignoreInteractableTarget;

    public virtual void ShowOutline(bool show, bool forceIfShowing) { }
}
