using Engine;

namespace Game;

/// <summary>A card that shows how to look round or walk, until the player does it.</summary>
public abstract class QVPfUITutorialDialogBase : Component
{
    public SceneObject? _pivot;

    public bool ShowTutorial(bool withEffect, Action? onExit) => false;
    public void DestroySelf() => Object.Destroy();
}
