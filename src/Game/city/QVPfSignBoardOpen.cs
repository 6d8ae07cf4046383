using Engine;

namespace Game;

/// <summary>The sign at the door.</summary>
public sealed class QVPfSignBoardOpen : QVPfInteractableObjectBase
{
    public void SetOpened(bool opened, bool withEffect) { }
    public bool GetOpened() => false;
    public SceneObject GetGuidePathTargetPoint() => Object;
}
