using Engine;

namespace Game;

/// <summary>A flowing line on the screen from the player to what he should use.</summary>
public sealed class QVPfUITutorialDirectionToTarget : QVObjectPoolItemBase
{
    public SceneObject? _pivot;

    /// <summary>The line shows while both are at most that far apart.</summary>
    public void ShowLineToTarget(
        QVPfEntityBase? targetInteractableObject, SceneObject? fromObject, SceneObject? targetObject, float minDistanceToTarget) { }
    public void SetCanShow(bool canShow) { }
    public QVPfEntityBase? GetTargetObject() => null;

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
