using Engine;

namespace Game;

public class QVPfTableChairBase : Component
{
    public SceneObject GetEnteringTablePoint() => Object;
    public SceneObject GetSittingPoint() => Object;
    public SceneObject GetCleaningPoint() => Object;
    public void SetInteractable(bool interactable) { }
}
