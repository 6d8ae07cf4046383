using System.Numerics;
using Engine;

namespace Game;

/// <summary>A picture that glides from one slot to another.</summary>
public sealed class QVPfUIActionMenusForProcessingGhostForAnimation : BehaviourProperty
{
    public SceneObject? _pivotMove;
    public Image? _itemImage;

    public void SetEntity(QVEntityTypeContainer entityType, Vector2 iconSize) { }
    public void SetMovePosition(Vector3 position) { }
    public void DO_Move(Vector3 moveFrom, Vector3 moveTo, float duration, Action? onComplete) { }
    public void DO_MoveAndResize(Vector3 moveFrom, Vector3 moveTo, Vector2 fromSize, Vector2 toSize, float duration, Action? onComplete) { }
    public void Cleanup() { }
}
